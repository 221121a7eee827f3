using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What a hero does with one flare of the strength that it gathers for the last blow, and what one sees of it: each time another shot.</summary>
/// <param name="Seconds">so long the shot stands</param>
/// <param name="Holds">the moment of the motion at which it stays</param>
/// <param name="Apart">so that what it strikes is the floor, not the enemy</param>
public sealed record FinishBeat(string Motion, FinishBeat.Shot Shows, double Seconds, float? Holds = null, float Apart = 0)
{
    /// <summary>The flare with which it rises from its knee, and strikes the floor before the enemy.</summary>
    public const int Rises = 2;

    /// <summary>The moment of a blow from below at which the weapon is drawn back: low, so that one sees the face and all of it from close by.</summary>
    public const float Drawn = .18f;

    /// <summary>The moment of a blow at which the weapon has struck and the hero still leans after it.</summary>
    const float Lunging = .5f;

    /// <summary>After the last one it goes on from this one.</summary>
    const int Again = 1;

    static readonly FinishBeat[] _beats =
    [
        new(BattleMotion.Attack, Shot.Both, .8, Holds: Lunging, Apart: 3.4f),
        new(BattleMotion.Attack, Shot.Faces, .9, Holds: Lunging, Apart: 3.4f),
        new(BattleMotion.PoseLoop, Shot.Both, 1), new(BattleMotion.PoseLoop, Shot.Faces, 1),
    ];

    public enum Shot
    {
        Both,
        /// <summary>The face of who still gathers strength there.</summary>
        Knee,
        /// <summary>Those of both, from closer by.</summary>
        Faces,
    }

    /// <returns>none while it kneels</returns>
    public static FinishBeat? At(int flare)
    {
        var step = flare - Rises;
        return step < 0 ? null : _beats[step < _beats.Length ? step : Again + (step - Again) % (_beats.Length - Again)];
    }
}
