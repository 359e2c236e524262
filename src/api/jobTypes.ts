/** What each kind of job is called on cards and in settings. A kind that isn't here has no name. */
export const jobTypeLabels = {
  boiler_service: 'Boiler Service',
  boiler_service_recall: 'Recall',
  heating_repair: 'Heating',
  plumbing_repair: 'Plumbing',
  drainage_repair: 'Drainage',
  taps_and_toilets_repair: 'Taps and Toilets',
  electrical_repair: 'Electrical',
  boiler_service_landlord: 'Landlord',
  powerflush: 'Powerflush',
  boiler_installation: 'Boiler Installation',
  fire_installation: 'Fire Installation',
  fire_service: 'Fire Service',
  personal: 'Personal',
  unknown: 'Job',
};

export type JobTypeKey = keyof typeof jobTypeLabels;
