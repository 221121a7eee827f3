/*
 * Keeps the key strings under which the client stores its local settings and progress, and lists
 * them together in AllKeys. Code names a key by its field, while the save file knows only the
 * string, so a field may be renamed freely but a changed string no longer finds the value saved
 * under it. A new key needs a field and an entry in AllKeys, and a string that no other key uses.
 */
namespace Pelso.Definitions;

// Players' save files hold these very strings, misspellings included.
public static class PelsoLocalSaveKey
{
    /// <summary>
    /// These are static readonly and not const, so other assemblies read them at run time; they
    /// cannot serve as case labels or attribute arguments.
    /// </summary>
    public static readonly string RevisionLow = "RevisionLow";
    public static readonly string RevisionBasic = "RevisionBasic";
    public static readonly string RevisionEvent = "RevisionEvent";
    public static readonly string RevisionManifest = "RevisionManifest";
    public static readonly string UUID = "UUID";
    public static readonly string UserId = "UserId";
    public static readonly string OpenId = "OpenId";

    /// <summary>
    /// Field and string differ in more than spelling: the field ends in SelectedIndex, the string
    /// in SelectDeck. Search saved data for the string, not for the field's name.
    /// </summary>
    public static readonly string ResearckDeckEditSelectedIndex = "ResearchDeckEditSelectDeck";
    /// <summary>
    /// Here the string does carry the field's misspelling, unlike the key above, so the two cannot
    /// be corrected by one common rule.
    /// </summary>
    public static readonly string ResearckDeckSelectedArea = "ResearckDeckSelectedArea";
    public static readonly string BattleDeckSelectedNo = "BattleDeckSelectedNo";

    public static readonly string ResearchSettingAutoProbability = "ResearchSettingAutoProbability";
    public static readonly string ResearchSettingAutoAdvChoice = "ResearchSettingAutoAdvChoice";
    public static readonly string ResearchSettingSkipEp = "ResearchSettingSkipEp";
    public static readonly string ResearchSettingSkipReadType = "ResearchSettingSkipReadType";
    public static readonly string ResearchSettingSkipChoiceType = "ResearchSettingSkipChoiceType";
    public static readonly string ResearchActiveAuto = "ResearchActiveAuto";
    public static readonly string ResearchActiveSkip = "ResearchActiveSkip";

    public static readonly string ListCard01DialogTypeAll = "ListCard01DialogTypeAll";
    public static readonly string ListCard01DialogTypeCharacter = "ListCard01DialogTypeCharacter";
    public static readonly string ChaostoneDialogList = "ChaostoneDialogList";

    public static readonly string OptionSoundBgm = "OptionSoundBgm";
    /// <summary>
    /// The string ends in UnMute although the field ends in Mute, and the voice and sound effect
    /// keys below do the same. Take the meaning of a stored value from the code that writes it, not
    /// from either name.
    /// </summary>
    public static readonly string OptionSoundBgmMute = "OptionSoundBgmUnMute";
    public static readonly string OptionSoundVoice = "OptionSoundVoice";
    public static readonly string OptionSoundVoiceMute = "OptionSoundVoiceUnMute";
    public static readonly string OptionSoundSe = "OptionSoundSe";
    public static readonly string OptionSoundSeMute = "OptionSoundSeUnMute";
    public static readonly string OptionTextSpeed = "OptionTextSpeed";
    public static readonly string OptionAutoTextSpeed = "OptionAutoTextSpeed";
    public static readonly string OptionDialogRest = "OptionDialogRest";
    public static readonly string OptionDialogConvert = "OptionDialogConvert";
    public static readonly string OptionDialogHighRankConvert = "OptionDialogHighRankConvert";
    public static readonly string OptionNotificationRP = "OptionNotificationRP";
    public static readonly string OptionNotificationBP = "OptionNotificationBP";
    public static readonly string OptionNotificationOther = "OptionNotificationOther";
    public static readonly string OptionPower = "OptionPower";
    public static readonly string OptionAutoDeleteCache = "OptionAutoDeleteCache";
    public static readonly string OptionViceDownloadCheck = "OptionViceDownloadCheck";

