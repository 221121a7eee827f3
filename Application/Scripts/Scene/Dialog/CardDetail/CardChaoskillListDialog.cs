/*
 * Lists the chaos skills it is handed, one row for each, at the level each carries. The
 * facilitator registers the model and creates the presenter, whose Start builds the rows in the
 * view's content parent and shows a text when there are none.
 */
namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>The chaos skills that one episode can give.</summary>
public sealed class CardChaoskillListDialog() : DialogBase<CardChaoskillListDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_Chaoskill.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("DialogTitle_Chaoskill");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<CardChaoskillListDialog>(args, token);

    public sealed class DialogArgs : IDialogArgs
    {
        public required List<IChaoskillWithLevel> ChaoskillWithLevels { get; init; }
    }
}

public sealed class CardChaoskillListDialogFacilitator : DialogFacilitatorBase<CardChaoskillListDialog.DialogArgs>
{
    public CardChaoskillListDialogFacilitator() => AddModels(new CardChaoskillListDialogModel());

    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter() => new CardChaoskillListDialogPresenter(Roles, Args);
}

public sealed class CardChaoskillListDialogModel() : PanelModelBase<ChaoskillPanel01View>(ChaoskillPanelPrefabPath)
{
    const string ChaoskillPanelPrefabPath = "Application/Resource/UI/Common/Prefab/SkillPanel/Panel01_Chaoskill.prefab";

    /// <summary>
    /// Creates a chaos skill row, whatever its name suggests; the prefab path given to the base
    /// class decides the kind.
    /// </summary>
    public ChaoskillPanel01View CreateSupportEffect(Transform parent) => CreatePanel(parent);
}

public sealed class CardChaoskillListDialogPresenter(Roles roles, CardChaoskillListDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly CardChaoskillListDialogMainView _view = roles.View<CardChaoskillListDialogMainView>();
    readonly CardChaoskillListDialogModel _model = roles.Model<CardChaoskillListDialogModel>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // An empty list is valid input: the text appears and the WhenAll below completes at once.
        _view.SetActiveNoneText(args.ChaoskillWithLevels.Count == 0);
        // ConvertAll creates the rows one after another in list order, and only their filling may
        // overlap. Start therefore completes when the last row is filled, and fails if one of them
        // fails.
        return Task.WhenAll(args.ChaoskillWithLevels.ConvertAll(skill => _model.CreateSupportEffect(_view.ContentParent)
            .SetChaoskillData(skill.ChaoskillModel.GetChaoskillInfoWithLevel(skill.ChaoskillLv), Token)));
    }
}

public sealed class CardChaoskillListDialogMainView : PanelListViewBase;
