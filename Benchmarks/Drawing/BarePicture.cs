/*
 * Flattens the graphics of a Canvas into a list of image and text calls that can be replayed with
 * little work beyond the library's own. The constructor works out a matrix for each graphic, and
 * the two Add methods settle colours, areas, glyph runs and paints. Draw replays the list in the
 * order it was filled, so later graphics cover earlier ones. It reads nothing from the screen, so
 * the picture keeps the positions of the moment it was built.
 */
using System.Numerics;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace Pelso.Benchmarks;

/// <summary>The same screen as a list of calls to the drawing library, with everything else worked out beforehand.</summary>
sealed class BarePicture
{
    /// <summary>
    /// Mipmaps serve when the source is over 1.5 times as wide as its area: 216 pixels onto 108
    /// exceed 162 and take Shrunk, while onto 150 they stay with Smooth.
    /// </summary>
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear), Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly List<(SKMatrix Place, SKImage? Image, SKRect Source, SKRect Area, SKTextBlob? Blob, SKPoint At, SKPaint Paint)> _calls = [];

    public BarePicture(SceneObject screen)
    {
        var view = Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(Screen.Size / 2);
        foreach (var graphic in screen.GetComponent<Canvas>()!.Graphics)
        {
            // Applied from the left: points with y down are flipped to y up, taken to the world,
            // then flipped again and moved to the screen's middle.
            var m = Matrix3x2.CreateScale(1, -1) * graphic.Transform.WorldMatrix * view;
            var place = new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
            if (graphic is Image image) Add(place, image);
            else Add(place, (Text)graphic);
        }
    }

    void Add(SKMatrix place, Image image)
    {
        var area = image.Rect.Area.Down;
        var paint = new SKPaint { IsAntialias = true };
        if (image.ShownSprite!.Surface is not { } surface)
        {
            var texture = image.ShownSprite.Texture;
            paint.ColorFilter = SKColorFilter.CreateBlendMode(image.Color, SKBlendMode.Modulate);
            _calls.Add((place, texture, SKRect.Create(texture.Width, texture.Height), area, null, default, paint));
            return;
        }
        var color = surface.IsSign && image.Color == SKColors.White ? SKColors.White : surface.ColorOf(image.Color);
        var (painted, reach) = surface.TextureFor(new(area.Width, area.Height), color, surface.IsSign ? image.ColorUnder : default, 1);
        // The painted texture extends past the area by the reach, so with a reach of 4 it starts 4
        // units further left and up and keeps its own size.
        _calls.Add((place, painted, SKRect.Create(painted.Width, painted.Height),
            SKRect.Create(area.Left - reach, area.Top - reach, painted.Width, painted.Height), null, default, paint));
    }

    void Add(SKMatrix place, Text text)
    {
        var outline = text.Outline;
        foreach (var line in text.Layout.Glyphs.GroupBy(static glyph => glyph.Origin.Y))
        {
            using var builder = new SKTextBlobBuilder();
            builder.AddPositionedRun([.. line.Select(static glyph => glyph.Glyph)], line.First().Font.Font,
                [.. line.Select(static glyph => new SKPoint(glyph.Origin.X, -glyph.Origin.Y))]);
            var blob = builder.Build();
            // The outline goes first so that the fill covers its inner half: at size 20 the stroke
            // is 4.6 wide, and 2.3 of it stay outside the glyph.
            if (outline.Alpha > 0)
                _calls.Add((place, null, default, default, blob, default, new()
                {
                    IsAntialias = true, Color = outline, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = .23f * text.Size, StrokeJoin = SKStrokeJoin.Round,
                }));
            _calls.Add((place, null, default, default, blob, default, new() { IsAntialias = true, Color = text.Color }));
        }
    }

    public void Draw(SKCanvas canvas)
    {
        canvas.ResetMatrix();
        canvas.Clear(SKColors.Black);
        foreach (var call in _calls)
        {
            canvas.SetMatrix(call.Place);
            if (call.Image != null)
                canvas.DrawImage(call.Image, call.Source, call.Area, call.Source.Width > call.Area.Width * 1.5f ? Shrunk : Smooth, call.Paint);
            else canvas.DrawText(call.Blob!, call.At.X, call.At.Y, call.Paint);
        }
        canvas.ResetMatrix();
    }
}
