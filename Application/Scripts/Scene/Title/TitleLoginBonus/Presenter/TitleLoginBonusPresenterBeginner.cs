using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusPresenterBeginner(Roles roles, APIUserLogin.BeginnerLoginBonusInfo bonus)
    : TitleLoginBonusPresenter(roles, roles.View<TitleLoginBonusBeginnerView>(), bonus.BeginnerLoginBonusRewardInfoList);
