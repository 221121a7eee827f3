using System.Numerics;
using Pelso.Live2D;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Lets the hero below it look over to the stone: the head turns along, and the hair follows.</summary>
public sealed class ResearchBattleQuarvelEffectGlance : Component
{
    static readonly Vector2 _stone = new(.9f, .8f);

    Live2dParameterData? _hero;

    /// <summary>From 0, which is towards us, to 1, set by the stage's own motion.</summary>
    public float Share
    {
        get;
        set
        {
            field = value;
            (_hero ??= Object.GetComponentInChildren<Live2dParameterData>(true))?.Gaze = _stone * value;
        }
    }
}
