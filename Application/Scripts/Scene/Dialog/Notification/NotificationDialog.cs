using System.Numerics;

namespace Pelso.Scene.Dialog;

/// <summary>A short message over every screen; it comes and goes by itself.</summary>
public sealed class NotificationDialog() : DialogBase<NotificationDialogFacilitator>(DialogSize.DialogTop, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/Dialog_Top/Dialog_Top.prefab")
{
    public override string TitleText => "";

    public static Task<IDialogResult> Open(INotificationInfo notificationInfo, CancellationToken cancellationToken) =>
        DialogManager.Open<NotificationDialog>(new DialogArgs(notificationInfo), cancellationToken);

    public sealed record DialogArgs(INotificationInfo NotificationInfo) : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class NotificationDialogFacilitator : DialogFacilitatorBase<NotificationDialog.DialogArgs>
{
    public NotificationDialogFacilitator() => AddModels(new NotificationDialogModelNotificationInfo());

    protected override PresenterBase CreatePresenter() => new NotificationDialogPresenterMain(Roles);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        GetModel<NotificationDialogModelNotificationInfo>()!.SetNotificationInfo(Args.NotificationInfo);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        return Task.FromResult<IDialogResult>(new NotificationDialog.DialogResult());
    }
}

public sealed class NotificationDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    public override Task Start(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var (model, view) = (Roles.Model<NotificationDialogModelNotificationInfo>(), Roles.View<NotificationDialogViewMain>());
        view.SetNotificationIconType(model.GetNotificationIconType());
        view.SetNotificationText(model.GetNotificationText());
        return Task.CompletedTask;
    }
}

public sealed class NotificationDialogViewMain : ViewBase
{
    static readonly Vector2 AtTheFeet = new(28, -692), BesideTitle = new(517, -31), BelowSwitch = new(517, -68), BelowHeader = new(517, -80);

    [Field] RectTransform _strip = null!;
    [Field] SceneObject _newIcon = null!;
    [Field] SceneObject _clearIcon = null!;
    [Field] SceneObject _plainIcon = null!;
    [Field] Text _notificatinText = null!;

    public void SetNotificationIconType(NotificationDialogModelNotificationInfo.NotificationIconType iconType)
    {
        _newIcon.SetActive(iconType == NotificationDialogModelNotificationInfo.NotificationIconType.New);
        _clearIcon.SetActive(iconType == NotificationDialogModelNotificationInfo.NotificationIconType.Clear);
        _plainIcon.SetActive(iconType == NotificationDialogModelNotificationInfo.NotificationIconType.None);
    }

    /// <summary>A list may give a long name two lines, the strip has one.</summary>
    public void SetNotificationText(string text) => _notificatinText.Value = text.Replace("\n", "");

    /// <summary>
    /// The counts and the buttons of the header stay free, and so does the balloon below them on the home screen: there is room left at the hero's feet.
    /// So it is below the titles of a run's results. Where there are no counts, levels and drawn cards rise right below them.
    /// </summary>
    protected override void OnLateUpdate() => _strip.AnchoredPosition = SceneManager.CurrentSceneType switch
    {
        SceneType.HomeTop or SceneType.ResearchResult => AtTheFeet,
        SceneType.DearnessTop => BelowSwitch,
        SceneType.DearnessVipRoop or SceneType.GashaIngame or SceneType.GashaReplay => BesideTitle,
        _ => BelowHeader,
    };
}
