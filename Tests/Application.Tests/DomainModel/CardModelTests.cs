/*
 * Checks what card and stone models report when the player's rows are missing, changed or removed.
 * Each test alters the sample tables first and then runs Manager.Initialize, because the models
 * are built from the tables at that point. Later changes go through the update and delete methods
 * of DomainModelManager, and decks follow only after UpdateChaostoneRelations.
 */
namespace Pelso.Application.Tests.DomainModel;

public sealed class CardModelTests : StoreTests
{
    [Fact]
    public async Task A_card_that_the_player_does_not_own_says_so_in_all_it_shows()
    {
        // The rarity is set in all three tables at once so that the card and its evolution and
        // conversion rows still agree.
        Tables.Rows<MCardEvolution>()[0].CardRarity = Tables.Rows<MCardConversion>()[0].CardRarity = Tables.Rows<MCard>()[0].CardRarity = (int)CCardRarity.SSR;
        Tables.Set<UCard>([]);
        await Manager.Initialize();
        var card = DomainModelManager.GetCardModel(1)!;

        // Values from the player's own row become -1 when there is none, while the highest level
        // comes from the master tables and stays at 75.
        Assert.Equal((-1, -1, -1, -1, 75), (card.CardLv, card.Exp, card.Training, card.Evolution, card.CardLvMax));
        Assert.Equal((false, false, false, false), (card.HasCard, card.IsLevelMax, card.IsTrainingMax, card.HasChaostoneMovie));
        // The date is a fixed one far ahead and not null, so code that sorts or compares dates
        // needs no special case.
        Assert.Equal(new DateTimeOffset(2999, 12, 31, 23, 59, 59, TimeSpan.FromHours(9)), card.InsDate);
        Assert.Empty(DomainModelManager.GetHasCardModelCollection());
    }

    [Fact]
    public async Task Support_effects_are_listed_where_the_card_first_reaches_each_level()
    {
        // The -1 marks an empty slot, so the level given for the second effect at card level 1
        // must not produce an entry.
        var card = Tables.Rows<MCard>()[0];
        (card.SupportEffectId1, card.SupportEffectId2, card.SupportEffectId3, card.SupportEffectId4) = (5, -1, -1, -1);
        Tables.Set<MSupportEffectLv>(
        [
            new() { CardRarity = card.CardRarity, CardLv = 1, SupportEffect1Lv = 1, SupportEffect2Lv = 1 },
            new() { CardRarity = card.CardRarity, CardLv = 10, SupportEffect1Lv = 1 },
            new() { CardRarity = card.CardRarity, CardLv = 20, SupportEffect1Lv = 2 },
        ]);
        await Manager.Initialize();

        var effects = DomainModelManager.GetCardModel(1)!.GetAllSupportEffectInfoWithAcquireCardLvList();

        // Card level 10 repeats effect level 1 and is left out. The list has level 1 from card
        // level 1 and level 2 from card level 20.
        Assert.Equal([(5L, 1, 1), (5L, 2, 20)], effects.Select(e => (e.EffectId, e.EffectLv, e.AcquireCardLv)));
    }

    [Fact]
    public async Task A_stone_keeps_what_it_was_made_of_and_takes_its_marks_from_the_latest_row()
    {
        await Manager.Initialize();
        var stone = DomainModelManager.GetChaostoneModel(1)!;
        // The value is read before the update because the update changes this same model, which is
        // not fetched again.
        var red = stone.AttributeValueSet.Red.Value;
        var changed = Tables.MakeRow<UChaostone>(1);
        (changed.Red, changed.Score, changed.IsFavorite) = (red + 100, 4321, !stone.IsFavorite);

        await DomainModelManager.UpdateChaostoneModels([changed], default);

        // The added 100 is ignored, as the red value is fixed when the stone is made; the score
        // and the favourite mark do follow the new row.
        Assert.Equal((red, 4321, changed.IsFavorite), (stone.AttributeValueSet.Red.Value, stone.Score, stone.IsFavorite));
    }

    [Fact]
    public async Task New_stones_find_their_place_and_sold_ones_leave_their_decks()
    {
        Tables.Set<UChaostone>([Tables.MakeRow<UChaostone>(3), Tables.MakeRow<UChaostone>(9)]);
        // The deck names stone 5 before the player has it, so its second slot is empty instead of
        // failing the build.
        var deck = Tables.Rows<UBattleDeck>()[0];
        (deck.ChaostoneNo1, deck.ChaostoneNo2) = (9, 5);
        await Manager.Initialize();
        Assert.Null(DomainModelManager.GetBattleDeckModel(deck.DeckNo)!.ChaostoneModel2);

        // The same stone comes twice in one answer and must be added once, between 3 and 9, since
        // the collection is ordered by number.
        await DomainModelManager.UpdateChaostoneModels([Tables.MakeRow<UChaostone>(5), Tables.MakeRow<UChaostone>(5)], default);
        await DomainModelManager.UpdateChaostoneRelations(default);
        Assert.Equal([3, 5, 9], DomainModelManager.GetAllChaostoneModelCollection().Select(c => c.ChaostoneNo));
        Assert.Equal(5, DomainModelManager.GetBattleDeckModel(deck.DeckNo)!.ChaostoneModel2!.ChaostoneNo);

        // The rows passed are the stones that remain, not the ones to remove: 3 and 9 go and 5
        // stays. Passing the sold stones here would delete all the others.
        await DomainModelManager.DeleteChaostoneModels([Tables.MakeRow<UChaostone>(5)], default);
        await DomainModelManager.UpdateChaostoneRelations(default);
        Assert.Equal([5], DomainModelManager.GetAllChaostoneModelCollection().Select(c => c.ChaostoneNo));
        Assert.Null(DomainModelManager.GetBattleDeckModel(deck.DeckNo)!.ChaostoneModel1);
    }
}
