namespace Pelso.Scene.Event.ClassEvent;

public static class ClassEventBattleLevelDefines
{
    public enum ButtonAction { None, Difficulty, Level }
    public enum PlayKey { In, Out }
}

public static class ClassEventBattleLevelCommon
{
    /// <summary>Whether the player is in the middle of that level.</summary>
    public static bool IsChallenge(EventBattleModel battle, int level) => BattleClasssEventCommon.DamageAt(battle, level) > 0;

    /// <summary>The level that is under way comes first, then the others from the highest down.</summary>
    public static IEnumerable<int> LevelsOf(EventBattleModel battle) =>
        Enumerable.Range(1, battle.MaxEventBattleLv).OrderByDescending(level => (IsChallenge(battle, level), level));
}
