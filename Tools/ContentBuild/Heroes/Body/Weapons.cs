using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What each hero fights with: a thing of daily life, half turned to crystal. The grip is at 0,0, the tip points down.</summary>
sealed class Weapons(HeroLook look, Suit suit, SKColor metal)
{
    readonly Shades _stone = Shades.Of(suit.Stone.Color()), _colour = Shades.Of(suit.Colour), _metal = Shades.Of(metal), _dark = Shades.Of(Tone.Dusk), _pale = Shades.Of(Tone.Paper);

    public void Draw(SKCanvas c)
    {
        switch (suit.Weapon)
        {
            case Weapon.Blade:
                Grip(c, 34);
                Crystal(c, 17, 22, 196);
                Emblem(c, 20, 19);
                break;
            case Weapon.Gauntlet:
                Crystal(c, 30, 26, 86, -16);
                Crystal(c, 34, 30, 104, 3);
                Crystal(c, 28, 24, 82, 21);
                Part(c, $"-30,-26! 30,-26! 36,12 28,40 -28,40 -36,12", _colour);
                Part(c, $"-22,4! 22,4! 18,24 -18,24", _metal);
                break;
            case Weapon.Fork:
                Rod(c, -120, 66, 6);
                foreach (var side in new[] { -1, 1 })
                {
                    using var prong = new Ribbon(Curve.Points($"0,62 {side * 26},74 {side * 27},110 {side * 24},214"), Ribbon.Widths(7, 8, 8, 5)).Outline;
                    c.Part(prong, _stone, 2.2f, .5f);
                }
                Emblem(c, 66, 17);
                break;
            case Weapon.Ruler:
                Grip(c, 30);
                Part(c, $"-15,18! 15,18! 15,226! 0,246! -15,226!", Shades.Of(suit.Stone.Color().Mix(Tone.White, .62f)));
                for (var i = 0; i < 19; i++)
                {
                    using var tick = Curve.Poly(15, 32 + i * 10, 15 - (i % 5 == 0 ? 15 : 8), 32 + i * 10, 15 - (i % 5 == 0 ? 15 : 8), 34.4f + i * 10, 15, 34.4f + i * 10);
                    c.Fill(tick, _stone.Line);
                }
                Part(c, $"-26,8! 26,8! 22,20! -22,20!", _metal);
                break;
            case Weapon.Crescent:
                Rod(c, -130, 120, 6);
                Part(c, $"6,96! 70,104 116,158 120,236! 88,182 50,156 0,158! -18,128", _stone);
                Part(c, $"-4,100! -40,108 -58,136! -34,134 -8,146!", _stone);
                Emblem(c, 126, 18);
                break;
            case Weapon.Bow:
                using (var limb = new Ribbon(Curve.Points($"-118,-62 -84,8 -34,24 0,16 34,24 84,8 118,-62"), Ribbon.Widths(3, 10, 9, 8, 9, 10, 3)).Outline)
                    c.Part(limb, _colour, 2.3f, .6f);
                using (var cord = Curve.Open($"-117,-60! 0,-70! 117,-60!"))
                    c.Line(cord, suit.Glow, 3);
                Crystal(c, 8, 8, 196);
                Emblem(c, 18, 15);
                break;
            case Weapon.Pin:
                Rod(c, -24, 34, 6);
                Crystal(c, 8, 9, 236);
                using (var head = Geo.Disc(0, -40, 25))
                    c.Part(head, _colour, 2.3f, .8f);
                c.Spot(-8, -48, 8, 6, Tone.White, .4f);
                Part(c, $"-20,26! 20,26! 14,38! -14,38!", _metal);
                break;
            case Weapon.Anchor:
                Rod(c, -110, 176, 9);
                using (var arms = new Ribbon(Curve.Points($"-104,96 -84,160 0,196 84,160 104,96"), Ribbon.Widths(5, 17, 20, 17, 5)).Outline)
                    c.Part(arms, _stone, 2.6f, .9f);
                Part(c, $"-122,108! -100,70! -80,112!", _stone);
                Part(c, $"122,108! 100,70! 80,112!", _stone);
                Part(c, $"-44,-92! 44,-92! 44,-74! -44,-74!", _metal);
                using (var ring = Geo.Disc(0, -124, 17))
                {
                    c.Line(ring, _metal.Line, 13);
                    c.Line(ring, _metal.Base, 8);
                }
                break;
            case Weapon.Claw:
                for (var i = -1; i <= 1; i++)
                {
                    using var claw = Curve.Closed($"{i * 17 - 7},18! {i * 17 + 7},18! {i * 24 + 8},90 {i * 20 - 8},154! {i * 24 - 6},88");
                    c.Part(claw, _stone, 2.2f, .6f);
                }
                Part(c, $"-30,-8! 30,-8! 32,26! 0,36 -32,26!", _colour);
                break;
            case Weapon.Wand:
                Rod(c, -30, 120, 6);
                for (var i = 1; i <= 3; i++)
                {
                    using var wave = new Ribbon(Curve.Points($"{-20 * i},{128 + i * 14} 0,{142 + i * 22} {20 * i},{128 + i * 14}"), Ribbon.Widths(1, 4.5f, 1)).Outline;
                    c.Part(wave, _stone, 1.8f, 0);
                }
                using (var heart = Geo.Svg("M0 158C-40 128-46 104-34 92-20 80-4 88 0 102 4 88 20 80 34 92 46 104 40 128 0 158z"))
                    c.Part(heart, _colour, 2.3f, .7f);
                break;
            case Weapon.Spear:
                Rod(c, -140, 120, 6);
                foreach (var x in new[] { -24f, 0, 24 })
                {
                    using var tine = Curve.Closed($"{x * .7f - 6},118! {x * .7f + 6},118! {x + 6},176 {x},{(x == 0 ? 226 : 206)}! {x - 6},176");
                    c.Part(tine, _stone, 2.2f, .5f);
                }
                Part(c, $"-26,104! 26,104! 22,126! -22,126!", _metal);
                break;
            case Weapon.Baton:
                Crystal(c, 6, 7, 178);
                using (var cork = Curve.Closed($"0,-34 12,-18 9,14 0,20 -9,14 -12,-18"))
                    c.Part(cork, _colour, 2.2f, .6f);
                c.Icon("note", 34, 150, 44, _stone.Base, _stone.Line, 8);
                c.Icon("note", -32, 112, 34, suit.Glow, _stone.Line, 8);
                break;
            case Weapon.Fan:
                for (var i = -3; i <= 3; i++)
                    c.Move(0, 0, () =>
                    {
                        using var leaf = Curve.Closed($"-3,8! 3,8! 21,140! 0,152 -21,140!");
                        c.Part(leaf, i % 2 == 0 ? _colour : _stone, 2, .5f);
                        using var gold = Curve.Closed($"-20,130! 20,130! 21,140! 0,152 -21,140!");
                        c.Fill(gold, _metal.Base);
                    }, turn: i * 17);
                using (var pivot = Geo.Disc(0, 4, 9))
                    c.Part(pivot, _metal, 2, .3f);
                break;
            case Weapon.Cannon:
                Part(c, $"-34,-30! 34,-30! 40,70! 30,118! -30,118! -40,70!", _colour);
                Part(c, $"-40,108! 40,108! 46,146! -46,146!", _metal);
                Crystal(c, 24, 24, 96, 0, 128);
                Part(c, $"-12,8! 12,8! 12,60! -12,60!", Shades.Of(suit.Glow));
                foreach (var side in new[] { -1, 1 }) Part(c, $"{side * 36},10! {side * 62},0! {side * 66},46! {side * 40},56!", _dark);
                break;
            case Weapon.Wrench:
                Rod(c, -70, 120, 11);
                Part(c, $"-20,104! -46,134 -46,178 -24,206! -16,206! -16,160! 0,148! 16,160! 16,206! 24,206! 46,178 46,134 20,104!", _stone);
                Emblem(c, 128, 12);
                break;
            case Weapon.Lantern:
                Rod(c, -150, 90, 6);
                c.Spot(0, 146, 96, 96, Tone.Gold.Fade(.6f));
                Part(c, $"-30,98! 30,98! 38,160! 26,196! -26,196! -38,160!", Shades.Of(Tone.Hex("FFE9A0")));
                Part(c, $"-36,88! 36,88! 30,104! -30,104!", _colour);
                Part(c, $"-28,192! 28,192! 20,210! -20,210!", _colour);
                Crystal(c, 13, 14, 70, 0, 112);
                break;
            default:
                Rod(c, -80, 96, 8);
                using (var pillow = Curve.Closed($"-86,88! 0,100 86,88! 72,136 86,184! 0,172 -86,184! -72,136"))
                    c.Part(pillow, _pale, 2.5f, 1.2f);
                using (var star = Geo.Star(0, 136, 30, 5, .45f, 2))
                    c.Part(star, _stone, 2, .4f);
                break;
        }
    }

