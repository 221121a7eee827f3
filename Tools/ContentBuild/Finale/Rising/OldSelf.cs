using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero in everyday clothes from head to knee, at the end of the call: what turns to light before the suit comes.</summary>
sealed class OldSelf(LookBook book)
{
    const int Width = 1334, Height = 750, Edge = 16;

    /// <summary>Pixels of the figure's parts per unit, which are enough at this size.</summary>
    const float Density = 1.1f;

    /// <summary>How much of the whole figure is seen, and how low the chin may be, up to which the light comes while one still sees the face.</summary>
    const float Seen = .72f, Chin = .4f;

    public byte[] Paint(CardLook card)
    {
        var call = $"t_e{(int)card.Colour:D3}{Motions.Forward}";
        var rig = Figure.Of(book, book.Hero(card.Hero), 1, Density);
        using var player = MotionSheet.Play(rig, call, rig.Clips.First(clip => clip.Name == call).Length);
        var (whole, head) = (player.Bounds, player.Place(rig.FindNode("head")));
        var scale = (Height - Edge) / (Seen * whole.Height);
        return Picture.Photo(Width, Height, c =>
        {
            c.Translate(Width / 2f - scale * head.X, MathF.Min(Edge - scale * whole.Top, Chin * Height - scale * head.Y));
            c.Scale(scale);
            player.Draw(c);
        });
    }
}
