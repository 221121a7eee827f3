/*
 * Holds what story stones and friends' stones have in common. Rank, score, colours and skills come
 * from the lent row through the constructor, while the character and pictures are reached through
 * the stone's master row and the local model of its card. Subclasses supply the owner's name and
 * last access, and may supply honors.
 */
namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>A stone that can be borrowed for a story's battle, from the story itself or from another player.</summary>
public abstract class LentChaostoneInfo(long chaostoneId, int attribute, int rank, int score, (int Red, int Blue, int Yellow, int Green) colours,
    List<Chaoskill> skills)
{
    /// <summary>
    /// Fetched at construction; the stone must be in the master data, because Card reads this row
    /// unchecked.
    /// </summary>
    readonly MChaostone _master = ServerDataManager.GetMChaostone(chaostoneId)!;

    public virtual HonorModel? HonorModel1 => null;
    public virtual HonorModel? HonorModel2 => null;
    public abstract string UserName { get; }
    public abstract DateTimeOffset LastAccessDate { get; }

    public long ChaostoneId => chaostoneId;
    public CharaModel CharaModel => Card.CharaModel;
    public long CardId => Card.CardId;
    public CAttributeType AttributeType => attribute.As<CAttributeType>();
    public CChaostoneRank ChaostoneRank => rank.As<CChaostoneRank>();
    public int Score => score;
    public int Evolution => 0;
    public int Red => colours.Red;
    public int Blue => colours.Blue;
    public int Yellow => colours.Yellow;
    public int Green => colours.Green;
    /// <summary>
    /// A plain sum of the lent row's colours: 120, 80, 60 and 40 give 300.
    /// </summary>
    public int TotalCombatPower => Red + Blue + Yellow + Green;

    /// <summary>Follows the player's own copy of the card.</summary>
    public bool HasChaostoneMovie => Card.HasChaostoneMovie;

    /// <summary>
    /// Converted once, in the row's order.
    /// </summary>
    public IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> AcquiredChaoskillList { get; } =
        skills.ConvertAll(static skill =>
            new ChaoskillModel.ChaoskillInfoWithLevel(DomainModelManager.GetChaoskillModel(skill.ChaoskillId)!, skill.ChaoskillLv));

    /// <summary>
    /// Looked up at each read, so it follows the model currently held.
    /// </summary>
    CardModel Card => DomainModelManager.GetCardModel(_master.CardId)!;

    public string GetChaostone01Path() => Card.GetChaostone01Path(_master.EdEpType.As<CResearchEdEpType>(), AttributeType);
    public string GetChaostone05Path() => Card.GetChaostone05Path(_master.EdEpType);
    public string GetChaostone08Path() => Card.GetChaostone08Path(_master.EdEpType);
    public string GetSD01Path() => Card.GetSD01Path();
}
