/*
 * Copies a hero's sprites and texts into the controls of the page and offers the two page buttons
 * as observables. SetProfileInfo writes every picture and text anew, so nothing of the previous
 * hero remains. The model must have loaded the sprites by then, since the info only passes on what
 * its handlers hold.
 */
namespace Pelso.Scene.Title.TitleDownload;

/// <summary>One hero's page.</summary>
public sealed class TitleDownloadViewMain : ViewBase
{
    [Field] OskorImage _classLogo = null!;
    [Field] OskorImage _torixIcon = null!;
    [Field] OskorImage _bgImg = null!;
    [Field] Text _torixName = null!;
    [Field] Text _charaProfile = null!;
    [Field] Text _bloodType = null!;
    [Field] Text _height = null!;
    [Field] Text _age = null!;
    [Field] Text _deathblow = null!;
    [Field] Text _voiceActor = null!;
    [Field] Text _voiceText1 = null!;
    [Field] Text _voiceText2 = null!;
    [Field] Text _charaName = null!;
    [Field] OskorButton _prevButton = null!;
    [Field] OskorButton _nextButton = null!;

    public Observable<Unit> OnClickPrevButton => _prevButton.OnClickAsObservable();
    public Observable<Unit> OnClickNextButton => _nextButton.OnClickAsObservable();

    public void SetProfileInfo(TitleDownloadModelProfile.ProfileInfo info)
    {
        _classLogo.Sprite = info.ClassLogo;
        _torixIcon.Sprite = info.TorixIcon;
        _bgImg.Sprite = info.BgImg;
        _torixName.Value = info.TorixName;
        _charaProfile.Value = info.CharaProfile;
        _bloodType.Value = info.BloodType;
        _height.Value = Format("Num_Height", info.Height);
        _age.Value = Format("Num_Age", info.Age);
        _deathblow.Value = info.Deathblow;
        _voiceActor.Value = Format("CharacterVoice", info.VoiceActor);
        Say(_voiceText1, info.VoiceText1);
        Say(_voiceText2, info.VoiceText2);
        _charaName.Value = info.CharaName;
    }

    static void Say(Text place, string text)
    {
        place.Value = text;
        // Hides the object of an empty line and shows it again for a filled one, because the same
        // object serves the next hero, who may have two lines where this one has one.
        place.Object.SetActive(text.Length > 0);
    }

    /// <summary>
    /// The text behind the key is a format pattern that receives the value as {0}.
    /// </summary>
    static string Format(string key, string value) => string.Format(StringCategory.UITitle.Text(key), value);
}