    /// <summary>
    /// Three numbered slots, each a key of its own; a fourth would need its own field and its own
    /// entry in the list.
    /// </summary>
    public static readonly string SoundManagerCriOutPutPath1 = "SoundManagerCriOutPutPath1";
    public static readonly string SoundManagerCriOutPutPath2 = "SoundManagerCriOutPutPath2";
    public static readonly string SoundManagerCriOutPutPath3 = "SoundManagerCriOutPutPath3";

    public static readonly string LocalPushEnableRpRequest = "LocalPushEnableRpRequest";
    public static readonly string HomeVoicePriorityDate = "HomeVoicePriorityDate";
    public static readonly string HomeVoicePriorityFlag = "HomeVoicePriorityFlag";

    public static readonly string ReadAnnouncementList = "ReadAnnouncementList";
    public static readonly string HideAnnouncementCarouselList = "HideAnnouncementCarouselList";
    public static readonly string HideAnnouncementMultiCarouselList = "HideAnnouncementMultiCarouselList";
    public static readonly string ReadAnnouncementCarouselList = "ReadAnnouncementCarouselList";
    /// <summary>
    /// List and date are separate entries, so code that resets one has to deal with the other
    /// itself. The multi carousel has its own pair.
    /// </summary>
    public static readonly string ReadAnnouncementCarouselDate = "ReadAnnouncementCarouselDate";
    public static readonly string ReadAnnouncementMultiCarouselList = "ReadAnnouncementMultiCarouselList";
    public static readonly string ReadAnnouncementMultiCarouselDate = "ReadAnnouncementMultiCarouselDate";
    public static readonly string AnnouncementDialogDate = "AnnouncementDialogDate";

    public static readonly string EventTopCarousel = "EventTopCarousel";

    /// <summary>
    /// Static initialisers run in textual order, so this list has to stay below the key fields:
    /// placed above them, it would be filled with nulls. Each key field declared above occurs here
    /// once. The order differs a little from the declarations, for instance ListCard01DialogTypeAll
    /// comes before ResearchActiveAuto, so do not rely on matching positions.
    /// </summary>
    public static readonly IReadOnlyList<string> AllKeys =
    [
        RevisionLow, RevisionBasic, RevisionEvent, RevisionManifest, UUID, UserId, OpenId,
        ResearckDeckEditSelectedIndex, ResearckDeckSelectedArea, BattleDeckSelectedNo, ResearchSettingAutoProbability,
        ResearchSettingAutoAdvChoice, ResearchSettingSkipEp, ResearchSettingSkipReadType,
        ResearchSettingSkipChoiceType, ListCard01DialogTypeAll, ListCard01DialogTypeCharacter, ChaostoneDialogList,
        ResearchActiveAuto, ResearchActiveSkip, OptionSoundBgm, OptionSoundBgmMute, OptionSoundVoice,
        OptionSoundVoiceMute, OptionSoundSe, OptionSoundSeMute, OptionTextSpeed, OptionAutoTextSpeed,
        OptionDialogRest, OptionDialogConvert, OptionDialogHighRankConvert, OptionNotificationRP,
        OptionNotificationBP, OptionNotificationOther, OptionPower, OptionAutoDeleteCache, OptionViceDownloadCheck,
        SoundManagerCriOutPutPath1, SoundManagerCriOutPutPath2, SoundManagerCriOutPutPath3, LocalPushEnableRpRequest,
        HomeVoicePriorityDate, HomeVoicePriorityFlag, ReadAnnouncementList, HideAnnouncementCarouselList,
        HideAnnouncementMultiCarouselList, ReadAnnouncementCarouselList, ReadAnnouncementCarouselDate,
        ReadAnnouncementMultiCarouselDate, ReadAnnouncementMultiCarouselList, AnnouncementDialogDate,
        EventTopCarousel,
    ];
}
