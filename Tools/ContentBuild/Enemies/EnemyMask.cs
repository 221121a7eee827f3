/*
 * Hangs an enemy's face on the puppet's joint head, as a stack of parts that parameters show and
 * hide. Add makes the masks, the fire of the eyes, the cracks, the sewn mouth and the blink. Face
 * paints a whole mask and leaves the eyes to Eye and the mouth to Mouth or Beak, by a number from
 * 0 to 3 or Afraid. The parameter Face counts places in SmallHead.Faces instead, so the ranges
 * here depend on that list's order. The painting is done round 0,0, then moved and enlarged by
 * Add's x, y and size.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Enemies;

/// <summary>A bright, cracked mask with burning eyes; one for each face.</summary>
sealed class EnemyMask(Puppet puppet, SKColor colour, bool hasBeak)
{
    /// <summary>How broken it is, and whether it is afraid, whatever its motions show.</summary>
    const string Cracks = "Cracks", Fear = "Fear";

    /// <summary>
    /// The number after the last of _faces. It has no entry there, since Fear and not Face shows
    /// it.
    /// </summary>
    const int Afraid = 4;

    const float Line = 2.6f;

    /// <summary>
    /// The places here are the numbers that Of returns and the painting methods compare with, so
    /// the order must stay.
    /// </summary>
    static readonly string[] _faces = ["normal", "shout", "pain", "laugh"];
    static readonly SKColor Outline = Tone.Hex("2E1C5E"), Hollow = Tone.Hex("A496D8");

    /// <summary>What each further one adds, clear of the eyes. A face in pain has enough of its own.</summary>
    static readonly string[] _cracks =
        ["40,-60 32,-46 44,-36 36,-27|32,-46 18,-40", "70,2 54,8 58,20 44,26 46,36|54,8 48,2",
        "-58,2 -42,10 -46,22 -30,30 -30,42|-42,10 -30,12|6,-60 10,-46 2,-36 10,-22"];

    /// <summary>
    /// Largest first, so that the smaller, brighter flames lie upon it.
    /// </summary>
    static readonly (float Size, SKColor Tone)[] _mirrored = [(1, Tone.Hex("F08A2C")), (.66f, Tone.Hex("FFC552")), (.36f, Tone.Hex("FFF3C4"))];

    readonly Shades _stone = Shades.Of(colour);
    readonly SKColor _glow = colour.Mix(Tone.White, .5f);

    public void Add(float x, float y, float size)
    {
        puppet.Parameter(Fear, 0, 1, steps: true);
        for (var i = 0; i < _faces.Length; i++)
        {
            // A copy for the lambdas: they would share i, which is 4 after the loop, the number of
            // Afraid.
            var face = i;
            var mask = puppet.Part("mask" + _faces[i], 60, puppet.On("head"), c => c.Move(x, y, () => c.Bulging(16, flat => Face(flat, face)), size));
            // Several names can share one painting, as shout, angry and bold do. The first of them
            // in the list is shown by the mask itself, each further one by showing the same part
            // again, with its own value of Face.
            foreach (var name in SmallHead.Faces.Where(f => Of(f) == face).Skip(1))
                puppet.Again(mask, $"mask{name}", 60).In("Face", Array.IndexOf(SmallHead.Faces, name)).In(Fear, 0);
            mask.In("Face", Array.FindIndex(SmallHead.Faces, f => Of(f) == face)).In(Fear, 0);
        }
        // At 62.5 it covers the masks, the fire, the thread and the blink, whatever Face is, and
        // still lies below the cracks, which begin at 63.
        puppet.Part("maskAfraid", 62.5f, puppet.On("head"), c => c.Move(x, y, () => c.Bulging(16, flat => Face(flat, Afraid)), size)).In(Fear, 1);
        Gaze(x, y, size);
        puppet.Parameter(Cracks, 0, _cracks.Length, steps: true);
        for (var i = 0; i < _cracks.Length; i++)
        {
            // The cracks add up: number 0 shows from 1 on, number 2 only at 3. From the place of
            // sad onwards none is shown.
            var lines = _cracks[i];
            puppet.Part("crack" + i, 63 + i * .1f, puppet.On("head"), c => c.Move(x, y, () => Crack(c, lines), size))
                .While(Cracks, i + .5f, _cracks.Length + 1).While("Face", -1, Array.IndexOf(SmallHead.Faces, "sad") - .5f);
        }
        if (!hasBeak) Jaw(x, y, size);
        // A whole mask with shut eyes, laid over the fire at 61. It shows only at the places 0 and
        // 1 of Face, and while Eyes is below .4.
        puppet.Part("blink", 62, puppet.On("head"), c => c.Move(x, y, () => c.Bulging(16, flat => Face(flat, 0, true)), size))
            .While("Face", -1, 1.5f).While("Eyes", -1, .4f);

        static int Of(string face) => face switch
        {
            "shout" or "angry" or "bold" => 1,
            "pain" or "sad" => 2,
            "laugh" => 3,
            _ => 0,
        };
    }

    /// <summary>The fire in its eyes looks from one hero to the next.</summary>
    void Gaze(float x, float y, float size)
    {
        puppet.Node("gaze", "head", x, y);
        // Held to the left until -.5, over to the right by -.3, held until .4, then back to the
        // middle. The way grows with the mask: 6.8 at a size of 1.36.
        puppet.Bend("Idle", "gaze", RigChannel.X, (-1, -5 * size), (-.5f, -5 * size), (-.3f, 5 * size), (.4f, 5 * size), (.6f, 0), (1, 0));
        // At -17 and 37 times the size from the middle, the same places across that Face hands to
        // Eye.
        foreach (var i in new[] { 0, 1 }) puppet.Node("eye" + i, "gaze", x + (i * 54 - 17) * size, y - 4 * size);
        var fire = puppet.Part("gaze", 61, puppet.On("gaze"), c => c.Move(x, y, () =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Spot(11 + side * 27, -4, 9.5f, 10, _glow, .75f);
                c.Spot(12 + side * 27, -5, 5, 5, Tone.White, .8f);
            }
        }, size));
        // The fire burns at the places 0, 1 and 3 to 5 of the list. One range cannot leave out 2,
        // so it is shown a second time.
        puppet.Again(fire, "gazeAngry", 61).While("Face", 2.5f, 5.5f);
        fire.While("Face", -1, 1.5f);
    }

    /// <summary>Its mouth is sewn up, and strains at the thread.</summary>
    void Jaw(float x, float y, float size)
    {
        puppet.Node("stitches", "head", x + 12 * size, y + 28 * size);
        puppet.Bend("Idle", "stitches", RigChannel.ScaleY, .45f);
        puppet.Bend("Flutter", "stitches", RigChannel.ScaleY, .2f);
        var thread = puppet.Part("stitches", 61, puppet.On("stitches"), c => c.Move(x, y, () =>
        {
            using var gap = Curve.Closed($"-17,27! 10,24 41,21! 30,38 12,43 -6,38");
            c.Rim(gap, Outline, 3);
            c.Fill(gap, Outline);
            c.Inside(gap, () => c.Spot(12, 34, 26, 9, _stone.Base, .3f));
            // The upper ends climb with the slant of the mouth, at 20, 21, 18, 19 and 16; the
            // lower ones hang deepest in the middle, at 37, 41, 45, 41 and 37.
            for (var i = 0; i < 5; i++) c.Trace($"{-10 + i * 11},{20 + i % 2 * 2 - i} {-8 + i * 11},{45 - MathF.Abs(i - 2) * 4}", Outline, 3.8f);
        }, size));
        var closed = Array.IndexOf(SmallHead.Faces, "closed");
        puppet.Again(thread, "stitchesLifeless", 61).While("Face", closed - .5f, closed + .5f);
        thread.While("Face", -1, 1.5f);
    }

    /// <summary>Light breaks out of it.</summary>
    void Crack(SKCanvas c, string lines)
    {
        foreach (var line in lines.Split('|'))
        {
            // It tapers from 4.6 at the first point to .8 at the last, so a line must be written
            // from its root to its tip.
            using var crack = new Ribbon(Curve.Points(line), static t => 3.8f * (1 - t) + .8f).Outline;
            c.Line(crack, Outline, 4);
            c.Fill(crack, _glow);
        }
    }

    void Face(SKCanvas c, int face, bool isBlinking = false)
    {
        // Puts the canvas back as it was on leaving, so that the skew and scale for pain do not
        // reach what is drawn afterwards.
        using var unbent = new SKAutoCanvasRestore(c);
        if (face == 2)
        {
            // Crushed by the blow.
            c.Skew(.1f, 0);
            c.Scale(1.08f, .94f);
        }
        // Its edge is chipped.
        using var mask = Curve.Closed($"-62,-34! -46,-48 -30,-56 2,-59 20,-58! 25,-51! 32,-57! 62,-40! 66,-14 64,-2! 57,1! 61,10! 48,32 14,62! -8,53 "
            + $"-22,44! -24,36! -33,35! -50,14! -44,6! -55,2! -60,-16");
        c.Rim(mask, Outline, Line * 1.6f);
        c.Fill(mask, Tone.White, Tone.Hex("F6F2FF"), Tone.Hex("D2C8F0"));
        c.Inside(mask, () =>
        {
            using var brow = Curve.Closed($"-70,-26! -44,-34 -8,-22! 10,-12! 26,-24! 56,-38 72,-30! 72,-8! 30,-14 10,-2 -10,-12 -70,-8!");
            c.Fill(brow, Hollow.Fade(.5f));
            using var cheek = Curve.Closed($"74,-2! 50,22 38,44 20,66! 74,66!");
            c.Fill(cheek, Hollow.Fade(.6f));
            // As on a stage, it is painted.
            foreach (var (x, y, size) in new[] { (10f, -36f, 1f), (-44, 16, .7f), (55, 8, .6f) })
                c.Move(x, y, () =>
                {
                    using var mark = Curve.Closed($"0,-13! 4,-3 8,0! 4,3 0,13! -4,3 -8,0! -4,-3");
                    c.Fill(mark, _stone.Base.Mix(_stone.Shade, .5f));
                }, size);
            foreach (var side in new[] { -1, 1 })
            {
                c.Spot(10 + side * 27, -4, 29, 24, _stone.Base.Fade(face == 2 ? .3f : .62f), .2f);
                // What it did not cry.
                c.Stroke($"{10 + side * 29},10 {10 + side * 31},28 {10 + side * 25},50", 6, _stone.Base.Mix(Outline, .3f).Fade(.8f), .25f);
            }
            // Years have scratched it.
            foreach (var (x, y, length) in new[] { (-50f, -26f, 12f), (-44, -24, 7), (30, -48, 13), (37, -46, 8), (-34, 22, 9), (50, 18, 10) })
                c.Stroke($"{x},{y} {x + length * .6f},{y + length}", 2.4f, Hollow.Mix(Outline, .4f), .3f);
        });
        // Pain gets a thin scratch in place of the wide dark crack of the other faces.
        if (face == 2) c.Stroke($"4,-58 10,-47 0,-39 8,-27", 3, Hollow.Mix(Outline, .3f), .3f);
        else
            using (var crack = Curve.Poly(-30, -58, -17, -58, -25, -36, -12, -26, -26, -4, -23, -22, -34, -32)) c.Fill(crack, Outline);
        // The eyes stand 27 to each side of 10, not of 0, as the mask looks to the right.
        foreach (var side in new[] { -1, 1 }) Eye(c, 10 + side * 27, side, face, isBlinking);
        if (hasBeak) Beak(c, face == 1);
        else Mouth(c, face);
    }

    void Eye(SKCanvas c, float x, int side, int face, bool isBlinking)
    {
        // Blinking goes before every face. After the next two cases only 0, 1 and 3 are left.
        if (isBlinking)
        {
            using var shut = Curve.Open($"{x - 15},{-4 + side * 4}! {x + 14},{-4 - side * 4}!");
            c.Line(shut, Outline, 8);
            return;
        }
        if (face == 2)
        {
            // Its fire is squeezed together.
            using var socket = Curve.Oval(x + side * 2, -7, 23, 21);
            c.Fill(socket, Outline);
            using var squeezed = Curve.Open($"{x + side * 14},-19! {x - side * 9},-7! {x + side * 14},5!");
            c.Line(squeezed, _stone.Base, 11);
            c.Line(squeezed, _glow, 7);
            return;
        }
        if (face == Afraid)
        {
            // Its fire has shrunk to a spark, below which that of the hero is mirrored.
            using var wide = Curve.Oval(x, -6, 21, 23);
            c.Fill(wide, Outline);
            c.Inside(wide, () =>
            {
                using var flames = Curve.Closed("-17,8! -16,-6 -11,-16! -7,-5 -2,-13 1,-26! 6,-9 12,-17! 16,-6 17,8!");
                // Each flame is scaled about the height 14: the largest reaches up to -12, the
                // smallest to about 4.6. The socket cuts off what hangs out below.
                foreach (var (size, tone) in _mirrored) c.Move(x, 14, () => c.Fill(flames, tone), size);
            });
            c.Spot(x - 2, -5, 13, 13, _glow, .5f);
            c.Spot(x - 2, -5, 6.5f, 6.5f, Tone.White, .8f);
            c.Trace($"{x - side * 17},-38 {x + side * 19},-27", Outline, 6);
            return;
        }
        // Slanted towards the middle: it means it.
        using var eye = face == 3 ? Curve.Closed($"{x - 16},-2! {x},-22 {x + 16},-2! {x},-10")
            : Curve.Closed($"{x - side * 19},-2! {x + side * 18},-24! {x + side * 14},6 {x - side * 6},11");
        c.Line(eye, Outline, 3);
        c.Fill(eye, Outline);
        // A laughing eye stays a dark sickle; only 0 and 1 get the glow below.
        if (face == 3) return;
        c.Inside(eye, () =>
        {
            c.Spot(x + 1, -4, 17, 17, _stone.Base, .55f);
        });
    }

    void Mouth(SKCanvas c, int face)
    {
        // Nothing is painted here, because the sewn mouth from Jaw is a part of its own that can
        // stretch.
        if (face == 0) return;
        if (face == 2)
        {
            // The thread has torn.
            using var wail = Curve.Oval(13, 38, 17, 14);
            c.Fill(wail, Outline);
            c.Inside(wail, () => c.Spot(13, 50, 16, 10, _stone.Base, .3f));
            return;
        }
        if (face == Afraid)
        {
            using var chatter = Curve.Poly(-16, 34, -8, 25, 2, 32, 12, 24, 22, 31, 32, 22, 42, 30, 38, 44, 28, 37, 18, 46, 8, 39, -2, 47, -12, 41);
            c.Line(chatter, Outline, 5);
            c.Fill(chatter, Tone.White);
            c.Trace($"-14,37 -6,33! 4,39! 14,32! 24,38! 38,32", Outline, 3);
            return;
        }
        // Only 1 and 3 come this far: the shout and the laugh.
        using var mouth = face == 1 ? Curve.Closed($"-20,20! 12,24 44,14! 36,42 12,54 -10,44") : Curve.Closed($"-18,20! 12,25 42,15! 14,48");
        c.Fill(mouth, Outline);
        using var teeth = Curve.Poly(-20, 16, -10, 34, -2, 21, 8, 36, 15, 22, 25, 34, 31, 19, 39, 27, 46, 10);
        c.Inside(mouth, () => c.Fill(teeth, Tone.White));
    }

    void Beak(SKCanvas c, bool isOpen)
    {
        // The lower half goes first, so that the upper one covers its root. A closed beak shows no
        // lower half.
        if (isOpen)
        {
            using var lower = Curve.Closed($"14,32! 50,40 92,66! 54,68 18,54");
            c.Rim(lower, Outline, Line);
            c.Fill(lower, _stone.Shade, _stone.Line);
        }
        using var upper = Curve.Closed($"4,2! 40,-6 92,10 130,44! 90,34 40,40 8,34");
        c.Rim(upper, Outline, Line);
        c.Fill(upper, Tone.White, _glow, _stone.Base, _stone.Shade);
        using var ridge = Curve.Closed($"10,4! 44,0 92,14 126,42! 84,24 42,14");
        c.Fill(ridge, Tone.White.Fade(.75f));
        c.Trace($"36,14 48,18", Outline, 4);
    }
}
