using System.Numerics;
using System.Runtime.InteropServices;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A round form that rises from the picture, with folds on it. Light falls on it from the upper left, and ends in few clear tones.</summary>
sealed class PuppetRelief
{
    /// <summary>Beyond whatever a figure wears.</summary>
    public const float Far = 9999;

    /// <summary>Pixels per unit of the figure.</summary>
    const float Fine = 1.25f;

    readonly Vector3 _lamp;
    readonly SKPoint _corner;
    readonly int _wide, _high;

    /// <summary>Where the form lies in every row.</summary>
    readonly float[] _left, _right;
    readonly float[] _height, _crease;
    readonly List<(SKPoint[] Way, float Wide)> _folds = [];

    /// <param name="outline">one piece in every row</param>
    /// <param name="deep">1 for a tube, less for what is flatter</param>
    /// <param name="from">above it the form goes on as it is there, as at a joint</param>
    /// <param name="to">the same below</param>
    /// <param name="mirrored">whether all is painted the other way round</param>
    public PuppetRelief(SKPath outline, float deep = 1, float from = -Far, float to = Far, bool mirrored = false)
    {
        _lamp = new Vector3(mirrored ? .6f : -.6f, -.42f, .68f).Unit();
        var box = outline.Bounds;
        _corner = new(MathF.Floor(box.Left) - 2, MathF.Floor(box.Top) - 2);
        (_wide, _high) = ((int)((box.Width + 6) * Fine), (int)((box.Height + 6) * Fine));
        (_height, _crease) = (new float[_wide * _high], new float[_wide * _high]);
        (_left, _right) = Edges(outline, Row(from), Row(to));
        for (var y = 0; y < _high; y++)
        {
            var (middle, half) = ((_left[y] + _right[y]) / 2, MathF.Max(1, (_right[y] - _left[y]) / 2));
            for (var x = 0; x < _wide; x++)
            {
                var across = (x - middle) / half;
                _height[y * _wide + x] = half / Fine * deep * MathF.Sqrt(MathF.Max(.03f, 1 - across * across));
            }
        }
    }

    int Column(float x) => (int)Math.Clamp((x - _corner.X) * Fine, 0, _wide - 1);
    int Row(float y) => (int)Math.Clamp((y - _corner.Y) * Fine, 0, _high - 1);

    (float[] Left, float[] Right) Edges(SKPath outline, int first, int last)
    {
        var (left, right) = (new float[_high], new float[_high]);
        using var surface = SKSurface.Create(new SKImageInfo(_wide, _high, SKColorType.Alpha8, SKAlphaType.Premul));
        surface.Canvas.Scale(Fine);
        surface.Canvas.Translate(-_corner.X, -_corner.Y);
        surface.Canvas.Fill(outline, SKColors.Black);
        using var pixels = surface.PeekPixels();
        while (first < last && Painted(first).IndexOfAnyExcept((byte)0) < 0) first++;
        while (last > first && Painted(last).IndexOfAnyExcept((byte)0) < 0) last--;
        for (var y = 0; y < _high; y++)
        {
            var row = Painted(Math.Clamp(y, first, last));
            var (from, to) = (row.IndexOfAnyExcept((byte)0), row.LastIndexOfAnyExcept((byte)0));
            if (from >= 0) (left[y], right[y]) = (from + 1 - row[from] / 255f, to + row[to] / 255f);
        }
        return (Smooth(left), Smooth(right));

        ReadOnlySpan<byte> Painted(int y) => pixels.GetPixelSpan<byte>().Slice(y * pixels.RowBytes, _wide);
    }

    static float[] Smooth(float[] row)
    {
        const int reach = 12;
        return [.. row.Select((_, i) => Enumerable.Range(i - reach, 2 * reach + 1).Average(j => row[Math.Clamp(j, 0, row.Length - 1)]))];
    }

