/*
 * Holds the controls of the friend list screen and exposes them to whoever drives it. Clicks go
 * out as observables, and state comes in through small setters, so no decision about friends is
 * made here. ShowTab is the one step that changes several controls together.
 */
using Pelso.Engine.Animation;
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Friend.FriendList;

public sealed class FriendListViewMain : ViewBase
{
    [Field] IconGrid _list = null!;
    [Field] Animator _listAimator = null!;
    [Field] FriendTabButton _followTabButton = null!;
    [Field] FriendTabButton _recommendTabButton = null!;
    [Field] OskorButton _updateButton = null!;
    [Field] OskorButton _searchButton = null!;
    [Field] Text _followCount = null!;
    [Field] SceneObject _listEmptyPanel = null!;
    [Field] SortFilterButton _sortFilterButton = null!;

    public IconGrid List => _list;
    public FriendTabButton FollowTabButton => _followTabButton;
    public FriendTabButton RecommendTabButton => _recommendTabButton;
    public SortFilterButton SortFilterButton => _sortFilterButton;
    public Observable<Unit> OnClickUpdateButton => _updateButton.OnClickAsObservable();
    public Observable<Unit> OnClickSearchButton => _searchButton.OnClickAsObservable();

    public void SetFollowCount(int count, int maximum) => _followCount.Value = StringCategory.UIFriend.Text("Num_Follow", count, maximum);
    public void SetActiveUpdateButton(bool isActive) => _updateButton.Object.SetActive(isActive);
    public void SetActiveListEmptyPanel(bool isActive) => _listEmptyPanel.SetActive(isActive);

    /// <summary>
    /// Brings both tab buttons, the new icon and the update button into line with one tab. For
    /// Recommend, that tab is selected and loses its new icon, the update button appears, and the
    /// Friend tab is unselected but keeps its own new icon.
    /// </summary>
    public void ShowTab(FriendListTabType tab)
    {
        _followTabButton.SetSelected(tab == FriendListTabType.Friend);
        _recommendTabButton.SetSelected(tab == FriendListTabType.Recommend);
        (tab == FriendListTabType.Friend ? _followTabButton : _recommendTabButton).SetActiveNewIcon(false);
        SetActiveUpdateButton(tab == FriendListTabType.Recommend);
        // Played on each call, even when the tab is the one already shown.
        _listAimator.Play("On");
    }
}
