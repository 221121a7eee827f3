using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero in the air twice, side by side in one pose: in everyday clothes, and in the suit that takes their place from the feet up.</summary>
sealed class Becoming(Studio studio)
{
    public const string Pose = "become", Face = "assured";

    /// <summary>Of the picture of each; wings and capes need more room.</summary>
    static readonly int[] _widths = [534, 800];
    const int Height = 750, Edge = 14, Soft = 70;

    /// <summary>How much of the figure's height one sees, from the raised hand down.</summary>
    const float Seen = .79f;

    /// <summary>As <see cref="CardPainter.Seen"/> has it: we look up.</summary>
    const float Camera = -.17f;

    /// <summary>Of the hair and the cloth, in the light that rises.</summary>
    const float Wind = .35f;

    public byte[] Paint(int hero)
    {
        using var before = studio.Pose(hero, 1, Pose, Face, Wind);
        using var after = studio.Pose(hero, Suit.Number, Pose, Face, Wind);
        var (bounds, left) = (before.Bounds, 0);
        var seen = SKMatrix.CreateTranslation(-bounds.MidX, -bounds.Top).PostConcat(CardPainter.Seen(default, Camera));
        var scale = (Height - Edge) / (seen.MapPoint(bounds.MidX, bounds.Bottom).Y * Seen);
        var view = seen.PostConcat(SKMatrix.CreateScale(scale, scale));
        return Picture.Photo(_widths.Sum(), Height, c =>
        {
            foreach (var (player, width) in new[] { before, after }.Zip(_widths))
            {
                c.Save();
                c.ClipRect(SKRect.Create(left, 0, width, Height));
                c.Concat(view.PostConcat(SKMatrix.CreateTranslation(left + width / 2f, Edge)));
                player.Draw(c);
                c.Restore();
                left += width;
            }
            // a moon or a wave is wider still
            foreach (var edge in new[] { _widths[0], left })
            {
                var inside = new SKPoint(edge == left ? edge - Soft : edge + Soft, 0);
                c.Save();
                c.ClipRect(SKRect.Create(MathF.Min(edge, inside.X), 0, Soft, Height));
                c.Wash(SKBlendMode.DstIn, new SKPoint(edge, 0), inside, Tone.White.Fade(0), Tone.White);
                c.Restore();
            }
        });
    }
}
