namespace Pelso.Scene.Shop;

/// <summary>The player's diamonds, and the buttons that concern no single offer.</summary>
public sealed class ShopTopView : ShopViewBase
{
    [Field] ShopNum _numTotal = null!;
    [Field] ShopNum _numPaid = null!;
    [Field] ShopNum _numFree = null!;

    public void SetStatus()
    {
        var user = DomainModelManager.GetUserStatusModel();
        _numTotal.SetValue(user.DiamondTotal);
        _numPaid.SetValue(user.DiamondPaid);
        _numFree.SetValue(user.DiamongFree);
    }
}

public sealed class ShopNum() : SeparatedSpriteNumView("Shop_Num");
