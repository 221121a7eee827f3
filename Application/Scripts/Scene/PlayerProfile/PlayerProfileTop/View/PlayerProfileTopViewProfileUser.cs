/*
 * Adds to the shared card what belongs to the player's own: further texts, the user id and the
 * buttons that edit, copy or change things. The view decides nothing itself. Each button is handed
 * out as a stream of clicks, and whoever subscribes carries out the action.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class PlayerProfileTopViewProfileUser : PlayerProfileTopViewProfileBase
{
    [Field] TextObject _textHeroName = null!;
    [Field] TextObject _textFirstPerson = null!;
    [Field] TextObject _textBirthday = null!;
    [Field] CommonUISptiteNum01LongView _textUserId = null!;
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

    public TextObject TextPlayerName => _textHeroName;
    public TextObject TextFirstPerson => _textFirstPerson;
    public TextObject TextBirthday => _textBirthday;
    public CommonUISptiteNum01LongView SpriteNumUserId => _textUserId;
    /// <summary>
    /// Handed out as a button besides its click stream below, so that a caller can reach the button
    /// itself and not only listen to it.
    /// </summary>
    public OskorButton ButtonEditBirthday => _buttonEditBirthday;
    public OskorColorSetController ColorSetControllerDisplay => _colorSetControllerDisplay;

    /// <summary>
    /// Nothing in this class ends a subscription to these streams. The subscriber has to tie it to
    /// a lifetime of its own, as ResearchCommon does with RegisterTo.
    /// </summary>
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
}
