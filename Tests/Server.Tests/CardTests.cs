/*
 * Checks levelling, training and evolving cards, choosing the leader and the lent stone, and
 * selling stones, as an Experienced player. xUnit builds a new instance for each test, so no test
 * sees another's player. Requests go through `Device`: `Call` compares the tables in the answer
 * with the server's, and `Refused` fails if the refusal changed the player. The tests therefore
 * assert just the status and error pair, or the effect in question.
 */
using Api.App.Classes.Card;
using Api.App.Classes.Chaostone;

namespace Pelso.Server.Tests;

public sealed class CardTests : IDisposable
{
    /// <summary>
    /// CappedSsr is refused even one level with nine Large items, and FinishedSr even one training.
    /// Foreign is a card id that must be answered with (400, 2).
    /// </summary>
    const long NewSsr = 9, CappedSsr = 1, FinishedSr = 2, Foreign = 3_000, Large = 31, Middle = 32, Small = 33;

    readonly Device _device = new(FirstPlayer.Experienced);

    public void Dispose() => _device.Dispose();

    static LevelUpRequest LevelUp(long card, int levels, params (long Item, int Num)[] items) => new()
    {
        CardId = card, Level = levels,
        UseItemList = [.. items.Select(static use => new Api.App.Classes.PartsRequest.UseItem { ItemId = use.Item, Num = use.Num })],
    };

    /// <summary>
    /// Takes single numbers, a sequence or nothing; `Sale()` sends an empty list, not a missing
    /// one.
    /// </summary>
    static SellRequest Sale(params IEnumerable<long> stones) =>
        new() { SaleChaostoneNoList = [.. stones.Select(static no => new Api.App.Classes.PartsRequest.Chaostone { ChaostoneNo = no })] };

    [Fact]
    public void Growth_that_is_not_due_or_not_paid_for_changes_nothing()
    {
        (LevelUpRequest, (int, int))[] levelUps =
        [
            (LevelUp(NewSsr, 0, (Large, 1)), (400, 1)), (LevelUp(NewSsr, int.MaxValue, (Large, 1)), (433, 11)), (LevelUp(CappedSsr, 1, (Large, 9)), (433, 11)),
            (LevelUp(NewSsr, 50, (Small, 1)), (441, 1)), (LevelUp(NewSsr, 1, (Large, 1), (Small, -1)), (441, 1)), (LevelUp(NewSsr, 1, (1, 1)), (400, 2)),
            (LevelUp(NewSsr, 1, (Large, 50), (Large, 50)), (441, 1)), (LevelUp(Foreign, 1, (Large, 1)), (400, 2)),
            (new() { CardId = NewSsr, Level = 1 }, (400, 1)),
        ];
        // The rows can share one player because a refusal must leave it as it was. The last row
        // leaves UseItemList unset, which the LevelUp helper cannot do.
        Assert.All(levelUps, row => Assert.Equal(row.Item2, _device.Refused(CardApi.LevelUp, row.Item1)));
        foreach (var (card, count, refusal) in new[] { (NewSsr, -1, (400, 1)), (NewSsr, 5, (433, 11)), (FinishedSr, 1, (433, 11)) })
        {
            Assert.Equal(refusal, _device.Refused(CardApi.Training, new() { CardId = card, Count = count }));
            Assert.Equal(refusal, _device.Refused(CardApi.Evolution, new() { CardId = card, Count = count }));
        }

        // The next test sends this same level-up with the coins left alone, and there it is
        // answered.
        _device.Arrange(static visit => visit.Player.Status.Coin = 0);
        Assert.Equal((441, 1), _device.Refused(CardApi.LevelUp, LevelUp(NewSsr, 1, (Large, 1))));
        Assert.Equal((441, 1), _device.Refused(CardApi.Training, new() { CardId = NewSsr, Count = 1 }));
        // The coins set to zero above stay at zero for this step too.
        _device.Arrange(static visit => visit.Rows<UItem>().Need(21).Num = 19);
        Assert.Equal((441, 1), _device.Refused(CardApi.Evolution, new() { CardId = NewSsr, Count = 2 }));
    }

