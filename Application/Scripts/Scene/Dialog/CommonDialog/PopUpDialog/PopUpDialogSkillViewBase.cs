/*
 * Gives skill pop-ups a shared name and detail, set together through SetWords, and turns an enum
 * grade into an index from 0: grade 3 gives 2, and an undefined grade throws.
 */
namespace Pelso.Scene.Dialog;

public abstract class PopUpDialogSkillViewBase : PopUpDialogViewBase
{
    [Field] Text _textSkillName = null!;
    [Field] Text _textSkillDetail = null!;

    protected void SetWords(string name, string detail) => (_textSkillName.Value, _textSkillDetail.Value) = (name, detail);

    /// <summary>The colour set of a grade that counts from 1.</summary>
    protected static int SetOf<TGrade>(TGrade grade, string name) where TGrade : struct, Enum => Enum.IsDefined(grade)
        ? Convert.ToInt32(grade) - 1
        : throw new System.ComponentModel.InvalidEnumArgumentException(name, Convert.ToInt32(grade), typeof(TGrade));
}
