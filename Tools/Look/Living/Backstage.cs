using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Pelso.ContentBuild;
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Enemies;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Packing;
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;
using Pelso.Live2D;
using Pelso.PostEffects;
using Pelso.SystemManager;
using Pelso.Utility;

namespace Pelso.LookTool;

/// <summary>
/// As much of the running game as living things need: its residents, the managers of sound, figures and effects, and a content
/// pack that grows by what a page asks for.
/// </summary>
public sealed class Backstage : IDisposable
{
    const string Sounds = PelsoPathGetter.ResourceBasePath + "CRI/";

    readonly string _folder = Directory.CreateTempSubdirectory("look").FullName;
    readonly Lazy<List<ContentFile>> _files = new(() =>
    {
        var sources = new ContentSources(Checkout.Find(), new MakerCache(MakerCache.UserFolder));
        return [.. new IMaker[] { new ModelMaker(), new FighterMaker(), new EnemyModelMaker(), new CardMaker(), new Composer() }.SelectMany(sources.MadeBy)];
    });
    readonly HashSet<ContentFile> _packed = [];
    readonly RequiredPrefab _residents;
    Task _packing;

    public Backstage(FolderSource source)
    {
        PelsoFileSystemUtility.UseContentFolder(Path.Combine(_folder, "builtin"));
        PelsoFileSystemUtility.UseDataFolder(Path.Combine(_folder, "data"));
        PostProcessRenderFeature.Create();
        // As the boot does: a game that ran in this process before has left cameras that are gone.
        FilmController.ReleaseAll();
        _residents = source.FindTemplate("System/Scene/Prefab/Residents/All")!.Create().GetComponent<RequiredPrefab>()!;
        _residents.ScreenTapController.EnableTap();
        _packing = Task.WhenAll(
            LocalSaveManager.CreateManager().Initialize(), OptionSettingManager.CreateManager().Initialize(),
            SoundManager.CreateManager().Initialize(_residents.BgmPlayer, _residents.SePlayer, _residents.VoicePlayer),
            CameraManager.CreateManager().Initialize(_residents), PostEffectManager.CreateManager().Initialize(_residents),
            RenderSpineManager.CreateManager().Initialize(_residents), RenderParticleManager.CreateManager().Initialize(_residents));
    }

    public VolumeController PostEffects => _residents.PostEffectController;

    /// <summary>The paths of all that can be asked for which end so.</summary>
    public Task<List<string>> Find(string end) =>
        Work.Run(() => _files.Value.Select(static file => file.Path).Where(path => path.EndsWith(end, StringComparison.Ordinal)).ToList());

    /// <summary>Makes and packs the files whose paths begin so; afterwards the game's own ways load them.</summary>
    public Task Need(params string[] beginnings) => _packing = Pack(_packing, beginnings);

    public SceneObject Show(Template page)
    {
        var shown = page.Create();
        foreach (var canvas in shown.GetComponentsInChildren<Canvas>(true)) canvas.Camera = CameraManager.GetCamera(canvas.Object.Layer);
        Live2dController.SetCurrentToken(shown.Token);
        shown.GetComponent<LivingPage>()!.Open(this);
        return shown;
    }

    /// <summary>Clears away what a page has left.</summary>
    public void Strike()
    {
        FilmController.ReleaseAll();
        PostEffectManager.EndPostEffect();
    }

    public void Dispose()
    {
        Strike();
        Func<CancellationToken, Task>[] deletions =
        [
            SoundManager.DeleteManager, OptionSettingManager.DeleteManager, LocalSaveManager.DeleteManager, CameraManager.DeleteManager,
            PostEffectManager.DeleteManager, RenderSpineManager.DeleteManager, RenderParticleManager.DeleteManager,
        ];
        foreach (var delete in deletions) delete(default).Forget("backstage");
        _residents.Object.Destroy();
        Directory.Delete(_folder, true);
    }

    async Task Pack(Task before, string[] beginnings)
    {
        // Whoever asked before has been told of a failure.
        await Task.WhenAny(before);
        var isFirst = _packed.Count == 0;
        if (!await Work.Run(() => Write(beginnings))) return;
        if (isFirst) await ResourceManager.UseBuiltIn(default);
        else await CatalogController.SetupCatalogBuiltIn(default);
    }

    /// <returns>whether anything was new</returns>
    bool Write(string[] beginnings)
    {
        var added = _files.Value.Where(file => beginnings.Any(beginning => file.Path.StartsWith(beginning, StringComparison.Ordinal)) && _packed.Add(file))
            .ToList();
        foreach (var sound in added.Where(static file => file.Path.StartsWith(Sounds, StringComparison.Ordinal)))
        {
            var file = Path.Combine(PelsoFileSystemUtility.LocalPath, sound.Path[Sounds.Length..^".bytes".Length]);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, sound.Read());
        }
        return added.Count > 0 && new ContentPack(_folder, new PathPatterns(["*"])).Write([.. _packed], "look");
    }
}
