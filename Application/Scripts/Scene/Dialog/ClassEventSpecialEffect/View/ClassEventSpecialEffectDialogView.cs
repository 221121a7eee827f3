/*
 * Gives access to the three tab views and switches between them.
 */
namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

public sealed class ClassEventSpecialEffectDialogView : ViewBase
{
    [Field] ClassEventSpecialEffectDialogPosession _viewPosession = null!;
    [Field] ClassEventSpecialEffectDialogCard _viewCard = null!;
    [Field] ClassEventSpecialEffectDialogSkill _viewSkill = null!;

    public ClassEventSpecialEffectDialogPosession Posession => _viewPosession;
    public ClassEventSpecialEffectDialogCard Card => _viewCard;
    public ClassEventSpecialEffectDialogSkill Skill => _viewSkill;

    /// <summary>
    /// Every tab is told the choice and compares it with its own type, so one shows and the others
    /// hide. A tab's first showing also makes its rows.
    /// </summary>
    public void SwitchTabDisplay(ClassEventSpecialEffectDialogDefines.TabType tab)
    {
        _viewPosession.SetActive(tab);
        _viewCard.SetActive(tab);
        _viewSkill.SetActive(tab);
    }
}
