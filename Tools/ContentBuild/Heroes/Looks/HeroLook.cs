using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

enum Team { Compass = 1, Pulse, Tuner, Prism, Lantern, Guide }

/// <summary>Small things that make a face unmistakable.</summary>
[Flags]
enum Mark
{
    None = 0, Glasses = 1, Plaster = 2, Freckles = 4, Mole = 8, Fang = 16, Beret = 32, Earring = 64, HairClip = 128,
    Headset = 256, Buns = 512, Ribbon = 1024, Moon = 2048,
}

/// <summary>How light lies on hair: a ring of splinters, long streaks, tips, or soft spots.</summary>
enum Shine { Ring, Silk, Tips, Soft }

/// <summary>One character's looks: a row of heroes.tsv with the hair that belongs to it.</summary>
/// <param name="Jaw">below 1 slimmer</param>
/// <param name="Long">moves chin and mouth down: older, more of a man</param>
/// <param name="Brow">thickness</param>
sealed record HeroLook(int Id, string Name, Team Team, Build Build, SKColor Skin, EyeLook Eyes, float Jaw, float Long, float Brow, SKColor BrowColor,
    Mark Marks, SKColor Accent, HairLook Hair)
{
    public static HeroLook Read(TextRow row, HairLook hair) => new(row.Int("Id"), row["Name"], row.Enum<Team>("Team"), Build.Of(row), row.Color("Skin"),
        new EyeLook(row.Color("EyeDark"), row.Color("EyeMid"), row.Color("EyeGlow"), row.Float("EyeWide", 1), row.Float("EyeTall", 1), row.Float("EyeTilt"), row.Float("Lash", 1)),
        row.Float("Jaw", 1), row.Float("Long"), row.Float("Brow", 1), row.Color("BrowColor"), row.Flags<Mark>("Marks"), row.Color("Accent"), hair);
}

/// <summary>The colours run from the dark top to the glowing foot of the iris.</summary>
/// <param name="Tilt">-1 gentle, 1 sharp</param>
sealed record EyeLook(SKColor Dark, SKColor Mid, SKColor Glow, float Wide, float Tall, float Tilt, float Lash);

enum HairLayer { Mass, Back, Side, Cap, Fringe, Top }

enum LockEnd { Plain, Spike, Blunt, Streak }

/// <summary>A lock from root to tip, or the outline of a whole mass of hair.</summary>
sealed record HairPart(HairLayer Layer, float Width, LockEnd End, string Line);

sealed record HairLook(SKColor Color, SKColor Tip, SKColor Streak, Shine Shine, IReadOnlyList<HairPart> Parts)
{
    public IEnumerable<HairPart> Of(HairLayer layer) => Parts.Where(p => p.Layer == layer);
}
