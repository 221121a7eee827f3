/*
 * Opens the reward and recovery dialogs with lists made for the purpose: none, one, a few or many,
 * with very large numbers among them. Each sample passes an opener to DialogSample, which calls it
 * with a token. Rewards come from Specimens.Reward, and cards that turn into growth come from
 * Copies, which two of the receipt samples share.
 */
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Dialog.RewardGet;
using Pelso.SystemManager.HttpRequest.Card;
using static Pelso.Definitions.CCommonRewardType;
using static Pelso.Playtest.Samples.Specimens;

namespace Pelso.Playtest.Samples;

/// <summary>
/// Opens with null in place of a reward list, and with the third argument true where the two
/// samples below pass false.
/// </summary>
sealed class RewardGetDialogSample()
    : DialogSample<RewardGetDialog>(static token => RewardGetDialog.Open(new(null, false, true, RewardGetDialog.TitleType.StoryReward), token));

sealed class RewardGetDialogSingleSample() : DialogSample<RewardGetDialog>(static token =>
    RewardGetDialog.Open(new([Reward(Coin, 9_999_999)], false, false, RewardGetDialog.TitleType.DearnessReward), token));

/// <summary>
/// Seven rewards, five of them items with different ids, to show how the dialog arranges a longer
/// list.
/// </summary>
sealed class RewardGetDialogManySample() : DialogSample<RewardGetDialog>(static token => RewardGetDialog.Open(new(
[
    Reward(DiamondFree, 300), Reward(Coin, 9_999_999), Reward(Item, 3, 1), Reward(Item, 12, 41), Reward(Item, 100, 6), Reward(Item, 2, 2), Reward(Item, 1, 3),
], false, false, RewardGetDialog.TitleType.ClassEventReward), token));

sealed class RewardReceiptCompleteDialogSample() : DialogSample<RewardReceiptCompleteDialog>(static token => RewardReceiptCompleteDialog.Open(
[
    Reward(DiamondFree, 300), Copies(Specimens.Card(CCardRarity.SSR), 1, 1), Copies(Specimens.Card(CCardRarity.SR, 3), 3, 2), Reward(Coin, 9_999_999),
    Reward(CCommonRewardType.Card, 1, Specimens.Card(CCardRarity.R, 5).CardId), Reward(Item, 3, 1), Reward(Item, 12, 41),
], token))
{
    /// <summary>
    /// Describes a card received again: it carries its evolution so far, the count, and the item it
    /// converts to. The evolution afterwards is capped: 3 with 2 copies gives 5, or EvolutionMax if
    /// that is lower.
    /// </summary>
    public static RewardReceiptCompleteCommon.RewardInfo Copies(CardModel card, int evolution, int count) => new(CCommonRewardType.Card, count, card.CardId,
        new(true, new APICardSynthesis.ResultCardInfo(card, evolution, count, DomainModelManager.GetItemModel(card.ConversionItemId))
        {
            AfterEvolution = Math.Min(evolution + count, card.EvolutionMax),
        }));
}

/// <summary>
/// Three rewards, with the coins between two card copies, so both kinds are seen mixed in a short
/// list.
/// </summary>
sealed class RewardReceiptCompleteDialogFewSample() : DialogSample<RewardReceiptCompleteDialog>(static token => RewardReceiptCompleteDialog.Open(
[
    RewardReceiptCompleteDialogSample.Copies(Specimens.Card(CCardRarity.SSR), 1, 1), Reward(Coin, 9_999_999),
    RewardReceiptCompleteDialogSample.Copies(Specimens.Card(CCardRarity.SR, 3), 3, 2),
], token));

/// <summary>
/// Uses the overload that takes a single reward instead of a list.
/// </summary>
sealed class RewardReceiptCompleteDialogSingleSample()
    : DialogSample<RewardReceiptCompleteDialog>(static token => RewardReceiptCompleteDialog.Open(Reward(Item, 2, 3), token));

/// <summary>
/// Default arguments, so the dialog is seen with no rewards given.
/// </summary>
sealed class RewardReceiptCompleteDialogEmptySample()
    : DialogSample<RewardReceiptCompleteDialog>(static token => RewardReceiptCompleteDialog.Open(new RewardReceiptCompleteDialog.DialogArgs(), token));

sealed class RecoveryItemListDialogBpSample() : DialogSample<RecoveryItemListDialogBp>(RecoveryItemListDialogBp.Open);

sealed class RecoveryItemListDialogRpSample() : DialogSample<RecoveryItemListDialogRp>(RecoveryItemListDialogRp.Open);

/// <summary>
/// Passes null where an item model could stand, unlike the Rp sample, which gives item 2; together
/// they show the dialog without and with an item.
/// </summary>
sealed class RecoveryDialogBpSample() : DialogSample<RecoveryDialogBp>(static token => RecoveryDialogBp.Open(new(null), token));

sealed class RecoveryDialogRpSample() : DialogSample<RecoveryDialogRp>(static token => RecoveryDialogRp.Open(new(DomainModelManager.GetItemModel(2)), token));
