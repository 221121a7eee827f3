/*
 * Opens a list of rewards under a title chosen by TitleType, and closes it on the button or, if
 * asked, by itself. BeforeDialogIn starts the timer and dresses the frame, the presenter passes
 * the arguments to the view, and DialogMain waits for the button or the timer.
 */
namespace Pelso.Scene.Dialog.RewardGet;

/// <summary>Lists what a story, a level or an event has just given.</summary>
public sealed class RewardGetDialog() : DialogBase<RewardGetFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Dialog_RewardGet.prefab")
{
    public enum TitleType { StoryReward, DearnessReward, ClassReward, ClassEventReward }

    /// <summary>
    /// Left empty because the title depends on the arguments; BeforeDialogIn writes it into the
    /// frame.
    /// </summary>
    public override string TitleText => "";

    public static Task Open(DialogArgs args, CancellationToken cancellationToken) => DialogManager.Open<RewardGetDialog>(args, cancellationToken);

    /// <param name="IsTutorial">the first story's fixed rewards are shown in place of the list</param>
    public sealed record DialogArgs(IEnumerable<ICommonItemRewardInfo>? RewaedInfoList, bool IsCloseAuto, bool IsTutorial, TitleType TitleType) : IDialogArgs;
}

public sealed class RewardGetFacilitator : DialogFacilitatorBase<RewardGetDialog.DialogArgs>
{
    const double AutoCloseSeconds = 1.5;

    /// <summary>
    /// Null unless IsCloseAuto is set, in which case DialogMain waits for the button alone.
    /// </summary>
    Task? _auto;

    protected override BotButton[] Buttons => [BotButton.Close with { Color = DialogButtonColor.Pink }];
    protected override PresenterBase CreatePresenter() => new RewardGetPresenterMain(Roles, Args);

    // The keys of a hero's and of a class's title are crossed, and so are their texts.
    string Title => Args.TitleType switch
    {
        RewardGetDialog.TitleType.StoryReward => StringCategory.UIStory.Text("Dialog_StoryReward"),
        RewardGetDialog.TitleType.DearnessReward => StringCategory.UIDearness.Text("Dialog_ClassLvReward"),
        RewardGetDialog.TitleType.ClassReward => StringCategory.UIDearness.Text("Dialog_DearnessLvReward"),
        RewardGetDialog.TitleType.ClassEventReward => StringCategory.UIEvent.Text("Dialog_EventPtReward"),
        _ => "",
    };

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The delay starts before the dialog comes in, so the 1.5 seconds include the time it
        // takes to open.
        if (Args.IsCloseAuto) _auto = Frames.Delay(AutoCloseSeconds, cancellationToken, unscaled: true);
        dialogFrame.Title!.SetTitleText(Title);
        dialogFrame.HideSheet();
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        Task closed = base.DialogMain(cancellationToken);
        // Without a timer both entries are the same task. The second await unwraps the winner, so
        // its failure or cancellation is thrown here rather than lost.
        await await Task.WhenAny(closed, _auto ?? closed);
        // Button and timer give the same answer, so a caller cannot tell them apart.
        return Answer(0);
    }
}

sealed class RewardGetPresenterMain(Roles roles, RewardGetDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly RewardGetViewMain _viewMain = roles.View<RewardGetViewMain>();

    public override Task Start(CancellationToken cancellationToken) => _viewMain.SetUp(args, cancellationToken);
}
