using OskorUI.ColorManagement;

namespace Pelso.CommonComponent;

/// <summary>A figure for each of the four colours.</summary>
public sealed class EmotionRow : Component
{
    [Field] EmotionNumber[] _emotions = null!;

    public void Set(Func<CAttributeType, int> valueOf)
    {
        foreach (var emotion in _emotions) emotion.SetNum(valueOf(emotion.AttributeType));
    }

    /// <summary>What the card is worth now; zeros without one.</summary>
    public void Set(CardModel? card) => Set(colour => card?.GetAttributeValueCurrent(colour) ?? 0);
}

public abstract class EmotionNumber : Component
{
    [Field] CAttributeType _attributeType;
    [Field] CommonUISptiteNum02View _sptiteNum02View = null!;

    public CAttributeType AttributeType => _attributeType;

    public virtual void SetNum(int value) => _sptiteNum02View.SetValue(value);
}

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

/// <summary>How many cards have the colour; pale when none has.</summary>
public sealed class EmotionCount : EmotionNumber
{
    [Field] OskorColorSetController _colorSetController = null!;

    public override void SetNum(int value)
    {
        base.SetNum(value);
        _colorSetController.applyingColorSetIndex = value == 0 ? 0 : 1;
    }
}
