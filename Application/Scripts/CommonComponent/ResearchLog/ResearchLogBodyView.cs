/*
 * Builds one panel for each log entry under the scroll content and keeps hold of them for the
 * clean-up. SetLogData only adds, so DeleteLogData has to run before the list is filled anew. The
 * close token goes to episode panels that exist already, and so must follow SetLogData.
 */
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent.ResearchLog;

/// <summary>The entries in a column, with the newest at the bottom.</summary>
public sealed class ResearchLogBodyView : ResearchLogViewBase
{
    [Field] OskorScrollRect scrollRect = null!;
    [Field] Template researchLogPanelResearch = null!, researchLogPanelEpisode = null!;
    [Field] SceneObject _objectEmpty = null!;

    readonly List<Transform> rectTransforms = [];
    readonly List<ResearchLogPanelEpisode> _panelEpisodes = [];

    /// <summary>0 is the bottom, 1 the top.</summary>
    public int NormalizePosition { set => scrollRect.NormalizedPosition = new(0, value); }

    /// <param name="isAdv">the last episode is the one that is being played, and is unfolded</param>
    public void SetLogData(IResearchLogLines[] entries, bool isAdv)
    {
        // Stays null outside an episode, and then no entry is unfolded.
        var playing = isAdv ? Array.FindLast(entries, static entry => entry.IsAdv) : null;
        _objectEmpty.SetActive(entries.Length == 0);
        foreach (var entry in entries)
        {
            var panel = (entry.IsAdv ? researchLogPanelEpisode : researchLogPanelResearch).Create(scrollRect.Content!);
            rectTransforms.Add(panel.Transform);
            // The component found on the new panel tells which template it came from.
            if (panel.GetComponent<ResearchLogPanelEpisode>() is { } episode)
            {
                // Compares references, so an earlier episode with the same text stays folded.
                episode.Set(entry, entry == playing);
                _panelEpisodes.Add(episode);
            }
            else panel.GetComponent<ResearchLogPanelResearch>()!.Set(entry);
        }
    }

    public void SetCloseCancellationToken(CancellationToken open) => _panelEpisodes.ForEach(panel => panel.CloseCancellationToken = open);

    public void DeleteLogData()
    {
        // Both lists are emptied along with the panels, or a later token or clean-up would reach
        // destroyed ones.
        rectTransforms.ForEach(static panel => panel.Object.Destroy());
        rectTransforms.Clear();
        _panelEpisodes.Clear();
    }
}
