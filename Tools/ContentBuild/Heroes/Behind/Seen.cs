namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// From where a figure of a still is seen. "Aside" has the face in profile, to the right, above a body from behind; "away" has everything from behind.
/// </summary>
enum Seen { Front, Aside, Away }
