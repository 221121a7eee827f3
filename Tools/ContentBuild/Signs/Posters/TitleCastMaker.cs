using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Utility;
using static Pelso.ContentBuild.Heroes.Lens;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>The first hero of each team in suits, gathered round their leader, with the city's low sun at their backs.</summary>
static class TitleCastMaker
{
    static readonly SKColor Sun = Tone.Hex("FFE3A8"), Haze = Tone.Hex("F08CA8"), Mist = Tone.Hex("8C4FA0"), Violet = Tone.Hex("9A5BFF"),
        Face = Tone.Hex("FFEFDC").Fade(.5f);
    static readonly SKPoint Low = new(667, 300);

    /// <summary>From the back to the front: hero, place of the face and width of the head.</summary>
    static readonly (int Hero, float X, float Y, float Head)[]
        Behind = [(4, 414, 178, 116), (5, 1130, 222, 88)],
        Before = [(2, 174, 338, 132), (3, 902, 268, 128), (1, 626, 252, 188)];

    const float Foot = 900;

    /// <summary>Middle, tip, width, lean and colour of each crystal; each grows before a hero of its colour.</summary>
    static readonly (float X, float Top, float Width, float Lean, SKColor Colour)[] Crystals = [
        (110, 560, 96, -26, Tone.Red), (300, 590, 90, 20, Tone.Red), (420, 620, 100, -16, Tone.Orange), (930, 616, 100, 18, Tone.Blue),
        (1050, 574, 96, -18, Tone.Blue), (1176, 436, 120, -10, Violet), (1262, 404, 136, 10, Violet),
        (30, 500, 126, -54, Tone.Red), (206, 566, 110, -10, Tone.Pink), (520, 650, 110, 10, Tone.Orange), (820, 650, 110, -10, Tone.Gold),
        (1122, 474, 112, -8, Violet), (1216, 500, 124, 6, Violet), (1318, 446, 136, 34, Violet),
        (84, 620, 120, -40, Tone.Pink), (346, 640, 124, 16, Tone.Orange), (1000, 640, 124, -14, Tone.Blue), (1256, 620, 120, 36, Tone.Blue),
        (600, 690, 130, -12, Tone.Orange), (704, 700, 140, 4, Tone.Pink), (880, 660, 110, 0, Tone.Blue)];

    public static Product Product(Guests guests) => Sign.Of(PelsoPathGetter.UIBasePath + "Scene/Title/Img/TitleHeroes.png",
        SceneryMaker.Width, SceneryMaker.Height, guests.SourceOf(Behind.Concat(Before).Select(static one => one.Hero)), c =>
        {
            c.Scale(SceneryMaker.Width / Space.Width, SceneryMaker.Height / Space.Height);
            // The streets' end is not seen.
            c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 500), new SKPoint(0, 640), Mist.Fade(0), Mist.Fade(.96f));
            c.SaveLayer();
            guests.Backlit(c, Behind, Low, Sun);
            c.Wash(SKBlendMode.SrcATop, new SKPoint(0, 120), new SKPoint(0, 520), Haze.Fade(0), Haze.Fade(.2f));
            c.Restore();
            guests.Backlit(c, Before, Low, Sun);
            // Far faces stay light, though the sun is behind them.
            foreach (var (_, x, y, head) in Behind.Concat(Before).Where(static one => one.Head < 140))
                c.Wash(SKBlendMode.SoftLight, new SKPoint(x, y + head * .12f), head * .52f, Face, Face, Face.Fade(0));
            Fence(c);
        });

    /// <summary>The heroes stand behind it, and the logo and the button before it.</summary>
    static void Fence(SKCanvas c)
    {
        c.SaveLayer();
        foreach (var (x, top, width, lean, colour) in Crystals)
        {
            var rim = Shard(x, Foot, width, Foot - top, lean);
            c.Facets(rim, colour.Shade(.12f), .34f, 2.6f);
            using var whole = Poly(0, rim);
            c.Save();
            c.ClipPath(whole, antialias: true);
            Inside(c, rim[2], P(x, Foot), width, colour);
            c.Restore();
        }
        c.Wash(SKBlendMode.SrcATop, new SKPoint(0, 590), new SKPoint(0, 750), Tone.Night.Fade(0), Tone.Night.Fade(.55f));
        c.Wash(SKBlendMode.SrcATop, new SKPoint(Low.X, 470), 640, Sun.Fade(.5f), Haze.Fade(.2f), Haze.Fade(0));
        c.Restore();
    }

    /// <summary>Light that has got caught under the tip, planes that shine through from the back, and a gleam along the whole length.</summary>
    static void Inside(SKCanvas c, SKPoint tip, SKPoint foot, float width, SKColor colour)
    {
        SKPoint At(float down, float aside) => P(tip.X + (foot.X - tip.X) * down / 400 + aside * width, tip.Y + down);
        var light = colour.Mix(Tone.White, .72f);
        c.Glow(At(96, .06f).X, At(96, 0).Y, width * .8f, light.Fade(.8f));
        using var far = Poly(0, At(60, .5f), At(118, -.1f), At(190, .24f), At(150, .6f));
        c.Fill(far, At(60, .5f), At(190, 0), light.Fade(.5f), light.Fade(0));
        using var deep = Poly(0, At(150, -.6f), At(118, -.1f), At(190, .24f), At(330, -.2f));
        c.Fill(deep, At(118, 0), At(330, 0), colour.Shade(.5f).Fade(.34f), colour.Shade(.5f).Fade(0));
        using var gleam = Poly(0, At(34, -.2f), At(28, -.1f), At(300, -.2f), At(300, -.34f));
        c.Fill(gleam, At(28, 0), At(300, 0), Tone.White.Fade(.85f), Tone.White.Fade(0));
    }
}
