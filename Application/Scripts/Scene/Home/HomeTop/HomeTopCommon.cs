using System.Globalization;
using Pelso.Live2D;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>Rules that several parts of the home screen share.</summary>
public static partial class HomeTopCommon
{
    const int CueSuffixLength = 5;
    const string SupportCueSheet = "Voice/Research_Voice_0002";

    /// <summary>The time of the server's last answer, in the device's zone. It does not run on between answers.</summary>
    public static DateTime LastRequestDate => HttpRequestManager.LastRequestDate.ToOffset(Clock.Now.Offset).DateTime;

    public static bool IsClearBeginnerMission => DomainModelManager.GetAllMissionBeginnerModelCollection().TrueForAll(static mission => mission.IsReceived);
    public static bool IsShowVoiceButton => IsPlayerBirthday() || IsCharactorBirthday();

    public static bool IsPlayerBirthday() => IsToday(DomainModelManager.GetUserStatusModel().PlayerBirthday);
    public static bool IsCharactorBirthday() => DomainModelManager.GetAllCharaModelCollection().Exists(static chara => IsToday(chara.CharaBirthday));

    public static bool IsTutorial() => DomainModelManager.GetUserStatusModel() switch
    {
        { MainTutorialProgress: CMainTutorialProgress.HomeTop1 or CMainTutorialProgress.HomeTop2 } => true,
        var status => status.IsMainTutorialEnd && !status.IsEnd(CSubTutorialType.BeginnerMission),
    };

    /// <summary>Both ends count; the window does not wrap past midnight.</summary>
    public static bool Begin2End(TimeSpan begin, TimeSpan end) => begin <= LastRequestDate.TimeOfDay && LastRequestDate.TimeOfDay <= end;

    /// <summary>Up to the last tick before the next part of the day, so that no moment lies between two of them.</summary>
    public static bool IsBetween(TimeSpan begin, TimeSpan next) => Begin2End(begin, next - TimeSpan.FromTicks(1));

    /// <summary>Whether the period held when today began.</summary>
    public static bool IsOpen(DateTimeOffset start, DateTimeOffset end) => new DateTimeOffset(LastRequestDate.Date, Clock.Now.Offset).IsWithin(start, end);

    /// <returns>none for a text that is no date</returns>
    public static DateTime? ReadDate(string? text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : null;

    /// <summary>The first or last day of a hero's line; "yyyy" for the year makes it return every year.</summary>
    public static DateTime? ReadLineDate(string text) => ReadDate(text.Replace("yyyy", $"{LastRequestDate.Year}"));

    public static string WriteDate(DateTime date) => date.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);

    public static List<CardModel> HasSSRCardList(long charaId) =>
        DomainModelManager.GetAllCardModelCollectionByCharaId(charaId).FindAll(static card => card is { Rarity: CCardRarity.SSR, HasCard: true });

    public static int GetNonReadNotificationCount()
    {
        var read = Dialog.Announcement.ReadAnnouncements.Load();
        return DomainModelManager.GetAllAnnouncementModelCollection().Count(notice => IsOpen(notice.StartDate, notice.EndDate) && !read.Contains(notice.ID));
    }

    public static void OpenDialogChaostoneMax(int count, int max, CancellationToken cancellationToken) =>
        ChaostoneLimit.Tell(count, max, cancellationToken).Forget("too many stones");

    public static Task TaskLoadLive2D(HomeTopLive2dParameter parameter, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        return Task.WhenAll(
            Live2dController.LoadModel(parameter.CostumeLive2DModel.GetLive2DLoadPath(), cancellationToken),
            Live2dController.LoadHeightData(cancellationToken));
    }

    public static void SetLive2DData(Live2dChr character, HomeTopLive2dParameter parameter, int instanceId)
    {
        character.ChangeModel(parameter.CostumeLive2DModel.GetLive2DLoadPath(), instanceId);
        character.Live2dView();
        character.SetHeightPosition(parameter.CharaId, SceneType.HomeTop);
        if (parameter.Motion == "")
        {
            character.PlayIdleAnim();
            return;
        }
        character.SetAnim(parameter.Motion, parameter.Face);
        character.StartLipSyncY();
        character.Gesture().Forget("gesture");
        if (string.IsNullOrEmpty(parameter.CueName) || IsTutorial()) return;
        if (parameter.IsMain) PlayVoiceMain(parameter.CueName, parameter.ActionVoiceEndCallback);
        else PlayVoiceSupport(parameter.CueName, parameter.ActionVoiceEndCallback);
    }

    /// <summary>A tune that plays already goes on.</summary>
    public static void PlayBGM(HomeBGMModel? tune)
    {
        if (tune != null) SoundManager.Play(SoundManager.PlayType.BGM, tune.CueSheetName, tune.CueName);
    }

    public static void StopBGM() => SoundManager.Stop(SoundManager.PlayType.BGM);
    public static void StopVoice() => SoundManager.Stop(SoundManager.PlayType.Voice);

    public static string CueSheetOf(string cueName) => "Voice/" + cueName[..^CueSuffixLength];

    public static void PlayVoice(string cueName, Action? endCallback) => PlayVoiceMain(cueName, endCallback);
    public static void PlayVoiceMain(string cueName, Action? endCallback) => PlayVoiceControl(CueSheetOf(cueName), cueName, endCallback);
    public static void PlayVoiceSupport(string cueName, Action? endCallback) => PlayVoiceControl(SupportCueSheet, cueName, endCallback);

    public static void PlayVoiceControl(string cueSheet, string cueName, Action? endCallback) =>
        SoundManager.Play(SoundManager.PlayType.Voice, cueSheet, cueName, endCallback, null);

    /// <param name="birthday">two digits for the month, two for the day</param>
    static bool IsToday(string birthday) => birthday.StartsWith(LastRequestDate.ToString("MMdd", CultureInfo.InvariantCulture), StringComparison.Ordinal);
}
