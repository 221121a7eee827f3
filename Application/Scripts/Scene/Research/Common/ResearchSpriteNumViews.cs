/*
 * Draws the numbers of a run with digit pictures. The base class splits a value into sign, commas
 * and digits, and its subclasses differ only in the name with which their pictures begin.
 * ResearchSpriteNumTargetCheckView stands on another base, SeparatedSpriteNumView, and does not go
 * through SetSpriteValue here.
 */
namespace Pelso.Scene.Research;

public interface IResearchViewSpriteNumber
{
    void SetSpriteValue(int value);
}

/// <summary>A number of the run screen, drawn with one family of digit pictures.</summary>
public abstract class ResearchSpriteNumViewBase(string spriteName) : SpriteNumRow, IResearchViewSpriteNumber
{
    public string SprinteName => spriteName;
    /// <summary>
    /// The placeholder pads to two digits, so digit 7 of CommonUI_Num01_ becomes CommonUI_Num01_07.
    /// </summary>
    public override string SpriteSumFormat => spriteName + "{0:00}";

    public virtual void SetSpriteValue(int value)
    {
        ShowSign(Math.Sign(value));
        // Commas see a negative value as 0, while the digits get it unchanged: -1500 gives sign
        // -1, commas for 0 and digits for -1500.
        ShowCommas(Math.Max(value, 0));
        ShowDigits(value);
    }
}

public sealed class ResearchSpriteNumBandView() : ResearchSpriteNumViewBase("Research_Eff_Band_Num01_");
public sealed class ResearchSpriteNumCommonUINum01View() : ResearchSpriteNumViewBase("CommonUI_Num01_");
public sealed class ResearchSpriteNumCommonUINum02View() : ResearchSpriteNumViewBase("CommonUI_Num02_");
public sealed class ResearchSpriteNumEffCommonNum01View() : ResearchSpriteNumViewBase("Research_Eff_Common_Num01_");
public class ResearchSpriteNumNum01UpView() : ResearchSpriteNumViewBase("Research_Num01_Up_");
public class ResearchSpriteNumNum01View() : ResearchSpriteNumViewBase("Research_Num01_");
public sealed class ResearchSpriteNumNum02UpView() : ResearchSpriteNumViewBase("Research_Num02_Up_");
public sealed class ResearchSpriteNumNum02View() : ResearchSpriteNumViewBase("Research_Num02_");
public sealed class ResearchSpriteNumPartNumView() : ResearchSpriteNumViewBase("Research_Part_Num_");
public sealed class ResearchSpriteNumStatusUpDownNumView() : ResearchSpriteNumViewBase("ResearchStatusUpDown_Num_");
public sealed class ResearchSpriteNumTurnNumView() : ResearchSpriteNumViewBase("Research_Turn_Num_");
public sealed class ResearchSpriteNumTargetCheckView() : SeparatedSpriteNumView("Research_TargetCheck_Num");
