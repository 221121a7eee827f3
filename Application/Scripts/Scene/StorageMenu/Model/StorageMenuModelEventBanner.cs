namespace Pelso.Scene.StorageMenu;

/// <summary>Chosen once for the life of the menu; only whether it shows is decided at each opening.</summary>
public sealed class StorageMenuModelEventBanner : Home.EventBannerModelBase
{
    public void Init() => ChooseEventBanner();
}
