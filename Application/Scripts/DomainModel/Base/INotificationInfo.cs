namespace Pelso.DomainModel;

/// <summary>A notice for the player; a notice about several things has no model.</summary>
public interface INotificationInfo
{
    CNotificationContentId NoticeCategoly { get; }
    IDomainModel? DomainModel { get; }
}

public sealed record NotificationInfo(CNotificationContentId NoticeCategoly, IDomainModel? DomainModel) : INotificationInfo;
