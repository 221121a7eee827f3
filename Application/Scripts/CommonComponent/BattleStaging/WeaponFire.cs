using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Fire that climbs from a hero's hand to the end of the weapon, in units of the small figures.</summary>
public sealed class WeaponFire : WorldDrawn
{
    const int Tongues = 4;
    const float Length = 3.4f, Height = 5.8f, Half = 1.35f, Lean = .9f, Flicker = 8;

    /// <summary>How much lower it is at the tip than at the hand, from where it grows as one fire.</summary>
    const float Lower = .55f;

    /// <summary>So much of the weapon catches fire at a time.</summary>
    const float Front = .3f;

    /// <summary>Behind the weapon it becomes a ball: how many tongues point out of that, how far and how wide, how much farther upwards, and where it is
    /// along the weapon.</summary>
    const int Points = 13;
    const float Reach = 6.4f, Stout = 2.7f, Upwards = .4f, Midst = .6f;

    FlameMesh? _mesh;

    /// <summary>The way in which the weapon points.</summary>
    public Vector2 Way { get; set; } = Vector2.UnitX;

    /// <summary>The share of the weapon that burns; set by the motion.</summary>
    public float Climbed { get; set; }

    protected override void OnUpdate() => World.Touch();

    protected override void Draw(Pen pen)
    {
        if (Climbed <= 0) return;
        var mesh = FlameMesh.Of(Color, ref _mesh);
        var time = (float)(Clock.UnscaledTime % 600);
        for (var layer = 0; layer < FlameInk.Layers; layer++)
        {
            Ball(mesh, time, layer);
            for (var i = 0; i < Tongues; i++)
            {
                var along = i / (Tongues - 1f);
                var size = Math.Clamp((Climbed * (1 + Front) - along) / Front, 0, 1);
                var beat = time * Flicker + i * 2.1f;
                var height = Height * (1 - Lower * along) * (.8f + .2f * StrokeBrush.Chance(i + 5)) * (.85f + .15f * MathF.Sin(beat));
                if (size > 0) mesh.Tongue(Way * new Vector2(1, -1) * (Length * along), height * size, Half * (1 - Lower / 2 * along) * size, Lean, beat, layer);
            }
        }
        mesh.Draw(pen, Color.Alpha);
    }

    void Ball(FlameMesh mesh, float time, int layer)
    {
        var middle = Way * new Vector2(1, -1) * (Length * Midst);
        for (var i = 0; i < Points; i++)
        {
            var turn = (i + .4f * StrokeBrush.Chance(i + 11)) * MathF.Tau / Points;
            var beat = time * Flicker + i * 1.7f;
            var reach = Reach * Climbed * (1 + Upwards * MathF.Cos(turn)) * (.75f + .25f * StrokeBrush.Chance(i + 25)) * (.9f + .1f * MathF.Sin(beat));
            // its root lies beyond the middle, where all of them are one
            var way = new Vector2(MathF.Sin(turn), -MathF.Cos(turn));
            mesh.Tongue(middle - way * (reach * .2f), reach * 1.2f, Stout * Climbed, 0, beat, layer, turn: turn);
        }
    }

    protected override void OnDestroyed() => _mesh?.Dispose();
}
