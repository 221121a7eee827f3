/*
 * Hangs the costume's trims on the puppet, each by its own flag, so several can be worn at once.
 * Hang is the common way: it puts a spring node where the thing is fastened and binds the paint
 * between hips and node by height. The paint methods behind it therefore draw from 0,0 downwards.
 * Scarf goes its own way, with a round part on neck and chest and a loose end that swings sideways
 * from the chest.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What hangs from belt or sash on one side, and swings there.</summary>
sealed class Hangings(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    readonly Shades _accent = Shades.Of(look.Accent);

    public void Add()
    {
        // The sign of x picks the side, and the last number is the height from which the trim
        // follows its own node entirely.
        if (wear.Has(Trim.Tassel)) Hang("tassel", 47, -frame.Waist * .45f, 392, 600, Tassel);
        if (wear.Has(Trim.Ribbons)) Hang("ribbons", 47, frame.Waist * .8f, 384, 666, Ribbons);
        if (wear.Has(Trim.Cable)) Hang("cable", 47, -frame.Hip * .8f, 432, 560, new CableCoil(_accent).Draw);
        if (wear.Has(Trim.Cloud)) Hang("cloud", 47, frame.Hip * CloudPurse.Side, CloudPurse.Top, 560, CloudPurse.Draw);
        if (wear.Has(Trim.Scarf)) Scarf();
        if (wear.Has(Trim.Tools)) Hang("tools", 47, frame.Hip - 10, 456, 530, Tools);
    }

    /// <summary>Painted with the place where it is fastened at 0,0.</summary>
    void Hang(string name, float depth, float x, float y, float end, Action<SKCanvas> paint)
    {
        // One name serves node and part, so it must be unique on the puppet.
        puppet.Node(name, "hips", x, y, new RigSpring(new(x, end), 55, 5, .8f, .6f, .8f));
        // Heights here are those of the whole figure, not of the paint. The tassel is held by the
        // hips at 392 and by its node at 600; between them both pull, which bends it.
        puppet.Part(name, depth, puppet.Along(p => p.Y, (y, "hips"), (end, name)), c => c.Move(x, y, () => paint(c)), 40);
    }

    /// <summary>Tied round the neck, with its end in the wind behind the shoulder, away from the leg that steps ahead.</summary>
    void Scarf()
    {
        // redder than hair of the same colour, so that the face lies between two masses
        var (n, side, wool) = (frame.Neck, -frame.Free, Shades.Of(look.Accent.Mix(new SKColor(0xC0, 0x18, 0x28), .5f)));
        puppet.Parameter("ScarfEnd", 0, 1, 1);
        puppet.Node("scarfEnd", "chest", side * n, 160, new RigSpring(new(side * 310, 220), 45, 4, .3f, 1.2f, 3));
        // Multiplying by side measures outwards from the neck, so the same two stops serve either
        // side: at side -1, an x of -(n + 160) counts as n + 160. The low depth puts this end
        // behind the body, while the round part lies in front at 53.5.
        puppet.Part("scarfEnd", 12, puppet.Along(p => p.X * side, (n, "chest"), (n + 160, "scarfEnd")),
            c => End(c, "14,160 106,92 220,58 350,106 468,112 588,42", 60, .42f), 40).In("ScarfEnd", 1);
        puppet.Part("scarfRound", 53.5f, puppet.Along(p => p.Y, (132, "neck"), (190, "chest")), c =>
        {
            using var round = Curve.Both($"0,176 {n + 4},146! {n + 20},140 {n + 24},168 {n * .7f},202 0,210");
            c.Throw(round);
            c.Part(round, wool, 2.2f, .7f);
            c.Stroke($"{-n - 14},158 {-n * .4f},188 {n * .5f},190", 3.4f, wool.Line.Thin(.6f));
        }, 30);

        // on its way the wind draws it together once
        void End(SKCanvas c, string line, float width, float gathered)
        {
            const float over = .1f;
            // Three factors shape the width: it widens from .42 to full at t .625, loses a fifth
            // towards the tip, and halves where it is gathered. With width 60 and gathered .42
            // that gives about 24 at .42, 56 at .62 and 48 at the end.
            var band = new Ribbon([.. Curve.Points(line).Select(p => new SKPoint(p.X * side, p.Y))],
                t => width * (.42f + .58f * MathF.Min(1, t * 1.6f)) * (1 - .2f * t * t * t) * (1 - .5f * MathF.Exp(-MathF.Pow((t - gathered) / over, 2))));
            // The fringe goes first, so that the cloth covers its roots, which start inside the
            // band at .985.
            Fringe(c, band);
            Knit(c, band, gathered, wool);
        }

        static void Fringe(SKCanvas c, Ribbon band)
        {
            var away = (band.End - band.Point(.97f, 0)).Unit();
            for (var i = -3; i <= 3; i++)
            {
                var (root, middle) = (band.Point(.985f, i * .28f), band.Point(1, i * .3f) + away.Times(20));
                // The remainder keeps its sign in C#, so the lengths differ: i of -3 adds 16 along
                // the band and 6 down, i of 2 adds 22 and 16, i of 3 adds 28 and 18.
                var tip = middle + away.Times(22 + i % 2 * 6) + new SKPoint(0, 12 + i * 2);
                using var tassel = new Ribbon([root, middle, tip], Ribbon.Widths(5, 6, 6.4f, 1.5f)).Outline;
                c.Part(tassel, Shades.Brass, 2.3f, .4f);
            }
        }

        static void Knit(SKCanvas c, Ribbon band, float gathered, Shades tone)
        {
            using var cloth = band.Outline;
            c.Part(cloth, tone, 2.3f, 0);
            c.Inside(cloth, () =>
            {
                c.Fill(cloth, band.Point(.1f, 0), band.Point(gathered + .1f, 0), tone.Base, tone.Base.Mix(tone.Shade, .4f));
                // behind the neck it lies in the shade of the head
                var dusk = tone.Shade.Mix(tone.Line, .4f);
                c.Fill(cloth, band.Point(.08f, .3f), band.Point(.26f, -.3f), dusk, dusk.WithAlpha(0));
                foreach (var (begins, ends, thread) in new[]
                {
                    (.60f, .62f, Tone.Gold), (.64f, .66f, Tone.Gold), (.78f, .80f, Tone.Gold), (.82f, .88f, Tone.Paper), (.90f, .92f, Tone.Gold),
                })
                {
                    // The second edge is reversed so that the outline runs round the stripe
                    // without crossing itself. Across bows each edge: for .60 the middle lies at
                    // .615 and the rims at .585. It reaches 1.1 to both sides, and the clip cuts
                    // it flush.
                    using var stripe = Geo.Poly(0, [.. Across(begins), .. Across(ends).Reverse()]);
                    c.Fill(stripe, thread.Mix(tone.Shade, .1f));
                }
                // folds run together there from both sides
                foreach (var (u, before, after) in new[] { (-.45f, .3f, .2f), (.1f, .24f, .3f), (.6f, .34f, .16f) })
                {
                    // A negative length runs back towards the neck. The first fold thus goes from
                    // .42 to .12, and its partner on to .62.
                    Run(u, -before);
                    Run(u, after);
                }
                // Comes last, or stripes and folds would cover the edge.
                c.Edge(cloth, tone);
            });

            void Run(float u, float length)
            {
                var (a, m, e) = (band.Point(gathered, u), band.Point(gathered + length / 2, u), band.Point(gathered + length, u * .9f));
                c.Fold(tone, Cloth.Cotton, 12, $"{a.X},{a.Y} {m.X},{m.Y} {e.X},{e.Y}");
            }

            // the wind fills the cloth, and they bend with it
            IEnumerable<SKPoint> Across(float along) =>
                Enumerable.Range(-4, 9).Select(i => i / 4f).Select(u => band.Point(along + .03f * (1 - u * u) - .015f, u * 1.1f));
        }
    }

    void Tassel(SKCanvas c)
    {
        // The longer one ends 230 below the belt, at 622, a little past the stop at 600.
        foreach (var (x, y) in new[] { (-12f, 150f), (10, 186) })
        {
            c.Cord($"0,0 {x * .8f},{y * .4f} {x},{y}", _accent, 6, 3.4f);
            c.Part($"{x - 4},{y}! {x + 4},{y}! {x + 9},{y + 40}! {x},{y + 44} {x - 9},{y + 40}!", _accent, .7f);
            using var bead = Geo.Disc(x, y, 6.5f);
            c.Part(bead, Shades.Brass, 1.6f, .3f);
        }
    }

    void Ribbons(SKCanvas c)
    {
        var tone = Shades.Of(wear.Top.Accent);
        c.Part($"-6,0! 14,-2! 40,110 34,206! 22,196! 8,214! 12,110", tone, 1);
        c.Part($"-10,0! 10,2! 12,90 -2,166! -12,154! -28,164! -16,80", tone, 1);
        c.Part($"-4,-6 -34,-26 -42,2 -34,16", tone, .7f);
        c.Part($"4,-6 34,-30 46,-4 32,14", tone, .7f);
        // Painted over the place where tails and loops meet.
        using var knot = Geo.Disc(0, 0, 10);
        c.Part(knot, tone, 2, .4f);
    }

    void Tools(SKCanvas c)
    {
        // The tools come before the leather, which hides them from -6 down, so only their upper 20
        // stick out.
        foreach (var (x, tone) in new[] { (-14f, Shades.Of(Tone.Mist)), (2, _accent), (15, Shades.Of(Tone.Yellow)) })
            c.Part($"{x - 5},-26! {x + 5},-26! {x + 4},16! {x - 4},16!", tone, .4f);
        var leather = Shades.Of(Tone.Hex("9A6238"));
        c.Part($"-28,-4! 28,-4! 26,52 16,62 -16,62 -26,52", leather, 1);
        c.Part($"-30,-6! 30,-6! 29,14! 0,22 -29,14!", leather, .5f);
        using var stud = Geo.Disc(0, 12, 4.5f);
        c.Part(stud, Shades.Brass, 1.4f, .2f);
    }
}
