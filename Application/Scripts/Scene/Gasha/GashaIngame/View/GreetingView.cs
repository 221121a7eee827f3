using Pelso.Engine.Rigs;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>Brings a hero who greets as near as the weapon allows: it may not end at the edge of the screen.</summary>
static class GreetingView
{
    /// <summary>The hero swings the weapon, and at last stands.</summary>
    static readonly float[] Moments = [.3f, .35f, .45f];

    /// <summary>Where the hero's origin and one unit of the figure lie on the unmoved stage.</summary>
    const float Origin = -330, Unit = 1.16f;

    const float Middle = 130, Aside = 190, Eyes = 70, HighestEyes = 250, Top = 350, Nearest = 1.5f, Furthest = .9f;

    /// <summary>How far to the right the weapon may reach, and how far to the left the hero moves for it.</summary>
    const float Right = 560, Left = 20;

    public static void Frame(Transform stage, Rig rig)
    {
        using var player = new RigPlayer(rig) { Sways = false, Blinks = false };
        player.Play(0, "flourish", false);
        var (eyes, highest) = (0f, float.MinValue);
        foreach (var seconds in Moments)
        {
            player.Advance(seconds);
            player.Solve(0);
            highest = Math.Max(highest, eyes = Height(player.Place(rig.FindNode("face")).Y));
        }
        var top = Height(player.Bounds.Top);
        var reach = player.Place(rig.FindNode("tip")).X * Unit;
        var near = Math.Clamp(Math.Min((Top - Eyes) / (top - eyes), reach > 0 ? (Right - Left) / reach : Nearest), Furthest, Nearest);
        var at = Math.Min(Eyes, Math.Min(Top - near * (top - eyes), HighestEyes - near * (highest - eyes)));
        stage.LocalScale = new(near, near, 1);
        stage.LocalPosition = new(Math.Min(Aside, Right - near * reach) - near * Middle, at - near * eyes, 0);
    }

    static float Height(float down) => Origin - down * Unit;
}
