/*
 * Checks the costs and rewards that the card and chaostone models work out beforehand. The theory
 * and the last test compare fixed cases, while the longest test plays a whole game: it reads a
 * forecast from the client's models, sends the matching request and compares coins and item counts
 * before and after. Its requests run one after another on the same account, so each forecast is
 * read only after the earlier request has been answered. The static Coin and Items read the
 * current models anew at each call, which is what makes a before and an after possible.
 */
using Pelso.Scene.Dialog.CardLevelUp;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Torix.TorixChaostoneSell;
using Pelso.Server.Books;
using Pelso.SystemManager.HttpRequest.Card;
using Pelso.SystemManager.HttpRequest.Chaostone;
using static Pelso.Scene.Dialog.ChaostoneList.ChaostoneListDialogDefines;

namespace Pelso.Application.Tests.Cards;

public sealed class CardRuleTests
{
    static int Coin => DomainModelManager.GetUserStatusModel().Coin;

    /// <summary>
    /// Copies the counts into a new dictionary, so a snapshot taken before a request stays as it
    /// was when the models change. Two models with one ID would throw here.
    /// </summary>
    static Dictionary<long, int> Items() => DomainModelManager.GetAllItemModelCollection().ToDictionary(static item => item.ID, static item => item.Num);

    /// <summary>
    /// The notebooks are worth 5000, 1000 and 200. For 7100 with 1, 1 and 9 held, the first two
    /// cover 6000 and the remaining 1100 takes six of 200. For 900 without a middle one, two of 200
    /// leave 500, and a large one covers it. Holding nothing does not empty the answer: 5001 still
    /// asks for two of 5000. The order within the text counts too.
    /// </summary>
    [Theory]
    [InlineData(99, 9, 9, 9, "33x1")]
    [InlineData(100, 9, 9, 9, "32x1")]
    [InlineData(999, 9, 0, 9, "33x5")]
    [InlineData(1000, 9, 9, 9, "31x1")]
    [InlineData(7100, 1, 1, 9, "31x1 32x1 33x6")]
    [InlineData(900, 9, 0, 2, "33x2 31x1")]
    [InlineData(5001, 0, 0, 0, "31x2")]
    [InlineData(0, 9, 9, 9, "")]
    public void Notebooks_are_chosen_by_the_amount_and_by_what_is_held(int exp, int large, int middle, int small, string chosen)
    {
        var model = new CardLevelUpDialogModelItem(Notebook(31, 5000, large), Notebook(32, 1000, middle), Notebook(33, 200, small));
        Assert.Equal(chosen, string.Join(' ', model.GetConsumeItems(exp).Select(static use => $"{use.ItemModel.ID}x{use.Num}")));

        static ItemModel Notebook(long id, int worth, int held) => new(new() { ItemId = id, EffectValue = worth }, new() { ItemId = id, Num = held }, "", "");
    }

    [Fact]
    public void What_is_shown_beforehand_is_what_the_server_takes_and_gives()
    {
        using var game = new PlayedGame(new());
        game.Play(async _ =>
        {
            // Halves are whole numbers, so an item with a MaxNum of 5 is given twice, which also
            // leaves room below the maximum for what comes back.
            game.Arrange(static visit => visit.Give(CAllItemGetRouteType.ResearchDrop,
                [Reward.Coins(90_000_000), .. visit.Masters<MItem>().Select(static item => Reward.Item(item.ItemId, item.MaxNum / 2))]));
            // Names the leader who is already set, so the choice itself changes nothing. The
            // request stands between the gift and the first reading of the models.
            await APICardLeader.Request(DomainModelManager.GetLeaderCardModel()!, default);
            // The fixed seed repeats the same row of random numbers in each run.
            var random = new Random(20);
            foreach (var card in DomainModelManager.GetHasCardModelCollection())
            {
                // Next(n) + 1 lies between 1 and n, the steps still open: with 3 left it gives 1,
                // 2 or 3. The check for the maximum has to come first, because with 0 left it
                // would still ask for one step. The pattern with var matches whatever comes and
                // only gives the cost a name.
                if (!card.IsEvolutionMax && card.GetEvolutionCost(random.Next(card.EvolutionMax - card.Evolution) + 1) is var limit)
                    await Check(0, [(limit.ItemModel, limit.ItemNum)], () => APICardEvolution.Request(card, limit.AddEvolutionNum, default));
                if (!card.IsTrainingMax && card.GetTrainingCost(random.Next(card.TrainingMax - card.Training) + 1) is var training)
                    await Check(training.CoinNum, training.ItemInfoList, () => APICardTraining.Request(card, training.AddTrainingNum, default));
                if (card.IsLevelMax) continue;
                var (cost, level) = (card.GetLevelUpCost(random.Next(card.CardLvMax - card.CardLv) + 1), card.CardLv);
                var notebooks = new CardLevelUpDialogModelItem().GetConsumeItems(cost.Exp);
                // Starts with the notebooks to be spent and grows inside the call below, once the
                // answer has come. Items handed back are added with a negative number, so taking
                // them away adds them. This works because Check goes through the list only after
                // awaiting the call.
                List<(ItemModel?, int)> taken = [.. notebooks];
                await Check(cost.CoinNum, taken, async () => taken.AddRange((await APICardLevelUp.Request(card, cost.AddLevel, notebooks, default))
                    .ConversionItemList.Select(static back => (DomainModelManager.GetItemModel(back.OptionId), -back.Num))));
                Assert.Equal(level + cost.AddLevel, card.CardLv);
            }
            // Sells in lots of 1 to 20 until the list pattern meets an empty list. The list is
            // asked for again each round, so the loop ends only if the sold stones leave the
            // collection.
            while (TorixChaostoneSellModelSelect.GetCanSellChaostoneList(DomainModelManager.GetAllChaostoneModelCollection()) is [_, ..] sellable)
            {
                var stones = sellable.Shuffle().Take(random.Next(20) + 1).ToCollection();
                var rewards = SellRewardInfo.GetRewardList(stones);
                // A sale gives instead of taking, so the signs are turned: a reward of 500 coins
                // is passed as -500, and Check then expects 500 more than before.
                await Check(-rewards.Sum(static reward => reward.Coins), [.. rewards.Select(static r => (DomainModelManager.GetItemModel(r.Id), -r.ItemCount))],
                    () => APIChaostoneSell.Request(stones, default));
            }
            game.CheckBooks();
        });

        // The snapshot must precede the call, and the subtraction must follow it. Whole
        // dictionaries are compared, so a change to an item that was not named fails as well. A
        // taken item has to be in the snapshot already, or the lookup throws; an item listed twice
        // is subtracted twice.
        static async Task Check(int coins, List<(ItemModel? Item, int Num)> taken, Func<Task> call)
        {
            var (coinsBefore, items) = (Coin, Items());
            await call();
            foreach (var (item, num) in taken) items[item!.ID] -= num;
            Assert.Equal(coinsBefore - coins, Coin);
            Assert.Equal(items, Items());
        }
    }

