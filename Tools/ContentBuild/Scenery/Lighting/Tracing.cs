namespace Pelso.ContentBuild.Scenery.Lighting;

/// <summary>
/// Follows the painter of a place and notes what the light needs to know afterwards. Every shape is drawn again on some foils,
/// so no painter has to think of the shadow that it throws, its mirror image, or what it lights.
/// </summary>
/// <param name="fall">where a shadow falls for each centimetre of height</param>
sealed class Tracing(SKCanvas canvas, float middle, V fall) : IDisposable
{
    /// <summary>From this height on, what shines is too far up to light the floor.</summary>
    const float Reach = 460;

    readonly SKMatrix _toScreen = canvas.TotalMatrix.Invert();
    Face? _face;
    SKMatrix _toFace;
    int _clips;

    /// <summary>Set by those who paint a room.</summary>
    public Shell? Shell { get; set; }

    /// <summary>How far behind its face lies what is drawn next: the inside of a shelf.</summary>
    public float Sunk { get; set; }

    /// <summary>Red: takes light. Green: is floor. Blue: outdoors, is turned to the sun; in rooms, how near it is.</summary>
    public Foil Surfaces { get; } = new();

    /// <summary>What shines, as far as nothing stands before it.</summary>
    public Foil Glow { get; } = new();

    /// <summary>What falls from it on the floor.</summary>
    public Foil Spill { get; } = new();

    /// <summary>Light that the painter has set, without a shape of its own.</summary>
    public Foil Lamps { get; } = new();

    public Foil Shadows { get; } = new();
    public Foil Mirror { get; } = new();

    /// <summary>Leads from where the painter is to the screen.</summary>
    public SKMatrix Here => canvas.TotalMatrix.PostConcat(_toScreen);

    /// <summary>The canvas has just been laid on a face, or taken from it.</summary>
    public void Turn(Face? face) => (_face, _toFace) = (face, canvas.TotalMatrix.Invert());

    public void Inside(SKPath clip, Action draw)
    {
        Surfaces.Clip(clip, Here);
        Glow.Clip(clip, Here);
        Mirror.Clip(clip, Thrown(new(0, -2, 0)));
        _clips++;
        draw();
        _clips--;
        Surfaces.Unclip();
        Glow.Unclip();
        Mirror.Unclip();
    }

    /// <param name="color">as it went on the canvas</param>
    /// <param name="draw">draws the shape once more, in a colour</param>
    public void Note(SKPath shape, SKColor color, bool shines, Action<SKCanvas, SKColor> draw)
    {
        var isSolid = color.Alpha > 200;
        if (!isSolid && !shines) return;
        draw(Glow.At(Here), shines ? color : SKColors.Black);
        var blue = Shell is { } shell ? Nearness(shape, shell) : shines ? (byte)0 : (byte)(Sunny * 255);
        draw(Surfaces.At(Here), shines ? new(0, 0, blue, color.Alpha) : new(255, (byte)(_face is { IsFloor: true } ? 255 : 0), blue));
        if (_face is not { Rises: true } face) return;
        draw(Mirror.At(Thrown(new(0, -2, 0))), color);
        // What is drawn inside a shape adds nothing to its outline.
        if (_clips > 0) return;
        if (isSolid && !face.IsCeiling) draw(Shadows.At(Thrown(fall)), SKColors.White);
        if (!shines) return;
        var height = face.Origin.Y + face.Down.Y * OnFace.MapPoint(shape.Bounds.MidX, shape.Bounds.MidY).Y;
        var outwards = face.IsLevel ? new(0, -1, 0) : new V(face.Right.Z * .8f, -1, -face.Right.X * 1.4f);
        if (height < Reach) draw(Spill.At(Thrown(outwards)), color.Fade(color.Alpha / 255f * (face.IsLevel ? 1 : 1 - Math.Max(0, height) / Reach)));
    }

    /// <summary>Sky, water and crystal have their own colours: they neither take light nor give any.</summary>
    public void Clear(SKPath shape)
    {
        Surfaces.At(Here).Fill(shape, SKColors.Black);
        Glow.At(Here).Fill(shape, SKColors.Black);
    }

    public void Dispose()
    {
        foreach (var foil in new[] { Surfaces, Glow, Spill, Lamps, Shadows, Mirror }) foil.Dispose();
    }

    /// <summary>The low sun stands ahead, a little to the left.</summary>
    float Sunny => _face switch
    {
        { IsCeiling: true } or { Right.Z: > 0 } => 0,
        { IsLevel: true } or { Right.Z: < 0 } => 1,
        _ => .3f,
    };

    byte Nearness(SKPath shape, Shell shell)
    {
        if (_face is not { } face) return Depths.Code(shell.Depth);
        if (face.Right.Z != 0 && MathF.Abs(face.Origin.X) == shell.Half || face.IsFloor) return Depths.Wall;
        if (face.IsCeiling) return Depths.Ceiling;
        var middle = OnFace.MapPoint(shape.Bounds.MidX, shape.Bounds.MidY);
        return Depths.Code(face.Origin.Z + face.Right.Z * middle.X + face.Down.Z * middle.Y + Sunk);
    }

    SKMatrix OnFace => canvas.TotalMatrix.PostConcat(_toFace);

    SKMatrix Thrown(V way) => _face is { } face ? OnFace.PostConcat(face.Thrown(way).Seen(middle)) : Here;
}
