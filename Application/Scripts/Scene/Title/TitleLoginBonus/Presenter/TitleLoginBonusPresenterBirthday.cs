using Pelso.Live2D;
using Pelso.ServerData;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The hero of the home screen congratulates. It goes on as soon as the receipt is closed.</summary>
public sealed class TitleLoginBonusPresenterBirthday(Roles roles, APIUserLogin.PlayerBirthdayLoginBonusInfo bonus)
    : TitleLoginBonusPresenter(roles, roles.View<TitleLoginBonusBirthdayView>(), bonus.PlayerBirthdayLoginBonusRewardInfoList.Take(1))
{
    readonly TitleLoginBonusBirthdayView _view = roles.View<TitleLoginBonusBirthdayView>();
    DLoginBirthdayChara _birthdayChara = null!;

    protected override async Task TaskSetUp()
    {
        var home = DomainModelManager.GetHomeSettingModel()!;
        var path = home.CostumeLive2DModel!.GetLive2DLoadPath();
        _birthdayChara = ServerDataManager.GetDLoginBirthdayChara(home.CharaModel!.CharaId);
        await Live2dController.LoadModel(path, Token);
        _view.Live2d.ChangeModel(path);
        _view.Live2d.Live2dView();
        _view.Live2d.SetAnim(_birthdayChara.Motion, _birthdayChara.Face);
    }

    protected override Task TaskGreet()
    {
        SoundManager.PlayVoiceFromCueName(_birthdayChara.CueName, null);
        _view.Live2d.PlayBeginAnim();
        _view.Live2d.StartLipSyncY();
        return _view.BalloonView.In(_birthdayChara.CharaId, StringManager.GetString(_birthdayChara.Text), Token);
    }

    protected override Task TaskAfterReceipt() => Task.CompletedTask;
}
