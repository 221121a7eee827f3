/*
 * Collects the templates named in a movie's bytes, keyed by name, and downloads those that are
 * missing before loading them one after another.
 */
using Pelso.Engine.Movies;
using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

/// <summary>Brings the templates that a movie uses.</summary>
public static class MovieTemplates
{
    /// <param name="token">ends the loading, and afterwards their stay</param>
    public static async Task<Dictionary<string, Template>> Load(ReadOnlyMemory<byte> movie, CancellationToken token)
    {
        var templates = new Dictionary<string, Template>();
        foreach (var name in MovieFile.FindUsed(movie))
        {
            var path = $"{PelsoPathGetter.ResourceBasePath}{name}.prefab";
            if (!ResourceManager.IsDownloaded(path)) await ResourceManager.Download(path, true, true, token);
            // A template that does not load is left out. Add throws on a repeated name, so
            // FindUsed has to give each name once.
            if (await ResourceManager.Load<Template>(path, token, token) is { } template) templates.Add(name, template);
        }
        return templates;
    }
}
