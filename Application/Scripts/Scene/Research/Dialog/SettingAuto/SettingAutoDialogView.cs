/*
 * Shows the auto settings in switches, a slider and toggles, and writes them back on request.
 * Initialize keeps the settings object that SetAutoData later fills and saves, so it has to run
 * first. Show is the common path for the stored values and for the defaults.
 */
namespace Pelso.Scene.Research.Dialog.SettingAuto;

public sealed class SettingAutoDialogView : ViewBase
{
    /// <summary>
    /// Positions in _choiceToggles, so the toggles must be placed in this order in the scene.
    /// </summary>
    const int Automatic = 0, Manual = 1;

    [Field] OskorButton _buttonDefault = null!;
    [Field] SettingAutoDialogSlider _sliderProbability = null!;
    [Field] SettingAutoDialogSwitch _attributeSwitchMain = null!, _attributeSwitchSub = null!;
    [Field] SettingAutoDialogChoiceToggle[] _choiceToggles = null!;

    ResearchAutoSkipData.SettingAuto _settingAuto = null!;

    public void Initialize(ResearchAutoSkipData.SettingAuto setting, CardModel card)
    {
        _settingAuto = setting;
        _attributeSwitchMain.SetAttribute(card.AttributeType1);
        _attributeSwitchSub.SetAttribute(card.AttributeType2);
        _attributeSwitchMain.SetActionSwitch(SetAttributeSwitchEnable);
        _attributeSwitchSub.SetActionSwitch(SetAttributeSwitchEnable);
        // Must precede Show, which formats the slider's text from the template taken here.
        _sliderProbability.SetTemplate();
        Show(new(setting.IsOnAttribute1, setting.IsOnAttribute2, setting.Probability, setting.IsChoiceManual));
        foreach (var toggle in _choiceToggles) toggle.SetAction();
        _buttonDefault.OnClickAsObservable().Bind(SetDefault, Object.Token);
    }

    /// <summary>
    /// Reads the controls as they stand and drops any fraction of the slider's value. Only the
    /// manual toggle is read; when it is off, the choice counts as automatic.
    /// </summary>
    public void SetAutoData()
    {
        (_settingAuto.IsOnAttribute1, _settingAuto.IsOnAttribute2) = (_attributeSwitchMain.IsOn, _attributeSwitchSub.IsOn);
        (_settingAuto.Probability, _settingAuto.IsChoiceManual) = ((int)_sliderProbability.Probability, _choiceToggles[Manual].IsOn);
        _settingAuto.Save();
    }

    /// <summary>
    /// Only changes what is shown; the stored settings stay as they were until SetAutoData.
    /// </summary>
    void SetDefault() => Show(_settingAuto.DefaultValue);

    void Show(ResearchAutoSkipData.SettingAuto.Default values)
    {
        _attributeSwitchMain.SetOn(values.IsOnAttribute1);
        _attributeSwitchSub.SetOn(values.IsOnAttribute2);
        // Works out the locks once both switches have their final state, as they depend on the
        // pair.
        SetAttributeSwitchEnable();
        _sliderProbability.SetProbablity(values.Probability);
        _choiceToggles[values.IsChoiceManual ? Manual : Automatic].SetOn();
    }

    /// <summary>The only switch that is on stays on.</summary>
    void SetAttributeSwitchEnable()
    {
        // A switch is locked when it is on and the other is off. With main on and sub off, main is
        // locked and sub is free; once sub is on too, both may turn.
        _attributeSwitchMain.SetEnable(!_attributeSwitchMain.IsOn || _attributeSwitchSub.IsOn);
        _attributeSwitchSub.SetEnable(!_attributeSwitchSub.IsOn || _attributeSwitchMain.IsOn);
    }
}
