namespace Pelso.Engine.Interface;

/// <summary>Typefaces by the names that texts give. They come with the content, never from the system while playing.</summary>
public static class Fonts
{
    static readonly Dictionary<string, SKTypeface> Faces = [];

    public static string Default { get; set; } = "";

    public static void Add(string name, SKTypeface face)
    {
        Faces[name] = face;
        if (Default.Length == 0) Default = name;
        World.Touch();
    }

    public static SKTypeface Get(string name) =>
        Faces.TryGetValue(name, out var face) || Faces.TryGetValue(Default, out face) ? face : SKTypeface.Default;
}
