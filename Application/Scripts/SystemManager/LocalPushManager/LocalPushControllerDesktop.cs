namespace Pelso.SystemManager;

/// <summary>Fixed numbers let a new series take the place of the one before.</summary>
public sealed class LocalPushControllerDesktop : LocalPushControllerBase
{
    const string NOTIFICATION_TITLE = "PELSO";
    const int IDENTIFIER_LOGIN = 10000, IDENTIFIER_LOGOUT = 20000, IDENTIFIER_RP_MAX = 30000;

    // What is planned outlives a new start of the managers.
    static readonly PlannedNotifications Planned = new(static body => _ = DesktopNotification.Show(NOTIFICATION_TITLE, body));

    public static void ShowDue() => Planned.ShowDue();

    public override void RequestLogoutPush(DateTimeOffset loginDate)
    {
        base.RequestLogoutPush(loginDate);
        // What an earlier start had planned has gone with it.
        RequestLoginPush(loginDate);
        if (DomainModelManager.GetUserStatusModel().IsMainTutorialEnd) RequestRpMaxPush();
    }

    protected override void RequestLogin(List<IdentifierData> identifierDataList) => Plan(IDENTIFIER_LOGIN, identifierDataList);
    protected override void RequestLogout(List<IdentifierData> identifierDataList) => Plan(IDENTIFIER_LOGOUT, identifierDataList);
    protected override void RequestRpMax(IdentifierData identifierData) => Plan(IDENTIFIER_RP_MAX, [identifierData]);
    protected override void RemoveDeliveredNotificationRpRequest() => Planned.Cancel(IDENTIFIER_RP_MAX);

    static void Plan(int identifierBase, List<IdentifierData> notifications)
    {
        var now = Clock.Now;
        foreach (var notification in notifications)
            Planned.Plan(notification.GetIdentifier(identifierBase), notification.DateTimeOffset - now, notification.Body);
    }
}
