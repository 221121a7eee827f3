/*
 * Opens a dialog whose one button closes it, and passes the id of the hero set for the home screen
 * through DialogArgs to the presenter as the preferred first speaker. The facilitator adds the
 * model that gathers the lines, creates the presenter, and answers with an empty result, since
 * closing carries no choice.
 */
namespace Pelso.Scene.Home.HomeTop;

/// <summary>Lets the player hear the lines that belong to a birthday.</summary>
public sealed class LimitedVoiceDialog() : DialogBase<LimitedVoiceDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Scene/Home/Prefab/PrefabParts/Dialog/Dialog_LimitedVoice.prefab")
{
    public override string TitleText => StringCategory.UIHome.Text("Dialog_LimitedVoice");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) =>
        Open<LimitedVoiceDialog, DialogResult>(new DialogArgs(DomainModelManager.GetHomeSettingModel().CharaId), cancellationToken);

    public sealed record DialogArgs(long CharaId) : IDialogArgs;
    public sealed record DialogResult : IDialogResult;
}

public sealed class LimitedVoiceDialogFacilitator : DialogFacilitatorBase<LimitedVoiceDialog.DialogArgs>
{
    LimitedVoiceDialogPresenterMain _presenter = null!;

    public LimitedVoiceDialogFacilitator() => AddModels(new LimitedVoiceDialogModelCharaData());

    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args.CharaId);
    protected override IDialogResult Answer(int button) => new LimitedVoiceDialog.DialogResult();

    public override Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Speech starts here and not in Prepare, which only chooses the hero and loads the model.
        // It needs the presenter that CreatePresenter has stored.
        _presenter.StartTask();
        return base.DialogMain(cancellationToken);
    }
}
