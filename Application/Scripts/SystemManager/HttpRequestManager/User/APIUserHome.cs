using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>Saves the whole setting of the home screen.</summary>
public static class APIUserHome
{
    const string APIURL = "/api/user/home";

    public sealed record Result(HomeSettingModel HomeSettingModel);

    public static async Task<Result> Request(CostumeLive2DModel costumeLive2DModel, long bgId, bool isChangeBg, long bgmId, CancellationToken cancellationToken)
    {
        var request = new HomeRequest
        {
            CharaId = costumeLive2DModel.CharaId, CostumeLive2DId = costumeLive2DModel.CostumeLive2DId, BgId = bgId, IsChangeBg = isChangeBg, BGMId = bgmId,
        };
        var response = await ApiCall.Send<HomeRequest, HomeResponse>(APIURL, request, cancellationToken);
        await ApiCall.Apply(response.UpdateInfo, cancellationToken, () => ServerDataManager.UpdateUHome(response.UHome),
            [() => DomainModelManager.UpdateHomeSettingModel(response.UHome, cancellationToken)],
            [() => DomainModelManager.UpdateHomeSettingRelations(cancellationToken)]);
        return new(DomainModelManager.GetHomeSettingModel());
    }
}
