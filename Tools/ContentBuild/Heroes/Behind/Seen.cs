namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// From where a figure of a still is seen. "Side" has the face in profile, to the right; "aside" the same above a body from behind;
/// "seated" sits with the knees towards us; "away" has everything from behind.
/// </summary>
enum Seen { Front, Side, Seated, Aside, Away }
