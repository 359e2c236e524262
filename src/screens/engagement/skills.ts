type Info = { title: string; description: string };

/** What the skills trainer says, by the names that the gateway uses. */
export const getSkillsMappings = (
  canDoBWCJobs: boolean,
): Record<string, { title: string; skills: Record<string, Info | undefined> } | undefined> => ({
  getting_started: {
    title: '🎓 Getting Started',
    skills: {
      register_to_zervio: {
        title: 'Register with Zervio',
        description: "This was the best thing you did for your business lately. Let's do more!",
      },
      explore_the_menu: {
        title: 'Explore the menu',
        description:
          'From any tab, tap your initials in the top left corner or swipe right to access the menu.',
      },
      add_your_business_info: {
        title: 'Add your Business Info',
        description:
          'From the menu, tap "Business Info" to add your logo, bank details and VAT information.',
      },
    },
  },
  manage_your_bwc_work: {
    title: '🔧 Manage your BWC work',
    skills: {
      book_a_job: {
        title: 'Book a BWC job',
        description:
          'Book BWC jobs by tapping "Book" on your job card in the Unbooked section in Jobs.',
      },
      submit_a_job_cost_approval_to_brightwell: {
        title: 'Submit a job cost approval to Brightwell',
        description:
          'No more phone calls to Brightwell for getting costs approved. Simply fill in the cost approval form from your Job Details section.',
      },
      submit_a_job_sheet: {
        title: 'Submit a job sheet',
        description:
          "Access job sheets by tapping on the job card for booked jobs. We've simplified those forms so you can fill them on the go.",
      },
    },
  },
  work_smarter_with_autobook: {
    title: '🤖 Work smarter with Autobook',
    skills: {
      view_availability_for_autobook: {
        title: 'Set availability for Autobook',
        description:
          'Set your availability based on when you want to do your boiler services, and autobook will do the rest. Simply tap "Autobook Availability" in the menu.',
      },
      send_a_job_to_autobook: {
        title: 'Send a job to Autobook',
        description:
          'Save several hours a week by using Autobook to schedule your boiler services. Simply tap the "Autobook" button on the job card.',
      },
    },
  },
  become_zervio_pro: {
    title: '💪 Become a Zervio Pro',
    skills: {
      create_and_book_a_job: {
        title: canDoBWCJobs ? 'Book a Private Job' : 'Book a Job',
        description:
          'Manage all your work in one place. Easily access customer information and job notes.',
      },
      create_a_quote: {
        title: 'Create a Quote',
        description: 'Create beautiful and professional quotes to win new work.',
      },
      create_an_invoice: {
        title: 'Create an Invoice',
        description: 'Send professional looking invoices with your logo and payment details.',
      },
      create_a_certificate: {
        title: 'Create a Certificate',
        description:
          'Create your CP12s, Boiler Service certificates and more. Set reminders for annual services.',
      },
    },
  },
});
