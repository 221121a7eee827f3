/*
 * Loads the rig of one hero by their id.
 */
using Pelso.Engine.Rigs;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The small figure of the hero who greets.</summary>
public sealed class TitleLoginBonusModelSkeletonAsset : ResourceModel
{
    public TitleLoginBonusModelSkeletonAsset(long charaId) =>
        Resources.Add<Rig>(PelsoPathGetter.GetSpineSd01Path(charaId, 1), figure => SkeletonDataAsset = figure);

    /// <summary>
    /// Null until the load has called back, so read it only after loading.
    /// </summary>
    public Rig SkeletonDataAsset { get; private set; } = null!;
}
