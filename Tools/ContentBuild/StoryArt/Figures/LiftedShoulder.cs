using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The shoulder of a raised arm goes on into it without a notch. In pixels of their stills.</summary>
static class LiftedShoulder
{
    public static void Flowered(SKCanvas c)
    {
        Fill(c, "908,464! 926,464 946,457 968,446 992,437 1018,434 1044,438 1072,446! "
            + "1072,450! 1040,456 1014,462 1000,472 990,483 980,493! 960,485 934,477 908,470!", "FAEDF6", "F4E4EE");
        // the flower that the notch had cut
        Fill(c, "942,493! 970,493! 971,512 971,532 968,541 956,538 948,524 942,508", "EAD7EB", "E5D3E7");
        c.Stroke($"973,486 969,470 967,458 968,447", 3, Tone.Hex("86549A"), .3f, .6f);
        c.Move(969, 499, () => Prints.Blossom(c, Tone.Hex("C85CDC")), 1, 12);
        c.Trace($"906,464! 926,464 946,457 968,446 992,437 1018,434 1044,438 1073,446.5!", Tone.Hex("5A2870"), 4.4f);
    }

    public static void Yellow(SKCanvas c)
    {
        Fill(c, "324,405! 342,414 366,420 390,421 412,421! 408,426 392,430 378,437 370,442! 356,432 340,421 326,410!", "FBF03C", "FBEF38");
        c.Trace($"324,404.5! 342,414 366,420 390,421 414,421!", Tone.Hex("8A3C1C"), 2.8f);
    }

    /// <summary>Light from the room behind lies on it.</summary>
    public static void Checked(SKCanvas c)
    {
        Fill(c, "510,480! 524,489 540,496 556,500 570,501! 566,505 556,507 547,510! 534,503 520,492!", "FCC07C", "FCC07C");
        c.Trace($"508,478.5! 524,489 540,496 556,500 572,501.5!", Tone.Hex("1E1840"), 2.4f);
    }

    static void Fill(SKCanvas c, string cloth, string left, string right)
    {
        using var shape = Curve.Closed(cloth);
        c.Fill(shape, new SKPoint(shape.Bounds.Left, 0), new SKPoint(shape.Bounds.Right, 0), Tone.Hex(left), Tone.Hex(right));
    }
}
