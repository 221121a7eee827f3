/*
 * Hooks into Progress, so after a request that moved the player forward it goes through the voices
 * not yet owned and adds a row for each that has started and whose condition holds. No row is
 * taken away here, so a condition needs to hold only once, at such a moment.
 */
namespace Pelso.Server.Books;

/// <summary>A voice is the player's as soon as its condition holds, and stays.</summary>
sealed class Voices : IArea
{
    public void Add(Routes routes) => routes.Progress += static visit =>
    {
        var owned = visit.Rows<UVoice>();
        foreach (var voice in visit.Masters<MVoice>())
            if (!owned.Has(voice.VoiceId) && voice.StartDate <= visit.Now && IsEarned(visit, voice)) owned.Put(new UVoice { VoiceId = voice.VoiceId });
    };

    /// <summary>
    /// StartDate needs no further test, because Add has compared the date already. Birthdays are
    /// compared as month and day, 3 July being "0703". An unknown type earns nothing.
    /// </summary>
    static bool IsEarned(Visit visit, MVoice voice) => (CVoiceGetType)voice.VoiceGetType switch
    {
        CVoiceGetType.StartDate => true,
        CVoiceGetType.DearnessLvChara => visit.Rows<UDearnessLvChara>().Find(HeroOf(visit, voice).CharaGroupId)?.DearnessLv >= voice.VoiceGetOptionNum,
        CVoiceGetType.BirthDayChara => HeroOf(visit, voice).CharaBirthday == $"{visit.Now:MMdd}",
        CVoiceGetType.BirthDayUser => visit.Player.User.PlayerBirthday == $"{visit.Now:MMdd}",
        CVoiceGetType.ChaostoneRankChara => visit.Counts(Deed.Research).Any(runs => runs.Subject == voice.CharaId && runs.Level >= voice.VoiceGetOptionNum),
        CVoiceGetType.CardGet => visit.Rows<UCard>().Has(voice.VoiceGetOptionId),
        CVoiceGetType.EdEp => visit.Rows<UResearchEp>().Has(voice.VoiceGetOptionId),
        _ => false,
    };

    static MChara HeroOf(Visit visit, MVoice voice) => visit.Master<MChara>(voice.CharaId);
}
