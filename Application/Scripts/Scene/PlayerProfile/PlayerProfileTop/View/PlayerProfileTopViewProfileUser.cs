using OskorUI.ColorManagement;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class PlayerProfileTopViewProfileUser : PlayerProfileTopViewProfileBase
{
    [Field] Text _textHeroName = null!;
    [Field] Text _textFirstPerson = null!;
    [Field] Text _textBirthday = null!;
    [Field] SceneObject _details = null!;
    [Field] SceneObject _textHidden = null!;
    [Field] Text _textUserId = null!;
    [Field] OskorColorSetController _colorSetControllerDisplay = null!;
    [Field] OskorButton _buttonEditBirthday = null!;
    [Field] OskorButton _buttonEditProfile = null!;
    [Field] OskorButton _buttonEditComment = null!;
    [Field] OskorButton _buttonDisplay = null!;
    [Field] OskorButton _buttonHonor = null!;
    [Field] OskorButton _buttonCopy = null!;
    [Field] OskorButton _buttonActivity = null!;
    [Field] OskorButton _buttonChangeCard = null!;
    [Field] OskorButton _buttonChangeChaostone = null!;
    [Field] OskorButton _buttonChangeIllust = null!;

    public Observable<Unit> OnClickButtonEditBirthday => _buttonEditBirthday.OnClickAsObservable();
    public Observable<Unit> OnClickButtonEditProfile => _buttonEditProfile.OnClickAsObservable();
    public Observable<Unit> OnClickButtonEditComment => _buttonEditComment.OnClickAsObservable();
    public Observable<Unit> OnClickButtonDisplay => _buttonDisplay.OnClickAsObservable();
    public Observable<Unit> OnClickButtonHonor => _buttonHonor.OnClickAsObservable();
    public Observable<Unit> OnClickButtonCopy => _buttonCopy.OnClickAsObservable();
    public Observable<Unit> OnClickButtonActivity => _buttonActivity.OnClickAsObservable();
    public Observable<Unit> OnClickButtonChangeCard => _buttonChangeCard.OnClickAsObservable();
    public Observable<Unit> OnClickButtonChangeChaostone => _buttonChangeChaostone.OnClickAsObservable();
    public Observable<Unit> OnClickButtonChangeIllust => _buttonChangeIllust.OnClickAsObservable();

    public void SetTextUser(UserStatusModel user)
    {
        SpriteNumRank.SetValue(user.UserRank);
        TextUserName.Value = user.UserName;
        TextComment.Value = user.ProfileComment;
        _textHeroName.Value = user.PlayerName;
        _textFirstPerson.Value = user.FirstPersonType == CFirstPersonType.Watashi ? "私" : "僕";
        _textUserId.Value = OwnId.Grouped(user.OpenId);
        var isTold = !string.IsNullOrWhiteSpace(user.PlayerBirthday);
        _textBirthday.Value = isTold ? user.PlayerBirthday!.Insert(2, "/") : "";
        _buttonEditBirthday.Object.SetActive(!isTold);
    }

    public void SetHidden(bool isHidden)
    {
        _details.SetActive(!isHidden);
        _textHidden.SetActive(isHidden);
        _colorSetControllerDisplay.applyingColorSetIndex = isHidden ? 0 : 1;
    }
}
