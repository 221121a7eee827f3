using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>A few uneven tongues of fire round the feet of a hero, in that one's colour and in units of the small figures.</summary>
public sealed class BattleFlames : WorldDrawn
{
    const int Flakes = 5, Steps = 16;

    /// <summary>Half the width of the fire.</summary>
    const float Reach = 3;

    const float Flicker = 6.4f, Belly = .28f;

    /// <summary>Those behind the hero, and the low ones before the feet.</summary>
    static readonly Root[] _behind =
    [
        new(new(-2.2f, .2f), 4.4f, .9f, -.3f), new(new(-1.2f, -.1f), 7.4f, 1.2f, 0), new(new(.4f, -.2f), 6.6f, 1.3f, .3f),
        new(new(1.7f, 0), 10.4f, 1.4f, .8f), new(new(3.1f, .3f), 4.4f, .9f, 1.1f),
    ], _before = [new(new(-2.3f, .7f), 2.7f, .8f, -.5f), new(new(-.3f, 1), 1.7f, .75f, .2f), new(new(2.1f, .8f), 3.4f, .85f, .6f)];

    /// <summary>How high and how wide the hotter fire inside a tongue is, as shares of that.</summary>
    static readonly (float High, float Wide)[] _layers = [(1, 1), (.66f, .66f), (.4f, .36f)];

    [Field] bool _isBefore;

    readonly List<SKPoint> _places = [], _texture = [];
    readonly List<ushort> _triangles = [];
    SKShader? _ink;
    SKColor _inked;

    protected override void OnUpdate() => World.Touch();

    protected override void Draw(Pen pen)
    {
        if (_ink == null || _inked != Color.WithAlpha(255))
        {
            _ink?.Dispose();
            _ink = FlameInk.Of(_inked = Color.WithAlpha(255));
        }
        _places.Clear();
        _texture.Clear();
        _triangles.Clear();
        var time = (float)(Clock.UnscaledTime % 600);
        for (var layer = 0; layer < _layers.Length; layer++)
        {
            foreach (var (i, root) in (_isBefore ? _before : _behind).Index()) Rooted(i, root, time, layer);
            for (var i = 0; i < Flakes && layer < 2 && !_isBefore; i++) Loose(i, time, layer);
        }
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. _places], [.. _texture], null, [.. _triangles]);
        var paint = pen.Fresh(SKColors.White.WithAlpha(Color.Alpha));
        (paint.Shader, paint.IsAntialias) = (_ink, false);
        pen.Canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
    }

    protected override void OnDestroyed() => _ink?.Dispose();

    /// <param name="Lean">how far its tip is beside its root</param>
    readonly record struct Root(Vector2 At, float Height, float Half, float Lean);

    void Rooted(int i, Root root, float time, int layer)
    {
        var beat = time * Flicker + i * 2.4f;
        Tongue(root.At, root.Height * (.86f + .14f * MathF.Sin(beat)), root.Half, root.Lean + .5f * MathF.Sin(beat * .6f), beat, layer);
    }

    /// <summary>Tears itself away, and burns out as it rises.</summary>
    void Loose(int i, float time, int layer)
    {
        var life = (time * (1.1f + .5f * StrokeBrush.Chance(i + 40)) + StrokeBrush.Chance(i + 60)) % 1;
        var from = (StrokeBrush.Chance(i + 80) * 2 - 1) * Reach;
        var size = MathF.Sin(life * MathF.PI);
        Tongue(new(from * (1 - .3f * life), -4 - 6 * life), 2.1f * size, .26f * size, .5f * MathF.Sin(i), i * 1.7f + life * 3, layer, isLoose: true);
    }

    void Tongue(Vector2 root, float height, float half, float lean, float beat, int layer, bool isLoose = false)
    {
        var (high, wide) = _layers[layer];
        var row = layer * FlameInk.Row;
        for (var step = 0; step <= Steps; step++)
        {
            var up = step / (float)Steps;
            var breadth = half * wide * (isLoose ? MathF.Sin(up * MathF.PI)
                : up < Belly ? .7f + .3f * MathF.Sin(up / Belly * MathF.PI / 2) : MathF.Pow(1 - (up - Belly) / (1 - Belly), 1.3f));
            var rise = up * high;
            var middle = root + new Vector2(lean * rise * rise + height * .15f * rise * MathF.Sin(beat - rise * 5), -height * rise);
            var first = (ushort)_places.Count;
            _places.AddRange([new(middle.X - breadth, middle.Y), new(middle.X + breadth, middle.Y)]);
            _texture.AddRange([new(up * FlameInk.Length, row + 1), new(up * FlameInk.Length, row + FlameInk.Row - 1)]);
            if (step > 0) _triangles.AddRange([(ushort)(first - 2), (ushort)(first - 1), first, (ushort)(first - 1), first, (ushort)(first + 1)]);
        }
    }
}
