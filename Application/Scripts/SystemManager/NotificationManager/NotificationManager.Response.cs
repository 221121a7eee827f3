/*
 * Turns the rows of a server answer into notifications of stories, messages, voices and missions
 * that are new to the player. The public OnResponse splits the answer into rewards and missions;
 * the private overloads look up a model for each row and pass what is new to RegisterNotification,
 * which queues it.
 */
namespace Pelso.SystemManager;

public sealed partial class NotificationManager
{
    /// <summary>
    /// Finds what an answer brings that the player does not have yet. It runs before the answer is merged,
    /// since it compares the new rows with the models as they are.
    /// </summary>
    public static void OnResponse(UpdateInfo? updateInfo)
    {
        // Either half may be missing, as may the whole answer; then nothing is registered for it.
        if (updateInfo?.RewardUpdate is { } rewards) OnResponse(rewards);
        if (updateInfo?.MissionUpdate is { } missions) OnResponse(missions);
    }

    static void OnResponse(RewardUpdate rewards)
    {
        // A missing list counts as empty. The pattern also fails on null, so a row without a model
        // is passed over just like a story that is already unlocked.
        foreach (var row in rewards.UDearnessStory ?? [])
            if (DomainModelManager.GetStoryDearnessModel(row.DearnessStoryId) is { IsLock: true } story) RegisterNotification(story.GetNotificationInfo());
        foreach (var row in rewards.UClassStory ?? [])
            if (DomainModelManager.GetStoryClassModel(row.ClassStoryId) is { IsLock: true } story) RegisterNotification(story.GetNotificationInfo());
        foreach (var row in rewards.UEventStoryParagraph ?? [])
            if (DomainModelManager.GetStoryEventParagraphModel(row.EventStoryParagraphId) is { IsLock: true } story)
                RegisterNotification(story.GetNotificationInfo());
        foreach (var row in rewards.ULimeMessage ?? [])
            if (DomainModelManager.GetLimeMessageModel(row.LimeMessageId) is { IsOpen: false } message) RegisterNotification(message.GetNotificationInfo());
        // Voices are not compared with an earlier state. Those without a model drop out in OfType,
        // and the rest share a single notification, if the collection gives one.
        var voices = (rewards.UVoice ?? []).Select(static row => DomainModelManager.GetVoiceModel(row.VoiceId)).OfType<VoiceModel>();
        if (voices.ToCollection().GetNotificationInfo() is { } gained) RegisterNotification(gained);
    }

    static void OnResponse(MissionUpdate missions)
    {
        // Two tests have to hold: the row says cleared and the model does not yet. A row that only
        // brings progress registers nothing, and neither does a mission that was cleared before,
        // even if the server sends it again.
        foreach (var row in missions.UBeginnerMission ?? [])
            if (row.IsCleared && DomainModelManager.GetMissionBeginnerModel(row.BeginnerMissionId) is { IsCleared: false } mission)
                RegisterNotification(mission.GetNotificationInfo());
        foreach (var row in missions.UDailyMission ?? [])
            if (row.IsCleared && DomainModelManager.GetMissionDailyModel(row.DailyMissionId) is { IsCleared: false } mission)
                RegisterNotification(mission.GetNotificationInfo());
        foreach (var row in missions.UWeeklyMission ?? [])
            if (row.IsCleared && DomainModelManager.GetMissionWeeklyModel(row.WeeklyMissionId) is { IsCleared: false } mission)
                RegisterNotification(mission.GetNotificationInfo());
        foreach (var row in missions.UStandardMission ?? [])
            if (row.IsCleared && DomainModelManager.GetMissionStandardModel(row.StandardMissionId) is { IsCleared: false } mission)
                RegisterNotification(mission.GetNotificationInfo());
        // By the same two tests, an event mission is announced once, on the answer that clears it,
        // provided that the models are merged afterwards.
        foreach (var row in missions.UEventMission ?? [])
            if (row.IsCleared && DomainModelManager.GetMissionEventModel(row.EventMissionId) is { IsCleared: false } mission)
                RegisterNotification(mission.GetNotificationInfo());
    }
}
