/*
 * Holds one notification and derives its icon and its text, each by a switch on its category.
 * SetNotificationInfo must come first, since both getters read what it stores. Missions are
 * recognised by a range of categories, the others by name. What no arm accepts throws, so a new
 * category needs an arm in both switches.
 */
using System.ComponentModel;

namespace Pelso.Scene.Dialog;

/// <summary>Turns what has happened into an icon and a line.</summary>
public sealed class NotificationDialogModelNotificationInfo : ModelBase
{
    public enum NotificationIconType { None, New, Clear }

    /// <summary>A character group whose stories are told under a name of their own.</summary>
    const long NamedGroup = 9;
    /// <summary>
    /// Key of the text that NameOfGroup gives for NamedGroup in place of a character's name.
    /// </summary>
    const int NameOfNamedGroup = 661979155;

    INotificationInfo _currentNotificationInfo = null!;

    public void SetNotificationInfo(INotificationInfo notificationInfo) => _currentNotificationInfo = notificationInfo;

    /// <summary>
    /// Looks at the category alone, so it can give an icon where GetNotificationText throws over
    /// the model's type.
    /// </summary>
    public NotificationIconType GetNotificationIconType() => Category switch
    {
        _ when IsMission => NotificationIconType.Clear,
        CNotificationContentId.LimeChara or CNotificationContentId.LimeClass or CNotificationContentId.ResearchResultLoopStart => NotificationIconType.None,
        CNotificationContentId.StoryOpenDearnessChara or CNotificationContentId.StoryOpenDearnessClass or CNotificationContentId.StoryOpenEventStory
            or CNotificationContentId.VoiceOpen or CNotificationContentId.VoiceOpenMultiple => NotificationIconType.New,
        _ => throw Unknown(),
    };

    /// <summary>
    /// Most arms need both the category and the type of model to fit: LimeChara with a
    /// StoryDearnessModel falls through to the exception. A ResearchResultNotification is known by
    /// its own type and brings its finished text, and VoiceOpenMultiple needs no model.
    /// </summary>
    public string GetNotificationText() => (Category, _currentNotificationInfo.DomainModel) switch
    {
        (_, IMissionInfo mission) when IsMission => IMissionInfoUtil.GetMissionName(mission),
        (CNotificationContentId.StoryOpenDearnessChara, StoryDearnessModel story) =>
            Text("StoryOpentNotificationText2", NameOfGroup(story.CharaGroupId), story.Paragraph),
        (CNotificationContentId.StoryOpenDearnessClass, StoryClassModel story) =>
            Text("StoryOpentNotificationText3", NameOfClass(story.ClassId), story.Paragraph),
        (CNotificationContentId.StoryOpenEventStory, StoryEventParagraphModel story) => Text("StoryOpentNotificationText4", story.ParagraphName),
        (CNotificationContentId.LimeChara, LimeMessageModel message) =>
            Text("LimeNotificationText1", DomainModelManager.GetCharaModel(message.LimeMessageOptionId)?.CharaName),
        (CNotificationContentId.LimeClass, LimeMessageModel message) => Text("LimeNotificationText1", NameOfClass(message.LimeMessageOptionId)),
        _ when _currentNotificationInfo is ResearchResultNotification loop => loop.NotificationString,
        (CNotificationContentId.VoiceOpen, VoiceModel voice) => Text("NotificationText7", voice.Name),
        (CNotificationContentId.VoiceOpenMultiple, _) => Text("NotificationText8"),
        _ => throw Unknown(),
    };

    CNotificationContentId Category => _currentNotificationInfo.NoticeCategoly;
    /// <summary>
    /// The upper end is open, and IsDefined rules out numbers in the range that the enum doesn't
    /// name: 6000 is never a mission, 5999 only if it has a name.
    /// </summary>
    bool IsMission => Category is >= CNotificationContentId.DailyMissionResearch and < (CNotificationContentId)6000 && Enum.IsDefined(Category);

    /// <summary>
    /// Other groups go by their first character's name; a group without characters gives an empty
    /// text.
    /// </summary>
    static string NameOfGroup(long group) => group == NamedGroup
        ? StringManager.GetString(NameOfNamedGroup)
        : DomainModelManager.GetCharaModelCollectionByCharaGroupId(group).FirstOrDefault()?.CharaName ?? "";

    /// <summary>
    /// Null for an unknown class, which string.Format then writes as nothing.
    /// </summary>
    static string? NameOfClass(long id) => DomainModelManager.GetClassModel(id)?.ClassName;

    /// <summary>
    /// The arguments fill the text's placeholders by position, so their order must match the text
    /// behind the key.
    /// </summary>
    static string Text(string key, params object?[] arguments) => string.Format(StringCategory.NotificationText.Text(key), arguments);

    /// <summary>
    /// Only makes the exception, with the category's number in it; the switch arms throw it.
    /// </summary>
    InvalidEnumArgumentException Unknown() => new("_currentNotificationInfo.NoticeCategoly", (int)Category, typeof(CNotificationContentId));
}
