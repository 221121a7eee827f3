using System.Numerics;
using Pelso.Live2D;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Lets the hero below it look over to the stone, for which the head turns along and the hair follows, and shut the eyes when it calls.</summary>
public sealed class ResearchBattleQuarvelEffectGlance : Component
{
    static readonly Vector2 _stone = new(.9f, .8f);

    Live2dParameterData? _data;

    /// <summary>From 0, which is towards us, to 1, set by the stage's own motion.</summary>
    public float Share
    {
        get;
        set
        {
            field = value;
            Hero?.Gaze = _stone * value;
        }
    }

    /// <summary>1 is as open as the face has them.</summary>
    public float Lids
    {
        get;
        set
        {
            field = value;
            Hero?.Lids = new(value);
        }
    } = 1;

    Live2dParameterData? Hero => _data ??= Object.GetComponentInChildren<Live2dParameterData>(true);
}
