using Pelso.ContentBuild.Brushes;
using Pelso.Definitions;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Paints every hero in the suit, large, in the light of a blow, with the weapon coming at the viewer: what sweeps over the screen when it is that
/// one's turn, and when that one ends the fight.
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
            .. Of(book.CutIns, PelsoPathGetter.GetHeroCutInPath, static (glory, suit) => glory.Blow(suit)),
            .. Of(book.Finishers, PelsoPathGetter.GetHeroFinisherPath, static (glory, suit) => glory.Leap(suit)),
        ];

        IEnumerable<Product> Of(IEnumerable<CutInLook> looks, Func<CChara, string> path, Func<Glory, Suit, Statue> pose) =>
            from look in looks
            let card = GloryCutout.CardOf(book, look.Hero)
            let shown = card with { Pose = look.Pose ?? card.Pose, Face = look.Face, Turn = look.Tilt }
            select new Product(path((CChara)look.Hero), look.Source + card.Source + book.SourceOf(look.Hero, Suit.Number, shown.Pose, shown.Face),
                () => Paint(book, studio, shown, look, pose));
    }

    static byte[] Paint(LookBook book, Studio studio, CardLook card, CutInLook look, Func<Glory, Suit, Statue> pose)
    {
        var (face, turn) = (new SKPoint(Width * look.X, Height * look.Y), Place.World.Turned(look.Yaw, look.Pitch, look.Roll));
        var glory = Glory.Of(card, face);
        var statue = new TurnedStatue(pose(glory, book.Suit(card.Hero)), turn, look.Away);
        using var figure = new SculptPainter(book, studio, card, statue, glory.Light, new(Width, Height), face, look.Size).Paint();
        return Picture.Photo(Width, Height, c =>
        {
            // the enemy is at the left
            c.Scale(-1, 1, Width / 2f, 0);
            c.Silhouette(figure, Tone.Ink, Outline);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        });
    }
}
