using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>What gathers in a weapon lights the place behind the fighters: from there rays run to every edge of the picture, and turn slowly.</summary>
public sealed class ChargeRays : WorldDrawn
{
    const int Rays = 15, BehindFighters = -3;

    /// <summary>Beyond every edge of the screen, and how far the light round the weapon reaches.</summary>
    const float Far = 60, Shine = 11;

    /// <summary>In radians a second.</summary>
    const float Pace = .1f;

    /// <summary>Its own colour would be brown on a dark violet ground.</summary>
    const float Deeper = 1.2f, Redder = 2.4f;

    StrokeMesh? _mesh;
    SKColor _inked;

    protected override void OnUpdate()
    {
        SortingOrder = BehindFighters;
        World.Touch();
    }

    protected override void Draw(Pen pen)
    {
        if (_mesh == null || _inked != Color.WithAlpha(255))
        {
            _mesh?.Dispose();
            _inked = Color.WithAlpha(255);
            _mesh = new(FlameInk.Hotter(_inked, Deeper, Redder));
        }
        _mesh.Clear();
        var brush = new StrokeBrush(_mesh, 1, 0, 1);
        brush.Disc(default, Shine, StrokeTone.Shine);
        var turn = (float)(Clock.UnscaledTime * Pace % MathF.Tau);
        for (var i = 0; i < Rays; i++)
        {
            var (way, half) = ((i + .5f * StrokeBrush.Chance(i)) * MathF.Tau / Rays + turn, .05f + .07f * StrokeBrush.Chance(i + 30));
            Span<Vector2> one = [default, At(way - half)], other = [default, At(way + half)];
            brush.Band(one, other, StrokeTone.Ray);
        }
        _mesh.Draw(pen, Color.Alpha / 255f, SKBlendMode.Plus);
    }

    protected override void OnDestroyed() => _mesh?.Dispose();

    static Vector2 At(float way) => new Vector2(MathF.Cos(way), MathF.Sin(way)) * Far;
}
