using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>The first hero of each team, in suits behind the roof's edge, with the city's low sun at their backs.</summary>
static class TitleCastMaker
{
    /// <summary>Top of the roof's edge.</summary>
    const float Ledge = 656;

    static readonly SKColor Sun = Tone.Hex("FFE3A8");

    /// <summary>From the back to the front: hero, place of the face and width of the head.</summary>
    static readonly (int Hero, float X, float Y, float Head)[] Cast =
        [(4, 146, 520, 106), (5, 1120, 518, 97), (3, 896, 500, 124), (1, 636, 508, 156), (2, 370, 508, 132)];

    public static Product Product(Guests guests) => Sign.Of(PelsoPathGetter.UIBasePath + "Scene/Title/Img/TitleHeroes.png",
        SceneryMaker.Width, SceneryMaker.Height, guests.SourceOf(Cast.Select(static one => one.Hero)), c =>
        {
            c.Scale(SceneryMaker.Width / Space.Width, SceneryMaker.Height / Space.Height);
            guests.Backlit(c, Cast, new(660, 470), Sun);
            Roof(c);
        });

    static void Roof(SKCanvas c)
    {
        using var ledge = Round(Box(0, Ledge, Space.Width, Space.Height - Ledge), 0);
        c.Fill(ledge, Tone.Night, Tone.Ink);
        c.Stripes(ledge, Tone.Dusk.Fade(.28f), 60, 90);
        using var rim = Round(Box(0, Ledge - 1, Space.Width, 4), 0);
        c.Fill(rim, Tone.Hex("FFC98C"));
        using var warmth = Round(Box(0, Ledge + 3, Space.Width, 14), 0);
        c.Fill(warmth, Tone.Pink.Fade(.35f), Tone.Pink.Fade(0));
    }
}
