namespace Pelso.Scene.Item.ItemList;

/// <summary>A date as one row of eight digits, between which the template has its slashes.</summary>
public sealed class ItemUseLimitNumView() : PlainSpriteNumView("CommonUI_Num01")
{
    public void SetLimitNum(int year, int month, int day) => SetValue(year * 10000 + month * 100 + day);
}
