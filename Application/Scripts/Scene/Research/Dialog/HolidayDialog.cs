/*
 * Asks whether to rest, and takes the answer from a button or from the caller's code. DialogMain
 * races the normal dialog against a task that AutoIgnition completes, and returns whichever ends
 * first. The arguments object is the link between caller and dialog, so the caller has to keep it
 * to confirm without a tap.
 */
namespace Pelso.Scene.Research;

/// <summary>Asks before a rest; the box turns the question off.</summary>
public sealed class HolidayDialog() : CheckBoxDialog<HolidayDialogFacilitator>("ResearchHoliday")
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_ResearchHoliday");

    public static Task<CheckBoxResult> Open(DialogArgs args, CancellationToken token) => Open<HolidayDialog, CheckBoxResult>(args, token);

    public sealed class DialogArgs : IDialogArgs
    {
        public bool IsCheck { get; init; }

        /// <summary>Filled in by the dialog when it begins to wait.</summary>
        public Action? ActionAutoIgnition { get; set; }

        /// <summary>Is told when the dialog begins to wait.</summary>
        public Action? ActionAutoResume { get; init; }

        /// <summary>Confirms without a tap.</summary>
        public void AutoIgnition() => ActionAutoIgnition?.Invoke();
    }
}

public sealed class HolidayDialogFacilitator : DialogFacilitatorBase<HolidayDialog.DialogArgs>
{
    /// <summary>
    /// Index of the second entry in Buttons; GetResult takes 0 as cancel, so 1 confirms.
    /// </summary>
    const int Yes = 1;

    HolidayDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Gray("いいえ"), BotButton.Pink("はい")];
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);
    protected override IDialogResult Answer(int button) => _presenter.GetResult(button);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Fills ActionAutoIgnition before ActionAutoResume is invoked, so the caller can confirm
        // from inside that callback.
        var autoClose = TaskAutoClose();
        Args.ActionAutoResume?.Invoke();
        // The first await gives the task that finished first, the second gives its result or
        // throws its exception.
        return await await Task.WhenAny(base.DialogMain(cancellationToken), autoClose);
    }

    Task<IDialogResult> TaskAutoClose()
    {
        var ignition = new TaskCompletionSource<IDialogResult>();
        // The box is read at the moment of ignition. TrySetResult lets a repeated ignition pass
        // without an exception.
        Args.ActionAutoIgnition = () => ignition.TrySetResult(Answer(Yes));
        return ignition.Task;
    }
}

public sealed class HolidayDialogPresenter(Roles roles, HolidayDialog.DialogArgs args)
    : CheckBoxDialogPresenter(roles, roles.View<HolidayDialogView>(), args.IsCheck);

public sealed class HolidayDialogView : CheckBoxDialogView;
