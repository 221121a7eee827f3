using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>
/// Who comes through the door of a draw, in the suit and with the light behind: a dark shape with burning edges. It is seen as it waits behind the
/// pane, in two steps, and as it stands there in the end.
/// </summary>
public sealed class GuestMaker : IMaker
{
    /// <summary>Wide enough for the longest scarf.</summary>
    const int Width = 1100, Height = 800;

    /// <summary>Pixels per unit of the figure, and how far the soles lie above the lower edge.</summary>
    const float Scale = .46f, Threshold = 20;

    /// <summary>Who stands there at last is no longer quite in the dark.</summary>
    static readonly (string? Pose, float Wind, string Dusk)[] Steps = [("stride", .5f, "2A2450"), ("strideB", 1.1f, "40367C"), (null, .9f, "6A5AB0")];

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
                   () => Paint(studio, book.Hero(suit.Hero), suit, framing, part.Item.Wind, Tone.Hex(part.Item.Dusk)));
    }

    static byte[] Paint(Studio studio, HeroLook hero, Suit suit, Framing framing, float wind, SKColor dusk) => Picture.Cutout(Width, Height, c =>
    {
        using var player = studio.Pose(hero.Id, framing.Costume, framing.Pose, framing.Face, wind);
        var scale = Scale * hero.Build.Size;
        var (frame, feet) = (new Frame(hero.Build), MathF.Max(Down("footL"), Down("footR")));
        var face = new SKPoint(Width / 2f, Height - Threshold - (feet - Down("face") + Studio.NoseBelowEyes + frame.Sole - frame.Ankle) * scale);
        using var figure = Studio.Shoot(player, Width, Height, face, scale);
        using var lit = new Lighting(suit.Glow, dusk, Tone.Ink, suit.Colour.Mix(Tone.White, .3f)).On(figure, face, scale);
        c.Aura(figure, suit.Colour, 22);
        c.Aura(figure, suit.Glow.Mix(Tone.White, .4f), 8);
        c.Silhouette(figure, suit.Glow.Mix(Tone.White, .6f), 3);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Silhouette(figure, Tone.Ink, 0);
            c.Layer(SKBlendMode.SrcATop, () => c.DrawImage(lit, 0, 0, SKSamplingOptions.Default));
            Lighting.Rim(c, figure, new(-.9f, .45f), 9, suit.Glow, 1);
            Lighting.Rim(c, figure, new(.9f, .45f), 9, suit.Colour.Mix(Tone.White, .25f), 1);
        });

        float Down(string node) => player.Place(player.Rig.FindNode(node)).Y;
    });
}
