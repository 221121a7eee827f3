/*
 * Checks the rules by which a research deck is put together: picking and lending support cards,
 * readiness and grade, the recommendation, the card picker, the event caps and the pager. Most
 * tests build a deck with the Deck helper, act on it and compare the ids that Supports reads back,
 * where -1 stands for an empty place. Those that need card data run inside a game through Play,
 * while the cap test works on its data class alone.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.CommonComponent.ResearchSupportDeck;
using Pelso.Playtest.Samples;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.ResearchDeck.ClassEvent;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Definitions.CAttributeType;

namespace Pelso.Application.Tests.RunSetup;

/// <summary>Cards 1 to 4 are the first hero's, 5 to 8 the second's and so on; 33 to 36 and 68 share one body.</summary>
public sealed class DeckEditTests
{
    const int RedStone = 0, BlueStone = 1;

    static void Play(Func<Task> test)
    {
        using var game = new PlayedGame(new());
        game.Play(_ => test());
    }

    /// <summary>
    /// Wraps a synchronous body for the overload above, so that tests without an await need not
    /// return a task.
    /// </summary>
    static void Play(Action test) => Play(() =>
    {
        test();
        return Task.CompletedTask;
    });

    static CardModel Card(long id, int level = 1) => DomainModelManager.CreateCardModel(new UCard { CardId = id, CardLv = level });
    /// <summary>
    /// A negative id makes an empty entry, matching the -1 under which empty places are read back.
    /// </summary>
    static ResearchDeckEditCardModel Own(long id) => new(id < 0 ? null : Card(id));
    static ResearchDeckEditCardModel Loan(long id, long lender = 7) =>
        new(new APIFriendCard.FriendCardInfo(new() { UserId = lender, CardId = id, CardLv = 1 }, Card(id), null, null));
    static long[] Supports(ResearchDeckEditData deck) => [.. deck.GetSupportCards().Select(static card => card.CardId)];

    /// <summary>
    /// Fills the places directly and not through PutSupportCard, so that a deck can also be built
    /// against the rules, for instance with one hero twice. A negative main card or a null stone
    /// leaves that place empty.
    /// </summary>
    static ResearchDeckEditData Deck(long main, long[] supports, int? stone = RedStone)
    {
        var deck = new ResearchDeckEditData(new(new() { DeckNo = 1 })) { ChaostoneModel = stone is { } number ? Specimens.Stone(number) : null };
        deck.SetMainCard(main < 0 ? null : Card(main));
        // Index counts from 0 while the support places count from 1.
        foreach (var (index, id) in supports.Index()) deck.SetSupportCard(index + 1, Own(id));
        return deck;
    }

    [Fact]
    public void A_picked_card_leaves_trades_places_or_pushes_its_hero_out() => Play(static () =>
    {
        (int Place, long Pick, long[] Becomes)[] cases =
        [
            (2, 9, [5, -1, 33, -1]), (1, 33, [33, 9, 5, -1]), (1, 10, [10, 5, 33, -1]), (1, 68, [68, 9, 5, -1]), (2, 11, [5, 11, 33, -1]),
            (4, 13, [5, 9, 33, 13]),
        ];
        foreach (var (place, pick, becomes) in cases)
        {
            // Built anew for each case, because picking changes the deck.
            var deck = Deck(1, [5, 9, 33]);
            deck.PutSupportCard(place, Own(pick));
            Assert.Equal(becomes, Supports(deck));
        }
    });

    [Fact]
    public void A_loan_replaces_the_own_copy_of_its_card_and_stays_when_picked_again() => Play(static () =>
    {
        var deck = Deck(1, [5, 9, 33, 13]);
        Assert.False(deck.IsFollwImageDisplay);
        // The second 7 picks the very same loan again, which has to stay, whereas an own card
        // picked again leaves. The 8 then exchanges it for another lender's copy.
        foreach (var lender in new[] { 7, 7, 8 })
        {
            deck.PutSupportCard(4, Loan(13, lender));
            Assert.Equal((13, lender, true), (deck.GetSupportCardModel(4).CardId, deck.GetSupportCardModel(4).FrinedUseId, deck.IsFollwImageDisplay));
        }
        deck.PutSupportCard(4, Own(13));
        // Picking the own copy ends the loan; a lender of -1 marks a card that is not borrowed.
        Assert.Equal((13, -1), (deck.GetSupportCardModel(4).CardId, deck.GetSupportCardModel(4).FrinedUseId));
    });

    [Fact]
    public void A_loan_teaches_its_skills_at_the_level_to_which_its_lender_has_raised_it() => Play(static () =>
    {
        // Only the lender's record says that the card is evolved, while the card model next to it
        // is a plain one. The skills therefore have to take their level from the record.
        var loan = new ResearchDeckEditCardModel(new APIFriendCard.FriendCardInfo(new() { CardId = 13, CardLv = 1, Evolution = 4 }, Card(13), null, null));
        // Comparing the distinct levels with a list of one also fails when there are no skills at
        // all.
        Assert.Equal([5], loan.EpChaoskillWithLevels.Select(static skill => skill.ChaoskillLv).Distinct());
        Assert.Equal([1], Own(13).EpChaoskillWithLevels.Select(static skill => skill.ChaoskillLv).Distinct());
    });

    [Fact]
    public void A_deck_is_ready_with_six_places_filled_and_no_hero_twice_and_is_graded_by_its_colours() => Play(static () =>
    {
        (ResearchDeckEditData Deck, bool IsReady, int Grade)[] cases =
        [
            (Deck(1, [5, 41, 25, 37]), true, 1), (Deck(1, [5, 41, 29, 37]), true, 2), (Deck(1, [9, 17, 21, 45]), true, 3),
            (Deck(1, [5, 41, 25, 37], BlueStone), true, 3),
            (Deck(-1, [5, 41, 25, 37]), false, 4), (Deck(1, [5, 41, 25, 37], null), false, 4), (Deck(1, [5, -1, 25, 37]), false, 2),
            (Deck(1, [5, 41, 25]), false, 2),
            (Deck(33, [68, 41, 25, 37]), false, 4),
        ];
        Assert.Equal(cases.Select(static c => (c.IsReady, c.Grade)), cases.Select(static c => (c.Deck.IsDeckStatusOK, c.Deck.GetSyncro())));
    });

    [Fact]
    public void The_values_follow_a_main_card_that_is_raised() => Play(static () =>
    {
        var deck = Deck(1, []);
        var before = deck.GetEmotionData(Red).Emotion;
        // Raises the model that the deck already holds and sets nothing on the deck, so a value
        // stored when the card was put in would be out of date.
        deck.MainCard.CardModel!.SetUCard(new() { CardId = 1, CardLv = 40 });
        Assert.True(deck.GetEmotionData(Red).Emotion > before);
    });

    [Fact]
    public void The_recommendation_takes_the_best_heroes_one_loan_at_most_and_the_stone_that_fits() => Play(static () =>
    {
        var deck = Deck(1, []);
        // Card 3 is of the main card's hero and must stay out. Cards 44, 43 and the loan 41 share
        // one hero, as do 8 and the loan 5, so of each group one can be taken.
        ResearchDeckEditCardModel[] offered = [Own(3), Own(9), Own(40), Own(8), Own(44), Own(43), Own(25), Loan(5), Loan(41, 8)];
        ChaostoneModel[] stones = [Specimens.Stone(15), Specimens.Stone(0), Specimens.Stone(6), Specimens.Stone(2)];
        new DeckRecommendation([Yellow, Red]).Fill(deck, offered, stones, 4);
        // Two loans are offered, but one is taken, and it sits in the last place.
        Assert.Equal([false, false, false, true], deck.GetSupportCards().Select(static card => card.IsRental));
        // The order of heroes is not fixed here, so they are sorted; hero 3, offered as card 9, is
        // the one left over.
        Assert.Equal([2, 7, 10, 11], deck.GetSupportCards().Select(static card => card.CharaModel!.CharaId).Order());
        Assert.Equal(25, deck.GetSupportCardModel(2).CardId);
        Assert.Same(stones[2], deck.ChaostoneModel);
    });

    [Fact]
    public void The_recommendation_fills_what_it_can() => Play(static () =>
    {
        // One deck has a main card but no stone, the other has no main card.
        var (poor, headless) = (Deck(1, [9, 13, 17], null), Deck(-1, [9]));
        foreach (var deck in new[] { poor, headless }) new DeckRecommendation([Red]).Fill(deck, [Own(2), Own(33), Own(68)], [], 4);
        // Card 2 is the main card's hero, and 33 and 68 are one hero, so a single card can be
        // placed. The three supports from before are gone: the recommendation starts from empty
        // places.
        Assert.Equal([33, -1, -1, -1], Supports(poor));
        // Without a main card the deck is left as it was.
        Assert.Equal([9, -1, -1, -1], Supports(headless));
    });

    [Fact]
    public void The_picker_selects_nothing_when_every_card_that_passes_the_filter_is_excluded() => Play(static async () =>
    {
        var heroes = Enum.GetValues<CChara>().ToList();
        // The second case leaves out just the first hero from the exclusions, so that there is one
        // card type to be selected.
        foreach (var (excluded, isSelected) in new[] { (heroes, false), (heroes[1..], true) })
        {
            var picker = new ListCard01DialogModelControlTypeWithoutCard(new(ListCard01DialogDefines.DialogType.WithoutCard) { ExclusionCharas = excluded });
            await picker.Prepare(CancellationToken.None);
            picker.SortSetting.SelectedSortType = Scene.Dialog.SortFilter.SortType.Rarity;
            Assert.True(picker.RefreshCardList());
            Assert.Equal(isSelected ? heroes[0] : null, picker.GetSelectedCardModel()?.CharaModel.Chara);
            // Picks the first excluded entry in the list, which exists in both cases, and expects
            // it to be refused.
            Assert.False(picker.Select(picker.ListCards.FindIndex(static entry => entry.IsExclusion)));
            await picker.Unload(CancellationToken.None);
        }
    });

    [Fact]
    public void What_a_deck_is_worth_in_an_event_stops_at_each_cap()
    {
        var worth = new ResearchDeckClassEventData(1);
        // Three members are added up. The points 300 + 250 + 0 would be 550 and stop at 500; 3
        // times 6 gives 18, below its cap; 3 times 5 gives 15, which is exactly at its cap and
        // already counts as full.
        foreach (var points in new[] { 300, 250, 0 }) worth.Set(false, (_, _) => points, (_, _) => 6, (_, _) => 5);
        Assert.Equal([(500, true), (18, false), (15, true)], worth.GetValueData().Select(static value => (value.EffectValue, value.IsMax)));
    }

    [Fact]
    public void The_pager_turns_past_its_ends_jumps_by_tabs_and_shows_the_deck_that_it_hands_over()
    {
        var sample = new ResearchSupportDeckSample();
        using var game = new PlayedGame(new());
        sample.Show(game, async walk =>
        {
            (string, int)[] steps = [("deckButtons.0", 6), ("deckButtons.1", 1), ("supportDeckTabs.4", 5), ("supportDeckTabs.1", 2), ("deckButtons.0", 1)];
            foreach (var (tap, deckNo) in steps)
            {
                await walk.Tap(tap);
                await walk.Wait(1);
                // Several pages exist side by side, so the one nearest to the middle is taken as
                // the one shown.
                var shown = Walk.All<ResearchSupportDeckPanel>().MinBy(static page => Math.Abs(page.Transform.Position.X))!;
                var handed = (0, 0);
                // The callback gets the deck number and its cards. The number of cards that are
                // not null must equal the icons on the page shown; if it were never called, the
                // initial (0, 0) would fail.
                sample.Pager.SupportDeckConfirmAction((number, cards) => handed = (number, cards.Count(static card => card != null)));
                Assert.Equal((deckNo, shown.Object.GetComponentsInChildren<Pelso.CommonComponent.CardIcon02View>().Count()), handed);
            }
            Assert.False(sample.Pager.IsCurrentDeckValid(CChara.Chara01));
            // Card 61 belongs to the sixteenth hero. With it the deck becomes valid for hero 1,
            // but not for hero 16, who would then be in it twice.
            await sample.Pager.TaskDeckUpdate(Card(61), 3, CancellationToken.None);
            Assert.Equal((true, false), (sample.Pager.IsCurrentDeckValid(CChara.Chara01), sample.Pager.IsCurrentDeckValid(CChara.Chara16)));
        });
    }
}
