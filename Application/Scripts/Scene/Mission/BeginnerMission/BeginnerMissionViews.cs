/*
 * Holds the views of the beginner mission screen: the mission grid with its claim-all button, the
 * row texts, the digit pictures, the character and the guide's targets. They expose controls and
 * click streams to the presenters and decide little themselves.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionMainView : ViewBase
{
    [Field] IconGrid _missions = null!;
    [Field] OskorButton _getAll = null!;
    [Field] Animator _animator = null!;

    public IconGrid Missions => _missions;
    public Observable<Unit> OnClickGetAll => _getAll.OnClickAsObservable();

    public void SetButton(bool canBulkReceive) => _getAll.Interactable = canBulkReceive;
    public void PlayIn() => _animator.In(Object.Token).Forget("missions");
}

public sealed class BeginnerMissionItemView : MissionCommonItemViewBase
{
    /// <summary>
    /// A cleared mission reads Btn_Get until its reward is received, then Btn_GetDone; one not
    /// cleared takes the jump text, which may be empty.
    /// </summary>
    protected override string GetButtonText(IMissionInfo mission) => mission.IsCleared
        ? StringCategory.UICommonDialog.Text(mission.IsReceived ? "Btn_GetDone" : "Btn_Get")
        : MissionCommon.GetMoveSceneButtonText(mission);
}

public sealed class BeginnerMissionUISpriteNum() : SeparatedSpriteNumView("Mission_Beginner_Num");

public sealed class BeginnerMissionChrView : SpeakerView;

/// <summary>The places that the guide shows, and an unseen button over that of the first row.</summary>
public sealed class BeginnerMissionTutorialView : ViewBase
{
    [Field] RectTransform _panelObj = null!, _btnHelp = null!;
    [Field] OskorButton _firstButton = null!;

    public RectTransform Panel => _panelObj;
    public RectTransform Help => _btnHelp;
    public OskorButton Button => _firstButton;
}
