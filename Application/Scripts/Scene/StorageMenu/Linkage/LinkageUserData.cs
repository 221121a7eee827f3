using Pelso.Scene.Title;

namespace Pelso.Scene.StorageMenu;

/// <summary>The player who is signed in, in words.</summary>
public abstract class LinkageUserData : TransferUserData
{
    protected LinkageUserData()
    {
        var status = DomainModelManager.GetUserStatusModel();
        SetOpenId(status.OpenId);
        SetUserName(status.UserName);
    }
}
