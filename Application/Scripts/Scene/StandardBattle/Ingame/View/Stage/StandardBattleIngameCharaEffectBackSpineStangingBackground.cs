using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A moving picture that fills the screen behind the scenery.</summary>
public sealed class StandardBattleIngameCharaEffectBackSpineStangingBackground : Component
{
    const int BehindScenery = -10;

    [Field] Figure _skeletonAnimation = null!;

    /// <summary>It is about to play, and the frame that shows it would be late with so large a picture.</summary>
    public void SetSkeletonDataAsset(Rig skeletonData)
    {
        (_skeletonAnimation.Rig, _skeletonAnimation.SortingOrder) = (skeletonData, BehindScenery);
        _skeletonAnimation.PreparePicture();
    }

    public void Play() => _skeletonAnimation.Play(_skeletonAnimation.Rig!.Clips[0].Name, true);
}
