using Api.App.Classes.PartsResponse;
using Pelso.Scene.Dialog.BattleRecommend;
using Pelso.Scene.Event.EventTop;
using Pelso.Server.Frame;
using Pelso.SystemManager.HttpRequest.StandardBattle;

namespace Pelso.Playtest.Roads;

/// <summary>Steps on the screens of an event.</summary>
public static class EventWalk
{
    public static ClassEventModel Event => EventTopScene.Latest;
    public static int Tickets => Event.BossTicketItemModel!.Num;

    public static EventBattleModel Boss(CEventBattleDifficulty difficulty) =>
        Event.EventBattleModelCollection.First(boss => boss.EventBattleDifficulty == difficulty);
    public static void KnowHelp() => LocalSaveManager.SetInt(nameof(PelsoLocalSaveKey.EventTopCarousel), (int)Event.EventId);

    /// <summary>A battle with the selected deck, without its screens.</summary>
    public static Task<EventBattleResult> Fight(CEventBattleDifficulty difficulty, int level = 1, int boost = 1)
    {
        var deck = DeckWalk.Unshown();
        return APIEventBattleStart.Request(new(Boss(difficulty), level, boost, deck.DeckNo, deck.DeckName,
            deck.GetChaostoneNo(1), deck.GetChaostoneNo(2), deck.GetChaostoneNo(3), deck.GetChaostoneNo(4), deck.GetBattleLinkSkillModels()),
            CancellationToken.None);
    }

    /// <summary>In a start of the program of its own, so that the next one finds the rows.</summary>
    public static void Prearrange(this PlayedGame game, Action<Visit> work) => game.Run(async walk =>
    {
        await walk.Boot();
        game.Arrange(work);
    });

    /// <summary>The hard boss of the first event has been fought at level 20, of 21 that are open.</summary>
    public static void WoundHardBoss(Visit visit) => visit.Rows<UEventBattle>().Put(new UEventBattle
    {
        EventBattleId = 13, EventBattleLv = 20, MaxEventBattleLv = 21, TotalBattleDamage = 4500, EventBattleState = (int)CEventBattleState.Occurred,
    });

    extension(Walk walk)
    {
        public string Words(string label) => walk.Driver.Find(label)!.GetComponent<Text>()!.Value;

        public async Task OpenEvent()
        {
            KnowHelp();
            await walk.GoHome();
            await walk.Tap("bannerButton");
            await walk.Scene(SceneType.ClassEvent);
        }

        /// <summary>From the choice of difficulty to the deck.</summary>
        /// <param name="row">of the list of levels, from 0</param>
        public async Task ChooseBoss(CEventBattleDifficulty difficulty, int row = 0)
        {
            await walk.Scene(SceneType.EventBattleLevel);
            await walk.Tap($"buttons.{difficulty - CEventBattleDifficulty.Easy}");
            await walk.Stop("levels", static () => Walk.IsAtRest);
            await walk.Tap("Level", row);
            await walk.Scene(SceneType.EventBattleDeck);
        }

        /// <summary>In the open dialog of the automatic fill.</summary>
        public async Task ChooseEventFill()
        {
            await walk.Answer<BattleRecommendDialog>(1);
            await walk.Stop("filled", static () => Walk.IsAtRest);
        }

        public async Task TapTab(int index)
        {
            await walk.Tap(((Component)Walk.All<DialogFrame>()[0].TopButtonSet!.GetDialogButtons().ElementAt(index)).Object);
            await walk.Wait(.6);
        }

        /// <summary>From the setup's map until the run plays itself.</summary>
        public async Task RunOnAuto()
        {
            await walk.SetOut();
            await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.ResearchIngame, "reach the run");
            await walk.ReachCommands();
            await walk.Stop("run");
            await walk.Tap("buttonAuto");
            await walk.Tap("buttonAuto");
        }

        public async Task ReachResultPage(string control)
        {
            await walk.SeeResult();
            for (var presses = 0; !walk.IsShown(control); presses++)
            {
                Walk.Expect(presses < 60);
                await walk.Driver.Press(Engine.Events.Key.Escape);
                await walk.Wait(1);
            }
            await walk.Stop(control);
        }
    }
}
