/*
 * Edits the settings of auto mode: two colour switches, a chance slider and the choice of who
 * answers in episodes. The facilitator fills the view before the dialog comes in, and has it write
 * the controls back into the settings object when the dialog is answered. In between, the default
 * button and the player change only the controls. The slider shows a snapped value while it moves
 * and takes that value itself on release.
 */
using Pelso.Engine.Events;

namespace Pelso.Scene.Research.Dialog.SettingAuto;

/// <summary>Which colours auto mode trains, below which chance it rests, and who answers in episodes. Closing applies what is shown.</summary>
public sealed class SettingAutoDialog() : DialogBase<SettingAutoDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    ResearchDefinition.DialogPath("AutoPlay"))
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_AutoSetting");

    public static Task Open(DialogArgs args, CancellationToken token) => Open<SettingAutoDialog, IDialogResult>(args, token);

    public sealed record DialogArgs(ResearchAutoSkipData.SettingAuto SettingAuto, CardModel CardModel) : IDialogArgs;
}

public sealed class SettingAutoDialogFacilitator : ClosingDialogFacilitator<SettingAutoDialog.DialogArgs, SettingAutoDialogView>
{
    /// <summary>
    /// Finishes at once, as filling the view needs no loading; the base class awaits it before the
    /// dialog comes in.
    /// </summary>
    protected override Task TaskCreate(CancellationToken unload)
    {
        View.Initialize(Args.SettingAuto, Args.CardModel);
        return Task.CompletedTask;
    }

    protected override IDialogResult Answer(int button)
    {
        // Stores the settings before the answer is returned, so whoever awaited Open finds them up
        // to date.
        View.SetAutoData(Args.SettingAuto);
        return base.Answer(button);
    }
}

public sealed class SettingAutoDialogView : ViewBase
{
    [Field] OskorButton _buttonDefault = null!;
    [Field] SettingAutoDialogSlider _sliderProbability = null!;
    [Field] SliderSwitchOverride _attributeSwitchMain = null!, _attributeSwitchSub = null!;
    [Field] OskorImage _imageMain = null!, _imageSub = null!;

    /// <summary>Automatic, then by hand.</summary>
    [Field] OskorToggle[] _choiceToggles = null!;

    public void Initialize(ResearchAutoSkipData.SettingAuto setting, CardModel card)
    {
        _imageMain.ChangeSprite($"CommonUI_EmoName_{(int)card.AttributeType1:D2}");
        _imageSub.ChangeSprite($"CommonUI_EmoName_{(int)card.AttributeType2:D2}");
        _attributeSwitchMain.SetActionSwitch(SetAttributeSwitchEnable);
        _attributeSwitchSub.SetActionSwitch(SetAttributeSwitchEnable);
        // Copies the stored values into the same type as the defaults, so that Show can serve for
        // both.
        Show(new(setting.IsOnAttribute1, setting.IsOnAttribute2, setting.Probability, setting.IsChoiceManual));
        // Choice toggle 0 gets no sound of its own. Show sets the toggles without notice, so
        // neither the first filling nor the default button sounds through this handler.
        _choiceToggles[1].ValueChanged += static _ => SoundManager.PlaySeTap();
        // Shows the defaults but stores nothing; they take effect when SetAutoData runs on
        // closing.
        _buttonDefault.OnClickAsObservable().Bind(() => Show(setting.DefaultValue), Object.Token);
    }

    /// <summary>
    /// Toggle 1 alone decides the manual choice. The slider's value is cut to a whole number, so
    /// 42.7 would be stored as 42.
    /// </summary>
    public void SetAutoData(ResearchAutoSkipData.SettingAuto setting)
    {
        (setting.IsOnAttribute1, setting.IsOnAttribute2) = (_attributeSwitchMain.IsOn, _attributeSwitchSub.IsOn);
        (setting.Probability, setting.IsChoiceManual) = ((int)_sliderProbability.Probability, _choiceToggles[1].IsOn);
        setting.Save();
    }

    void Show(ResearchAutoSkipData.SettingAuto.Default values)
    {
        _attributeSwitchMain.SetOn(values.IsOnAttribute1);
        _attributeSwitchSub.SetOn(values.IsOnAttribute2);
        // Needed after both switches are set, because the lock of one depends on the state of the
        // other.
        SetAttributeSwitchEnable();
        _sliderProbability.SetProbablity(values.Probability);
        // Turns on only the chosen toggle and does not turn the other off itself.
        _choiceToggles[values.IsChoiceManual ? 1 : 0].SetIsOnWithoutNotify(true);
    }

    /// <summary>The only switch that is on stays on.</summary>
    void SetAttributeSwitchEnable()
    {
        // Keeps at least one colour trained. With only main on, main cannot be turned off and sub
        // can be turned on; then both are free. If both were off, both could still be turned.
        _attributeSwitchMain.SetEnable(!_attributeSwitchMain.IsOn || _attributeSwitchSub.IsOn);
        _attributeSwitchSub.SetEnable(!_attributeSwitchSub.IsOn || _attributeSwitchMain.IsOn);
    }
}

/// <summary>Comes to rest on tens, and on 25 and 75.</summary>
public sealed class SettingAutoDialogSlider : Component, IPointerUpHandler
{
    [Field] Slider _sliderProbability = null!;
    [Field] OskorText _textProbability = null!;

    string _templateProbability = "";

    public float Probability => _sliderProbability.Value;

    /// <summary>
    /// First rounds down to a five and keeps it if that is 25 or 75, otherwise rounds down to a
    /// ten: 28 gives 25, 30 gives 30, 74 gives 70 and 76 gives 75.
    /// </summary>
    public static int Snap(float value) => (int)value / 5 * 5 is (25 or 75) and var quarter ? quarter : (int)value / 10 * 10;

    public void SetProbablity(float value)
    {
        _sliderProbability.Value = value;
        // Writes the text directly as well, so it is right even if the slider already had this
        // value and reports no change.
        SetValueText(value);
    }

    /// <summary>
    /// Moves the handle to the value the text has been showing; until release the slider keeps its
    /// exact position.
    /// </summary>
    public void OnPointerUp(PointerEvent pointer) => SetProbablity(Snap(Probability));

    protected override void OnCreated()
    {
        // The scene's text is the format for the number. It has to be read before SetValueText
        // first overwrites it, or the placeholder would be lost.
        _templateProbability = _textProbability.Value;
        _sliderProbability.ValueChanged += SetValueText;
    }

    /// <summary>
    /// Snaps only for display and leaves the slider alone, so a drag is not pulled from step to
    /// step.
    /// </summary>
    void SetValueText(float value) => _textProbability.Value = string.Format(_templateProbability, Snap(value));
}
