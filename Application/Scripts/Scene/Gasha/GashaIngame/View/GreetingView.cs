using System.Numerics;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>Brings a hero who greets as near as the weapon allows: it may not end at the edge of the screen.</summary>
static class GreetingView
{
    /// <summary>When the hero has swung the weapon and stands.</summary>
    const float Landed = 1.1f;

    /// <summary>Where the hero's origin and one unit of the figure lie on the unmoved stage.</summary>
    const float Origin = -330, Unit = 1.16f;

    const float Middle = 130, Aside = 190, Eyes = 70, Top = 350, Nearest = 1.5f;

    public static void Frame(Transform stage, Rig rig)
    {
        using var player = new RigPlayer(rig) { Sways = false, Blinks = false };
        player.Play(0, "flourish", false);
        player.Advance(Landed);
        player.Solve(0);
        var (eyes, top) = (Height(player.Place(rig.FindNode("face")).Y), Height(player.Bounds.Top));
        var near = Math.Clamp((Top - Eyes) / (top - eyes), 1, Nearest);
        stage.LocalScale = new(near, near, 1);
        stage.LocalPosition = new(Aside - near * Middle, Math.Min(Eyes, Top - near * (top - eyes)) - near * eyes, 0);
    }

    static float Height(float down) => Origin - down * Unit;
}
