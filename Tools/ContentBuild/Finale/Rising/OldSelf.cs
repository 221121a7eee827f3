using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero in everyday clothes from head to knee, at the end of the call: what turns to light before the suit comes.</summary>
sealed class OldSelf(Studio studio)
{
    const int Width = 1334, Height = 750, Edge = 16;

    /// <summary>So many times larger it is drawn at first, else its lines would break up.</summary>
    const int Finer = 2;

    /// <summary>How much of the whole figure is seen, and how low the chin may be, up to which the light comes while one still sees the face.</summary>
    const float Seen = .72f, Chin = .4f;

    public byte[] Paint(CardLook card)
    {
        var call = $"t_e{(int)card.Colour:D3}{Motions.Forward}";
        var rig = studio.Dressed(card.Hero, 1);
        using var player = MotionSheet.Play(rig, call, rig.Clips.First(clip => clip.Name == call).Length);
        var (whole, head) = (player.Bounds, player.Place(rig.FindNode("head")));
        var scale = (Height - Edge) / (Seen * whole.Height);
        using var large = Picture.Draw(Width * Finer, Height * Finer, c =>
        {
            c.Scale(Finer);
            c.Translate(Width / 2f - scale * head.X, MathF.Min(Edge - scale * whole.Top, Chin * Height - scale * head.Y));
            c.Scale(scale);
            player.Draw(c);
        });
        return Picture.Photo(Width, Height,
            c => c.DrawImage(large, SKRect.Create(Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }
}
