/*
 * Builds cards, stones and rewards for samples without reading what the player owns. Cards and
 * stones take their ids from the model collections of DomainModelManager, which must be filled
 * first, and go through its Create methods; rewards are built straight from the arguments. Nothing
 * is random, so equal arguments pick equal values.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Scene.Dialog.Reward;

namespace Pelso.Playtest.Samples;

/// <summary>Real models in any state, whatever the player owns.</summary>
public static class Specimens
{
    public const string Prefabs = "Application/Resource/UI/Common/Prefab/";

    /// <summary>The card of that rarity at that place among them.</summary>
    public static CardModel Card(CCardRarity rarity, int place = 0, int level = 1, int evolution = 0, int training = 0, bool isFavorite = false)
    {
        // The place wraps round: with 3 cards of the rarity, place 4 gives the second. At least
        // one must exist, or the modulo divides by zero.
        var cards = DomainModelManager.GetAllCardModelCollection().FindAll(card => card.Rarity == rarity);
        return DomainModelManager.CreateCardModel(new UCard
        {
            CardId = cards[place % cards.Count].CardId, CardLv = level, Evolution = evolution, Training = training, IsFavorite = isFavorite,
        });
    }

    /// <summary>Stones differ with their number: in hero, attribute and marks, and in rank from F to SS+.</summary>
    public static ChaostoneModel Stone(int number)
    {
        var cards = DomainModelManager.GetAllCardModelCollection();
        var skills = DomainModelManager.GetAllResearchPartSkillModelCollection();
        // Steps of five spread neighbouring numbers over the heroes; the card picked must have an
        // EdEp1 stone.
        var id = cards[number * 5 % cards.Count].GetMChaostone(CResearchEdEpType.EdEp1)!.ChaostoneId;
        // Number 17 gives rank 2 and value 157; both repeat after 16.
        var (rank, value) = (number % 16 + 1, 90 + number % 16 * 67);
        // Attribute repeats every 4 numbers and rank every 16, so each rank keeps one attribute.
        return DomainModelManager.CreateChaostoneModel(new UChaostone
        {
            ChaostoneNo = number + 1, ChaostoneRank = rank, Score = rank * 1000, Attribute = number % 4 + 1,
            ChaostoneId = id, InheritanceChaostoneId = id, InheritanceAttribute = number % 4 + 1, InheritanceValue = rank * 6,
            Red = value, Blue = value + 31, Yellow = value - 12, Green = value + 8, ChaoskillList = [],
            ResearchPartSkillId1 = skills[0].ID, ResearchPartSkillId2 = skills[1].ID, IsFavorite = number % 5 == 1, IsLock = number % 3 == 1,
        });
    }

    public static RewardReceiptCompleteCommon.RewardInfo Reward(CCommonRewardType type, int num = 1, long optionId = 0) => new(type, num, optionId);
}
