using static Pelso.SystemManager.TutorialFingerAnimator;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>The three commands, of which one at a time is shown.</summary>
public sealed class ResearchTutorialCommandSelect : ResearchTutorialViewBase
{
    [Field] ResearchTutorialButton _buttonArea = null!, _buttonHoliday = null!, _buttonReplay = null!;
    [Field] TutorialFinger _fingerArea = null!, _fingerHoliday = null!, _fingerReplay = null!;
    [Field] OskorImage _imageAreaBtn = null!, _imageAreaBtnShadow = null!;
    [Field] ResearchTutorialPlace _replayPlace = null!;

    ResearchTutorialButton? _activeBotton;
    TutorialFinger? _activeFinger;

    public override TargetType TargetType => TargetType.CommandSelect;

    (CommandSelectFingerType Type, MaskTargetType Mask, ResearchTutorialButton Button, TutorialFinger Finger)[] Commands =>
    [
        (CommandSelectFingerType.Area, MaskTargetType.CommandSelectArea, _buttonArea, _fingerArea),
        (CommandSelectFingerType.Holiday, MaskTargetType.CommandSelectHoliday, _buttonHoliday, _fingerHoliday),
        (CommandSelectFingerType.Replay, MaskTargetType.CommandSelectReplay, _buttonReplay, _fingerReplay),
    ];

    public override void SetButtonAction(Action<MaskTargetType> tapped) => Array.ForEach(Commands, command => command.Button.SetButtonAction(() =>
    {
        SoundManager.PlaySeTap();
        tapped(command.Mask);
    }));

    public override void ActiveFingerDisplay(bool isShown)
    {
        _activeFinger?.Display(isShown, FingerPosition.LeftTop);
        _activeBotton?.SetEnable(isShown);
    }

    public void SetFingerActiveType(CommandSelectFingerType type)
    {
        foreach (var (each, _, button, finger) in Commands)
        {
            finger.HiddenFinger();
            button.SetEnable(false);
            button.Object.SetActive(each == type);
            if (each == type) (_activeBotton, _activeFinger) = (button, finger);
        }
    }

    public void SetAreaBtnImage(Sprite? logo) => _imageAreaBtn.Sprite = _imageAreaBtnShadow.Sprite = logo;
    public void SetReplayEnable(bool isEnabled) => _buttonReplay.SetEnable(isEnabled);
    public void SetReplayPlaceDta(ResearchSpotDataTutorial spot) => _replayPlace.Set(spot);
    public void SetSdIcons(List<ResearchMainRightSdIconView> portraits) => _replayPlace.AddSdIconObject(portraits);
    public void SetSuppurtCardDatas(List<ResearchAreaSupportCard> cards) => _replayPlace.SetSupportCardDatas(cards);
}
