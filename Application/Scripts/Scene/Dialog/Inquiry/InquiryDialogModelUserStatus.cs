namespace Pelso.Scene.Dialog.Inquiry;

public sealed class InquiryDialogModelUserStatus : ModelBase
{
    /// <summary>None before there is a player.</summary>
    public UserStatusModel? UserStatusModel { get; } = DomainModelManager.IsReady ? DomainModelManager.GetUserStatusModel() : null;
}
