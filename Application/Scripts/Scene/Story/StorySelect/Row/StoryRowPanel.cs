/*
 * Fills a row with a story's title, state and mark, and passes its taps on. Show runs anew
 * whenever the cell is used for another row, so it sets each of these parts whatever they showed
 * before. Taps on the row go through Choose to the list, while the mark button changes the list's
 * pending marks directly. Subclasses vary the plate, the obstacle text and the tap.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>A story of any kind, with its marks.</summary>
public abstract class StoryRowPanel : StoryCell
{
    [Field] OskorButton _btn = null!, _favBtn = null!;
    [Field] OskorColorSetController _colorCtrl = null!, _favColor = null!;
    [Field] OskorText _titleText = null!, _plateText = null!, _conditionText = null!;
    [Field] SceneObject _newObj = null!, _readKey = null!, _readObj = null!, _closedSign = null!, _isLock = null!;

    public StoryEntry Story { get; private set; } = null!;
    public OskorButton FavoriteButton => _favBtn;

    protected StoryList List { get; private set; } = null!;

    /// <summary>What stands before the title.</summary>
    protected virtual string Plate => string.Format(StringCategory.UIStory.Text("Log_EpNum"), Story.Number);

    /// <summary>It says what opens it.</summary>
    protected virtual bool TellsObstacle => Story.Obstacle != null;

    /// <summary>
    /// One button serves two marks: the list's ShowsBookmarks decides which of them is read here
    /// and written in UpdateFav.
    /// </summary>
    bool IsMarked => List.ShowsBookmarks ? List.Marks[Story].IsBookMark : List.Marks[Story].IsFavorite;

    public override void Show(StoryList list, IStoryRow row)
    {
        (List, Story) = (list, (StoryEntry)row);
        _titleText.Value = Story.Title;
        _plateText.Value = Plate;
        _conditionText.Object.SetActive(TellsObstacle);
        // A story without an obstacle clears the text that the previous row may have left in this
        // cell.
        _conditionText.Value = Story.Obstacle?.Short ?? "";
        _colorCtrl.applyingColorSetIndex = Story.IsOpen ? 0 : 1;
        _newObj.SetActive(Story.IsNew);
        _readKey.SetActive(Story.IsNew);
        _readObj.SetActive(Story.IsOpen && !Story.IsNew);
        // Not open and not locked is a state of its own with its own sign; a locked story shows
        // the lock instead.
        _closedSign.SetActive(Story is { IsOpen: false, IsLock: false });
        _isLock.SetActive(Story.IsLock);
        _favBtn.Object.SetActive(!Story.IsLock);
        _favBtn.Interactable = Story.IsOpen;
        ShowMark();
    }

    protected override void OnCreated()
    {
        _btn.OnClickAsObservable().Bind(Choose, Object.Token, DialogButtonSEType.None);
        _favBtn.OnClickAsObservable().Bind(UpdateFav, Object.Token, DialogButtonSEType.None);
    }

    protected virtual Task Choose() => List.Choose(Story);

    void UpdateFav()
    {
        // IsMarked is read before the write, so isOn is the opposite of what is shown. The copy
        // made by "with" leaves the other mark as it was.
        var (marks, isOn) = (List.Marks[Story], !IsMarked);
        List.Marks[Story] = List.ShowsBookmarks ? marks with { IsBookMark = isOn } : marks with { IsFavorite = isOn };
        SoundManager.PlaySe(isOn ? DialogButtonSEType.Tap : DialogButtonSEType.Cancel);
        ShowMark();
    }

    void ShowMark() => _favColor.SetApplyingColorSetName(!IsMarked ? "Off" : List.ShowsBookmarks ? "Bookmark" : "Favorite");
}
