/*
 * Presents another player's profile by reading through to the Friend row it is built with. Two
 * nested views split that row: CardInfo covers the leader card, while ChaostoneInfo joins the lent
 * stone's values with its master row. The constructor creates both views but not the linked
 * models, so the CardModel in each view and the two honor models have to be assigned afterwards.
 * The path methods depend on those CardModels.
 */
namespace Pelso.DomainModel;

/// <summary>Another player, with the card and the chaostone they show and lend.</summary>
public sealed class FriendModel(Friend friend, MChaostone mChaostone) : DomainModelBase<FriendModel>
{
    public override long ID => UserId;
    public long UserId => friend.UserId;
    public string UserName => friend.UserName ?? "";
    public string Comment => friend.Comment ?? "";
    public DateTimeOffset LastAccessDate => friend.LastAccessDate;
    public long HonorId1 => friend.HonorId1;
    public long HonorId2 => friend.HonorId2;
    public CardInfo LeaderCardInfo { get; set; } = new(friend);
    public ChaostoneInfo RentalChaostoneInfo { get; set; } = new(friend, mChaostone);

    /// <summary>
    /// Stays null until assigned from outside; HonorId1 and HonorId2 can be read without it.
    /// </summary>
    public HonorModel? HonorModel1 { get; set; }
    public HonorModel? HonorModel2 { get; set; }

    public sealed class CardInfo(Friend friend)
    {
        public long CardId => friend.CardId;
        public int CardLv => friend.CardLv;
        public int Training => friend.Training;
        public int Evolution => friend.Evolution;

        /// <summary>
        /// Starts as null despite its non-nullable type, so GetCard01Path throws a
        /// NullReferenceException until this is set.
        /// </summary>
        public CardModel CardModel { get; set; } = null!;

        public string GetCard01Path() => CardModel.GetCard01Path();
    }

    public sealed class ChaostoneInfo(Friend friend, MChaostone mChaostone)
    {
        public long ChaostoneId => friend.ChaostoneId;
        /// <summary>
        /// Comes from the stone's master row, so it can differ from CardInfo.CardId, which is the
        /// leader card.
        /// </summary>
        public long CardId => mChaostone.CardId;
        public CChaostoneRank ChaostoneRank => friend.ChaostoneRank.As<CChaostoneRank>();
        public int Score => friend.Score;
        public CChara Chara => (CChara)mChaostone.CharaId;
        public CResearchEdEpType ResearchEdEpType => mChaostone.EdEpType.As<CResearchEdEpType>();
        public CAttributeType AttributeType => friend.Attribute.As<CAttributeType>();
        /// <summary>
        /// Built once from the four colour values at construction, whereas Score and ChaostoneRank
        /// are read from the row on each access.
        /// </summary>
        public IAttributeValueSet AttributeValueSet { get; set; } = new AttributeValueSet(friend.Red, friend.Blue, friend.Yellow, friend.Green);
        /// <summary>
        /// A null list reads as a new empty one each time, so anything added to that empty list is
        /// lost.
        /// </summary>
        public List<Chaoskill> ChaoskillList => friend.ChaoskillList ?? [];

        public CardModel CardModel { get; set; } = null!;
        public IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> AcquiredChaoskillList { get; set; } = [];

        public string GetChaostone01Path() => CardModel.GetChaostone01Path(ResearchEdEpType, AttributeType);
    }
}

public sealed class FriendModelCollection : DomainModelCollectionBase<FriendModel, FriendModelCollection>;

public static class FriendModelCollectionUtil
{
    public static FriendModelCollection ToCollection(this IEnumerable<FriendModel> models) => [.. models];
}
