using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Tails, aprons and the skirts of coats: what hangs from the waist and is no skirt itself.</summary>
sealed class SuitCoats(SuitKit kit) : SuitPiece(kit)
{
    float W => Frame.Waist;
    float H => Frame.Hip;

    public override void Add()
    {
        switch (Suit.Below)
        {
            case SuitBelow.LabCoat: LabCoat(); break;
            case SuitBelow.Bolts: Bolts(); break;
            case SuitBelow.Swallowtails: Swallowtails(); break;
            case SuitBelow.Apron: Apron(); break;
            case SuitBelow.GreatCoat: GreatCoat(); break;
            case SuitBelow.Joggers: Pockets(); break;
        }
    }

    /// <summary>Stiff and straight; one side has been folded back.</summary>
    void LabCoat()
    {
        foreach (var (side, name) in Frame.Sides)
        {
            var (end, far) = side < 0 ? (Frame.Low(930), H + 44) : (Frame.Low(800), H + 66);
            Hang("coat" + name, 46, "hips", new(side * W * .7f, 400), new(side * H, end), c =>
            {
                var low = end + (side < 0 ? 0 : -90);
                var white = Panel with { Base = Tone.Hex("F8FBFF"), Shade = Tone.Hex("C2CCEC"), Line = Cloth.Line.Mix(Tone.Dusk, .7f) };
                Drape(c, wave => $@"{side * 18},392! {side * (W + 12)},388! {side * (H + 12)},470 {side * (far - 10)},{(end + 470) / 2}
                    {side * far},{end}! {Hem(new(side * far, end), new(side * 30, low), 3, 8 * wave)} {side * 30},{low}! {side * 38},640 {side * 30},520!",
                    white, Colour.Base, 5, _ =>
                {
                    for (var y = 450f; y < end; y += 15)
                        c.Trace($"{side * 24},{y}! {side * (((int)y - 450) / 15 % 5 == 0 ? 56 : 42)},{y}!", Colour.Base, 2.6f);
                    var fold = Shades.Of(Tone.Hex("D4DCF4"));
                    Fold(c, $"{side * W},396 {side * H * .84f},600 {side * far * .82f},{end + 16}", fold, 34);
                    Fold(c, $"{side * W * .7f},396 {side * H * .74f},520 {side * H * .72f},690", fold, 15);
                    Fold(c, $"{side * far * .5f},{low - 210} {side * far * .56f},{low - 90} {side * far * .54f},{low + 16}", fold, 22);
                });
                Sew(c, $"{side * 66},470! {side * 106},462! {side * 112},486! {side * 68},494!", Colour, Calm, 2);
            }, .45f);
        }
    }

