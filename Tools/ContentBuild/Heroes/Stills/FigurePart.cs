namespace Pelso.ContentBuild.Heroes;

/// <summary>What of a figure moves by itself on a living card; the ground stays where it is, and so does a beast that is on the card alone.</summary>
enum FigurePart { All, Loose, Weapon, Ground, Guest }
