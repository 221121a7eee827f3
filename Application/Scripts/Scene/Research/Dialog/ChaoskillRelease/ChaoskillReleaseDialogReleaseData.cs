namespace Pelso.Scene.Research;

/// <summary>The points at hand, and those that the marks cost.</summary>
public readonly record struct ChaoskillReleaseDialogReleaseData(int Point, int Consum);