    [Fact]
    public void Surplus_experience_comes_back_and_what_finds_no_room_waits_in_the_present_box()
    {
        // Leaves room for exactly one Middle item, so the change given back for the Large one has
        // to be split between the bag and the present box.
        _device.Arrange(static visit => visit.Rows<UItem>().Need(Middle).Num = visit.Master<MItem>(Middle).MaxNum - 1);
        var answer = _device.Call(CardApi.LevelUp, LevelUp(NewSsr, 1, (Large, 1)));

        var (fitting, over) = (answer.ConversionItemList!.ItemEventInfo!, Assert.Single(answer.OverPossessionConversionItemList!.ItemEventInfo!));
        Assert.Equal((Middle, 1, Middle), (fitting[0].OptionId, fitting[0].Num, over.OptionId));
        Assert.Equal(over.Num, _device.Look(static visit => visit.Rows<UPresentBoxContent>().Last().Num));
        // Adds up the card's experience and the worth of both returned parts. This counts all of
        // CardExp as gained here, so it relies on the card starting with none.
        var kept = _device.Rows<UCard>().Single(static card => card.CardId == NewSsr).CardExp
            + fitting.Append(over).Sum(info => info.Num * Worth(info.OptionId));
        // Never more may come back than was paid in, and what is lost must be less than one Small
        // item is worth.
        Assert.InRange(Worth(Large) - kept, 0, Worth(Small) - 1);

        int Worth(long item) => _device.Look(visit => visit.Master<MItem>(item).EffectValue);
    }

    [Fact]
    public void The_leader_and_the_lent_stone_are_each_one()
    {
        _device.Call(CardApi.ChangeLeader, new() { CardId = NewSsr });
        _device.Call(ChaostoneApi.ChangeRental, new() { ChaostoneNo = 7 });
        // Reads the device's rows, so the answer must also have carried the former leader's row
        // with its flag cleared.
        Assert.Equal(NewSsr, Assert.Single(_device.Rows<UCard>(), static card => card.IsLeader).CardId);
        Assert.Equal(7, Assert.Single(_device.Rows<UChaostone>(), static stone => stone.IsRental).ChaostoneNo);
    }

    [Fact]
    public void A_sale_with_one_stone_that_must_stay_sells_none()
    {
        var stones = _device.Rows<UChaostone>();
        long[] kept =
        [
            stones.First(static stone => stone.IsLock).ChaostoneNo, stones.First(static stone => stone.IsFavorite).ChaostoneNo,
            stones.First(static stone => stone.IsRental).ChaostoneNo, _device.Rows<UBattleDeck>()[0].ChaostoneNo4, _device.Rows<UResearchDeck>()[0].ChaostoneNo,
        ];
        // Stone 2 may be sold on its own, as the last step shows, so each refusal is owed to the
        // stone beside it.
        Assert.All(kept, no => Assert.Equal((433, 11), _device.Refused(ChaostoneApi.Sell, Sale(2, no))));
        _device.Arrange(static visit => visit.Rows<UResearch>().Put(new UResearch { ChaostoneNo = 4 }));
        Assert.Equal((433, 11), _device.Refused(ChaostoneApi.Sell, Sale(2, 4)));
        Assert.Equal((400, 2), _device.Refused(ChaostoneApi.Sell, Sale(2, 2)));
        Assert.Equal((400, 1), _device.Refused(ChaostoneApi.Sell, Sale()));
        // Expects the pair of the empty sale, not the 433 of a stone that must stay.
        Assert.Equal((400, 1), _device.Refused(ChaostoneApi.Sell, Sale(stones.Take(21).Select(static stone => stone.ChaostoneNo))));

        // With two stones left, selling both is refused and selling one goes through: a sale may
        // not take the last stone.
        _device.Arrange(static visit => visit.Rows<UChaostone>().RemoveForNewTurn(static stone => stone.ChaostoneNo is not (2 or 3)));
        Assert.Equal((433, 11), _device.Refused(ChaostoneApi.Sell, Sale(2, 3)));
        // Uses `Ask` instead of `Call` because merging only adds or overwrites rows of this table,
        // so the device would still hold the stones that are gone.
        Assert.Equal(3, Assert.Single(_device.Server.Ask(ChaostoneApi.Sell, Sale(2)).UChaostone!).ChaostoneNo);
    }
}
