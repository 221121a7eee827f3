/*
 * Hands banner links to BannerCommon.Transition one after another and waits for the screen that
 * belongs to each. Where a link carries a number, the arguments of the current scene are checked
 * too, since the right screen alone would not show that the number arrived.
 */
using Pelso.Scene.Banner;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.Scene.Mission.MissionList;

namespace Pelso.Playtest.Roads;

/// <summary>Links lead to their screens, with the tab or the gacha that they name.</summary>
sealed class BannerLinksRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await Follow(walk, "MissionList&CMissionCategory=2", SceneType.MissionList);
        Walk.Expect(SceneManager.CurrentSceneArgs is MissionListScene.SceneArgs { MissionCategory: 2 });
        await Follow(walk, "ExchangeList", SceneType.ExchangeList);
        await Follow(walk, "GashaTop&GashaId=2", SceneType.GashaTop);
        Walk.Expect(SceneManager.CurrentSceneArgs is GashaTopScene.SceneArgs { GashaId: 2 });
        await Follow(walk, "BeginnerMission", SceneType.BeginnerMission);
    });

    static Task Follow(Walk walk, string scene, SceneType reached)
    {
        Walk.Expect(BannerCommon.Transition($"pelso://Scene?Scene={scene}"));
        return walk.Scene(reached);
    }
}
