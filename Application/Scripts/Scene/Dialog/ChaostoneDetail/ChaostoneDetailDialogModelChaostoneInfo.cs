/*
 * Keeps the model that a detail dialog shows, so that readers need not ask which kind it is. The
 * shared getters try the stone first and fall back to the ranking entry. One of the two setters
 * has to run before them, since with neither model set the fallback throws.
 */
namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>Answers alike for a stone and for an entry of a ranking; it has one of the two.</summary>
public sealed class ChaostoneDetailDialogModelChaostoneInfo : ModelBase
{
    public ChaostoneModel? ChaostoneModel { get; private set; }
    public ChaostoneRankingModel? ChaostoneRankingModel { get; private set; }

    public CAttributeType AttributeType => ChaostoneModel?.AttributeType ?? ChaostoneRankingModel!.AttributeType;
    /// <summary>
    /// A stone without a movie gives false, not null, so the fallback is not taken and the ranking
    /// entry may be null.
    /// </summary>
    public bool HasChaostoneMovie => ChaostoneModel?.HasChaostoneMovie ?? ChaostoneRankingModel!.CardModel.HasChaostoneMovie;

    /// <summary>
    /// Leaves the ranking entry as it is; if both were set, the getters would answer for the stone.
    /// </summary>
    public void SetChaostoneModel(ChaostoneModel stone) => ChaostoneModel = stone;
    public void SetChaostoneRankingModel(ChaostoneRankingModel entry) => ChaostoneRankingModel = entry;

    public string GetChaostone08Path() => ChaostoneModel?.GetChaostone08Path() ?? ChaostoneRankingModel!.GetChaostone08Path();

    public IResearchDeckInfo GetResearchDeckInfo() => ChaostoneModel?.ResearchDeck ?? ChaostoneRankingModel!.ResearchDeck;

    public IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> GetAcquiredChaoskillInfoList() =>
        ChaostoneModel?.AcquiredChaoskillList ?? ChaostoneRankingModel!.AcquiredChaoskillList;

    /// <summary>Empty slots are left out.</summary>
    public IEnumerable<ResearchPartSkillModel> GetResearchPartSkillModelCollection() =>
        (ChaostoneModel?.GetAllResearchPartSkillModelCollection() ?? ChaostoneRankingModel!.GetAllResearchPartSkillModelCollection())
        .OfType<ResearchPartSkillModel>();
}
