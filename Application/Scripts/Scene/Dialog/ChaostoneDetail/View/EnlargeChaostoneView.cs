/*
 * Opens the enlarged picture of a stone or a ranking entry, passing the second path only when
 * isAnimation is set and null otherwise.
 */
namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class EnlargeChaostoneView : EnlargeViewBase
{
    public Task SetChaostoneModel(ChaostoneModel stone, bool isAnimation, CancellationToken token) =>
        Open(stone.GetChaostone06Path(), isAnimation ? stone.GetChaostone07Path() : null, token, stone.AttributeType);

    public Task SetChaostoneRankingModel(ChaostoneRankingModel entry, bool isAnimation, CancellationToken token) =>
        Open(entry.GetChaostone06Path(), isAnimation ? entry.GetChaostone07Path() : null, token, entry.AttributeType);
}
