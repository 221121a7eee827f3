/*
 * Registers the clear reward's banner for loading and looks it up again by the same path, which is
 * why both share one constant.
 */
namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionModelSprite : ResourceModel
{
    const string BeginnerMissionClearRewardBanner = "Application/Resource/Banner/Banner04/Banner04_0003_0001.png";

    public BeginnerMissionModelSprite() => Resources.Add<Sprite>(BeginnerMissionClearRewardBanner);

    public Sprite? GetClearRewardBannerSprite() => Resources.Get<Sprite>(BeginnerMissionClearRewardBanner);
}
