using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints the guide with an open hand, who presents what has been received.</summary>
public sealed class GiverMaker : IMaker
{
    const int Width = 900, Height = 900;
    const float Scale = 1.3f;

    static readonly SKPoint _face = new(320, 300);

    public IReadOnlyList<string> Sources => HeroMaker.Paints;

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var guide = book.Heroes.First(static hero => hero.IsGuide);
        var card = book.Cards[0] with { Hero = guide.Id, Costume = 1, Pose = "await", Face = "smile", Hour = Hour.Day, Turn = 6, Wind = .1f,
            Rise = 0, Gaze = 0, Camera = 0, Slant = 0 };
        return
        [
            new($"{PelsoPathGetter.ResourceBasePath}UI/Common/Img/Giver.png", book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face),
                () => Paint(book, new Studio(book), card)),
        ];
    }

    static byte[] Paint(LookBook book, Studio studio, CardLook card)
    {
        var statue = new HandingStatue(book.Hero(card.Hero), book.Wear(card.Hero, card.Costume));
        var light = SceneLight.Of(card.Hour, null).Sculpting(_face);
        using var figure = new SculptPainter(book, studio, card, statue, light, new(Width, Height), _face, Scale).Paint();
        return Picture.Photo(Width, Height, c =>
        {
            c.Silhouette(figure, Tone.White, 5);
            using var fresh = FilmPrint.Vivid();
            using var how = new SKPaint { ColorFilter = fresh };
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, how);
        });
    }
}
