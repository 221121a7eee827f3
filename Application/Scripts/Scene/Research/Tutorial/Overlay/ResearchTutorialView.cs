using Pelso.Rules;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>Lies above the guide's filter. A tap on one of its copies never reaches the run screen: the script hears it, and does the step itself.</summary>
public sealed class ResearchTutorialView : ViewBase
{
    const string On = "On", Off = "Off";

    [Field] ResearchTutorialViewBase[] _tutorialViewBases = null!;

    public CancellationToken CancellationToken { get; set; }

    ResearchTutorialCommandSelect Commands => GetView<ResearchTutorialCommandSelect>(TargetType.CommandSelect);
    ResearchTutorialAreaBtn Places => GetView<ResearchTutorialAreaBtn>(TargetType.AreaBtn);
    ResearchTutorialRequestList Requests => GetView<ResearchTutorialRequestList>(TargetType.RequestList);

    public void Active(bool isActive) => Object.SetActive(isActive);

    /// <summary>A tapped control goes down, but for a place that is only selected so far.</summary>
    public void SetButtonAction(Action tapped) => Array.ForEach(_tutorialViewBases, control => control.SetButtonAction(mask =>
    {
        if (mask != MaskTargetType.AreaBtnCheck)
        {
            TaskPlayMaskOff(mask).Forget();
            DisplayFinger(mask, false);
        }
        tapped();
    }));

    public Task TaskPlayMaskOn(MaskTargetType mask)
    {
        switch (mask)
        {
            case MaskTargetType.CommandSelectArea: Commands.SetFingerActiveType(CommandSelectFingerType.Area); break;
            case MaskTargetType.CommandSelectHoliday: Commands.SetFingerActiveType(CommandSelectFingerType.Holiday); break;
            case MaskTargetType.CommandSelectReplay: Commands.SetFingerActiveType(CommandSelectFingerType.Replay); break;
            case MaskTargetType.AreaBtnConfirm: Places.SpotSelected(); break;
            case MaskTargetType.SpotGreenOnly: Places.ChangeSpotMask(CAttributeType.Green); break;
            case MaskTargetType.SpotRedOnly: Places.ChangeSpotMask(CAttributeType.Red); break;
            case MaskTargetType.SpotAllHidden: Places.SpotMaskAllHidden(); break;
        }
        var isUpAlready = mask is MaskTargetType.AreaBtnConfirm or MaskTargetType.SpotGreenOnly;
        return isUpAlready ? Task.CompletedTask : TaskPlayMask(GetTargetTypeFromMask(mask), On);
    }

    public Task TaskPlayMaskOff(MaskTargetType mask) => TaskPlayMask(GetTargetTypeFromMask(mask), Off);
    public void DisplayFinger(MaskTargetType mask, bool isShown) => GetTypeViewBase(GetTargetTypeFromMask(mask)).ActiveFingerDisplay(isShown);

    public void SetText(string text) => GetView<ResearchTutorialTextBox>(TargetType.TextBox).SetText(text);
    public void SetBottomNum(IAttributeValueSet values) => GetView<ResearchTutorialAttribute>(TargetType.Attribute).SetNum(values);
    public void SetEnegyFix() => GetView<ResearchTutorialEnegy>(TargetType.Enegy).Fix();

    public void SetAreaBtnSprite(Sprite? logo) => Commands.SetAreaBtnImage(logo);
    public void SetReplayButtonEnabled(bool isEnabled) => Commands.SetReplayEnable(isEnabled);
    public void SetReplayPlaceDta(ResearchSpotDataTutorial spot) => Commands.SetReplayPlaceDta(spot);
    public void SetReplaySupportCardDatas(List<ResearchAreaSupportCard> cards) => Commands.SetSuppurtCardDatas(cards);
    public void AddReplaySdIconObject(List<ResearchMainRightSdIconView> portraits) => Commands.SetSdIcons(portraits);

    public RectTransform GetMaskTargetRectTrasnsform(UnMaskTargetType type) => Places.GetUnmaskTarget(type).RectTransform;
    public void SetSpotFingerAttribute(CAttributeType color) => Places.SetFingerAttribute(color);
    public void SetSupportCardDatas(List<ResearchAreaSupportCardTutorial> cards) => Places.SetSupportCardDatas(cards);
    public void SetAreaButtonEnabled(bool isEnabled) => Places.SetButtonEnable(isEnabled);
    public void SetSpotRedClearSelected() => Places.SpotSelectRedClear();
    public void AddSdIconObject(List<ResearchMainRightSdIconView> portraits) => Places.SetSdIcons(portraits);
    public void SetSpotBtnData(List<ResearchSpotDataTutorial> spots) => Places.SetIcon(spots);

    public RectTransform GetMaskTargetRectTrasnsformRequestList(UnMaskRequestListTargetType type) => Requests.GetUnmaskTarget(type).RectTransform;
    public void SetButtonOneshotActionRequestList(UnMaskRequestListTargetType type, Action action) =>
        Requests.GetUnmaskTarget(type).SetButtonActionOneshot(action);
    public void SetRequestListReciveOverride(OskorButton accept) => Requests.GetUnmaskTarget(UnMaskRequestListTargetType.Info).SetOverrideButton(accept);
    public void DisplayRequestListFInger(RequestListFingerType fingers, bool isShown) => Requests.DisplayFinger(fingers, isShown);

    Task TaskPlayMask(TargetType type, string key) => GetTypeViewBase(type).TaskPlay(key, CancellationToken);
    ResearchTutorialViewBase GetTypeViewBase(TargetType type) => _tutorialViewBases.First(control => control.TargetType == type);
    TControl GetView<TControl>(TargetType type) where TControl : ResearchTutorialViewBase => (TControl)GetTypeViewBase(type);

    static TargetType GetTargetTypeFromMask(MaskTargetType mask) => mask switch
    {
        MaskTargetType.CommandSelectArea or MaskTargetType.CommandSelectHoliday or MaskTargetType.CommandSelectReplay
            or MaskTargetType.CommandSelectReplayConfirm => TargetType.CommandSelect,
        MaskTargetType.AreaBtnCheck or MaskTargetType.AreaBtnConfirm or MaskTargetType.SpotGreenOnly or MaskTargetType.SpotAllHidden
            or MaskTargetType.SpotRedOnly => TargetType.AreaBtn,
        MaskTargetType.Attribute => TargetType.Attribute,
        MaskTargetType.Enegy => TargetType.Enegy,
        MaskTargetType.RightBottomAuto => TargetType.RightBottom,
        MaskTargetType.TextBox => TargetType.TextBox,
        MaskTargetType.Request => TargetType.Request,
        MaskTargetType.RequestList => TargetType.RequestList,
        MaskTargetType.Setting => TargetType.Setting,
        _ => throw Unlisted.Value(mask, nameof(mask)),
    };
}
