using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>On the ridge of a roof, while lightning strikes behind.</summary>
sealed class StormGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("C8D8FF"), Tone.Hex("54389A"), new(.5f, -.86f));
    public override int Dust => 0;

    public override bool Hides(string part, bool ofHead) => part is "legR" or "shinR" or "kneeR" or "shoeR";

    public override (string Under, Action<SKCanvas> Paint)[] Limbs => [("belt", c => Fitted(c, new(461, 538), .66f, -4, () => Knee(c)))];

    /// <summary>One knee is up: he stands on the ridge as if he were to jump.</summary>
    static void Knee(SKCanvas c)
    {
        var (cloth, gold) = (Shades.Of(Tone.Hex("32305E")), Tone.Hex("FFD84A"));
        using (var shin = Curve.Closed($"672,1010! 700,960 790,950 838,1010 846,1100 820,1230 800,1400! 668,1400! 690,1250 676,1120"))
            c.Shaped(shin, cloth, () =>
            {
                c.Crescent(shin, new(-38, -8), cloth.Shade.Mix(cloth.Line, .3f));
                c.Crescent(shin, new(8, 6), cloth.Light.Thin(.55f));
                c.Trace($"800,1090! 782,1230 762,1400!", gold, 6);
                foreach (var fold in new FormattableString[] { $"676,1080 720,1100 776,1090", $"680,1120 720,1150 760,1150" }) c.Crease(cloth, 24, fold);
            });
        using var thigh = Curve.Closed($"500,1020! 590,968 690,920 780,906 846,944 858,1014 810,1064 720,1090 620,1120 540,1160! 500,1120");
        c.Shaped(thigh, cloth, () =>
        {
            c.Crescent(thigh, new(-10, -44), cloth.Shade.Mix(cloth.Line, .3f));
            c.Crescent(thigh, new(2, 12), cloth.Light.Thin(.55f));
            c.Trace($"560,1010! 680,962 800,948!", gold, 6);
            foreach (var fold in new FormattableString[] { $"510,1090 580,1060 660,1050", $"530,1130 600,1100 670,1084",
                $"620,980 640,1010 690,1030" }) c.Crease(cloth, 24, fold);
        });
        // the plate on the knee
        using var plate = Curve.Closed($"760,920! 830,930 872,980 866,1046! 810,1060 764,1010!");
        c.Trimmed(plate, Shades.Of(Tone.Hex("3A62E0")), gold, 12);
    }

    /// <summary>The tail stands off to the side, clear of the head.</summary>
    public override (string Node, float Degrees)[] Folds => [("catTail", -30)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1A1C5A", "4A44B8", "B87AE0", "FFC0A0", "FFE0A0");
        c.Glow(620, 430, 620, Tone.Hex("F0E8FF"));
        foreach (var (dark, middle, light, heads) in new (string, string, string, (float, float, float)[])[]
        {
            ("3A2E8A", "7A6AD8", "E8C8FF", [(420, 150, 90), (510, 90, 110), (780, 120, 120), (880, 200, 110), (980, 240, 120), (330, 220, 70), (200, 300, 90),
                (90, 340, 100), (-10, 360, 90)]),
            ("0E0E3A", "24246E", "6A6AD0", [(40, 40, 170), (190, 110, 150), (330, 40, 150), (480, -30, 130), (840, -10, 150), (960, 90, 150), (30, 210, 120),
                (1000, -20, 160)]),
        }) Puffs(c, dark, middle, light, heads);
        var bolt = new[] { (640f, -20f), (600, 190), (676, 300), (590, 470), (650, 590), (540, 800) };
        Strike(c, 34, bolt);
        Strike(c, 13, (676, 300), (790, 400), (760, 500), (880, 640));
        Strike(c, 11, (600, 190), (470, 290), (480, 380), (330, 520));
        for (var (x, i) = (-30f, 0); x < Width; i++)
        {
            var (wide, tall) = (70 + Dice.Next(80), 150 + Dice.Next(240));
            Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1060 - tall), new(x + wide, 1060 - tall)], Tone.Hex("3A2E7A"), Tone.Hex("6A4AA0"), 4, 14,
                Tone.Hex("FFD23A"), 9);
            x += wide + 4;
        }
        // the next roofs, each edged by the flash
        foreach (var (x, y, wide) in new[] { (-30f, 930f, 250f), (690, 900, 300), (240, 1000, 170) }) Roof(c, x, y, wide);
        Tank(c, 96, 930);
        Mast(c, 838, 900, 250);
        Mast(c, 330, 1000, 150);
        Mass(c, $"-40,1400! -40,1120! 420,1040! 1000,1150! 1000,1400!", "6A52B8", "1A1248");
        for (var row = 0; row < 8; row++)
            for (var i = 0; i < 17; i++)
            {
                var (x, y) = (i * 62f - 40 + row % 2 * 31, 1092 + row * 44 + MathF.Abs(x0(i) - 420) * .15f);
                c.Stroke($"{x},{y} {x + 30},{y + 22} {x + 60},{y}", 6, Tone.Hex("B8A0F8").Fade(.7f), .5f, .2f);
            }
        for (var x = -40f; x < 1000; x += 46)
        {
            // round tiles along the ridge, wet and bright above
            var y = x < 420 ? 1120 - (x + 40) * .174f : 1040 + (x - 420) * .19f;
            using var tile = Curve.Closed($"{x - 3},{y + 22}! {x - 1},{y - 10} {x + 23},{y - 19} {x + 47},{y - 8} {x + 49},{y + 22}!");
            c.Part(tile, Shades.Of(Tone.Hex("6A58C0")), 3, .5f);
            c.Stroke($"{x + 6},{y - 8} {x + 23},{y - 15} {x + 42},{y - 7}", 6, Tone.Hex("C8D8FF"), .5f, .2f);
        }

        static float x0(int i) => i * 62f;
    }

    static readonly SKColor _dark = Tone.Hex("0E1040"), _flash = Tone.Hex("8A9CF8");

    void Roof(SKCanvas c, float x, float y, float wide)
    {
        Wall(c, [new(x, 1400), new(x + wide, 1400), new(x, y), new(x + wide, y)], Tone.Hex("0C0E3A"), Tone.Hex("1E2270"), 5, 9, Tone.Hex("FFD23A"), 7);
        using var ledge = Geo.Poly(0, new(x - 10, y - 16), new(x + wide + 10, y - 16), new(x + wide + 10, y + 6), new(x - 10, y + 6));
        c.Fill(ledge, _dark);
        c.Trace($"{x - 10},{y - 16}! {x + wide + 10},{y - 16}!", _flash, 5);
        for (var rail = x + 8; rail < x + wide; rail += 26) c.Trace($"{rail},{y - 16}! {rail},{y - 44}!", _dark, 4);
        c.Trace($"{x},{y - 44}! {x + wide},{y - 44}!", _dark, 5);
        c.Trace($"{x},{y - 47}! {x + wide},{y - 47}!", _flash.Fade(.6f), 2);
    }

    /// <summary>A water tank on its legs.</summary>
    static void Tank(SKCanvas c, float x, float y)
    {
        foreach (var leg in new[] { -44, -14, 14, 44 }) c.Trace($"{x + leg * .8f},{y - 80}! {x + leg},{y - 14}!", _dark, 7);
        c.Trace($"{x - 40},{y - 20}! {x + 38},{y - 74}!", _dark, 4);
        using var tank = Curve.Closed($"{x - 56},{y - 76}! {x - 54},{y - 178}! {x},{y - 222}! {x + 54},{y - 178}! {x + 56},{y - 76}!");
        c.Fill(tank, new SKPoint(x - 56, 0), new SKPoint(x + 56, 0), _dark, Tone.Hex("1E2270"), Tone.Hex("4A54C0"));
        foreach (var up in new[] { 100, 140, 178 }) c.Trace($"{x - 54},{y - up}! {x},{y - up + 8} {x + 54},{y - up}!", _dark, 4);
        c.Trace($"{x},{y - 222}! {x + 54},{y - 178}! {x + 56},{y - 76}!", _flash, 5);
    }

    static void Mast(SKCanvas c, float x, float y, float tall)
    {
        c.Trace($"{x},{y}! {x},{y - tall}!", _dark, 7);
        foreach (var (up, half) in new[] { (.98f, 34f), (.86f, 46), (.74f, 58) })
            c.Trace($"{x - half},{y - tall * up + 6}! {x + half},{y - tall * up - 6}!", _dark, 5);
        c.Trace($"{x + 3},{y}! {x + 3},{y - tall}!", _flash.Fade(.8f), 2);
        c.Glow(x, y - tall, 44, Tone.Hex("FF5A6A"));
        c.Spot(x, y - tall, 7, 7, Tone.Hex("FFD0D0"), .6f);
    }

    static void Strike(SKCanvas c, float width, params (float X, float Y)[] way)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(way[0].X, way[0].Y);
        foreach (var (x, y) in way.Skip(1)) path.LineTo(x, y);
        using var bolt = path.Detach();
        c.Layer(SKBlendMode.Screen, () => c.Line(bolt, Tone.Hex("6A8AFF"), width * 3), width);
        c.Line(bolt, Tone.Hex("FFE45A"), width);
        c.Line(bolt, Tone.Hex("FFFFF0"), width * .5f);
    }

    public override void Before(SKCanvas c)
    {
        // what is left of the strike runs over his claws and down the roof
        Strike(c, 5, (850, 150), (800, 210), (826, 250), (770, 330), (800, 372));
        Strike(c, 4, (750, 150), (704, 236), (730, 262), (676, 352));
        Strike(c, 6, (900, 420), (868, 520), (908, 580), (880, 700), (926, 770));
        for (var i = 0; i < 42; i++)
        {
            var (x, y, tall) = (Dice.Next(Width + 200), Dice.Next(Height), 60 + Dice.Next(120));
            c.Trace($"{x},{y}! {x - tall * .34f},{y + tall}!", Tone.Hex("C8D8FF").Fade(.34f), 3);
        }
    }
}
