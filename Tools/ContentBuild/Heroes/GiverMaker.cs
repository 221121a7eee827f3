using Pelso.ContentBuild.Brushes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints the guide with an open hand, who presents what has been received.</summary>
public sealed class GiverMaker : IMaker
{
    const int Size = 900;

    static readonly Framing _giving = new("give", "smile", 730, .385f, .333f);

    public IReadOnlyList<string> Sources => HeroMaker.Paints;

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var guide = book.Heroes.First(static hero => hero.IsGuide);
        return
        [
            new($"{PelsoPathGetter.ResourceBasePath}UI/Common/Img/Giver.png", book.SourceOf(guide.Id, _giving),
                () => Picture.Photo(Size, Size, c => Show(c, new Studio(book), guide.Id))),
        ];
    }

    /// <summary>Drawn larger first: on the screen she is so large that one would see the steps of her white rim.</summary>
    static void Show(SKCanvas c, Studio studio, int guide)
    {
        const int finer = 2;
        using var large = Picture.Draw(Size * finer, Size * finer, sheet => studio.Show(sheet, guide, _giving, Size * finer, Size * finer, 5 * finer));
        c.DrawImage(large, SKRect.Create(Size, Size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
