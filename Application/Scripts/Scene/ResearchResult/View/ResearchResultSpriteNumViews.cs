/*
 * Draws a value as commas and digits; the base class does the work and each sealed class only
 * chooses the family of pictures.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>A number of the result, drawn with one family of digit pictures.</summary>
public abstract class ResearchResultSpriteNumViewBase(string spriteName) : SpriteNumRow
{
    /// <summary>
    /// The index is padded to two places, so 7 in the first family gives ResearchResult_Num01_07.
    /// </summary>
    public override string SpriteSumFormat => spriteName + "{0:00}";

    public void SetSpriteValue(int value)
    {
        ShowCommas(Math.Max(value, 0));
        ShowDigits(value);
    }
}

public sealed class ResearchResultSpriteNumResultNum01View() : ResearchResultSpriteNumViewBase("ResearchResult_Num01_");
public sealed class ResearchResultSpriteNumResultNum02View() : ResearchResultSpriteNumViewBase("ResearchResult_Num02_");
public sealed class ResearchResultSpriteNumResultNum03View() : ResearchResultSpriteNumViewBase("ResearchResult_Num03_");
