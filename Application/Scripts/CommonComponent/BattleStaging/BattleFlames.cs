using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Tongues of fire that lick up from the floor behind a hero, in that one's colour and in units of the small figures.</summary>
public sealed class BattleFlames : WorldDrawn
{
    const int Tongues = 11, Flakes = 6, Steps = 16;

    /// <summary>Half the width of the fire, and how high its middle and its ends rise.</summary>
    const float Reach = 3.3f, High = 9.4f, Low = 5.4f;

    const float Flicker = 6.4f, Belly = .24f;

    /// <summary>How high and how wide the hotter fire inside a tongue is, as shares of that.</summary>
    static readonly (float High, float Wide)[] _layers = [(1, 1), (.66f, .66f), (.4f, .36f)];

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
            for (var i = 0; i < Tongues; i++) Rooted(i, time, layer);
            for (var i = 0; i < Flakes && layer < 2; i++) Loose(i, time, layer);
        }
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. _places], [.. _texture], null, [.. _triangles]);
        var paint = pen.Fresh(SKColors.White.WithAlpha(Color.Alpha));
        (paint.Shader, paint.IsAntialias) = (_ink, false);
        pen.Canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
    }

    protected override void OnDestroyed() => _ink?.Dispose();

    void Rooted(int i, float time, int layer)
    {
        var aside = i / (Tongues - 1f) * 2 - 1;
        var (chance, beat) = (StrokeBrush.Chance(i + 1), time * Flicker + i * 2.4f);
        // tall and low ones take turns
        var height = float.Lerp(High, Low, MathF.Abs(aside)) * (i % 2 == 0 ? 1 : .64f) * (.84f + .16f * MathF.Sin(beat));
        Tongue(new(aside * Reach, .9f - .5f * MathF.Abs(aside)), height, .74f + .3f * chance, -aside * .5f + .5f * MathF.Sin(beat * .6f), beat, layer);
    }

    /// <summary>Tears itself away, and burns out as it rises.</summary>
    void Loose(int i, float time, int layer)
    {
        var life = (time * (1.1f + .5f * StrokeBrush.Chance(i + 40)) + StrokeBrush.Chance(i + 60)) % 1;
        var from = (StrokeBrush.Chance(i + 80) * 2 - 1) * Reach;
        var size = MathF.Sin(life * MathF.PI);
        Tongue(new(from * (1 - .3f * life), -4 - 6 * life), 2.1f * size, .26f * size, .5f * MathF.Sin(i), i * 1.7f + life * 3, layer, isLoose: true);
    }

    /// <param name="lean">how far its tip is beside its root</param>
    void Tongue(Vector2 root, float height, float half, float lean, float beat, int layer, bool isLoose = false)
    {
        var (high, wide) = _layers[layer];
        var row = layer * FlameInk.Row;
        for (var step = 0; step <= Steps; step++)
        {
            var up = step / (float)Steps;
            var breadth = half * wide * (isLoose ? MathF.Sin(up * MathF.PI)
                : up < Belly ? .7f + .3f * MathF.Sin(up / Belly * MathF.PI / 2) : MathF.Pow(1 - (up - Belly) / (1 - Belly), 1.5f));
            var rise = up * high;
            var middle = root + new Vector2(lean * rise * rise + height * .11f * rise * MathF.Sin(beat - rise * 5), -height * rise);
            var first = (ushort)_places.Count;
            _places.AddRange([new(middle.X - breadth, middle.Y), new(middle.X + breadth, middle.Y)]);
            _texture.AddRange([new(up * FlameInk.Length, row + 1), new(up * FlameInk.Length, row + FlameInk.Row - 1)]);
            if (step > 0) _triangles.AddRange([(ushort)(first - 2), (ushort)(first - 1), first, (ushort)(first - 1), first, (ushort)(first + 1)]);
        }
    }
}
