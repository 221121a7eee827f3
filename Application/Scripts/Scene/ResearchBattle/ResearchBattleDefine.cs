namespace Pelso.Scene.ResearchBattle;

public static class ResearchBattleDefine
{
    /// <summary>What the staged fight pauses for.</summary>
    public enum ProgressStatus { None, WaitNext, StartCutin, BattleCutin }

    public enum QuarvelDisplayType { Quarvel, Skip }

    /// <summary>With skip, the last two say whether a closing episode is passed over that has been read, or that has not.</summary>
    [Flags]
    public enum AutoSkipType { Auto = 1, Skip = 2, Already = 4, Unready = 8 }
}
