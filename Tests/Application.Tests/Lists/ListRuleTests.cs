/*
 * Checks the rules by which cards, stones, presents, friends and honors are sorted and filtered. A
 * test first edits table rows, then has Manager.Initialize run, directly or through Cards or
 * Stones, and only then reads the models; presents are built without tables. The sorted or
 * filtered result is turned into a text of numbers, so one comparison covers both content and
 * order. Some tests also compare the plain dialog's rules with those of the tabbed one.
 */
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.Dialog.SortFilterWithTab;
using Pelso.Application.Tests.DomainModel;
using Pelso.SystemManager.HttpRequest.PresentBox;
using static Pelso.Scene.Dialog.SortFilter.SortFilterDialogCommon;

namespace Pelso.Application.Tests.Lists;

public sealed class ListRuleTests : StoreTests
{
    /// <summary>
    /// All four cards share hero and date, so Character, LoginDate and Obtain fall back to the
    /// common chain, 3 2 4 1 ascending. Descending gives 1 4 2 3, with the equal rarities 2 and 4
    /// turned round as well. Attribute compares the first colour and then the second: 4 (1,0), 1
    /// (1,2), 2 (2,1), 3 (2,4).
    /// </summary>
    [Theory]
    [InlineData(SortType.None, SortOrder.Ascending, "3 2 4 1")]
    [InlineData(SortType.LoginDate, SortOrder.Descending, "1 4 2 3")]
    [InlineData(SortType.Attribute, SortOrder.Ascending, "4 1 2 3")]
    [InlineData(SortType.Character, SortOrder.Ascending, "3 2 4 1")]
    [InlineData(SortType.Level, SortOrder.Descending, "3 1 4 2")]
    [InlineData(SortType.Obtain, SortOrder.Descending, "1 4 2 3")]
    public async Task Cards_follow_their_chain_of_keys_and_descending_turns_the_ties_too(SortType type, SortOrder order, string ids)
    {
        var cards = await Cards();
        Assert.Equal(ids, Ids(GetSortedCardList(cards, new() { SelectedSortType = type, SortOrder = order })));
    }

    [Fact]
    public async Task A_card_needs_one_value_of_every_category_and_colours_match_by_name()
    {
        var cards = await Cards();
        // An empty filter keeps all cards in the order they came.
        Assert.Equal("1 2 3 4", Ids(FilteredCardList(cards, new())));
        // Either colour of a card may match, so card 2 with colours (2,1) passes as red. The
        // filter's number for red is 0 while the card's is 1, so numbers cannot be compared
        // directly.
        Assert.Equal("1 2 4", Ids(FilteredCardList(cards, new() { SortFilterCardTypes = [SortFilterCardType.Red] })));
        // Cards 1, 2 and 3 have blue; rarity drops card 1, which is SSR, and the favourite mark
        // drops card 3.
        Assert.Equal("2", Ids(FilteredCardList(cards, new()
        {
            SortFilterCardTypes = [SortFilterCardType.Blue], SortFilterRarities = [CCardRarity.R, CCardRarity.SR],
            SortFilterFavoriteTypes = [SortFilterFavoriteType.On],
        })));
    }

