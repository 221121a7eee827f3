/*
 * Joins the master row of a phone conversation, the player's row for it and its ready-made name
 * into one model. The player's row may be null, and its presence alone makes the conversation
 * open. SetULimeMessage swaps that row later, and the properties that read it follow at once. The
 * questions are attached from outside, and the collection picks conversations by sender.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>A conversation on the phone, from a character or a whole class.</summary>
public sealed class LimeMessageModel(MLimeMessage mLimeMessage, ULimeMessage? uLimeMessage, string limeMessageName)
    : DomainModelBase<LimeMessageModel>
{
    public override long ID => LimeMessageId;
    public long LimeMessageId => mLimeMessage.LimeMessageId;
    public string LimeMessageName => limeMessageName;
    public CLimeMessageCategory LimeMessageCategory => mLimeMessage.LimeMessageCategory.As<CLimeMessageCategory>();

    /// <summary>The character group or the class that sends it.</summary>
    public long LimeMessageOptionId => mLimeMessage.LimeMessageOptionId;

    public int OpenCondition => mLimeMessage.OpenCondition;
    public bool IsOpen => uLimeMessage != null;
    public bool IsRead => uLimeMessage?.IsRead ?? false;
    /// <summary>
    /// Without a player's row this is GameCalendar.Never, so test IsOpen before showing the date.
    /// </summary>
    public DateTimeOffset InsDate => uLimeMessage?.InsDate ?? GameCalendar.Never;
    public long SortNo => mLimeMessage.SortNo;

    public LimeQuestionModelCollection LimeQuestionModelCollection { get; set; } = [];

    public void SetULimeMessage(ULimeMessage? row) => uLimeMessage = row;

    /// <summary>
    /// Only these two sender categories have a notification; a new one needs an arm here, or this
    /// throws.
    /// </summary>
    public INotificationInfo GetNotificationInfo() => new NotificationInfo(LimeMessageCategory switch
    {
        CLimeMessageCategory.Chara => CNotificationContentId.LimeChara,
        CLimeMessageCategory.Class => CNotificationContentId.LimeClass,
        _ => throw Unlisted.Value(LimeMessageCategory, nameof(LimeMessageCategory)),
    }, this);
}

public sealed class LimeMessageModelCollection : DomainModelCollectionBase<LimeMessageModel, LimeMessageModelCollection>
{
    public LimeMessageModelCollection FilterByCharaGroupId(long charaGroupId) => FilterBySender(CLimeMessageCategory.Chara, charaGroupId);
    public LimeMessageModelCollection FilterByClassType(CClassType classType) => FilterBySender(CLimeMessageCategory.Class, (long)classType);
    public void SortBySortNo() => Sort((a, b) => a.SortNo.CompareTo(b.SortNo));

    /// <summary>
    /// Group ids and class numbers share one column, so the id alone is not enough: character group
    /// 2 and class 2 differ only by category.
    /// </summary>
    LimeMessageModelCollection FilterBySender(CLimeMessageCategory category, long optionId) =>
        FindAll(m => m.LimeMessageCategory == category && m.LimeMessageOptionId == optionId);
}

public static class LimeMessageModelCollectionUtil
{
    public static LimeMessageModelCollection ToCollection(this IEnumerable<LimeMessageModel> models) => [.. models];
}
