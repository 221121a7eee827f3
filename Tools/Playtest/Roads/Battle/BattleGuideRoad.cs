/*
 * Plays the guide to battles from the home screen and then uses the same screens without it. The
 * guide's flags are cleared before the battle screen opens, and the free part begins only once the
 * guide is marked as ended. Deck 6 is first refused without a leader, then filled automatically
 * and sent into as many battles as the BP allow.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog.BattleRecommend;
using Pelso.Scene.Dialog.StandardBattleDropItemList;
using Pelso.Scene.StandardBattle.StandardBattleLevel;

namespace Pelso.Playtest.Roads;

/// <summary>From the home screen through both halves of the guide; then a start without a leader, and several battles with a filled deck.</summary>
sealed class BattleGuideRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        LocalSaveManager.SetInt(nameof(PelsoLocalSaveKey.BattleDeckSelectedNo), 99);
        await walk.GoHome();
        await walk.ForgetGuides();
        await walk.Tap("バトル");
        await walk.Scene(SceneType.StandardBattleLevel);
        // The last line is named first but heard last: here the order is 76, 78, 85.
        await walk.HearGuideUntil(85, 76, 78);
        await walk.TapThroughGuide(Walk.All<StandardBattleLevelPanelView>()[^1].Object);
        await walk.Scene(SceneType.StandardBattleDeck);
        await walk.HearGuideUntil(106, 89, 92, 101, 104);
        await walk.ReadGuideHelp();
        await walk.TapUntil(static () => DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StandardBattle), "hear the guide out");

        await walk.Tap("DeckTab6");
        await walk.Tap("startButton");
        await walk.Answer<TextDialogS>();
        await walk.Back();
        await walk.Scene(SceneType.StandardBattleLevel);
        await walk.Tap("detailButton");
        await walk.Answer<StandardBattleDropItemListDialog>();
        await walk.Tap(Walk.All<StandardBattleLevelPanelView>()[^5].SelectButton.Object);
        await walk.Scene(SceneType.StandardBattleDeck);
        await walk.Tap("autoButton");
        await walk.Answer<BattleRecommendDialog>(1);

        var bp = DomainModelManager.GetUserStatusModel().BP;
        // One battle is chosen from the start, so the count begins at 1: with 5 BP, four taps make
        // five battles. The button must then be gone.
        for (var count = 1; count < bp; count++) await walk.Tap("moreButton");
        await walk.Stop("all BP", () => !walk.IsShown("moreButton"));
        await walk.Tap("startButton");
        await walk.Scene(SceneType.StandardBattleIngame);
        Walk.Expect(DomainModelManager.GetUserStatusModel().BP == 0 && BattleDeckControl.SelectedDeck is { DeckNo: 6, ChaostoneModel4: not null });
    });
}
