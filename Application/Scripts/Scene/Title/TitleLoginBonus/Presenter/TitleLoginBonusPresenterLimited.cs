using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>A bonus for a time, with a logo and a background of its own.</summary>
public sealed class TitleLoginBonusPresenterLimited(Roles roles, APIUserLogin.LimitedLoginBonusInfo bonus)
    : TitleLoginBonusPresenter(roles, roles.View<TitleLoginBonusLimitedView>(), bonus.LimitedLoginBonusRewardInfoList)
{
    const string Folder = "Application/Resource/LoginBonus/";

    protected override string BackPath => $"{Folder}BG/BgLoginBonus04_{bonus.LimitedLoginBonusDirectionId:0000}.png";

    protected override async Task TaskSetUp() => Roles.View<TitleLoginBonusLimitedView>()
        .Set(await Files.Load<Sprite>($"{Folder}Logo/LogoLoginBonus04_{bonus.LimitedLoginBonusDirectionId:0000}.png", Token), bonus.StartDate, bonus.EndDate);
}
