using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Of what a shoe is made, over its last.</summary>
sealed class ShoeParts(SKCanvas c, ShoeLast last, Costume wear)
{
    const float Line = 3.2f;

    readonly Shades _upper = Shades.Of(wear.ShoeColor), _dark = Shades.Of(Shades.Of(wear.ShoeColor).Shade.Mix(Tone.Ink, .22f)),
        _rubber = Shades.Of(Tone.Paper), _leather = Shades.Of(wear.ShoeColor.Mix(Tone.Night, .8f)),
        _lace = Shades.Of(Tone.Paper) with { Line = Shades.Of(wear.ShoeColor).Line };

    /// <summary>Of leather, with a heel and a light seam.</summary>
    public void Heel() => Sole(last.Heeled, _leather, wear.ShoeColor.Mix(Tone.Paper, .55f));

    /// <summary>Of rubber, with a coloured line round it.</summary>
    public void Flat() => Sole(last.Sole, _rubber, wear.ShoeColor);

    void Sole(string below, Shades tone, SKColor seam)
    {
        using var path = Curve.Closed($"{last.Welt} {below}");
        c.Part(path, tone, Line, 0);
        c.Inside(path, () =>
        {
            using var ground = path.Moved(-1, -4.5f);
            c.Save();
            c.ClipPath(ground, SKClipOperation.Difference, true);
            c.Shade(path, tone);
            c.Restore();
            using var line = Curve.Open($"{last.Welt}");
            using var lower = line.Moved(0, 4);
            c.Line(lower, seam, 4);
        });
    }

    /// <param name="opening">from the left over the ankle, or round the shaft, to the right</param>
    /// <param name="left">the shaft's other side, upwards</param>
    public void Upper(string opening, Action details, string left = "")
    {
        using var shape = Curve.Closed($"{opening} {last.Upper} {left}");
        c.Part(shape, _upper, Line, 0);
        c.Inside(shape, () =>
        {
            Shade(_upper);
            using var shaft = Curve.Closed("5,-100! 7,-44 4,-14 14,-2! 60,0! 60,-100!");
            c.Shade(shaft, _upper);
            if (wear.HasHeels) Polish();
            details();
            c.Edge(shape, _upper);
            c.Bounce(shape, _upper, 3);
        });
    }

    /// <summary>Down the shaft leather has a broad light with a bright core.</summary>
    void Polish()
    {
        using (var broad = Ribbon.Stroke($"-9,-84 -9,-44 -7,-6", 15, .5f, .5f)) c.Soft(broad, _upper.Lit(20).Thin(.8f), 4);
        using (var core = Ribbon.Stroke($"-12,-72 -12,-42 -10,-14", 5, .4f)) c.Soft(core, ShoeLast.Sky(_upper), 1.1f);
        last.Polish(c, _upper);
    }

    void Shade(Shades tone)
    {
        using var shade = Curve.Closed(last.Shaded);
        c.Shade(shade, tone);
    }

    /// <summary>It keeps the toes of those who run and jump.</summary>
    public void Cap()
    {
        using var toe = Curve.Closed($"{last.Toe} 90,90! -60,90!");
        c.Part(toe, _rubber, 1.8f, 0);
        c.Inside(toe, () => Shade(_rubber));
    }

    public void Counter()
    {
        using var counter = Curve.Closed(last.Counter);
        c.Part(counter, _dark, 1.6f, 0);
    }

    /// <summary>Behind the toes and round the heel.</summary>
    public void Seams()
    {
        using var counter = Curve.Closed(last.Counter);
        using var toe = Curve.Open($"{last.Toe}");
        foreach (var seam in new[] { counter, toe }) Seam(seam);
    }

    public void Seam(SKPath way) => c.Line(way, _upper.Line.Thin(.7f), 1.8f);

    /// <summary>Down a shaft and on over the instep.</summary>
    public void LaceUp(float from, int count) =>
        Laces($"{last.Shin} {last.Instep[(last.Instep.IndexOf(' ') + 1)..]}", t => Curve.Mix(new(1, 0), last.Across, t), 8, from, .86f, count);

    /// <summary>Over the instep.</summary>
    /// <param name="inwards">how far they lie from the edge that a foot turned aside shows there</param>
    public void Laces(float reach, float from, float to, int count, float inwards = 0) => c.Move(-last.Across.X * inwards, -last.Across.Y * inwards,
        () => Laces(last.Instep, _ => last.Across, reach, from, to, count));

    /// <summary>They cross a tongue of darker leather.</summary>
    void Laces(string line, Func<float, SKPoint> across, float reach, float from, float to, int count)
    {
        var tongue = new Ribbon(Curve.Points(line), t => reach * (1 - .2f * t));
        using var slot = tongue.Slice(0, to + .08f, _ => -.9f, _ => .9f);
        c.Part(slot, _dark, 1.5f, 0);
        for (var i = 0; i < count; i++)
        {
            var t = from + (to - from) * i / (count - 1);
            var (middle, half) = (tongue.Point(t, 0), across(t).Times(reach));
            var (left, right) = (middle - half, middle + half);
            c.Cord($"{left.X},{left.Y} {middle.X},{middle.Y + 2.4f} {right.X},{right.Y}", _lace, 5.6f, 3.4f);
        }
    }

    public void Bow(float x, float y) => c.Move(x, y, () =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cord($"0,0 {side * 7},10 {side * 10},17", _lace, 4.6f, 2.6f);
            c.Cord($"0,0 {side * 9},-6 {side * 15},0 {side * 9},4 0,0", _lace, 5, 2.8f);
        }
    });

    /// <summary>A strap round the ankle, with a buckle.</summary>
    public void Strap(float x, float y, float half)
    {
        using var strap = Ribbon.Stroke($"{x - half},{y + 4} {x},{y} {x + half},{y + 4}", 9.6f, end: 1);
        c.Part(strap, _upper, 2, .3f);
        c.Move(x + half * .45f, y + 1, () =>
        {
            c.Part($"-6,-7! 6,-7! 6,7! -6,7!", Shades.Brass, .2f);
            c.Part($"-2.4,-3! 3,-3! 3,3! -2.4,3!", _dark, 0);
        });
    }
}
