namespace Pelso.Scene.Home.HomeTop;

public static class HomeTopDefinitions
{
    public enum SituationType
    {
        BirthdayVoicePlayer = 1, BirthdayVoiceNonPlayer, RitesVoice, LoginVoice, MorningVoice, NoonVoice, EveningVoice, NightVoice,
        EventVoice, PresentBoxVoice, NotificationVoice, CardVoiceSSR, BasicVoice, MonthVoice, LeaveVoice,
    }

    /// <summary>The times of day for which a room has pictures, a bit each.</summary>
    public enum BgType { None = 0, EveningDay = 3, NightDay = 5, NightEvening = 6, NightEveningDay = 7 }

    /// <summary>Each part of the day lasts until the next begins; the night has the rest.</summary>
    public static readonly TimeSpan MorningBegins = new(5, 1, 0), NoonBegins = new(11, 1, 0), EveningBegins = new(17, 1, 0), NightBegins = new(19, 1, 0);
}
