/*
 * Passes the log window's calls on to LogView, so that a screen's view only has to supply that
 * property. IResearchLogModel.Connect takes these methods as delegates for the control.
 */
namespace Pelso.CommonComponent.ResearchLog;

/// <summary>A view of a screen that holds the log window.</summary>
public interface IResearchLogView
{
    ResearchLogView LogView { get; }

    Task TaskReserchLogWindowAnimation(bool isOpen, Action? build, CancellationToken token) => LogView.TaskReserchLogWindowAnimation(isOpen, build, token);
    void CloseStoryLog() => LogView.CloseStoryLog();
    void CreateLogData(IResearchLogLines[] entries, bool isAdv) => LogView.CreateLogData(entries, isAdv);
    void SetCloseButtonAction(Action close) => LogView.SetCloseButtonAction(close);
    void SetCloseCancellationToken(CancellationToken open) => LogView.SetCloseCancellationToken(open);
}
