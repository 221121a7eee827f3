/*
 * Opens the card and chaostone scenes, and the dialog for selling stones, each in a state worth
 * looking at. The plain list samples also stand behind dialogs of other samples, which run their
 * Prepare, Open and Pose in that order. The scrolling samples share a base class that keeps the
 * list moving, and the selling samples change the locks or tap icons to reach their state.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Scene.Torix.TorixCardList;
using Pelso.Scene.Torix.TorixChaostoneList;
using Pelso.Scene.Torix.TorixChaostoneSell;
using Pelso.Scene.Torix.TorixTop;
using Pelso.SystemManager.HttpRequest.Chaostone;

namespace Pelso.Playtest.Samples;

sealed class TorixTopSample() : SceneSample<TorixTopScene>(TorixTopScene.ToNextScene);

sealed class TorixCardListSample() : SceneSample<TorixCardListScene>(TorixCardListScene.ToNextScene);

sealed class TorixChaostoneListSample() : SceneSample<TorixChaostoneListScene>(TorixChaostoneListScene.ToNextScene);

/// <summary>A list of the player who has everything; it keeps running, so that the frames that are timed are those of scrolling.</summary>
abstract class TorixScrollingSample<TScene>(Action move) : SceneSample<TScene>(move) where TScene : IScene, new()
{
    const float Speed = 1500;

    public override Setup Setup => new(FirstPlayer.Hoarder);

    public override async Task Pose(Walk walk)
    {
        // The base pose goes first, since the grid is looked up right after it and must exist by
        // then.
        await base.Pose(walk);
        var (scroll, speed) = (Walk.All<IconGrid>()[0].GetComponent<ScrollView>()!, Speed);
        // The velocity is set again in each update, so the list does not slow down; the token of
        // the scroll object bounds the callback's life.
        Frames.Each(FramePhase.Update, () =>
        {
            // The sign turns only at the ends and is kept in between: at position 1 the speed
            // becomes 1500, stays so at 0.5, and becomes -1500 at 0 or below.
            speed = scroll.VerticalNormalizedPosition switch { <= 0 => -Speed, >= 1 => Speed, _ => speed };
            scroll.Velocity = new(0, speed);
        }, scroll.Object.Token);
    }
}

sealed class TorixCardListScrollingSample() : TorixScrollingSample<TorixCardListScene>(TorixCardListScene.ToNextScene);

sealed class TorixChaostoneListScrollingSample() : TorixScrollingSample<TorixChaostoneListScene>(TorixChaostoneListScene.ToNextScene);

/// <summary>Every stone is locked.</summary>
sealed class TorixChaostoneSellEmptySample() : SceneSample<TorixChaostoneSellScene>(TorixChaostoneSellScene.ToNextScene)
{
    public override Task Prepare(Walk walk)
    {
        walk.Game.Arrange(static visit =>
        {
            foreach (var stone in visit.Rows<UChaostone>()) stone.IsLock = true;
        });
        // The request is sent after the rows are changed, so it meets data in which each stone is
        // locked already.
        return APIChaostoneLock.Request(SampleChaostones.All[0], true, CancellationToken.None);
    }
}

sealed class TorixChaostoneSellSample() : SceneSample<TorixChaostoneSellScene>(TorixChaostoneSellScene.ToNextScene)
{
    public override async Task Pose(Walk walk)
    {
        await base.Pose(walk);
        // Icons are tapped only if the scene has come to rest; Take allows for fewer than five.
        if (Walk.IsAtRest)
            foreach (var icon in Walk.All<TorixChaostoneSellIcon>().Take(5)) await walk.Tap(icon.Object);
        // Posing a second time covers what the taps have set going.
        await base.Pose(walk);
    }
}

sealed class ChaostoneSellDialogSample()
    : DialogSample<ChaostoneSellDialog>(static token => ChaostoneSellDialog.Open(new([.. SampleChaostones.All.Take(Rules.ChaostoneSale.MostStones)]), token));

sealed class ChaostoneSellDialogFewSample()
    : DialogSample<ChaostoneSellDialog>(static token => ChaostoneSellDialog.Open(new([.. SampleChaostones.All.Take(2)]), token));
