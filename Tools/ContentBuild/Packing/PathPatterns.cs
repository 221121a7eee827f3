using System.Text.RegularExpressions;

namespace Pelso.ContentBuild.Packing;

/// <summary>A list of paths, one a line, in which * stands for any letters.</summary>
public sealed class PathPatterns
{
    readonly List<Regex> _patterns = [];

    public PathPatterns(IEnumerable<string> lines)
    {
        foreach (var line in lines)
            if (line.Trim() is { Length: > 0 } pattern && pattern[0] != '#')
                _patterns.Add(new Regex($"^{Regex.Escape(pattern).Replace("\\*", ".*")}$", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant));
    }

    public bool Match(string path) => _patterns.Exists(p => p.IsMatch(path));

    public override string ToString() => string.Join('\n', _patterns);
}
