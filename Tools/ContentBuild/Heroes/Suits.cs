/*
 * Holds the data that SuitPainter draws from. A Suit joins a hero with colours, two arms, ribbon
 * paths and the choice of skirt or trousers, and Suits defines three of them. Points share the
 * painter's units: negative x is left in the picture, and y grows downward.
 */
namespace Pelso.ContentBuild.Heroes;

enum HandKind { Fist, Open }

/// An arm by its joints (shoulder, elbow, wrist), the hand and the hand's angle (0 = fingers up).
sealed record SuitArm(string Joints, HandKind Hand, float Angle, bool Behind = false);

/// The transformed suit: a fitted suit, wing collar, crystal shoulders, long ribbons and a broken halo.
sealed record Suit(Hero Hero, string Stone, string Base, string Panel, string Color, string Glow, SuitArm Left, SuitArm Right, string[] Ribbons, bool Skirt, string TitleJa, string TitleLatin);

static class Suits
{
    /// <summary>
    /// The with expression makes a copy, so the hero in Cast keeps its own mood and pose.
    /// </summary>
    public static readonly Suit Rekka = new(Cast.Rekka with { Mood = new("", BrowAngle: 0.7f, BrowUp: -0.3f, MouthOpen: 0.5f, Smile: 1.3f, MouthWidth: 1.1f, Blush: 0.3f), Pose = new(0.7f, 5) },
        "#FF4D5E", "#FBFAFF", "#2B2350", "#F0384A", "#FFD08A",
        new("-84,226 -186,310 -212,176", HandKind.Fist, -4), new("84,226 152,346 214,440", HandKind.Open, 146, Behind: true),
        ["-30,160 -170,230 -250,380 -300,420 -330,560", "30,160 190,190 270,300 300,420 350,520"], Skirt: true, "紅蓮のビート", "CRIMSON BEAT");

    /// <summary>
    /// Neither arm is Behind, so both hands are drawn over the torso, just below the chest stone.
    /// </summary>
    public static readonly Suit Shion = new(Cast.Shion with { Mood = new("", EyeOpen: 0.92f, Smile: 0.8f, BrowUp: 0.2f, Blush: 0.5f), Pose = new(-0.5f, -4) },
        "#3D8BFF", "#FBFAFF", "#28386E", "#4A8CF0", "#B8F4FF",
        new("-84,226 -146,356 -66,342", HandKind.Open, 38), new("84,226 146,356 70,318", HandKind.Open, -24),
        ["-30,160 -180,240 -240,400 -320,470 -340,620", "30,160 180,240 240,400 320,460 350,610"], Skirt: true, "水鏡のレゾナンス", "MIRROR RESONANCE");

    /// <summary>
    /// Without a skirt SuitPainter adds tails and paints the legs a second time over the torso.
    /// </summary>
    public static readonly Suit Sorato = new(Cast.Sorato with { Mood = new("", BrowAngle: 0.35f, MouthOpen: 0.62f, Smile: 1.4f, MouthWidth: 1.15f, Blush: 0.4f), Pose = new(-0.7f, -5) },
        "#FFC531", "#2B2A52", "#F7F4FF", "#FF9A2E", "#FFF3A0",
        new("-100,228 -186,352 -92,450", HandKind.Fist, 120, Behind: true), new("100,228 184,300 196,150", HandKind.Open, 8),
        ["-30,160 -190,210 -260,340 -320,430 -410,480", "30,160 170,260 230,420 300,480 320,620"], Skirt: false, "暁のナビゲーター", "DAWN NAVIGATOR");

    /// <summary>
    /// Must stay below the suits: static fields are set in the order of the text, and placed higher
    /// it would hold nulls.
    /// </summary>
    public static readonly Suit[] All = [Rekka, Shion, Sorato];
}
