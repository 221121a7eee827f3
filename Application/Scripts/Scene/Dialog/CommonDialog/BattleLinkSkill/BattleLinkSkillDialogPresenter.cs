/*
 * Connects the model's rows to the view: the model fills the lists through two actions that lead
 * to the view's methods, and the facilitator sends tab clicks through SwitchTab.
 */
namespace Pelso.Scene.Dialog.BattleLinkSkill;

public sealed class BattleLinkSkillDialogPresenter(Roles roles, BattleLinkSkillDialogModelControl modelControl) : PresenterBase(roles)
{
    readonly BattleLinkSkillDialogView _view = roles.View<BattleLinkSkillDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        (modelControl.ActionSetLinkSkillData, modelControl.ActionSetChaoSkillData) = (_view.SetLinkSkillData, _view.SetChaoSkillData);
        // Calls both actions at once, so they are assigned on the line before.
        modelControl.Initialize();
        SwitchTab(BattleLinkSkillDialogDefins.DisplayType.LinkSkill);
        return Task.CompletedTask;
    }

    public void SwitchTab(BattleLinkSkillDialogDefins.DisplayType tab) => _view.SwitchTab(tab);
}
