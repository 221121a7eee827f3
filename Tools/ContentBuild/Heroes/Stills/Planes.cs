using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws a figure plane by plane, each throwing its shadow on those behind: the head on the chest, a hand on the coat.</summary>
static class Planes
{
    /// <summary>The rearmost part of each plane but the first.</summary>
    static readonly string[] Firsts = ["armRimL", "weapon", "foreL", "earL", "weaponBefore", "foreLBefore"];

    static readonly SKColor Shadow = Tone.Hex("C4B2DE");

    /// <param name="view">from the figure to the picture</param>
    /// <param name="scale">pixels per unit of the figure</param>
    /// <param name="isBack">for a body that is seen from behind, before which long hair hangs</param>
    /// <param name="isHead">leaves out the body</param>
    public static SKImage Shoot(Rig rig, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view, float scale, bool isBack = false, bool isHead = false) =>
        Picture.Draw(size.Width, size.Height, c =>
    {
        var fall = new SKPoint(MathF.Round(4 * scale), MathF.Round(11 * scale));
        int[] cuts = [0, .. rig.Parts.Index().Where(part => Firsts.Contains(part.Item.Name)).Select(part => part.Index), rig.Parts.Count];
        var hair = isBack || isHead ? rig.Parts.Index().Where(part => IsHairBehind(part.Item.Name)).Select(part => part.Index).ToHashSet() : [];
        var planes = cuts.Zip(cuts.Skip(1)).Select(cut => (Func<int, bool>)(i => i >= cut.First && i < cut.Second && !hair.Contains(i))).ToList();
        if (hair.Count > 0) planes.Insert(Math.Max(0, cuts.Index().First(cut => rig.Parts[cut.Item].Name == "earL").Index), hair.Contains);
        if (isHead) planes = [hair.Contains, i => i >= rig.Parts.Index().First(part => part.Item.Name == "earL").Index && !IsArm(rig.Parts[i].Name)];
        using var darken = SKColorFilter.CreateColorMatrix([.. Row(Shadow.Red), .. Row(Shadow.Green), .. Row(Shadow.Blue), .. Row(255)]);
        using var shadow = new SKPaint { ColorFilter = darken, BlendMode = SKBlendMode.Modulate };
        foreach (var (plane, number) in planes.Select((plane, number) => (plane, number)))
        {
            using var player = pose(rig.Only(plane));
            using var sheetOfPlane = Picture.Draw(size.Width, size.Height, sheet =>
            {
                sheet.Concat(view);
                player.Draw(sheet);
            });
            if (number > 0) c.DrawImage(sheetOfPlane, fall, SKSamplingOptions.Default, shadow);
            c.DrawImage(sheetOfPlane, 0, 0, SKSamplingOptions.Default);
        }

        // white where the plane is clear, so that multiplying changes nothing there
        static float[] Row(byte channel) => [0, 0, 0, channel / 255f - 1, 1];
    });

    static bool IsArm(string part) => part.EndsWith("Before", StringComparison.Ordinal);

    static bool IsHairBehind(string part) => part == "mass" || part.StartsWith("back", StringComparison.Ordinal);
}
