/*
 * Runs standard and story battles through a simulated device whose player is already experienced.
 * The constructor takes the four stones of the first stored deck, and the request builders at the
 * end turn stones into the decks that are sent. Arrange changes the player's data before a battle,
 * while Rows, Status and Look read the outcome. Where chance plays a part, the tests repeat
 * battles and compare ranges or groups instead of single results. Battles cost BP, so tests with
 * many of them first raise the amount above the normal limit.
 */
using Api.App.Classes.Battle;
using StoryBattleChaostone = Api.App.Classes.PartsRequest.StoryBattleChaostone;
using SentDeck = Api.App.Classes.PartsRequest.UBattleDeck;

namespace Pelso.Server.Tests.Battles;

public sealed class BattleTests : IDisposable
{
    /// <summary>
    /// The first four are battle ids. NotWon must be one the experienced player has yet to win,
    /// since one test needs its first reward and another needs it refused for repeated battles.
    /// Refusal is the status of a broken battle rule.
    /// </summary>
    const int Won = 1, NotWon = 6, Hardest = 10, InStory = 8, Refusal = 470;

    readonly Device _device = new(FirstPlayer.Experienced);
    readonly long[] _best;

    public BattleTests()
    {
        var deck = _device.Rows<UBattleDeck>()[0];
        _best = [deck.ChaostoneNo1, deck.ChaostoneNo2, deck.ChaostoneNo3, deck.ChaostoneNo4];
    }

    /// <summary>
    /// BP is held in two parts, the normal amount and what exceeds it. Comparing the sum keeps a
    /// test independent of the part a battle is paid from.
    /// </summary>
    int BP => _device.Status.BP + _device.Status.BPOverPt;

    public void Dispose() => _device.Dispose();

    [Fact]
    public void A_first_win_pays_once_and_stores_its_deck()
    {
        var (bp, wins) = (BP, _device.Rows<UActivityStatus>()[0].BattleWinCount);
        // The stones are sent in a different order from the stored deck, so finding _best[3] first
        // in deck 6 proves that the sent deck was saved.
        var first = _device.Call(BattleApi.Standard, Single(NotWon, _best[3], _best[0], _best[1], _best[2]));
        var second = _device.Call(BattleApi.Standard, Single(NotWon, _best[3], _best[0], _best[1], _best[2]));

        Assert.True(first.IsWin && second.IsWin);
        // The diamonds belong to the first win; the second win pays just the coins.
        Assert.Equal([Reward.Diamonds(80), Reward.Coins(600)], first.RewardList!.ItemEventInfo!.Select(Reward.Of));
        Assert.Equal([Reward.Coins(600)], second.RewardList!.ItemEventInfo!.Select(Reward.Of));
        Assert.Equal((6, _best[3]), second.UBattleDeck!.Select(static deck => (deck.DeckNo, deck.ChaostoneNo1)).Single());
        Assert.Equal((bp - 2, wins + 2), (BP, _device.Rows<UActivityStatus>()[0].BattleWinCount));
    }

    [Fact]
    public void A_loss_pays_a_third_of_the_coins_and_reports_every_filled_slot()
    {
        var before = _device.Rows<UDearnessLvChara>().Sum(static row => row.DearnessPt);
        // Slot 2 is left empty, so the reports must carry the slot numbers 1 and 3 and not be
        // counted through.
        var lost = _device.Call(BattleApi.Standard, Single(Hardest, _best[0], -1, _best[1]));

        Assert.False(lost.IsWin);
        Assert.Equal([1, 3], lost.BattleReportList!.Select(static report => report.No));
        Assert.Equal(lost.BattleDamage, lost.BattleReportList!.Sum(static report => report.BattleDamage));
        // Damage spreads by up to 5 percent around the power. A power of 1000 allows 950 to 1050.
        Assert.All(lost.BattleReportList!, static report => Assert.InRange(report.BattleDamage, report.CombatPower * 95 / 100, report.CombatPower * 105 / 100));
        // Joining both lists shows in one comparison that a loss brings coins and no drops.
        Assert.Equal([Reward.Coins(333)], lost.RewardList!.ItemEventInfo!.Concat(lost.DropRewardList!.ItemEventInfo!).Select(Reward.Of));
        Assert.DoesNotContain(_device.Rows<UStandardBattle>(), static row => row.StandardBattleId == Hardest);
        // Two stones fought, so the points for a loss are added twice over all heroes.
        Assert.Equal(before + 2 * CDearnessPt.StandardBattleLv10LoseDearnessPt, _device.Rows<UDearnessLvChara>().Sum(static row => row.DearnessPt));
    }

