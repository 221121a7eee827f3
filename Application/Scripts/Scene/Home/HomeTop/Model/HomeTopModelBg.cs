/*
 * Registers, loads and builds the background of the home screen. Init names the assets of a room
 * in a new ResourceSet, Load brings them in, and only then can CreateBg and ImageBg use them.
 * Update goes through the same steps for another room.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>Holds one room at a time: a picture in the common template, or an animated template of its own.</summary>
public sealed class HomeTopModelBg : ModelBase
{
    const string PrefabPath = "Application/Resource/UI/Adv/Prefab/PrefabParts/Main/Adv_Bg02.prefab";

    HomeBgModel _bg = null!;
    ResourceSet _resources = null!;

    public HomeTopModelBg(HomeBgModel bg) => Init(bg);

    public CBgCategory BgCategory => _bg.BgCategory;
    public Sprite? ImageBg => _resources.Get<Sprite>(_bg.GetBg02Path());

    string TemplatePath => BgCategory == CBgCategory.Bg02 ? PrefabPath : _bg.GetBg02AnimPath();

    public SceneObject CreateBg(Transform parent) => _resources.Create(TemplatePath, parent);

    public override Task Download(CancellationToken cancellationToken) => _resources.Download(cancellationToken);
    public override Task Load(CancellationToken cancellationToken) => _resources.TaskAllLoad(cancellationToken);

    public override Task Unload(CancellationToken cancellationToken)
    {
        _resources.Dispose();
        return Task.CompletedTask;
    }

    public async Task Update(HomeBgModel bg, CancellationToken cancellationToken)
    {
        // The same room keeps its loaded assets.
        if (bg.BgId == _bg.BgId) return;
        // Must come before Init, which replaces _resources; afterwards the old set could no longer
        // be reached to dispose of it.
        await Unload(cancellationToken);
        Init(bg);
        await Load(cancellationToken);
    }

    void Init(HomeBgModel bg)
    {
        (_bg, _resources) = (bg, new());
        // TemplatePath reads _bg, so the new room has to be in place by now.
        _resources.Add<Template>(TemplatePath);
        if (BgCategory == CBgCategory.Bg02) _resources.Add<Sprite>(bg.GetBg02Path());
    }
}
