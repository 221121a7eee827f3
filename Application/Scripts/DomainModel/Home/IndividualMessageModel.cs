/*
 * Joins a personal message's master row with the player's view record. The web address is fixed at
 * construction, while the view count follows the current player row, which SetUIndividualMessage
 * replaces. The model reports the count, its maximum and the period but does not compare them, so
 * the caller decides whether the message is still to be shown.
 */
namespace Pelso.DomainModel;

/// <summary>A message to this player alone, shown as a web page.</summary>
public sealed class IndividualMessageModel(MIndividualMessage mIndividualMessage, UIndividualMessage? uIndividualMessage, string webViewURLBase)
    : DomainModelBase<IndividualMessageModel>
{
    public override long ID => IndividualMessageId;
    public long IndividualMessageId => mIndividualMessage.IndividualMessageId;
    public CIndividualMessageCategory IndividualMessageCategory =>
        mIndividualMessage.IndividualMessageCategory.As<CIndividualMessageCategory>();
    public string IndividualMessageTitle => mIndividualMessage.IndividualMessageTitle ?? "";
    public string BottomButtonString => mIndividualMessage.BottomButtonString ?? "";
    public CDialogButtonColor BottomButtonColor => mIndividualMessage.BottomButtonColor.As<CDialogButtonColor>();
    public bool NeedContactUsButton => mIndividualMessage.NeedContactUsButton;
    public int ViewCountMax => mIndividualMessage.IndividualMessageViewCount;
    /// <summary>
    /// No player row counts as zero views.
    /// </summary>
    public int ViewCount => uIndividualMessage?.IndividualMessageViewCount ?? 0;
    /// <summary>
    /// The message id fills placeholder {0} of the base: "message/{0}" with id 5 gives "message/5".
    /// </summary>
    public string WebViewURL { get; } = string.Format(webViewURLBase, mIndividualMessage.IndividualMessageId);
    public DateTimeOffset StartDate => mIndividualMessage.StartDate;
    public DateTimeOffset EndDate => mIndividualMessage.EndDate;

    /// <summary>
    /// Call this after the view record changes, or ViewCount keeps the old number; null brings it
    /// back to 0.
    /// </summary>
    public void SetUIndividualMessage(UIndividualMessage? row) => uIndividualMessage = row;
}

public sealed class IndividualMessageModelCollection : DomainModelCollectionBase<IndividualMessageModel, IndividualMessageModelCollection>;

public static class IndividualMessageModelCollectionUtil
{
    public static IndividualMessageModelCollection ToCollection(this IEnumerable<IndividualMessageModel> models) => [.. models];
}
