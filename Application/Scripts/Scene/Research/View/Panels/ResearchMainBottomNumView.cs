/*
 * Shows one colour's value as digits and, where a grade image is present, the grade worked out
 * from that same value.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchMainBottomNumView : ResearchSpriteNumNum01View
{
    [Field] CAttributeType elementType;
    [Field(Optional = true)] OskorImage? _imageGrade;

    public CAttributeType ElementType => elementType;

    public override void SetSpriteValue(int value)
    {
        base.SetSpriteValue(value);
        _imageGrade?.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
    }
}
