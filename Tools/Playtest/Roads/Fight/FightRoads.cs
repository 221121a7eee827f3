/*
 * Plays three battles through their staging and result pages: a win with rematches, a loss, and a
 * story battle that continues. Each road gets an already fought result from FightWalk, hands it to
 * the ingame scene as arguments, and then works the controls in the order the pages bring them.
 * Because the outcome is known before the staging starts, the win and the story road can hold what
 * is shown or followed against those arguments. Each step relies on the page the step before it
 * reached, so they cannot be reordered.
 */
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.Scene.StandardBattle.StandardBattleIngame.FriendFollow;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest.Roads;

/// <summary>A win that is watched to its end, fought again twice at once, and then once more after a refill.</summary>
sealed class FightWinRoad : Road
{
    /// <summary>Two different things are found.</summary>
    public override Setup Setup => new() { Now = Setup.At(2026, 6, 13), Seed = 2 };

    public override void Go(PlayedGame game) => game.Play(async walk =>
    {
        var status = DomainModelManager.GetUserStatusModel();
        // Fixes the points at the start, so that the double rematch can end at exactly 0 BP and
        // the tap on "again" after it leads to the recovery dialogs.
        game.Arrange(static visit => (visit.Player.Status.BP, visit.Player.Status.BPOverPt) = (3, 0));
        var args = await FightWalk.Single(5);
        StandardBattleIngameScene.ToNextScene(args);
        await walk.Stop("cut-in", FightWalk.Shows<StandardBattleIngameCharaEffectFrontRenderTextureSkillPanel>);
        await walk.Stop("finish", () => walk.IsShown("finish") && Walk.IsAtRest, 120);
        // SequenceEqual needs the same count and the same order, so a missing, extra or swapped
        // stone icon fails as well as a wrong power.
        Walk.Expect(Walk.All<StandardBattleIngameMainInGameIconChaostone>().Select(static stone => stone.Power)
            .SequenceEqual(args.StandardBattleResult.DamageInfoList.Select(static report => report.CombatPower)));
        await walk.Tap("finish");
        // The list pattern holds only when exactly one enemy gauge exists and it stands at 0.
        await walk.Stop("last blow", () => Walk.All<StandardBattleIngameCharaEffectFrontEnemyGauge>() is [{ Value: 0 }]);
        Walk.Expect(Walk.All<StandardBattleIngameCharaEffectFrontTotalDamage>()[0].Total == args.StandardBattleResult.BattleDamage);
        await walk.Page<StandardBattleIngameMainResultCenterDamage>("damage");
        await walk.Tap("report");
        await walk.Answer<BattleReportDialog>();
        await walk.PassRewards();

        await walk.Tap("again");
        // Answering 0 leaves the page as it was, so "again" can be tapped anew; the second time
        // the plus button raises the count to two before 1 accepts.
        await walk.Answer<BpDeficientDialog>(0);
        await walk.Tap("again");
        await walk.Tap("buttonPlus");
        await walk.Answer<BpDeficientDialog>(1);
        // Two fights at once lead to a summary instead of the damage and rewards pages, which is
        // why PassAffinity follows here and not PassRewards.
        await walk.Page<StandardBattleIngameMainResultSummarize>("summary");
        Walk.Expect(status.BP == 0 && Walk.All<StandardBattleIngameMainResultSummarizeReportPanel>().Count == 2);
        await walk.PassAffinity();

        await walk.Tap("again");
        await walk.Answer<TextDialogS>(1);
        await walk.Dialog<RecoveryItemListDialogBp>();
        // Takes the last button of each panel and taps the first of these that is interactable. If
        // none is, First throws and the road ends here.
        await walk.Tap(Walk.All<RecoveryItemListDialogPanel>().Select(static panel => panel.Object.GetComponentsInChildren<Button>().Last())
            .First(static button => button.Interactable).Object);
        await walk.Dialog<RecoveryDialogBp>();
        await walk.Press(1);
        await walk.Answer<TextDialogS>();
        await walk.Answer<BpDeficientDialog>(1);
        await walk.SkipFight();
        await walk.PassRewards();
        await walk.Tap("next");
        await walk.Scene(SceneType.StandardBattleLevel);
    });
}

/// <summary>A loss with a single stone, by the back key alone.</summary>
sealed class FightLossRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        // The single number fills the params array, so the fight has only the second stone of deck
        // 1.
        StandardBattleIngameScene.ToNextScene(await FightWalk.Single(10, DomainModelManager.GetBattleDeckModel(1)!.ChaostoneNo2));
        await walk.Scene(SceneType.StandardBattleIngame);
        await walk.Back();
        await walk.Stop("finish", () => walk.IsShown("finish") && Walk.IsAtRest);
        // With the press before "finish", these two stand for the skip, finish and skip taps of
        // SkipFight.
        await walk.Back();
        await walk.Back();
        await walk.Page<StandardBattleIngameMainResultCenterDamage>("damage");
        Walk.Expect(FightWalk.Stamps is ["LOSE"]);
        await walk.Back();
        await walk.Page<StandardBattleIngameMainResult01>("rewards");
        await walk.Back();
        await walk.Page<StandardBattleIngameMainResult02>("affinity");
        await walk.Back();
        await walk.Dialog<DearnessClassDialog>();
        await walk.Wait(1);
        await walk.Back();
        await walk.Page<StandardBattleIngameMainResult02>("end");
        Walk.Expect(!walk.IsShown("again") && !walk.IsShown("report"));
        await walk.Back();
        await walk.Scene(SceneType.StandardBattleLevel);
    });
}

/// <summary>A battle of the story that is won and yet goes on; its lender is followed afterwards.</summary>
sealed class FightInStoryRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        var args = await FightWalk.InStory(11);
        // Sets where the story goes on after the fight; the wait for the library below looks for
        // this same presenter type.
        args.SetNextStorySelect(new StorySelectScene.SceneArgs { ViewPresenterType = PresenterType.mainCategory });
        StandardBattleIngameScene.ToNextScene(args);
        await walk.WatchFight();
        Walk.Expect(FightWalk.Stamps is ["CONTINUE"]);
        await walk.Tap("next");
        await walk.Answer<FriendFollowDialog>(1);
        await walk.Until(static () => SceneManager.CurrentSceneArgs is StorySelectScene.SceneArgs { ViewPresenterType: PresenterType.mainCategory },
            "reach the library");
        var followed = (await SystemManager.HttpRequest.User.APIFriendFollowee.Request(CancellationToken.None)).FolloweeFriendModelCollection;
        // The lender's stone is read from the last slot, and its FriendId must be among the
        // followees just requested.
        Walk.Expect(followed.Exists(friend => friend.UserId == args.BattleDeckChaostone[^1].FriendId));
    });
}
