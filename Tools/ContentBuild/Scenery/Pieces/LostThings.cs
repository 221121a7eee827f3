/*
 * Holds a catalogue of small drawings and fills shelf boards with them. All maps a name to an
 * action that draws one thing on a Stage in a given colour, and Kinds holds the same actions as an
 * array so that they can be picked by number. Lost sets out a row of them with tags, and Filed a
 * row of plain boxes. Both take their chances from the stage's Dice, so the order of throws
 * decides how a shelf looks.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>What nobody came back for. Each thing stands on (0, 0) and is about 50 high.</summary>
static class LostThings
{
    /// <summary>
    /// The colour is only an offer: umbrellas, bear, guitar, goldfish, trombone and globe keep
    /// their own. Shapes stand on y 0 and rise into negative y, which lets Lost scale them without
    /// lifting them off the board.
    /// </summary>
    public static readonly Dictionary<string, Action<Stage, SKColor>> All = new()
    {
        ["umbrellas"] = (s, c) =>
        {
            for (var i = -1; i < 2; i++)
                s.Move(i * 7, -8, () =>
                {
                    // Adding 8 keeps the index from going negative: i of -1, 0 and 1 gives the
                    // colours 7, 0 and 1.
                    s.Part(Svg("M-4 0 L-5 -32 L0 -40 L5 -32 L4 0Z"), Hue.Candy[(i + 8) % 8], 1);
                    s.Stroke("M0 -40 V-46 q0 -6 6 -5", Hue.Oak, 2.4f);
                }, turn: i * 13);
            // The stand comes last and rises to -18, so it hides the tips, which end at -8.
            s.Panel(-15, -18, 30, 18, Hue.Steel, 2, 1.3f);
        },
        ["suitcase"] = (s, c) =>
        {
            // The case drawn next covers the handle below -36, leaving 6 of its height in view.
            s.Line(Round(Box(-8, -42, 16, 14), 4), Hue.Walnut, 3);
            s.Panel(-26, -36, 52, 36, c, 4, 1.4f);
            s.Rect(-17, -36, 4, 36, Hue.Brass);
            s.Rect(11, -36, 4, 36, Hue.Brass);
        },
        ["bear"] = (s, c) =>
        {
            var fur = Tone.Hex("E0A070");
            s.Part(Oval(0, -13, 14, 13), fur, 1.3f);
            s.Part(Disc(-10, -42, 6), fur, 1.3f);
            s.Part(Disc(10, -42, 6), fur, 1.3f);
            // The head follows the ears and covers their inner parts.
            s.Part(Disc(0, -33, 13), fur, 1.3f);
            s.Dot(-4.5f, -35, 1.7f, Tone.Night);
            s.Dot(4.5f, -35, 1.7f, Tone.Night);
            s.Fill(Oval(0, -29, 5, 4), Tone.Paper);
            s.Dot(0, -30, 1.7f, Tone.Night);
        },
        ["telephone"] = (s, c) =>
        {
            s.Part(Svg("M-18 0 L-13 -22 H13 L18 0Z"), c, 1.4f);
            s.Part(Svg("M-24 -22 Q-24 -34 0 -34 Q24 -34 24 -22 L13 -21 Q12 -27 0 -27 Q-12 -27 -13 -21Z"), c, 1.4f);
            s.Dot(0, -11, 7, Tone.Paper);
            s.Dot(0, -11, 3, c.Shade(2));
        },
        ["guitar"] = (s, c) => s.Move(0, 0, () =>
        {
            s.Panel(-2.5f, -52, 5, 30, Hue.Walnut, 1, 1.2f);
            s.Part(Svg("M0 -30 C-12 -30 -10 -20 -9 -18 C-20 -12 -14 0 0 0 C14 0 20 -12 9 -18 C10 -20 12 -30 0 -30Z"), Tone.Orange, 1.4f);
            s.Dot(0, -15, 4, Tone.Night);
        }, turn: 12),
        ["goldfish"] = (s, c) =>
        {
            s.Part(Disc(0, -18, 18), Tone.Hex("C9F0FF"), 1.4f, 0);
            // The water is a plain rectangle wider than the bowl; Inside trims it to the glass and
            // its top at -24 leaves air above.
            s.Inside(Disc(0, -18, 18), () => s.Rect(-20, -24, 40, 30, Tone.Hex("7FCBF4")));
            s.Fill(Svg("M-7 -15 Q2 -22 8 -15 L14 -20 V-9 L8 -13 Q1 -7 -7 -15Z"), Tone.Orange);
        },
        ["hat"] = (s, c) =>
        {
            s.Part(Svg("M-24 0 Q0 -6 24 0 L13 -5 Q14 -26 0 -26 Q-14 -26 -13 -5Z"), c, 1.4f);
            s.Fill(Svg("M-13 -6 Q0 -10 13 -6 V-11 Q0 -15 -13 -11Z"), Tone.Night);
        },
        ["boot"] = (s, c) => s.Part(Svg("M-12 0 V-40 H6 V-16 Q22 -15 22 0Z"), c, 1.4f),
        ["ball"] = (s, c) =>
        {
            s.Part(Disc(0, -16, 16), c, 1.4f);
            s.Stroke("M-16 -16 Q0 -8 16 -16 M0 -32 Q-9 -16 0 0", Tone.White, 3);
        },
        ["trombone"] = (s, c) =>
        {
            // The wider stroke beneath leaves a dark edge of 1.3 on each side of the brass one.
            s.Stroke("M-20 -8 H16 Q24 -8 24 -16 Q24 -24 16 -24 H-6", Hue.Brass.Edge(), 6);
            s.Stroke("M-20 -8 H16 Q24 -8 24 -16 Q24 -24 16 -24 H-6", Hue.Brass, 3.4f);
            s.Part(Svg("M-6 -26 L-26 -38 V-11 L-6 -22Z"), Hue.Brass, 1.3f);
        },
        ["globe"] = (s, c) =>
        {
            s.Panel(-11, -5, 22, 5, Hue.Walnut, 2, 1.2f);
            s.Stroke("M-14 -40 A20 20 0 1 0 16 -14 M0 -10 V-4", Hue.Brass, 3);
            s.Part(Disc(0, -27, 15), Tone.Hex("7FCBF4"), 1.3f);
            s.Fill(Svg("M-12 -32 Q-4 -40 2 -36 Q4 -28 -4 -28 Q-6 -22 -9 -24Z M4 -24 Q12 -28 13 -22 Q8 -14 4 -16Z"), Hue.Leaf);
        },
        ["cage"] = (s, c) =>
        {
            // The faded fill lets the wall behind show through the cage.
            s.Part(Svg("M-16 -6 V-28 Q-16 -44 0 -44 Q16 -44 16 -28 V-6Z"), Tone.Paper.Fade(.35f), 1.3f, 0);
            s.Stroke("M-8 -6 V-38 M0 -6 V-44 M8 -6 V-38 M0 -44 v-5", Hue.Brass, 2);
            s.Panel(-19, -7, 38, 7, c, 2, 1.3f);
        },
        ["radio"] = (s, c) =>
        {
            s.Stroke("M12 -28 L24 -50", Hue.Steel, 2);
            s.Panel(-24, -29, 48, 29, c, 5, 1.4f);
            s.Dot(-9, -14, 9, c.Shade(2));
            s.Dot(12, -18, 4, Tone.Paper);
            s.Rect(6, -9, 13, 3, Tone.Paper);
        },
        ["kite"] = (s, c) =>
        {
            s.Part(Poly(0, P(0, -50), P(17, -29), P(0, -5), P(-17, -29)), c, 1.3f);
            s.Stroke("M0 -50 V-5 M-17 -29 H17", Tone.White, 2);
            s.Stroke("M0 -5 q8 2 4 5", c.Shade(2), 2);
        },
        ["vase"] = (s, c) =>
        {
            s.Part(Svg("M-7 -42 H7 L5 -34 C20 -26 16 -4 9 0 H-9 C-16 -4 -20 -26 -5 -34Z"), c, 1.4f);
            s.Stroke("M-14 -18 q7 6 14 0 q7 -6 14 0", Tone.White, 3);
        },
    };

    /// <summary>
    /// Static fields are set in the order they are written, so this must stay below All, which
    /// would still be null otherwise. It is a copy: entries added to All later don't reach it.
    /// </summary>
    static readonly Action<Stage, SKColor>[] Kinds = [.. All.Values];

    /// <summary>Boxes for what is too small for a board of its own.</summary>
    public static void Filed(this Stage s, float x, float floor, float w, float h)
    {
        // Boxes are 37 wide and 3 apart. With x 0 and w 200 they start at 4, 44, 84 and 124; a
        // board of 40 or less stays empty.
        for (float at = x + 4; at < x + w - 36; at += 40)
        {
            s.Panel(at, floor - h * .7f, 37, h * .7f, Tone.Hex("D9C09A").Mix(Tone.Dusk, .1f + .14f * s.Dice.NextSingle()), 2, 1, 0);
            s.Panel(at + 11, floor - h * .46f, 15, 9, Tone.Paper, 1, .6f, 0);
        }
    }

    /// <summary>Fills one board of a shelf; every thing has its tag.</summary>
    public static void Lost(this Stage s, float x, float floor, float w, float h)
    {
        int next = s.Dice.Next(Kinds.Length);
        // Dim shapes behind the things, in three heights by turns, since a step of 56 shifts the
        // remainder by 2: at 3, 59 and 115 the factors are .62, .88 and .75.
        for (float at = x + 3; at < x + w - 30; at += 56)
            s.Rect(at + 24, floor - h * (.62f + (int)at % 3 * .13f), 27, h, Tone.Hex("6C7CA4"), 3);
        for (float at = x + 26; at < x + w - 16; at += 56)
        {
            // Moves on by 1 to 3 places, so neighbours differ as long as there are more than three
            // kinds. With 15 kinds, 13 and a throw of 2 lead to 1. The variable belongs to this
            // round, so the lambda keeps its own value while next moves on.
            int kind = next = (next + 1 + s.Dice.Next(3)) % Kinds.Length;
            var color = Hue.Any(s.Dice);
            // A board 26 high halves the thing; from 57.2 upwards the size stays at 1.1.
            s.Move(at, floor, () => Kinds[kind](s, color), Math.Min(1.1f, h / 52));
            // String and tag are drawn outside Move, so they keep their size however small the
            // thing is, and lie in front of it.
            s.Rect(at + 9, floor - 13, 1.2f, 5, Tone.White);
            s.Panel(at + 5, floor - 9, 10, 7, Tone.Hex("FFF3C0"), 1, .7f, 0);
        }
    }
}
