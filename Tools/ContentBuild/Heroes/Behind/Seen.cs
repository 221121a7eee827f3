namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// From where a figure of a still is seen. "Side" looks to the right, "over" looks back at us over the shoulder, "seated" sits with the knees towards us,
/// "away" has the body from behind and shows no face.
/// </summary>
enum Seen { Front, Side, Seated, Over, Away }
