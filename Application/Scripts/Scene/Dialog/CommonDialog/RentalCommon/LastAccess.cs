namespace Pelso.Scene.Dialog.RentalCommon;

public static class LastAccess
{
    const int MostDays = 99;

    /// <summary>How long ago another player was last seen, by the server's clock.</summary>
    public static string Text(DateTimeOffset lastAccessDate) => (HttpRequestManager.LastRequestDate - lastAccessDate) switch
    {
        { Days: > 0 and var days } => StringCategory.UICommon.Text("LastLogInDate", Math.Min(days, MostDays)),
        { Hours: > 0 and var hours } => StringCategory.UICommon.Text("LastLogInHour", hours),
        var away => StringCategory.UICommon.Text("LastLogInMin", Math.Max(away.Minutes, 0)),
    };
}
