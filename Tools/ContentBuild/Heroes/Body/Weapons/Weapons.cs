/*
 * Draws the weapon named by the suit, with its grip at 0,0 and its tip downwards. Draw picks one
 * painter from the suit's weapon: a method of this class for the simpler ones, or the Draw of a
 * helper object built from the same look and suit. Far and Threaded hand back extra layers for
 * weapons that the arm or fingers pass through, or null where there is none, and it is for the
 * caller to place them in the right order around the hand. Within a painter the order of the calls
 * is the order of the layers, so joints and roots are hidden by what is painted after them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What each hero fights with: a thing of daily life, half turned to crystal. The grip is at 0,0, the tip points down.</summary>
sealed partial class Weapons(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    static readonly Shades _wood = Shades.Of(Tone.Hex("E08A2C"));

    // of dark steel, out of which only the talons burn
    readonly TalonGauntlet _gauntlet = new(look, suit with { Colour = suit.Cloth });
    /// <summary>
    /// From here on the helpers get the suit unchanged, while the gauntlet above gets a copy whose
    /// Colour is the cloth. All of them are built with each Weapons, whichever weapon the suit
    /// names.
    /// </summary>
    readonly CatGauntlet _claw = new(look, suit);
    readonly SmallCannon _cannon = new(look, suit);
    readonly SilkFan _fan = new(look, suit);
    readonly Bolster _bolster = new(look, suit);
    readonly LeadedLantern _lantern = new(look, suit);
    readonly SeaAnchor _anchor = new(look, suit);
    readonly BronzeWrench _wrench = new(look, suit);

    /// <summary>Whether it goes over the hand instead of into it.</summary>
    public bool IsWorn => Suit.Weapon is Weapon.Gauntlet or Weapon.Claw;

    /// <summary>Whether its handle lies across the way in which it points.</summary>
    public bool IsAimed => Suit.Weapon is Weapon.Bow or Weapon.Cannon;

    /// <summary>What of it lies behind the arm.</summary>
    public Action<SKCanvas>? Far => Suit.Weapon switch { Weapon.Claw => _claw.Opening, Weapon.Gauntlet => _gauntlet.Opening, _ => null };

    /// <summary>The ring of it that goes round the fingers.</summary>
    public Action<SKCanvas>? Threaded => Suit.Weapon == Weapon.Shears ? c => c.Move(FingerRing, 0, () => Ring(c, 0, 32, 10)) : null;

    /// <summary>
    /// Chooses the painter first and runs it once, either straight onto the canvas or inside a
    /// layer that also takes the shadow of the hand.
    /// </summary>
    public void Draw(SKCanvas c)
    {
        // A weapon without an arm of its own here is drawn as the bolster, so a new value of the
        // enum needs a line above the last one.
        Action<SKCanvas> draw = Suit.Weapon switch
        {
            Weapon.Blade => Blade,
            Weapon.Gauntlet => _gauntlet.Draw,
            Weapon.Shears => Shears,
            Weapon.Ruler => Ruler,
            Weapon.Crescent => Crescent,
            Weapon.Bow => Bow,
            Weapon.Pin => Pin,
            Weapon.Anchor => _anchor.Draw,
            Weapon.Claw => _claw.Draw,
            Weapon.Wand => Wand,
            Weapon.Spear => Spear,
            Weapon.Baton => Baton,
            Weapon.Fan => _fan.Draw,
            Weapon.Cannon => _cannon.Draw,
            Weapon.Wrench => _wrench.Draw,
            Weapon.Lantern => _lantern.Draw,
            _ => _bolster.Draw,
        };
        // What is worn covers the hand, so no hand lies on it to throw a shadow.
        if (IsWorn)
        {
            draw(c);
            return;
        }
        // The weapon gets a layer of its own because SrcATop paints only where that layer already
        // has colour: the shadow at Held darkens the weapon and not the picture around it. The
        // weapon must therefore be drawn before the shadow.
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            draw(c);
            c.Layer(SKBlendMode.SrcATop, () => c.Spot(0, Held, 34, 34, Dark.Line.Fade(.7f), .6f));
        });
    }

    /// <summary>Where on it the hand lies that throws its shadow.</summary>
    float Held => Suit.Weapon switch { Weapon.Crescent => 79, Weapon.Spear => -4, _ => 0 };

    /// <summary>A broad blade behind a sun, in the middle of which the compass points home.</summary>
    void Blade(SKCanvas c)
    {
        Grip(c, 46);
        // All of Sun is moved 24 down, so its numbers are not those of the grip: the tip at 288
        // ends up at 312.
        c.Move(0, 24, () => Sun(c));
    }

    void Sun(SKCanvas c)
    {
        using (var whole = Curve.Poly(-23, 46, 23, 46, 36, 126, 0, 288, -36, 126))
        {
            Edge(c, whole, 8);
            c.Fill(whole, Suit.Glow);
        }
        foreach (var side in new[] { -1, 1 })
        {
            using var half = Curve.Poly(0, 40, side * 23, 46, side * 36, 126, 0, 288);
            c.Fill(half, side < 0 ? [Tone.White, Suit.Glow, Suit.Glow.Mix(Stone.Base, .5f)] : [Stone.Base, Colour.Base, Stone.Base]);
            using var bevel = Curve.Poly(side * 23, 46, side * 36, 126, 0, 288, side * 25, 126, side * 14, 46);
            c.Fill(bevel, side < 0 ? Tone.White.Fade(.7f) : Suit.Glow.Fade(.8f));
        }
        // a groove of night, along which the light runs to the tip
        c.Fill(Ribbon.Stroke($"0,40 0,130 0,250", 17, .3f, .1f), Dark.Base.Mix(Colour.Shade, .35f));
        // Narrower and shorter than the groove, 8 against 17 and ending at 240 instead of 250, so
        // that a dark rim stays round the light.
        c.Fill(Ribbon.Stroke($"0,40 0,130 0,240", 8, .3f, .1f), Tone.White);
        // Three shapes about the same middle, each smaller than the one before: 52, 25 and 19. In
        // another order the larger would hide the smaller.
        using (var sun = Geo.Star(0, 34, 52, 8, .66f, 2)) Forge(c, sun);
        using (var dial = Geo.Disc(0, 34, 25)) c.Part(dial, Dark, 3, .5f);
        using (var compass = Geo.Star(0, 34, 19, 4, .3f, 0)) c.Fill(compass, Tone.White);
    }

    /// <summary>A cutter's shears, all but closed: the fingers go through one ring and close round its side, and the other one is free.</summary>
    void Shears(SKCanvas c) => c.Move(FingerRing - Apart, 0, () => Cutter(c));

    /// <summary>Where the middle of the ring is through which the fingers go, and how far it is from the pivot.</summary>
    const float FingerRing = -22, Apart = 36;

    /// <summary>
    /// Drawn about its own middle line, with the rings at -36 and 36. Shears moves it by -22 - 36 =
    /// -58, which brings the right ring to -22, just where Threaded draws the same ring for the
    /// fingers. Change the size of the ring in both places.
    /// </summary>
    void Cutter(SKCanvas c)
    {
        const float pivot = 84;
        // The left half is painted first, so the right one lies over it. Each shank starts at the
        // ring of its own side and ends 4 beyond the middle at the pivot, which is how the two
        // cross.
        foreach (var side in new[] { -1, 1 })
        {
            using (var shank = Curve.Open($"{side * 36},35 {side * 24},54 {side * 8},70 {-side * 4},{pivot}"))
            {
                c.Line(shank, Dark.Line, 15);
                c.Line(shank, Pale.Shade.Mix(Dark.Base, .3f), 11.5f);
            }
            c.Trace($"{side * 36 - 2},35 {side * 24 - 2},54 {side * 8 - 2},70 {-side * 4},{pivot}", Tone.White, 5);
            c.Move(side * Apart, 0, () => Ring(c, 0, 32, 10));
            c.Move(0, pivot, () => Inlaid(c, Curve.Closed($@"{-side * 6},0! {side * 14},4! {side * 34},60 {side * 36},128 {side * 22},190 0,238! {-side * 5},150
                {-side * 7},70"), Silver, 7, 12), .84f, side * -4.5f);
        }
        // The screw comes after both halves and covers the ends of the shanks, which meet under
        // it.
        c.Facets([new(0, pivot - 19), new(14, pivot - 8), new(14, pivot + 8), new(0, pivot + 19), new(-14, pivot + 8), new(-14, pivot - 8)],
            Metal.Base, .5f, 2);
    }

    void Ruler(SKCanvas c)
    {
        c.Part($"-7,-34! 7,-34! 7,52! -7,52!", Dark);
        // Six windings, at y -20, -9, 2, 13, 24 and 35; the next would be 46 and is left out. Each
        // is 5 lower on the left, so it seems to run round the handle.
        for (var y = -20; y < 46; y += 11) c.Trace($"-8,{y + 5} 8,{y}", Metal.Base, 2.4f);
        using (var pommel = Geo.Disc(0, -40, 17)) Forge(c, pommel);
        Inlaid(c, Curve.Closed($"-20,56! 20,56! 20,332! 0,354! -20,332!"), Silver, 4, 17);
        // The marks stand 10 apart from y 72 to 322, which ends them before the edge turns in at
        // 332. Every fifth is 18 long instead of 10: those at 72, 122, 172 and so on.
        for (var i = 0; i < 26; i++)
        {
            using var tick = Curve.Poly(20, 72 + i * 10, 20 - (i % 5 == 0 ? 18 : 10), 72 + i * 10, 20 - (i % 5 == 0 ? 18 : 10), 74.4f + i * 10, 20,
                74.4f + i * 10);
            c.Fill(tick, Stone.Line);
        }
        for (var inch = 1; inch < 5; inch++)
        {
            // Eight shifted copies in the line colour make the outline, and the white number must
            // follow to lie on top. Number 1 is placed at y 73 + 50 = 123, by the long mark at
            // 122.
            foreach (var (x, y) in new[] { (-2, 0), (2, 0), (0, -2), (0, 2), (-1.5f, -1.5f), (1.5f, -1.5f), (-1.5f, 1.5f), (2.4f, 2.4f) })
                Number(inch, x, y, Stone.Line);
            Number(inch, 0, 0, Tone.White);
        }
        // Covers the gap between the handle, which ends at 52, and the blade, which begins at 56.
        Forge(c, $"-34,44! 0,38! 34,44! 26,60! -26,60!");

        void Number(int inch, float x, float y, SKColor tone) =>
            c.Text($"{inch}", x - 5, y + 73 + inch * 50, new TextStyle(Weight.Black, 23), tone, Align.Center);
    }

    void Crescent(SKCanvas c)
    {
        Rod(c, -76, 120, 6, held: 98);
        // The outer edge turns at 117 and the inner one at 153, so the moon is 36 deep in the
        // middle and hides the end of the rod at 120. Its horns point on, past the loose crystal
        // between them.
        Inlaid(c, Curve.Closed($"-45,220! -62,185 -50,141 0,117 50,141 62,185 45,220! 42,184 27,161 0,153 -27,161 -42,184"), Metal, 6, 22);
        c.Facets([new(0, 224), new(12, 202), new(0, 180), new(-12, 202)], Metal.Base, .4f, 1.5f);
        Emblem(c, 122, 15);
    }

    void Pin(SKCanvas c)
    {
        Rod(c, -30, 34, 6);
        // The blade goes before the butterfly, whose wings reach down to 76 at the body and hide
        // the blade's straight top at 56.
        WingBlade(c);
        using (var bead = Geo.Disc(0, -40, 11))
        {
            c.Rim(bead, Colour.Line, 2.4f);
            c.Fill(bead, Suit.Glow, Colour.Base, Colour.Shade);
        }
        // a butterfly as large as a hand, of dark enamel with panes of amber
        using var wings = Curve.Closed(
            $"0,72! 22,62 38,66! 48,54 44,42! 58,30 56,14! 40,6 22,14! 8,26 0,22! -8,26 -22,14! -40,6 -56,14! -58,30 -44,42! -48,54 -38,66! -22,62");
        var enamel = Shades.Of(Suit.Panel);
        Side(c, wings, Metal, 3);
        c.Fill(wings, enamel.Base, enamel.Base.Mix(enamel.Line, .4f));
        c.Inside(wings, () => c.Line(wings, Metal.Base, 5));
        foreach (var side in new[] { -1, 1 })
        {
            // The type is written out because a plain array of interpolated strings would hold
            // finished strings, while here each pane goes on to Curve.Closed as a
            // FormattableString.
            foreach (var pane in new FormattableString[]
            {
                $"{side * 11},36! {side * 22},21 {side * 34},14! {side * 32},27 {side * 16},38!",
                $"{side * 19},39! {side * 35},28 {side * 38},15! {side * 50},18 {side * 47},30 {side * 38},39!",
                $"{side * 10},46! {side * 24},44 {side * 39},46! {side * 40},54 {side * 34},59! {side * 20},55",
            })
            {
                using var amber = Curve.Closed(pane);
                c.Fill(amber, Tone.Hex("FFE27A"), Tone.Hex("FF8A1E"));
                c.Crescent(amber, new(1.6f, 1.6f), Tone.White.Fade(.8f));
            }
        }
        Forge(c, $"0,18! 5,28 4,58 0,76! -4,58 -5,28");
    }

    /// <summary>The blade is a wing that has not opened yet: panes of light between dark veins, and white spots on its rim.</summary>
    void WingBlade(SKCanvas c)
    {
        using var blade = Curve.Closed($"-16,56! 16,56! 19,116 33,200! 0,322! -27,210! -19,124");
        Edge(c, blade, 4);
        c.Fill(blade, new SKPoint(0, 56), new SKPoint(0, 322), Tone.Hex("FFA01E"), Tone.Hex("FFD23E"), Tone.Hex("FFF0A0"));
        c.Inside(blade, () =>
        {
            // This block is wider than the blade and relies on Inside to be cut to its left half.
            using (var bright = Curve.Poly(0, 40, -40, 40, -40, 330, 0, 330)) c.Fill(bright, Tone.White.Fade(.5f));
            foreach (var (from, to) in new[] { (96, 128), (142, 176), (190, 226) })
                foreach (var side in new[] { -1, 1 }) c.Stroke($"0,{from} {side * 9},{from + 6} {side * 24},{to}", 3.4f, Suit.Panel, .1f);
            c.Stroke($"0,56 0,180 0,310", 4.4f, Suit.Panel, .1f);
            // Follows the veins so that the dark rim covers their outer ends. The white spots
            // below come after it, since they sit on this rim.
            c.Line(blade, Suit.Panel, 11);
        });
        foreach (var (x, y) in new[] { (-18, 130), (-21, 168), (-20, 224), (-11, 266), (18, 130), (24, 170), (23, 218), (12, 264) })
            c.Spot(x, y, 2, 2, Tone.White, .8f);
    }

    void Wand(SKCanvas c)
    {
        Rod(c, -30, 120, 6);
        const float larger = 1.25f;
        // Enlarging by 1.25 would push the top of the heart from 80 to 100. The move of 80 * (1 -
        // 1.25) = -20 brings it back to 80, so larger can change without the heart leaving the
        // rod.
        c.Move(0, 80 * (1 - larger), () =>
            Inlaid(c, Geo.Svg("M0 80C-44 116-56 148-42 168-28 184-6 176 0 156 6 176 28 184 42 168 56 148 44 116 0 80z"), Metal, 7, 19), larger);
        Emblem(c, 88, 11);
    }

    void Spear(SKCanvas c)
    {
        Rod(c, -290, 120, 7);
        foreach (var side in new[] { -1, 1 })
            Inlaid(c, Curve.Closed($"{side * 10},118! {side * 27},112! {side * 55},146 {side * 57},190 {side * 44},254! {side * 33},166! {side * 22},146"),
                Metal, 4, 9);
        // Painted over the two side blades and longer than they are, 286 against 254. The crown
        // then covers the roots of all three, between 112 and 118.
        Inlaid(c, Curve.Closed($"-8,118! 8,118! 9,176! 20,200! 0,286! -20,200! -9,176!"), Metal, 4, 11);
        // a crown holds them, on a ring round the shaft
        Forge(c, $"-15,86! 0,82 15,86! 17,108! -17,108!");
        Forge(c, $"-42,124! -34,104 0,96 34,104 42,124! 24,118! 12,134! 0,122! -12,134! -24,118!");
        c.Facets([new(0, 98), new(9, 109), new(0, 120), new(-9, 109)], Stone.Base, .4f, 1.6f);
    }

    void Baton(SKCanvas c)
    {
        using (var stick = Curve.Poly(-11, 40, 11, 40, 6, 206, -6, 206))
        {
            Edge(c, stick, 3);
            c.Fill(stick, new SKPoint(-10, 0), new SKPoint(10, 0), Stone.Light, Tone.White, Tone.White, Stone.Light, Stone.Base, Stone.Base);
        }
        // The handle runs over the top of the stick, the collar over that joint, and the star of
        // Beat, called last, over the lower end of the stick at 206.
        using (var handle = Curve.Closed($"0,-48 14,-34 8,-8 10,46! -10,46! -8,-8 -14,-34"))
            c.Part(handle, _wood, 2.4f, .6f);
        Forge(c, $"-19,38! 19,38! 15,56! -15,56!");
        Beat(c);
    }

    /// <summary>The star that lights up on each beat.</summary>
    void Beat(SKCanvas c)
    {
        c.Spot(0, 216, 84, 84, Suit.Shine.Fade(.6f), .1f);
        // Setting, crystal and core share the middle at 0,216 and reach 66, 50 and 30 out, so each
        // leaves a rim of the one below.
        using (var setting = Geo.Star(0, 216, 66, 4, .4f, 0)) Forge(c, setting);
        c.Facets([new(0, 166), new(14, 202), new(50, 216), new(14, 230), new(0, 266), new(-14, 230), new(-50, 216), new(-14, 202)], Stone.Base, .34f, 2);
        using (var core = Geo.Star(0, 216, 30, 4, .3f, 0)) c.Fill(core, Tone.White);
    }
}
