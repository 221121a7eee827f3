using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>So near to us large pupils would look empty without what they mirror.</summary>
static class PupilLight
{
    /// <summary>Whoever a still is about: the colour of the eyes, and the middle of each pupil and half its width.</summary>
    public static readonly IReadOnlyDictionary<string, (string Colour, (float X, float Y, float Wide)[] Pupils)> Eyes =
        new Dictionary<string, (string, (float, float, float)[])>
    {
        ["Departure"] = ("7C8CFF", [(895, 342, 9), (998, 356, 12)]),
        ["Beside"] = ("FFA040", [(764, 257, 4), (825, 249.5f, 7)]),
        ["Seats"] = ("FF9840", [(404, 279.5f, 7.5f), (487.5f, 287, 7.5f)]),
        ["Standing"] = ("FF70B8", [(767, 328, 7.5f), (861, 314, 8.5f)]),
        ["Twice"] = ("68E878", [(1113, 291.5f, 4.5f), (1189, 286, 7)]),
        ["Polite"] = ("FF7838", [(607, 310, 8), (728, 314, 8)]),
        ["Doors"] = ("D880FF", [(231, 325, 8), (312, 339.5f, 7)]),
        ["Home"] = ("50D8F0", [(897, 328, 7), (969, 303.5f, 8)]),
        ["Week1"] = ("FFB038", [(803, 290, 8), (877, 299, 5)]),
        ["Week2"] = ("FF6838", [(520, 306, 8), (603, 311.5f, 6)]),
        ["Week4"] = ("60D890", [(887, 270, 7), (967, 241, 8)]),
        ["Week5"] = ("58E0F0", [(542, 279, 9), (617, 290, 8)]),
        ["Board"] = ("FFB030", [(608, 254, 7), (690.5f, 259, 7)]),
    };

    /// <summary>The windows that a lid would else hide.</summary>
    static readonly (string Still, float X, float Y, float Wide)[] _windows =
    [
        ("Departure", 984, 350, 6), ("Twice", 1181, 281, 4.5f), ("Twice", 1108, 284, 3), ("Beside", 481, 226, 2.6f), ("Beside", 545, 233, 2.6f),
    ];

    public static void Draw(SKCanvas c, string still)
    {
        if (!Eyes.TryGetValue(still, out var eyes)) return;
        foreach (var (x, y, wide) in eyes.Pupils) c.Spot(x, y + wide * 1.06f, wide * .8f, wide * .56f, Tone.Hex(eyes.Colour).Fade(.85f), .2f);
        foreach (var (_, x, y, wide) in _windows.Where(window => window.Still == still)) c.Spot(x, y, wide, wide * 1.2f, Tone.White, .8f);
    }

    /// <summary>The guide's are the largest.</summary>
    /// <param name="pupils">the middle of each, and half its width</param>
    public static void Draw(SKCanvas c, params (float X, float Y, float Wide)[] pupils)
    {
        foreach (var (x, y, wide) in pupils)
        {
            c.Spot(x + 1, y + 13, wide * .8f, 7, Tone.Hex("E070E8"), .3f);
            c.Spot(x - wide * .3f, y - 9, wide * .48f, 6, Tone.White, .8f);
        }
    }
}
