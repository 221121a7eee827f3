using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent.ResearchLog;

/// <summary>The window of a run's log, with the newest entry at the bottom.</summary>
public sealed class ResearchLogView : Component
{
    [Field] Animator animator = null!;
    [Field] OskorButton buttonTop = null!;
    [Field] OskorScrollRect scrollRect = null!;
    [Field] Template researchLogPanelResearch = null!, researchLogPanelEpisode = null!;

    readonly List<SceneObject> _panels = [];

    public void SetCloseButtonAction(Action close) => buttonTop.Clicked += close;

    /// <param name="open">ends when the window closes, and with it every replay of a voice</param>
    public async Task TaskOpen(ResearchLogControl.LogData[] entries, bool isAdv, CancellationToken open)
    {
        Object.SetActive(true);
        animator.Play(nameof(PelsoAnimatorUtility.CommonAnimation.Off));
        var playing = isAdv ? Array.FindLast(entries, static entry => entry.Row.isAdv) : null;
        foreach (var entry in entries)
        {
            var panel = (entry.Row.isAdv ? researchLogPanelEpisode : researchLogPanelResearch).Create(scrollRect.Content!);
            panel.GetComponent<ResearchLogPanelResearch>()?.Set(entry);
            panel.GetComponent<ResearchLogPanelEpisode>()?.Set(entry, ReferenceEquals(entry, playing), open);
            _panels.Add(panel);
        }
        await Frames.Next(open);
        await Frames.Next(open);
        scrollRect.NormalizedPosition = new(0, 0);
        await animator.In(open);
    }

    public async Task TaskClose(CancellationToken token)
    {
        await animator.Out(token);
        _panels.ForEach(static panel => panel.Destroy());
        _panels.Clear();
        Object.SetActive(false);
    }

    protected override void OnCreated() => Object.SetActive(false);
}
