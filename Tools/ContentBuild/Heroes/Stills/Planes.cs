using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws a figure plane by plane, each throwing its shadow on those behind: the head on the chest, a hand on the coat.</summary>
static class Planes
{
    /// <summary>The rearmost part of each plane but the first.</summary>
    static readonly string[] Firsts = ["armRimL", "weapon", "foreL", "earL", "weaponBefore", "foreLBefore"];

    static readonly SKColor Shadow = Tone.Hex("BCB4D2"), OfHead = Tone.Hex("C2A4CC"), Fallen = Tone.Hex("E8B4C0");

    /// <summary>How far hair throws its shadow on a face that is upright, in units of the figure: over the one that is drawn there.</summary>
    public static readonly SKPoint FromHair = new(5, 14);

    /// <param name="view">from the figure to the picture</param>
    /// <param name="scale">pixels per unit of the figure</param>
    /// <param name="isHead">leaves out the body</param>
    /// <param name="aside">to which side shadows fall: 1 is the right</param>
    /// <param name="arms">upper arms that are one with what grows out of them, and so take no shadow from it</param>
    /// <param name="light">draws each plane in the light of the scene; the last arguments say whether it is the head or an arm</param>
    public static SKImage Shoot(Rig rig, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view, float scale, bool isHead = false,
        int aside = 1, SKImage? arms = null, Action<SKCanvas, SKImage, bool, bool>? light = null) =>
        Picture.Draw(size.Width, size.Height, c =>
    {
        int[] cuts = [0, .. rig.Parts.Index().Where(part => Firsts.Contains(part.Item.Name)).Select(part => part.Index), rig.Parts.Count];
        var planes = cuts.Zip(cuts.Skip(1)).Select(cut => (Func<int, bool>)(i => i >= cut.First && i < cut.Second)).ToList();
        bool[] heads = [.. cuts.SkipLast(1).Select(cut => cut < rig.Parts.Count && rig.Parts[cut].Name == "earL")];
        if (isHead)
        {
            planes = [i => IsHairBehind(rig.Parts[i].Name), i => !IsHairBehind(rig.Parts[i].Name) && IsHead(rig, i)];
            heads = [false, true];
        }
        foreach (var (plane, number) in planes.Select((plane, number) => (plane, number)))
        {
            using var player = pose(rig.Only(plane));
            using var sheet = heads[number] ? Studio.Shoot(player, size, view) : Draw(player, size, view);
            if (number > 0)
            {
                var by = new SKPoint(4 * aside, 11).Times((heads[number] ? 3 : 1) * scale);
                using var free = arms == null || heads[number] ? null : Beside(sheet, arms, by);
                Throw(c, free ?? sheet, heads[number] ? OfHead : Shadow, by);
            }
            if (light == null) c.DrawImage(sheet, 0, 0, SKSamplingOptions.Default);
            else light(c, sheet, heads[number], number > 0 && !heads[number]);
        }
    });

