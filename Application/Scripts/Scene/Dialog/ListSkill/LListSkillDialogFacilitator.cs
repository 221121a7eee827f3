/*
 * Adds the skill list's model before it makes the presenter, because the presenter looks that
 * model up while it is constructed.
 */
namespace Pelso.Scene.Dialog.ListSkill;

public sealed class LListSkillDialogFacilitator : DialogFacilitatorBase<ListSkillDialogSupportDeck.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter()
    {
        AddModels(new ListSkillDialogModelControl(Args));
        return new ListSkillDialogPresenter(Roles, Args, () => CurrentFrame.TopButtonSet!);
    }
}