    /// <summary>
    /// With both events running, card 1 is in both lists: it has an effect for event 1 and none for
    /// event 2. With no event left, no card counts as having an effect.
    /// </summary>
    [Theory]
    [InlineData(0, "", "1 2 3 4")]
    [InlineData(1, "1", "2 3 4")]
    [InlineData(2, "1", "1 2 3 4")]
    public async Task The_special_effect_is_that_of_any_event_still_to_end(int eventsLeft, string favored, string others)
    {
        Tables.Set<MEventClass>([new() { EventClassId = 1, EventId = 1, ClassId = 1 }, new() { EventClassId = 2, EventId = 2, ClassId = 2 }]);
        // The first eventsLeft events end in 2999 and the others in 2000. This has to happen
        // before Cards initializes the models.
        foreach (var (i, row) in Tables.Rows<MEvent>().Index()) row.EndDate = new(i < eventsLeft ? 2999 : 2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
        var cards = await Cards();
        // Clears the effects of all cards, so that card 1 with event 1 is the only match.
        cards.ForEach(static card => card.EventSpecialEffectCardModelCollection = []);
        cards[0].EventSpecialEffectCardModelCollection = [new(new(), new() { EventId = 1 })];

        Assert.Equal(favored, Ids(FilteredCardList(cards, new() { SortFilterSpecialEffectTypes = [SortFilterSpecialEffectType.On] })));
        Assert.Equal(others, Ids(FilteredCardList(cards, new() { SortFilterSpecialEffectTypes = [SortFilterSpecialEffectType.Off] })));
    }

    /// <summary>
    /// The colours are 0, 3, 0, 1, 4. Descending turns only the coloured stones, 4 2 5 into 5 2 4,
    /// while 1 and 3 with colour 0 stay at the end in their given order.
    /// </summary>
    [Theory]
    [InlineData(SortOrder.Ascending, "4 2 5 1 3")]
    [InlineData(SortOrder.Descending, "5 2 4 1 3")]
    public async Task Stones_without_a_colour_stay_last_and_as_they_came(SortOrder order, string numbers)
    {
        var stones = await Stones();
        Assert.Equal(numbers, Ids(GetSortedChaostoneList(stones, new() { SelectedSortType = SortType.Attribute, SortOrder = order })));
        Assert.Equal("1 3 4", Ids(FilteredChaostoneList(stones,
            new() { SortFilterChaostoneTypes = [SortFilterChaostoneType.Non, SortFilterChaostoneType.Red] })));
    }

    /// <summary>
    /// Group n is bit n - 1 in the tabbed dialog, for example group 4 is 1 &lt;&lt; 3. The skill
    /// with conditions 1 and 4 is the exception: 18 is 2 + 16, so it has bits 1 and 4 there but
    /// only group 2 in the plain dialog.
    /// </summary>
    [Theory]
    [InlineData(2, new long[] { 3 }, 1, 1 << 0)]
    [InlineData(12, new long[] { 3 }, 4, 1 << 3)]
    [InlineData(22, new long[] { 1, 4 }, 2, 18)]
    [InlineData(41, new long[] { 2 }, 7, 1 << 6)]
    [InlineData(63, new long[] { 3 }, 12, 1 << 11)]
    [InlineData(74, new long[] { 9 }, 15, 1 << 14)]
    [InlineData(82, new long[] { 30 }, 16, 1 << 15)]
    [InlineData(91, new long[0], 17, 1 << 16)]
    public async Task Both_dialogs_file_a_chaos_skill_under_its_group(int effect, long[] conditions, int group, long bits)
    {
        Tables.Rows<MChaoskill>()[0].ChaoskillEffectType = effect;
        Tables.Set<MChaoskillTriggerCondition>(
            [.. conditions.Select(static value => new MChaoskillTriggerCondition { ChaoskillId = 1, ChaoskillTriggerConditionValue = value })]);
        var stone = (await Stones())[0];
        stone.AcquiredChaoskillList = [DomainModelManager.GetChaoskillModel(1)!.GetChaoskillInfoWithLevel(1)];

        // Tries the 18 groups one at a time; the stone must pass for exactly one, so a skill filed
        // twice fails as well.
        Assert.Equal([group], Enumerable.Range(1, 18)
            .Where(each => FilteredChaostoneList([stone], new() { SortFilterChaoskillTypes = [(SortFilterChaoskillType)(each - 1)] }).Count == 1));
        Assert.Equal(bits, SortFilterWithTabDialogCommon.CalcBattleSkillBitShift(stone.AcquiredChaoskillList));
    }

    /// <summary>
    /// A filter of 0 lets everything through. Filter 2 and entry 6 share bit 2, which is enough
    /// only if one bit suffices. Otherwise the filter must contain all bits of the entry: 7 &amp; 6
    /// is 6 and hits, 2 &amp; 6 is 2 and misses. An entry without bits misses any filter that is
    /// set.
    /// </summary>
    [Theory]
    [InlineData(0, 0, false, true)]
    [InlineData(2, 0, false, false)]
    [InlineData(2, 6, true, true)]
    [InlineData(2, 6, false, false)]
    [InlineData(7, 6, false, true)]
    public void An_entry_hits_with_one_of_its_bits_or_with_all(long filter, long entry, bool oneIsEnough, bool isHit) =>
        Assert.Equal(isHit, SortFilterWithTabDialogCommon.IsHit(2, [(1, 0), (2, filter)], _ => entry, _ => oneIsEnough));

    /// <summary>
    /// UmLimit keeps presents 1 and 4, due in 2030 and 2998, while Limit keeps those due in 2999,
    /// here number 2. Other keeps only the honor, so the DearnessItem does not fall under it.
    /// </summary>
    [Theory]
    [InlineData(null, null, SortOrder.Descending, "4 3 2 1")]
    [InlineData(SortFilterPresentItemType.Diamond, null, SortOrder.Ascending, "1 2")]
    [InlineData(SortFilterPresentItemType.Other, null, SortOrder.Ascending, "3")]
    [InlineData(null, SortFilterPresentLimitType.UmLimit, SortOrder.Descending, "4 1")]
    [InlineData(SortFilterPresentItemType.Diamond, SortFilterPresentLimitType.Limit, SortOrder.Ascending, "2")]
    public void Presents_are_kept_by_kind_and_deadline(SortFilterPresentItemType? kind, SortFilterPresentLimitType? limit, SortOrder order, string numbers)
    {
        (CCommonRewardType Type, int Year)[] box =
            [(CCommonRewardType.DiamondFree, 2030), (CCommonRewardType.DiamondPaid, 2999), (CCommonRewardType.Honor, 2999),
                (CCommonRewardType.DearnessItem, 2998)];
        var presents = box.Select(static (present, i) => new APIPresentBox.PresentBoxInfo(new()
        {
            PresentBoxContentNo = i + 1, CommonRewardType = (int)present.Type, ReceiptDueDate = new(present.Year, 1, 1, 0, 0, 0, TimeSpan.FromHours(9)),
        }));
        var filter = new FilterSetting { SortFilterPresentItemTypes = OneOf(kind), SortFilterPresentLimitTypes = OneOf(limit) };

        Assert.Equal(numbers,
            string.Join(' ', GetPresentBoxList(presents, filter, new() { SortOrder = order }).Select(static present => present.PresentBoxContentNo)));
    }

    /// <summary>
    /// LoginDate ascending puts the shortest absence first: 1, 5, 9 days. Emotion goes by score.
    /// Colour 0 comes last in both directions, so ascending gives colours 1, 4, 0 and descending 4,
    /// 1, 0.
    /// </summary>
    [Theory]
    [InlineData(SortType.LoginDate, SortOrder.Ascending, "2 3 1")]
    [InlineData(SortType.Emotion, SortOrder.Descending, "1 2 3")]
    [InlineData(SortType.Attribute, SortOrder.Descending, "3 2 1")]
    [InlineData(SortType.Attribute, SortOrder.Ascending, "2 3 1")]
    public async Task Friends_are_sorted_by_their_absence_or_by_the_stone_that_they_lend(SortType type, SortOrder order, string ids)
    {
        await Manager.Initialize();
        (int Away, int Colour, int Score)[] friends = [(9, 0, 300), (1, 1, 200), (5, 4, 100)];
        var models = friends.Select((friend, i) => DomainModelManager.CreateFriendModel(new Friend
        {
            UserId = i + 1, CardId = 1, ChaostoneId = 1, ChaostoneRank = 1, Attribute = friend.Colour, Score = friend.Score,
            LastAccessDate = Tables.Now.AddDays(-friend.Away),
        }));

        Assert.Equal(ids, Ids(GetFriendList(models, new() { SelectedSortType = type, SortOrder = order })));
    }

    [Theory]
    [InlineData(null, null, null, "1 2 3")]
    [InlineData(SortFilterPossessionType.NotGet, null, null, "1 3")]
    [InlineData(null, CChara.Chara03, null, "1")]
    [InlineData(null, null, SortFilterCardClassType.Class3, "2 3")]
    [InlineData(SortFilterPossessionType.Get, null, SortFilterCardClassType.Class3, "2")]
    public async Task Honors_are_kept_by_owner_hero_and_class(SortFilterPossessionType? owned, CChara? hero, SortFilterCardClassType? form, string ids)
    {
        Tables.Set<UHonor>([new() { HonorId = 2 }]);
        // All three honors use option 3, but honor 1 as a hero and the others as a class. A filter
        // that compared only the number would mix them up.
        Tables.Set<MHonorFilter>([.. Enumerable.Range(1, 3).Select(static id => new MHonorFilter
        {
            HonorId = id, HonorFilterCategory = (int)(id == 1 ? CHonorFilterCategory.Chara : CHonorFilterCategory.Class), HonorFilterOptionId = 3,
        })]);
        await Manager.Initialize();
        var filter = new FilterSetting
        {
            SortFilterPossessionTypes = OneOf(owned), SortFilterCharacterTypes = OneOf(hero), SortFilterCardClassTypes = OneOf(form),
        };
        Assert.Equal(ids, Ids(GetFilteredHonorList(DomainModelManager.AllHonorModelCollection.Take(3), filter)));
    }

    [Fact]
    public async Task Effects_of_support_and_of_stones_match_by_name_though_their_numbers_differ()
    {
        Tables.Rows<MSupportEffect>().ForEach(static row => row.SupportEffectType = (int)CSupportEffectType.DropProbabilityBonus);
        Tables.Rows<MResearchPartSkill>().ForEach(static row => row.ResearchPartSkillEffectType = (int)CResearchPartSkillEffectType.EmotionBonusAll);
        Tables.Rows<UChaostone>().ForEach(static row => row.InheritanceAttribute = (int)CAttributeType.Blue);
        // The order within the tuple matters: Stones initializes the models before the first card
        // is read.
        var (stone, card) = ((await Stones())[0], DomainModelManager.AllCardModelCollection[0]);

        // Tries all values of the filter's enum; only the one with the same name as the effect may
        // let the card through.
        Assert.Equal([SortFilterSupportEffectType.DropProbabilityBonus],
            Enum.GetValues<SortFilterSupportEffectType>().Where(type => FilteredCardList([card], new() { SortFilterSupportEffects = [type] }).Count > 0));
        Assert.Equal([SortFilterResearchPartSkillType.EmotionBonusAll],
            Enum.GetValues<SortFilterResearchPartSkillType>().Where(type => Passes(new() { SortFilterResearchPartSkills = [type] })));
        Assert.Equal([SortFilterInheritanceBonusType.Blue],
            Enum.GetValues<SortFilterInheritanceBonusType>().Where(type => Passes(new() { SortFilterInheritanceBonusTypes = [type] })));

        bool Passes(FilterSetting filter) => FilteredChaostoneList([stone], filter).Count > 0;
    }

    /// <summary>
    /// Null gives an empty list, which leaves that category unrestricted.
    /// </summary>
    static List<T> OneOf<T>(T? value) where T : struct => value is { } one ? [one] : [];

    static string Ids<T>(IEnumerable<T> models) where T : DomainModelBase<T> => string.Join(' ', models.Select(static model => model.ID));

    /// <summary>
    /// Overwrites the first four cards with known values, initializes the models and returns those
    /// four. Hero and date are the same for all, so that sorting by them leaves only ties.
    /// </summary>
    async Task<List<CardModel>> Cards()
    {
        (CCardRarity Rarity, int First, int Second, int Level, bool IsFavorite)[] cards =
            [(CCardRarity.SSR, 1, 2, 5, true), (CCardRarity.SR, 2, 1, 5, true), (CCardRarity.R, 2, 4, 9, false), (CCardRarity.SR, 1, 0, 5, true)];
        foreach (var (i, card) in cards.Index())
        {
            var (master, own) = (Tables.Rows<MCard>()[i], Tables.Rows<UCard>()[i]);
            (master.CharaId, master.Attribute1, master.Attribute2) = (1, card.First, card.Second);
            // The rarity is written to the evolution, conversion and card rows alike, so the three
            // tables agree whichever of them is read.
            Tables.Rows<MCardEvolution>()[i].CardRarity = Tables.Rows<MCardConversion>()[i].CardRarity = master.CardRarity = (int)card.Rarity;
            (own.CardLv, own.IsFavorite, own.InsDate) = (card.Level, card.IsFavorite, Tables.Now);
        }
        await Manager.Initialize();
        return DomainModelManager.AllCardModelCollection[..cards.Length];
    }

    async Task<List<ChaostoneModel>> Stones()
    {
        int[] colours = [0, 3, 0, 1, 4];
        // Zip stops at the shorter side, so only the first five stones are recoloured.
        foreach (var (stone, colour) in Tables.Rows<UChaostone>().Zip(colours))
        {
            stone.Attribute = colour;
            // Gives each stone a sell row for its rank and new colour.
            Tables.Rows<MChaostoneSell>().Add(new() { ChaostoneRank = stone.ChaostoneRank, Attribute = colour });
        }
        await Manager.Initialize();
        return DomainModelManager.AllChaostoneModelCollection[..colours.Length];
    }
}
