namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// From where a figure of a still is seen. "Aside" has the face in profile, to the right, above a body from behind;
/// "seated" sits with the knees towards us; "away" has everything from behind, and "back" looks back at us over a shoulder.
/// </summary>
enum Seen { Front, Seated, Back, Aside, Away }
