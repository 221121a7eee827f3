/*
 * Builds a panel for each battle from a template, then reveals them in order while scrolling to
 * the end of the list. SetResultData has to run first, as TaskReportPanelDisplay only walks the
 * panels made there.
 */
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Templates;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The page of several battles, which appear one by one while the list follows them.</summary>
public sealed class StandardBattleIngameMainResultSummarize : StandardBattleIngameMainAnimationBase
{
    const double Pause = 1;

    [Field] OskorScrollRect _scrollRect = null!;
    [Field] Template _reportPanel = null!;

    readonly List<StandardBattleIngameMainResultSummarizeReportPanel> _reportPanels = [];

    public void SetResultData(StandardBattleIngameResult result)
    {
        foreach (var battle in result.ResultMultiple)
        {
            _reportPanels.Add(_reportPanel.Create(_scrollRect.Content).GetComponent<StandardBattleIngameMainResultSummarizeReportPanel>()!);
            // Count is read after the panel was added, so numbering starts at 1.
            _reportPanels[^1].Set(battle, _reportPanels.Count);
        }
    }

    public async Task TaskReportPanelDisplay(CancellationToken token)
    {
        var content = _scrollRect.Content!;
        foreach (var panel in _reportPanels)
        {
            // Read anew for each panel, because the last scroll ended somewhere else.
            var from = content.AnchoredPosition.Y;
            // The target is worked out at every step, so it follows a content that changes its
            // height. Content of 900 in a viewport of 600 scrolls to 300; content of 400 stays at
            // 0.
            await Task.WhenAll(Reveal(panel), StagingMoves.Over(Pause, share =>
                content.AnchoredPosition = new(0, float.Lerp(from, Math.Max(0, content.Size.Y - _scrollRect.Viewport.Size.Y), ExpOut.Of(share))), token));
        }

        async Task Reveal(StandardBattleIngameMainResultSummarizeReportPanel panel)
        {
            await panel.TaskDisplay(token);
            // The next panel waits for this motion and a further second.
            await Frames.Delay(Pause, token);
        }
    }
}
