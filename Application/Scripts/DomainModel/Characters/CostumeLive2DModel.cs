/*
 * Describes one Live2D costume of a character and whether the player owns it. Ownership is simply
 * the presence of the player's row, which SetUCostumeLive2D can replace at any time. Folder and
 * load paths are built from the character id and the costume's variation id.
 */
namespace Pelso.DomainModel;

public sealed class CostumeLive2DModel(MCostumeLive2D mCostumeLive2D, UCostumeLive2D? uCostumeLive2D, string costumeName, string costumeDetail)
    : DomainModelBase<CostumeLive2DModel>
{
    public override long ID => CostumeLive2DId;
    public long CostumeLive2DId => mCostumeLive2D.CostumeLive2DId;
    public long CharaId => mCostumeLive2D.CharaId;
    public long Live2DVariationId => mCostumeLive2D.Live2DVariationId;
    public string CostumeName => costumeName;
    public string CostumeDetail => costumeDetail;
    public bool HasCostume => uCostumeLive2D != null;

    public CharaModel CharaModel { get; set; } = null!;

    /// <summary>
    /// Assigns the captured constructor parameter, which serves as the field here, so HasCostume
    /// changes at once; null takes the costume away.
    /// </summary>
    public void SetUCostumeLive2D(UCostumeLive2D? row) => uCostumeLive2D = row;

    public string GetLive2DDirectoryPath() => PelsoPathGetter.GetCostumeLive2DDirectoryPath(CharaId, Live2DVariationId);
    public string GetLive2DLoadPath() => PelsoPathGetter.GetCostumeLive2DLoadPath(CharaId, Live2DVariationId);
    /// <summary>
    /// The icon has a variation id of its own, separate from Live2DVariationId.
    /// </summary>
    public string GetCostumeDearnessIconPath() => PelsoPathGetter.GetCostumeDearnessIconPath(CharaId, mCostumeLive2D.DearnessIconVariationId);
}

public sealed class CostumeLive2DModelCollection : DomainModelCollectionBase<CostumeLive2DModel, CostumeLive2DModelCollection>
{
    public CostumeLive2DModelCollection FilterByCharaId(long charaId) => FindAll(m => m.CharaId == charaId);
    /// <summary>
    /// Tests ownership at the time of the call; a row set later does not change a collection
    /// already returned.
    /// </summary>
    public CostumeLive2DModelCollection FilterByHasCosutume() => FindAll(m => m.HasCostume);

    /// <summary>
    /// Looks among owned and unowned costumes alike and returns null when no costume has both ids.
    /// </summary>
    public CostumeLive2DModel? FindByCharaIdAndVariationId(long charaId, long live2DVariationId) =>
        Find(m => m.CharaId == charaId && m.Live2DVariationId == live2DVariationId);
}

public static class CostumeLive2DModelCollectionUtil
{
    public static CostumeLive2DModelCollection ToCollection(this IEnumerable<CostumeLive2DModel> models) => [.. models];
}
