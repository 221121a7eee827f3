using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Brings whoever acts a little nearer, with the whole stage, and lets go again.</summary>
public sealed class BattleLens : Component
{
    const float Speed = 9, Still = .002f;

    /// <summary>At its nearest.</summary>
    [Field] float _growth;

    Vector2 _focus;
    float _nearness;
    double _until;

    /// <param name="focus">in pixels from the middle of the stage</param>
    public void LeanIn(Vector2 focus, double seconds) => (_focus, _until) = (focus, Clock.UnscaledTime + seconds);

    public void Reset()
    {
        (_until, _nearness) = (0, 0);
        Place();
    }

    protected override void OnUpdate()
    {
        var wish = Clock.UnscaledTime < _until ? 1 : 0;
        if (_nearness == wish) return;
        _nearness += (wish - _nearness) * (1 - MathF.Exp(-Speed * Clock.Delta));
        if (MathF.Abs(wish - _nearness) < Still) _nearness = wish;
        Place();
    }

    void Place()
    {
        var growth = _growth * _nearness;
        (Transform.LocalScale, Transform.LocalPosition) = (new(1 + growth, 1 + growth, 1), new(-_focus * growth, 0));
    }
}
