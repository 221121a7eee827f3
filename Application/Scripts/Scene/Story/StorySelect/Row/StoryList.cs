using OskorUI.ColorManagement;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>Rows of stories under a button for their order and one that leaves only the unread.</summary>
public sealed class StoryList : Component
{
    /// <summary>So many rows fit without scrolling, and stand better without a ground that is mostly empty.</summary>
    const int Fitting = 4;

    [Field] ListView _scrollRect = null!;
    [Field] Template _basePanel = null!;
    [Field] OskorButton _sortBtn = null!, _readBtn = null!;
    [Field] OskorImage _sortArrow = null!;
    [Field] OskorText _sortText = null!, _emptyText = null!;
    [Field] OskorColorSetController _readColorCtrl = null!;
    [Field] SceneObject _ground = null!;
    [Field] string _emptyKey = "None_Story";

    StorySelectFacilitator _facilitator = null!;
    Func<IEnumerable<IStoryRow>> _source = null!;
    List<IStoryRow> _gathered = [], _rows = [];
    object? _subject;
    bool _isDescendingOrder, _isUnReadOnly, _isMoveScene;

    /// <summary>The rows offer their bookmarks in place of their favourites. Episodes are never unread, so there is no filter then.</summary>
    public bool ShowsBookmarks { get; set; }

    public PendingMarks Marks => _facilitator.Marks;
    public IReadOnlyList<IStoryRow> Rows => _rows;

    public void Init(StorySelectFacilitator facilitator, Func<IEnumerable<IStoryRow>> source)
    {
        (_facilitator, _source) = (facilitator, source);
        _scrollRect.Recycle(parent => _basePanel.Create(parent).GetComponent<StoryCell>()!, (cell, i) => cell.Show(this, _rows[i]));
        _sortBtn.OnClickAsObservable().Bind(SortBtnAct, Object.Token);
        _readBtn.OnClickAsObservable().Bind(ReadBtnAct, Object.Token);
    }

    /// <summary>Order and filter stay for as long as the subject does.</summary>
    public void Open(object subject)
    {
        if (!ReferenceEquals(subject, _subject)) (_subject, _isDescendingOrder, _isUnReadOnly) = (subject, false, false);
        Gather();
    }

    public void Gather()
    {
        GatherRows();
        _isUnReadOnly &= !ShowsBookmarks;
        ModelChange();
    }

    /// <summary>Starts the story, or says what opens it. Until that is over, no other row counts.</summary>
    public async Task Choose(StoryEntry story)
    {
        if (_isMoveScene || SceneManager.IsMoving) return;
        _isMoveScene = true;
        SoundManager.PlaySe(story.Obstacle == null ? DialogButtonSEType.Confirm : DialogButtonSEType.Tap);
        await (story.Obstacle == null ? _facilitator.MoveStoryAdv(story) : StoryConditionsDialogOpen(story));
    }

    public void ResetMove() => _isMoveScene = false;

    /// <summary>Gathers anew, and stays where it has been scrolled to.</summary>
    public void UpdatePanel()
    {
        GatherRows();
        ModelChange(null);
    }

    public void ChangeChildrenObj(CardFold fold)
    {
        fold.IsUnfolded = !fold.IsUnfolded;
        ModelChange(null);
        if (!fold.IsUnfolded) return;
        var card = _rows.IndexOf(fold);
        _scrollRect.Reveal(card + fold.Episodes.Length);
        _scrollRect.Reveal(card);
    }

    async Task StoryConditionsDialogOpen(StoryEntry story)
    {
        try { await story.Obstacle!.Explain(Object.Token); }
        finally { ResetMove(); }
    }

    void SortBtnAct()
    {
        _isDescendingOrder = !_isDescendingOrder;
        SortRows();
        Fold();
        ModelChange();
    }

    void ReadBtnAct()
    {
        _isUnReadOnly = !_isUnReadOnly;
        Fold();
        ModelChange();
    }

    void Fold()
    {
        foreach (var card in _gathered.OfType<CardFold>()) card.IsUnfolded = false;
    }

    /// <summary>Until the player chooses an order, the stories of one hero or team stay together.</summary>
    void GatherRows()
    {
        _gathered = [.. _source()];
        if (_isDescendingOrder) SortRows();
    }

    void SortRows() => _gathered =
        [.. _isDescendingOrder ? _gathered.OrderByDescending(static row => row.Order) : _gathered.OrderBy(static row => row.Order)];

    void ModelChange(int? first = 0)
    {
        var kept = _gathered.Where(row => !_isUnReadOnly || row.IsNew);
        _rows = [.. kept.SelectMany(static IEnumerable<IStoryRow> (row) => row is CardFold { IsUnfolded: true } fold ? [row, .. fold.Episodes] : [row])];
        _sortArrow.Sprite = Engine.Drawing.Look.FindSprite(_isDescendingOrder ? "sign-down" : "sign-up");
        _sortText.Value = StringCategory.UIStory.Text(_isDescendingOrder ? "Sort_Descending" : "Sort_Ascending");
        _readBtn.Object.SetActive(!ShowsBookmarks);
        _readColorCtrl.applyingColorSetIndex = _isUnReadOnly ? 0 : 1;
        _emptyText.Value = StringCategory.UIStory.Text(_isUnReadOnly ? "None_Unread" : ShowsBookmarks ? "None_Bookmark" : _emptyKey);
        _emptyText.Transform.Parent!.Object.SetActive(_rows.Count == 0);
        _ground.SetActive(_rows.Count is 0 or > Fitting);
        _scrollRect.TotalCount = _rows.Count;
        _scrollRect.RefillCells(first);
    }
}
