/*
 * A heading among the skill list's rows, with a single text.
 */
namespace Pelso.Scene.Dialog.ListSkill;

public sealed class ListSkillDialogCategory : Component
{
    [Field] Text _text = null!;

    public void SetCategoryText(string text) => _text.Value = text;
}
