/*
 * Passes values, predictions and spoken lines to the panels that draw them. SetParameterValue
 * sends a whole parameter to the panel it concerns, while SetElementValue handles a single gain
 * and also updates the target, the lack and the reservation mark. AreaPlaceSelect follows the
 * choice of a place: it clears the old prediction, shows the new one and moves the balloons. The
 * callbacks declared here are called unconditionally, so they have to be assigned before those
 * paths run.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Leads each value to the panel that shows it.</summary>
public sealed partial class ResearchMainView : IResearchViewIntoValue, IResearchViewDoubleSpeed
{
    static readonly CAttributeType[] Colors = [CAttributeType.Red, CAttributeType.Blue, CAttributeType.Yellow, CAttributeType.Green];

    [Field(Word = "balloons")] ResearchMainChrBalloonView[] researchMainChrBalloonViews = null!;

    public Action<ResearchAreaPlaceParameter> ActionAreaPlaceConfirm { get; set; } = null!;
    public Action<short> ActionRedictionEnegyGauge { get; set; } = null!;
    public Action<ResearchLive2dParameter> ActionLive2DSet { get; set; } = null!;
    public Action<CResearchPlace> ActionChangeBgSprite { get; set; } = null!;

    /// <summary>Is told whether the hero speaks.</summary>
    public Action<bool> ActionHeroSpeech { get; set; } = null!;

    public void SetParameterValue(ResearchParameter parameter)
    {
        // Cases are tried from the top and the first part that is not null wins, so a parameter
        // carrying both energy and mood would move only the gauge.
        switch (parameter.Ui)
        {
            case { Enegry: { } energy }: researchMainRightTopView.SetGauge(energy.Current, energy.Decrease, energy.Max); break;
            case { Mental: { } mood }: researchMainRightTopView.SetMentalColor(mood.MentalType); break;
            case { PartTurnParam: { } now }: researchMainLeftTopView.SetPartTurn(now); break;
            case { CharaAttribute: { } values }:
                foreach (var color in Colors) researchMainBottomView.SetElementValue(values.Of(color), color);
                _researchMainBottomTarget.SetClear(values.Of);
                break;
            case { DropItem: { } boxes }: researchMainRightTopView.SetItemDropNum(boxes.Rarity, boxes.Num); break;
            case { ClassEventDropItem: { } finds }: _rightTopViewClassEvent.SetItemNum(finds.Num); break;
            case { TargetEmotion: { } target }: _researchMainBottomTarget.SetEmotionValue(target); break;
        }
    }

    /// <summary>A gain arrives at the bar.</summary>
    /// <param name="value">what the colour stands at with it</param>
    public void SetElementValue(int value, CAttributeType type)
    {
        researchMainBottomView.SetElementValue(value, type);
        researchMainBottomView.PlayUpAnimation(type);
        // Just the new colour's value is known here, so the other one counts as 0. That cannot
        // undo a mark already reached, because SetClear returns early from then on.
        _researchMainBottomTarget.SetClear(color => color == type ? value : 0);
        ShowLack(value, type);
        ActionSetRequestReserveAchieved?.Invoke();
    }

    /// <summary>
    /// A null place means that nothing is chosen: the predictions go to zero, both balloons close
    /// and the supporter leaves. With a place, the hero's balloon is left as it is.
    /// </summary>
    public void AreaPlaceSelect(ResearchAreaPlaceParameter? place)
    {
        ClearAreaPlaceSelect();
        if (place == null) ChrBlloonOut(true);
        else SetEmotionPrediction(place);
        if (place is { IsSupportDisplay: true, BondChrLive2DParameter: { } supporter, SupportLive2dAnimationParameter: var pose })
        {
            supporter.SetPlaceSupportMotion(pose.Motion, pose.Face, pose.CueName);
            ActionLive2DSet(supporter);
            DisplayChrBalloon(place.SupportSerif!, false);
        }
        else ChrBlloonOut(false);
        // Has to be set before StandHeroSpeech, which reads it. It follows IsSupportDisplay alone,
        // so the supporter's animation plays in even when there is no live model to pose.
        _isSupported = place is { IsSupportDisplay: true };
        StandHeroSpeech();
        FuncTaskSupportAnimPlay(_isSupported ? PlayKey.In : PlayKey.Out).Forget();
    }

    public void ClearAreaPlaceSelect()
    {
        // A gain of 0 hides the colour's number as well.
        foreach (var color in Colors) researchMainBottomView.SetPredictionElementValue(0, color);
        ActionRedictionEnegyGauge(0);
    }

    /// <summary>
    /// Writes just the colours that the place lists; another colour keeps its earlier prediction
    /// unless ClearAreaPlaceSelect ran first.
    /// </summary>
    public void SetEmotionPrediction(ResearchAreaPlaceParameter place)
    {
        foreach (var gain in place.AttributeValues) researchMainBottomView.SetPredictionElementValue(gain.Value, gain.AttributeType);
        // The cost goes out as a negative change: a cost of 15 is passed as -15.
        ActionRedictionEnegyGauge((short)-place.ConsumeEnergy);
    }

    public void RefreshAreaPlaceDisplay(List<ResearchAreaSupportCard> cards)
    {
        researchMainAreaBtnView.SetAreaPlaceTurnData(cards);
        ClearAreaPlaceSelect();
    }

    public void SetPlaySpeed(bool isDoubleSpeed)
    {
        // The bottom bar hands the speed on to its rise animations, which are not panels and so
        // are not found here.
        foreach (var panel in GetMembers<IResearchViewDoubleSpeed>()) panel.SetPlaySpeed(isDoubleSpeed);
    }

    public void DisplayChrBalloon((string Name, string Text) line, bool isMain)
    {
        if (isMain)
        {
            // Puts the speech in the right spot for the current screen state before the listener
            // hears that the hero speaks.
            StandHeroSpeech();
            ActionHeroSpeech(true);
        }
        Balloon(isMain).SetChrSerif(line);
    }

    public void ChrBlloonOut(bool isMain)
    {
        // The listener is told even if no balloon was open; SerifOut checks that for itself.
        if (isMain) ActionHeroSpeech(false);
        Balloon(isMain).SerifOut();
    }

    public void ChrBlloonOut() => Array.ForEach(researchMainChrBalloonViews, balloon => ChrBlloonOut(balloon.IsMain));

    public void AddSdIconObject(ResearchMainRightSdIconView portrait) => researchMainAreaBtnView.AddSdIconView(portrait);
    public void SetPlaceData(List<ResearchAreaPlaceParameter> places) => researchMainAreaBtnView.SetAreaPlaceBaseData(places);
    public void ClearAreaButtonAnimation() => researchMainAreaBtnView.ResetAreaPanel();
    public void SetAutoSetAreaPlace(ResearchAreaPlaceParameter place) => researchMainAreaBtnView.SetAutoSetAreaPlace(place);
    public void SetAreaBtnActionAutoStop(Action stop) => researchMainAreaBtnView.ActionAutoStop = stop;

    public void SetCommandSelectSdIconReplay(ResearchMainRightSdIconView portrait) => researchMainCommandSelectView.AddSdIconReplay(portrait);
    public void SetCommandSelectReplayDisplay(bool isShown) => researchMainCommandSelectView.SetReplayDisplay(isShown);
    public void SetCommandSelectReplayEmotionPrediction(ResearchAreaPlaceParameter place) => SetEmotionPrediction(place);
    public void SetCommandSelectAreaLogo(Sprite? logo) => researchMainCommandSelectView.SetLogoAreaSprite(logo);

    public void SetCommandSelectReplayData(ResearchAreaPlaceParameter place, List<ResearchAreaSupportCard> cards) =>
        researchMainCommandSelectView.SetReplayData(place, cards);

    public CAttributeType GetClearAttributeType() => _researchMainBottomTarget.CheckClearAttributeType;
    public void SetClearSdVaroIcon(bool isNormal) => _researchMainBottomTarget.SetVaroSdIcon(isNormal);
    /// <summary>
    /// Starts the target panel's final exit without waiting for it.
    /// </summary>
    public void SetTargetCheckLatterHalf() => _researchMainBottomTarget.SetLatterHalf();
    public void HiddenTutorialUnnecessaryParts() => _researchMainBottomTarget.Hidden();

    public void SetRightBottomButtonColorIndex(CommandAction command, int index) => researchMainRightBottomView.SetColorSelectIndex(command, index);
    public void SetRightTopSupportEpUpActive(bool isActive) => researchMainRightTopView.SupportEpUpActive(isActive);
    public (Transform Normal, Transform Rare) GetDropItemTransform() => researchMainRightTopView.GetDropItemTransform();
    public void TextBoxWaitRelease() => researchMainTextBoxView.WaitRelease();
    public void SetTextBoxTouchWait(bool isTouch) => researchMainTextBoxView.SetWaitTouch(isTouch);

    public ResearchMainRightTopViewClassEvent ActiveClassEvent()
    {
        _rightTopViewClassEvent.Object.SetActive(true);
        return _rightTopViewClassEvent;
    }

    /// <summary>
    /// Outside the choice of a place the speech stands beside the head, whatever _isSupported says;
    /// during the choice it stands beside the supporter if one is shown, otherwise beside the
    /// places.
    /// </summary>
    void StandHeroSpeech() => _heroSpeech.Play(!_isChoosingPlace ? "BesideHead" : _isSupported ? "BesideSupporter" : "BesidePlaces");
    /// <summary>
    /// This forwarder and the two below read their callback at the moment of the call. OnCreated
    /// can therefore hand them to the area panel before the callbacks are assigned; passing the
    /// callbacks directly would hand over whatever they held at that time.
    /// </summary>
    void ButtonClickActionAreaPlaceConfirm(ResearchAreaPlaceParameter place) => ActionAreaPlaceConfirm(place);
    void MainLive2DSetAction(ResearchLive2dParameter hero) => ActionLive2DSet(hero);
    void ChangeBgSprite(CResearchPlace place) => ActionChangeBgSprite(place);
    /// <summary>
    /// First throws if no balloon matches, so the scene needs one for the hero and one for the
    /// supporter.
    /// </summary>
    ResearchMainChrBalloonView Balloon(bool isMain) => researchMainChrBalloonViews.First(balloon => balloon.IsMain == isMain);
}
