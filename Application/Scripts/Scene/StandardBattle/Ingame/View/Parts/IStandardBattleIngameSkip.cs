namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public interface IStandardBattleIngameSkip
{
    /// <summary>Leaves the part as the rest of the staging would have, or the rest of the finish.</summary>
    void StangingSkip(bool isFinish);
}
