namespace Pelso.ContentBuild.Brushes;

/// <summary>The font that all pictures are lettered with, taken from the system on which the content is built.</summary>
static class Fonts
{
    static readonly Dictionary<Weight, SKTypeface> _faces = [];

    /// <summary>Where fonts lie, in the order in which they are searched.</summary>
    static IEnumerable<string> Folders => new[]
    {
        Environment.GetEnvironmentVariable("PELSO_FONTS"),
        Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "fonts"),
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.CommonApplicationData), "fonts"),
    }.OfType<string>().Where(Directory.Exists);

    public static SKTypeface Face(Weight weight)
    {
        lock (_faces)
            return _faces.TryGetValue(weight, out var known) ? known : _faces[weight] = Load($"Mplus1-{weight}.otf");
    }

    static SKTypeface Load(string name)
    {
        var deep = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        var file = Folders.SelectMany(f => Directory.EnumerateFiles(f, name, deep)).FirstOrDefault()
            ?? throw new FileNotFoundException($"The font file {name} is not installed. Install the package fonts-mplus, or set PELSO_FONTS to its folder.");
        return SKTypeface.FromFile(file);
    }
}
