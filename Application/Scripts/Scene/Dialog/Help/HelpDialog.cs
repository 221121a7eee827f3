/*
 * Opens the help window at a chosen category, topic and question, and carries those three choices
 * down to the view that fills it. Open packs them into DialogArgs, the facilitator hands them to
 * the presenter in BeforeDialogIn, and the presenter passes them to HelpViewMain in Start.
 * SetDialogArgs therefore has to run before Start, as the presenter's args are null until then.
 * Whichever button closes the window, the answer is an empty DialogResult.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Help;

/// <summary>Questions and answers: a category, its topics, their questions.</summary>
public sealed class HelpDialog() : DialogBase<HelpFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/HelpSupport/Dialog_Help.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("DialogTitle_Help");

    /// <param name="openMediumIndex">the topic to open, from 1; 0 for none</param>
    /// <param name="openMinorIndex">its question to open, from 1; 0 for none</param>
    public static Task Open(HelpMajorType openMajorType, int openMediumIndex, int openMinorIndex, CancellationToken cancellationToken) =>
        Open(new(openMajorType, openMediumIndex, openMinorIndex), cancellationToken);

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) =>
        Open<HelpDialog, DialogResult>(args, cancellationToken);

    public sealed record DialogArgs(HelpMajorType OpenMajorType, int OpenMediumIndex, int OpenMinorIndex) : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class HelpFacilitator : DialogFacilitatorBase<HelpDialog.DialogArgs>
{
    /// <summary>
    /// Filled by CreatePresenter and used in BeforeDialogIn without a null check, so the presenter
    /// has to exist by then.
    /// </summary>
    HelpPresenterMain _presenterMain = null!;

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles);
    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The args go in ahead of the base call, so that whatever the base sets going finds them
        // in place.
        _presenterMain.SetDialogArgs(Args);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    protected override IDialogResult Answer(int button) => new HelpDialog.DialogResult();
}

public sealed class HelpPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly HelpViewMain _viewMain = roles.View<HelpViewMain>();
    HelpDialog.DialogArgs _args = null!;

    public void SetDialogArgs(HelpDialog.DialogArgs args) => _args = args;

    /// <summary>
    /// Loading and row building follow the scene's token, not the one passed to this call.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken) => _viewMain.SetUp(_args, CancellationTokenOnSceneUnload);
}
