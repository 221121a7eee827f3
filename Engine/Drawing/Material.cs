using System.Numerics;
using System.Text.RegularExpressions;

namespace Pelso.Engine.Drawing;

/// <summary>
/// A shader with values for its properties. It sees the picture that it changes as <c>picture</c>, a point of which is asked
/// for in units from the upper left corner, and its <c>size</c>; <c>time</c> makes it move by itself. Other textures are asked
/// for by fractions of their size.
/// </summary>
public sealed partial class Material
{
    static readonly Dictionary<string, string> Sources = [];
    static readonly Dictionary<string, SKRuntimeEffect> Effects = [];
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKRuntimeShaderBuilder _shader;
    readonly Dictionary<string, int> _sizes;
    readonly Dictionary<string, Vector4> _values = [];
    readonly Dictionary<string, SKImage> _textures = [];
    SKColor _color = SKColors.White;

    Material(string name, SKRuntimeEffect effect)
    {
        Name = name;
        _shader = new(effect);
        _sizes = Uniform().Matches(Sources[name]).ToDictionary(static match => match.Groups["name"].Value,
            static match => match.Groups["size"].Success ? match.Groups["size"].ValueSpan[0] - '0' : 1);
        foreach (var property in _sizes.Keys) Set(property, property == "_Color" ? Vector4.One : default);
    }

    public string Name { get; }
    public static IEnumerable<string> Names => Sources.Keys;

    /// <summary>Those that something on a screen has or had.</summary>
    internal static IReadOnlyCollection<string> Used => Effects.Keys;

    /// <summary>Multiplied into what the shader makes.</summary>
    public SKColor Color
    {
        get => _color;
        set
        {
            _color = value;
            World.Touch();
        }
    }

    /// <param name="source">in the shading language of the drawing library</param>
    public static void Define(string name, string source)
    {
        Sources[name] = source;
        Effects.Remove(name);
    }

    /// <summary>None if there is no shader of that name.</summary>
    /// <exception cref="FormatException">the shader is not well written</exception>
    public static Material? Create(string name)
    {
        if (!Sources.TryGetValue(name, out var source)) return null;
        if (!Effects.TryGetValue(name, out var effect))
            Effects[name] = effect = SKRuntimeEffect.CreateShader(source, out var errors) ?? throw new FormatException($"shader '{name}': {errors}");
        return new(name, effect);
    }

    public Material Copy()
    {
        var copy = new Material(Name, Effects[Name]) { Color = Color };
        foreach (var (property, value) in _values) copy.Set(property, value);
        foreach (var (property, texture) in _textures) copy.SetTexture(property, texture);
        return copy;
    }

    public float GetFloat(string property) => _values.GetValueOrDefault(property).X;
    public void SetFloat(string property, float value) => Set(property, new(value, 0, 0, 0));
    public void SetInt(string property, int value) => Set(property, new(value, 0, 0, 0));
    public void SetVector(string property, Vector4 value) => Set(property, value);
    public void SetColor(string property, SKColor value) => Set(property, new Vector4(value.Red, value.Green, value.Blue, value.Alpha) / 255);

    public Vector4 GetVector(string property) => _values.GetValueOrDefault(property);

    public void SetTexture(string property, SKImage? texture)
    {
        if (!_shader.Children.Contains(property)) return;
        if (texture == null)
        {
            _textures.Remove(property);
            _shader.Children[property] = null;
            return;
        }
        _textures[property] = texture;
        _shader.Children[property] = Pixels.Of(texture)
            .ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth, SKMatrix.CreateScale(1f / texture.Width, 1f / texture.Height));
        World.Touch();
    }

    /// <summary>The same one for all that it asks for beside the picture.</summary>
    internal void SetTextures(SKImage texture)
    {
        foreach (var property in Effects[Name].Children) SetTexture(property, texture);
    }

    /// <summary>A property that the shader does not have is passed over.</summary>
    void Set(string property, Vector4 value)
    {
        if (!_sizes.TryGetValue(property, out var size) || _values.TryGetValue(property, out var old) && old == value) return;
        _values[property] = value;
        _shader.Uniforms[property] = size switch
        {
            1 => value.X,
            2 => new[] { value.X, value.Y },
            3 => new[] { value.X, value.Y, value.Z },
            _ => new[] { value.X, value.Y, value.Z, value.W },
        };
        World.Touch();
    }

    /// <param name="source">the part of the picture that fills the area</param>
    internal void Draw(Pen pen, SKRect area, SKImage picture, SKRect source, SKColor color)
    {
        var scale = SKMatrix.CreateScale(area.Width / source.Width, area.Height / source.Height);
        using var sampled = SentPictures.Of(picture)
            .ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth, scale.PreConcat(SKMatrix.CreateTranslation(-source.Left, -source.Top)));
        Draw(pen, area, sampled, color);
    }

    /// <param name="picture">in units from the area's upper left corner</param>
    /// <param name="light">has changed the picture before this one sees it</param>
    internal void Draw(Pen pen, SKRect area, SKShader picture, SKColor color, Material? light = null) =>
        Draw(pen.Canvas, pen.Fresh(SKColors.White), area, picture, color, light);

    internal void Draw(SKCanvas canvas, SKPaint paint, SKRect area, SKShader picture, SKColor color, Material? light = null)
    {
        using var lit = light?.Over(picture, area.Size, SKMatrix.Identity);
        using var shader = Over(lit ?? picture, area.Size, SKMatrix.CreateTranslation(area.Left, area.Top));
        using var tint = SKColorFilter.CreateBlendMode(Multiply(color, Color), SKBlendMode.Modulate);
        paint.Shader = shader;
        paint.ColorFilter = tint;
        // Where the screen lies in one half of a turned rectangle, the drawing library would smear the picture.
        canvas.DrawRect(SKRect.Intersect(area, canvas.LocalClipBounds), paint);
    }

    SKShader Over(SKShader picture, SKSize size, SKMatrix place)
    {
        Set("size", new(size.Width, size.Height, 0, 0));
        if (_sizes.ContainsKey("time")) Set("time", new((float)(Clock.Time % 3600), 0, 0, 0));
        if (_shader.Children.Contains("picture")) _shader.Children["picture"] = picture;
        return _shader.Build(place);
    }

    static SKColor Multiply(SKColor a, SKColor b) =>
        new((byte)(a.Red * b.Red / 255), (byte)(a.Green * b.Green / 255), (byte)(a.Blue * b.Blue / 255), (byte)(a.Alpha * b.Alpha / 255));

    [GeneratedRegex(@"uniform\s+(float|half)(?<size>[234])?\s+(?<name>\w+)\s*;")]
    private static partial Regex Uniform();
}