    [Theory]
    [InlineData(0, 48, 52)]
    [InlineData(5, 63, 67)]
    public void Drops_come_as_often_as_promised_and_a_campaign_doubles_them(int listeningLv, int leastPercent, int mostPercent)
    {
        const int Battles = 2000;
        _device.Arrange(visit =>
        {
            visit.Player.Status.BPOverPt = Battles;
            // The stones' own skills would shift the drop rate, so they are removed and the one
            // under test is then given to a single stone. Without it the rate is about 50 percent,
            // with level 5 about 65.
            foreach (var no in _best) visit.Rows<UChaostone>().Need(no).ChaoskillList = [];
            if (listeningLv > 0) visit.Rows<UChaostone>().Need(_best[1]).ChaoskillList = [new() { ChaoskillId = 91, ChaoskillLv = listeningLv }];
        });
        var results = _device.Call(BattleApi.StandardMulti, Several(Won, Battles)).ResultList!;

        var common = _device.Look(static visit => visit.Master<MStandardBattle>(Won).DropReward![0].OptionId);
        // Integer division drops the fraction, so 52.9 percent still counts as 52.
        Assert.InRange(results.Count(result => result.DropRewardList!.ItemEventInfo!.Exists(drop => drop.OptionId == common)) * 100 / Battles, leastPercent,
            mostPercent);
        // The campaign doubles by sending the same drops a second time in a list of its own, so
        // the two lists must match in order and amount.
        Assert.All(results, static result => Assert.Equal(
            result.DropRewardList!.ItemEventInfo!.Select(Reward.Of), result.CampaignDropRewardList!.ItemEventInfo!.Select(Reward.Of)));
    }

    [Fact]
    public void A_skill_by_chance_is_reported_only_when_it_has_raised_the_power()
    {
        _device.Arrange(visit =>
        {
            visit.Player.Status.BPOverPt = 40;
            visit.Rows<UChaostone>().Need(_best[0]).ChaoskillList = [new() { ChaoskillId = 81, ChaoskillLv = 5 }];
        });
        // The battles are grouped by whether the skill was reported. Both groups must occur,
        // because Min and Max throw on an empty group of numbers.
        var powers = Enumerable.Range(0, 40).Select(_ => _device.Call(BattleApi.Standard, Single(Hardest, _best[0])).BattleReportList![0])
            .ToLookup(static report => report.ChaoskillIdList is [81], static report => report.CombatPower);

        // The weakest power with the skill must beat the strongest without it, so a report without
        // effect or an effect without report would fail.
        Assert.True(powers[true].Min() > powers[false].Max());
    }

    [Fact]
    public void A_skill_of_a_pair_raises_those_two_alone_and_only_together()
    {
        const int OfSoratoAndRekka = 71;
        // Picks the first stone of a hero and throws if the player owns none, so the experienced
        // player must have stones of heroes 1, 2 and 3.
        long StoneOf(long hero) => _device.Look(visit =>
            visit.Rows<UChaostone>().First(stone => visit.Master<MChaostone>(stone.ChaostoneId).CharaId == hero).ChaostoneNo);
        long[] deck = [StoneOf(1), StoneOf(2), StoneOf(3)];
        int[] Powers(params long[] stones) =>
            [.. _device.Call(BattleApi.Standard, Single(Hardest, stones)).BattleReportList!.Select(static r => r.CombatPower)];
        // Sets the skills of the first stone, clears the other two and refills BP for the battles
        // that follow. It must run before each set of measurements.
        void Speak(params Chaoskill[] skills) => _device.Arrange(visit =>
        {
            visit.Player.Status.BPOverPt = 4;
            foreach (var no in deck) visit.Rows<UChaostone>().Need(no).ChaoskillList = [];
            visit.Rows<UChaostone>().Need(deck[0]).ChaoskillList = [.. skills];
        });
        Speak();
        // Measured without skills, as the base for both comparisons below.
        var (together, apart) = (Powers(deck), Powers(deck[0], deck[2]));
        Speak(new Chaoskill { ChaoskillId = OfSoratoAndRekka, ChaoskillLv = 5 });

        Assert.Equal([true, true, false], Powers(deck).Zip(together, static (now, before) => now > before));
        // Without its partner the skill must change nothing at all. Exact equality works because
        // the power, unlike the damage, has no random spread here.
        Assert.Equal(apart, Powers(deck[0], deck[2]));
    }

