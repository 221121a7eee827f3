namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What one sees while a hero gathers strength for the last blow.</summary>
public enum FinishShot
{
    /// <summary>The hero's face, still on a knee.</summary>
    Knee,
    /// <summary>Both, with the weapon drawn back, until it strikes.</summary>
    Both,
}
