/*
 * Draws a number by giving each digit picture its sprite and hiding the pictures that are not
 * needed. Subclasses name the picture family through SpriteSumFormat and pass their value to
 * ShowDigits, ShowCommas and ShowSign, which each handle their own part of the row.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent;

/// <summary>A number drawn with digit pictures, with separators and signs where the template has them.</summary>
public abstract class SpriteNumRow : Component
{
    /// <summary>Units first.</summary>
    [Field] OskorImage[] numberImages = null!;
    /// <summary>From the right: thousands, millions.</summary>
    [Field(Optional = true)] SceneObject[] commas = [];
    [Field(Optional = true)] SceneObject? plus;
    [Field(Optional = true)] SceneObject? minus;
    [Field(Optional = true)] OskorColorSetController? colorSetController;

    /// <summary>For digits that take one.</summary>
    [Field] SKColor _color;

    /// <summary>Name of a digit's picture.</summary>
    public abstract string SpriteSumFormat { get; }

    public void SetColorIndex(int index)
    {
        if (colorSetController != null) colorSetController.applyingColorSetIndex = index;
    }

    public void SetColor(SKColor color)
    {
        foreach (var image in Object.GetComponentsInChildren<OskorImage>(true)) image.Color = color;
    }

    protected override void OnCreated()
    {
        // An alpha of zero, which an unset colour has, leaves the pictures in their own colours.
        if (_color.Alpha > 0) SetColor(_color);
    }

    public void SetActive(bool flag) => Object.SetActive(flag);

    protected void ShowDigits(Int128 value) => ShowDigits(value, numberImages);

    protected void ShowCommas(Int128 value) => ShowCommas(value, commas);

    protected void ShowDigits(Int128 value, OskorImage[] images)
    {
        // In Int128 even the lowest long has an absolute value; in long itself it would overflow.
        var rest = Int128.Abs(value);
        for (var i = 0; i < images.Length; i++)
        {
            images[i].ChangeSprite(string.Format(SpriteSumFormat, (int)(rest % 10)));
            // Hides leading zeros but keeps the units, so 0 still shows one digit. 305 in five
            // images gives 5, 0, 3 and two hidden; digits beyond the last image are not drawn.
            images[i].Object.SetActive(i == 0 || rest > 0);
            rest /= 10;
        }
    }

    protected void ShowCommas(Int128 value, SceneObject[] separators)
    {
        // 1234567 leaves 1234 for the first separator and 1 for the second, so both show; 999
        // leaves 0 and hides both.
        var rest = Int128.Abs(value) / 1000;
        foreach (var comma in separators)
        {
            comma.SetActive(rest > 0);
            // Needs a format with a brace: CommonUI_Num01_{0:00} is cut to CommonUI_Num01_ and
            // gives CommonUI_Num01_Comma.
            if (rest > 0) comma.GetComponent<OskorImage>()?.ChangeSprite(SpriteSumFormat[..SpriteSumFormat.IndexOf('{')] + "Comma");
            rest /= 1000;
        }
    }

    protected void ShowSign(int sign)
    {
        plus?.SetActive(sign > 0);
        minus?.SetActive(sign < 0);
    }
}
