/*
 * Builds sample notifications from the loaded domain models and registers them with
 * NotificationManager. Missions makes one entry for each value of a mission enum, and the other
 * entries are written out by hand. An entry that found no model is logged instead of registered.
 */
using static Pelso.Definitions.CNotificationContentId;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Scene.Debug.DebugMenu;

/// <summary>Queues a notification of nearly every kind.</summary>
public sealed class DebugMenuModelNotificationTest : ModelBase
{
    /// <summary>
    /// One id serves all three lookups by id: the dearness story, the class story and the voice.
    /// </summary>
    const long SampleId = 5;

    sealed record DummyNotificationInfo(CNotificationContentId NoticeCategoly, IDomainModel? DomainModel) : INotificationInfo;

    public void TestNotification()
    {
        // The whole array is built before the loop starts, so a lookup that throws leaves nothing
        // registered.
        DummyNotificationInfo[] entries =
        [
            .. Missions<CDailyMissionType>(1000, type => GetAllMissionDailyModelCollection().Find(mission => mission.MissionType == type)),
            .. Missions<CWeeklyMissionType>(2000, type => GetAllMissionWeeklyModelCollection().Find(mission => mission.MissionType == type)),
            .. Missions<CStandardMissionType>(3000, type => GetAllMissionStandardModelCollection().Find(mission => mission.MissionType == type)),
            .. Missions<CBeginnerMissionType>(4000, type => GetAllMissionBeginnerModelCollection().Find(mission => mission.MissionType == type)),
            new(StoryOpenDearnessChara, GetStoryDearnessModel(SampleId)),
            new(StoryOpenDearnessClass, GetStoryClassModel(SampleId)),
            new(LimeChara, GetAllLimeMessageModelCollection().Find(static message => message.LimeMessageCategory == CLimeMessageCategory.Chara)),
            new(LimeClass, GetAllLimeMessageModelCollection().Find(static message => message.LimeMessageCategory == CLimeMessageCategory.Class)),
            new(VoiceOpen, GetVoiceModel(SampleId)),
            new(VoiceOpenMultiple, null),
        ];
        // VoiceOpenMultiple is made without a model, so it is let past the null test by name.
        // Another entry without one costs a warning and the loop goes on.
        foreach (var entry in entries)
            if (entry.DomainModel != null || entry.NoticeCategoly == VoiceOpenMultiple) NotificationManager.RegisterNotification(entry);
            else Log.Warning($"the world has nothing for the notification {entry.NoticeCategoly}");
    }

    /// <summary>
    /// The kind is firstKind plus the enum's own number: a daily type with value 3 becomes 1003.
    /// The cast is unchecked, so the numbers of CNotificationContentId must keep step with the
    /// mission enums.
    /// </summary>
    static IEnumerable<DummyNotificationInfo> Missions<TType>(int firstKind, Func<TType, IDomainModel?> find) where TType : struct, Enum =>
        Enum.GetValues<TType>().Select(type => new DummyNotificationInfo((CNotificationContentId)(firstKind + Convert.ToInt32(type)), find(type)));
}
