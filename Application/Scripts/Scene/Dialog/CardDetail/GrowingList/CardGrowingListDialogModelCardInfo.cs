/*
 * Answers what the growing list asks about one card: its level, its limit breaks and its growth
 * steps. One of the SetCardModel overloads has to run before anything is read, since the card
 * starts as null. Given a friend's record, the level and evolution come from that record, while
 * the steps still come from the card model inside it.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>The card whose growth is listed, and how far its owner has brought it.</summary>
public sealed class CardGrowingListDialogModelCardInfo : ModelBase
{
    CardModel _currentCardModel = null!;
    APIFriendCard.FriendCardInfo? _friendInfo;

    /// <summary>
    /// With a friend's record at level 40 and a card model at level 10, this gives 40; without a
    /// record it gives 10.
    /// </summary>
    public int CardLv => _friendInfo?.CardLv ?? _currentCardModel.CardLv;
    public int Evolution => _friendInfo?.Evolution ?? _currentCardModel.Evolution;

    public void SetCardModel(CardModel cardModel) => _currentCardModel = cardModel;

    public void SetCardModel(APIFriendCard.FriendCardInfo friendInfo) => (_currentCardModel, _friendInfo) = (friendInfo.CardModel, friendInfo);

    /// <summary>Slot after slot, each by rising level.</summary>
    public IEnumerable<ISupportEffectInfoWithAcquireCardLv> GetAllSupportEffectInfoWithAcquireCardLvList()
    {
        var card = _currentCardModel;
        // A lookup keeps the source order within each effect, so the rising levels depend on the
        // card's own list. An id without steps gives an empty sequence, so its slot adds nothing
        // instead of failing.
        var steps = card.GetAllSupportEffectInfoWithAcquireCardLvList().ToLookup(static step => step.EffectId);
        return new[] { card.SupportEffectId1, card.SupportEffectId2, card.SupportEffectId3, card.SupportEffectId4 }.SelectMany(effect => steps[effect]);
    }

    public IEnumerable<IBondStartDashInfo> GetAllBondStartDashInfo() => _currentCardModel.GetAllBondStartDashInfo();
}
