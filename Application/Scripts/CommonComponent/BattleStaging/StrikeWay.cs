using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>How a hero strikes, so that no blow looks like the one before.</summary>
/// <param name="Motion">lies over the usual one; none for a straight blow</param>
/// <param name="From">beside the usual place, in units of the figures</param>
/// <param name="Direction">in which the edge runs through the struck one, in radians against the clock</param>
/// <param name="Push">how far it throws, as a share of the usual</param>
/// <param name="Lift">how high</param>
/// <param name="Press">by how much it flattens</param>
/// <param name="Force">1 for a usual one; a jab has less, and leaves no light behind it</param>
/// <param name="Spin">by how much it turns over, as a share of the usual</param>
/// <param name="Pins">it is nailed to the place to which the blow drives it</param>
/// <param name="Reel">the motion in which an enemy is seen to take it; none is the usual one</param>
public sealed record StrikeWay(string? Motion, Vector2 From, float Direction, float Push, float Lift, float Press = 0, float Force = 1, float Spin = 1,
    bool Pins = false, string? Reel = null)
{
    /// <summary>Throws up.</summary>
    public static readonly StrikeWay Rising = new(BattleMotion.StrikeRising, new(.4f, -2), -1.12f, .4f, 2, Force: .8f);

    static readonly StrikeWay[] _ways =
    [
        new(BattleMotion.StrikeFalling, new(1.4f, -.4f), 1.02f, .35f, .2f, .4f, 1.4f),
        new(null, default, .12f, .6f, 1.4f, Force: .5f),
        Rising,
    ];

    public static readonly StrikeWay Usual = new(null, default, .56f, 1, 2.2f);

    /// <summary>Ends a fight: it hurls to the edge of the picture.</summary>
    public static readonly StrikeWay Last = Usual with { Push = 2.5f, Spin = 3.4f };

    /// <summary>The same for who breaks under it: what is left lies in the picture.</summary>
    public static readonly StrikeWay Breaking = Usual with { Push = 1.6f };

    /// <summary>What is heavy presses down, what flows carries off, and what is pointed drives straight back.</summary>
    static readonly StrikeWay _heavy = Usual with { From = new(0, -.9f), Direction = 1.02f, Push = .3f, Lift = .2f, Press = .42f },
        _flowing = Usual with { Push = .8f, Lift = 1.5f, Spin = 1.5f, Reel = BattleMotion.Swept },
        _pointed = Usual with { Direction = .2f, Push = 1.7f, Lift = 1.4f, Spin = .8f, Pins = true, Reel = BattleMotion.Pierced },
        _sweeping = Usual with { Push = 1.5f, Lift = 1.3f, Spin = 2 };

    public bool IsJab => Force < 1;

    public static StrikeWay Of(StrokeForm form) => form switch
    {
        StrokeForm.Smash or StrokeForm.Quake or StrokeForm.Bolts => _heavy,
        StrokeForm.Wave or StrokeForm.Rings or StrokeForm.Petals or StrokeForm.Moon => _flowing,
        StrokeForm.Arrows or StrokeForm.Beam or StrokeForm.Glass => _pointed,
        _ => _sweeping,
    };

    /// <param name="strike">its number among those of the same hero; the first of three comes from above</param>
    public static StrikeWay Of(int strike) => _ways[strike % _ways.Length];
}
