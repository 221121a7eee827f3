/*
 * Shows one value of the inspection as digits, with sprites for its colour and for the grade
 * worked out from the value.
 */
namespace Pelso.Scene.Research;

/// <summary>A colour's gem, grade and value.</summary>
public sealed class ResearchEffectTargetCheckAttributeValue : Component
{
    [Field] ResearchSpriteNumNum01View _numAttributeValue = null!;
    [Field] OskorImage _imageTypeEmo = null!, _imageAttributeGrade = null!;

    public void Set(int value, CAttributeType type)
    {
        _numAttributeValue.SetSpriteValue(value);
        // The name of the colour is used here, not its number, as in Research_Type_Red.
        _imageTypeEmo.ChangeSprite($"Research_Type_{type}");
        _imageAttributeGrade.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
    }
}
