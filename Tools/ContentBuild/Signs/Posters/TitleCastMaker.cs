using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Utility;
using static Pelso.ContentBuild.Heroes.Lens;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>The first hero of each team in suits, gathered round their leader, with the city's low sun at their backs.</summary>
static class TitleCastMaker
{
    static readonly SKColor Sun = Tone.Hex("FFE3A8"), Haze = Tone.Hex("F08CA8");
    static readonly SKPoint Low = new(667, 300);

    /// <summary>From the back to the front: hero, place of the face and width of the head.</summary>
    static readonly (int Hero, float X, float Y, float Head)[]
        Behind = [(4, 420, 168, 110), (5, 1180, 240, 110)],
        Before = [(2, 232, 306, 156), (3, 976, 298, 142), (1, 680, 252, 188)];

    public static Product Product(Guests guests) => Sign.Of(PelsoPathGetter.UIBasePath + "Scene/Title/Img/TitleHeroes.png",
        SceneryMaker.Width, SceneryMaker.Height, guests.SourceOf(Behind.Concat(Before).Select(static one => one.Hero)), c =>
        {
            c.Scale(SceneryMaker.Width / Space.Width, SceneryMaker.Height / Space.Height);
            c.SaveLayer();
            guests.Backlit(c, Behind, Low, Sun);
            c.Wash(SKBlendMode.SrcATop, new SKPoint(0, 120), new SKPoint(0, 520), Haze.Fade(.14f), Haze.Fade(.42f));
            c.Restore();
            guests.Backlit(c, Before, Low, Sun);
            // The logo and the button lie there.
            using var foot = Round(Box(0, 400, Space.Width, Space.Height - 400), 0);
            c.Fill(foot, Tone.Night.Fade(0), Tone.Night.Fade(.6f), Tone.Night.Fade(.97f), Tone.Night);
        });
}
