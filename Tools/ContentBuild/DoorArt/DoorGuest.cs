using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Finale;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>
/// Who comes through the door of a draw, in the suit and with the light behind: dark, with burning edges, and only an eye and the weapon gleam.
/// Behind the pane one sees head and shoulders, which grow sharper, and a hand that lies on the glass; then the door is open.
/// </summary>
static class DoorGuest
{
    /// <summary>Wide enough for the longest scarf.</summary>
    const int Width = 1100, Height = 800;

    /// <summary>How far the soles lie above the lower edge, and how large the hero is beside the transformation's picture.</summary>
    const float Threshold = 20, Scale = .92f;

    /// <summary>Where the face is behind the pane, and pixels per unit of the head there.</summary>
    static readonly SKPoint InPane = new(Width / 2f, 336);
    const float Near = 1;

    /// <summary>So dark that nobody knows the suit before the card is turned.</summary>
    static readonly SKColor Secret = Tone.Hex("0C0920");

    /// <summary>How much one sees through the pane.</summary>
    static readonly SKColor Haze = Tone.White.Fade(.94f);

    /// <summary>How blurred the guest is in each picture, and whether a hand lies on the pane.</summary>
    static readonly (float Blur, bool Touches)[] Steps = [(5, false), (2.5f, true), (0, false)];

    public static IEnumerable<Product> Pictures(HeroLook look, Suit suit, string source, Func<WholeHero> hero) => Steps.Select((step, i) =>
        new Product($"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Guest_{suit.Hero:D4}_{i}.png", source,
            () => Paint(hero(), look, suit, step.Blur, step.Touches)));

    static byte[] Paint(WholeHero hero, HeroLook look, Suit suit, float blur, bool touches) => Picture.Cutout(Width, Height, c =>
    {
        var (from, to, scale) = blur > 0 ? (hero.Eye, InPane, Near / hero.Unit)
            : (new SKPoint(WholeHero.Width / 2f, WholeHero.Height), new SKPoint(Width / 2f, Height - Threshold), Scale);
        var view = SKMatrix.CreateTranslation(-from.X, -from.Y).PostConcat(SKMatrix.CreateScaleTranslation(scale, scale, to.X, to.Y));
        using var figure = Picture.Draw(Width, Height, sheet =>
        {
            sheet.Concat(view);
            sheet.DrawImage(hero.Picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        });
        c.Layer(SKBlendMode.SrcOver, () => Shade(c, figure, suit), blur);
        if (blur > 0) c.Wash(SKBlendMode.DstIn, default, new SKPoint(0, Height), Haze, Haze);
        if (touches)
        {
            using var hand = Picture.Draw(Width, Height, sheet => sheet.Move(Width * .405f, Height * .71f, () => Palm(sheet, look), 2.6f, turn: 184));
            c.Aura(hand, Tone.Gold, 12);
            c.Silhouette(hand, Tone.Hex("FFE9A8"), 5);
            c.DrawImage(hand, 0, 0, SKSamplingOptions.Default);
        }
        if (blur > 0) return;
        Gleam(c, view.MapPoint(hero.Eye), 19, suit.Glow);
        if (hero.Tip is { } tip) Gleam(c, view.MapPoint(tip), 44, suit.Glow);
    });

    static void Shade(SKCanvas c, SKImage shape, Suit suit)
    {
        c.Aura(shape, suit.Colour, 22);
        c.Aura(shape, suit.Glow.Mix(Tone.White, .4f), 8);
        c.Silhouette(shape, suit.Glow.Mix(Tone.White, .6f), 3.4f);
        c.Silhouette(shape, Secret, .6f);
        // just enough to tell a leg from a coat
        using var dark = SKColorFilter.CreateColorMatrix([.05f, .03f, .02f, 0, .03f, .02f, .04f, .02f, 0, .02f, .03f, .05f, .08f, 0, .07f, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = dark };
        c.DrawImage(shape, 0, 0, SKSamplingOptions.Default, paint);
        foreach (var side in new[] { -1f, 1 }) Lighting.Rim(c, shape, new(side, .3f), 7, suit.Glow.Mix(suit.Colour, .4f), 1.6f);
    }

    /// <summary>The hand that lies on the pane: dark, and pale where it presses.</summary>
    static void Palm(SKCanvas c, HeroLook look)
    {
        using var hand = Picture.Draw(240, 240, sheet =>
        {
            sheet.Move(120, 60, () => new Hands(look, Shades.Of(Tone.Hex("3A2C82")), null, true).Draw(sheet, HandShape.Open));
            // the arm goes back into the dark
            sheet.Wash(SKBlendMode.DstIn, new SKPoint(0, 58), new SKPoint(0, 92), Tone.White.Fade(0), Tone.White);
        });
        c.DrawImage(hand, -120, -60, new SKSamplingOptions(SKFilterMode.Linear));
        c.Layer(SKBlendMode.SrcATop, () => c.Spot(2, 34, 26, 30, Tone.Hex("FFE6C8").Fade(.8f), .3f));
    }

    public static void Gleam(SKCanvas c, SKPoint at, float size, SKColor glow)
    {
        c.Spot(at.X, at.Y, size * 1.4f, size * 1.1f, glow.Fade(.8f));
        using var star = Engine.Drawing.Geo.Star(at.X, at.Y, size, 4, .16f);
        c.Fill(star, Tone.White);
    }
}
