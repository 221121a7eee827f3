/*
 * Shows the skip settings on sliders and toggles and reads them back. A control is found by the
 * key it carries and not by its place in the array, both when Show fills it and when SetSkipData
 * reads it. Changes stay in the controls until SetSkipData copies them into the setting and saves.
 */
using static Pelso.Scene.Research.Dialog.SettingSkip.SettingSkipDialogDefines;
using static Pelso.Scene.Research.ResearchAutoSkipData.SettingSkip;

namespace Pelso.Scene.Research.Dialog.SettingSkip;

public sealed class SettingSkipDialogView : ViewBase
{
    [Field] OskorButton _buttonDefault = null!;
    [Field] SettingSkipDialogSliderTyepEp[] _sliderTyepEps = null!;
    [Field] SettingSkipDialogSliderTyepRead[] _sliderTyepReads = null!;
    [Field] SettingSkipDialogToggle[] _toggleTypeReads = null!;

    public void Initialize(ResearchAutoSkipData.SettingSkip setting)
    {
        // The stored values are packed into the type that DefaultValue also has, so one Show
        // serves both the first fill and the default button.
        Show(new(setting.IsEpTypeResearch, setting.IsEpTypeCharacter, setting.IsEpTypeSupport, setting.IsEpTypeArea,
            IsReadTypeAlready: setting.IsReadTypeAlready, IsReadTypeUnread: setting.IsReadTypeUnread, SkipChoiceType: setting.SkipChoiceType));
        // SetAction adds a handler at each call, so a second Initialize on the same view would
        // play the tap sound twice.
        foreach (var toggle in _toggleTypeReads) toggle.SetAction();
        _buttonDefault.OnClickAsObservable().Bind(() => Show(setting.DefaultValue), Object.Token);
    }

    public void SetSkipData(ResearchAutoSkipData.SettingSkip setting)
    {
        setting.SetEpTypeData(GetSliderTyepEp(SliderTypeEp.Research).IsOn, GetSliderTyepEp(SliderTypeEp.Character).IsOn,
            GetSliderTyepEp(SliderTypeEp.Support).IsOn, GetSliderTyepEp(SliderTypeEp.Area).IsOn);
        setting.SetReadTypeData(GetSliderTyepRead(SliderTypeRead.Already).IsOn, GetSliderTyepRead(SliderTypeRead.Unread).IsOn);
        // Only the Chaoskill toggle is asked: if it is off, Emotion is stored, whatever the
        // Emotion toggle says.
        setting.SetSkipChoiceTypeData(GetToggleTyepReward(ToggleTypeReward.Chaoskill).IsOn ? ChoiceType.Chaoskill : ChoiceType.Emotion);
        setting.Save();
    }

    void Show(Default values)
    {
        GetSliderTyepEp(SliderTypeEp.Research).SetOn(values.IsEpTypeResearch);
        GetSliderTyepEp(SliderTypeEp.Character).SetOn(values.IsEpTypeCharacter);
        GetSliderTyepEp(SliderTypeEp.Support).SetOn(values.IsEpTypeSupport);
        GetSliderTyepEp(SliderTypeEp.Area).SetOn(values.IsEpTypeArea);
        GetSliderTyepRead(SliderTypeRead.Already).SetOn(values.IsReadTypeAlready);
        GetSliderTyepRead(SliderTypeRead.Unread).SetOn(values.IsReadTypeUnread);
        GetToggleTyepReward(values.SkipChoiceType == ChoiceType.Chaoskill ? ToggleTypeReward.Chaoskill : ToggleTypeReward.Emotion).SetOn();
    }

    /// <summary>
    /// First throws if no slider carries the key, so the array needs one for each key used above.
    /// Of two with the same key, only the earlier counts.
    /// </summary>
    SettingSkipDialogSliderTyepEp GetSliderTyepEp(SliderTypeEp kind) => _sliderTyepEps.First(slider => slider.TypeEp == kind);
    SettingSkipDialogSliderTyepRead GetSliderTyepRead(SliderTypeRead state) => _sliderTyepReads.First(slider => slider.TypeRead == state);
    SettingSkipDialogToggle GetToggleTyepReward(ToggleTypeReward reward) => _toggleTypeReads.First(toggle => toggle.TypeReward == reward);
}
