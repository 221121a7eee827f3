/*
 * Fills one row of the voice list. SetUpPanel stores the voice and binds the tap: an owned voice
 * goes to the caller's action, a locked one opens a text built from the way it is earned.
 * ShowPlayMark compares with the stored voice, so it has to come after SetUpPanel.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>A voice of the hero: it is played, or tells how it is earned.</summary>
public sealed class DearnessDataBaseVoiceItem : LockedRow
{
    [Field] SceneObject _iconPlay = null!;

    VoiceModel _voiceModel = null!;

    public void SetUpPanel(VoiceModel voice, CharaModel hero, Action<VoiceModel> buttonAction, CancellationToken token)
    {
        _voiceModel = voice;
        Show(voice.HasVoice ? voice.Name : "？？？", !voice.HasVoice, voice.HasVoice);
        if (voice.HasVoice) OnClick.Bind(() => buttonAction(voice), token, DialogButtonSEType.None);
        else OnClick.Bind(() => OpneDialog(hero), token);
    }

    public void ShowPlayMark(VoiceModel? played) => _iconPlay.SetActive(played == _voiceModel);

    /// <summary>
    /// Without a profile row for the hero's group, the general word stands in for the date.
    /// </summary>
    static string BirthdayOf(CharaModel hero) => ServerDataManager.GetAllDDearnessProfileList().Find(row => row.CharaId == hero.CharaGroupId) is { } profile
        ? StringManager.GetString(profile.BirthdayStringId) + " 0:00"
        : "誕生日";

    /// <summary>
    /// The birthday is four digits, month then day: "0704" becomes 704, and 704 / 100 and 704 % 100
    /// give 7月4日. Any other length, or text that is no number, gives the general phrase.
    /// </summary>
    static string BirthdayOfPlayer() => DomainModelManager.GetUserStatusModel().PlayerBirthday is { Length: 4 } day && int.TryParse(day, out var number)
        ? $"{number / 100}月{number % 100}日"
        : "あなたの誕生日";

    /// <summary>
    /// VoiceGetOptionNum is a level or a rank, depending on the type; a card is found by
    /// VoiceGetOptionId instead. Other types give an empty text.
    /// </summary>
    Task OpneDialog(CharaModel hero) => TellCondition(_voiceModel.VoiceGetType switch
    {
        CVoiceGetType.DearnessLvChara => string.Format(NormalDialog.Body(41), hero.CharaName, _voiceModel.VoiceGetOptionNum),
        CVoiceGetType.BirthDayChara => string.Format(NormalDialog.Body(177), BirthdayOf(hero)),
        CVoiceGetType.BirthDayUser => string.Format(NormalDialog.Body(177), BirthdayOfPlayer()),
        CVoiceGetType.ChaostoneRankChara => string.Format(NormalDialog.Body(178), hero.CharaName, (CChaostoneRank)_voiceModel.VoiceGetOptionNum),
        CVoiceGetType.CardGet => string.Format(NormalDialog.Body(179), DomainModelManager.GetCardModel(_voiceModel.VoiceGetOptionId)!.CardName, hero.CharaName),
        _ => "",
    });
}
