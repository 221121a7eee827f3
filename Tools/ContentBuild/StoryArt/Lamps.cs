/*
 * Lays lamplight on a finished still and then repairs the colours which that light spoils. Draw
 * picks the work by the name of the still: Shine brightens the picture from the entries in
 * _shines, and some stills then get their own steps for hair, sleeves, a hand or a whole table
 * lamp. The repairs blend with what is already on the canvas, so they have to follow the light.
 * Coordinates are pixels of the still, and no state is kept between calls.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Lamps that are the light of their still. They are laid on the finished picture, which would otherwise take their brightness from them.</summary>
static class Lamps
{
    public static readonly SKColor Warm = Tone.Hex("FFDC8C");

    /// <summary>How far they shine, in pixels of their still, and on whom else their light falls.</summary>
    static readonly (string Still, float X, float Y, float Reach, SKColor Light)[] _shines =
    [
        ("Week5", 1000, 560, 700, Tone.Hex("30200F")), ("Week5", 150, 250, 270, Tone.Hex("5C4434")),
        ("Beside", 250, 440, 460, Tone.Hex("1C140C")), ("Beside", 1146, 330, 250, Tone.Hex("54402C")), ("Home", 810, 340, 380, Tone.Hex("543C24")),
        ("Seats", 410, 640, 340, Tone.Hex("10404C")), ("Seats", 912, 640, 340, Tone.Hex("4C1838")), ("Standing", 760, 60, 640, Tone.Hex("20181A")),
        ("Week4", 512, 694, 230, Tone.Hex("6C4C2C")),
    ];

    /// <summary>
    /// The name must match exactly. One that has no entry in _shines and no branch here leaves the
    /// canvas as it was.
    /// </summary>
    public static void Draw(SKCanvas c, string still)
    {
        if (still == "Week5")
        {
            // The light goes in as a callback, so CarriedLantern settles when it falls among its
            // own steps. That is why the plain call stands in the else.
            CarriedLantern.Draw(c, () => Shine(c, still));
            Tips(c);
        }
        else Shine(c, still);
        if (still == "Beside")
        {
            Reading(c);
            Turning(c);
        }
        if (still == "Home")
        {
            Waving(c);
            WavingHand.Draw(c);
        }
    }

    /// <summary>Those of his ponytail that hang nearest to us would be turquoise.</summary>
    static void Tips(SKCanvas c)
    {
        using var hair = Curve.Closed("318,300! 344,301! 342,345 344,379 355,420 364,448 363,465 356,478! 330,484 297,491! 262,500 236,530! 238,470! 262,420! "
            + "290,400! 303,357");
        // Hue changes the tint and keeps the lightness beneath. The Multiply after it starts at
        // white, which changes nothing, and so darkens only towards the lower tips.
        c.Layer(SKBlendMode.Hue, () => c.Fill(hair, Tone.Hex("2044E0")), 3);
        c.Layer(SKBlendMode.Multiply, () => c.Fill(hair, new SKPoint(320, 330), new SKPoint(330, 440), Tone.White, Tone.Hex("98A8F4")), 3);
    }

    /// <summary>So near to the lit window his blue sleeve would turn red, and his hair green.</summary>
    static void Waving(SKCanvas c)
    {
        using var hair = Curve.Closed("782,243! 761,240 741,242 721,248 700,258 680,273 664,290 650,310 640,334 635,357 633,384 633,414 635,444 640,467 "
            + "649,494 660,521 668,538 670,554 667,578 660,598 655,615! 659,615! 674,595 685,576 691,560 693,539! 710,559 735,588! 741,580 752,558 "
            + "767,539 791,530 808,521 837,508! 824,491 811,466 802,444 796,414 793,384 794,357 796,335 806,319! 794,299 784,282 783,263!");
        c.Layer(SKBlendMode.Hue, () => c.Fill(hair, Tone.Hex("2C54D8").Fade(.9f)), 1.5f);
        // Multiplying by this blue keeps about .53 of red, .63 of green and .94 of blue, which
        // takes out most of the warm light.
        c.Layer(SKBlendMode.Multiply, () => c.Fill(hair, Tone.Hex("86A0F0")), 1.5f);
        // Much wider than the hair on the left, because the clip to the hair cuts it. Only its
        // right edge, from 782,300 down to 655,520, shows as a border.
        using var washed = Curve.Closed("782,300! 768,322 755,345 750,372 747,394! 721,394 703,398 692,406! 680,429 666,458 660,482 655,520! "
            + "650,650! 500,650! 500,200! 800,200!");
        c.Inside(hair, () => c.Layer(SKBlendMode.Multiply, () => c.Fill(washed, Tone.Hex("B0B8F0")), 5));
        c.Inside(hair, () =>
        {
            // Follows the outer edge of the hair, so the clip keeps the inner half as a rim of
            // warm light.
            c.Stroke($"667,536 660,521 649,494 640,467 635,444 633,414 633,384 635,357 640,334 650,310 664,290 680,273 700,258 721,248", 11,
                Tone.Hex("FFC070"), .3f, .5f);
        });
        using var sleeve = Curve.Closed("599,643! 626,627 645,605! 677,633 711,660! 714,646 722,614 734,595 748,565 765,546! 860,546! "
            + "862,640 836,668 800,710 772,752! 653,752! 644,725 632,699 614,671");
        // Fades to nothing towards 800,560, so the new hue has no visible end there.
        c.Layer(SKBlendMode.Hue, () => c.Fill(sleeve, new SKPoint(720, 640), new SKPoint(800, 560), Tone.Hex("5C34D0"), Tone.Hex("5C34D0").Fade(0)), 1);
        // Black leaves a picture unchanged under ColorDodge, so this gain also runs out, at
        // 770,620.
        c.Layer(SKBlendMode.ColorDodge, () => c.Fill(sleeve, new SKPoint(640, 660), new SKPoint(770, 620), Tone.Hex("1C1444"), SKColors.Black), 1);
    }

    /// <summary>In the yellow light the sleeve of his blue coat would turn green and pale.</summary>
    static void Turning(SKCanvas c)
    {
        using var sleeve = Curve.Closed("398,326! 350,350 318,392 304,440 294,500 284,548 290,570 324,571 360,554 400,520! 392,486! 396,440! 404,380!");
        // Color takes over hue and saturation but keeps the folds, which are differences in
        // lightness. It grows from .3 to .85 across the sleeve.
        c.Layer(SKBlendMode.Color, () => c.Fill(sleeve, new SKPoint(290, 470), new SKPoint(360, 460),
            Tone.Hex("6478A0").Fade(.3f), Tone.Hex("40608C").Fade(.85f)), 1);
        c.Layer(SKBlendMode.Multiply, () => c.Fill(sleeve, new SKPoint(290, 470), new SKPoint(390, 450), Tone.Hex("B8CCF0"), Tone.White), 1);
    }

    static void Shine(SKCanvas c, string still)
    {
        // Lamps of one still work on each other's result, so their gains build up where they
        // overlap. Each wash ends in black, which adds nothing, and so leaves no rim at its reach.
        foreach (var (_, x, y, reach, light) in _shines.Where(lamp => lamp.Still == still)) Shine(c, new(x, y), reach, light);
    }

    /// <summary>Brightens things in their own colours, over which a glow would only lay a haze.</summary>
    public static void Shine(SKCanvas c, SKPoint lamp, float reach, SKColor light) =>
        c.Wash(SKBlendMode.ColorDodge, lamp, reach, light, light.Mix(SKColors.Black, .35f), light.Mix(SKColors.Black, .75f), SKColors.Black);

    /// <summary>It stands on the table beside an open book.</summary>
    static void Reading(SKCanvas c)
    {
        // Darkens the room away from the book before any light is added. White changes nothing
        // near the centre, while the last colour keeps about .72 of red and .56 of green.
        c.Wash(SKBlendMode.Multiply, new SKPoint(460, 520), 1000, Tone.White, Tone.White, Tone.Hex("E4C0D4"), Tone.Hex("B890C0"));
        using var cone = Curve.Poly(128, 436, 292, 360, 840, 610, 800, 700, 330, 716);
        c.Layer(SKBlendMode.Overlay, () => c.Fill(cone, Warm.Fade(.34f), Warm.Fade(.22f)), 22);
        // paper and skin are bright already, and would lose their colour
        using var bright = Curve.Poly(258, 470, 700, 470, 700, 586, 880, 586, 902, 712, 604, 750, 300, 712, 326, 586, 258, 566);
        // The clip shuts out the bright polygon for the pool of light alone. Without Restore it
        // would hold for the lamp too.
        c.Save();
        c.ClipPath(bright, SKClipOperation.Difference, true);
        c.Layer(SKBlendMode.ColorDodge, () => c.Spot(262, 664, 330, 96, Tone.Hex("70503A"), .25f));
        c.Restore();
        var (green, gold) = (Shades.Of(Tone.Hex("2E9C80")), Shades.Of(Tone.Gold));
        c.Ground(88, 692, 128, 24, Tone.Hex("8A5A78"));
        // Its lower arc has the radius 92 of the oval below, both centred on x 96, so the sides
        // meet the top at 4 and 188.
        using var side = Geo.Svg("M4 668 V682 A92 21 0 0 0 188 682 V668Z");
        using var top = Curve.Oval(96, 668, 92, 20);
        c.Line(side, green.Line, 5);
        c.Fill(side, green.Base, green.Shade);
        c.Line(top, green.Line, 4);
        c.Fill(top, green.Light, green.Base);
        Enamelled(c, top, green);
        c.Cord($"96,666 62,560 64,440 104,330 168,300", gold, 17, 11);
        // Dark line some 3 to the right of the cord's middle, light one some 3 to the left, which
        // makes the stem look round.
        c.Trace($"99,664 66,560 68,442 106,334 166,304", gold.Line.Fade(.7f), 3);
        c.Trace($"93,664 59,560 61,438 101,327 160,299", Tone.White.Fade(.9f), 2.6f);
        // From here on 0,0 is the top of the shade, close to the end of the stem, and everything
        // inside tilts together.
        c.Move(170, 296, () =>
        {
            c.Part($"-17,-22 0,-28 17,-22 22,-6! -22,-6!", gold, .4f);
            c.Part($"-26,-8 0,-14 26,-8 58,34 86,92! 0,106 -86,92! -58,34", green, 1.2f);
            c.Stroke($"-22,0 -46,42 -64,82", 10, green.Light.Thin(.8f), .5f, .2f);
            // As wide as the rim of the shade, which ends at -86,92 and 86,92. Move both together.
            using var opening = Curve.Oval(0, 92, 86, 22);
            c.Line(opening, green.Line, 5);
            c.Fill(opening, Tone.White, Warm);
            // The bulb hangs upside down, and the clip shows only what the opening would. The gold
            // rim comes after it to cover the cut.
            c.Inside(opening, () => c.Move(0, 66, () => GlowingBulb.Draw(c), .74f, 180));
            c.Line(opening, gold.Light, 3);
            c.Layer(SKBlendMode.Screen, () => c.Glow(0, 100, 130, Warm.Fade(.7f)));
        }, turn: -26);
    }

    /// <summary>Its foot is heavy, has a collar of brass, and shows the window.</summary>
    static void Enamelled(SKCanvas c, SKPath top, Shades green)
    {
        // Reflection and shade are clipped to the oval, so their shapes may run past its edge.
        c.Inside(top, () =>
        {
            c.Fill(Curve.Poly(130, 640, 164, 640, 150, 700, 112, 700), Tone.White.Fade(.4f));
            c.Spot(92, 674, 46, 11, green.Shade, .4f, SKBlendMode.Multiply);
        });
        c.Stroke($"8,676 60,695 170,682", 4, green.Light, .4f, .2f);
        using var collar = Geo.Svg("M74 662 V670 A22 7 0 0 0 118 670 V662 A22 7 0 0 0 74 662Z");
        c.Rim(collar, Shades.Brass.Line, 2.4f);
        c.Metal(collar, Shades.Brass);
    }
}