    void Grip(SKCanvas c, float length)
    {
        Part(c, $"-6,{-length}! 6,{-length}! 6,12! -6,12!", _dark);
        Part(c, $"-34,10! 0,4! 34,10! 26,24! -26,24!", _metal);
    }

    void Rod(SKCanvas c, float from, float to, float half) => Part(c, $"{-half},{from}! {half},{from}! {half},{to}! {-half},{to}!", _dark);

    void Emblem(SKCanvas c, float y, float radius)
    {
        using var disc = Geo.Disc(0, y, radius);
        c.Part(disc, _metal, 2.1f, .4f);
        c.Move(0, y, () => Emblems.Draw(c, look.Team, Tone.Night), radius / 66);
    }

    void Crystal(SKCanvas c, float half, float shoulder, float length, float turn = 0, float from = 16) => c.Move(0, 0, () =>
    {
        using var shape = Curve.Poly(-half * .8f, from, half * .8f, from, shoulder, from + (length - from) * .62f, 0, length, -shoulder * .9f, from + (length - from) * .52f);
        c.Rim(shape, _stone.Line, 2.4f);
        c.Fill(shape, _stone.Base, suit.Glow.Mix(Tone.White, .3f));
        using var shade = Curve.Poly(half * .1f, from, half * .8f, from, shoulder, from + (length - from) * .62f, 0, length, shoulder * .12f, from + (length - from) * .5f);
        c.Fill(shade, _stone.Shade.Thin(.6f));
        using var glint = Curve.Poly(-half * .5f, from + 8, -half * .1f, from + 8, -shoulder * .1f, from + (length - from) * .5f, -shoulder * .6f, from + (length - from) * .5f);
        c.Fill(glint, Tone.White.Fade(.6f));
    }, turn: turn);

    static void Part(SKCanvas c, FormattableString shape, Shades tone)
    {
        using var path = Curve.Closed(shape);
        c.Part(path, tone, 2.2f, .55f);
    }
}
