namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>One picture of a level gauge.</summary>
/// <param name="Current">points inside the level, whose width is <paramref name="Max"/></param>
/// <param name="IsCountUp">the level is another than in the picture before</param>
public readonly record struct StandardBattleIngameGauge(int Current, int Max, float Fill, int CountValue, bool IsCountUp);
