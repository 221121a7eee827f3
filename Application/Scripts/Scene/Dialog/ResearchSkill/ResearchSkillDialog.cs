/*
 * Lists skills as panels, taken from a stone or from a ready list, depending on which Open was
 * called. The facilitator registers two models in its constructor and fills one with the skills in
 * CreatePresenter. The presenter's Start then reads them and has the other model create a panel
 * for each. The filling must come before Start, which would otherwise find no skills.
 */
namespace Pelso.Scene.Dialog.ResearchSkill;

/// <summary>The skills that a stone brings into a run, in words.</summary>
public sealed class ResearchSkillDialog() : DialogBase<ResearchSkillDialogFacilitatorMain>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/ChaostoneDetail/Dialog/Dialog_ResearchPartSkill.prefab")
{
    public override string TitleText => StringCategory.UICommon.Text("ResearchSkill");

    public static Task Open(ChaostoneModel stone, CancellationToken token) => DialogManager.Open<ResearchSkillDialog>(new DialogArgs(stone, []), token);

    /// <summary>
    /// For callers without a stone; entries may be null and are dropped when the model is read.
    /// </summary>
    public static Task Open(List<ResearchPartSkillModel?> skills, CancellationToken token) =>
        DialogManager.Open<ResearchSkillDialog>(new DialogArgs(null, skills), token);

    /// <param name="ResearchPartSkillModelList">counts where there is no stone</param>
    public sealed record DialogArgs(ChaostoneModel? ChaostoneModel, List<ResearchPartSkillModel?> ResearchPartSkillModelList) : IDialogArgs;
}

public sealed class ResearchSkillDialogFacilitatorMain : DialogFacilitatorBase<ResearchSkillDialog.DialogArgs>
{
    /// <summary>
    /// Kept in a field so that CreatePresenter can fill the same object that the presenter later
    /// finds through Roles.
    /// </summary>
    readonly ResearchSkillDialogModelChaostoneInfo _modelChaostoneInfo = new();

    /// <summary>
    /// Both models are added this early because the presenter looks one of them up while it is
    /// being constructed.
    /// </summary>
    public ResearchSkillDialogFacilitatorMain() => AddModels(new ResearchSkillDialogModelPrefab(), _modelChaostoneInfo);

    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter()
    {
        if (Args.ChaostoneModel is { } stone) _modelChaostoneInfo.SetChaostoneModel(stone);
        else _modelChaostoneInfo.SetResearchPartSkillModels(Args.ResearchPartSkillModelList);
        return new ResearchSkillDialogPresenterMain(Roles);
    }
}

public sealed class ResearchSkillDialogModelPrefab() : PanelModelBase<ResearchSkillPanel01View>(ResearchSkillPanelPrefabPath)
{
    const string ResearchSkillPanelPrefabPath = "Application/Resource/UI/Common/Prefab/SkillPanel/Panel01_ResearchSkill.prefab";

    public ResearchSkillPanel01View CreateResearchSkillPanel(Transform parent) => CreatePanel(parent);
}

public sealed class ResearchSkillDialogModelChaostoneInfo : ModelBase
{
    /// <summary>
    /// Starts empty, so that reading before a setter has run gives no skills instead of an
    /// exception. The setters replace the whole source, and nulls may still be in it.
    /// </summary>
    IEnumerable<ResearchPartSkillModel?> _researchPartSkillModels = [];

    public void SetChaostoneModel(ChaostoneModel stone) => _researchPartSkillModels = stone.GetAllResearchPartSkillModelCollection();

    public void SetResearchPartSkillModels(List<ResearchPartSkillModel?> skills) => _researchPartSkillModels = skills;

    /// <summary>Empty slots are left out.</summary>
    public List<ResearchPartSkillModel> GetResearchPartSkillModelCollection() => [.. _researchPartSkillModels.OfType<ResearchPartSkillModel>()];
}

public sealed class ResearchSkillDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly ResearchSkillDialogModelPrefab _modelPrefab = roles.Model<ResearchSkillDialogModelPrefab>();
    readonly ResearchSkillDialogViewMain _viewMain = roles.View<ResearchSkillDialogViewMain>();

    public override Task Start(CancellationToken cancellationToken)
    {
        var skills = Roles.Model<ResearchSkillDialogModelChaostoneInfo>().GetResearchPartSkillModelCollection();
        // The nulls are gone before the count: two empty slots give 0 and show the text, while one
        // skill beside an empty slot gives 1 and a single panel.
        _viewMain.SetActiveNoneText(skills.Count == 0);
        // The panels are created one after another in the order of the skills, while their filling
        // may overlap. Start is done when the last one is filled, or at once if there are no
        // skills.
        return Task.WhenAll(skills.ConvertAll(skill => _modelPrefab.CreateResearchSkillPanel(_viewMain.ContentParent).SetResearchPartSkillData(skill, Token)));
    }
}

/// <summary>
/// ContentParent and SetActiveNoneText, which the presenter uses, come from the base class.
/// </summary>
public sealed class ResearchSkillDialogViewMain : PanelListViewBase;
