/*
 * Draws one story row and passes its taps on. SetModel refills the same cell for different
 * stories, while the handlers bound once in OnCreated read Story at the moment of the tap and so
 * act for the current one. Marks are read from and written to the list's Marks, not the entry.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>A story of any kind, with its marks.</summary>
public sealed class StorySelectPanelStory : Component
{
    [Field] OskorButton _btn = null!, _favBtn = null!;
    [Field] OskorColorSetController _colorCtrl = null!, _favColor = null!, _emoSprite = null!;
    [Field] OskorText _titleText = null!, _ownerText = null!;
    [Field] SceneObject _newObj = null!, _isLock = null!, _battleObj = null!;
    StoryList _list = null!;

    public StoryEntry Story { get; private set; } = null!;
    public OskorButton FavoriteButton => _favBtn;

    /// <summary>
    /// The entry keeps the mark it was gathered with, so a mark just toggled shows only in Marks.
    /// </summary>
    bool IsMarked => _list.ShowsBookmarks ? _list.Marks[Story].IsBookMark : _list.Marks[Story].IsFavorite;

    public void SetModel(StoryList list, StoryEntry story)
    {
        (_list, Story) = (list, story);
        _titleText.Value = story.Title;
        _ownerText.Value = list.ShowsOwners ? story.Owner : Number(story);
        _colorCtrl.applyingColorSetIndex = story.IsOpen ? 0 : 1;
        _newObj.SetActive(story.IsNew);
        _isLock.SetActive(story.IsLock);
        _battleObj.SetActive(story.HasBattle);
        _emoSprite.Object.SetActive(story.Emotion != null);
        // Non merely fills the index when there is no emotion, as the object is hidden then.
        _emoSprite.applyingColorSetIndex = (int)(story.Emotion ?? CAttributeType.Non);
        _favBtn.Object.SetActive(!story.IsLock);
        // An unlocked story that is not open shows the button, but it takes no taps.
        _favBtn.Interactable = story.IsOpen;
        ShowMark();
    }

    protected override void OnCreated()
    {
        _btn.OnClickAsObservable().Bind(() => _list.Choose(Story), Object.Token, DialogButtonSEType.None);
        // No sound here, because ToggleMark plays one that depends on the new state.
        _favBtn.OnClickAsObservable().Bind(ToggleMark, Object.Token, DialogButtonSEType.None);
    }

    static string Number(StoryEntry story) => story.Emotion != null
        ? StringCategory.UIStory.Text("Panel_Ending")
        : string.Format(StringCategory.UIStory.Text("Log_EpNum"), story.Number);

    void ToggleMark()
    {
        // The new state is worked out before the write, since IsMarked reads the same store. Only
        // the mark on show changes: a bookmark toggled here leaves the favourite as it was.
        var (marks, isOn) = (_list.Marks[Story], !IsMarked);
        _list.Marks[Story] = _list.ShowsBookmarks ? marks with { IsBookMark = isOn } : marks with { IsFavorite = isOn };
        SoundManager.PlaySe(isOn ? DialogButtonSEType.Tap : DialogButtonSEType.Cancel);
        ShowMark();
    }

    void ShowMark() => _favColor.SetApplyingColorSetName(!IsMarked ? "Off" : _list.ShowsBookmarks ? "Bookmark" : "Favorite");
}
