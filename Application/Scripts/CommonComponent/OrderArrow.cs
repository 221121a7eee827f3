namespace Pelso.CommonComponent;

public static class OrderArrow
{
    /// <summary>Up means ascending, in every list that can be turned.</summary>
    public static void SetOrder(this OskorImage image, bool isAscending) => image.ChangeSprite(isAscending ? "CommonUI_Arrow02" : "CommonUI_Arrow01");
}
