/*
 * Offers the buttons of the left panel as streams of taps and shows the player's rank. The
 * presenter pushes rank and badges in through the setters; nothing here asks a model by itself, so
 * what is shown is as old as the last call.
 */
using Pelso.Scene.Header;

namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopLeftMainView : HomeTopMainViewBase
{
    [Field] OskorButton _missonButton = null!, _presentButton = null!, _shopButton = null!, _noticeButton = null!, _voiceButton = null!;
    /// <summary>
    /// Four badges for five buttons: the voice button has none.
    /// </summary>
    [Field] SceneObject _missonBadge = null!, _presentBadge = null!, _shopBadge = null!, _noticeBadge = null!;
    [Field] HeaderViewSpriteNumHomeRank _viewPlayerRank = null!;
    [Field] HeaderViewPlayerExp _viewRankExp = null!;

    public Observable<Unit> OnClickMissionButton => _missonButton.OnClickAsObservable();
    public Observable<Unit> OnClickPresentButton => _presentButton.OnClickAsObservable();
    public Observable<Unit> OnClickShopButton => _shopButton.OnClickAsObservable();
    public Observable<Unit> OnClickNoticeButton => _noticeButton.OnClickAsObservable();
    public Observable<Unit> OnClickVoiceButton => _voiceButton.OnClickAsObservable();

    public void SetRank(int rank) => _viewPlayerRank.SetValue(rank);
    /// <summary>
    /// The number and the experience are separate displays, so a change of rank needs SetRank as
    /// well as this.
    /// </summary>
    public void SetRankExp(UserStatusModel.UserRankInfo rank) => _viewRankExp.SetRankExp(rank);
    public void SetActiveMissionButtonBadge(bool isActive) => _missonBadge.SetActive(isActive);
    public void SetActivePresentButtonBadge(bool isActive) => _presentBadge.SetActive(isActive);
    public void SetActiveShopButtonBadge(bool isActive) => _shopBadge.SetActive(isActive);
    public void SetActiveNoticeButtonBadge(bool isActive) => _noticeBadge.SetActive(isActive);
    /// <summary>
    /// Hides the button itself, where the setters above only switch a badge.
    /// </summary>
    public void SetActiveVoiceButton(bool isActive) => _voiceButton.Object.SetActive(isActive);
}
