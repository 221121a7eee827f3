/*
 * Wires the model to the three tabs and then starts it. The views' methods are handed over as
 * delegates, the toggle button is bound to the model, and Prepare gets a resource handler whose
 * loads are awaited before Initialize runs.
 */
namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

public sealed class ClassEventSpecialEffectDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly ClassEventSpecialEffectDialogModel _model = roles.Model<ClassEventSpecialEffectDialogModel>();
    readonly ClassEventSpecialEffectDialogView _view = roles.View<ClassEventSpecialEffectDialogView>();

    public void TopTabClick(ClassEventSpecialEffectDialogDefines.TabType tab) => _model.TabClick(tab);

    public async Task TaskCreate(ClassEventSpecialEffectDialog.DialogArgs args)
    {
        _model.ActionSwitchTabDislay = _view.SwitchTabDisplay;
        _model.ActionSetPosessionDeckData = _view.Posession.SetPosessionDeckData;
        _model.ActionSetPosessionValueTypeSelect = _view.Posession.SetPosessionValueTypeSelect;
        _model.ActionSetPosessionData = _view.Posession.SetPosessionData;
        _model.ActionSetEffectCardData = _view.Card.SetEffectCardData;
        _model.ActionSetLinkSkillData = _view.Skill.SetLinkSkillData;
        Bind(_view.Posession.OnClickToggle, _model.ButtonAction);
        var resourceHandler = new ClassEventSpecialEffectDialogResourceHandler();
        _model.Prepare(args, resourceHandler);
        // The views copy a sprite once, when they are filled, so one that arrived after Initialize
        // would not appear.
        await resourceHandler.TaskAllLoad(Token);
        _model.Initialize();
    }
}
