/*
 * Draws an image with cracks over it while Scatter is 0, and after that as separate pieces, each
 * being the image clipped to its outline. Cut makes the pieces on the first draw and whenever the
 * size has changed, from nine rays crossed by rings. The pieces own their paths, which are
 * disposed when they are cut anew and when the object is destroyed.
 */
using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>A picture that cracks from its middle like a pane, and whose pieces then fly apart.</summary>
public sealed class ShatteredImage : Image
{
    const int Rays = 9;
    static readonly float[] Rings = [0, .2f, .5f, 1.5f];

    sealed record Piece(SKPath Outline, Vector2 Middle, float Spin, float Delay);

    Piece[] _pieces = [];
    Vector2 _cutFor;
    float _crack, _scatter;

    /// <summary>0 is whole, at 1 the cracks reach the edges.</summary>
    public float Crack { get => _crack; set => Set(ref _crack, value); }

    /// <summary>0 has every piece in its place, 1 none left.</summary>
    public float Scatter { get => _scatter; set => Set(ref _scatter, value); }

    protected internal override void Draw(Pen pen)
    {
        if (_scatter >= 1) return;
        if (_cutFor != Rect.Size) Cut();
        if (_scatter <= 0) base.Draw(pen);
        var alpha = pen.Alpha;
        foreach (var piece in _pieces)
        {
            // Pieces start after their own delay but all arrive at 1 together: with a delay of .2,
            // a scatter of .6 gives .5.
            var flown = Math.Clamp((_scatter - piece.Delay) / (1 - piece.Delay), 0, 1);
            var place = piece.Middle * (1 + flown * 1.3f) + new Vector2(0, flown * flown * _cutFor.Y * .7f);
            // Stays at full strength for the first two thirds of the flight and fades over the
            // last.
            pen.Alpha = alpha * Math.Min(1, (1 - flown) * 3);
            pen.Canvas.Save();
            pen.Canvas.Translate(place.X, place.Y);
            pen.Canvas.RotateDegrees(piece.Spin * flown);
            pen.Canvas.Scale(1 - flown * .45f);
            // Brings the piece's middle to the origin first, so that it turns and shrinks about
            // itself and not about the picture's middle.
            pen.Canvas.Translate(-piece.Middle.X, -piece.Middle.Y);
            Draw(pen, piece);
            pen.Canvas.Restore();
        }
        pen.Alpha = alpha;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        foreach (var piece in _pieces) piece.Outline.Dispose();
    }

    void Draw(Pen pen, Piece piece)
    {
        if (_scatter > 0)
        {
            pen.Canvas.ClipPath(piece.Outline);
            base.Draw(pen);
        }
        else if (_crack <= piece.Delay * 3) return;
        var edge = pen.Fresh(SKColors.White.Fade(.9f));
        (edge.Style, edge.StrokeWidth) = (SKPaintStyle.Stroke, _scatter > 0 ? 6 : 3);
        pen.Canvas.DrawPath(piece.Outline, edge);
    }

    void Cut()
    {
        foreach (var piece in _pieces) piece.Outline.Dispose();
        _cutFor = Rect.Size;
        // A fixed seed gives the same cracks at every cut, so a change of size does not reshuffle
        // them.
        var dice = new Random(Rays);
        var corners = new Vector2[Rays, Rings.Length];
        for (var ray = 0; ray < Rays; ray++)
        {
            for (var ring = 0; ring < Rings.Length; ring++)
            {
                var (sin, cos) = MathF.SinCos((ray + dice.NextSingle() * .45f) * MathF.Tau / Rays);
                corners[ray, ring] = new Vector2(cos, sin) * _cutFor.X * .55f * Rings[ring] * (.8f + dice.NextSingle() * .4f);
            }
        }
        _pieces =
        [
            .. from ray in Enumerable.Range(0, Rays)
               from ring in Enumerable.Range(1, Rings.Length - 1)
               let next = (ray + 1) % Rays
               let rim = new[] { corners[ray, ring - 1], corners[ray, ring], corners[next, ring], corners[next, ring - 1] }
               select new Piece(Geo.Poly(0, [.. rim.Select(static corner => new SKPoint(corner.X, corner.Y))]), (rim[0] + rim[1] + rim[2] + rim[3]) / 4,
                   dice.Next(-70, 70), (ring - 1) * .1f + dice.NextSingle() * .1f),
        ];
    }
}