    [Fact]
    public void What_the_rules_forbid_is_refused_and_takes_nothing()
    {
        // Stone ids that differ in their last digit alone belong to the same card, for example 121
        // and 125, which both give 12. Two such stones may not share a deck.
        var twins = _device.Rows<UChaostone>().GroupBy(static stone => stone.ChaostoneId / 10).First(static card => card.Count() > 1).ToList();
        // The standard rows break one rule at a time: an unknown stone, an empty deck, an empty
        // first slot, a stone used twice, two stones of one card, repeating a battle not yet won,
        // one battle more than BP allows, and a negative count. In the last two story rows a stone
        // takes the lent stone's position 1, or a position beyond the four slots.
        Assert.All(
        [
            _device.Refused(BattleApi.Standard, Single(Won, 99999)),
            _device.Refused(BattleApi.Standard, Single(Won)),
            _device.Refused(BattleApi.Standard, Single(Won, -1, _best[0])),
            _device.Refused(BattleApi.Standard, Single(Won, _best[0], _best[0])),
            _device.Refused(BattleApi.Standard, Single(Won, twins[0].ChaostoneNo, twins[1].ChaostoneNo)),
            _device.Refused(BattleApi.StandardMulti, Several(NotWon, 2)),
            _device.Refused(BattleApi.StandardMulti, Several(Won, BP + 1)),
            _device.Refused(BattleApi.StandardMulti, Several(Won, -3)),
            _device.Refused(BattleApi.Story, Story(lent: 111)),
            _device.Refused(BattleApi.Story, Story(lent: 81, (_best[0], 1))),
            _device.Refused(BattleApi.Story, Story(lent: 81, (_best[0], 5))),
        ], static pair => Assert.Equal(Refusal, pair.Status));

        using var newcomer = new Device();
        // No own stones are sent, so neither of the position errors above can be the cause of this
        // refusal.
        Assert.Equal(Refusal, newcomer.Refused(BattleApi.Story, Story(lent: 81)).Status);
    }

    [Fact]
    public void The_guided_battle_is_won_by_its_first_lent_stone_alone_and_costs_nothing()
    {
        var (bp, decks) = (BP, _device.Rows<UBattleDeck>().ConvertAll(static deck => deck.ChaostoneNo1));
        _device.Arrange(static visit =>
        {
            // The heroes are put back to level 1 and the story wins are cleared, so a win cannot
            // come from the player's progress.
            foreach (var hero in visit.Rows<UDearnessLvChara>()) hero.DearnessLv = 1;
            foreach (var battle in visit.Rows<UStoryBattle>()) battle.IsWin = false;
        });
        var first = _device.Look(static visit => visit.Masters<MStoryChaostone>()[0]);

        // Twenty wins in a row make it unlikely that the result depends on chance.
        Assert.All(Enumerable.Range(0, 20), _ => Assert.True(_device.Call(BattleApi.Story, Story(first.StoryChaostoneId)).IsWin));
        // Story always sends battle InStory, so the first lent stone in the master data must
        // belong to that battle.
        Assert.Equal([first.StoryBattleId], _device.Rows<UStoryBattle>().Where(static row => row.IsWin).Select(static row => row.StoryBattleId));
        Assert.Equal(bp, _device.Look(static visit => visit.Player.Status.BP + visit.Player.Status.BPOverPt));
        Assert.Equal(decks, _device.Look(static visit => visit.Rows<UBattleDeck>().Select(static deck => deck.ChaostoneNo1).ToList()));
    }

    static SentDeck Deck(long[] stones)
    {
        // Padding with four times -1, the mark of an empty slot, lets a caller name any number of
        // stones up to four: a, -1, b becomes a, -1, b, -1. Stones after the fourth would be
        // dropped silently.
        long[] slots = [.. stones, -1, -1, -1, -1];
        return new() { DeckNo = 6, DeckName = "予備", ChaostoneNo1 = slots[0], ChaostoneNo2 = slots[1], ChaostoneNo3 = slots[2], ChaostoneNo4 = slots[3] };
    }

    static StandardRequest Single(long battle, params long[] stones) => new() { StandardBattleId = battle, UseDeckNo = 6, UBattleDeck = Deck(stones) };

    StandardMultiRequest Several(long battle, int count) => new() { StandardBattleId = battle, Count = count, UseDeckNo = 6, UBattleDeck = Deck(_best) };

    /// <summary>
    /// The lent stone always takes position 1, so own stones need another one. The values of -1 say
    /// that nothing is borrowed from another player.
    /// </summary>
    static StoryRequest Story(long lent, params (long No, int Position)[] own) => new()
    {
        StoryBattleId = InStory, StoryChaostoneId = lent, RentalPositionNo = 1, RentalUserId = -1, RentalChaostoneNo = -1,
        ChaostoneList = [.. own.Select(static slot => new StoryBattleChaostone { ChaostoneNo = slot.No, PositionNo = slot.Position })],
    };
}
