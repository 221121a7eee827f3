using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Rigs;

/// <summary>Moves the points of all parts and draws them in as few strokes as their order allows.</summary>
sealed class RigMesh : IDisposable
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear), Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly Rig _rig;
    readonly RigMorph[][] _morphs;
    readonly SKPoint[][] _places;
    readonly bool[] _shown;
    readonly float[] _opacity;
    readonly List<Run> _runs = [];
    readonly SKPaint _paint = new() { IsAntialias = false };
    /// <summary>Pixels of the atlas per unit of the figure.</summary>
    readonly float _density;
    /// <summary>For each node, the box around the resting points that it carries.</summary>
    readonly (int Node, SKRect Box)[] _boxes;
    SKShader? _near, _far;
    SKColorFilter? _tinting;
    SKColor _tint;
    Task? _sharpening;
    bool _isOrdered;

    /// <summary>Neighbours that are drawn as one mesh.</summary>
    sealed record Run(List<int> Parts, int ClippedBy, bool Fades)
    {
        public SKPoint[] Places = [], Texture = [];
        public ushort[] Triangles = [];

        public SKVertices Mesh(RigFade? fade)
        {
            if (fade is not { } end) return SKVertices.CreateCopy(SKVertexMode.Triangles, Places, Texture, null, Triangles);
            var colors = Array.ConvertAll(Places, place => SKColors.White.WithAlpha(end.At(place.Y)));
            var seen = new List<ushort>(Triangles.Length);
            for (var i = 0; i < Triangles.Length; i += 3)
            {
                var corners = Triangles.AsSpan(i, 3);
                if (colors[corners[0]].Alpha + colors[corners[1]].Alpha + colors[corners[2]].Alpha > 0) seen.AddRange(corners);
            }
            return SKVertices.CreateCopy(SKVertexMode.Triangles, Places, Texture, colors, [.. seen]);
        }
    }

    public RigMesh(Rig rig)
    {
        _rig = rig;
        var morphs = rig.Morphs.ToLookup(morph => morph.Part);
        _morphs = [.. rig.Parts.Select((_, part) => morphs[part].ToArray())];
        _places = [.. rig.Parts.Select(part => new SKPoint[part.Points.Length])];
        _shown = new bool[rig.Parts.Count];
        _opacity = new float[rig.Parts.Count];
        _boxes = [.. rig.Parts.SelectMany(part => part.Points).GroupBy(point => (int)point.A, point => point.Place)
            .Select(held => (held.Key, new SKRect(held.Min(p => p.X), held.Min(p => p.Y), held.Max(p => p.X), held.Max(p => p.Y))))];
        if (rig.Parts.Count > 0 && rig.Parts[0].Points is [var a, var b, ..])
            _density = Vector2.Distance(a.Texture, b.Texture) / Vector2.Distance(a.Place, b.Place);
    }

    public float Visits { get; set; } = 1;

    /// <summary>Whoever comes nearer is drawn as from afar until the whole atlas has reached OpenGL beside the frames.</summary>
    bool IsBlunt => _near == null && (_far != null || ReducedPicture.IsHalved(_rig.Atlas)) && !(_sharpening ??= Sharpen()).IsCompleted;

    /// <summary>Then it needs no pixels of the atlas any more.</summary>
    public bool WasDrawn => _near != null || _far != null;

    /// <summary>A box that surely holds the moved figure, found without moving its points.</summary>
    public SKRect Reach(Matrix3x2[] world)
    {
        var reach = SKRect.Empty;
        foreach (var (node, box) in _boxes)
        {
            var m = world[node];
            var moved = new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1).MapRect(box);
            reach = reach.IsEmpty ? moved : SKRect.Union(reach, moved);
        }
        // Room for what morphs and second nodes add.
        reach.Inflate(reach.Width / 4, reach.Height / 4);
        return reach;
    }

    /// <summary>The box around the points as they were solved last.</summary>
    public SKRect Bounds
    {
        get
        {
            var box = new SKRect(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);
            for (var i = 0; i < _places.Length; i++)
            {
                if (!_shown[i]) continue;
                foreach (var p in _places[i])
                    box = new(MathF.Min(box.Left, p.X), MathF.Min(box.Top, p.Y), MathF.Max(box.Right, p.X), MathF.Max(box.Bottom, p.Y));
            }
            return box.Left > box.Right ? SKRect.Empty : box;
        }
    }

    /// <summary>Who stands still is drawn again then.</summary>
    async Task Sharpen()
    {
        await Pixels.Ready(_rig.Atlas);
        World.Touch();
    }

    public void Solve(ReadOnlySpan<float> values, Matrix3x2[] world)
    {
        for (var i = 0; i < _rig.Parts.Count; i++)
        {
            var part = _rig.Parts[i];
            _opacity[i] = part.Opacity < 0 ? 1 : Math.Clamp(values[part.Opacity], 0, 1);
            var shown = _opacity[i] > .004f;
            foreach (var one in part.Switches) shown &= values[one.Parameter] >= one.From && values[one.Parameter] < one.To;
            _isOrdered &= _shown[i] == shown;
            _shown[i] = shown;
            if (shown) Move(i, values, world);
        }
    }

    /// <param name="tint">lies over the picture as densely as it is opaque itself</param>
    public void Draw(SKCanvas canvas, float alpha, SKColor tint, RigFade? fade)
    {
        if (tint != _tint)
        {
            _tinting?.Dispose();
            _paint.ColorFilter = _tinting = tint.Alpha == 0 ? null : SKColorFilter.CreateBlendMode(tint, SKBlendMode.SrcATop);
            _tint = tint;
        }
        if (!_isOrdered) Order();
        var m = canvas.TotalMatrix;
        // By its breadth alone: a shadow or a reflection shares the picture of its figure, however flat it lies.
        var isFar = MathF.Sqrt(m.ScaleX * m.ScaleX + m.SkewY * m.SkewY) < _density * .58f * Visits;
        // A mere shape does well with whichever picture is there.
        var shape = tint.Alpha < 255 ? null : isFar ? _far ?? _near : _near ?? _far;
        _paint.Shader = shape ?? (isFar || IsBlunt ? _far ??= MakeFar() : _near ??= MakeNear());
        foreach (var run in _runs)
        {
            var at = 0;
            foreach (var part in run.Parts)
            {
                _places[part].CopyTo(run.Places, at);
                at += _places[part].Length;
            }
            _paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * alpha * (run.Fades ? _opacity[run.Parts[0]] : 1)));
            var count = -1;
            if (run.ClippedBy >= 0)
            {
                count = canvas.Save();
                using var rim = Rim(run.ClippedBy);
                canvas.ClipPath(rim, SKClipOperation.Intersect, true);
            }
            using var mesh = run.Mesh(fade);
            canvas.DrawVertices(mesh, SKBlendMode.Modulate, _paint);
            if (count >= 0) canvas.RestoreToCount(count);
        }
    }

    public void Dispose()
    {
        _paint.Dispose();
        _tinting?.Dispose();
        _near?.Dispose();
        _far?.Dispose();
    }

    SKShader MakeNear() => SentPictures.Of(_rig.Atlas).ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth);

    /// <summary>From a copy of half the size. Its smaller copies cost half as much time again, but lines would break up without them.</summary>
    SKShader MakeFar()
    {
        var atlas = _rig.Atlas;
        var copy = ReducedPicture.Halve(atlas);
        Pixels.Spare(atlas);
        return SentPictures.Of(copy, true).ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Shrunk, SKMatrix.CreateScale(2, 2));
    }

    void Move(int index, ReadOnlySpan<float> values, Matrix3x2[] world)
    {
        var points = _rig.Parts[index].Points;
        var places = _places[index];
        Span<Vector2> moved = points.Length <= 512 ? stackalloc Vector2[points.Length] : new Vector2[points.Length];
        for (var i = 0; i < points.Length; i++) moved[i] = points[i].Place;
        foreach (var morph in _morphs[index])
        {
            var (next, share) = RigCurve.Between(morph.At, values[morph.Parameter]);
            Add(moved, morph.Moves[next - 1], 1 - share);
            Add(moved, morph.Moves[next], share);
        }
        for (var i = 0; i < points.Length; i++)
        {
            ref readonly var point = ref points[i];
            var place = Vector2.Transform(moved[i], world[point.A]);
            if (point.Share > 0) place = Vector2.Lerp(place, Vector2.Transform(moved[i], world[point.B]), point.Share);
            places[i] = new(place.X, place.Y);
        }
    }

    static void Add(Span<Vector2> places, Vector2[]? moves, float share)
    {
        if (moves == null || share <= 0) return;
        for (var i = 0; i < places.Length; i++) places[i] += moves[i] * share;
    }

    void Order()
    {
        _runs.Clear();
        for (var i = 0; i < _rig.Parts.Count; i++)
        {
            if (!_shown[i]) continue;
            var part = _rig.Parts[i];
            var fades = part.Opacity >= 0;
            if (_runs.Count == 0 || fades || _runs[^1].Fades || _runs[^1].ClippedBy != part.ClippedBy)
                _runs.Add(new Run([], part.ClippedBy, fades));
            _runs[^1].Parts.Add(i);
        }
        foreach (var run in _runs) Join(run);
        _isOrdered = true;
    }

    /// <summary>Straight into its arrays: who speaks changes parts several times a second, and would leave much to collect.</summary>
    void Join(Run run)
    {
        run.Places = new SKPoint[run.Parts.Sum(part => _rig.Parts[part].Points.Length)];
        run.Texture = new SKPoint[run.Places.Length];
        run.Triangles = new ushort[run.Parts.Sum(part => _rig.Parts[part].Triangles.Length)];
        var (first, corners) = (0, 0);
        foreach (var index in run.Parts)
        {
            var part = _rig.Parts[index];
            foreach (var corner in part.Triangles) run.Triangles[corners++] = checked((ushort)(first + corner));
            foreach (ref readonly var point in part.Points.AsSpan()) run.Texture[first++] = new(point.Texture.X, point.Texture.Y);
        }
    }

    SKPath Rim(int part)
    {
        using var b = new SKPathBuilder();
        var rim = _rig.Parts[part].Rim;
        for (var i = 0; i < rim.Length; i++)
        {
            if (i == 0) b.MoveTo(_places[part][rim[i]]);
            else b.LineTo(_places[part][rim[i]]);
        }
        b.Close();
        return b.Detach();
    }
}
