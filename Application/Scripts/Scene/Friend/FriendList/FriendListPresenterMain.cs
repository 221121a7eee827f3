/*
 * Runs the friend page with its two tabs: the users the player follows, and a random draw from the
 * recommended ones. Server replies fill _friends and _recommendMasterDatas, SetRandomRecommendList
 * draws _recommends from the latter, and SetPanel shows the list of the open tab under the current
 * sort setting. Prepare has to load before it draws and shows. After a follow or unfollow both
 * lists are loaded again, so the follow state comes from the server's reply.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Friend.FriendList;

public sealed class FriendListPresenterMain(Roles roles) : PresenterBase(roles)
{
    const string SortFillterSaveDataKey = "FriendListSortFilter";
    const int MostFollows = 50, DrawSize = 10;

    readonly FriendListViewMain _viewMain = roles.View<FriendListViewMain>();
    /// <summary>
    /// _recommendMasterDatas holds the whole reply, _recommends the few drawn from it for the tab.
    /// </summary>
    List<FriendModel> _friends = [], _recommendMasterDatas = [], _recommends = [];
    SortSetting _sortSetting = SortFilterSettingSaveDataManager.Load(SortFillterSaveDataKey).SortSetting;
    FriendListTabType _friendListTabType;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        await UpdateLists();
        SetRandomRecommendList();
        Bind(_viewMain.FollowTabButton.OnClickButton, () => ShowTab(FriendListTabType.Friend), DialogButtonSEType.TabClick);
        Bind(_viewMain.RecommendTabButton.OnClickButton, () => ShowTab(FriendListTabType.Recommend), DialogButtonSEType.TabClick);
        Bind(_viewMain.OnClickSearchButton, Search);
        // Draws again from the reply already held, without a new request.
        Bind(_viewMain.OnClickUpdateButton, () =>
        {
            SetRandomRecommendList();
            return SetPanel();
        });
        _viewMain.SortFilterButton.SetButton(null, _sortSetting, Token);
        _viewMain.SortFilterButton.OnCloseSortDialog = sort =>
        {
            SortFilterSettingSaveDataManager.Save(SortFillterSaveDataKey, null, _sortSetting = sort);
            // Comes after the assignment above, because SetPanel reads _sortSetting.
            SetPanel().Forget("sort");
        };
        await ShowTab(FriendListTabType.Friend);
    }

    /// <summary>
    /// The two requests can run side by side, as they write different fields.
    /// </summary>
    Task UpdateLists() => Task.WhenAll(UpdateFriendList(), UpdateRecommendList());

    async Task UpdateFriendList()
    {
        _friends = [.. (await APIFriendFollowee.Request(Token)).FolloweeFriendModelCollection];
        _viewMain.SetFollowCount(_friends.Count, MostFollows);
    }

    async Task UpdateRecommendList() => _recommendMasterDatas = [.. (await APIFriendRecommend.Request(Token)).RecommendFriendModelCollection];

    void SetRandomRecommendList()
    {
        // Shuffles a copy, so the reply keeps its order. From 30 users 10 are drawn, from 4 all 4.
        var pool = _recommendMasterDatas.ToArray();
        Dice.Shared.Shuffle(pool);
        _recommends = [.. pool.Take(DrawSize)];
    }

    Task ShowTab(FriendListTabType tab)
    {
        _viewMain.ShowTab(_friendListTabType = tab);
        return SetPanel();
    }

    /// <summary>
    /// Shows the open tab afresh, and the empty notice goes by the list that GetFriendList returns.
    /// keepsPlace is true only after a follow or unfollow, when the player is still at the same
    /// panel.
    /// </summary>
    Task SetPanel(bool keepsPlace = false)
    {
        var shown = SortFilterDialogCommon.GetFriendList(_friendListTabType == FriendListTabType.Friend ? _friends : _recommends, _sortSetting);
        _viewMain.SetActiveListEmptyPanel(shown.Count == 0);
        return _viewMain.List.Show<FriendModel, FriendPanel>(shown, Fill, keepsPlace);
    }

    Task Fill(FriendPanel panel, FriendModel friend, CancellationToken cancellationToken)
    {
        // panel.IsFollow is read at the tap and not at the fill, so the request goes by the state
        // the panel has then.
        panel.OnClickFollowButton.Bind(() => ToggleFollow(friend, panel.IsFollow), cancellationToken, DialogButtonSEType.Confirm);
        panel.OnClickProfileButton.Bind(() => OpenProfile(friend), cancellationToken);
        return panel.SetPanel(friend, _sortSetting.SelectedSortType, IsFollowed(friend), cancellationToken);
    }

    /// <summary>
    /// Compared by UserId, since the users come from different replies.
    /// </summary>
    bool IsFollowed(FriendModel user) => _friends.Exists(friend => friend.UserId == user.UserId);

    void OpenProfile(FriendModel friend) => FriendProfileTopScene.ToNextScene(friend, IsFollowed(friend));

    /// <summary>
    /// isFollow is the state before the tap: true sends an unfollow, false a follow.
    /// </summary>
    async Task ToggleFollow(FriendModel friend, bool isFollow)
    {
        if (isFollow) await APIFriendUnfollow.Request(friend.UserId, Token);
        else await APIFriendFollow.Request(friend.UserId, Token);
        // Loads the replies but does not draw again, so the recommended users on view stay the
        // same and only their follow state changes.
        await UpdateLists();
        await SetPanel(keepsPlace: true);
    }

    async Task Search()
    {
        // A null result and a cancel both end the search here, before a request.
        if (await FriendSearchDialog.Open(Token) is not { IsCancel: false, SearchId: var id }) return;
        // A reply without a user opens the error dialog; one with a user goes straight to the
        // profile.
        if ((await APIFriendSearch.Request(id, Token)).FriendModel is { } found) OpenProfile(found);
        else await OpenSearchErrorDialog();
    }

    Task OpenSearchErrorDialog() => NormalDialog.Tell(41, 158, BotButton.Close, Token);
}
