namespace Pelso.Scene.Dialog.ResearchSkill;

/// <summary>The skills that a stone brings into a run, in words.</summary>
public sealed class ResearchSkillDialog() : DialogBase<ResearchSkillDialogFacilitatorMain>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/ChaostoneDetail/Dialog/Dialog_ResearchPartSkill.prefab")
{
    public override string TitleText => StringCategory.UICommon.Text("ResearchSkill");

    public static Task Open(ChaostoneModel chaostoneModel, CancellationToken token) => Open(chaostoneModel.GetAllResearchPartSkillModelCollection(), token);

    /// <summary>Empty slots are left out.</summary>
    public static Task Open(IEnumerable<ResearchPartSkillModel?> skills, CancellationToken token) =>
        DialogManager.Open<ResearchSkillDialog>(new DialogArgs([.. skills.OfType<ResearchPartSkillModel>()]), token);

    public sealed record DialogArgs(List<ResearchPartSkillModel> ResearchPartSkillModelList) : IDialogArgs;
}

public sealed class ResearchSkillDialogFacilitatorMain : PanelListFacilitatorBase<ResearchSkillDialog.DialogArgs>
{
    protected override Task Fill(PanelListView view, CancellationToken token) =>
        Task.WhenAll(Args.ResearchPartSkillModelList.ConvertAll(skill => view.Add<ResearchSkillPanel01View>().SetResearchPartSkillData(skill, token)));
}
