namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// From where a figure of a still is seen. "Over" looks back at us over the shoulder, "seated" sits with the knees towards us,
/// "away" has the body from behind and shows no face.
/// </summary>
enum Seen { Front, Seated, Over, Away }
