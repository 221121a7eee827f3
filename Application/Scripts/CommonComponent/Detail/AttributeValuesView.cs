namespace Pelso.CommonComponent;

/// <summary>The four values of a card or stone, each with its grade.</summary>
public sealed class AttributeValuesView : Component
{
    [Field] CommonUISptiteNum02View _red = null!, _blue = null!, _yellow = null!, _green = null!;
    [Field] OskorImage _redRank = null!, _blueRank = null!, _yellowRank = null!, _greenRank = null!;

    public void SetValues(Func<CAttributeType, int> valueOf)
    {
        _red.SetValue(valueOf(CAttributeType.Red));
        _blue.SetValue(valueOf(CAttributeType.Blue));
        _yellow.SetValue(valueOf(CAttributeType.Yellow));
        _green.SetValue(valueOf(CAttributeType.Green));
    }

    /// <summary>Until this is called no grade is seen.</summary>
    public void SetGrades(Func<CAttributeType, int> valueOf)
    {
        foreach (var (i, rank) in new[] { _redRank, _blueRank, _yellowRank, _greenRank }.Index())
        {
            rank.Object.SetActive(true);
            rank.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(valueOf(CAttributeType.Red + i)));
        }
    }
}
