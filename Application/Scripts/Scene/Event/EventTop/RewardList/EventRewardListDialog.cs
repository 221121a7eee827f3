/*
 * Opens the dialog with an event's rewards and puts together what it needs. Download adds the
 * model that holds the sorted rows and the row template, and CreatePresenter makes the presenter
 * that reads it.
 */
namespace Pelso.Scene.Event.EventTop;

/// <summary>All that an event's points bring, beside its featured rewards one by one.</summary>
public sealed class EventRewardListDialog()
    : DialogBase<EventRewardListDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single, EventTopScene.Parts + "Dialog/Dialog_Event_Reward.prefab")
{
    public override string TitleText => StringCategory.UIEvent.Text("Btn_RewardCheck");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<EventRewardListDialog>(args, token);

    public sealed record DialogArgs(ClassEventModel ClassEventModel) : IDialogArgs;
}

public sealed class EventRewardListDialogFacilitator : DialogFacilitatorBase<EventRewardListDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task Download(CancellationToken cancellationToken)
    {
        // Added before the base call, so that the model's pictures are known when the download
        // starts.
        AddModels([new EventRewardListDialogModelPrefab(Args.ClassEventModel)]);
        return base.Download(cancellationToken);
    }

    /// <summary>
    /// The points are read once here and stay fixed while the dialog is open.
    /// </summary>
    protected override PresenterBase CreatePresenter() => new EventRewardListDialogPresenter(Roles, Args.ClassEventModel.CurrentEventPt);
}
