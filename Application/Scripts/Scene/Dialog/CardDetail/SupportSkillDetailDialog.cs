/*
 * Shows a single panel in a dialog with one button. Open passes the arguments to DialogManager,
 * the facilitator registers the prefab model and builds the presenter, and the presenter's Start
 * creates the panel under the view's content and fills it. The data is ready in the arguments, so
 * Start has nothing to wait for.
 */
namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>One support effect, or the bond that a card starts with, in words.</summary>
public sealed class SupportSkillDetailDialog() : DialogBase<SupportSkillDetailDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_SupportEffect.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Tab_SupportEffect");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<SupportSkillDetailDialog>(args, token);

    /// <summary>
    /// At least one of the two has to be set. The effect wins when both are, and the bond is read,
    /// without a null check, only when the effect is null.
    /// </summary>
    public sealed record DialogArgs(ISupportEffectInfoWithCardModel? InfoWithCardModel, IBondStartDashInfo? BondStartDashInfo) : IDialogArgs;
}

public sealed class SupportSkillDetailDialogFacilitator : DialogFacilitatorBase<SupportSkillDetailDialog.DialogArgs>
{
    /// <summary>
    /// The presenter looks this model up in Roles when it starts, so it is added here, before any
    /// presenter is created.
    /// </summary>
    public SupportSkillDetailDialogFacilitator() => AddModels(new SupportSkillDetailDialogPrefab());

    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter() => new SupportSkillDetailDialogPresenter(Roles, Args);
}

/// <summary>
/// Adds nothing to its base, which is abstract; it is the concrete type by which Roles finds the
/// model.
/// </summary>
public sealed class SupportSkillDetailDialogPrefab : SupportEffectPanelModelBase;

public sealed class SupportSkillDetailDialogPresenter(Roles roles, SupportSkillDetailDialog.DialogArgs args) : PresenterBase(roles)
{
    public override Task Start(CancellationToken cancellationToken)
    {
        var panel = Roles.Model<SupportSkillDetailDialogPrefab>().CreateSupportEffectPanel01View(Roles.View<SupportSkillDetailDialogView>().PanelContent);
        if (args.InfoWithCardModel is { } effect) panel.SetSupportEffect(effect);
        else panel.SetInitialBond(args.BondStartDashInfo!);
        return Task.CompletedTask;
    }
}

public sealed class SupportSkillDetailDialogView : ViewBase
{
    [Field] Transform _content = null!;

    public Transform PanelContent => _content;
}
