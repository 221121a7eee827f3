namespace Pelso.ContentBuild.Finale;

/// <summary>How a hero is on the rarest card.</summary>
enum OnCard { Stands, Flies, Crouches, Sleeps }
