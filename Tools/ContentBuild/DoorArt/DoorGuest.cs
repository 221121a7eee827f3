using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Finale;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>
/// Who comes to the door of a draw, in the suit and with the light behind: behind the pane one sees head and shoulders, which grow sharper, and a hand
/// that lies on the glass.
/// </summary>
static class DoorGuest
{
    /// <summary>Through the glass one does not see that it is small.</summary>
    const int Width = 550, Height = 400;

    /// <summary>Where the face is behind the pane, and pixels per unit of the head there.</summary>
    static readonly SKPoint InPane = new(Width / 2f, 168);
    const float Near = .5f;

    /// <summary>So dark that nobody knows the suit before the card is turned.</summary>
    static readonly SKColor Secret = Tone.Hex("0C0920");

    /// <summary>How much one sees through the pane.</summary>
    static readonly SKColor Haze = Tone.White.Fade(.94f);

    /// <summary>How blurred the guest is in each picture, and whether a hand lies on the pane.</summary>
    static readonly (float Blur, bool Touches)[] Steps = [(2.5f, false), (1.2f, true)];

    static string PathOf(int hero, int step) => $"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Guest_{hero:D4}_{step}.png";

    public static IEnumerable<Product> Pictures(HeroLook look, Suit suit, string source, Func<WholeHero> hero) => Steps.Select((step, i) =>
        new Product(PathOf(suit.Hero, i), source, () => Paint(hero(), look, suit, step.Blur, step.Touches)));

    static byte[] Paint(WholeHero hero, HeroLook look, Suit suit, float blur, bool touches) => Picture.Cutout(Width, Height, c =>
    {
        var scale = Near / hero.Unit;
        var view = SKMatrix.CreateTranslation(-hero.Eye.X, -hero.Eye.Y).PostConcat(SKMatrix.CreateScaleTranslation(scale, scale, InPane.X, InPane.Y));
        using var figure = Picture.Draw(Width, Height, sheet =>
        {
            sheet.Concat(view);
            sheet.DrawImage(hero.Picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        });
        c.Layer(SKBlendMode.SrcOver, () => Shade(c, figure, suit), blur);
        c.Wash(SKBlendMode.DstIn, default, new SKPoint(0, Height), Haze, Haze);
        if (!touches) return;
        using var hand = Picture.Draw(Width, Height, sheet => sheet.Move(Width * .405f, Height * .71f, () => Palm(sheet, look), 1.3f, turn: 184));
        c.Aura(hand, Tone.Gold, 6);
        c.Silhouette(hand, Tone.Hex("FFE9A8"), 2.5f);
        c.DrawImage(hand, 0, 0, SKSamplingOptions.Default);
    });

    static void Shade(SKCanvas c, SKImage shape, Suit suit)
    {
        c.Aura(shape, suit.Colour, 11);
        c.Aura(shape, suit.Glow.Mix(Tone.White, .4f), 4);
        c.Silhouette(shape, suit.Glow.Mix(Tone.White, .6f), 1.7f);
        c.Silhouette(shape, Secret, 0);
        // just enough to tell a leg from a coat
        using var dark = SKColorFilter.CreateColorMatrix([.05f, .03f, .02f, 0, .03f, .02f, .04f, .02f, 0, .02f, .03f, .05f, .08f, 0, .07f, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = dark };
        c.DrawImage(shape, 0, 0, SKSamplingOptions.Default, paint);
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
}
