namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class EnlargeChaostoneView : EnlargeViewBase
{
    public Task SetChaostoneModel<TModel>(ChaostoneModelBase<TModel> stone, bool isAnimation, CancellationToken token)
        where TModel : ChaostoneModelBase<TModel> => Open(isAnimation ? stone.GetChaostone07Path() : stone.GetChaostone06Path(), isAnimation, token);
}
