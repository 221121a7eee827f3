/*
 * Sets up the dialog of a deck's skills: it creates the model, has it list its pictures before the
 * download, passes it to the presenter and makes tabs of the buttons at the top of the frame.
 */
namespace Pelso.Scene.Dialog.BattleLinkSkill;

public class BattleLinkSkillDialogFacilitator : DialogFacilitatorBase<BattleLinkSkillDialog.DialogArgs>
{
    BattleLinkSkillDialogModelControl _model = null!;
    BattleLinkSkillDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task Download(CancellationToken cancellationToken)
    {
        AddModels([_model = CreateModel()]);
        // Lists the pictures with the resource handler, so it comes before the base download.
        _model.Prepare(Args);
        return base.Download(cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        var tabs = dialogFrame.TopButtonSet!;
        tabs.SetButtonTexts(StringCategory.UICommon.Text("LinkSkill"), StringCategory.UICommon.Text("Chaoskill"));
        tabs.SetSelectedIndex(0);
        // The index becomes the tab by a cast, 0 for LinkSkill and 1 for ChaoSkill, so the two
        // texts above keep the order of the enum.
        foreach (var (index, tab) in tabs.GetDialogButtons().Index())
            tab.OnClickButton.Subscribe(_ =>
            {
                SoundManager.PlaySeTabClick();
                tabs.SetSelectedIndex(index);
                _presenter.SwitchTab((BattleLinkSkillDialogDefins.DisplayType)index);
            }).RegisterTo(Roles.Token);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    /// <summary>
    /// The event dialog overrides this to supply its own model.
    /// </summary>
    protected virtual BattleLinkSkillDialogModelControl CreateModel() => new(new());
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, _model);
}
