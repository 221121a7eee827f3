using System.Numerics;

namespace Pelso.Scene.Header;

/// <summary>As wide as its height asks for, unless the plate is too short for the number.</summary>
public sealed class HeaderViewSpriteNumHome() : SeparatedSpriteNumView("Home_Num")
{
    /// <summary>What the plate has for the digits.</summary>
    [Field] float _room = float.MaxValue;

    public override void SetValue(int value)
    {
        base.SetValue(value);
        var digits = Rect.Children.Where(static child => child.Object.ActiveSelf).Sum(child => ((RectTransform)child).Size.X + Spacing);
        var height = Rect.LocalScale.Y;
        Rect.LocalScale = new(Math.Min(height, _room / digits), height, 1);
    }

    float Spacing => GetComponent<HorizontalLayoutGroup>()!.Spacing;
}
