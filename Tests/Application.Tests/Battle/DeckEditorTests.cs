/*
 * Checks how decks are put together: the automatic fill, event bonuses, borrowed stones, the deck
 * screens and the dialogs around them. Play gives each visit a fresh game. Some visits only
 * question models, using a deck from DeckWalk.Unshown that no screen displays; others enter a
 * scene or open a dialog, tap, and read the result from the view or from DeckWalk.View and
 * DeckWalk.Deck. WithBonus builds the stones with a chosen event effect that the bonus test needs.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.BattleLinkSkill;
using Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.DeckNameChange;
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.Scene.StandardBattle.StandardBattleDeck;
using Pelso.Scene.Torix.TorixBattleDeck;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Application.Tests.Battle;

public sealed class DeckEditorTests
{
    [Fact]
    public void The_automatic_fill_takes_the_strongest_of_a_colour_and_no_card_twice() => Play(static _ =>
    {
        var all = DomainModelManager.AllChaostoneModelCollection;
        foreach (var colour in Enum.GetValues<CAttributeType>())
        {
            // The best stone of each card is enough to know the right answer: the four highest of
            // these values are what a fill without repeated cards can reach.
            var bestOfEachCard = all.GroupBy(static stone => stone.CardId)
                .Select(card => card.Max(stone => BattleDeckChaostone.CalcValueWithDearness(stone, colour)));
            var chosen = BattleDeckRecommendation.Choose(all, colour, null);
            // Compares values and not stones, since two stones of equal strength are equally good
            // choices. The order counts too, strongest first.
            Assert.Equal(bestOfEachCard.OrderDescending().Take(4), chosen.Select(stone => BattleDeckChaostone.CalcValueWithDearness(stone, colour)));
            Assert.Distinct(chosen.Select(static stone => stone.CardId));
        }
        return Task.CompletedTask;
    });

    [Fact]
    public void An_events_bonus_counts_once_and_comes_first_in_the_fill() => Play(static _ =>
    {
        var classEvent = DomainModelManager.AllClassEventModelCollection[0];
        var effects = classEvent.SpecialEffectCardModelCollectionCategoryFirst.Concat(classEvent.SpecialEffectCardModelCollectionCategorySecond)
            .Concat(classEvent.SpecialEffectCardModelCollectionCategoryThird).Concat(classEvent.SpecialEffectCardModelCollectionCategoryFourth).ToList();
        // The three weakest stones of different cards, so that only their bonus can bring them to
        // the front of the fill.
        var weak = DomainModelManager.AllChaostoneModelCollection.OrderBy(static stone => stone.Score).DistinctBy(static stone => stone.CardId).Take(3)
            .ToList();
        // The first two share an effect and the third has another, which gives one repeated bonus
        // and one separate one.
        ChaostoneModel[] stones = [WithBonus(weak[0], effects[0]), WithBonus(weak[1], effects[0]), WithBonus(weak[2], effects[1])];
        var deck = DeckWalk.Unshown(-1, classEvent);

        deck.SetChaostone(stones.Select(static stone => new BattleDeckChaostone(stone)));
        // The second stone repeats the first one's effect and gets 0; the last 0 belongs to the
        // empty fourth slot.
        int[] values = [effects[0].GetEventPtSpecialEffectValue(0), 0, effects[1].GetEventPtSpecialEffectValue(0), 0];
        Assert.Equal(values, deck.GetAllChaostoneModel().Select(static slot => slot.SpecialEffectValue));
        // Asking for a first value above 0 keeps the sums from agreeing merely because every bonus
        // is 0.
        Assert.True(deck.ClassEvent!.SpecialEffectValue == values.Sum() && values[0] > 0);

        // The stones with a bonus are put in front of the full collection, which also holds the
        // same three without it.
        var chosen = BattleDeckRecommendation.Choose([.. stones, .. DomainModelManager.AllChaostoneModelCollection], CAttributeType.Non, classEvent);
        Assert.Equal([stones[0], stones[2]], chosen.Take(2));
        // Its effect is already counted through stones[0], and without a bonus it is among the
        // weakest.
        Assert.DoesNotContain(stones[1], chosen);
        return Task.CompletedTask;
    });

    [Fact]
    public void A_lent_stone_is_told_from_another_lenders_of_the_same_number_and_never_leaves_the_first_slot_empty() => Play(static async _ =>
    {
        // Takes the stone number that the most lenders share. The test needs at least two of them,
        // as twins[1] is used below.
        var twins = (await APIFriendChaostone.Request(8, default)).FriendChaostoneInfoList.GroupBy(static stone => stone.ChaostoneNo)
            .MaxBy(static same => same.Count())!.ToList();
        var deck = DeckWalk.Unshown();
        deck.SetChaostone([]);
        Assert.True(deck.Choose(3, Slot(twins[0])));
        // Same number but another lender, so this is an exchange and not a second tap on the same
        // stone: the slot stays filled and FriendId changes.
        Assert.True(deck.Choose(3, Slot(twins[1])));
        Assert.Equal((3, twins[1].UserId, twins[1].ChaostoneNo), (deck.GetRentalPositionIndex(), deck.FriendId, deck.GetRequestNo(3)));
        // The same stone of the same lender again takes it out, which Choose reports with false,
        // and the rental position falls back to -1.
        Assert.False(deck.Choose(3, Slot(twins[1])));
        Assert.Equal(-1, deck.GetRentalPositionIndex());

        // Slot 1 behaves differently: choosing the same stone twice leaves it in, so the position
        // stays 1 where slot 3 went to -1.
        deck.Choose(1, Slot(twins[0]));
        deck.Choose(1, Slot(twins[0]));
        Assert.Equal(1, deck.GetRentalPositionIndex());

        static BattleDeckChaostone Slot(APIFriendChaostone.FriendChaostoneInfo stone)
        {
            var slot = new BattleDeckChaostone(null);
            slot.Set(stone, []);
            return slot;
        }
    });

    [Fact]
    public void The_picker_of_loans_leaves_out_the_decks_cards_and_keeps_its_list_when_a_filter_leaves_nothing() => Play(static async _ =>
    {
        // Picks a card that is really on offer, so that the model has something to leave out.
        var taken = (await APIFriendChaostone.Request(8, default)).FriendChaostoneInfoList[0].CardId;
        var model = new RentalSelectDialogModel(new(8, [taken]));
        await model.Download(default);
        Assert.DoesNotContain(model.Shown, stone => stone.CardId == taken);
        Assert.Equal(model.Shown.OrderByDescending(static stone => (stone.ChaostoneRank, stone.LastAccessDate)), model.Shown);

        // Both are bit flags: ByRed (16) goes in as the order to sort by, Blue (2) as the choice
        // in filter group 2. A group with 0 does not filter.
        const int ByRed = 1 << 4, Blue = 1 << 1;
        Assert.NotEqual(0, model.GetFilterResult(ByRed, [(1, 0), (2, Blue), (3, 0)]));
        // No stone matches bit 30 of group 1, so the result is 0. The list must then keep both the
        // blue stones and their order by red from the call before, which the next check confirms.
        Assert.Equal(0, model.GetFilterResult(1, [(1, 1L << 30), (2, 0), (3, 0)]));
        Assert.Equal(model.Shown.Where(static stone => stone.AttributeType == CAttributeType.Blue).OrderByDescending(static stone => stone.Red), model.Shown);
        await model.Unload(default);
    });

    [Fact]
    public void Without_BP_a_refill_is_offered_and_no_battle_starts() => Play(static async walk =>
    {
        // Fights exactly as many battles as there is BP, which leaves 0.
        await Fought.Several(1, DomainModelManager.GetUserStatusModel().BP);
        StandardBattleDeckScene.ToNextScene(new(DomainModelManager.GetStandardBattleModel(1)!));
        await walk.Scene(SceneType.StandardBattleDeck);
        Assert.Equal("0", Count());
        await walk.Tap("startButton");
        await walk.Answer<TextDialogS>(1);
        await walk.Answer<RecoveryItemListDialogBp>();

        // Written straight into the device's own status, in place of using a recovery item.
        ServerDataManager.GetUStatus().BP = 2;
        await walk.Stop("refilled", () => walk.IsShown("moreButton"));
        // The text shows what the battle would cost, 1, and not the 2 now held. The unchanged
        // scene proves that the refill did not start the battle by itself.
        Assert.Equal(("1", SceneType.StandardBattleDeck), (Count(), SceneManager.CurrentSceneType));

        string Count() => walk.Driver.Find("textUseBp")!.GetComponent<Engine.Interface.Text>()!.Value;
    });

    [Fact]
    public void A_finger_that_has_held_a_stone_does_not_drag_the_decks() => Play(static async walk =>
    {
        TorixBattleDeckScene.ToNextScene();
        await walk.Scene(SceneType.TorixBattleDeck);
        var stone = Engine.Platform.Driver.Middle(DeckWalk.View.ActivePanel.GetChaostone(4).Object);
        // So slow that the finger counts as resting until the details have opened.
        await walk.Driver.Drag(stone, stone with { X = stone.X - 300 }, frames: 2400);
        await walk.Wait(1);
        // Still on the first deck in spite of the 300 moved to the left, with just the details
        // open.
        Assert.Equal((1, 1), (DeckWalk.Deck.DeckNo, DialogManager.Waiting.Count));
    });

    [Fact]
    public void A_deck_takes_no_name_that_the_server_would_refuse_on_leaving() => Play(static async walk =>
    {
        _ = DeckNameChangeDialog.Open(new(DeckWalk.Unshown()), default);
        await walk.Dialog<DeckNameChangeDialog>();
        // Refused are a line separator inside the name, and a か with 18 combining marks, which
        // shows as one character but is 19 chars long. An empty name is allowed.
        foreach (var (name, isTaken) in new[] { ("二\u2028行", false), ("二行", true), ("か" + new string('\u3099', 18), false), ("", true) })
        {
            await walk.Fill("inputField", name);
            await walk.Wait(.1);
            // The button is found by its label, so the component has to be looked up among the
            // label's parents.
            Assert.Equal(isTaken, walk.Driver.Find("変更")!.GetComponentInParent<Engine.Interface.Button>()!.Interactable);
        }
    });

    /// <summary>
    /// The screen opens on deck 1 and each tap counts from the deck last asked for, not from the
    /// one passing by: next, next, tab 5, previous goes 2, 3, 5, 4.
    /// </summary>
    [Theory]
    [InlineData(2, "DeckTab3", "previousButton")]
    [InlineData(6, "DeckTab4", "DeckTab2", "DeckTab6")]
    [InlineData(4, "nextButton", "nextButton", "DeckTab5", "previousButton")]
    public void Turned_again_while_it_moves_the_strip_ends_with_the_right_decks_in_and_beside_the_middle(int deckNo, params string[] taps) => Play(async walk =>
    {
        TorixBattleDeckScene.ToNextScene();
        await walk.Scene(SceneType.TorixBattleDeck);
        // Sent through the driver one right after another, with no wait until the last, so that
        // later taps meet a strip still in motion.
        foreach (var tap in taps) await walk.Driver.Tap(Engine.Platform.Driver.Middle(walk.Driver.Find(tap)!));
        await walk.Wait(2);

        var strip = DeckWalk.View.Strip;
        // Keeps the panels whose centre lies within one strip width of the middle, which is the
        // middle one and its two neighbours; the extra 1 allows for rounding.
        var beside = Walk.All<BattleDeckPanelView>().Where(panel => Math.Abs(strip.ToLocal(panel.Transform.ToWorld(default)).X) < strip.Size.X + 1)
            .OrderBy(static panel => panel.Transform.Position.X);
        // The right neighbour wraps round, 6 % 6 + 1 = 1. The left one is plain deckNo - 1, so the
        // cases have to end on decks 2 to 6.
        Assert.Equal([deckNo - 1, deckNo, deckNo % 6 + 1], beside.Select(static panel => panel.Deck!.DeckNo));
        Assert.Equal(deckNo, DeckWalk.Deck.DeckNo);
    });

    [Fact]
    public void The_guided_list_of_stones_gives_the_first_heros_oldest_plain_stone_for_the_one_tap_that_it_allows() => Play(static async walk =>
    {
        await walk.ForgetGuides();
        // Not awaited yet, because the dialog completes only once the guided tap has picked a
        // stone.
        var picking = ChaostoneListDialog.Open(new() { IsTutorial = true, IsRentalDisplay = true }, default);
        await walk.TapUntil(() => walk.IsShown("firstStone"), "hear the guide out", 20);
        await walk.TapThroughGuide(walk.Driver.Find("firstStone")!);
        await walk.Until(() => picking.IsCompleted, "be given the stone");

        // Plain means rarity R and the first hero; the oldest of these is the one with the lowest
        // number.
        var plain = DomainModelManager.AllChaostoneModelCollection.Where(static stone => stone.CardModel is { Rarity: CCardRarity.R, CharaModel.CharaId: 1 });
        Assert.Equal(plain.Min(static stone => stone.ChaostoneNo), (await picking).Chaostone!.ChaostoneNo);
        // The guide lets only its own tap through, so its filter has to be off again once the
        // stone is given.
        Assert.False(TutorialManager.IsFilterActive);
    });

    [Fact]
    public void An_events_list_of_skills_marks_only_what_it_raises() => Play(static async walk =>
    {
        var classEvent = DomainModelManager.AllClassEventModelCollection[0];
        var raised = classEvent.SpecialEffectBattleLinkSkillModelCollection.ConvertAll(static effect => effect.BattleLinkSkillModel!);
        // A skill that the event does not raise, put first in the list so that the marks must land
        // on the second panel alone.
        var plain = DomainModelManager.AllBattleLinkSkillModelCollection.Except(raised).First();
        _ = BattleLinkSkillDialogClassEvent.Open(new([plain, raised[0]], [], -1, classEvent), default);
        await walk.Dialog<BattleLinkSkillDialogClassEvent>();

        Assert.Equal([(false, false), (true, true)], Walk.All<BattleLinkSkillDialogPanel>()
            .Select(static panel => panel.Object.GetComponentsInChildren<Engine.Interface.Text>().Select(static label => label.Value).ToList())
            .Select(static texts => (texts.Contains("特効"), texts.Exists(static text => text.Contains("<color")))));
    });

    /// <summary>
    /// Builds a new model from the held row and master instead of changing the shared one. The
    /// effect goes in twice, as a row and as a model, and both must name the same effect. The stone
    /// must be in the device's table, or First throws.
    /// </summary>
    static ChaostoneModel WithBonus(ChaostoneModel stone, EventSpecialEffectCardModel effect)
    {
        var row = ServerDataManager.GetTable<UChaostone>()!.First(held => held.ChaostoneNo == stone.ChaostoneNo);
        var master = ServerDataManager.GetMChaostone(row.ChaostoneId)!;
        return new(row, [new() { EventSpecialEffectCardId = effect.EventSpecialEffectCardId }], master, master,
            ServerDataManager.GetTable<MResearchChaostoneRank>()!, new())
        {
            CardModel = stone.CardModel, CharaModel = stone.CharaModel, EventSpecialEffectCardModelCollection = [effect],
        };
    }

    static void Play(Func<Walk, Task> visit)
    {
        using var game = new PlayedGame(new());
        game.Play(visit);
    }
}
