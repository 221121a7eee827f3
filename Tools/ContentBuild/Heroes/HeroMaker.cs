namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints the cast: cards, icons and panels of every hero.</summary>
public sealed class HeroMaker : IMaker
{
    const string Base = "Application/Resource/";

    static readonly Hero[] First = [Cast.Sorato, Cast.Rekka, Cast.Shion, Cast.Touya, Cast.Yue];

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Heroes"];

    public IEnumerable<Product> Products(string root) => First.SelectMany((hero, i) => Of(hero, i + 1));

    static IEnumerable<Product> Of(Hero hero, int id)
    {
        foreach (var (kind, width, height, zoom) in new[] { ("01", 300, 332, .92f), ("02", 300, 420, 1.0f), ("03", 400, 560, 1.0f), ("05", 600, 840, 1.0f), ("06", 960, 1344, 1.0f) })
            foreach (var variation in new[] { 1, 2 })
                yield return Still(hero, $"Card/{id:D4}/{id:D4}_{variation:D4}/Card{kind}_{id:D4}_{variation:D4}.png", width, height, zoom, (Hour)(variation % 3));
        foreach (var (path, width, height) in new[]
        {
            ($"Symbols/Icon/IconChr/IconChr_{id:D4}_01.png", 200, 200),
            ($"Symbols/Icon/SdIcon/SdIcon01_{id:D4}_0001.png", 200, 200),
            ($"Symbols/Icon/IconTorix/IconTorix_{id:D4}_01.png", 200, 200),
            ($"Sns/SnsIcon/IconSns01/IconSns01_{id:D4}_0001.png", 200, 200),
            ($"PanelChr/PanelChr01/PanelChr01_{id:D4}.png", 360, 480),
            ($"BG/TitleDownloadBg/TitleDownloadBg_{id:D4}_01.png", 1334, 750),
        })
            yield return Still(hero, path, width, height, 1, Hour.Day);
    }

    static Product Still(Hero hero, string path, int width, int height, float zoom, Hour hour) => new(Base + path, $"{path} {width} {height}", () =>
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        var c = surface.Canvas;
        var unit = MathF.Min(width, height) / 440f * zoom;
        Scene.City(c, new SKRect(0, 0, width, height), hour, SKColor.Parse(hero.Accent), unit, path.Length);
        Ink.At(c, width / 2f, height * (height > width ? .38f : .52f), () => Portrait.Bust(c, hero), unit, unit);
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Webp, 90);
        return data.ToArray();
    });
}

enum Hour { Day, Dusk, Night }
