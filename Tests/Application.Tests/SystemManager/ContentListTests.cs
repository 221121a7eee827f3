/*
 * Checks that the content build makes each file named in the preload and scene lists of
 * ResourceManager. _made gathers the paths that the build yields, _lists maps each list's name to
 * its paths, and the theory runs once for each name. A list that is not entered in _lists is not
 * checked.
 */
using Pelso.ContentBuild;
using Pelso.ContentBuild.Packing;

namespace Pelso.Application.Tests.SystemManager;

public sealed class ContentListTests
{
    /// <summary>
    /// Gathered on first use and then shared by the cases, as it goes through the sources of the
    /// whole checkout. Paths are compared without regard to case.
    /// </summary>
    static readonly Lazy<HashSet<string>> _made = new(() => new(
        new ContentSources(Checkout.Find(), new MakerCache(MakerCache.UserFolder)).Gather(ContentSources.FindMakers()).Select(file => file.Path),
        StringComparer.OrdinalIgnoreCase));

    /// <summary>
    /// Keyed by name, because the theory takes strings: a failing case then shows which list it
    /// was.
    /// </summary>
    static readonly Dictionary<string, IReadOnlyList<string>> _lists = new()
    {
        [nameof(ResourceManager.BasicPreloadTargets)] = ResourceManager.BasicPreloadTargets,
        [nameof(ResourceManager.HighSpecPreloadTargets)] = ResourceManager.HighSpecPreloadTargets,
        [nameof(ResourceManager.SystemResources)] = ResourceManager.SystemResources,
        [nameof(ResourceManager.HomeTopResources)] = ResourceManager.HomeTopResources,
        [nameof(ResourceManager.GashaTopResources)] = ResourceManager.GashaTopResources,
        [nameof(ResourceManager.TutorialCardResources)] = ResourceManager.TutorialCardResources,
        [nameof(ResourceManager.ResearchDeckResources)] = ResourceManager.ResearchDeckResources,
        [nameof(ResourceManager.ResearchIngameResources)] = ResourceManager.ResearchIngameResources,
        [nameof(ResourceManager.ResearchResultResources)] = ResourceManager.ResearchResultResources,
        [nameof(ResourceManager.TitleTopSceneResources)] = ResourceManager.TitleTopSceneResources,
        [nameof(ResourceManager.TitleDownloadSceneResources)] = ResourceManager.TitleDownloadSceneResources,
    };

    public static TheoryData<string> Lists => [.. _lists.Keys];

    /// <summary>
    /// A path fails only if it is neither made nor excused by MayWait.
    /// </summary>
    [Theory]
    [MemberData(nameof(Lists))]
    public void Everything_that_a_list_names_is_made(string list) =>
        Assert.DoesNotContain(_lists[list], path => !_made.Value.Contains(path) && !MayWait(path));

    /// <summary>Screens and films come one after the other; until then a missing one is a notice in the log.</summary>
    static bool MayWait(string path) =>
        path.EndsWith(".prefab", StringComparison.Ordinal) || path.StartsWith(PelsoPathGetter.CriMovieBasePath, StringComparison.Ordinal);
}
