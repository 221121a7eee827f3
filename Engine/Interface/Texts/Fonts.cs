namespace Pelso.Engine.Interface;

/// <summary>Typefaces by the names that texts give. They come with the content, never from the system while playing.</summary>
public static class Fonts
{
    static readonly Dictionary<string, SKTypeface> Faces = [];
    static readonly Dictionary<(SKTypeface, float Lean, float Narrow, bool IsThickened), LetterCut> Cuts = [];

    public static string Default { get; set; } = "";

    /// <summary>The face of bold words; without one they are thickened.</summary>
    public static string Bold { get; set; } = "";

    /// <summary>Grows when another face may be meant by a name.</summary>
    public static int Version { get; private set; }

    public static void Add(string name, SKTypeface face)
    {
        if (Faces.TryGetValue(name, out var old) && old != face)
        {
            // Whatever remembers one letter of the old face keeps its whole file.
            Cuts.Clear();
            SKGraphics.PurgeFontCache();
        }
        Faces[name] = face;
        if (Default.Length == 0) Default = name;
        Version++;
        World.Touch();
    }

    public static SKTypeface Get(string name) =>
        Faces.TryGetValue(name, out var face) || Faces.TryGetValue(Default, out face) ? face : SKTypeface.Default;

    /// <param name="lean">sideways over height; 0 is upright</param>
    /// <param name="narrow">width of the letters, 1 as they were drawn</param>
    internal static LetterFont Get(string name, float size, float lean, float narrow, bool bold)
    {
        var isThickened = bold && !Faces.ContainsKey(Bold);
        var key = (Get(bold && !isThickened ? Bold : name), lean, narrow, isThickened);
        if (!Cuts.TryGetValue(key, out var cut)) Cuts[key] = cut = new(key.Item1, lean, narrow, isThickened);
        return cut.At(size);
    }
}
