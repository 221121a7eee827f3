namespace Pelso.Utility;

/// <summary>How long another player has been away, in the largest unit that fits.</summary>
public static class LastAccess
{
    const int MostDays = 99;

    public static string Text(DateTimeOffset lastAccess) => (HttpRequestManager.LastRequestDate - lastAccess) switch
    {
        { Days: >= 1 } away => StringCategory.UICommon.Text("LastLogInDate", Math.Min(away.Days, MostDays)),
        { Hours: >= 1 } away => StringCategory.UICommon.Text("LastLogInHour", away.Hours),
        var away => StringCategory.UICommon.Text("LastLogInMin", Math.Max(away.Minutes, 0)),
    };
}
