/*
 * Fills the page from the team in Data.ClassModel, which must be set before. The first tab lists
 * the team's own stories and the other one the episodes of its area; a tab change calls
 * List.Gather.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>A team's stories, and the episodes of its district.</summary>
public sealed class StorySelectClassStoryView : StoryListView
{
    /// <summary>
    /// Indexed by class id minus 1: class 1 reads ClassAlphabetName10, class 2 ClassAlphabetName2.
    /// An id outside 1 to 5 throws.
    /// </summary>
    static readonly int[] NameKeys = [10, 2, 11, 12, 13];

    [Field] OskorImage _classBg = null!;
    [Field] OskorText _className = null!;
    [Field] OskorColorSetController _bgColorCtrl = null!;
    [Field] TabRow _epPanel = null!;

    bool IsClassStory => _epPanel.Current == 0;

    protected override void Wire()
    {
        base.Wire();
        _epPanel.Changed += List.Gather;
    }

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        var team = Data.ClassModel!;
        StoryMusic.PlayClass(team.ClassId);
        _className.Value = StringCategory.ClassAlphabetName.Text($"ClassAlphabetName{NameKeys[team.ClassId - 1]}");
        _bgColorCtrl.applyingColorSetIndex = (int)team.ClassId - 1;
        _epPanel.Tabs[0].SetActiveNewIcon(team.StoryClassModelCollection.ExistsNewParagraphModel());
        List.Open(team);
        _classBg.Sprite = await Facilitator.LoadPicture(team.GetPanelStory03_02Path(), cancellationToken);
    }

    /// <summary>
    /// A team without an area gives an empty second tab.
    /// </summary>
    protected override IEnumerable<IStoryRow> Stories() => IsClassStory
        ? Data.ClassModel!.StoryClassModelCollection.Select(StoryEntry.Of)
        : (Data.ClassModel!.AreaModel?.AreaEpModelCollection ?? []).Select(StoryEntry.Of);
}
