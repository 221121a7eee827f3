using Pelso.Engine.Rigs;
using Pelso.ServerData;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The week's card and the count of all days. A hero, drawn by lot, says one line before the stamp and one after it.</summary>
public sealed class TitleLoginBonusPresenterNormal(Roles roles, APIUserLogin.NormalLoginBonusInfo week, APIUserLogin.TotalLoginBonusInfo total)
    : TitleLoginBonusPresenter(roles, roles.View<TitleLoginBonusNormalView>(), week.NormalLoginBonusRewardInfoList)
{
    readonly TitleLoginBonusNormalView _view = roles.View<TitleLoginBonusNormalView>();
    List<DLoginChara> _lines = [];

    protected override bool CanComplete => false;

    protected override async Task TaskSetUp()
    {
        var charaId = ServerDataManager.GetRandomDLoginChara()!.CharaId;
        _lines = [.. ServerDataManager.GetDLoginCharaList().Where(line => line.CharaId == charaId).OrderBy(static line => line.TextGroupId).Take(2)];
        await _view.SetTotalLogin(total, Token);
        _view.InitSpine(await Files.Load<Rig>(PelsoPathGetter.GetSpineSd01Path(charaId, 1), Token));
    }

    protected override Task TaskGreet()
    {
        SoundManager.PlayVoiceFromCueName(_lines[0].CueName, null);
        _view.PlayAnimation(_lines[0].Motion);
        return _view.BalloonView.In(_lines[0].CharaId, TextOf(_lines[0]), Token);
    }

    protected override void OnStamped()
    {
        if (total.IsRewardDay) _view.SetSpecialReceived();
    }

    protected override async Task TaskFarewell()
    {
        _view.PlayAnimation(_lines[^1].Motion);
        await _view.BalloonView.ChangeText(TextOf(_lines[^1]), Token);
        SoundManager.PlayVoiceFromCueName(_lines[^1].CueName, null);
    }

    static string TextOf(DLoginChara line) => StringManager.GetString(int.Parse(line.Text));
}
