/*
 * Fills the page from the hero in Data.CharaModel. Fill sets the music, name, colours and new
 * mark, opens the list and only then waits for the background picture. Stories picks the rows by
 * the current tab, and Wire has each tab change call List.Gather.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>One hero's episodes, those of runs and supports folded under their cards, and the affinity stories.</summary>
public sealed class StorySelectChrStoryView : StoryListView
{
    /// <summary>
    /// Follows the order of the tabs in _epPanels: Current is cast to this type, and Dearness
    /// indexes Tabs.
    /// </summary>
    enum Tab { Research, Support, Chara, Dearness }

    [Field] OskorImage _chrBg = null!;
    [Field] OskorText _charaName = null!;
    [Field] OskorColorSetController _charaColorCtrl = null!;
    [Field] TabRow _epPanels = null!;

    protected override void Wire()
    {
        base.Wire();
        _epPanels.Changed += List.Gather;
    }

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        var chara = Data.CharaModel!;
        StoryMusic.PlayClass(chara.ClassId);
        _charaName.Value = StoryCondition.NamesOf(chara.CharaGroupId);
        // Colour sets count from 0 and class ids from 1, so class 1 takes set 0.
        _charaColorCtrl.applyingColorSetIndex = (int)chara.ClassId - 1;
        _epPanels.Tabs[(int)Tab.Dearness].SetActiveNewIcon(chara.StoryDearnessModelCollection.ExistsNewParagraphModel());
        List.Open(chara);
        _chrBg.Sprite = await Facilitator.LoadPicture(chara.GetPanelStory02_02Path(), cancellationToken);
    }

    protected override IEnumerable<IStoryRow> Stories() => (Tab)_epPanels.Current switch
    {
        Tab.Research => Folds(static card => card.ResearchEpModelCollection.Select(StoryEntry.Of)),
        Tab.Support => Folds(static card => card.SupportEpModelCollection.Select(StoryEntry.Of)),
        Tab.Chara => Data.CharaModel!.CharaEpModelCollection.Select(StoryEntry.Of),
        _ => Data.CharaModel!.StoryDearnessModelCollection.Select(StoryEntry.Of),
    };

    /// <summary>
    /// Makes one fold for each card of the hero's group, even for a card without episodes.
    /// </summary>
    IEnumerable<IStoryRow> Folds(Func<CardModel, IEnumerable<StoryEntry>> episodes) =>
        DomainModelManager.GetAllCardModelCollectionByCharaGroupId(Data.CharaModel!.CharaGroupId).Select(card => new CardFold(card, [.. episodes(card)]));
}
