/*
 * Walks the preparation of a run: the three pages for hero, deck and district, the question about
 * an unfinished run, and the deck editor in the heroes' menu. The roads take their common steps
 * from SetupWalk and tap the rest themselves, waiting for each page or dialog before they act on
 * it. Expectations on the run or the saved decks come after the scene has changed, when the
 * choices have taken effect.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Dialog.ListSkill;
using Pelso.Scene.Dialog.RentalSupportSelect;
using Pelso.Scene.Dialog.ResearchDeckCheck;
using Pelso.Scene.Dialog.ResearchRecommendDeck;
using Pelso.Scene.Dialog.ResearchReturn;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.ResearchDeck;
using Pelso.Scene.Torix.TorixResearchDeck;

namespace Pelso.Playtest.Roads;

/// <summary>From home through all three steps into a run, with a hero of another team, a recommended deck, a loan and another district.</summary>
sealed class RunSetupRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.GoHome();
        await walk.Tap("researchButton");
        await walk.Page<ResearchDeck01View>();
        await walk.Drag("loopScrolllRect", new(-700, 0));
        await walk.Stop("second team");
        await walk.Tap("classPanels.3");
        await walk.Stop("fourth team");
        await walk.Tap("heroes.0");
        await walk.PickCard(0);
        await walk.Page<ResearchDeck02View>();
        // With only a hero chosen the deck is not ready, so "next" must be out of reach; the
        // recommended deck and the loan below open the way.
        Walk.Expect(!walk.Reachable().Exists(static control => control.Name == "next"));

        await walk.Tap("recommendDeck");
        await walk.Answer<ResearchRecommendDeckDialog>(1);
        await walk.Borrow();
        await walk.Tap("deckEffect");
        await walk.Dialog<ListSkillDialogSupportDeck>();
        await walk.Tap("カオスキル");
        await walk.Answer<ListSkillDialogSupportDeck>();
        await walk.Tap("next");
        await walk.Page<ResearchDeck03View>();

        await walk.Tap("areaDatas.1");
        await walk.Tap("requests");
        await walk.Stop("requests", static () => Walk.IsAtRest);
        await walk.Back();
        await walk.Page<ResearchDeck03View>();
        // Goes back to the deck and forward again after the district was chosen; the check for
        // Industrial_Area at the end shows that the choice outlives this.
        await walk.Back();
        await walk.Page<ResearchDeck02View>();
        await walk.Tap("next");
        await walk.Page<ResearchDeck03View>();

        await walk.Tap("start");
        await walk.Dialog<ResearchDeckCheckDialogConfirm>();
        // Index 3 is the fourth support, the place that Borrow filled through TapSupport(4), hence
        // a friend's card in the detail.
        await walk.Hold("supports.3/iconButton");
        await walk.Dialog<FriendCardDetailDialog>();
        await walk.Back();
        await walk.Dialog<ResearchDeckCheckDialogConfirm>();
        // Read just before the tap that spends RP, so that the difference is the price of this one
        // start.
        var points = DomainModelManager.GetUserStatusModel().GetCurrentRP();
        await walk.Tap("start");
        await walk.Scene(SceneType.ResearchIngame);
        Walk.Expect(Runs.Current is { MainCardModel.CharaId: 2, AreaModel.Area: CResearchArea.Industrial_Area, RentalUserId: > 0 });
        Walk.Expect(DomainModelManager.GetUserStatusModel().GetCurrentRP() == points - ResearchDeckCommon.GetConsumeRp());
    });
}

/// <summary>A new player reads both helps, finds a district locked, and sets out with four cards of their own.</summary>
sealed class FirstRunSetupRoad : Road
{
    public override Setup Setup => new(FirstPlayer.Beginner);

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        ResearchDeckScene.ToNextScene();
        await walk.Page<ResearchDeck01View>();
        await walk.Tap("デッキから選ぶ");
        await ReadHelp(walk);
        await walk.TapSupport(4);
        await walk.Dialog<RentalSupportSelectDialog>();
        // Fills the fourth place with a card of the player's own instead of a loan, which is why
        // the run's RentalUserId is expected to be -1.
        await walk.Tap("cardSelect");
        await walk.Answer<ListCard01Dialog>(1);
        await walk.Page<ResearchDeck02View>();
        await walk.Tap("next");
        await ReadHelp(walk);
        await walk.Tap("areaDatas.4");
        await walk.Page<ResearchDeck03View>();
        // District 4 is locked for this player, so "start" must not be reachable; district 0 is
        // then chosen to go on.
        Walk.Expect(!walk.Reachable().Exists(static control => control.Name == "start"));
        await walk.Tap("areaDatas.0");
        await walk.SetOut();
        await walk.Scene(SceneType.ResearchIngame);
        Walk.Expect(Runs.Current.RentalUserId == -1);
        CSubTutorialType[] seen = [CSubTutorialType.ResearchAllSelect, CSubTutorialType.ResearchAreaSelect, CSubTutorialType.ResearchStart];
        // The user's status is fetched once, after the run has begun, and asked about all three
        // helps.
        Walk.Expect(seen.All(DomainModelManager.GetUserStatusModel().IsEnd));
    });

    static async Task ReadHelp(Walk walk)
    {
        await walk.Dialog<CarouselDialog>();
        // Swipes and tries to go back until the dialog is closed, so the helps may differ in their
        // number of pages.
        while (Walk.IsOpen<CarouselDialog>())
        {
            await walk.Driver.Drag(Screen.Size / 2 + new System.Numerics.Vector2(250, 0), Screen.Size / 2 - new System.Numerics.Vector2(250, 0));
            await walk.Back();
            await walk.Wait(.5);
        }
    }
}

/// <summary>An unfinished run is left alone, taken up again, and at last given up.</summary>
sealed class UnfinishedRunRoad : Road
{
    /// <summary>
    /// Three starts of the program that build on each other: the first only brings a run to turn 4,
    /// the second leaves and resumes it, the third gives it up. Their order cannot be changed.
    /// </summary>
    public override void Go(PlayedGame game)
    {
        game.Play(static walk => Runs.To(1, 4));
        game.Play(static async walk =>
        {
            await walk.GoHome();
            await walk.Tap("researchButton");
            await walk.Dialog<ResearchReturnDialog>();
            // Leaving the question must not touch the run, so the next tap on researchButton has
            // to bring the question again.
            await walk.Back();
            await walk.Tap("researchButton");
            await walk.Answer<ResearchReturnDialog>(1);
            await walk.Scene(SceneType.ResearchIngame);
            await walk.ReachCommands();
            Walk.Expect(Runs.Current.CurrentTurn == 4 && !FadeResearchManager.IsIn);
        });
        game.Play(static async walk =>
        {
            await walk.GoHome();
            await walk.Tap("researchButton");
            // Answer 0 declines and must lead back to the same dialog, which the second round
            // waits for; answer 1 gives the run up, and researchButton then opens the first page.
            foreach (var answer in new[] { 0, 1 })
            {
                await walk.Dialog<ResearchReturnDialog>();
                await walk.Tap("researchCancelButton");
                await walk.Answer<TextDialogS>(answer);
            }
            await walk.Tap("researchButton");
            await walk.Page<ResearchDeck01View>();
            Walk.Expect(!DomainModelManager.IsCreatedResearchModel);
        });
    }
}

/// <summary>In the heroes' menu two supports trade places, one leads as well, the stone is changed and a second deck is filled; leaving saves both.</summary>
sealed class RunDecksRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        // Taken out as plain values before anything is edited, so the checks at the end have the
        // old deck to compare with.
        var (first, second, stone) = (Deck(1).SupportCardId1, Deck(1).SupportCardId2, Deck(1).ChaostoneNo);
        var cards = SortFilterDialogCommon.GetSortedAndFilteredCardList(new(), new() { SelectedSortType = SortType.Rarity });
        // The position in the list sorted by rarity serves as the index in the picker, so both
        // must have the same order.
        var place = cards.ToList().FindIndex(card => card.CardId == second);
        TorixResearchDeckScene.ToNextScene();
        await walk.Scene(SceneType.TorixResearchDeck);
        await walk.TapSupport(1);
        // The second support is picked for the first place. As it already stands in the deck, the
        // two trade: (first, second) becomes (second, first).
        await Pick(place);

        await walk.Scene(SceneType.TorixResearchDeck);
        await walk.Tap("chaostone/iconButton");
        await walk.Dialog<ChaostoneListDialog>();
        await walk.Tap("iconButton", 3);
        // The same card also becomes the leader, so the main card and the first support are both
        // expected to be "second".
        await Lead(place);

        // Tabs count from 0, so this is deck 6. Its leader is set to cards[1], and the
        // recommendation fills in supports and stone.
        await walk.Tap("tabs.5");
        await Lead(1);
        await walk.Tap("recommendDeck");
        await walk.Answer<ResearchRecommendDeckDialog>(1);
        await walk.Scene(SceneType.TorixResearchDeck);
        await walk.Back();
        // The decks are checked only after the scene has been left, because leaving is what saves
        // them.
        await walk.Until(static () => SceneManager.CurrentSceneType != SceneType.TorixResearchDeck && !SceneManager.IsMoving, "leave");
        Walk.Expect((Deck(1).MainCardId, Deck(1).SupportCardId1, Deck(1).SupportCardId2) == (second, second, first) && Deck(1).ChaostoneNo != stone);
        Walk.Expect(Deck(6).MainCardId == cards[1].CardId && Deck(6) is { SupportCardModel3: not null, ChaostoneModel: not null });
        walk.Game.CheckBooks();

        async Task Lead(int card)
        {
            await walk.Scene(SceneType.TorixResearchDeck);
            await walk.Driver.Tap(Driver.Middle(Walk.All<ResearchDeckEditCardInfo>()[0].Object.FindBelow("icon01View")!));
            await Pick(card);
        }

        async Task Pick(int card)
        {
            await walk.Dialog<ListCard01Dialog>();
            // PickCard looks for exactly one cell with this index and throws if there is none, so
            // the list is brought to the card first.
            Walk.All<ListView>()[0].ScrollTo(card);
            await walk.PickCard(card);
        }

        static ResearchDeckModel Deck(int number) => DomainModelManager.GetResearchDeckModel(number)!;
    });
}
