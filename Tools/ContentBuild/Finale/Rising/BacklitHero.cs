using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.DoorArt;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The hero from head to foot before a light: so dark that one only guesses at the suit, with a bright edge all round and a gleam in the eye.
/// </summary>
static class BacklitHero
{
    /// <summary>Beside the hero's whole picture, so that there is room for the light round it, and how far the soles lie above the lower edge.</summary>
    const float Scale = .9f, Below = 34;

    public static byte[] Paint(WholeHero hero, Suit suit) => Picture.Photo(WholeHero.Width, WholeHero.Height, c =>
    {
        var view = SKMatrix.CreateScaleTranslation(Scale, Scale, WholeHero.Width * (1 - Scale) / 2, WholeHero.Height * (1 - Scale) - Below);
        using var figure = Picture.Draw(WholeHero.Width, WholeHero.Height, sheet =>
        {
            sheet.Concat(view);
            sheet.DrawImage(hero.Picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        });
        var light = suit.Glow.Mix(Tone.White, .5f);
        c.Aura(figure, suit.Glow.Mix(suit.Colour, .35f), 14);
        c.Silhouette(figure, light, 5);
        Draw(c, figure, [.13f, .03f, .02f, 0, .03f, .02f, .11f, .03f, 0, .015f, .04f, .04f, .15f, 0, .085f, 0, 0, 0, 1, 0]);
        if (suit.Back == SuitBack.Butterfly) Draw(c, figure, _glass);
        foreach (var side in new[] { -1f, 1 }) Lighting.Rim(c, figure, new(side, .3f), 7, suit.Glow.Mix(suit.Colour, .4f), 1.6f);
        DoorGuest.Gleam(c, view.MapPoint(hero.Eye), 26, suit.Glow);
    });

    /// <summary>Leaves what is amber, brighter than it was: light falls through it.</summary>
    static readonly float[] _glass = [1.1f, 0, 0, 0, .05f, 0, 1, 0, 0, .02f, 0, 0, 1, 0, 0, 8, 6, -12, 0, -6.5f];

    static void Draw(SKCanvas c, SKImage figure, float[] colours)
    {
        using var filter = SKColorFilter.CreateColorMatrix(colours);
        using var paint = new SKPaint { ColorFilter = filter };
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, paint);
    }
}
