namespace Pelso.Scene.Dialog;

/// <summary>A short message over every screen; it comes and goes by itself.</summary>
public sealed class NotificationDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogTop;
    public override string TitleText => "";
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.None;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog_Top/Dialog_Top.prefab";
    public override IDialogFacilitator CreateFacilitator() => new NotificationDialogFacilitator();

    public static Task<IDialogResult> Open(INotificationInfo notificationInfo, CancellationToken cancellationToken) =>
        DialogManager.Open<NotificationDialog>(new DialogArgs(notificationInfo), cancellationToken);

    public sealed record DialogArgs(INotificationInfo NotificationInfo) : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class NotificationDialogFacilitator : DialogFacilitatorBase
{
    public NotificationDialogFacilitator() => AddModels(new NotificationDialogModelNotificationInfo());

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new NotificationDialogPresenterMain(ModelHolder, ViewHolder, GetCancellationTokenOnDialogUnload()));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        GetModel<NotificationDialogModelNotificationInfo>()!.SetNotificationInfo(((NotificationDialog.DialogArgs)dialogArgs!).NotificationInfo);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        return Task.FromResult<IDialogResult>(new NotificationDialog.DialogResult());
    }
}

public sealed class NotificationDialogPresenterMain(ModelHolder models, ViewHolder views, CancellationToken cancellationToken) : PresenterBase(cancellationToken)
{
    public override Task Start(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var (model, view) = (models.GetModel<NotificationDialogModelNotificationInfo>()!, views.GetView<NotificationDialogViewMain>()!);
        view.SetNotificationIconType(model.GetNotificationIconType());
        view.SetNotificationText(model.GetNotificationText());
        return Task.CompletedTask;
    }
}

public sealed class NotificationDialogViewMain : ViewBase
{
    [Field] SceneObject _newIcon = null!;
    [Field] SceneObject _clearIcon = null!;
    [Field] Text _notificatinText = null!;

    public void SetNotificationIconType(NotificationDialogModelNotificationInfo.NotificationIconType iconType)
    {
        _newIcon.SetActive(iconType == NotificationDialogModelNotificationInfo.NotificationIconType.New);
        _clearIcon.SetActive(iconType == NotificationDialogModelNotificationInfo.NotificationIconType.Clear);
    }

    public void SetNotificationText(string text) => _notificatinText.Value = text;
}
