using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// The place at the moment of a blow, in the colour of whoever strikes: brightest behind the struck one, whose dark shape stands out, and deep where the
/// striker is lit. Hard lines, which jump from frame to frame as long as all stand still, lead to where it lands.
/// </summary>
public sealed class StrokeField() : BriefStroke(arrival: .03f, stays: .3f, seconds: .62f)
{
    const int Lines = 60, BehindStrokes = HeroStroke.BehindFighters - 1;

    /// <summary>Beyond every edge of the screen, wherever the blow lands.</summary>
    const float Far = 70;

    /// <summary>How often in a second the lines jump.</summary>
    const float Jumps = 14;

    HeroStroke? _stroke;

    public void Play(HeroStroke stroke)
    {
        _stroke = stroke;
        Play(BehindStrokes, 1);
    }

    protected override void Draw(Pen pen, float came, float gone)
    {
        if (_stroke is not { } stroke) return;
        stroke.Mesh.Clear();
        var brush = new StrokeBrush(stroke.Mesh, 1, 0, 1);
        brush.Disc(default, Far, StrokeTone.Field);
        var jump = (int)(Clock.UnscaledTime * Jumps) % 5 * Lines;
        for (var i = 0; i < Lines; i++) Line(brush, i, jump + i, gone);
        stroke.Mesh.Draw(pen, came * (1 - gone * gone));
    }

    /// <summary>Every third is broad; as the blow burns out they draw back from its middle.</summary>
    static void Line(StrokeBrush brush, int i, int seed, float gone)
    {
        var isBroad = i % 3 == 0;
        var (way, half) = ((i + .8f * StrokeBrush.Chance(seed)) * MathF.Tau / Lines, (isBroad ? .036f : .018f) * (.6f + .8f * StrokeBrush.Chance(seed + 7)));
        var from = (isBroad ? 7 : 9) + 6 * StrokeBrush.Chance(seed + 3) + 30 * gone;
        Span<Vector2> one = [At(way, from), At(way - half, Far)], other = [At(way, from), At(way + half, Far)];
        brush.Band(one, other, isBroad ? StrokeTone.Ray : StrokeTone.White);
    }

    static Vector2 At(float way, float far) => new Vector2(MathF.Cos(way), MathF.Sin(way)) * far;
}
