namespace Pelso.ContentBuild.Finale;

/// <summary>How one sees the foot that comes down: it may be alone, or the other one, or below wide trousers, which stay where they are.</summary>
enum FootShot { Side, Front, Alone, Other, Trousers }
