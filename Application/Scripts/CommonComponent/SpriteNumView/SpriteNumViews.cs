/*
 * Ties number rows to their picture families. The plain base shows digits alone; the separated one
 * adds commas and can squeeze itself into a given width. Most views here only pass a family name
 * to one of the two, while the long view shows digits and commas without squeezing.
 */
namespace Pelso.CommonComponent;

/// <summary>Shows the digits alone.</summary>
public abstract class PlainSpriteNumView(string family) : SpriteNumViewBase
{
    /// <summary>
    /// The doubled braces survive as a placeholder: the family Card_Num gives Card_Num_{0:00}, and
    /// the digit 7 then asks for Card_Num_07.
    /// </summary>
    public override string SpriteSumFormat => $"{family}_{{0:00}}";
    public override void SetValue(int value) => SetSpriteNum(value);
}

/// <summary>Shows the digits with a separator after every third.</summary>
public abstract class SeparatedSpriteNumView(string family) : SpriteNumViewBase
{
    /// <summary>What there is for the digits: those of a longer number are narrower.</summary>
    [Field] float _room;

    public override string SpriteSumFormat => $"{family}_{{0:00}}";

    public override void SetValue(int value)
    {
        SetSpriteNum(value);
        SetCommas(value);
        // Comes last, because the width is counted from the children that the two calls above have
        // switched on. A room of zero leaves the scale alone.
        if (_room > 0) Narrow();
    }

    void Narrow()
    {
        var gap = GetComponent<HorizontalLayoutGroup>()!.Spacing;
        // Each active child adds its width and one gap: three children of 20 with a gap of 2 make
        // 66.
        var digits = Rect.Children.Where(static child => child.Object.ActiveSelf).Sum(child => ((RectTransform)child).Size.X + gap);
        var height = Rect.LocalScale.Y;
        // The height scale is never changed here, so it serves as the full width scale at each
        // call and a shorter number widens again. With a room of 120 and a height of 1, 240 units
        // are drawn at 0.5 and 80 units at 1.
        Rect.LocalScale = new(Math.Min(height, _room / digits), height, 1);
    }
}

// The digit pictures that each view draws with.
public sealed class CardSpriteNumView() : PlainSpriteNumView("Card_Num");
public sealed class ChaoskillPanel01Num() : PlainSpriteNumView("CommonUI_Num01");
public sealed class ChaoskillPanel02Num() : PlainSpriteNumView("CommonUI_Num01");
public sealed class ChaoskillPanel03Num() : PlainSpriteNumView("CommonUI_Num01");
public sealed class ChaostoneSellSelectSpriteNumView() : SeparatedSpriteNumView("Chaostone_Num");
public sealed class ChaostoneTotalCombatPowerSpriteNumView() : SeparatedSpriteNumView("Chaostone_Num");
public sealed class CommonUISptiteNum01View() : SeparatedSpriteNumView("CommonUI_Num01");
public sealed class CommonUISptiteNum02View() : SeparatedSpriteNumView("CommonUI_Num02");
public sealed class CommonUISptiteNum03View() : SeparatedSpriteNumView("CommonUI_Num03");
public sealed class DearnessSpriteNum00View() : SeparatedSpriteNumView("Dearness_Num00");
public sealed class DearnessSpriteNum01View() : SeparatedSpriteNumView("Dearness_Num01");
public sealed class ItemSpriteNum01View() : SeparatedSpriteNumView("Item_Num01");
public sealed class StorySelectChapterSptiteNum01View() : SeparatedSpriteNumView("StorySelect_Num01");
public sealed class StorySelectChapterSptiteNum02View() : SeparatedSpriteNumView("StorySelect_Num02");

public sealed class ChaostoneInheritanceBonusSpriteNumView() : PlainSpriteNumView("Chaostone_Num")
{
    /// <summary>
    /// The numbers must match the order of the controller's colour sets. An attribute outside these
    /// five throws, even when there is no controller to colour.
    /// </summary>
    public void SetColorIndex(CAttributeType attributeType) => SetColorIndex(attributeType switch
    {
        CAttributeType.Red => 0,
        CAttributeType.Blue => 1,
        CAttributeType.Yellow => 2,
        CAttributeType.Green => 3,
        CAttributeType.Non => 4,
        _ => throw new System.ComponentModel.InvalidEnumArgumentException(nameof(attributeType), (int)attributeType, typeof(CAttributeType)),
    });
}

public class CommonUISptiteNum01LongView : SpriteNumViewLongBase
{
    public override string SpriteSumFormat => "CommonUI_Num01_{0:00}";

    public override void SetValue(long value)
    {
        SetSpriteNum(value);
        SetCommas(value);
    }
}
