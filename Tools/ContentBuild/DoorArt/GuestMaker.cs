using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Finale;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>
/// Who comes through the door of a draw, in the suit and with the light behind: dark, with burning edges, and only an eye and the weapon gleam.
/// Behind the pane it comes nearer and grows sharper, and lays a hand on the glass; then it strides in, and stands there.
/// </summary>
public sealed class GuestMaker : IMaker
{
    /// <summary>Wide enough for the longest scarf.</summary>
    const int Width = 1100, Height = 800;

    /// <summary>Pixels per unit of the figure, and how far the soles lie above the lower edge.</summary>
    const float Scale = .46f, Threshold = 20;

    const string Touching = "palmOn";

    /// <summary>By how much the hand on the pane is nearer than the rest.</summary>
    const float Touch = 1.35f;

    /// <summary>The last pose is the hero's own.</summary>
    static readonly (string? Pose, float Wind, float Blur)[] Steps = [("stride", .5f, 9), (Touching, .4f, 4), ("strideB", 1.1f, 0), (null, .9f, 0)];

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
                   () => Paint(studio, book.Hero(suit.Hero), suit, framing, part.Item.Wind, part.Item.Blur));
    }

    static byte[] Paint(Studio studio, HeroLook hero, Suit suit, Framing framing, float wind, float blur) => Picture.Cutout(Width, Height, c =>
    {
        using var player = studio.Pose(hero.Id, framing.Costume, framing.Pose, framing.Face, wind);
        var scale = Scale * hero.Build.Size;
        var (frame, feet) = (new Frame(hero.Build), MathF.Max(Down("footL"), Down("footR")));
        var face = new SKPoint(Width / 2f, Height - Threshold - (feet - Down("face") + Studio.NoseBelowEyes + frame.Sole - frame.Ankle) * scale);
        using var figure = Studio.Shoot(player, Width, Height, face, scale);
        if (blur > 0)
        {
            c.Layer(SKBlendMode.SrcOver, () => Shade(figure), blur);
            if (framing.Pose == Touching) Press();
            return;
        }
        Shade(figure);
        Gleam(c, Seen("eyeR"), 19, suit.Glow);
        Gleam(c, Seen("tip"), 44, suit.Glow);

        void Shade(SKImage shape)
        {
            c.Aura(shape, suit.Colour, 22);
            c.Aura(shape, suit.Glow.Mix(Tone.White, .4f), 8);
            c.Silhouette(shape, suit.Glow.Mix(Tone.White, .6f), 3.4f);
            c.Silhouette(shape, Tone.Ink, .6f);
            // one guesses the suit in it
            using var dark = SKColorFilter.CreateColorMatrix([.06f, .07f, .03f, 0, .06f, .05f, .09f, .04f, 0, .06f, .06f, .15f, .12f, 0, .18f, 0, 0, 0, 1, 0]);
            using var paint = new SKPaint { ColorFilter = dark };
            c.DrawImage(shape, 0, 0, SKSamplingOptions.Default, paint);
            foreach (var side in new[] { -1f, 1 }) Lighting.Rim(c, shape, new(side, .3f), 7, suit.Glow.Mix(suit.Colour, .4f), 1.6f);
        }

        void Press()
        {
            var rig = player.Rig.Only(RisenHero.On(player.Rig, "handL"));
            using var hand = studio.Pose(rig, framing.Pose, framing.Face, wind);
            using var palm = Studio.Shoot(hand, Width, Height, face, scale);
            var at = Seen("handL");
            c.Move(at.X, at.Y, () => c.Move(-at.X, -at.Y, () => Shade(palm)), Touch);
        }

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
