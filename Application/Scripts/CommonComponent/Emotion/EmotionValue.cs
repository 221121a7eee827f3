namespace Pelso.CommonComponent;

/// <summary>A value with the grade that it has earned.</summary>
public sealed class EmotionValue : EmotionNumber
{
    [Field] OskorImage _imageGrade = null!;

    public override void SetNum(int value)
    {
        base.SetNum(value);
        _imageGrade.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
    }
}
