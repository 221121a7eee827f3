/*
 * Makes the PNG products of a maker, arranges them in rows from left to right and writes them as
 * one picture. Save first works out all places, because the height of the sheet is known only
 * after the last row, then draws and hands the result to Write.
 */
using System.Text.RegularExpressions;

namespace Pelso.ContentBuild;

/// <summary>Lays the pictures of a maker side by side, to be looked at.</summary>
static class ContactSheet
{
    const int Width = 2400, Gap = 12, Row = 240;

    /// <param name="word">shows only pictures whose path matches this expression, and these at full size</param>
    public static void Save(IMaker maker, string file, string? word)
    {
        // Pictures are made in parallel but keep the order of the products; without a word the
        // empty expression matches every path.
        var pictures = maker.Products(Checkout.Find())
            .Where(p => p.Path.EndsWith(".png", StringComparison.Ordinal) && Regex.IsMatch(p.Path, word ?? ""))
            .AsParallel().AsOrdered()
            .Select(p => SKImage.FromEncodedData(p.Make())).ToList();
        if (pictures.Count == 0) throw new ContentException($"{maker.GetType().Name} paints nothing that has '{word}' in its path");
        var places = new List<SKRect>();
        float x = Gap, y = Gap, row = 0;
        foreach (var picture in pictures)
        {
            // In the overview every picture becomes 240 high: one of 480 by 960 shrinks by 0.25 to
            // 120 by 240.
            var size = word == null ? (float)Row / picture.Height : 1;
            // A picture that would cross the right edge opens a new row, below the tallest picture
            // of the row just finished.
            if (x + picture.Width * size > Width) (x, y, row) = (Gap, y + row + Gap, 0);
            places.Add(SKRect.Create(x, y, picture.Width * size, picture.Height * size));
            x += picture.Width * size + Gap;
            row = MathF.Max(row, picture.Height * size);
        }
        using var surface = SKSurface.Create(new SKImageInfo(Width, (int)(y + row + Gap)));
        surface.Canvas.Clear(SKColor.Parse("#C9C2FA"));
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        for (var i = 0; i < pictures.Count; i++) surface.Canvas.DrawImage(Pixels.Of(pictures[i]), places[i], smooth);
        using var image = surface.Snapshot();
        Write(image, file);
    }

    public static void Write(SKImage image, string file)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
