/*
 * Yields a logo, a banner and a background for each row of signs/gachas.tsv, then the tutorial's
 * backgrounds, which take their heroes and skies from constants instead of a table. Both kinds of
 * background pass through Background, which scales the drawing units to the picture, runs the
 * given painter, darkens the foot and lets PrizeName paint last. The banner reuses the row's sky
 * in a smaller scale.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Logos;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.ContentBuild.Heroes.Lens;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Logo, banner and background of every gacha.</summary>
static class GachaMaker
{
    /// <summary>The first gacha shows ten heroes, one after the other.</summary>
    const int Tutorial = 1, TutorialPictures = 10;
    /// <summary>
    /// Keys into Skies.All, chosen by i % 3. As i starts at 1, picture 1 has "meteors", 2 "duty", 3
    /// "corridor", and 10 "meteors" again.
    /// </summary>
    static readonly string[] TutorialSkies = ["corridor", "meteors", "duty"];

    /// <summary>Number of all other backgrounds' kind.</summary>
    const int Open = 2;

    public static IEnumerable<Product> Products(string root, Guests guests)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/gachas.tsv"));
        var prizes = new PrizeName(root);
        foreach (var row in table.Rows)
        {
            var (number, heroes) = (row.Int("number"), guests.Read(row));
            var (lead, title, upper, lower, sky) = (row["lead"], row["title"], row.Color("upper"), row.Color("lower"), row.Pick("sky", Skies.All));
            var emblem = row["emblem"] == "" ? null : row.Pick("emblem", Emblems.All);
            var source = row.Whole(table) + guests.SourceOf(heroes);
            yield return Sign.Of(PelsoPathGetter.GetLogoGashaPath(number), 720, 220, row.Whole(table),
                c => Headline.Paint(c, 360, 112, 700, 92, lead, title, lower, .62f, Tone.White));
            yield return Sign.Full(PelsoPathGetter.GetBanner01Path($"Banner01_0006_{number:D4}"), Banner.Width, Banner.Height, source, c =>
            {
                c.Save();
                // The shift comes before the scale, so it counts in the banner's own units: a
                // point (886, 242) of the sky lands at (503.02, 67.94). Restore ends both, as the
                // hero and the words are placed without them.
                c.Translate(-2, -70);
                c.Scale(.57f);
                Sky(c);
                c.Restore();
                Banner.Ground(c, lower);
                guests.Stand(c, heroes[0], 560, 104, 146);
                Banner.Lines(c, row["banner"], "ガシャ");
            });
            yield return Background(Open, number, heroes[0], source, upper, c =>
            {
                Sky(c);
                Stand(c, guests, heroes[0], P(886, 242), 182, P(520, 485), isUnderBar: true);
            });

            void Sky(SKCanvas c)
            {
                sky(c, upper, lower);
                if (emblem != null) c.Move(Skies.X, Skies.Y, () => emblem(c, lower.Mix(Tone.White, .35f)), 4.2f);
            }
        }
        for (var i = 1; i <= TutorialPictures; i++)
        {
            // A for loop has one i for all its rounds, and a callback that runs later would see it
            // changed. This copy belongs to its round. These heroes need no row in
            // signs/guests.tsv, since Shine and ColorOf don't look up a pose.
            var hero = i;
            var color = guests.ColorOf(hero);
            var sky = TutorialSkies[i % TutorialSkies.Length];
            yield return Background(Tutorial, i, hero, guests.SourceOf([hero]), color, c =>
            {
                Skies.All[sky](c, color.Shade(2.2f).Mix(Tone.Hex("4A2FB8"), .35f), color.Mix(Tone.White, .25f));
                Stand(c, guests, hero, P(910, 250), 226, P(640, 575));
            });
        }

        // The foot grows dark, since the screen's buttons lie there.
        Product Background(int kind, int number, int hero, string source, SKColor color, Action<SKCanvas> paint) =>
            Sign.Full(PelsoPathGetter.GetGashaBgPath(kind, number), SceneryMaker.Width, SceneryMaker.Height, source + prizes.SourceOf(hero), c =>
            {
                c.Scale(SceneryMaker.Width / Space.Width, SceneryMaker.Height / Space.Height);
                paint(c);
                using var foot = Round(Box(0, 480, Space.Width, 270), 0);
                var shade = color.Shade(2.2f).Mix(Tone.Night, .6f);
                c.Fill(foot, shade.Fade(0), shade.Fade(.5f), shade.Fade(.9f));
                // After the dark foot, which would otherwise dim it.
                prizes.Paint(c, hero);
            });
    }

    /// <param name="clear">what trails behind the hero to the lower left of it would come out round the screen's words and buttons</param>
    /// <param name="isUnderBar">the tips of antennas would look out above the screen's bar, without what they belong to</param>
    static void Stand(SKCanvas c, Guests guests, int hero, SKPoint face, float head, SKPoint clear, bool isUnderBar = false)
    {
        // DstIn keeps what is already there only as far as the wash is opaque. Without a layer of
        // its own, the hero's fading would also wipe out the sky.
        c.SaveLayer();
        guests.Shine(c, hero, face.X, face.Y, head);
        // With clear at (520, 485) the hero is whole from there on and gone at (390, 635), fading
        // along the slant between.
        c.Wash(SKBlendMode.DstIn, clear + new SKSize(-130, 150), clear, Tone.White.Fade(0), Tone.White);
        if (isUnderBar) c.Wash(SKBlendMode.DstIn, P(0, 36), P(0, 64), Tone.White.Fade(0), Tone.White);
        c.Restore();
    }
}
