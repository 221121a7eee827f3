/*
 * Lets the player rewrite the profile comment and hands the text back to the caller. Open wraps
 * the current comment in arguments, from which the facilitator builds the form model. The
 * presenter fills the input from that model and then writes whatever is typed back into it, so the
 * model is the one source for both the request and the dialog's result.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class EditCommentDialog() : DialogBase<EditCommentDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Profile/Prefab/PrefabParts/Dialog/Dialog_EditComment.prefab")
{
    public override string TitleText => StringCategory.UIPlayerProfile.Text("DialogTitle_EditComment");

    public static Task<DialogResult> Open(string comment, CancellationToken cancellationToken) =>
        Open<EditCommentDialog, DialogResult>(new DialogArgs(comment), cancellationToken);

    public sealed record DialogArgs(string Comment) : IDialogArgs;
    public sealed record DialogResult(string Comment, bool IsCancel) : IDialogResult;
}

public sealed class EditCommentDialogFacilitator() : FormFacilitatorBase<EditCommentDialog.DialogArgs, EditCommentDialogModelCommentData>("Btn_Change")
{
    protected override EditCommentDialogModelCommentData CreateForm() => new(Args.Comment);
    protected override PresenterBase CreatePresenter() => new EditCommentDialogPresenterMain(Roles);
    /// <summary>
    /// Button 0 counts as cancel, but the typed text is returned either way, so a caller must test
    /// IsCancel before using Comment.
    /// </summary>
    protected override IDialogResult Answer(int button) => new EditCommentDialog.DialogResult(Form.Comment, button == 0);
}

public sealed class EditCommentDialogModelCommentData(string before) : FormModel
{
    readonly string _beforeComment = before;

    public string Comment { get; private set; } = before;

    /// <summary>
    /// Blank text never counts as a change, and nothing is trimmed: starting from "Hi", both "Hi"
    /// and "  " give false, while "Hi " gives true.
    /// </summary>
    public override bool IsChanged => Comment != _beforeComment && !string.IsNullOrWhiteSpace(Comment);

    public void SetComment(string comment) => Comment = comment;

    public override Task Request(CancellationToken cancellationToken) => APIUserComment.Request(Comment, cancellationToken);
}

public sealed class EditCommentDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly EditCommentDialogModelCommentData _modelComment = roles.Model<EditCommentDialogModelCommentData>();
    readonly EditCommentDialogViewMain _mainView = roles.View<EditCommentDialogViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _mainView.TextComment.Value = _modelComment.Comment;
        Watch(_mainView.OnCommentChange, _modelComment.SetComment);
        return Task.CompletedTask;
    }
}

public sealed class EditCommentDialogViewMain : ViewBase
{
    [Field] InputField _textComment = null!;

    public InputField TextComment => _textComment;
    public Observable<string> OnCommentChange => _textComment.OnTyped();
}
