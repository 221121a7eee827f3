/*
 * Joins the skill release dialog's view to its model control: the view's methods become the
 * control's callbacks, and the control's ButtonAction receives the view's presses.
 */
namespace Pelso.Scene.Research;

public sealed class ChaoskillReleaseDialogPresenter(Roles roles, ResearchProgressUserData run) : PresenterBase(roles)
{
    readonly ChaoskillReleaseDialogView _view = roles.View<ChaoskillReleaseDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // The skills go in as a function, so a call to it runs Record on the collection as it
        // stands then.
        var modelControl = new ChaoskillReleaseDialogModelControl(run.Point.Current, () => run.ResearchModel.ResearchChaoskillModelCollection!.Select(Record))
        {
            ActionCreatePanelObject = _view.CreatePanelObject, ActionSetPanelData = _view.SetPanelData, ActionSetPanelIndexData = _view.SetPanelData,
            ActionSetReleaseData = _view.SetReleaseData,
        };
        // Must come before panels are created, because CreatePanelObject hands them the action
        // stored at that moment.
        _view.SetButtonAction(modelControl.ButtonAction);
        modelControl.Initialize();
        return Task.CompletedTask;
    }

    ChaoskillReleaseDialogData Record(ResearchChaoskillModel skill)
    {
        var (icon, frame) = run.Sprites.GetChaoSkillIconFrame(skill.ChaoskillId);
        return new(skill) { Icon = icon, Frame = frame };
    }
}
