using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Brings whoever acts nearer and into the middle, with the whole stage, and lets go again.</summary>
public sealed class BattleLens : Component
{
    const float Still = .0005f;

    static readonly Vector2 Space = new(1334, 750);

    /// <summary>At its nearest.</summary>
    [Field] float _growth;

    /// <summary>Half the size of the picture of the place, beyond which it must not look.</summary>
    [Field] Vector2 _place;

    Wish _act, _blow;
    Vector2 _shift;
    float _grown;

    /// <param name="Focus">in pixels from the middle of the stage</param>
    /// <param name="Nearness">as a share of the nearest</param>
    readonly record struct Wish(Vector2 Focus, double Until, float Nearness, float Speed);

    /// <summary>Whoever acts, for that long.</summary>
    public void LeanIn(Vector2 focus, double seconds, float nearness = .7f) => _act = new(focus, Clock.UnscaledTime + seconds, nearness, 8);

    /// <summary>Whoever is struck; then it goes back to who acts.</summary>
    public void Jolt(Vector2 focus, double seconds, float nearness = 1) => _blow = new(focus, Clock.UnscaledTime + seconds, nearness, 22);

    public void Reset()
    {
        (_act, _blow, _shift, _grown) = (default, default, default, 0);
        Place();
    }

    protected override void OnUpdate()
    {
        var wish = Clock.UnscaledTime < _blow.Until ? _blow : Clock.UnscaledTime < _act.Until ? _act : new(default, 0, 0, 9);
        var growth = _growth * wish.Nearness;
        var room = _place * (1 + growth) - Space / 2;
        var shift = Vector2.Clamp(-wish.Focus * (1 + growth), -room, room);
        if (growth == _grown && shift == _shift) return;
        var share = 1 - MathF.Exp(-wish.Speed * Clock.Delta);
        (_grown, _shift) = (float.Lerp(_grown, growth, share), Vector2.Lerp(_shift, shift, share));
        if (MathF.Abs(growth - _grown) + Vector2.Distance(shift, _shift) * .001f < Still) (_grown, _shift) = (growth, shift);
        Place();
    }

    void Place() => (Transform.LocalScale, Transform.LocalPosition) = (new(1 + _grown, 1 + _grown, 1), new(_shift, 0));
}
