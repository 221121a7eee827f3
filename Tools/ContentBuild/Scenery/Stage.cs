using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Lighting;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Point or direction in a place: centimetres, x to the right, y up from the floor, z away from the camera.</summary>
readonly record struct V(float X, float Y, float Z);

/// <summary>
/// The canvas of a place. One camera for the whole game, so that every figure fits everywhere: eye height 150 cm, horizon at 320,
/// vanishing point near the middle. Flat drawings are laid on faces (front, walls, floor); x goes right and y down on each of them.
/// </summary>
sealed class Stage(SKCanvas canvas, Light light, Kind kind, int seed, float shift = 0)
{
    public const float Eye = 150, Focus = 1000, Horizon = 320;

    bool _lit;
    float _haze;

    public SKCanvas Canvas => canvas;
    public Light Light => light;
    public Kind Kind => kind;
    public Random Dice { get; } = new(seed);

    /// <summary>Vanishing point; the middle of the screen, or a little beside it.</summary>
    public float MidX { get; } = Space.Width / 2 + shift;

    /// <summary>Leads back from any face to the screen, 1334 x 750.</summary>
    public SKMatrix Screen { get; } = canvas.TotalMatrix;

    /// <summary>None where a thing is painted alone, without the light of a place.</summary>
    public Tracing? Tracing { get; init; }

    /// <summary>Where signs are on the canvas, for those who want to read them.</summary>
    public SKPathBuilder? Signs { get; init; }

    /// <summary>How much the floor mirrors, 0 to 1.</summary>
    public float Gloss { get; set; } = kind != Kind.Street ? .07f : light.Hour == Hour.Night ? .14f : .07f;

    public bool LampsOn => light.Lamps > .5f;
    public bool Dark => light.Hour == Hour.Night;
    public bool Room => kind is Kind.Closed or Kind.Open;

    public SKPoint At(float x, float y, float z) => P(MidX + x * Focus / z, Horizon + (Eye - y) * Focus / z);

    public static float Scale(float z) => Focus / z;

    /// <summary>Lays a flat drawing on a face; the further away, the more of the sky's colour it takes.</summary>
    public void Face(V o, V right, V down, Action draw)
    {
        var haze = _haze;
        _haze = Room ? Math.Clamp((o.Z - 640) / 3600, 0, .1f) : Math.Clamp((o.Z - 1000) / 7000, 0, .62f);
        canvas.Save();
        var face = new Face(o, right, down);
        canvas.Concat(face.Seen(MidX));
        Tracing?.Turn(face);
        draw();
        canvas.Restore();
        Tracing?.Turn(null);
        _haze = haze;
    }

    /// <summary>Floor that is drawn on the screen, since it reaches to the horizon.</summary>
    public void Floor(Action draw)
    {
        Tracing?.Turn(new(default, new(1, 0, 0), new(0, 0, -1)));
        draw();
        Tracing?.Turn(null);
    }

    /// <summary>Faces the viewer. Things that stand on the floor are drawn upwards from (0, 0).</summary>
    public void Front(float x, float y, float z, Action draw) => Face(new(x, y, z), new(1, 0, 0), new(0, -1, 0), draw);

    /// <summary>Wall on the left; x runs from near to far.</summary>
    public void Left(float x, float y, float near, Action draw) => Face(new(x, y, near), new(0, 0, 1), new(0, -1, 0), draw);

    /// <summary>Wall on the right; x runs from far to near.</summary>
    public void Right(float x, float y, float far, Action draw) => Face(new(x, y, far), new(0, 0, -1), new(0, -1, 0), draw);

    /// <summary>Level face (floor, table top, ceiling); y runs from far to near.</summary>
    public void Level(float x, float y, float far, Action draw) => Face(new(x, y, far), new(1, 0, 0), new(0, 0, -1), draw);

    /// <summary>A box with its visible sides. x is its left edge, y its foot, z its front.</summary>
    public void Block(float x, float y, float z, float w, float h, float d, SKColor color, Action? front = null, float line = 1.5f,
        Action? side = null, float round = 1)
    {
        if (y + h < Eye) Level(x, y + h, z + d, () => Panel(0, 0, w, d, color.Mix(Tone.White, .3f), round, line, 0));
        if (y > Eye) Level(x, y, z + d, () => Panel(0, 0, w, d, color.Shade(2), round, line, 0));
        if (x > 0)
            Right(x, y + h, z + d, () =>
            {
                Panel(0, 0, d, h, color.Mix(Tone.White, .1f), round, line, 0);
                side?.Invoke();
            });
        if (x + w < 0)
            Left(x + w, y + h, z, () =>
            {
                Panel(0, 0, d, h, color.Shade(1.5f), round, line, 0);
                side?.Invoke();
            });
        Front(x, y + h, z, () =>
        {
            Panel(0, 0, w, h, color, round, line, 0);
            front?.Invoke();
        });
    }

    /// <summary>Draws at another place, size or angle of the present face.</summary>
    public void Move(float x, float y, Action draw, float scale = 1, float turn = 0, bool mirror = false) =>
        canvas.Move(x, y, draw, scale, turn, mirror);

    public void Inside(SKPath p, Action draw) => canvas.Inside(p, Tracing == null ? draw : () => Tracing.Inside(p, draw));

