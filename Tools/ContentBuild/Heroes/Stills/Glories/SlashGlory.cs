using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Three strokes of a claw have torn the dark open, and fire shines through.</summary>
sealed class SlashGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFA05A"), Tone.Hex("7A3CA8"), new(.8f, -.6f));
    public override float Brush => -52;

    public override bool Hides(string part, bool ofHead) => part is "armR" or "armRimR" or "elbowR" or "foreRBefore" or "handFistRBefore";

    /// <summary>Her punch comes at the viewer: the fist is three times as large as the shoulder behind it.</summary>
    public override (string Under, Action<SKCanvas> Paint)[] Limbs => [("weapon", Arm), ("weaponBefore", Forearm)];

    static readonly Shades _sleeve = Shades.Of(Tone.Hex("5A2A6A")), _guard = Shades.Of(Tone.Hex("F0384A"));
    static readonly SKColor _gold = Tone.Hex("FFD24A");

    static void Arm(SKCanvas c)
    {
        using (var arm = Curve.Closed($"560,640! 620,606 710,604 800,636 870,690 896,746! 850,800 780,768 700,742 590,736!"))
            c.Shaped(arm, _sleeve, () =>
            {
                c.Crescent(arm, new(-10, -40), _sleeve.Shade);
                c.Stroke($"630,618 720,616 800,648 862,700", 15, _sleeve.Light, .6f, .1f);
                c.Crease(_sleeve, 26, $"890,730 826,716 760,690");
                c.Crease(_sleeve, 20, $"850,776 790,742 730,726");
                c.Crease(_sleeve, 18, $"640,730 660,690 700,660");
            });
        // the plate on the shoulder, like the other one
        foreach (var leaf in new FormattableString[] { $"600,640! 640,560 716,500! 706,590 660,660!",
            $"640,660! 720,610 796,600! 750,680 676,714!" }) c.Part(leaf, Shades.Of(Tone.Hex("FFB03A")));
        using var plate = Curve.Closed($"560,652! 590,606 650,606 680,660 670,734! 616,748 556,726!");
        c.Trimmed(plate, _guard, _gold, 14);
        c.Stroke($"580,690 592,640 630,628", 12, _guard.Light, .4f, .1f);
    }

    /// <summary>Bent sharply at the elbow, so that the forearm covers the arm behind it.</summary>
    static void Forearm(SKCanvas c)
    {
        using (var fore = Curve.Closed($"760,716! 838,664 910,676 948,742 930,824 872,884 800,920! 720,820"))
            c.Shaped(fore, _sleeve, () =>
            {
                c.Crescent(fore, new(-24, -14), _sleeve.Shade);
                c.Crescent(fore, new(7, 10), _sleeve.Light.Thin(.8f));
                foreach (var fold in new FormattableString[] { $"800,700 850,760 860,860", $"770,730 812,790 816,880",
                    $"930,700 880,740 870,800" }) c.Crease(_sleeve, 22, fold);
            });
        // a plate guards the elbow
        using (var elbow = Curve.Closed($"880,662! 940,680 972,748 944,812! 900,780 876,724!")) c.Trimmed(elbow, _guard, _gold, 12);
        c.Move(-66, 54, () => Guard(c));
    }

    static void Guard(SKCanvas c)
    {
        // flames of metal stand off the guard
        foreach (var (root, tip, end) in new[] { ((778f, 716f), (872f, 612f), (812f, 752f)), ((836, 776), (956, 736), (858, 822)), ((850, 826), (948, 884),
            (822, 884)) })
        {
            using var flame = Curve.Closed($@"{root.Item1},{root.Item2}! {(root.Item1 + tip.Item1) / 2 - 6},{(root.Item2 + tip.Item2) / 2 - 4}
                {tip.Item1},{tip.Item2}! {end.Item1},{end.Item2}!");
            c.Shaped(flame, Shades.Of(Tone.Hex("FFB03A")), () => c.Fill(flame, new SKPoint(tip.Item1, tip.Item2), new SKPoint(root.Item1, root.Item2),
                Tone.Hex("FFF0A0"), Tone.Hex("FF8A2E")));
        }
        using var guard = Curve.Closed($"770,704! 846,742 872,832! 800,920 724,1010! 600,950 560,790! 660,740");
        c.Shaped(guard, _guard, () =>
        {
            c.Fill(guard, new SKPoint(660, 740), new SKPoint(800, 930), _guard.Light, _guard.Base, _guard.Base, _guard.Shade, _guard.Shade.Mix(_guard.Line,
                .4f));
            c.Trace($"770,704! 846,742 872,832!", _gold, 30);
            c.Trace($"756,724! 828,762 852,846!", _guard.Line, 5);
            c.Trace($"690,752! 796,820 804,912!", _gold, 17);
            c.Trace($"700,744! 808,812 816,902!", _guard.Line, 4);
            c.Stroke($"720,742 652,800 590,846", 20, Tone.Hex("FFE9D0").Fade(.8f), .5f, .2f);
        });
    }

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0C0A30", "2A1048", "120828");
        c.Glow(700, 500, 700, Tone.Hex("8A1E5A").Fade(.5f));
        foreach (var (x, wide, tilt) in new[] { (-330f, 64f, -5f), (-60, 104, 0), (250, 76, 4) })
            c.Move(480 + x, 560, () =>
            {
                using var glow = Curve.Closed($"{-wide * 1.7f},0 -14,-1020! {wide * 1.7f},-40 14,1080!");
                c.Layer(SKBlendMode.Screen, () => c.Fill(glow, Tone.Hex("E8303A").Fade(.7f)), 26);
                using var tear = Curve.Closed($"{-wide},0 -6,-960! {wide},-40 8,1000!");
                c.Fill(tear, Tone.Hex("FFB03A"), Tone.Hex("FFE89A"), Tone.Hex("FFFBE0"), Tone.Hex("FFD86A"), Tone.Hex("FF8A3A"));
            }, turn: 38 + tilt);
        Puffs(c, "0E0828", "2E1450", "8A2E5A", (40, 1010, 130), (190, 1120, 150), (-10, 1200, 160), (900, 880, 120), (990, 1010, 150), (820, 1120, 110),
            (930, 1230, 170));
        // what is left of the street
        foreach (var (x, wide, top, lean) in new[] { (-40f, 150f, 1090f, 40f), (130, 110, 1160, -30), (690, 120, 1130, 36), (830, 170, 1040, -44) })
            Wall(c, [new(x, 1500), new(x + wide, 1500), new(x + lean * .4f, top), new(x + wide + lean, top + lean)], Tone.Hex("0E0828"), Tone.Hex("2A1450"),
                4, 9,
                Tone.Hex("FF8A4A"), 5);
        for (var i = 0; i < 90; i++)
        {
            var (along, across) = (Dice.NextSingle() * 1500 - 750, (Dice.NextSingle() - .5f) * 900);
            var at = new SKPoint(480 - along * .616f + across * .788f, 560 + along * .788f + across * .616f);
            c.Move(at.X, at.Y, () =>
            {
                using var ember = Curve.Poly(0, -1, .2f, 0, 0, 1, -.2f, 0);
                c.Fill(ember, Tone.Hex(i % 3 == 0 ? "FFF0B0" : "FF8A4A").Fade(.85f));
            }, 8 + Dice.Next(26), 38 + Dice.Next(24) - 12);
        }
        c.Wash(SKBlendMode.Multiply, Face, 1000, Tone.White, Tone.White, Tone.Hex("9A6AA8"));
    }

    public override void Before(SKCanvas c) => Splinters(c, "FF7A4A", "6A1038", (80, 1180, 150, 60), (900, 90, 150, 30), (40, 330, 70, 110),
        (820, 1300, 100, 80));
}
