namespace Pelso.Playtest;

/// <summary>Pictures as files, alone or side by side.</summary>
static class Pictures
{
    public static void Save(SKImage picture, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var pixels = picture.PeekPixels();
        using var data = path.EndsWith(".jpg") ? pixels.Encode(SKEncodedImageFormat.Jpeg, 88) : Pack(pixels);
        using var file = File.Create(path);
        data!.SaveTo(file);
    }

    /// <summary>Row by row: two abreast, or three when there are more than six.</summary>
    public static void SaveSheet(IReadOnlyList<SKImage> pictures, string path)
    {
        var columns = pictures.Count switch { 1 => 1, <= 6 => 2, _ => 3 };
        var width = columns == 1 ? pictures[0].Width : 1980 / columns;
        var height = width * pictures[0].Height / pictures[0].Width;
        using var sheet = SKSurface.Create(new SKImageInfo(width * columns, height * ((pictures.Count + columns - 1) / columns)));
        sheet.Canvas.Clear(SKColors.Black);
        for (var i = 0; i < pictures.Count; i++)
        {
            var place = SKRect.Create(i % columns * width, i / columns * height, width, height);
            if (columns > 1) place.Inflate(-2, -2);
            sheet.Canvas.DrawImage(pictures[i], place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        using var whole = sheet.Snapshot();
        Save(whole, path);
    }

    /// <summary>One that outlives the game that it was taken in. It is packed, as those of a film would take 100 MB.</summary>
    public static SKImage Keep(SKImage picture)
    {
        using var pixels = picture.PeekPixels();
        using var data = Pack(pixels);
        return SKImage.FromEncodedData(data);
    }

    static SKData Pack(SKPixmap pixels) => pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 1))!;
}
