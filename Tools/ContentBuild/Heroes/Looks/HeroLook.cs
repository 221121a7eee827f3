using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

enum Team { Compass = 1, Pulse, Tuner, Prism, Lantern, Guide }

/// <summary>Small things that make a face unmistakable.</summary>
[Flags]
enum Mark
{
    None = 0, Glasses = 1, Plaster = 2, Freckles = 4, Mole = 8, Fang = 16, Beret = 32, Earring = 64, HairClip = 128,
    Headset = 256, Buns = 512, Ribbon = 1024, Moon = 2048, Lips = 4096, Rose = 8192, Beard = 16384, Gap = 32768, Heart = 65536, TearMole = 131072,
    Sheep = 262144, Pencil = 524288, Scar = 1048576, Hoop = 2097152,
}

/// <summary>How light lies on hair: a ring of splinters, long streaks, tips, soft spots, a smooth band, or two streaks on a lock.</summary>
enum Shine { Ring, Silk, Tips, Soft, Band, Twin }

enum FaceKind { Round, Apple, Heart, Oval, Soft, Broad, Slender, Angular, Keen, Long, Noble, Square }

enum EyeKind { Round, Almond, Drooping, Cat, Swan, Alert, Straight, Sharp, Sleepy }

/// <summary>How the upper lash runs out.</summary>
enum WingKind { Short, Flick, Long, Low, Fan }

/// <summary>The lights in an eye.</summary>
enum GleamKind { Oval, Drop, Twin, Bar, Ring, Spark, Diamond, Heart, Half }

/// <summary>What shines at the foot of an iris.</summary>
enum IrisKind { Bowl, Rays, Flame, Moon, Star }

enum BrowKind { Arch, Straight, Sharp, Soft, Short, High, Cocked, Heavy }

/// <summary>One character's looks: a row of heroes.tsv with the hair that belongs to it.</summary>
/// <param name="Jaw">below 1 slimmer</param>
/// <param name="Long">moves chin and mouth down: older, more of a man</param>
/// <param name="Crown">below 1 the head is lower above the eyes</param>
/// <param name="Brow">thickness</param>
/// <param name="Source">all that the sheets say, to tell whether a picture is out of date</param>
sealed record HeroLook(int Id, string Name, Team Team, Build Build, SKColor Skin, FaceKind Face, EyeLook Eyes, float Jaw, float Long, float Crown, float Brow,
    BrowKind Brows, SKColor BrowColor, RestingMouth Mouth, LaughKind Laugh, NoseKind Nose, Mark Marks, SKColor Accent, HairLook Hair, string Source)
{
    /// <summary>Who leads through the game is in its pictures, but is no card.</summary>
    public bool IsGuide => Team == Team.Guide;

    /// <summary>The light that falls on the edge of the hair while no suit glows.</summary>
    public SKColor Rim => IsGuide ? Hair.Color.Mix(Tone.White, .3f).Fade(.3f) : Team.Color().Mix(Tone.White, .62f);

    /// <summary>For the strong light of a scene, which would turn fair skin to chalk.</summary>
    public HeroLook InScene()
    {
        Skin.ToHsl(out _, out _, out var fair);
        return this with { Skin = Skin.Times(Tone.White.Mix(Tone.Hex("FFEFEE"), Math.Clamp((fair - 70) / 20, 0, 1))) };
    }

    /// <summary>For a pose in which a sleeve would look blown up, or an arm like a stick.</summary>
    /// <param name="thick">beside their own</param>
    public HeroLook WithArms(float thick) => this with { Build = Build with { Arm = Build.Arm * thick } };

    /// <summary>For a pose in which legs would look like sticks.</summary>
    /// <param name="thick">beside their own</param>
    public HeroLook WithLegs(float thick) => this with { Build = Build with { Leg = Build.Leg * thick } };

    /// <param name="wide">beside their own</param>
    public HeroLook WithShoulders(float wide) => this with { Build = Build with { Shoulder = Build.Shoulder * wide } };

    /// <summary>As somebody of the town, who has a hero's face but other hair.</summary>
    public HeroLook Dyed(SKColor hair) => this with
    {
        Hair = Hair with { Color = hair, Tip = hair.Mix(Tone.White, .14f), Streak = hair, Dye = null },
        BrowColor = hair.Mix(Tone.Ink, .35f), Marks = Mark.None, Team = Team.Guide,
    };

    public static HeroLook Read(TextRow row, string source, Build build, IReadOnlyList<HairPart> hair) =>
        new(row.Int("id"), row["name"], row.Word<Team>("team"), build, row.Color("skin"), row.Word<FaceKind>("face"),
        new EyeLook(row.Word<EyeKind>("eyes"), row.Color("eyeDark"), row.Color("eyeMid"), row.Color("eyeGlow"), row.Float("eyeWide", 1),
            row.Float("eyeTall", 1), row.Float("eyeTilt"), row.Float("eyeApart"), row.Float("lash", 1), row.Float("lids", 1),
            row.Word<WingKind>("wing"), row.Word<GleamKind>("gleam"), row.Word<IrisKind>("iris")),
        row.Float("jaw", 1), row.Float("long"), row.Float("crown", 1), row.Float("brow", 1), row.Word<BrowKind>("brows"), row.Color("browColor"),
        row.Word<RestingMouth>("mouth"), row.Word<LaughKind>("laugh"), row.Word<NoseKind>("nose"), row.Flags<Mark>("marks"),
        row.Color("accent"),
        new HairLook(row.Color("hair"), row.Color("tip"), row.ColorOrNone("streak") ?? row.Color("tip"), row.Word<Shine>("shine"), hair)
        {
            Dye = row.ColorOrNone("dye"),
        },
        $"{source}{build}" + string.Join('\n', hair));
}

