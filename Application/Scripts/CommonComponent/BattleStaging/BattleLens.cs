using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Brings whoever acts nearer and into the middle, with the whole stage, and lets go again.</summary>
public sealed class BattleLens : Component
{
    const float Still = .0005f;

    /// <summary>So fast that one does not see it move.</summary>
    const float AtOnce = 1e6f;

    static readonly Vector2 Space = new(1334, 750);

    static readonly float[] _slants = [-2, 2.5f, -3, 2];

    /// <summary>At a nearness of 1.</summary>
    [Field] float _growth;

    /// <summary>Half the size of the picture of the place, beyond which it must not look.</summary>
    [Field] Vector2 _place;

    Wish _act, _blow;
    Vector2 _shift;
    float _grown, _turned;
    int _jolts;

    /// <param name="Focus">in pixels from the middle of the stage</param>
    /// <param name="Nearness">0 as at rest; below it one sees more of the place</param>
    /// <param name="Turn">in degrees</param>
    readonly record struct Wish(Vector2 Focus, double Until, float Nearness, float Speed, float Turn = 0);

    /// <summary>Whoever acts, for that long, and no longer whoever was struck before.</summary>
    public void LeanIn(Vector2 focus, double seconds, float nearness) => (_act, _blow) = (new(focus, Clock.UnscaledTime + seconds, nearness, 10), default);

    /// <summary>Whoever is struck, each time from another slant; then it goes back to who acts.</summary>
    public void Jolt(Vector2 focus, double seconds, float nearness = 1) =>
        _blow = new(focus, Clock.UnscaledTime + seconds, nearness, 22, _slants[_jolts++ % _slants.Length]);

    /// <summary>Another shot, which stands still until the next one.</summary>
    public void Cut(Vector2 focus, float nearness)
    {
        _blow = new(focus, double.PositiveInfinity, nearness, AtOnce);
        OnUpdate();
    }

    public void Reset()
    {
        (_act, _blow, _shift, _grown, _turned) = (default, default, default, 0, 0);
        Place();
    }

    protected override void OnUpdate()
    {
        var wish = Clock.UnscaledTime < _blow.Until ? _blow : Clock.UnscaledTime < _act.Until ? _act : new(default, 0, 0, 9);
        var growth = _growth * wish.Nearness;
        var (place, slant) = (_place * (1 + growth), MathF.Abs(MathF.Sin(wish.Turn * MathF.PI / 180)));
        var room = Vector2.Max(Vector2.Zero, place - Space / 2 - new Vector2(place.Y, place.X) * slant);
        var shift = Vector2.Clamp(-wish.Focus * (1 + growth), -room, room);
        if (growth == _grown && shift == _shift && wish.Turn == _turned) return;
        var share = 1 - MathF.Exp(-wish.Speed * Clock.Delta);
        (_grown, _turned, _shift) = (float.Lerp(_grown, growth, share), float.Lerp(_turned, wish.Turn, share), Vector2.Lerp(_shift, shift, share));
        if (MathF.Abs(growth - _grown) + (Vector2.Distance(shift, _shift) + MathF.Abs(wish.Turn - _turned)) * .001f < Still)
            (_grown, _turned, _shift) = (growth, wish.Turn, shift);
        Place();
    }

    void Place() => (Transform.LocalScale, Transform.LocalPosition, Transform.Angle) = (new(1 + _grown, 1 + _grown, 1), new(_shift, 0), _turned);
}