    /// <summary>Tails cut like lightning; the right one is twice as long.</summary>
    void Bolts()
    {
        foreach (var (side, name, end) in new[] { (-1, "L", 720f), (1, "R", 960f) })
            Hang("bolt" + name, 46, "hips", new(side * W * .8f, 400), new(side * (H + 40), end), c =>
            {
                var (a, b, k) = (H + 18, H + 74, (end - 400) / 560);
                using var tail = Curve.Closed($@"{side * 26},392! {side * (W + 12)},390! {side * a},{400 + 130 * k} {side * (b + 10)},{400 + 246 * k}!
                    {side * (a + 6)},{400 + 262 * k} {side * (a + 8)},{400 + 320 * k} {side * (b + 26)},{400 + 410 * k}! {side * (a + 4)},{400 + 416 * k}
                    {side * (a + 6)},{400 + 480 * k} {side * (a + 34)},{end}! {side * (H * .62f)},{400 + 450 * k} {side * (H * .42f)},{400 + 380 * k}!
                    {side * (H * .6f)},{400 + 350 * k} {side * (H * .4f)},{400 + 270 * k} {side * 16},{400 + 206 * k}! {side * 40},{400 + 180 * k}
                    {side * 34},{400 + 80 * k}");
                Sew(c, tail, Tinted(.4f), Calm, 4,
                    () =>
                    {
                        Fold(c, $"{side * W},396 {side * H},{400 + 200 * k} {side * (H + 24)},{end}", Cloth, 40);
                        Fold(c, $"{side * W * .5f},396 {side * H * .6f},{400 + 160 * k} {side * H * .5f},{400 + 350 * k}", Cloth, 22);
                        Fold(c, $"{side * (W + 6)},396 {side * (a - 8)},{400 + 120 * k} {side * b},{400 + 240 * k}", Cloth, 16);
                    });
            }, .8f);
    }

    /// <summary>The two long points of a conductor's coat.</summary>
    void Swallowtails()
    {
        foreach (var (side, name) in Frame.Sides)
        {
            Hang("tail" + name, 20 - side * .1f, "hips", new(side * W * .5f, 400), new(side * (H + 66), 930), c => Sew(c,
                $@"{side * 4},396! {side * (W + 12)},396! {side * (H + 24)},520 {side * (H + 70)},760 {side * (H + 78)},940! {side * (H - 6)},820
                    {side * 20},600",
                Colour, Calm, 4, () => Fold(c, $"{side * 40},410 {side * H},620 {side * (H + 40)},900", Colour, 30)), .9f);
            Hang("hip" + name, 46, "hips", new(side * W, 396), new(side * (H + 10), 500), c => Sew(c,
                $"{side * (W - 30)},392! {side * (W + 12)},390! {side * (H + 10)},450 {side * (H + 16)},520! {side * (H - 34)},450", Colour, Calm, 3.4f), .3f);
        }
    }

    /// <summary>A workshop apron full of tools.</summary>
    void Apron()
    {
        Hang("apron", 46, "hips", new(0, 396), new(0, 740), c =>
        {
            SKPoint right = new(H + 26, 700), left = new(-H - 34, 780);
            Drape(c, wave => $@"{-W - 8},390! {W + 8},390! {H + 12},470 {right.X},{right.Y}! {Hem(right, left, 4, 10 * wave)} {left.X},{left.Y}!
                {-H - 12},470", Colour, Calm, 5, _ =>
            {
                Fold(c, $"{-W},396 {-H * .8f},600 {-H},800", Colour, 32);
                Fold(c, $"{W},396 {H * .7f},560 {H * .86f},760", Colour, 30);
                Fold(c, $"{W * .6f},396 {H * .5f},470 {H * .46f},600", Colour, 13);
                Fold(c, $"{H * .1f},600 {H * .16f},680 {H * .1f},760", Colour, 20);
            });
            foreach (var (x, kind) in new[] { (-52f, 0), (-24, 1), (4, 2) })
                c.Move(x, 500, () => Tool(c, kind));
            Sew(c, $"{-74},512! 30,512! 26,590 {-22},600 {-70},590", Colour with { Base = Colour.Base.Mix(Tone.Night, .18f) }, Panel.Base, 2.6f);
            foreach (var x in new[] { -38f, -8 }) c.Trace($"{x},514! {x},592!", Panel.Base, 3);
        }, .35f);

        void Tool(SKCanvas c, int kind)
        {
            if (kind == 0) Forge(c, $"-5,20! 5,20! 5,-26! 12,-34 12,-50! 5,-44! -5,-44! -12,-50! -12,-34 -5,-26!");
            else if (kind == 1)
            {
                Forge(c, $"-3,20! 3,20! 3,-20! -3,-20!");
                c.Part($"-8,-18! 8,-18! 7,-52! -7,-52!", Shades.Of(Tone.Orange));
            }
            else Forge(c, $"-4,20! 4,20! 4,-24! 16,-24! 16,-42! -16,-42! -16,-24! -4,-24!");
        }
    }

    /// <summary>A long coat that is buttoned to the hips.</summary>
    void GreatCoat()
    {
        foreach (var (side, name) in Frame.Sides)
            Hang("coat" + name, 46 - side * .1f, "hips", new(side * W * .7f, 400), new(side * H, Frame.Low(900)), c =>
            {
                var end = Frame.Low(900);
                SKPoint outer = new(side * (H + 58), end - 10), inner = new(side * 60, end + 10);
                Drape(c, wave => $@"{side * -6},392! {side * (W + 12)},388! {side * (H + 14)},470 {outer.X},{outer.Y}!
                    {Hem(outer, inner, 3, 9 * wave)} {inner.X},{inner.Y}! {side * 34},620 {side * 2},500!",
                    Tinted(.35f), Calm, 4, _ =>
                {
                    Fold(c, $"{side * W},396 {side * H * .9f},600 {side * (H + 20)},{end + 10}", Cloth, 38);
                    Fold(c, $"{side * W * .5f},396 {side * H * .5f},600 {side * H * .66f},{end - 90}", Cloth, 20);
                });
                foreach (var y in new[] { 440, 474 }) Stud(c, side * 24, y, 6.5f);
            }, .5f);
    }

    /// <summary>Half a coat: one long tail that flies behind each step, and on the other hip only a pocket.</summary>
    void Pockets()
    {
        var end = Frame.Low(960);
        Hang("tailL", 46, "hips", new(-W * .7f, 400), new(-H - 90, end), c =>
        {
            SKPoint outer = new(-H - 150, end - 60), inner = new(-H - 6, end - 210);
            Drape(c, wave => $@"{-W * .16f},394! {-W - 12},390! {-H - 20},470 {-H - 84},{(end + 470) / 2} {outer.X},{outer.Y}!
                {Hem(outer, inner, 3, 10 * wave)} {inner.X},{inner.Y}! {-H * .74f},600 {-H * .36f},470!", Colour, Calm, 5, tail =>
            {
                c.Down(tail, 520, end, Colour.Base, Colour.Base, Colour.Base.Mix(Tone.Red, .3f));
                Fold(c, $"{-W},396 {-H - 30},620 {-H - 110},{end}", Colour, 38);
                Fold(c, $"{-W * .5f},396 {-H * .8f},560 {-H - 36},{end - 130}", Colour, 20);
            });
        }, .9f);
        Hang("hipR", 46, "hips", new(W, 396), new(H + 10, 520), c => Sew(c,
            $"{W - 24},392! {W + 12},390! {H + 14},450 {H + 26},530! {H - 38},480!", Colour, Calm, 4), .4f);
    }
}
