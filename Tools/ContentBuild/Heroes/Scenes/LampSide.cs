using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The plane of a bare face that is turned to a lamp at its side: temple, cheek and jaw, as far as no hair or hand lies on it.</summary>
static class LampSide
{
    /// <summary>How much of the face it takes, in units of the figure.</summary>
    const float Wide = 27;

    /// <param name="view">from the figure to the picture</param>
    /// <param name="toward">one unit towards the lamp</param>
    public static SKImage Of(Rig rig, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view, SKPoint toward)
    {
        var hair = rig.Parts.Index().LastOrDefault(static part => part.Item.Name.StartsWith("mouth", StringComparison.Ordinal)).Index + 1;
        return Picture.Draw(size.Width, size.Height, c =>
        {
            using var face = Plane(i => rig.Parts[i].Name == "face");
            using var cover = Plane(i => i >= hair);
            using var eyes = Plane(i => rig.Parts[i].Name is var name && new[] { "white", "iris", "gleam" }.Any(name.StartsWith));
            var scale = view.MapRadius(1);
            // a lamp above or below the face still shows one cheek
            var away = new SKPoint(MathF.Sign(toward.X) * -MathF.Max(.6f, MathF.Abs(toward.X)), -toward.Y * .6f).Unit();
            using var soft = SKImageFilter.CreateBlur(1.6f * scale, 1.6f * scale);
            using var outside = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = soft };
            using var covered = new SKPaint { BlendMode = SKBlendMode.DstOut };
            c.DrawImage(face, 0, 0, SKSamplingOptions.Default);
            c.DrawImage(face, away.Times(Wide * scale), SKSamplingOptions.Default, outside);
            c.DrawImage(cover, 0, 0, SKSamplingOptions.Default, covered);
            c.DrawImage(eyes, 0, 0, SKSamplingOptions.Default, covered);
        });

        SKImage Plane(Func<int, bool> shows)
        {
            using var player = pose(rig.Only(shows));
            return Picture.Draw(size.Width, size.Height, sheet =>
            {
                sheet.Concat(view);
                player.Draw(sheet);
            });
        }
    }
}
