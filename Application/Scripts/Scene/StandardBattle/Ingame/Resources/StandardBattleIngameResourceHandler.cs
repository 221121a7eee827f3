/*
 * Gathers the battle's assets in one set, where each is first registered by path and can be
 * fetched once the set has loaded. The sprite and rig helpers write into this same set, so one
 * load and one Dispose cover theirs too.
 */
using Pelso.Engine.Templates;
using Pelso.Live2D;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>All that a battle shows, loaded before it begins.</summary>
public class StandardBattleIngameResourceHandler : ResourceSet
{
    /// <summary>
    /// Set by CreateHandlerObjectBg, since GetBackgroundObject is given no path.
    /// </summary>
    string _backgroundPath = "";

    public StandardBattleIngameResourceHandler() => (Sprite, SkeletonDataAsset) = (new(this), new(this));

    public StandardBattleIngameResourceHandlerSprite Sprite { get; }
    public StandardBattleIngameResourceHandlerSkeletonDataAsset SkeletonDataAsset { get; }

    public void CreateHandlerObjectBg(string path) => Add<Template>(_backgroundPath = path);
    public SceneObject GetBackgroundObject(Transform parent) => Create(_backgroundPath, parent);

    public void CreateHandlerChaostone08(string path) => Add<Template>(path);
    public ChaosStone08Live2dData GetChaosStone08Live2DData(string path, Transform parent) => Create<ChaosStone08Live2dData>(path, parent);
}
