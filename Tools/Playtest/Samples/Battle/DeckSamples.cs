/*
 * Sets up the battle screens, their deck dialogs and the guides that explain them. Scene samples
 * enter through the scene's own ToNextScene or DeckWalk, while dialog samples build the data the
 * dialog needs and return its Open. Decks made for a dialog come from DeckWalk.Unshown, so no deck
 * scene has to be open. The guide samples call ForgetGuides in Prepare, before the screen opens,
 * and then play the guide up to a certain line in Pose.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog.BattleLinkSkill;
using Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;
using Pelso.Scene.Dialog.BattleRecommend;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.DeckNameChange;
using Pelso.Scene.Dialog.FriendChaostoneDetail;
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.Scene.Dialog.StandardBattleDropItemList;
using Pelso.Scene.StandardBattle.StandardBattleDeck;
using Pelso.Scene.StandardBattle.StandardBattleLevel;
using Pelso.Scene.Story.StoryBattle;
using Pelso.Scene.Story.StoryBattleIngame;
using Pelso.Scene.Torix.TorixBattleDeck;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest.Samples;

/// <summary>
/// Left open for the samples below, which show the same scene with other players or guides.
/// </summary>
class StandardBattleLevelSample() : SceneSample<StandardBattleLevelScene>(StandardBattleLevelScene.ToNextScene);

sealed class StandardBattleLevelOfBeginnerSample : StandardBattleLevelSample
{
    public override Setup Setup => new(FirstPlayer.Beginner);

    public override Task Prepare(Walk walk)
    {
        // Sets every flag bit but the sign, which marks all the guides as seen, so none covers the
        // beginner's screen.
        ServerDataManager.GetUUser().SubTutorialFlags = long.MaxValue;
        return Task.CompletedTask;
    }
}

sealed class StandardBattleDropItemListDialogSample() : DialogSample<StandardBattleDropItemListDialog>(static async token =>
{
    /// <summary>
    /// The dialog is opened by the level scene's model, so one is made and loaded here without its
    /// scene.
    /// </summary>
    var model = new StandardBattleLevelModelControl();
    model.CreateCancellationTokenSource(token);
    await model.Load(token);
    /// <summary>
    /// Unload runs in a finally block, so what was loaded is let go even when the sample is
    /// cancelled while the dialog is open.
    /// </summary>
    try { await model.TaskOpenDialogDropList(model.LevelDatas[0]); }
    finally { await model.Unload(token); }
});

sealed class StandardBattleDeckSample()
    : SceneSample<StandardBattleDeckScene>(static () => StandardBattleDeckScene.ToNextScene(new(DomainModelManager.GetStandardBattleModel(3)!)));

sealed class StandardBattleDeckEmptySample()
    : SceneSample<StandardBattleDeckScene>(static () => StandardBattleDeckScene.ToNextScene(new(DomainModelManager.GetStandardBattleModel(10)!)))
{
    public override async Task Pose(Walk walk)
    {
        // Moves on to a tab whose deck is empty, since the scene doesn't open on it.
        await walk.Tap("DeckTab6");
        await walk.Wait(1);
    }
}

sealed class TorixBattleDeckSample() : SceneSample<TorixBattleDeckScene>(TorixBattleDeckScene.ToNextScene);

sealed class StoryBattleSample() : SceneSample<StoryBattleScene>(static () => DeckWalk.EnterStoryBattle(11))
{
    public override async Task Pose(Walk walk)
    {
        await walk.Tap("Offer/button", 2);
        await walk.Wait(1.5);
    }
}

sealed class StoryBattleIngameSample() : SceneSample<StoryBattleIngameScene>(StoryBattleIngameScene.ToNextScene);

sealed class RentalSelectDialogSample() : DialogSample<RentalSelectDialog>(static token => RentalSelectDialog.Open(new(8, []), token))
{
    public override async Task Pose(Walk walk)
    {
        await walk.Drag("grid", new(0, 200));
        await walk.Wait(1);
    }
}

/// <summary>
/// The list is requested first, because the dialog needs one of its entries. The friend must have
/// at least one stone, or the index fails.
/// </summary>
sealed class FriendChaostoneDetailDialogSample() : DialogSample<FriendChaostoneDetailDialog>(static async token =>
    await FriendChaostoneDetailDialog.Fetch((await APIFriendChaostone.Request(8, token)).FriendChaostoneInfoList[0], token));

class BattleLinkSkillDialogSample() : DialogSample<BattleLinkSkillDialog>(static token =>
{
    /// <summary>
    /// Keeps one stone for each hero, so that no hero fills two places in the deck.
    /// </summary>
    var stones = DomainModelManager.AllChaostoneModelCollection.DistinctBy(static stone => stone.CharaId).ToList();
    /// <summary>
    /// The link with the greatest effect among these heroes, or null if they share none.
    /// </summary>
    var link = DomainModelManager.GetBattleLinkSkillModelCollection(stones.ConvertAll(static stone => stone.CharaId)).MaxBy(static link => link.EffectValue);
    var deck = DeckWalk.Unshown(1);
    /// <summary>
    /// True sorts before false and equal keys keep their order, so the link's heroes come first and
    /// others fill up to four. With a link of two heroes, the deck gets their two stones and then
    /// the first two of the rest. Without a link it is simply the first four.
    /// </summary>
    deck.SetChaostone(stones.OrderByDescending(stone => link != null && new BattleLinkSkillDialogData(link).CharaModels.Contains(stone.CharaModel))
        .Take(4).Select(static stone => new BattleDeckChaostone(stone)));
    return BattleLinkSkillDialog.Open(new(deck.GetBattleLinkSkillModels(), deck.GetAllChaostoneModel(), 1), token);
});

sealed class BattleLinkSkillDialogChaoskillSample : BattleLinkSkillDialogSample
{
    public override async Task Pose(Walk walk)
    {
        // The base class opens the dialog with its usual deck; only the tab differs.
        await walk.Tap("カオスキル");
        await walk.Wait(.5);
    }
}

sealed class BattleLinkSkillDialogClassEventSample() : DialogSample<BattleLinkSkillDialogClassEvent>(static token =>
{
    var (classEvent, deck) = (DomainModelManager.AllClassEventModelCollection[0], DeckWalk.Unshown());
    List<BattleLinkSkillModel> links = [.. classEvent.SpecialEffectBattleLinkSkillModelCollection.Select(static effect => effect.BattleLinkSkillModel!)];
    /// <summary>
    /// The event's links come first and Union drops those that the deck has as well, so none is
    /// listed twice.
    /// </summary>
    return BattleLinkSkillDialogClassEvent.Open(new([.. links.Union(deck.GetBattleLinkSkillModels())], deck.GetAllChaostoneModel(), 1, classEvent), token);
});

/// <summary>
/// The dialog opens over the deck scene, given as the second argument.
/// </summary>
sealed class BattleRecommendDialogSample()
    : DialogSample<BattleRecommendDialog>(static token => BattleRecommendDialog.Open(new(true), token), new StandardBattleDeckSample());

sealed class DeckNameChangeDialogSample()
    : DialogSample<DeckNameChangeDialog>(static token => DeckNameChangeDialog.Open(new(DeckWalk.Unshown()), token));

sealed class ChaostoneListGuideSample() : DialogSample<ChaostoneListDialog>(static token =>
    ChaostoneListDialog.Open(new() { IsTutorial = true, IsRentalDisplay = true }, token))
{
    public override Task Prepare(Walk walk) => walk.ForgetGuides();
    // The guide has to be heard out before the first stone shows, so the taps go on until it does.
    public override Task Pose(Walk walk) => walk.TapUntil(() => walk.IsShown("firstStone"), "hear the guide out", 20);
}

sealed class StandardBattleGuideSample : StandardBattleLevelSample
{
    public override Task Prepare(Walk walk) => walk.ForgetGuides();

    public override async Task Pose(Walk walk)
    {
        // Hearing and tapping take turns, because the guide goes on only after the thing it points
        // to was tapped. Here that is the last level panel of the list.
        await walk.HearGuideUntil(85, 76, 78);
        await walk.TapThroughGuide(Walk.All<StandardBattleLevelPanelView>()[^1].Object);
        await walk.HearGuideUntil(104, 89, 92, 101);
    }
}

sealed class StoryBattleGuideSample() : SceneSample<StoryBattleScene>(static () => DeckWalk.EnterStoryBattle(8))
{
    public override Task Prepare(Walk walk) => walk.ForgetGuides();

    public override async Task Pose(Walk walk)
    {
        await walk.HearGuideUntil(12);
        // This tap on a place in the deck opens the rental dialog. Its view can be looked up only
        // afterwards, once the guide has been heard to the next stop.
        await walk.TapThroughGuide(DeckWalk.View.ActivePanel.GetChaostone(1).Object);
        await walk.HearGuideUntil(15);
        await walk.TapThroughGuide(Walk.All<RentalSelectDialogView>()[0].FirstPanel.Object);
        await walk.HearGuideUntil(25, 17, 18);
    }
}