    /// <summary>What is drawn inside stands so many centimetres behind its face.</summary>
    public void Sunk(float depth, Action draw)
    {
        if (Tracing != null) Tracing.Sunk += depth;
        draw();
        if (Tracing != null) Tracing.Sunk -= depth;
    }

    /// <summary>Everything drawn inside shines by itself: screens, lamps, lit windows.</summary>
    public void Lit(Action draw)
    {
        var lit = _lit;
        _lit = true;
        draw();
        _lit = lit;
    }

    /// <summary>As <see cref="Lit"/>, but only from the evening on: signs, lanterns, windows.</summary>
    public void Shining(Action draw)
    {
        if (LampsOn) Lit(draw);
        else draw();
    }

    SKColor Grade(SKColor c)
    {
        if (_lit) return c;
        c = light.On(c, kind);
        return _haze > 0 ? c.Mix(light.Air.Sky[^2].WithAlpha(c.Alpha), _haze) : c;
    }

    public void Fill(SKPath p, SKColor color) => Draw(p, color, (c, k) => c.Fill(p, k));
    public void Line(SKPath p, SKColor color, float width) => Draw(p, color, (c, k) => c.Line(p, k, width));

    public void Fill(SKPath p, SKColor top, SKColor bottom)
    {
        canvas.Fill(p, Grade(top), Grade(bottom));
        Tracing?.Note(p, Grade(top.Mix(bottom, .5f)), _lit, (c, k) => c.Fill(p, k));
    }

    void Draw(SKPath p, SKColor color, Action<SKCanvas, SKColor> draw)
    {
        color = Grade(color);
        draw(canvas, color);
        Tracing?.Note(p, color, _lit, draw);
    }

    public void Dots(SKPath clip, SKPoint from, SKPoint to, SKColor color, float pitch) => canvas.Dots(clip, from, to, Grade(color), pitch);

    public void Stroke(string svg, SKColor color, float width)
    {
        using var p = Svg(svg);
        Line(p, color, width);
    }

    public void Dot(float x, float y, float r, SKColor color)
    {
        using var p = Disc(x, y, r);
        Fill(p, color);
    }

    public void Rect(float x, float y, float w, float h, SKColor color, float r = 0)
    {
        using var p = Round(Box(x, y, w, h), r);
        Fill(p, color);
    }

    /// <summary>Rectangle that changes from one colour above to another below.</summary>
    public void Wash(float x, float y, float w, float h, SKColor top, SKColor bottom)
    {
        using var p = Round(Box(x, y, w, h), 0);
        Fill(p, top, bottom);
    }

    public void Panel(float x, float y, float w, float h, SKColor color, float r = 2, float line = 1.5f, float shade = .3f)
    {
        using var p = Round(Box(x, y, w, h), r);
        Part(p, color, line, shade);
    }

    /// <summary>One part: tinted outline, flat colour, one shade on the right, one light on top.</summary>
    public void Part(SKPath p, SKColor color, float line = 1.5f, float shade = .3f)
    {
        if (line > 0) Line(p, color.Edge(), line * 2);
        Fill(p, color);
        if (shade <= 0) return;
        var b = p.Bounds;
        Inside(p, () =>
        {
            var (lean, x) = (b.Height * Space.Slant * .5f, b.Right - b.Width * shade);
            using var side = Poly(0, P(x + lean, b.Top), P(b.Right + lean + 9, b.Top), P(b.Right + 9, b.Bottom), P(x - lean, b.Bottom));
            Fill(side, color.Shade());
            Rect(b.Left, b.Top, b.Width, Math.Min(3, b.Height * .09f), color.Light());
        });
    }

    /// <summary>Text, centred; longer than max, it is narrowed.</summary>
    /// <param name="width">of the outline, as a share of the size</param>
    public void Text(string text, float x, float y, float size, SKColor color, float max = 0, SKColor? outline = null, float width = .2f, float lean = 0)
    {
        using var letters = Lettering.Outline(text, x, y, new(Weight.Black, size, lean), Align.Center, max);
        if (outline is { } o) Line(letters, o, size * width);
        Fill(letters, color);
    }

    public void Sign(SKPath area)
    {
        if (Signs == null) return;
        using var seen = new SKPath(area);
        seen.Transform(canvas.TotalMatrix);
        Signs.AddPath(seen);
    }

    /// <summary>Letters below each other.</summary>
    public void Column(string text, float x, float y, float size, SKColor color, float step = 1.08f, SKColor? outline = null)
    {
        for (var i = 0; i < text.Length; i++)
            Move(x, y + i * size * step, () => Text(text[i].ToString(), 0, 0, size, color, outline: outline), turn: text[i] == 'ー' ? 90 : 0);
    }

    /// <summary>What is so near that the eye, which looks at the room behind, sees no edges; it is drawn last, and no light reaches it.</summary>
    public Action? Nearby { get; set; }

    public void Blurred(float blur, Action draw)
    {
        using var filter = SKImageFilter.CreateBlur(blur, blur);
        using var k = new SKPaint { ImageFilter = filter };
        canvas.SaveLayer(k);
        draw();
        canvas.Restore();
    }

    /// <summary>One flat colour instead of all others: what stands against the light.</summary>
    public void Silhouette(SKColor color, Action draw)
    {
        using var filter = SKColorFilter.CreateBlendMode(Grade(color), SKBlendMode.SrcIn);
        using var k = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(k);
        draw();
        canvas.Restore();
    }
}
