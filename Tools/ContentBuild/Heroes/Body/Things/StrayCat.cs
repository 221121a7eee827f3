/*
 * Adds a sitting cat to the puppet at the end of its left arm, as three parts: a tail on a spring,
 * the seated body, and a front with paws, chest and head. Add sets up the nodes before the parts
 * that hang on them, and gives all three the same hand condition, so that the cat appears and
 * disappears whole. The drawing methods use coordinates around the cat's own 0,0, and Add moves
 * and scales them alike to keep the pieces joined. Fur and the patch colours are shared; only the
 * collar comes from the caller.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It sits on the hand of whoever feeds it.</summary>
sealed class StrayCat(Puppet puppet, Frame frame, Shades collar)
{
    static readonly Shades Fur = new(Tone.Hex("FFF8F0"), Tone.Hex("C9BEDD"), Tone.White, Tone.Hex("4E3A5A"));
    static readonly SKColor Dark = Tone.Hex("4A4058"), Tan = Tone.Hex("E9A25C"), Rose = Tone.Hex("F2A0A4"), Palm = Tone.Hex("C77884").Thin(.85f);

    public void Add()
    {
        const float size = .96f;
        // The point lies along the hanging arm, 6 percent of a forearm past the forearm's own
        // length. The drawing's origin is then set 40 higher, while the node stays at this point.
        var place = Frame.Down(frame.ArmJoint(-1), -1, Frame.UpperArm + Frame.Forearm * 1.06f);
        var (x, y) = (place.X, place.Y - 40);
        puppet.Node("cat", "foreL", place.X, place.Y);
        Frame.Plumb(puppet, "cat", -1, "Arm", "Fore");
        // The tail has a node of its own under the cat's, so it can swing while the body keeps
        // still.
        puppet.Node("catTail", "cat", x - 41, y - 8, new RigSpring(new(x - 61, y + 92), 30, 3, .2f, 0, 7));
        // Order 164 puts the tail just behind the body at 165, which hides its root.
        puppet.Part("catTail", 164, puppet.On("catTail"), c => c.Move(x, y, () => Tail(c), size), 30).In("HandL", (float)HandShape.Carry);
        puppet.Part("cat", 165, puppet.On("cat"), c => c.Move(x, y, () => Seated(c), size)).In("HandL", (float)HandShape.Carry);
        // an arm that lies before the body has its fingers round the cat
        puppet.Part("catFront", 173, puppet.On("cat"), c => c.Move(x, y, () => Front(c), size)).In("HandL", (float)HandShape.Carry);
    }

    /// <summary>It hangs free, and swings.</summary>
    static void Tail(SKCanvas c)
    {
        // The width falls evenly from 15 to 7.5, and the root rounds off the tip: it stays 1 until
        // t is 11/12, then drops to 0 at the end. At t .5 the width is 11.25.
        var tail = new Ribbon(Curve.Points("-34,18 -70,20 -90,46 -82,86 -92,114 -114,110 -119,92"),
            t => (15 - 7.5f * t) * MathF.Sqrt(MathF.Min(1, (1 - t) * 12)));
        using var outline = tail.Outline;
        c.Part(outline, Fur, 2.2f, .9f);
        c.Inside(outline, () =>
        {
            foreach (var (from, to, color) in new[] { (.16f, .3f, Tan), (.42f, .52f, Dark), (.7f, 1, Dark) })
            {
                // Cut from the same ribbon, from edge to edge, so the rings follow the bends of
                // the tail and its taper.
                using var ring = tail.Slice(from, to, _ => -1, _ => 1);
                c.Fill(ring, color);
                c.Crescent(ring, new(-8, -4), color.Mix(Fur.Line, .45f));
            }
            c.Stroke($"-50,11 -80,16 -96,46 -84,84", 3.4f, Tone.White.Thin(.55f), .5f);
        });
    }

    /// <summary>One line leads from the neck over the back to the rump, which sinks into the palm and hangs over its edge.</summary>
    static void Seated(SKCanvas c)
    {
        // The straight top at -62 is not meant to be seen; chest and head cover it in the front
        // part.
        using var body = Curve.Closed($"26,-62 -16,-62! -40,-48 -60,-20 -70,10 -66,32 -46,45 -14,43 4,38 28,37 42,8 40,-34");
        c.Part(body, Fur, 2.4f, 1);
        c.Inside(body, () =>
        {
            // Patches reach far outside the body and rely on the clip; just their jagged inner
            // edge matters.
            Patch(c, Dark, $"-90,-80! -2,-80! -10,-48! -18,-44 -17,-28! -25,-24 -20,-6! -30,-2 -24,14! -40,10 -52,20! -62,16 -90,30!");
            foreach (var (x, y) in new[] { (-40, -36), (-52, -16), (-34, -20) })
                c.Stroke($"{x + 9},{y - 10} {x},{y} {x - 5},{y + 13}", 4.6f, Dark.Mix(Tone.Hex("9A8CC8"), .5f), .4f);
            Patch(c, Tan, $"-74,24! -60,18 -50,26! -42,22 -34,34! -44,50 -74,50!");
            // the head's shadow
            c.Spot(8, -48, 58, 24, Fur.Line.Fade(.6f), .45f);
        });
        using var haunch = Curve.Closed($"-30,-14 -52,0 -62,24 -50,41 -20,43 -6,24 -12,0");
        c.Crescent(haunch, new(-9, -8), Fur.Shade.Mix(Fur.Line, .18f).Thin(.8f));
        c.Stroke($"-42,-10 -18,-8 -6,16 -12,36", 3.2f, Fur.Line, .5f, .3f);
        // The foot comes after the haunch and hides where its line ends.
        using var foot = Curve.Closed($"-40,46 -42,36 -24,30 -4,32 6,40 0,48 -24,50");
        c.Part(foot, Fur, 2, .5f);
        foreach (var x in new[] { -12, -3 }) c.Stroke($"{x},38 {x + 2},42 {x + 1},47", 1.9f, Fur.Line, end: .5f);
    }

    /// <summary>
    /// Back to front: the chest hides the flat tops of the legs, and the head hides the top of the
    /// chest. It is not static because Head needs the collar.
    /// </summary>
    void Front(SKCanvas c)
    {
        // its weight lies on the palm
        foreach (var (x, y) in new[] { (26, 49), (5, 54) }) c.Spot(x, y, 18, 6.4f, Palm, .6f);
        // The second paw stands 5 lower and overlaps the first, so it seems nearer. The shadows
        // above lie 7 below each low value, and have to move with it.
        foreach (var (x, low) in new[] { (28f, 42f), (4f, 47f) }) Paw(c, x, low);
        Chest(c);
        Head(c);
    }

    static void Patch(SKCanvas c, SKColor color, FormattableString outline)
    {
        using var patch = Curve.Closed(outline);
        c.Fill(patch, color);
    }

    /// <summary>The fur hangs over both legs in tufts.</summary>
    static void Chest(SKCanvas c)
    {
        using var chest = Curve.Closed($"-22,-62! 42,-62! 46,-40 39,-16! 32,-20 27,-6! 18,-13 11,1! 4,-10 -5,-4! -7,-16 -17,-14! -24,-36");
        c.Part(chest, Fur, 2, .7f);
        c.Inside(chest, () => c.Spot(12, -52, 44, 18, Fur.Shade.Mix(Fur.Line, .3f).Thin(.85f), .5f));
        foreach (var (x, y) in new[] { (-8, -20), (4, -14), (20, -16), (32, -26) })
            c.Stroke($"{x},{y - 15} {x + 1},{y - 6} {x - 1},{y}", 2.4f, Fur.Shade.Mix(Fur.Line, .3f), .4f);
    }

    static void Paw(SKCanvas c, float x, float low)
    {
        // low sets the length: the foot ends at low + 5 and the ankle is at low - 15, while the
        // top stays at -34 under the chest. For low 42 that is 47 and 27.
        using var leg = Curve.Closed($@"{x - 13},-34! {x + 13},-34! {x + 10.5f},{low * .4f} {x + 11},{low - 15} {x + 16},{low - 6} {x + 1},{low + 5}
            {x - 15},{low - 5} {x - 11},{low - 15} {x - 10.5f},{low * .4f}");
        c.Throw(leg, 5, 6);
        c.Part(leg, Fur, 2.2f, .8f);
        foreach (var toe in new[] { -5, 4 }) c.Stroke($"{x + toe},{low - 8} {x + toe * .9f},{low + 1}", 2, Fur.Line, end: .5f);
    }

    void Head(SKCanvas c) => c.Move(12, -90, () =>
    {
        // The collar goes behind the head, so that only the strip below the chin, which is at 41,
        // is left to see.
        c.Part($"-34,28! 0,42 34,28! 35,36 0,51 -35,36", collar, .4f);
        using (var bell = Geo.Disc(2, 51, 8.5f)) c.Part(bell, Shades.Brass, 2, .4f);
        c.Stroke($"-3,52 2,53 7,52", 2, Shades.Brass.Line, .5f, .5f);
        // Ears are painted before the head, which covers their roots and the lower ends of their
        // hair.
        foreach (var side in new[] { -1, 1 }) Ear(c, side);
        using var head = Curve.Closed($@"0,-41 24,-38 42,-24 51,-6 53,5 57,15! 50,17 50,25! 42,27 22,38 0,41
            -22,38 -42,27 -50,25! -50,17 -57,15! -53,5 -51,-6 -42,-24 -24,-38");
        c.Part(head, Fur, 2.4f, 1.1f);
        c.Inside(head, () =>
        {
            Patch(c, Dark, $"-70,-80! -7,-80! -5,-22! -12,-27 -13,-12! -20,-16 -27,0! -38,-5 -44,5! -52,0 -70,8!");
            Patch(c, Tan, $"70,-80! 10,-80! 11,-26! 19,-30 23,-18! 32,-22 40,-6! 48,-10 54,0! 70,-4!");
            // Stripes lean towards the middle as they come down: the one at -30 goes from -33 to
            // about -27.6.
            foreach (var (x, color) in new[] { (-17f, Dark.Mix(Tone.Hex("9A8CC8"), .5f)), (-30, Dark.Mix(Tone.Hex("9A8CC8"), .5f)),
                (21, Tan.Mix(Tone.Hex("A8562A"), .6f)), (34, Tan.Mix(Tone.Hex("A8562A"), .6f)) })
                c.Stroke($"{x * 1.1f},-42 {x},-32 {x * .92f},-21", 4.4f, color, .3f);
            // the side that turns from the light
            Patch(c, Fur.Line.Fade(.26f), $"40,-44! 46,-14 40,10 24,26 2,36! 10,60! 80,60! 80,-44!");
        });
        using (var muzzle = Curve.Closed($"0,9 12,10 21,19 17,30 0,33 -17,30 -21,19 -12,10")) c.Fill(muzzle, Tone.White);
        foreach (var side in new[] { -1, 1 })
        {
            // Eye draws the right one only, and the left is its mirror image, gleam included.
            c.Move(side * 23, 0, () => Eye(c), mirror: side < 0);
            // Whiskers run out to 74, past the cheek, so they are drawn outside the head's clip.
            // The last term spreads them: their ends are at 14 and 28.4.
            foreach (var y in new[] { 17, 23 })
                c.Stroke($"{side * 17},{y} {side * 46},{y - 5} {side * 74},{y - 3 + (y - 17) * 1.4f}", 1.7f, Fur.Line.Thin(.75f), .2f);
        }
        using var nose = Curve.Closed($"-6,12 0,10.5 6,12 0,19!");
        c.Part(nose, Shades.Of(Rose.Mix(Tone.Pink, .4f)), 1.2f, 0);
        foreach (var side in new[] { -1, 1 }) c.Stroke($"{side * 12},22 {side * 6},27 0,20", 2.2f, Fur.Line, .5f, .3f);
    }, 1.06f, 8);

    /// <summary>Hair grows out of it.</summary>
    static void Ear(SKCanvas c, int side)
    {
        // The ear takes the colour of the patch on its side of the head, but keeps the outline of
        // the rest of the fur.
        var fur = Shades.Of(side < 0 ? Dark : Tan) with { Line = Fur.Line };
        using var ear = Curve.Closed($"{side * 50},-6! {side * 54},-42 {side * 47},-72! {side * 26},-58 {side * 8},-34!");
        c.Part(ear, fur, 2.4f, .5f);
        using var inner = Curve.Closed($"{side * 44},-18! {side * 47},-42 {side * 43},-60! {side * 28},-48 {side * 19},-32!");
        c.Fill(inner, Rose.Mix(fur.Shade, .5f), Rose);
        // Hairs stand 7 apart at the root and 5.6 at the tip, so the tuft draws together.
        foreach (var hair in new[] { 0, 7, 14 })
            c.Stroke($"{side * (23 + hair)},-26 {side * (27 + hair)},-38 {side * (33 + hair * .8f)},-50", 4, Fur.Base, .2f, .05f);
    }

    /// <summary>The right one, a little narrowed, as it is warm there.</summary>
    static void Eye(SKCanvas c)
    {
        using var eye = Curve.Closed($"-14,5! -9,-8 3,-12.5 15,-7! 14,4 4,10 -7,10");
        c.Down(eye, -11, 10, Tone.Hex("A8620E"), Tone.Hex("FFC531"), Tone.Hex("FFF6A8"));
        c.Inside(eye, () =>
        {
            using (var pupil = Curve.Oval(1, -1, 4.6f, 11)) c.Fill(pupil, Tone.Ink);
            // The lid's shadow falls on iris and pupil, and so precedes the gleams, which must
            // stay bright.
            c.Spot(0, -13, 20, 8, Tone.Ink.Fade(.6f), .4f);
        });
        using (var gleam = Curve.Oval(-3.6f, -4.4f, 3.2f, 3)) c.Fill(gleam, Tone.White);
        c.Spot(6, 4, 2.2f, 2.2f, Tone.White, .7f);
        c.Line(eye, Fur.Line, 1.8f);
        // The heavy upper lid goes last, over the thin line round the eye.
        c.Stroke($"-14,5 -9,-8 3,-13 15,-8", 4, Fur.Line.Mix(Tone.Ink, .4f), .55f, .15f);
    }
}
