namespace Pelso.Scene.Mission.BeginnerMission;

/// <summary>The button that takes all, beside the reward for finishing all.</summary>
public sealed class BeginnerMissionRightBottomView : ViewBase
{
    [Field] OskorButton _button = null!;
    [Field] OskorImage _bannerImage = null!;

    public Observable<Unit> OnClickButton => _button.OnClickAsObservable();

    public void SetButton(bool canBulkReceive) => _button.Interactable = canBulkReceive;
    public void SetBanner(Sprite? sprite) => _bannerImage.Sprite = sprite;
}
