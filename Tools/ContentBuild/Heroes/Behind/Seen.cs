namespace Pelso.ContentBuild.Heroes;

/// <summary>From where a figure of a still is seen; "away" has everything from behind.</summary>
enum Seen { Front, Away }
