using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The pictures of the stones in all decks, their heroes' figures, and the icon that shows a stone.</summary>
public sealed class BattleDeckResourceHandler : ResourceSet
{
    const string IconPath = "Application/Resource/UI/Common/Prefab/Icon/Icon_Chaostone.prefab";

    public void CreateHandlerSprite(IEnumerable<string> paths) => Add<Sprite>(paths);
    public void CreateHandlerSpineSkeleton(IEnumerable<string> paths) => Add<Rig>(paths);
    public void CreateHandleIconChaostone() => Add<Template>(IconPath);
    public Sprite? GetSprite(string key) => Get<Sprite>(key);
    public Rig? GetSpineSkeletonDataAsset(string key) => Get<Rig>(key);
    public Template GetChaostoneIcon() => Get<Template>(IconPath)!;
}
