/*
 * Runs the option dialog's frame: it builds the tab buttons for the place the dialog was opened
 * from, passes tab taps to the presenter, and saves the settings when the dialog answers.
 * CreatePresenter must have run before BeforeDialogIn, because setting up the tabs already selects
 * one through _presenter.
 */
using static Pelso.Scene.Dialog.Option.OptionDialogCommon;

namespace Pelso.Scene.Dialog.Option;

public sealed class OptionDialogFacilitator : DialogFacilitatorBase<OptionDialog.DialogArgs>
{
    OptionDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close];
    /// <summary>
    /// The frame is read only when the action is called, so it need not be there yet when the
    /// presenter is made.
    /// </summary>
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args, () => CurrentFrame.BotButtonSet!.BotButton1!.Press());

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        SetTopButton(dialogFrame.TopButtonSet!, Args.DialogType);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    protected override IDialogResult Answer(int button)
    {
        OptionSettingManager.Save();
        return new OptionDialog.DialogResult();
    }

    void SetTopButton(IDialogTopButtonSet buttons, DialogType dialogType)
    {
        (TabType Type, string Key)[] tabs = [(TabType.System, "Tab_System"), (TabType.Message, "Tab_Message"), (TabType.Adv, "Tab_ADV")];
        // Home (0) keeps all three tabs, Research (1) keeps Message and Adv, and Adv (2) keeps
        // only Adv.
        tabs = tabs[(int)dialogType..];
        buttons.SetButtonType((DialogButtonType)tabs.Length);
        foreach (var (button, tab) in buttons.GetDialogButtons().Zip(tabs))
        {
            button.SetButtonText(StringCategory.UICommonDialog.Text(tab.Key));
            button.OnClickButton.Subscribe(_ =>
            {
                SoundManager.PlaySeTabClick();
                _presenter.SelectTab(tab.Type);
            }).RegisterTo(GetCancellationTokenOnDialogUnload());
        }
        // Adv is last in each of these lists, so the last button matches the tab selected below;
        // for Research that is index 1.
        buttons.SetSelectedIndex(tabs.Length - 1);
        _presenter.SelectTab(TabType.Adv);
    }
}
