/*
 * Fetches the cards that other players lend and wraps each row for display. A FriendCardInfo joins
 * two sources: the server's row tells the owner, level, training and limit breaks, while the local
 * card model supplies names, paths, skills and effects. Values that depend on progress must
 * therefore take their arguments from the row. Nothing is downloaded here.
 */
using Api.App.Classes.Friend;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>The support cards that other players lend for a run.</summary>
public static class APIFriendCard
{
    public sealed record Result(List<FriendCardInfo> FriendCardInfoList);

    /// <summary>The card as its owner has raised it, whatever the player's own copy is.</summary>
    public sealed class FriendCardInfo(FriendCard card, CardModel cardModel, HonorModel? honorModel1, HonorModel? honorModel2)
    {
        public CardModel CardModel => cardModel;
        public HonorModel? HonorModel1 => honorModel1;
        public HonorModel? HonorModel2 => honorModel2;
        public long UserId => card.UserId;
        /// <summary>
        /// A missing name becomes an empty string, so readers need no null check.
        /// </summary>
        public string UserName => card.UserName ?? "";
        public int CardLv => card.CardLv;
        public int Training => card.Training;
        public int Evolution => card.Evolution;
        public bool IsFollowed => card.IsFollowed;
        public DateTimeOffset LastAccessDate => card.LastAccessDate;
        public string CardName => cardModel.CardName;
        public string CharaName => cardModel.CharaModel.CharaName;
        /// <summary>
        /// The four colours go through ValueOf, so they follow the owner's progress and not that of
        /// the player's copy.
        /// </summary>
        public int Red => ValueOf(CAttributeType.Red);
        public int Blue => ValueOf(CAttributeType.Blue);
        public int Yellow => ValueOf(CAttributeType.Yellow);
        public int Green => ValueOf(CAttributeType.Green);
        public CCardRarity Rarity => cardModel.Rarity;
        public CAttributeType AttributeType1 => cardModel.AttributeType1;
        public CAttributeType AttributeType2 => cardModel.AttributeType2;

        public string GetCard01Path() => cardModel.GetCard01Path();
        public string GetCard02Path() => cardModel.GetCard02Path();
        public string GetCard03Path() => cardModel.GetCard03Path();
        public string GetCard04Path() => cardModel.GetCard04Path();
        public string GetCard05Path() => cardModel.GetCard05Path();
        public string GetCard06Path() => cardModel.GetCard06Path();
        public List<IChaoskillWithLevel> GetChaoskillListInSupportEp() => cardModel.GetChaoskillListInSupportEp();
        public List<IBondStartDashInfo> GetAllBondStartDashInfo() => cardModel.GetAllBondStartDashInfo();

        public List<ISupportEffectInfoWithAcquireCardLv> GetAllSupportEffectInfoWithAcquireCardLvList() =>
            cardModel.GetAllSupportEffectInfoWithAcquireCardLvList();

        public bool HasEventSpecialEffect(long eventId) => cardModel.HasEventSpecialEffect(eventId);
        /// <summary>
        /// The rental flag asks for the value that holds for a borrowed card; the sticker and
        /// ticket values below need it as well.
        /// </summary>
        public int GetEventPtSpecialEffectValue(long eventId) => cardModel.GetEventPtSpecialEffectValue(eventId, isRental: true);
        public int GetStickerSpecialEffectValue(long eventId) => cardModel.GetStickerSpecialEffectValue(eventId, isRental: true);
        public int GetBossTicketSpecialEffectValue(long eventId) => cardModel.GetBossTicketSpecialEffectValue(eventId, isRental: true);

        /// <summary>
        /// Level and training come from the friend's row. With CardLv 50 and Training 2, Red asks
        /// the model for GetAttributeValue(50, Red, 2).
        /// </summary>
        int ValueOf(CAttributeType colour) => cardModel.GetAttributeValue(CardLv, colour, Training);
    }

    /// <summary>
    /// Makes one info per row, in the server's order. Honors may be absent and stay null, but the
    /// card must be known locally, since FriendCardInfo reads its model without a check.
    /// </summary>
    public static async Task<Result> Request(CancellationToken cancellationToken) =>
        new((await FriendApi.Card.Send(cancellationToken)).FriendCardList!.ConvertAll(static card => new FriendCardInfo(card,
            DomainModelManager.GetCardModel(card.CardId)!, DomainModelManager.GetHonorModel(card.HonorId1), DomainModelManager.GetHonorModel(card.HonorId2))));
}
