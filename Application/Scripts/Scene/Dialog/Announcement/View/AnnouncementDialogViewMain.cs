/*
 * Shows the frame of the announcement dialog: tabs, close button, the two parents for rows and
 * banners, and the texts for empty lists. It reports taps and scrolling as observables and leaves
 * the filling to its user, who calls SelectTab to mark a tab and rewind the list.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.Dialog.Announcement.AnnouncementDeginitions;

namespace Pelso.Scene.Dialog.Announcement;

public sealed class AnnouncementDialogViewMain : ViewBase
{
    /// <summary>Each has a colour set beside it.</summary>
    [Field] OskorButton _buttonTabAll = null!, _buttonTabCampaign = null!, _buttonTabMaintenance = null!, _buttonTabOther = null!;
    [Field] OskorButton _buttonClose = null!;
    [Field] SceneObject _textNoBanner = null!;
    [Field] SceneObject _textNoAnnouncement = null!;
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] RectTransform _linkObjPanel = null!;
    [Field] Transform _linkObjBanner = null!;

    public Transform LinkObjPanel => _linkObjPanel;
    public Transform LinkObjBanner => _linkObjBanner;
    public Observable<Unit> OnClickButtonClose => _buttonClose.OnClickAsObservable();

    /// <summary>
    /// A button's place in Tabs is cast to the tab type, so a tap on the third button yields the
    /// value 2. Reordering either the array or the enum alone would report the wrong tab.
    /// </summary>
    public Observable<AnnouncementTabType> OnClickTab =>
        Tabs.Select(static (button, index) => button.OnClickAsObservable().Select(_ => (AnnouncementTabType)index)).Merge();

    /// <summary>The place of the row in the middle, whenever the list has moved.</summary>
    public Observable<int> OnRowCentered =>
        Observable.EveryValueChanged(_linkObjPanel, static rows => rows.AnchoredPosition.Y).Skip(1).Select(_ => _scrollRect.CalcClosestNodeIndex());

    /// <summary>In the order of <see cref="AnnouncementTabType"/>.</summary>
    OskorButton[] Tabs => [_buttonTabAll, _buttonTabCampaign, _buttonTabMaintenance, _buttonTabOther];

    public void SetActiveTextNoAnnouncement(bool isActive) => _textNoAnnouncement.SetActive(isActive);
    public void SetActiveTextNoBanner(bool isActive) => _textNoBanner.SetActive(isActive);

    /// <summary>Its list begins at the top.</summary>
    public void SelectTab(AnnouncementTabType tab)
    {
        // Colour set 0 marks the chosen tab and 1 the others.
        foreach (var (index, button) in Tabs.Index()) button.GetComponent<OskorColorSetController>()!.applyingColorSetIndex = index == (int)tab ? 0 : 1;
        // Stopped before the position is reset, or leftover scrolling speed could carry the new
        // list away from its top.
        _scrollRect.StopMovement();
        _linkObjPanel.AnchoredPosition = default;
    }
}
