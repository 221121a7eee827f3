/*
 * Collects the parts that the concrete card detail views have in common and hands them out for
 * reading. It keeps no state of its own beyond the references and makes no decisions: callers fill
 * the left and right halves through their own Initialize methods and subscribe to the click
 * streams.
 */
namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>What the details of every card have, whoever's it is.</summary>
public abstract class CardDetailMainViewBase : ViewBase
{
    [Field] CardDetailDialogLeftMainView _leftMainView = null!;
    [Field] CardDetailDialogRightMainView _rightMainView = null!;
    [Field] MovingPicture _movingPicture = null!;
    [Field] DialogBotButton _closeButton = null!;
    /// <summary>
    /// The two enlarge buttons are reachable only through their click streams, so their look cannot
    /// be changed from outside this class.
    /// </summary>
    [Field] OskorButton _enlargeCardButton = null!, _enlargeChaostoneButton = null!, _imageChangeButton = null!, _animationChangeButton = null!;
    [Field] Transform _popupSkillLink = null!;

    public CardDetailDialogLeftMainView LeftMainView => _leftMainView;
    public CardDetailDialogRightMainView RightMainView => _rightMainView;
    public MovingPicture MovingPicture => _movingPicture;
    public DialogBotButton CloseButton => _closeButton;
    /// <summary>
    /// Exposed beside its click stream below, so that callers can also change the button's state,
    /// for example hide it.
    /// </summary>
    public OskorButton ImageChangeButton => _imageChangeButton;
    public OskorButton AnimationChangeButton => _animationChangeButton;
    public Transform PopupSkillLink => _popupSkillLink;
    public Observable<Unit> OnClickEnlargeCardButton => _enlargeCardButton.OnClickAsObservable();
    public Observable<Unit> OnClickEnlargeChaostoneButton => _enlargeChaostoneButton.OnClickAsObservable();
    public Observable<Unit> OnClickImageChangeButton => _imageChangeButton.OnClickAsObservable();
}
