/*
 * Fills one attribute's widget with its number, bonus, maximum mark and grade picture.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>One of the stone's four values, with its grade and the run's bonus.</summary>
public sealed class ResearchResultMainRightResult01Attribute : Component
{
    [Field] ResearchResultSpriteNumResultNum03View numView = null!, addView = null!;
    [Field] SceneObject objectMax = null!, _objectAdd = null!;
    [Field] OskorImage _atlasParameterGrade = null!;

    public void SetAttributeData(ResearchResultProgressData.ChaostoneAttribute attribute)
    {
        numView.SetSpriteValue(attribute.Val);
        addView.SetSpriteValue(attribute.Add);
        // The bonus is already contained in the value, so the two numbers must not be summed. At 0
        // its whole block is hidden.
        _objectAdd.SetActive(attribute.Add != 0);
        objectMax.SetActive(attribute.IsMax);
        _atlasParameterGrade.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(attribute.Val));
    }
}
