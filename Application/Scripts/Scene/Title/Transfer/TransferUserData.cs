/*
 * Keeps a player's number and name and formats them for display through localized patterns. The
 * setters must run before the getters, which otherwise use 0 and an empty name.
 */
namespace Pelso.Scene.Title;

/// <summary>Whom a transfer brings, in words.</summary>
public abstract class TransferUserData : ModelBase
{
    long _openId;
    string _userName = "";

    public void SetOpenId(long openId) => _openId = openId;
    public void SetUserName(string userName) => _userName = userName;
    /// <summary>
    /// The value fills placeholder {0} of the pattern, which is looked up anew on each call.
    /// </summary>
    public string GetUserIdText() => string.Format(StringCategory.UICommonDialog.Text("UserID"), _openId);
    public string GetUserNameText() => string.Format(StringCategory.UICommonDialog.Text("UserName"), _userName);
}

public sealed class TransferConfirmDialogModelUserData : TransferUserData;

public sealed class TransferCompleteDialogModelUserData : TransferUserData;
