/*
 * Sends character, costume, background and music together in one call, then hands back the home
 * setting as DomainModelManager holds it.
 */
using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>Stores the whole setting of the home screen; its hero is the costume's.</summary>
public static class APIUserHome
{
    public sealed record Result(HomeSettingModel HomeSettingModel);

    public static async Task<Result> Request(CostumeLive2DModel costumeLive2DModel, long bgId, bool isChangeBg, long bgmId, CancellationToken cancellationToken)
    {
        // The character's id is taken from the costume, so the two cannot disagree.
        await UserApi.Home.Call(new()
        {
            CharaId = costumeLive2DModel.CharaId, CostumeLive2DId = costumeLive2DModel.CostumeLive2DId, BgId = bgId, IsChangeBg = isChangeBg, BGMId = bgmId,
        }, cancellationToken);
        // Read only after the call, so that the caller gets the setting as it stands then, not an
        // echo of the arguments.
        return new(DomainModelManager.GetHomeSettingModel());
    }
}