    /// <summary>What of a plane throws its shadow beside the upper arms.</summary>
    static SKImage Beside(SKImage plane, SKImage arms, SKPoint by) => Picture.Draw(plane.Width, plane.Height, c =>
    {
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut };
        c.DrawImage(plane, 0, 0, SKSamplingOptions.Default);
        c.DrawImage(arms, by.Times(-1), SKSamplingOptions.Default, cut);
    });

    /// <summary>The upper arms, for the light on what grows out of them. One whose elbow is much bent lies behind its forearm,
    /// if no sleeve joins them.</summary>
    public static SKImage UpperArms(Rig rig, RigPlayer whole, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view, bool isJoined)
    {
        const int bent = 75;
        return Draw(rig.Only(i => rig.Parts[i].Name is var part && IsUpperArm(part)
            && (isJoined || MathF.Abs(whole[rig.FindParameter("Fore" + part[^1])]) < bent)), pose, size, view);
    }

    public static bool IsUpperArm(string part) => part is "armL" or "armR" or "elbowRimL" or "elbowRimR";

    /// <summary>The shadow of a plane on all that is painted already.</summary>
    public static void Throw(SKCanvas c, SKImage plane, float scale) => Throw(c, plane, Shadow, new SKPoint(4, 11).Times(scale));

    static void Throw(SKCanvas c, SKImage plane, SKColor color, SKPoint far)
    {
        // white where the plane is clear, so that multiplying changes nothing there
        using var darken = SKColorFilter.CreateColorMatrix([.. Row(color.Red), .. Row(color.Green), .. Row(color.Blue), .. Row(255)]);
        using var shadow = new SKPaint { ColorFilter = darken, BlendMode = SKBlendMode.Modulate };
        var (left, top, right, bottom) = Ink.Painted(plane);
        var by = new SKPoint(MathF.Round(far.X), MathF.Round(far.Y));
        c.DrawImage(plane, new SKRect(left, top, right, bottom), SKRect.Create(by + new SKPoint(left, top), new(right - left, bottom - top)),
            SKSamplingOptions.Default, shadow);

        static float[] Row(byte channel) => [0, 0, 0, channel / 255f - 1, 1];
    }

    /// <summary>The crisp shadow of the hair on the face of a figure that is painted already.</summary>
    /// <param name="up">from the face to the crown</param>
    public static void ShadeFace(SKCanvas c, Rig rig, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view, SKPoint up, float scale)
    {
        var by = (new SKPoint(-up.Y, up.X).Times(FromHair.X) - up.Times(FromHair.Y)).Times(scale);
        var firstHair = rig.Parts.Index().Last(part => part.Item.Name.StartsWith("mouth", StringComparison.Ordinal)).Index + 1;
        using var face = Draw(rig.Only(i => rig.Parts[i].Name == "face"), pose, size, view);
        using var fringe = Draw(rig.Only(i => i >= firstHair && StatueHead.IsHair(rig.Parts[i].Name)), pose, size, view);
        using var before = Draw(rig.Only(i => i >= firstHair || EyeParts.Looks(rig.Parts[i].Name)), pose, size, view);
        c.Layer(SKBlendMode.Multiply, () =>
        {
            Join(c, fringe, by, Fallen, 5 * scale);
            Flat(face, default, SKBlendMode.DstIn);
            Flat(before, default, SKBlendMode.DstOut);
        });

        void Flat(SKImage plane, SKPoint at, SKBlendMode mode)
        {
            using var tint = SKColorFilter.CreateBlendMode(Fallen, SKBlendMode.SrcIn);
            using var paint = new SKPaint { ColorFilter = tint, BlendMode = mode };
            c.DrawImage(plane, at, SKSamplingOptions.Default, paint);
        }
    }

    /// <summary>Locks throw one shadow, not one each: it fills the gaps between them, but ends in their points.</summary>
    /// <param name="gap">as wide as those that it fills</param>
    public static void Join(SKCanvas c, SKImage locks, SKPoint by, SKColor color, float gap)
    {
        const float steep = 14, edge = .42f;
        using var tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var each = new SKPaint { ColorFilter = tint };
        c.DrawImage(locks, by, SKSamplingOptions.Default, each);
        using var soft = SKImageFilter.CreateBlur(gap, gap);
        using var crisp = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, color.Red / 255f, 0, 0, 0, 0, color.Green / 255f, 0, 0, 0, 0, color.Blue / 255f,
            0, 0, 0, steep, -steep * edge]);
        using var shape = SKImageFilter.CreateColorFilter(crisp, soft);
        using var all = new SKPaint { ImageFilter = shape };
        c.DrawImage(locks, by, SKSamplingOptions.Default, all);
    }

    static SKImage Draw(Rig plane, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view)
    {
        using var player = pose(plane);
        return Draw(player, size, view);
    }

    static SKImage Draw(RigPlayer player, SKSizeI size, SKMatrix view) => Picture.Draw(size.Width, size.Height, sheet =>
    {
        sheet.Concat(view);
        player.Draw(sheet);
    });

    /// <summary>The same for a picture whose lamp shades the face.</summary>
    public static Rig Unshaded(this Rig rig) => rig.Only(i => rig.Parts[i].Name != FaceParts.Side);

    /// <summary>Whether a part belongs to the head, hair and hat included.</summary>
    public static bool IsHead(Rig rig, int part) => IsHairBehind(rig.Parts[part].Name)
        || part >= rig.Parts.Index().First(other => other.Item.Name == "earL").Index && !IsArm(rig.Parts[part].Name);

    /// <summary>Hair, scarves and whatever else lags behind the body.</summary>
    public static bool Hangs(Rig rig, int part)
    {
        return rig.Parts[part].Points.Count(point => Lags(point.A) || Lags(point.B)) * 2 > rig.Parts[part].Points.Length;

        bool Lags(int node)
        {
            for (; node >= 0; node = rig.Nodes[node].Parent)
                if (rig.Nodes[node].Spring != null) return true;
            return false;
        }
    }

    static bool IsArm(string part) => part.EndsWith("Before", StringComparison.Ordinal);

    public static bool IsHairBehind(string part) => part == "mass" || part.StartsWith("back", StringComparison.Ordinal);
}
