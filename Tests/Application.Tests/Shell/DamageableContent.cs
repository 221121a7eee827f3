/*
 * Makes a small choice of the game's content and writes it as a pack into any folder a test names.
 * The files are gathered at the first call, and later calls write the same list again.
 */
using Pelso.ContentBuild;
using Pelso.ContentBuild.Packing;

namespace Pelso.Application.Tests.Shell;

/// <summary>A few downloads packed apart, for the tests that cut off or damage what the server offers.</summary>
static class DamageableContent
{
    /// <summary>
    /// The patterns are written relative to ResourceBasePath, which is put before each, because
    /// they are matched against whole content paths.
    /// </summary>
    static readonly PathPatterns Wanted = new(new[]
    {
        "StringTables/*", "ServerData/*", "CRI/SE/Sound01_0001_0001.*", "ScenarioData/Master.asset", "ScenarioData/AdvS01_0001_0000_0001.asset",
        "TorixPhoneData/TorixPhone_0001_0001_*",
    }.Select(static path => PelsoPathGetter.ResourceBasePath + path));

    /// <summary>
    /// Lazy gathers once for the whole run, even when tests ask at the same time. Server files are
    /// kept whatever their path.
    /// </summary>
    static readonly Lazy<List<ContentFile>> Files = new(static () =>
    [
        .. new ContentSources(Checkout.Find(), new MakerCache(MakerCache.UserFolder)).Gather(ContentSources.FindMakers())
            .Where(static file => file.IsForServer || Wanted.Match(file.Path)),
    ]);

    public static string Pack(string folder)
    {
        new ContentPack(folder, new PathPatterns([])).Write(Files.Value, "shell");
        return folder;
    }
}
