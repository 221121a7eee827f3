/*
 * Shows the player's value in one colour, with a grade sprite picked from that value where the
 * layout has an image for it.
 */
namespace Pelso.CommonComponent.ResearchRequestList;

public sealed class ResearchRequestListUserParamNum : Component
{
    [Field] CAttributeType _attributeType;
    [Field] ResearchRequestListResearchNum _researchNum = null!;
    [Field(Optional = true)] OskorImage? _imageGrade;

    public CAttributeType AttributeType => _attributeType;

    public void Set(int value)
    {
        _researchNum.SetValue(value);
        _imageGrade?.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
    }
}
