using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Scripts;

/// <summary>A folder of scripts, in which every row of the world finds its file and every file has its row.</summary>
sealed class ScriptFolder(string root, string folder)
{
    readonly HashSet<string> _there = [.. Directory.EnumerateFiles(Path.Combine(root, folder), "*.asset").Select(file => folder + Path.GetFileName(file))];
    readonly HashSet<string> _opened = [];

    /// <returns>the first of the paths under which a script is written</returns>
    public string Open(TextRow asking, params string[] paths)
    {
        var path = Array.Find(paths, _there.Contains) ?? throw asking.Wrong($"its script {paths[^1]} is missing");
        _opened.Add(path);
        return path;
    }

    /// <summary>The scripts whose names begin so; they need no row.</summary>
    public List<string> OpenAll(string beginning)
    {
        List<string> paths = [.. _there.Where(path => path.StartsWith(folder + beginning, StringComparison.Ordinal)).Order(StringComparer.Ordinal)];
        _opened.UnionWith(paths);
        return paths;
    }

    public TextTable Load(string path) => TextTable.Parse(path, Read(path));

    public string Read(string path) => File.ReadAllText(Path.Combine(root, path));

    public void RefuseOthers(params string[] known)
    {
        if (_there.Except(_opened).Except(known).Order(StringComparer.Ordinal).FirstOrDefault() is { } stranger)
            throw new TextFileException(stranger, 1, "no row in World/ names this script");
    }
}
