/*
 * Keeps a list of stories in step with its source, order and filter. Init comes first, as it
 * stores the source and binds cells and buttons; Open or Gather then reads the source into
 * _gathered, and Arrange derives _rows from it. Cells read _rows by index when they are filled,
 * and taps come back through Choose and Toggle.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>Rows of stories under a button for their order and one that leaves only the unread.</summary>
public sealed class StoryList : Component
{
    [Field] ListView _scrollRect = null!;
    [Field] Template _basePanel = null!;
    [Field] OskorButton _sortBtn = null!, _readBtn = null!;
    [Field] OskorImage _sortArrow = null!;
    [Field] OskorText _sortText = null!, _emptyText = null!;
    [Field] OskorColorSetController _readColorCtrl = null!;
    /// <summary>For a list of mixed kinds: each row says whose story it is.</summary>
    [Field] bool _showsOwners;
    StorySelectFacilitator _facilitator = null!;
    Func<IEnumerable<IStoryRow>> _source = null!;
    /// <summary>
    /// _gathered holds what the source gave, unfiltered; _rows holds what is on show, with the
    /// episodes of unfolded cards put in.
    /// </summary>
    List<IStoryRow> _gathered = [], _rows = [];
    object? _subject;
    bool _isDescendingOrder, _isUnReadOnly;

    /// <summary>The rows offer their bookmarks in place of their favourites. Episodes are never unread, so there is no filter then.</summary>
    public bool ShowsBookmarks { get; set; }

    public bool ShowsOwners => _showsOwners;
    public PendingMarks Marks => _facilitator.Marks;
    public IReadOnlyList<IStoryRow> Rows => _rows;

    public void Init(StorySelectFacilitator facilitator, Func<IEnumerable<IStoryRow>> source)
    {
        (_facilitator, _source) = (facilitator, source);
        _scrollRect.Recycle(parent => _basePanel.Create(parent).GetComponent<StoryRowCell>()!, (cell, i) => cell.Show(this, _rows[i]));
        _sortBtn.OnClickAsObservable().Bind(() => Change(ref _isDescendingOrder), Object.Token);
        _readBtn.OnClickAsObservable().Bind(() => Change(ref _isUnReadOnly), Object.Token);
    }

    /// <summary>Order and filter stay for as long as the subject does.</summary>
    public void Open(object subject)
    {
        // Subjects are compared by reference, so an equal but newly made object resets both
        // settings.
        if (!ReferenceEquals(subject, _subject)) (_subject, _isDescendingOrder, _isUnReadOnly) = (subject, false, false);
        Gather();
    }

    /// <summary>
    /// Reads the source anew and scrolls to the top. ShowsBookmarks must be set before this,
    /// because it switches the unread filter off.
    /// </summary>
    public void Gather()
    {
        _gathered = [.. _source()];
        _isUnReadOnly &= !ShowsBookmarks;
        Arrange();
    }

    public async Task Choose(StoryEntry story)
    {
        await _facilitator.Choose(story);
        // The entry's IsLock is the old copy and the model's is current, so this goes on only if
        // an event story was unlocked by the choice. The rows are then rebuilt, with the chosen
        // one first in view.
        if (story is not { IsLock: true, Model: StoryEventParagraphModel { IsLock: false } }) return;
        _gathered = [.. _source()];
        Arrange(_rows.IndexOf(story));
    }

    public void Toggle(CardFold fold)
    {
        fold.IsUnfolded = !fold.IsUnfolded;
        // The index is taken before Arrange replaces _rows. It still fits afterwards, because
        // unfolding changes only the rows below the card.
        Arrange(_rows.IndexOf(fold));
    }

    void Change(ref bool setting)
    {
        setting = !setting;
        Arrange();
    }

    /// <summary>
    /// Filters and sorts before it unfolds, so episodes stay under their card, in their own order,
    /// in either direction.
    /// </summary>
    void Arrange(int first = 0)
    {
        var kept = _gathered.Where(row => !_isUnReadOnly || row.IsNew);
        var sorted = _isDescendingOrder ? kept.OrderByDescending(static row => row.Order) : kept.OrderBy(static row => row.Order);
        _rows = [.. sorted.SelectMany(static IEnumerable<IStoryRow> (row) => row is CardFold { IsUnfolded: true } fold ? [row, .. fold.Episodes] : [row])];
        _sortArrow.Sprite = Engine.Drawing.Look.FindSprite(_isDescendingOrder ? "sign-down" : "sign-up");
        _sortText.Value = StringCategory.UIStory.Text(_isDescendingOrder ? "Sort_Descending" : "Sort_Ascending");
        _readBtn.Object.SetActive(!ShowsBookmarks);
        _readColorCtrl.applyingColorSetIndex = _isUnReadOnly ? 0 : 1;
        // The first that applies wins: with the unread filter on, an empty favourites list says
        // that nothing is unread.
        _emptyText.Value = StringCategory.UIStory.Text(
            _isUnReadOnly ? "None_Unread" : ShowsBookmarks ? "None_Bookmark" : ShowsOwners ? "None_Favorite" : "None_Story");
        _emptyText.Transform.Parent!.Object.SetActive(_rows.Count == 0);
        // _rows is already replaced here, so refilled cells find an entry for every index below
        // the count.
        _scrollRect.TotalCount = _rows.Count;
        _scrollRect.RefillCells(first);
    }
}
