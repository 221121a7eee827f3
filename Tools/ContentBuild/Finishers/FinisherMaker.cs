/*
 * Turns the rows of a sheet into finisher pictures, one product for each row. Products joins a
 * row's look to its hero's card, letting the row set face and turn, and its pose where it has one.
 * The painting waits in a callback, so listing the products paints nothing. When called, Paint
 * places the hero's statue in the world, paints it and encodes the picture; the look book and the
 * studio are shared by all rows.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.Utility;

namespace Pelso.ContentBuild.Finishers;

/// <summary>Paints every hero leaping at the enemy for the blow that ends a fight: seen from below, with the weapon huge in the foreground.</summary>
public sealed class FinisherMaker : IMaker
{
    const int Width = 1340, Height = 900;
    const float Outline = 5;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Finishers", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var studio = new Studio(book);
        var sheet = TextTable.Load(Path.Combine(root, "World/looks/finishers.tsv"));
        return from row in sheet.Rows
               let look = CutInLook.Read(row, row.Whole(sheet))
               let card = GloryCutout.CardOf(book, look.Hero)
               let shown = card with { Pose = look.Pose ?? card.Pose, Face = look.Face, Turn = look.Tilt }
               select new Product(PelsoPathGetter.GetHeroFinisherPath((CChara)look.Hero),
                   look.Source + card.Source + book.SourceOf(look.Hero, Suit.Number, shown.Pose, shown.Face), () => Paint(book, studio, shown, look));
    }

    static byte[] Paint(LookBook book, Studio studio, CardLook card, CutInLook look)
    {
        // The look gives the face as fractions of the picture: X = 0.5 puts it at 670 of 1340.
        var face = new SKPoint(Width * look.X, Height * look.Y);
        var glory = Glory.Of(card, face);
        var leap = new TurnedStatue(glory.Blow(book.Suit(card.Hero)), Place.World.Turned(look.Yaw, look.Pitch, look.Roll), look.Away);
        using var hero = new SculptPainter(book, studio, card, leap, glory.Light, new(Width, Height), face, look.Size).Paint();
        return Picture.Photo(Width, Height, c =>
        {
            // The ink silhouette comes first, so that the hero painted over it leaves just a rim.
            c.Silhouette(hero, Tone.Ink, Outline);
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
        }, 88);
    }
}
