namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class EnlargeChaostoneView : EnlargeViewBase
{
    public Task SetChaostoneModel(ChaostoneModel stone, bool isAnimation, CancellationToken token) =>
        Open(isAnimation ? stone.GetChaostone07Path() : stone.GetChaostone06Path(), isAnimation, token, stone.AttributeType);

    public Task SetChaostoneRankingModel(ChaostoneRankingModel entry, bool isAnimation, CancellationToken token) =>
        Open(isAnimation ? entry.GetChaostone07Path() : entry.GetChaostone06Path(), isAnimation, token, entry.AttributeType);
}
