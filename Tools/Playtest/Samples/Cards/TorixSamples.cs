using Pelso.Scene.Torix.TorixCardList;
using Pelso.Scene.Torix.TorixChaostoneList;
using Pelso.Scene.Torix.TorixChaostoneSell;
using Pelso.Scene.Torix.TorixTop;

namespace Pelso.Playtest.Samples;

sealed class TorixTopSample() : SceneSample<TorixTopScene>(TorixTopScene.ToNextScene);

sealed class TorixCardListSample() : SceneSample<TorixCardListScene>(TorixCardListScene.ToNextScene);

sealed class TorixChaostoneListSample() : SceneSample<TorixChaostoneListScene>(TorixChaostoneListScene.ToNextScene);

sealed class TorixChaostoneSellSample() : SceneSample<TorixChaostoneSellScene>(TorixChaostoneSellScene.ToNextScene)
{
    public override async Task Pose(Walk walk)
    {
        await base.Pose(walk);
        if (Walk.IsAtRest)
            foreach (var icon in Walk.All<TorixChaostoneSellIcon>().Take(5)) await walk.Tap(icon.Object);
        await base.Pose(walk);
    }
}

sealed class ChaostoneSellDialogSample()
    : DialogSample<ChaostoneSellDialog>(static token => ChaostoneSellDialog.Open(new([.. SampleChaostones.All.Take(Rules.ChaostoneSale.MostStones)]), token));
