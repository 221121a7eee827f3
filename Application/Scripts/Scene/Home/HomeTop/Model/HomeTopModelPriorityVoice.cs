/*
 * Sorts the occasions for a voice line into those due now and those for random picks.
 * SetPrioritySituationType fills both lists from the day's flags and the state of the game,
 * HomeTopModelVoice.SetList turns them into lines, and SetPriorityTypeFlag notes an occasion once
 * it has had its turn. The flags are bits of one saved number, which BeginDay clears when the
 * server's day changes.
 */
using Pelso.SystemManager.HttpRequest.PresentBox;
using static Pelso.Scene.Home.HomeTop.HomeTopDefinitions;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>Which occasions the hero has yet to speak of today, and which may come up at random.</summary>
public sealed class HomeTopModelPriorityVoice : ModelBase
{
    const int ManyNotices = 5;

    [Flags]
    public enum VoicePriorityType
    {
        /// <summary>
        /// Each value is 1 shifted left by its SituationType less one, so both enums must keep the
        /// same order: PresentBox is 1 &lt;&lt; 9 = 512, and PresentBoxVoice is 10.
        /// </summary>
        BDPlayer = 1, BDNonPlayer = 2, Rite = 4, Login = 8, TimeSpanMorning = 16, TimeSpanDay = 32, TimeSpanEvening = 64, TimeSpanNight = 128,
        Event = 256, PresentBox = 512, Notification = 1024,
    }

    public List<SituationType> PriorityList { get; set; } = [];
    public List<SituationType> NonPriorityList { get; set; } = [];

    /// <summary>The lines must be gathered anew.</summary>
    public bool IsUpdateList { get; set; } = true;

    public static bool IsMorning => HomeTopCommon.IsBetween(MorningBegins, NoonBegins);
    public static bool IsNoon => HomeTopCommon.IsBetween(NoonBegins, EveningBegins);
    public static bool IsEvening => HomeTopCommon.IsBetween(EveningBegins, NightBegins);
    /// <summary>
    /// The night runs past midnight, so it is taken as whatever lies outside morning to evening.
    /// </summary>
    public static bool IsNight => !HomeTopCommon.IsBetween(MorningBegins, NightBegins);

    public static bool IsEventOpen =>
        DomainModelManager.GetAllMissionEventPeriodModelCollection().Exists(static period => HomeTopCommon.IsOpen(period.StartDate, period.EndDate));

    public static bool HasCardSSR => HomeTopCommon.HasSSRCardList(DomainModelManager.GetHomeSettingModel().CharaId).Count > 0;

    static int PlayedFlags => LocalSaveManager.GetInt(PelsoLocalSaveKey.HomeVoicePriorityFlag, 0);

    /// <summary>
    /// Takes one flag at a time: TimeSpanNight is 128, its logarithm is 7, and 7 + 1 gives
    /// NightVoice. A combination such as 3 is not defined and throws.
    /// </summary>
    public static SituationType VoicePriorityType2SituationType(VoicePriorityType flag) =>
        Enum.IsDefined(flag) ? (SituationType)(int.Log2((int)flag) + 1) : throw new NotImplementedException($"{flag} stands for no situation");

    public static async Task<int> GetPresentBoxCount(CancellationToken cancellationToken) =>
        (await APIPresentBoxList.Request(cancellationToken)).PresentBoxInfoList.Count;

    /// <summary>After its turn such a line joins the random ones, for as long as its occasion lasts.</summary>
    public static bool IsAppendix(SituationType situation) => situation switch
    {
        SituationType.BirthdayVoicePlayer => HomeTopCommon.IsPlayerBirthday(),
        SituationType.BirthdayVoiceNonPlayer => HomeTopCommon.IsCharactorBirthday(),
        SituationType.NotificationVoice => HomeTopCommon.GetNonReadNotificationCount() >= ManyNotices,
        _ => false,
    };

    public async Task SetPrioritySituationType(CancellationToken cancellationToken)
    {
        // Must come first, or the flags read below could be those of an earlier day.
        BeginDay();
        List<SituationType> due = [], pool = [SituationType.BasicVoice, SituationType.MonthVoice];
        // The values come in ascending order, so due occasions line up with birthdays first and
        // notifications last, and HomeTopModelVoice queues them in that order.
        foreach (var flag in Enum.GetValues<VoicePriorityType>())
        {
            var situation = VoicePriorityType2SituationType(flag);
            if ((PlayedFlags & (int)flag) != 0)
            {
                if (IsAppendix(situation)) pool.Add(situation);
            }
            else if (await IsDue(situation, cancellationToken)) due.Add(situation);
        }
        // Only a candidate: HomeTopModelVoice.SetList takes it out again if no card line fits.
        if (HasCardSSR) pool.Add(SituationType.CardVoiceSSR);
        (PriorityList, NonPriorityList) = (due, pool);
    }

    /// <summary>Notes that the hero has spoken of it today.</summary>
    public void SetPriorityTypeFlag(SituationType situation)
    {
        // Random lines have no turn to note. This check must precede the range check, which would
        // throw for BasicVoice and MonthVoice.
        if (NonPriorityList.Contains(situation)) return;
        if (situation is < SituationType.BirthdayVoicePlayer or > SituationType.NotificationVoice)
            throw new NotImplementedException($"{situation} has no flag");
        // The occasion moves to the random pool, and IsUpdateList makes the next SetList gather
        // its lines there.
        if (IsAppendix(situation))
        {
            NonPriorityList.Add(situation);
            IsUpdateList = true;
        }
        PriorityList.Remove(situation);
        // The subtraction binds before the shift, and the shift before the or: EventVoice is 9, so
        // bit 1 << 8 = 256 is added.
        SaveFlags(PlayedFlags | 1 << (int)situation - 1);
    }

    /// <summary>
    /// Awaits the server only for the present box, and the caller asks only while that flag is
    /// unset. Birthdays and notifications fall through to IsAppendix.
    /// </summary>
    static async Task<bool> IsDue(SituationType situation, CancellationToken cancellationToken) => situation switch
    {
        SituationType.RitesVoice or SituationType.LoginVoice => true,
        SituationType.MorningVoice => IsMorning,
        SituationType.NoonVoice => IsNoon,
        SituationType.EveningVoice => IsEvening,
        SituationType.NightVoice => IsNight,
        SituationType.EventVoice => IsEventOpen,
        SituationType.PresentBoxVoice => await GetPresentBoxCount(cancellationToken) > 0,
        _ => IsAppendix(situation),
    };

    static void BeginDay()
    {
        var today = HomeTopCommon.LastRequestDate.Date;
        if (HomeTopModelAnnoucement.GetDate(PelsoLocalSaveKey.HomeVoicePriorityDate) == today) return;
        // Not saved by itself; SaveFlags below calls SaveBeside after both values are set.
        LocalSaveManager.SetString(PelsoLocalSaveKey.HomeVoicePriorityDate, HomeTopCommon.WriteDate(today));
        SaveFlags(0);
    }

    static void SaveFlags(int flags)
    {
        LocalSaveManager.SetInt(PelsoLocalSaveKey.HomeVoicePriorityFlag, flags);
        LocalSaveManager.SaveBeside();
    }
}
