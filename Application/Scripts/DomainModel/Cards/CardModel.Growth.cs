/*
 * Answers how far a card can grow and what further steps cost. Level caps depend on the rarity and
 * the number of limit breaks, level data come from the MCardLv rows, and level-up and training
 * costs are worked out by CardCosts. Results are returned as small records, whose item models come
 * from _getItemModel and may be null.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

public sealed partial class CardModel
{
    /// <summary>
    /// Follows the player's limit breaks, so it rises with Evolution. GetCardLvMaxDefault passes 0
    /// instead and does not depend on an owned copy.
    /// </summary>
    public int CardLvMax => GetCardLvMax(Evolution);
    public bool IsLevelMax => CardLv >= CardLvMax;
    public int TrainingMax => CCardTraining.CardTrainingMax;
    public bool IsTrainingMax => Training >= TrainingMax;
    public int EvolutionMax => CCardEvolution.CardEvolutionMax;
    public bool IsEvolutionMax => Evolution >= EvolutionMax;

    public int GetCardLvMaxDefault() => CardGrowth.LevelCap(Rarity, 0);
    public int GetCardLvMaxUp(int evolutionCount) => evolutionCount * CCardEvolution.CardEvolutionLvUp;
    public int GetCardLvMax(int evolutionCount) => CardGrowth.LevelCap(Rarity, evolutionCount);
    public int GetCardLvMaxOnEvolutionMax() => GetCardLvMax(EvolutionMax);

    public LvInfo GetCurrentLevelInfo() => GetLevelInfo(CardLv, Exp);

    /// <summary>
    /// The cap is the one for the card's present evolution, whatever level is passed in. From the
    /// cap on, no next row is looked up, since the table need not have one.
    /// </summary>
    public LvInfo GetLevelInfo(int cardLevel, int exp)
    {
        var current = LevelRow(cardLevel);
        return new LvInfo(cardLevel, exp, current, cardLevel < CardLvMax ? LevelRow(cardLevel + 1) : current);
    }

    public LvInfo GetLevelInfoPredication(int addExp)
    {
        var exp = Exp + addExp;
        // Finds the level that a total exp reaches, which needs rows in rising order. With CardExp
        // 0, 100 and 250 for levels 1 to 3, a total of 120 stops at level 2.
        var current = _mCardLvList.FindLast(l => l.CardExp <= exp) ?? throw NoRow(exp);
        return new LvInfo(current.CardLv, exp, current, current.CardLv != CardLvMax ? LevelRow(current.CardLv + 1) : current);
    }

    public LevelUpCostInfo GetLevelUpCost(int addLevel)
    {
        var (exp, coins) = CardCosts.LevelUp(_mCardLvList, CardLv, Exp, addLevel);
        return new LevelUpCostInfo(addLevel, exp, coins);
    }

    public TrainingCostInfo GetTrainingCost(int addTrainingNum)
    {
        var (coins, items) = CardCosts.Training(_mCardTrainingList, Training, addTrainingNum);
        return new TrainingCostInfo(addTrainingNum, coins, [.. items.Select(i => (_getItemModel(i.ItemId), i.Num))]);
    }

    /// <summary>
    /// The price is flat: three limit breaks take three times CardEvolutionItemConsumeNum of the
    /// same item.
    /// </summary>
    public EvolutionCostInfo GetEvolutionCost(int addEvolutionNum) =>
        new(addEvolutionNum, _getItemModel(_mCardEvolution.ItemId), addEvolutionNum * CCardEvolution.CardEvolutionItemConsumeNum);

    MCardLv LevelRow(int cardLv) => _mCardLvList.Find(l => l.CardLv == cardLv) ?? throw NoRow(cardLv);

    InvalidOperationException NoRow(int level) => new($"Card {CardId} has no row in MCardLv for {level}.");

    /// <summary>At the cap the next level's row is the current one.</summary>
    public sealed record LvInfo(int CurrentLevel, int CurrentExp, MCardLv CurrentLvMasterData, MCardLv NextLvMasterData)
    {
        public int NextLevel => NextLvMasterData.CardLv;
        public bool IsLevelMax => CurrentLevel == NextLevel;
        public int CurrentLevelMinExp => CurrentLvMasterData.CardExp;
        public int NextLevelMinExp => NextLvMasterData.CardExp;
        /// <summary>
        /// CardExp is a running total, not an amount per level. With 120 exp between rows of 100
        /// and 250, this gives 20 and RemainingExpInLevel gives 130.
        /// </summary>
        public int CurrentExpInLevel => CurrentExp - CurrentLevelMinExp;
        public int RemainingExpInLevel => NextLevelMinExp - CurrentExp;
    }

    public sealed record LevelUpCostInfo(int AddLevel, int Exp, int CoinNum);

    public sealed record TrainingCostInfo(int AddTrainingNum, int CoinNum, List<(ItemModel? ItemModel, int Num)> ItemInfoList);

    public sealed record EvolutionCostInfo(int AddEvolutionNum, ItemModel? ItemModel, int ItemNum);
}
