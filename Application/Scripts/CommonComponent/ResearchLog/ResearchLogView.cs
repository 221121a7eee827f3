namespace Pelso.CommonComponent.ResearchLog;

/// <summary>The window of a run's log.</summary>
public sealed class ResearchLogView : Component
{
    [Field] ResearchLogBodyView researchLogBodyView = null!;
    [Field] ResearchLogTopView researchLogTopView = null!;

    public void SetCloseButtonAction(Action close) => researchLogTopView.SetCloseButtonAction(close);
    public void CreateLogData(IResearchLogLines[] entries, bool isAdv) => researchLogBodyView.SetLogData(entries, isAdv);
    public void CloseStoryLog() => researchLogBodyView.DeleteLogData();
    public void SetCloseCancellationToken(CancellationToken open) => researchLogBodyView.SetCloseCancellationToken(open);

    /// <param name="build">fills the window before it comes in</param>
    public async Task TaskReserchLogWindowAnimation(bool isOpen, Action? build, CancellationToken token)
    {
        if (isOpen)
        {
            Object.SetActive(true);
            build?.Invoke();

            // The column's height is known only when its texts have been laid out.
            await Frames.Next(token);
            await Frames.Next(token);
            researchLogBodyView.NormalizePosition = 0;
        }
        var key = isOpen ? "In" : "Out";
        await Task.WhenAll(researchLogBodyView.TaskUiPlay(key, token), researchLogTopView.TaskUiPlay(key, token));
        Object.SetActive(isOpen);
    }

    protected override void OnCreated() => Object.SetActive(false);
}
