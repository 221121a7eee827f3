using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a body darkens of the ground: the shadow that the lamp throws, and a closer one below all that touches it.</summary>
sealed class GroundShadow(IReadOnlyList<Form> forms, Place ground, Camera lens)
{
    static readonly SKColor _shade = Tone.Hex("8A80C4"), _touch = Tone.Hex("5A4E9C"), _soft = Tone.Hex("8272AE"),
        _dark = Tone.Hex("54448C");

    /// <summary>Up to there whoever sits at a table leans against its edge, and lies on nothing.</summary>
    const float Body = 7;

    /// <param name="toward">one centimetre towards the lamp</param>
    /// <param name="scale">pixels per centimetre</param>
    public void Draw(SKCanvas c, Vector3 toward, float scale)
    {
        // from a low lamp it would reach to the horizon
        var slant = toward / MathF.Max(Vector3.Dot(toward, ground.Up), .6f);
        c.Layer(SKBlendMode.Multiply, () => Lay(c, slant, static _ => true, _shade), scale * .35f);
        c.Layer(SKBlendMode.Multiply, () => Lay(c, ground.Up, static at => at.Y < 8, _touch), scale * 1.1f);
        c.Layer(SKBlendMode.Multiply, () => Rest(c, toward, float.NegativeInfinity), scale * .25f);
    }

    /// <summary>A narrow dark border where a thing rests, without which it would float.</summary>
    /// <param name="from">how far to the front</param>
    void Rest(SKCanvas c, Vector3 toward, float from) =>
        Lay(c, ground.Up + (ground.Right * MathF.Sign(toward.X) - ground.Front) * .6f, at => at.Y is > -3 and < 3.5f && at.Z > from, _dark);

    /// <summary>Only the shadow of what lies on it, a little to the side that the lamp leaves alone.</summary>
    /// <param name="shape">of the ground, as far as one sees it</param>
    public void Touch(SKCanvas c, Vector3 toward, float scale, SKImage shape)
    {
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstIn };
        var slant = ground.Up + ground.Right * (.5f * MathF.Sign(toward.X)) - ground.Front * .3f;
        c.Layer(SKBlendMode.Multiply, () =>
        {
            c.Layer(SKBlendMode.SrcOver, () => Lay(c, slant, static at => at is { Y: > -3 and < 7, Z: > Body }, _soft), scale * .5f);
            c.Layer(SKBlendMode.SrcOver, () => Rest(c, toward, Body), scale * .2f);
            c.DrawImage(shape, 0, 0, SKSamplingOptions.Default, cut);
        });
    }

    /// <summary>Presses the body flat.</summary>
    /// <param name="slant">on which way, for each centimetre of height</param>
    /// <param name="counts">whether a place does, as seen from the ground</param>
    void Lay(SKCanvas c, Vector3 slant, Predicate<Vector3> counts, SKColor color)
    {
        using var paint = new SKPaint { Color = color };
        SKPoint[] corners = [.. forms.SelectMany(form => Pressed(form, slant, counts))];
        if (corners.Length > 0) c.DrawVertices(SKVertexMode.Triangles, corners, null, paint);
    }

    IEnumerable<SKPoint> Pressed(Form form, Vector3 slant, Predicate<Vector3> counts)
    {
        var places = form.Points.ConvertAll(ground.From);
        if (!places.Exists(counts)) yield break;
        for (var i = 0; i < form.Corners.Count; i += 3)
        {
            var triangle = form.Corners.GetRange(i, 3);
            if (!triangle.TrueForAll(corner => counts(places[corner]))) continue;
            foreach (var corner in triangle)
            {
                var seen = lens.See(form.Points[corner] - slant * places[corner].Y);
                yield return new(seen.X, seen.Y);
            }
        }
    }
}
