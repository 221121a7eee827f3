/*
 * Turns each row of signs/events.tsv into six pictures, and each row of signs/bonuses.tsv into a
 * logo and a background. Every product joins a path and a size to a source string and a callback
 * that paints. The callbacks of one event share its colours, emblem, heroes and View, so a change
 * to one of these shows in several pictures. Panel and Tab arrange heroes, words and grounds for
 * single pictures, and Medal is the seal that logo, banner and titled panel have in common.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Logos;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Logos, backgrounds, panels and banners of events, and of login bonuses for a limited time.</summary>
static class EventMaker
{
    /// <summary>An event's banner among the missions has this number plus its own; the first ones are not the events'.</summary>
    public const int MissionBanners = 100;

    /// <summary>
    /// Spreading the two iterators into a collection runs both to their end, so a row that Events
    /// or Bonuses refuses throws at this call, before the caller gets a first product.
    /// </summary>
    public static IEnumerable<Product> Products(string root, Atlas atlas, Guests guests) => [.. Events(root, atlas, guests), .. Bonuses(root, atlas)];

    static IEnumerable<Product> Events(string root, Atlas atlas, Guests guests)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/events.tsv"));
        foreach (var row in table.Rows)
        {
            var (number, view) = (row.Int("number"), new View(row, atlas));
            var (lead, title, upper, lower, emblem) = (row["lead"], row["title"], row.Color("upper"), row.Color("lower"), row.Pick("emblem", Emblems.All));
            var heroes = guests.Read(row);
            // One source serves all six pictures of the row, so new data of a hero also alters the
            // source of the logo, on which no hero is drawn.
            var source = row.Whole(table) + view.Source + guests.SourceOf(heroes);
            yield return Sign.Of(PelsoPathGetter.GetEventLogoPath(number), 720, 240, source, c =>
            {
                Headline.Paint(c, 360, 140, 710, 104, lead, title, lower);
                // Beside the small line, where it covers none of the heroes behind the logo.
                Medal(c, 55 + Lettering.Width(lead, new(Weight.Black, 52, 1)), 84, 29, upper, lower, emblem);
            });
            yield return Sign.Full(PelsoPathGetter.GetEventBgPath(number), SceneryMaker.Width, SceneryMaker.Height, source, c =>
            {
                var all = SKRect.Create(SceneryMaker.Width, SceneryMaker.Height);
                // Out of focus: the screen lays its panels over the words of the shops.
                using (var blur = SKImageFilter.CreateBlur(2, 2, SKShaderTileMode.Clamp))
                using (var soft = new SKPaint { ImageFilter = blur })
                {
                    // The blur takes effect when the layer is restored and softens the scene as a
                    // whole. The crew and the dark foot come after Restore and stay sharp.
                    c.SaveLayer(soft);
                    view.Fill(c, all);
                    c.Restore();
                }
                guests.Backlit(c, row, lower.Mix(Tone.Hex("FFE9C4"), .6f));
                // Calm ground for the event's name.
                using var foot = Round(SKRect.Create(0, 390, SceneryMaker.Width, 420), 0);
                c.Fill(foot, P(0, 390), P(0, 810), Tone.Night.Fade(0), Tone.Night.Fade(.8f), Tone.Night.Fade(.9f));
            });
            yield return Sign.Full(PelsoPathGetter.GetPanelStory04_01Path(number), 800, 450, source, c =>
            {
                // Panel is laid out in units of 480 by 270. The factor 800 / 480 brings the height
                // to 450, so it fills the picture exactly.
                c.Scale(800f / 480);
                Panel(c, SKRect.Create(480, 270), true);
            });
            yield return Sign.Full(PelsoPathGetter.GetPanelStory04_02Path(number), 908, 600, source, c =>
            {
                c.Scale(2);
                Panel(c, SKRect.Create(454, 300), false);
            });
            yield return Sign.Full(PelsoPathGetter.GetBanner02Path($"Banner02_0003_{number:D4}"), Banner.Width, Banner.Height, source, c =>
            {
                view.Fill(c, SKRect.Create(Banner.Width, Banner.Height), 1.1f);
                guests.Pair(c, heroes, 474, 96, 106);
                Banner.Words(c, lead, title, upper, lower);
                Medal(c, 226, 56, 24, upper, lower, emblem);
            });
            // Event 7 gets number 107. The text is the title up to its first 'の', or the whole
            // title where there is none. The row must name at least one hero for heroes[0], as it
            // must for Pair and Group.
            yield return Sign.Full(PelsoPathGetter.GetBannerEventMissionPath(MissionBanners + number), Banner.Width, Banner.Height, source,
                c => Tab(c, guests, heroes[0], title.Split('の')[0], upper, lower));

            // One of them hangs below the logo.
            void Panel(SKCanvas c, SKRect r, bool hasTitle)
            {
                view.Fill(c, r);
                using var veil = Round(r, 0);
                guests.Group(c, heroes, r.MidX, r.Height * (hasTitle ? .32f : .44f), r.Height * .34f);
                // Comes after the heroes, so it lies over their lower part. It starts clear at 55
                // % of the height and deepens to the bottom edge, where the title follows if there
                // is one.
                c.Fill(veil, P(0, r.Height * .55f), P(0, r.Height), upper.Fade(0), upper.Mix(Tone.Night, .5f).Fade(.55f));
                if (!hasTitle) return;
                Medal(c, r.Right - 46, 44, 32, upper, lower, emblem);
                Headline.Paint(c, r.MidX, r.Bottom - 46, r.Width - 24, 50, lead, title, lower);
            }
        }
    }

    /// <summary>Read at the size of a thumb: whose week it is, and one face.</summary>
    static void Tab(SKCanvas c, Guests guests, int hero, string team, SKColor upper, SKColor lower)
    {
        using var ground = Round(SKRect.Create(Banner.Width, Banner.Height), 0);
        c.Fill(ground, P(Banner.Width, 0), P(Banner.Width - 220, Banner.Height), lower, upper);
        Banner.Ground(c, lower);
        guests.Stand(c, hero, Banner.Width - 98, Banner.Height * .56f, 140);
        Banner.Line(c, team);
    }

    static IEnumerable<Product> Bonuses(string root, Atlas atlas)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/bonuses.tsv"));
        foreach (var row in table.Rows)
        {
            var (number, view, source) = (row.Int("number"), new View(row, atlas), row.Whole(table));
            yield return Sign.Of($"{PelsoPathGetter.LoginBonusPath}Logo/LogoLoginBonus04_{number:D4}.png", 640, 200, source,
                c => Headline.Paint(c, 320, 104, 620, 92, row["lead"], row["title"], row.Color("lower")));
            // Only the background paints the View, so only its source includes view.Source; the
            // logo's is the row alone.
            yield return Sign.Full($"{PelsoPathGetter.LoginBonusPath}BG/BgLoginBonus04_{number:D4}.png", SceneryMaker.Width, SceneryMaker.Height,
                source + view.Source,
                c => view.Fill(c, SKRect.Create(SceneryMaker.Width, SceneryMaker.Height)));
        }
    }

    /// <summary>
    /// The seal is drawn in units of a radius of 50 and scaled by r / 50. At r = 29 the scale is
    /// .58, and the white line of 13 comes out 7.54 wide, so its proportions hold at each size.
    /// </summary>
    static void Medal(SKCanvas c, float x, float y, float r, SKColor upper, SKColor lower, Action<SKCanvas, SKColor> emblem) => c.Move(x, y, () =>
    {
        using var seal = Star(0, 0, 50, 18, .92f, 2);
        c.Shadow(seal, 3, 3);
        // The widest line goes first, and what follows covers its middle. In another order the
        // white would hide the coloured edge.
        c.Line(seal, Tone.White, 13);
        c.Line(seal, upper.Edge(), 4);
        c.Fill(seal, lower, upper);
        c.Dots(seal, P(-20, -40), P(60, 60), Tone.White.Fade(.22f), 8);
        c.Move(0, 0, () => emblem(c, upper.Edge()), .68f);
    }, r / 50);
}
