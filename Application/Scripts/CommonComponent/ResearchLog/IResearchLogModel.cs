/*
 * Joins a screen's model to its view for the log window, so that neither needs to know the other's
 * class. Connect gives the view's methods to the model's LogControl and the control's LogClose to
 * the view. It has to run before the log is first opened, since the control calls most of these
 * delegates without a null check.
 */
namespace Pelso.CommonComponent.ResearchLog;

/// <summary>A model of a screen that opens the log window.</summary>
public interface IResearchLogModel
{
    ResearchLogControl LogControl { get; }

    /// <summary>From within an episode.</summary>
    Task TaskOpenLog();

    /// <summary>
    /// These setters have bodies in the interface, so they are called through the interface type.
    /// </summary>
    void SetTaskPlayAnimation(Func<bool, Action?, CancellationToken, Task> play) => LogControl.FuncTaskPlayAnimation = play;
    void SetStoryLogClose(Action clear) => LogControl.ActionStoryLogClose = clear;
    void SetCreateLogData(Action<IResearchLogLines[], bool> fill) => LogControl.CreateLogData = fill;
    void SetCloseCancellationToken(Action<CancellationToken> tell) => LogControl.ActionSetCloseCancellationToken = tell;

    static void Connect(IResearchLogModel model, IResearchLogView view)
    {
        model.SetTaskPlayAnimation(view.TaskReserchLogWindowAnimation);
        model.SetStoryLogClose(view.CloseStoryLog);
        model.SetCreateLogData(view.CreateLogData);
        model.SetCloseCancellationToken(view.SetCloseCancellationToken);
        view.SetCloseButtonAction(model.LogControl.LogClose);
    }
}