    /// <summary>
    /// A ridge that begins where the cloth is held, and runs out. On the side away from the light it falls steeply, and lies in the dark there, in a wedge.
    /// </summary>
    public void Fold(SKPoint from, SKPoint over, SKPoint to, float wide, float high)
    {
        const float steep = .62f, wedge = .48f;
        _folds.Add(([from, Curve.Mix(Curve.Mix(from, over, .5f), Curve.Mix(over, to, .5f), .5f), to], wide));
        var (length, way) = (SKPoint.Distance(from, to), (to - from).Unit());
        // seen along the line from its one end to the other, the ridge swings out to a side and comes back
        var middle = over - from;
        var (bend, swing) = (Math.Clamp(Dot(middle, way) / length, .1f, .9f), way.X * middle.Y - way.Y * middle.X);
        var away = way.Y * _lamp.X - way.X * _lamp.Y > 0 ? 1 : -1;
        var reach = wide * 1.3f;
        var corners = _folds[^1].Way;
        for (var y = Row(corners.Min(p => p.Y) - reach); y <= Row(corners.Max(p => p.Y) + reach); y++)
        {
            var last = Math.Min(Column(corners.Max(p => p.X) + reach), (int)_right[y] + 2);
            for (var x = Math.Max(Column(corners.Min(p => p.X) - reach), (int)_left[y] - 2); x <= last; x++)
            {
                var off = new SKPoint(x / Fine + _corner.X, y / Fine + _corner.Y) - from;
                var share = Math.Clamp(Dot(off, way) / length, 0, 1);
                var along = MathF.Abs(bend - .5f) < .01f ? share
                    : Math.Clamp((MathF.Sqrt(bend * bend + (1 - 2 * bend) * share) - bend) / (1 - 2 * bend), 0, 1);
                var slope = 2 * swing * (1 - 2 * along) / (2 * length * (bend + (1 - 2 * bend) * along));
                var beside = away * (way.X * off.Y - way.Y * off.X - 2 * swing * along * (1 - along)) / MathF.Sqrt(1 + slope * slope);
                var across = MathF.Abs(beside) / (wide * (.55f + .75f * along) * (beside > 0 ? steep : 1));
                if (across >= 1) continue;
                var (i, crest) = (y * _wide + x, (1 - across * across) * (1 - across * across));
                _height[i] += high * crest * MathF.Min(1, along * 7 + .12f) * MathF.Pow(1 - along, .7f);
                var dark = wide * wedge * MathF.Pow(1 - along, 1.15f) * MathF.Min(1, .6f + along * 2);
                _crease[i] = MathF.Max(_crease[i], Vectors.Step(-.7f, .5f, beside) * (1 - Vectors.Step(dark - 1.6f, dark + .2f, beside)));
            }
        }

        static float Dot(SKPoint a, SKPoint b) => a.X * b.X + a.Y * b.Y;
    }

    /// <summary>A soft swelling, as of muscle or bone under the skin.</summary>
    public void Swell(SKPoint middle, float wide, float high, float rise)
    {
        for (var y = Row(middle.Y - high); y <= Row(middle.Y + high); y++)
            for (var x = Column(middle.X - wide); x <= Column(middle.X + wide); x++)
            {
                var (across, down) = ((x / Fine + _corner.X - middle.X) / wide, (y / Fine + _corner.Y - middle.Y) / high);
                var within = MathF.Max(0, 1 - across * across - down * down);
                _height[y * _wide + x] += rise * within * within;
            }
    }

