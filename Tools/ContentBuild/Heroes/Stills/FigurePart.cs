namespace Pelso.ContentBuild.Heroes;

/// <summary>What of a figure moves by itself on a living card; the ground stays where it is.</summary>
enum FigurePart { All, Loose, Weapon, Ground }
