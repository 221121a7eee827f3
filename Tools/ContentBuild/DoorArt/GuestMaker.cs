using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>
/// Who comes through the door of a draw, in the suit and with the light behind: a black shape with burning edges, in which only an eye and the weapon
/// gleam. It is seen as it waits behind the pane, in two steps, and as it stands there in the end.
/// </summary>
public sealed class GuestMaker : IMaker
{
    /// <summary>Wide enough for the longest scarf.</summary>
    const int Width = 1100, Height = 800;

    /// <summary>Pixels per unit of the figure, and how far the soles lie above the lower edge.</summary>
    const float Scale = .46f, Threshold = 20;

    static readonly (string? Pose, float Wind)[] Steps = [("stride", .5f), ("strideB", 1.1f), (null, .9f)];

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var studio = new Studio(book);
        return from suit in book.Suits
               from part in Steps.Index()
               let framing = new Framing(part.Item.Pose ?? $"heroic.{suit.Hero}", "confident", 0, Costume: Suit.Number)
               select new Product($"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Guest_{suit.Hero:D4}_{part.Index}.png",
                   book.SourceOf(suit.Hero, framing) + suit + part.Item,
                   () => Paint(studio, book.Hero(suit.Hero), suit, framing, part.Item.Wind));
    }

    static byte[] Paint(Studio studio, HeroLook hero, Suit suit, Framing framing, float wind) => Picture.Cutout(Width, Height, c =>
    {
        using var player = studio.Pose(hero.Id, framing.Costume, framing.Pose, framing.Face, wind);
        var scale = Scale * hero.Build.Size;
        var (frame, feet) = (new Frame(hero.Build), MathF.Max(Down("footL"), Down("footR")));
        var face = new SKPoint(Width / 2f, Height - Threshold - (feet - Down("face") + Studio.NoseBelowEyes + frame.Sole - frame.Ankle) * scale);
        using var figure = Studio.Shoot(player, Width, Height, face, scale);
        c.Aura(figure, suit.Colour, 22);
        c.Aura(figure, suit.Glow.Mix(Tone.White, .4f), 8);
        c.Silhouette(figure, suit.Glow.Mix(Tone.White, .6f), 3.4f);
        c.Silhouette(figure, Tone.Ink, .6f);
        Gleam(c, Seen("eyeR"), 19, suit.Glow);
        Gleam(c, Seen("tip"), 44, suit.Glow);

        SKPoint Seen(string node)
        {
            var (place, head) = (player.Place(player.Rig.FindNode(node)), player.Place(player.Rig.FindNode("face")));
            return face + new SKPoint((place.X - head.X) * scale, (place.Y - head.Y - Studio.NoseBelowEyes) * scale);
        }
        float Down(string node) => player.Place(player.Rig.FindNode(node)).Y;
    });

    static void Gleam(SKCanvas c, SKPoint at, float size, SKColor glow)
    {
        c.Spot(at.X, at.Y, size * 1.4f, size * 1.1f, glow.Fade(.8f));
        using var star = Engine.Drawing.Geo.Star(at.X, at.Y, size, 4, .16f);
        c.Fill(star, Tone.White);
    }
}