    /// <summary>Lays shade and light over what is painted already.</summary>
    /// <param name="shaded">how far the shade reaches round the form: more on what lies away from the light</param>
    /// <param name="begins">above it neither shows, so that the form goes on into whatever lies there</param>
    /// <param name="within">how much further down both show fully</param>
    /// <param name="ends">below it they run out in the same way</param>
    public void Light(SKCanvas c, Shades tone, Cloth cloth = Cloth.Cotton, float shaded = 0, float begins = -Far, float within = 44, float ends = Far)
    {
        var (tones, veil, gleam, glow) =
            (new PuppetTones(tone, cloth), new SKColor[_wide * _high], new SKColor[_wide * _high], new SKColor[_wide * _high]);
        Array.Fill(veil, SKColors.White);
        // the shade grows out of the edge, in a point
        const float beyond = 1.2f;
        var bright = Calm();
        for (var y = 0; y < _high; y++)
        {
            var hidden = beyond * (1 - Shown(y));
            for (var x = 0; x < _wide; x++) bright[y * _wide + x] += hidden - shaded - .55f * _crease[y * _wide + x];
        }
        for (var y = 1; y < _high - 1; y++)
        {
            var shown = Shown(y);
            for (var x = Math.Max(1, (int)_left[y] - 2); x < Math.Min(_wide - 1, _right[y] + 2); x++)
            {
                var i = y * _wide + x;
                var (lit, normal) = (bright[i], Normal(i));
                // a border between two tones is as wide as a pixel, however steeply the light falls there
                var step = .8f * MathF.Max(MathF.Abs(bright[i + 1] - bright[i - 1]), MathF.Abs(bright[i + _wide] - bright[i - _wide])) / 2;
                var shade = tones.Shade(lit, step);
                veil[i] = new(Byte(shade.X), Byte(shade.Y), Byte(shade.Z));
                glow[i] = tones.Glow(lit, step);
                gleam[i] = tones.Gleam(lit, normal.X * -MathF.Sign(_lamp.X)).Thin(shown);
            }
        }
        Lay(c, veil, SKBlendMode.Modulate);
        if (tones.Glows) Lay(c, glow, SKBlendMode.Screen);
        Lay(c, gleam, SKBlendMode.SrcOver);
        if (cloth != Cloth.Knit) Crease(c, tone.Line.Thin(.8f));

        float Shown(int row)
        {
            var y = row / Fine + _corner.Y;
            return Vectors.Step(begins, begins + within, y) * (1 - Vectors.Step(ends - within, ends, y));
        }

        static byte Byte(float x) => (byte)(Math.Clamp(x, 0, 1) * 255 + .5f);
    }

    Vector3 Normal(int i) =>
        new Vector3((_height[i - 1] - _height[i + 1]) * Fine / 2, (_height[i - _wide] - _height[i + _wide]) * Fine / 2, 1).Unit();

    /// <summary>How much light falls on each place, evened out, so that the tones have few large borders and no islands.</summary>
    float[] Calm()
    {
        const int reach = 5;
        var (light, across) = (new float[_wide * _high], new float[_wide * _high]);
        for (var y = 0; y < _high; y++)
        {
            var (from, to) = (Math.Max(1, (int)_left[y]), Math.Min(_wide - 2, _right[y]));
            for (var x = 0; x < _wide; x++)
                light[y * _wide + x] = to <= from || y is 0 || y == _high - 1 ? 0 : Vector3.Dot(Normal(y * _wide + Math.Clamp(x, from, (int)to)), _lamp);
        }
        for (var y = 0; y < _high; y++) Even(light, across, y * _wide, 1, _wide);
        for (var x = 0; x < _wide; x++) Even(across, light, x, _wide, _high);
        return light;

        static void Even(float[] from, float[] to, int first, int step, int count)
        {
            float At(int i) => from[first + Math.Clamp(i, 0, count - 1) * step];
            var sum = Enumerable.Range(-reach, 2 * reach + 1).Sum(At);
            for (var i = 0; i < count; i++)
            {
                to[first + i * step] = sum / (2 * reach + 1);
                sum += At(i + 1 + reach) - At(i - reach);
            }
        }
    }

    /// <summary>Where a fold is held, its crest is a line, which runs out with it.</summary>
    void Crease(SKCanvas c, SKColor ink)
    {
        const float drawn = .62f;
        foreach (var (way, wide) in _folds)
        {
            var width = Math.Clamp(wide * .045f, 1, 2);
            using var line = new Ribbon(way, t => width * MathF.Pow(MathF.Max(0, 1 - t / drawn), .7f)).Outline;
            c.Fill(line, ink);
        }
    }

    void Lay(SKCanvas c, SKColor[] pixels, SKBlendMode blend)
    {
        var size = new SKImageInfo(_wide, _high, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        using var image = SKImage.FromPixelCopy(size, MemoryMarshal.AsBytes(pixels.AsSpan()));
        using var paint = new SKPaint { BlendMode = blend };
        c.DrawImage(image, SKRect.Create(_corner.X, _corner.Y, _wide / Fine, _high / Fine), new SKSamplingOptions(SKFilterMode.Linear), paint);
    }
}
