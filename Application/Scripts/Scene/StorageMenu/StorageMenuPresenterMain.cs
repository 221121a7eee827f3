/*
 * Connects the side menu's buttons, badges and balloons to its models. Prepare binds the buttons
 * once; Start runs at each opening, refreshes what is shown and slides the view in, and Leave
 * slides it out. The tap model carries the signal that ends an opening: the close action and a
 * change of scene both go through it.
 */
using Pelso.Scene.Dialog.Help;
using Pelso.Scene.Dialog.HomeSetting;
using Pelso.Scene.Dialog.Inquiry;
using Pelso.Scene.Dialog.Option;
using Pelso.Scene.Dialog.Other;
using Pelso.Scene.Home;
using Pelso.ServerData;

namespace Pelso.Scene.StorageMenu;

public sealed class StorageMenuPresenterMain(Roles roles) : PresenterBase(roles)
{
    /// <summary>
    /// Passed to Bind for the buttons that the tap and linkage models handle; the others take
    /// Bind's default.
    /// </summary>
    const DialogButtonSEType OwnSound = DialogButtonSEType.None;

    readonly StorageMenuModelTapAction _modelTapAction = roles.Model<StorageMenuModelTapAction>();
    readonly StorageMenuModelBadge _modelBadge = roles.Model<StorageMenuModelBadge>();
    readonly StorageMenuModelEventBanner _modelEventBanner = roles.Model<StorageMenuModelEventBanner>();
    readonly StorageMenuModelLinkage _modelLinkage = roles.Model<StorageMenuModelLinkage>();
    readonly StorageMenuViewMain _viewMain = roles.View<StorageMenuViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // The loop variables are new in each round, so each handler keeps its own button and
        // group. The handlers use the presenter's Token because they outlive this call and its
        // cancellationToken.
        foreach (var (button, group) in _viewMain.SceneButtons)
            Bind(button.OnClickAsObservable(), () => _modelTapAction.OnTapSceneButton(button, group, Token), OwnSound);
        Bind(_viewMain.CloseButton.OnClickAsObservable().Merge(_viewMain.FilterButton.OnClickAsObservable()), _modelTapAction.OnTapCloseButton, OwnSound);
        // The banner's model is read at the tap, not at binding, so the tap follows the banner
        // that is current then.
        Bind(_viewMain.BannerButton.OnClickAsObservable(), () => _modelTapAction.OnTapEventBanner(_modelEventBanner.EventBannerModel), OwnSound);
        Bind(_viewMain.LinkageButton.OnClickAsObservable(), () => _modelLinkage.OnTapLinkageButton(Token), OwnSound);
        Bind(_viewMain.HomeSettingButton.OnClickAsObservable(), () => HomeSettingDialog.Open(Token));
        Bind(_viewMain.HelpButton.OnClickAsObservable(), () => HelpDialog.Open(HelpMajorType.Question, 0, 0, Token));
        Bind(_viewMain.ContactButton.OnClickAsObservable(), () => InquiryDialog.Open(Token));
        Bind(_viewMain.OtherButton.OnClickAsObservable(), () => OtherDialog.Open(new(), Token));
        Bind(_viewMain.SystemButton.OnClickAsObservable(), OpenOptions);
        // This badge is watched all the time and can change while the menu is open; the others are
        // set once per opening, by SetBadges in Start.
        Watch(Observable.EveryValueChanged(_modelBadge, static badges => badges.NeedResearchRestartBadge), _viewMain.SetActiveResearchRestartBadge);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Everything is set before In makes the menu visible, so the player does not see the state of
    /// the last opening.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        _viewMain.SetBadges(_modelBadge);
        _viewMain.EventBanner.Show(_modelEventBanner);
        _viewMain.SetCampaignBattle();
        _viewMain.SetCampaignResearch();
        _viewMain.SetCampaignTorix();
        _viewMain.SetBattleActive(BattleLock.IsUnlocked);
        return _viewMain.In(cancellationToken);
    }

    public override Task Leave(CancellationToken cancellationToken) => _viewMain.Out(cancellationToken);

    public void OnChangeScene(SceneType nextSceneType)
    {
        // A dialog above the menu may have begun the move.
        _modelTapAction.IsActionFinish = true;
        _viewMain.OnChangeScene(nextSceneType);
    }

    /// <summary>
    /// Closes the menu through the close button's action, then opens the options. The dialog gets
    /// the presenter's Token, not that of the opening, so it can stay when the menu has gone.
    /// </summary>
    Task OpenOptions()
    {
        _modelTapAction.OnTapCloseButton();
        return OptionDialog.Open(new(OptionDialogCommon.DialogType.Home), Token);
    }
}
