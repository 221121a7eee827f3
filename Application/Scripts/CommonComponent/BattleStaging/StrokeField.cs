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

    /// <summary>Beyond every edge of the screen, wherever the blow lands, and how long the bright part is.</summary>
    const float Far = 70, Bright = 25;

    /// <summary>How often in a second the lines jump.</summary>
    const float Jumps = 14;

    static readonly SKColor Night = new(0x1C, 0x0C, 0x40);

    HeroStroke? _stroke;
    SKShader? _ground;
    SKColor _colour;

    public void Play(HeroStroke stroke, float size)
    {
        _stroke = stroke;
        if (_ground == null || _colour != stroke.Color)
        {
            _ground?.Dispose();
            (_ground, _colour) = (GroundOf(stroke.Color), stroke.Color);
        }
        Play(BehindStrokes, size);
    }

    protected override void Draw(Pen pen, float came, float gone)
    {
        if (_stroke is not { } stroke) return;
        var left = came * (1 - gone * gone);
        var ground = pen.Fresh(SKColors.White.WithAlpha((byte)(255 * left)));
        (ground.Shader, ground.IsAntialias) = (_ground, false);
        pen.Canvas.DrawRect(new SKRect(-Far, -Far, Far, Far), ground);

        var mesh = stroke.Mesh;
        mesh.Clear();
        var brush = new StrokeBrush(mesh, 1, 0, 1);
        var jump = (int)(Clock.UnscaledTime * Jumps) % 5 * Lines;
        for (var i = 0; i < Lines; i++) Line(brush, i, jump + i, gone);
        mesh.Draw(pen, left);
    }

    protected override void OnDestroyed() => _ground?.Dispose();

    static SKShader GroundOf(SKColor colour) => SKShader.CreateRadialGradient(default, Bright,
        [colour.Mix(SKColors.White, .85f), colour.Mix(SKColors.White, .4f), colour, colour.Mix(Night, .46f), colour.Mix(Night, .74f)],
        [0, .17f, .3f, .52f, 1], SKShaderTileMode.Clamp);

    /// <summary>Every third is broad; as the blow burns out they draw back from its middle.</summary>
    static void Line(StrokeBrush brush, int i, int seed, float gone)
    {
        var isBroad = i % 3 == 0;
        var (way, half) = ((i + .8f * StrokeBrush.Chance(seed)) * MathF.Tau / Lines, (isBroad ? .036f : .012f) * (.6f + .8f * StrokeBrush.Chance(seed + 7)));
        var from = (isBroad ? 7 : 9) + 6 * StrokeBrush.Chance(seed + 3) + 30 * gone;
        Span<Vector2> one = [At(way, from), At(way - half, Far)], other = [At(way, from), At(way + half, Far)];
        brush.Band(one, other, isBroad ? StrokeTone.Ray : StrokeTone.White);
    }

    static Vector2 At(float way, float far) => new Vector2(MathF.Cos(way), MathF.Sin(way)) * far;
}
