/*
 * Draws the one thing that a figure holds on a card, from fixed shapes laid around the hand and
 * painted from back to front. A switch picks the shapes by kind; two local functions turn each
 * description into a path, paint it and dispose of it. Negative heights lie above the hand.
 * Drawing does not settle whether the thing goes before or after the figure: a separate test tells
 * that, for the caller to order its calls by.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// None has no case in the drawing and leaves the canvas as it is; a new value does the same until
/// it gets a case there.
/// </summary>
enum Prop { None, Umbrella, Flowers, Letter, Cup, Book, Bun, Lunch, Cat, Clock, Pillow }

/// <summary>Things that tell a card's story. The hand is at 0,0, in units of the figure.</summary>
static class Props
{
    /// <summary>Whether the fingers close over the thing, so that it is drawn before the figure.</summary>
    public static bool LiesBehind(this Prop prop) => prop is Prop.Umbrella or Prop.Flowers;

    /// <summary>
    /// The colour does not reach everything: bun, cat and clock have fixed colours, the letter
    /// shows it only in its heart and the pillow only in its star.
    /// </summary>
    public static void Draw(this SKCanvas c, Prop prop, SKColor colour)
    {
        var own = Shades.Of(colour);
        switch (prop)
        {
            case Prop.Umbrella:
                // The shaft comes first, so that the canopy covers its upper end.
                Part($"-4,-330! 4,-330! 4,70! -4,70!", Shades.Of(Tone.Dusk), .3f);
                for (var i = 0; i < 5; i++)
                {
                    // Five panels of 92 units span -230 to 230 and meet at 0,-356: the first goes
                    // from -230 to -138, the last from 138 to 230. Even ones take the plain
                    // colour, so both outer panels match.
                    var (a, b) = (-230 + i * 92f, -138 + i * 92f);
                    Part($"0,-356! {a},-196! {(a + b) / 2},-214 {b},-196!", i % 2 == 0 ? own : Shades.Of(colour.Mix(Tone.White, .55f)), .9f);
                }
                Part($"-4,-356! 0,-384! 4,-356!", Shades.Of(Tone.Gold), 0);
                break;
            case Prop.Flowers:
                foreach (var (x, y, size, tint) in new[] { (-44f, -70f, 1f, 0f), (42f, -74f, 1.05f, .35f), (0f, -104f, 1.2f, .6f), (-20f, -52f, .9f, .8f), (24f, -46f, .95f, .15f) })
                    c.Move(x, y, () =>
                    {
                        // Six petals 60 degrees apart close the circle; the yellow middle follows,
                        // to cover where they meet.
                        for (var i = 0; i < 6; i++)
                            c.Move(0, 0, () => Part($"0,0! 13,-17 0,-35 -13,-17", Shades.Of(colour.Mix(Tone.White, tint)), .3f), turn: i * 60);
                        c.Spot(0, 0, 10, 10, Tone.Yellow, .7f);
                    }, size);
                // The wrapping goes over the blossoms, and the band over the wrapping.
                Part($"-62,-52! 0,-30 62,-52! 16,54! -16,54!", Shades.Of(Tone.Hex("FFF2E0")), .9f);
                Part($"-24,14! 24,14! 20,30! -20,30!", Shades.Of(Tone.Pink), .4f);
                break;
            case Prop.Letter:
                Part($"-46,-66! 44,-74! 50,-10! -40,-2!", Shades.Of(Tone.Paper), .6f);
                Part($"-46,-66! 44,-74! 3,-34!", Shades.Of(Tone.Hex("F2EEFF")), .4f);
                c.Icon("heart", 3, -36, 20, colour, colour.Edge(), 5);
                break;
            case Prop.Cup:
                c.Spot(0, -96, 34, 46, Tone.White.Fade(.5f), .1f);
                Part($"-30,-62! 30,-62! 25,2 0,8 -25,2", own, .7f);
                Part($"-30,-62 0,-70 30,-62 0,-54", Shades.Of(Tone.Hex("8A5A3E")), 0);
                break;
            case Prop.Book:
                // The cover reaches 8 units beyond the pages on either side, so it has to come
                // first to show around them.
                Part($"-58,-78! 0,-70! 58,-78! 58,-4! 0,6! -58,-4!", own, .7f);
                Part($"-50,-82! 0,-72! 50,-82! 50,-14! 0,-4! -50,-14!", Shades.Of(Tone.Paper), .6f);
                Line($"0,-72! 0,-4!");
                break;
            case Prop.Bun:
                c.Spot(0, -86, 30, 40, Tone.White.Fade(.45f), .1f);
                Part($"-38,-8 -44,-38 -20,-60 0,-68 20,-60 44,-38 38,-8 0,2", Shades.Of(Tone.Hex("FFF2DC")), 1);
                Line($"0,-66 -10,-54 -14,-40");
                Line($"0,-66 10,-54 14,-40");
                break;
            case Prop.Lunch:
                Part($"-62,-44! 62,-44! 56,4! -56,4!", own, .8f);
                // The lid ends at -42 and the box begins at -44, so no gap opens between them.
                Part($"-66,-62! 66,-62! 66,-42! -66,-42!", Shades.Of(colour.Mix(Tone.White, .4f)), .5f);
                Part($"0,-56! -34,-92 -44,-66! -14,-54!", Shades.Of(Tone.Gold), .4f);
                Part($"0,-56! 34,-92 44,-66! 14,-54!", Shades.Of(Tone.Gold), .4f);
                break;
            case Prop.Cat:
                var fur = Shades.Of(Tone.Hex("F0B070"));
                // Tail, body and head overlap in this order.
                Part($"44,0 86,-20 96,-66 82,-88! 76,-50 40,-24", fur, .5f);
                Part($"-44,6! -50,-50 -30,-86 30,-86 50,-50 46,6!", fur, 1);
                Part($"-44,-92! -48,-142! -22,-124 22,-124 48,-142! 44,-92 26,-66 -26,-66", fur, .9f);
                foreach (var x in new[] { -18f, 18 })
                {
                    c.Spot(x, -98, 9, 10, Tone.Yellow, .75f);
                    c.Spot(x, -98, 3.2f, 8, Tone.Ink, .75f);
                }
                Line($"-5,-82 0,-78 5,-82");
                break;
            case Prop.Clock:
                // A using declaration may not stand directly in a switch section, hence the
                // blocks.
                using (var rim = Geo.Disc(0, -46, 50))
                    c.Part(rim, Shades.Of(Tone.Gold), 2.4f, .8f);
                using (var face = Geo.Disc(0, -46, 38))
                    c.Part(face, Shades.Of(Tone.Paper), 1.6f, .4f);
                Line($"0,-46! 24,-44!");
                Line($"0,-46! 16,-70!");
                break;
            case Prop.Pillow:
                Part($"-98,-84! 0,-70 98,-84! 84,-28 98,30! 0,18 -98,30! -84,-28", Shades.Of(Tone.Hex("FFF4E0")), 1.4f);
                using (var star = Geo.Star(0, -26, 30, 5, .45f, 2))
                    c.Part(star, own, 2, .4f);
                break;
        }

        void Part(FormattableString shape, Shades tone, float depth)
        {
            using var path = Curve.Closed(shape);
            c.Part(path, tone, 2.2f, depth);
        }

        void Line(FormattableString points)
        {
            using var path = Curve.Open(points);
            c.Line(path, Tone.Dusk, 3);
        }
    }
}
