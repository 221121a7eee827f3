using Pelso.ContentBuild.Brushes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Paints every hero in the suit, large, in the light of a blow, with the weapon coming at the viewer: what sweeps over the screen when it is that
/// one's turn.
/// </summary>
public sealed class CutInMaker : IMaker
{
    const int Width = 1340, Height = 900;
    const float Outline = 5;

    public IReadOnlyList<string> Sources => HeroMaker.Paints;

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var studio = new Studio(book);
        return
        [
            .. from look in book.CutIns
               let card = GloryCutout.CardOf(book, look.Hero)
               let shown = card with { Pose = look.Pose ?? card.Pose, Face = look.Face, Turn = look.Tilt }
               select new Product(PathOf(look.Hero), look.Source + card.Source + book.SourceOf(look.Hero, Suit.Number, shown.Pose, shown.Face),
                   () => Paint(book, studio, shown, look)),
        ];
    }

    static string PathOf(int hero) => $"{PelsoPathGetter.ResourceBasePath}UI/Scene/StandardBattle/Img/CutIn_{hero:D4}.png";

    static byte[] Paint(LookBook book, Studio studio, CardLook card, CutInLook look)
    {
        var (face, turn) = (new SKPoint(Width * look.X, Height * look.Y), Place.World.Turned(look.Yaw, look.Pitch, look.Roll));
        var glory = Glory.Of(card, face);
        var statue = new TurnedStatue(glory.Blow(book.Suit(card.Hero)), turn, look.Away);
        using var figure = new SculptPainter(book, studio, card, statue, glory.Light, new(Width, Height), face, look.Size).Paint();
        return Picture.Photo(Width, Height, c =>
        {
            c.Silhouette(figure, Tone.Ink, Outline);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        }, 88);
    }
}
