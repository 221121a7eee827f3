namespace Pelso.Scene.Dialog;

/// <summary>Tells that a repeated training run has started its next loop, and what that has cost.</summary>
public sealed class ResearchResultNotification(int rpCost) : INotificationInfo
{
    public CNotificationContentId NoticeCategoly => CNotificationContentId.ResearchResultLoopStart;
    public IDomainModel? DomainModel => null;
    public string NotificationString { get; set; } = string.Format(StringCategory.NotificationText.Text("NotificationText9"), rpCost);
}
