using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws a figure plane by plane, each throwing its shadow on those behind: the head on the chest, a hand on the coat.</summary>
static class Planes
{
    /// <summary>The rearmost part of each plane but the first.</summary>
    static readonly string[] Firsts = ["armRimL", "weapon", "foreL", "earL", "weaponBefore", "foreLBefore"];

    /// <summary>The same for a weapon that is held behind the body.</summary>
    static readonly string[] _behind = ["weaponBehind", "foreLBehind"];

    static readonly SKColor Shadow = Tone.Hex("C4B2DE");

    /// <param name="view">from the figure to the picture</param>
    /// <param name="scale">pixels per unit of the figure</param>
    public static SKImage Shoot(Rig rig, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view, float scale) => Picture.Draw(size.Width, size.Height, c =>
    {
        foreach (var (plane, first) in Take(rig, pose, size, _ => view))
            using (plane)
            {
                if (first != null) Throw(c, plane, scale);
                c.DrawImage(plane, 0, 0, SKSamplingOptions.Default);
            }
    });

    /// <summary>The planes from the rearmost on, each with the name of its rearmost part; the first has none.</summary>
    /// <param name="view">from a plane to the picture, by that name</param>
    /// <param name="armed">the weapon is a plane of its own also behind the body</param>
    public static IEnumerable<(SKImage Plane, string? First)> Take(Rig rig, Func<Rig, RigPlayer> pose, SKSizeI size, Func<string?, SKMatrix> view,
        bool armed = false)
    {
        string[] firsts = armed ? [.. Firsts, .. _behind] : Firsts;
        int[] cuts = [0, .. rig.Parts.Index().Where(part => firsts.Contains(part.Item.Name)).Select(part => part.Index), rig.Parts.Count];
        foreach (var (from, to) in cuts.Zip(cuts.Skip(1)))
        {
            var first = from > 0 ? rig.Parts[from].Name : null;
            using var player = pose(rig.Only(i => i >= from && i < to));
            yield return (Picture.Draw(size.Width, size.Height, sheet =>
            {
                sheet.Concat(view(first));
                player.Draw(sheet);
            }), first);
        }
    }

    /// <summary>The shadow of a plane on all that is painted already.</summary>
    public static void Throw(SKCanvas c, SKImage plane, float scale)
    {
        // white where the plane is clear, so that multiplying changes nothing there
        using var darken = SKColorFilter.CreateColorMatrix([.. Row(Shadow.Red), .. Row(Shadow.Green), .. Row(Shadow.Blue), .. Row(255)]);
        using var shadow = new SKPaint { ColorFilter = darken, BlendMode = SKBlendMode.Modulate };
        c.DrawImage(plane, new SKPoint(MathF.Round(4 * scale), MathF.Round(11 * scale)), SKSamplingOptions.Default, shadow);

        static float[] Row(byte channel) => [0, 0, 0, channel / 255f - 1, 1];
    }
}