/// <summary>The colours run from the dark top to the glowing foot of the iris.</summary>
/// <param name="Tilt">lifts the outer corner, below 0 the inner one</param>
/// <param name="Lids">how far the eyes of this hero are open at rest</param>
sealed record EyeLook(EyeKind Kind, SKColor Dark, SKColor Mid, SKColor Glow, float Wide, float Tall, float Tilt, float Apart, float Lash, float Lids,
    WingKind Wing, GleamKind Gleam, IrisKind Iris)
{
    /// <summary>The colour of lashes.</summary>
    public SKColor Ink => Dark.Mix(Tone.Ink, .52f);
}

enum HairLayer { Mass, Back, Tie, Side, Shaven, Cap, Fringe, Top, Furrow }

enum LockEnd { Plain, Soft, Spike, Blunt, Curl, Streak }

/// <summary>A lock from root to tip, or the outline of a whole mass of hair.</summary>
sealed record HairPart(HairLayer Layer, float Width, LockEnd End, string Line)
{
    /// <summary>Falls over what is worn on the head.</summary>
    public bool IsOver { get; init; }

    /// <summary>Dyed at its tip, though it lies on the forehead.</summary>
    public bool IsDipped { get; init; }

    /// <summary>Runs out in the full colour of the tips, without shade.</summary>
    public bool IsLeading { get; init; }

    public static HairPart Read(TextRow row)
    {
        try
        {
            Curve.Points(row["line"]);
        }
        catch (FormatException wrong)
        {
            throw row.Wrong(wrong.Message);
        }
        var (isOver, isDipped, isLeading) = (row["layer"] == "over", row["layer"] == "dipped", row["layer"] == "leading");
        var layer = isOver || isLeading ? HairLayer.Top : isDipped ? HairLayer.Fringe : row.Word<HairLayer>("layer");
        return new HairPart(layer, row.Float("width"), row.WordOr("end", LockEnd.Plain), row["line"])
        {
            IsOver = isOver, IsDipped = isDipped, IsLeading = isLeading,
        };
    }
}

sealed record HairLook(SKColor Color, SKColor Tip, SKColor Streak, Shine Shine, IReadOnlyList<HairPart> Parts)
{
    /// <summary>The colour of its ends.</summary>
    public SKColor? Dye { get; init; }

    /// <summary>Whether it rises from the crown in spikes.</summary>
    public bool Stands => Of(HairLayer.Top).Any(p => p.End == LockEnd.Spike);

    /// <summary>Whether it is long only on the crown.</summary>
    public bool IsShaven => Of(HairLayer.Shaven).Any();

    /// <summary>Whether it falls from a whorl, and not in curls.</summary>
    public bool IsSmooth => !Stands && Of(HairLayer.Fringe).Any() && !Of(HairLayer.Fringe).Any(static p => p.End == LockEnd.Curl);

    public IEnumerable<HairPart> Of(HairLayer layer) => Parts.Where(p => p.Layer == layer);

    public HairLook Each(Func<HairPart, HairPart> change) => this with { Parts = [.. Parts.Select(change)] };
}
