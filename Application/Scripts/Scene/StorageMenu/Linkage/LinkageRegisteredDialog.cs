/*
 * Tells the player that the link has been made, with a single button to close. The facilitator
 * adds the user data in its constructor, and the presenter passes it to its base with the view and
 * the key of the text.
 */
using Pelso.Scene.Title;

namespace Pelso.Scene.StorageMenu;

/// <summary>Tells that the link is made.</summary>
public sealed class LinkageRegisteredDialog() : DialogBase<LinkageRegisteredDialogFacilitator>(DialogSize.DialogS, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Circumstances.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_TransferComplete");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<LinkageRegisteredDialog, DialogResult>(null, cancellationToken);

    /// <summary>
    /// Empty, since one button leaves nothing to choose. The caller only learns that the dialog has
    /// closed.
    /// </summary>
    public sealed record DialogResult : IDialogResult;
}

public sealed class LinkageRegisteredDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// The model has to be added before the presenter is made, because the presenter asks roles for
    /// it by type.
    /// </summary>
    public LinkageRegisteredDialogFacilitator() => AddModels(new LinkageRegisteredDialogModelUserData());

    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new LinkageRegisteredDialogPresenterMain(Roles);
    protected override IDialogResult Answer(int button) => new LinkageRegisteredDialog.DialogResult();
}

public sealed class LinkageRegisteredDialogModelUserData : LinkageUserData;

public sealed class LinkageRegisteredDialogPresenterMain(Roles roles)
    : TransferCircumstancesPresenter(roles, roles.View<LinkageRegisteredDialogViewBody>(), roles.Model<LinkageRegisteredDialogModelUserData>(),
        "TransferComplete_01");

public sealed class LinkageRegisteredDialogViewBody : TransferCompleteDialogViewBody;
