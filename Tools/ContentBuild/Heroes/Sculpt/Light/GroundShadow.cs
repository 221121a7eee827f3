using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a body darkens of the ground: the shadow that the lamp throws, and a closer one below all that touches it.</summary>
sealed class GroundShadow(IReadOnlyList<Form> forms, Place ground, Camera lens)
{
    static readonly SKColor _shade = Tone.Hex("8A80C4"), _touch = Tone.Hex("5A4E9C");

    /// <param name="toward">one centimetre towards the lamp</param>
    /// <param name="scale">pixels per centimetre</param>
    public void Draw(SKCanvas c, Vector3 toward, float scale)
    {
        // from a low lamp it would reach to the horizon
        var slant = toward / MathF.Max(Vector3.Dot(toward, ground.Up), .6f);
        c.Layer(SKBlendMode.Multiply, () => Lay(c, slant, float.MaxValue, _shade), scale * .35f);
        c.Layer(SKBlendMode.Multiply, () => Lay(c, ground.Up, 8, _touch), scale * 1.1f);
    }

    /// <summary>Presses the body flat.</summary>
    /// <param name="slant">on which way, for each centimetre of height</param>
    /// <param name="highest">from where on nothing counts</param>
    void Lay(SKCanvas c, Vector3 slant, float highest, SKColor color)
    {
        using var paint = new SKPaint { Color = color };
        SKPoint[] corners = [.. forms.SelectMany(form => Pressed(form, slant, highest))];
        if (corners.Length > 0) c.DrawVertices(SKVertexMode.Triangles, corners, null, paint);
    }

    IEnumerable<SKPoint> Pressed(Form form, Vector3 slant, float highest)
    {
        var heights = form.Points.ConvertAll(point => Vector3.Dot(point - ground.Origin, ground.Up));
        for (var i = 0; i < form.Corners.Count; i += 3)
        {
            var triangle = form.Corners.GetRange(i, 3);
            if (!triangle.TrueForAll(corner => heights[corner] < highest)) continue;
            foreach (var corner in triangle)
            {
                var seen = lens.See(form.Points[corner] - slant * heights[corner]);
                yield return new(seen.X, seen.Y);
            }
        }
    }
}
