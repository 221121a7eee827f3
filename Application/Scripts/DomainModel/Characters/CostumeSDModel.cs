/*
 * Describes one SD costume of a character, with ownership decided by whether the player's row is
 * present. SetUCostumeSD replaces that row, and the spine path is built from the character id and
 * SDVariationId.
 */
namespace Pelso.DomainModel;

public sealed class CostumeSDModel(MCostumeSd mCostumeSd, UCostumeSD? uCostumeSD, string costumeName, string costumeDetail)
    : DomainModelBase<CostumeSDModel>
{
    public override long ID => CostumeSDId;
    public long CostumeSDId => mCostumeSd.CostumeSDId;
    public long CharaId => mCostumeSd.CharaId;
    public long SDVariationId => mCostumeSd.SDVariationId;
    public string CostumeName => costumeName;
    public string CostumeDetail => costumeDetail;
    public bool HasCostume => uCostumeSD != null;

    /// <summary>
    /// Null until linked from outside; the paths here need only CharaId and do not use it.
    /// </summary>
    public CharaModel CharaModel { get; set; } = null!;

    /// <summary>
    /// Overwrites the captured constructor parameter that HasCostume tests, so passing null marks
    /// the costume as not owned.
    /// </summary>
    public void SetUCostumeSD(UCostumeSD? row) => uCostumeSD = row;

    public string GetSD01Path() => PelsoPathGetter.GetSpineSd01Path(CharaId, SDVariationId);
    public string GetCostumeDearnessIconPath() => PelsoPathGetter.GetCostumeDearnessIconPath(CharaId, mCostumeSd.DearnessIconVariationId);
}

public sealed class CostumeSDModelCollection : DomainModelCollectionBase<CostumeSDModel, CostumeSDModelCollection>
{
    public CostumeSDModelCollection FilterByCharaId(long charaId) => FindAll(m => m.CharaId == charaId);
    public CostumeSDModelCollection FilterByHasCostume() => FindAll(m => m.HasCostume);

    /// <summary>
    /// Both ids must match; ownership is not checked, and null means that there is no such costume.
    /// </summary>
    public CostumeSDModel? FindByCharaIdAndVariationId(long charaId, long sdVariationId) =>
        Find(m => m.CharaId == charaId && m.SDVariationId == sdVariationId);
}

public static class CostumeSDModelCollectionUtil
{
    public static CostumeSDModelCollection ToCollection(this IEnumerable<CostumeSDModel> models) => [.. models];
}
