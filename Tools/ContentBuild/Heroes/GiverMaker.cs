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
                () => Picture.Photo(Size, Size, c => new Studio(book).Show(c, guide.Id, _giving, Size, Size, 5))),
        ];
    }
}
