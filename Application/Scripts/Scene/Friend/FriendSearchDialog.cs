/*
 * Lets the player type another player's id and returns it, while showing the own id for copying.
 * The facilitator creates the presenter and gives it the search button, which the presenter
 * enables only while the typed text reads as an id. When a button closes the dialog, the
 * facilitator builds the result from that button and the id the presenter last read.
 */
namespace Pelso.Scene;

/// <summary>Asks for another player's id, and shows the own.</summary>
public sealed class FriendSearchDialog() : DialogBase<FriendSearchDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Friend/Prefab/PrefabParts/Dialog/Dialog_IDSearch.prefab")
{
    public override string TitleText => StringCategory.UIFriend.Text("IDSearch");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<FriendSearchDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel, long SearchId) : IDialogResult;
}

public sealed class FriendSearchDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// Kept because Answer reads the id from it, so CreatePresenter must have run by then.
    /// </summary>
    FriendSearchDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UICommon.Text("Btn_Search"))];
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, CurrentFrame.BotButtonSet!.BotButton2!);
    /// <summary>
    /// Button 0 is Cancel, the first in Buttons. The id is filled in even then, so callers must
    /// check IsCancel first.
    /// </summary>
    protected override IDialogResult Answer(int button) => new FriendSearchDialog.DialogResult(button == 0, _presenter.SearchUserId);
}

public sealed class FriendSearchDialogPresenter(Roles roles, IDialogBotButton searchButton) : PresenterBase(roles)
{
    readonly FriendSearchDialogView _view = roles.View<FriendSearchDialogView>();

    /// <summary>
    /// Stays 0 until some typed text has been read as an id.
    /// </summary>
    public long SearchUserId { get; private set; }

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.Initialize();
        searchButton.SetEnable(false);
        Bind(_view.OnClickCopyButton, () => OwnId.Copy(Token));
        Watch(_view.OnTyped.Select(OwnId.Read), id =>
        {
            searchButton.SetEnable(id != null);
            // Unreadable text keeps the last id: after 123 is read and then spoilt, this is still
            // 123 but the button is disabled.
            SearchUserId = id ?? SearchUserId;
        });
        // Rewrites the field in grouped form when editing ends, and leaves text that is no id as
        // typed.
        Watch(_view.OnTextEditEnd.Where(static text => OwnId.Read(text) != null), _ => _view.SetEditUserID(SearchUserId));
        return Task.CompletedTask;
    }
}

public sealed class FriendSearchDialogView : ViewBase
{
    [Field] Text _userId = null!;
    [Field] OskorButton _userIdCopyButton = null!;
    [Field] InputField _searchIdInput = null!;

    public Observable<string> OnTyped => _searchIdInput.OnTyped();
    public Observable<string> OnTextEditEnd => _searchIdInput.OnEditEnd();
    public Observable<Unit> OnClickCopyButton => _userIdCopyButton.OnClickAsObservable();

    public void Initialize() => _userId.Value = OwnId.Grouped(OwnId.Value);
    public void SetEditUserID(long id) => _searchIdInput.Value = OwnId.Grouped(id);
}
