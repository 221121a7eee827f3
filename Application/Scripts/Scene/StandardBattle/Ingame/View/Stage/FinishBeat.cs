using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What a hero does with one flare of the strength that it gathers for the last blow.</summary>
/// <param name="Size">how large it becomes with it</param>
/// <param name="IsRaised">the weapon is, and needs room</param>
/// <param name="IsFeared">one looks at the enemy meanwhile</param>
/// <param name="Holds">the moment of the motion at which it stays</param>
/// <param name="Lower">so that it stays below the gauge</param>
/// <param name="Apart">so that what it strikes is the floor, not the enemy</param>
sealed record FinishBeat(string Motion, float Size, bool IsRaised = false, bool IsFeared = false, float? Holds = null, float Lower = 0, float Apart = 0)
{
    /// <summary>The flare with which it rises from its knee, and strikes the floor before the enemy.</summary>
    public const int Rises = 2;

    /// <summary>After the last one it goes on from this one.</summary>
    const int Again = 1;

    static readonly FinishBeat[] _beats =
    [
        new(BattleMotion.Attack, 1.12f, IsRaised: true, Apart: 3.4f), new(BattleMotion.PoseIn, 1.16f, IsRaised: true, Lower: 1.2f, Apart: 2.2f),
        new(BattleMotion.BraceLoop, 1.2f, IsFeared: true, Lower: 1), new(BattleMotion.StrikeRising, 1.24f, IsRaised: true, Holds: .5f, Lower: 3, Apart: 3),
        new(BattleMotion.BraceLoop, 1.32f, IsFeared: true, Lower: 1.8f),
    ];

    /// <returns>none while it kneels</returns>
    public static FinishBeat? At(int flare)
    {
        var step = flare - Rises;
        return step < 0 ? null : _beats[step < _beats.Length ? step : Again + (step - Again) % (_beats.Length - Again)];
    }
}
