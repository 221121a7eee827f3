using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>A few uneven tongues of fire round the feet of a hero, in that one's colour and in units of the small figures.</summary>
public sealed class BattleFlames : WorldDrawn
{
    const int Flakes = 5;

    /// <summary>Half the width of the fire.</summary>
    const float Reach = 3;

    const float Flicker = 6.4f;

    /// <summary>Those behind the hero, and the low ones before the feet.</summary>
    static readonly Root[] _behind =
    [
        new(new(-3.2f, .1f), 5.6f, .8f, -.7f), new(new(-2.2f, .2f), 4.4f, .9f, -.3f), new(new(-1.2f, -.1f), 7.4f, 1.2f, 0),
        new(new(.4f, -.2f), 6.6f, 1.3f, .3f), new(new(1.7f, 0), 10.4f, 1.4f, .8f), new(new(2.5f, .1f), 7.2f, 1, 1), new(new(3.4f, .3f), 4.4f, .9f, 1.1f),
    ], _before =
    [
        new(new(-2.7f, .6f), 3, .85f, -.6f), new(new(-1.9f, .8f), 1.8f, .7f, -.1f), new(new(-.3f, 1), 1.5f, .7f, .2f),
        new(new(1.9f, .9f), 2, .75f, .2f), new(new(2.7f, .7f), 3.6f, .9f, .7f),
    ];

    [Field] bool _isBefore;

    FlameMesh? _mesh;

    protected override void OnUpdate() => World.Touch();

    protected override void Draw(Pen pen)
    {
        var mesh = FlameMesh.Of(Color, ref _mesh);
        var time = (float)(Clock.UnscaledTime % 600);
        for (var layer = 0; layer < FlameInk.Layers; layer++)
        {
            foreach (var (i, root) in (_isBefore ? _before : _behind).Index()) Rooted(mesh, i, root, time, layer);
            for (var i = 0; i < Flakes && layer < 2 && !_isBefore; i++) Loose(mesh, i, time, layer);
        }
        mesh.Draw(pen, Color.Alpha);
    }

    protected override void OnDestroyed() => _mesh?.Dispose();

    /// <param name="Lean">how far its tip is beside its root</param>
    readonly record struct Root(Vector2 At, float Height, float Half, float Lean);

    static void Rooted(FlameMesh mesh, int i, Root root, float time, int layer)
    {
        var beat = time * Flicker + i * 2.4f;
        mesh.Tongue(root.At, root.Height * (.86f + .14f * MathF.Sin(beat)), root.Half, root.Lean + .5f * MathF.Sin(beat * .6f), beat, layer);
    }

    /// <summary>Tears itself away, and burns out as it rises.</summary>
    static void Loose(FlameMesh mesh, int i, float time, int layer)
    {
        var life = (time * (1.1f + .5f * StrokeBrush.Chance(i + 40)) + StrokeBrush.Chance(i + 60)) % 1;
        var from = (StrokeBrush.Chance(i + 80) * 2 - 1) * Reach;
        var size = MathF.Sin(life * MathF.PI);
        mesh.Tongue(new(from * (1 - .3f * life), -4 - 6 * life), 2.1f * size, .26f * size, .5f * MathF.Sin(i), i * 1.7f + life * 3, layer, isLoose: true);
    }
}
