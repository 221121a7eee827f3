/*
 * Asks in two steps whether the player's data may be deleted, and reports only the answer; the
 * caller does the deleting. DialogMain waits for the first OK, has the presenter switch to the
 * second warning, and waits again. On that second page OK works only while the box is ticked. The
 * presenter's flag tells the two pages apart.
 */
namespace Pelso.Scene.Title;

/// <summary>Shows who would be forgotten on this device, and asks twice.</summary>
public sealed class DeleteUserDataDialog() : DialogBase<DeleteUserDataDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Title/Prefab/PrefabParts/Dialog/Dialog_DeleteUserData.prefab")
{
    public override string TitleText => StringCategory.UITitle.Text("DialogTitle_DeleteUserData");

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class DeleteUserDataDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// Kept because BeforeDialogIn and DialogMain both use it, so CreatePresenter has to run before
    /// them.
    /// </summary>
    DeleteUserDataDialogPresenter _presenter = null!;

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles);
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok];

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        _presenter.TaskCreate(dialogFrame.BotButtonSet!.BotButton2!);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var buttons = CurrentFrame.BotButtonSet!;
        if (await buttons.WhenButtonTap(cancellationToken) != 1) return new DeleteUserDataDialog.DialogResult(true);
        _presenter.ChangeDiscription();
        // Needed besides the handler of the box: if the box was not ticked, unticking it changes
        // nothing and may raise no event, and OK would stay enabled.
        buttons.BotButton2!.SetEnable(false);
        return new DeleteUserDataDialog.DialogResult(await buttons.WhenButtonTap(cancellationToken) == 0);
    }
}

public sealed class DeleteUserDataDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly DeleteUserDataDialogView _mainView = roles.View<DeleteUserDataDialogView>();

    /// <summary>The player reads the second warning.</summary>
    public bool IsChageDiscription { get; private set; }

    public void TaskCreate(IDialogBotButton ok)
    {
        // On the first page OK stays enabled whatever the box says; on the second it follows the
        // box, so ticking enables it and unticking disables it again.
        _mainView.OnChageCheckBox().ValueChanged += isOn => ok.SetEnable(!IsChageDiscription || isOn);
        var status = DomainModelManager.GetUserStatusModel();
        _mainView.SetUserData(status.UserName, status.UserRank.ToString(), status.DiamongFree.ToString(), status.DiamondPaid.ToString());
    }

    public void ChangeDiscription()
    {
        // Set before the view unticks the box, so that a change raised by that is judged by the
        // rule of the second page.
        IsChageDiscription = true;
        _mainView.ChangeDiscription();
    }
}

public sealed class DeleteUserDataDialogView : ViewBase
{
    [Field] SceneObject _discription01 = null!;
    [Field] SceneObject _discription02 = null!;
    [Field] OskorToggle _checkBox = null!;
    [Field] Text _userName = null!;
    [Field] Text _rank = null!;
    [Field] Text _diamondFree = null!;
    [Field] Text _diamondPaid = null!;

    /// <summary>
    /// Hands out the toggle itself; the presenter subscribes to its ValueChanged.
    /// </summary>
    public OskorToggle OnChageCheckBox() => _checkBox;

    public void SetUserData(string userName, string rank, string diamondFree, string diamondPaid) =>
        (_userName.Value, _rank.Value, _diamondFree.Value, _diamondPaid.Value) = (userName, rank, diamondFree, diamondPaid);

    public void ChangeDiscription()
    {
        _discription01.SetActive(false);
        _discription02.SetActive(true);
        _checkBox.IsOn = false;
    }
}