    [Fact]
    public void Further_copies_are_reported_by_card_in_the_order_of_their_coming()
    {
        using var game = new PlayedGame(new());
        game.Play(async _ =>
        {
            // Card 9 comes first and third, yet it is expected as one entry with a count of 2,
            // ahead of card 2, because its first copy came earlier.
            game.Arrange(static visit => visit.Give(CAllItemGetRouteType.Gasha, Reward.Card(9), Reward.Card(2), Reward.Card(9)));
            await APICardLeader.Request(DomainModelManager.GetLeaderCardModel()!, default);
            var infos = (await APICardSynthesis.Request(default)).ResultCardInfoList;
            Assert.Equal([(9, 2, 2), (2, 1, 0)], infos.Select(static info => (info.CardModel.CardId, info.SynthesisCount, info.EvolutionCount)));
        });
    }

    [Fact]
    public void A_stone_is_marked_by_its_place_in_the_deck_and_a_sale_holds_twenty()
    {
        using var game = new PlayedGame(new());
        game.Play(static _ =>
        {
            var stones = DomainModelManager.GetAllChaostoneModelCollection();
            // The cases show which mark wins when several apply: Setting over Same, Remove over
            // Setting, Disable over Remove. A DisableChaostoneNo without IsDisableChaostone marks
            // nothing.
            var (no, card) = (stones[0].ChaostoneNo, stones[0].CardId);
            (ChaostoneListDialog.DialogArgs, ChaostoneStatus)[] decks =
            [
                (new() { DisableChaostoneNo = no }, ChaostoneStatus.None), (new() { ExistsCardIds = [card] }, ChaostoneStatus.Same),
                (new() { ExistsCardIds = [card], ExistsChaostoneNos = [no] }, ChaostoneStatus.Setting),
                (new() { ExistsChaostoneNos = [no], RemoveChaostoneNo = no }, ChaostoneStatus.Remove),
                (new() { RemoveChaostoneNo = no, DisableChaostoneNo = no, IsDisableChaostone = true }, ChaostoneStatus.Disable),
            ];
            Assert.All(decks, deck => Assert.Equal(deck.Item2, new ChaostoneData(stones[0], deck.Item1).ChaostoneStatus));

            var sale = new TorixChaostoneSellModelSelect();
            // Stones are chosen in list order until twenty are in, so the one at index 20 is
            // turned away. At least 21 stones are needed.
            stones.ForEach(sale.SelectChaostone);
            // Choosing a chosen stone again takes it out, and those behind it move up: index 3
            // goes from 4 to 3 and index 19 from 20 to 19. Index 20 stays at 0 although a place is
            // now free.
            sale.SelectChaostone(stones[2]);
            Assert.Equal([2, 0, 3, 19, 0], new[] { 1, 2, 3, 19, 20 }.Select(i => sale.NumberOf(stones[i])));
            return Task.CompletedTask;
        });
    }
}
