/*
 * Shows the skip settings in a closing dialog and stores them when it is answered. The facilitator
 * hands Args.SettingSkip to the view twice: TaskCreate fills the controls from it, and Answer has
 * them written back. Here each control has a field of its own, so a new setting needs a field, a
 * line in Show and an argument in SetSkipData.
 */
using static Pelso.Scene.Research.ResearchAutoSkipData.SettingSkip;

namespace Pelso.Scene.Research.Dialog.SettingSkip;

/// <summary>Which episodes skip mode passes over, and which reward it takes from them. Closing applies what is shown.</summary>
public sealed class SettingSkipDialog() : DialogBase<SettingSkipDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    ResearchDefinition.DialogPath("SkipSetting"))
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_SkipSetting");

    public static Task Open(DialogArgs args, CancellationToken token) => Open<SettingSkipDialog, IDialogResult>(args, token);

    public sealed record DialogArgs(ResearchAutoSkipData.SettingSkip SettingSkip) : IDialogArgs;
}

public sealed class SettingSkipDialogFacilitator : ClosingDialogFacilitator<SettingSkipDialog.DialogArgs, SettingSkipDialogView>
{
    protected override Task TaskCreate(CancellationToken unload)
    {
        View.Initialize(Args.SettingSkip);
        return Task.CompletedTask;
    }

    protected override IDialogResult Answer(int button)
    {
        // Comes before the base answer, so the settings are saved by the time the result is made.
        View.SetSkipData(Args.SettingSkip);
        return base.Answer(button);
    }
}

public sealed class SettingSkipDialogView : ViewBase
{
    [Field] OskorButton _buttonDefault = null!;
    [Field] SliderSwitchOverride _research = null!, _character = null!, _support = null!, _area = null!, _already = null!, _unread = null!;
    [Field] OskorToggle _emotion = null!, _chaoskill = null!;

    public void Initialize(ResearchAutoSkipData.SettingSkip setting)
    {
        // Show takes a Default, so the stored values are packed into one; the default button then
        // goes through the same path.
        Show(new(setting.IsEpTypeResearch, setting.IsEpTypeCharacter, setting.IsEpTypeSupport, setting.IsEpTypeArea,
            IsReadTypeAlready: setting.IsReadTypeAlready, IsReadTypeUnread: setting.IsReadTypeUnread, SkipChoiceType: setting.SkipChoiceType));
        // One handler is enough for two toggles that exclude each other: picking either one
        // changes _chaoskill, to on or to off, so the value is ignored and each pick sounds once.
        _chaoskill.ValueChanged += static _ => SoundManager.PlaySeTap();
        // Resets only the controls. The setting keeps its old values until SetSkipData runs.
        _buttonDefault.OnClickAsObservable().Bind(() => Show(setting.DefaultValue), Object.Token);
    }

    public void SetSkipData(ResearchAutoSkipData.SettingSkip setting)
    {
        setting.SetEpTypeData(_research.IsOn, _character.IsOn, _support.IsOn, _area.IsOn);
        setting.SetReadTypeData(_already.IsOn, _unread.IsOn);
        // _emotion is not read: with _chaoskill off, Emotion is stored.
        setting.SetSkipChoiceTypeData(_chaoskill.IsOn ? ChoiceType.Chaoskill : ChoiceType.Emotion);
        setting.Save();
    }

    /// <summary>
    /// Sets all six switches but turns on just one toggle: _chaoskill for Chaoskill, _emotion for
    /// any other type. Turning the other one off is left to the toggles, and no change is notified,
    /// so no tap sounds.
    /// </summary>
    void Show(Default values)
    {
        _research.SetOn(values.IsEpTypeResearch);
        _character.SetOn(values.IsEpTypeCharacter);
        _support.SetOn(values.IsEpTypeSupport);
        _area.SetOn(values.IsEpTypeArea);
        _already.SetOn(values.IsReadTypeAlready);
        _unread.SetOn(values.IsReadTypeUnread);
        (values.SkipChoiceType == ChoiceType.Chaoskill ? _chaoskill : _emotion).SetIsOnWithoutNotify(true);
    }
}
