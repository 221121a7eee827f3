/*
 * Shows the chaos skills of a run in a dialog that can only be closed. The facilitator hands the
 * copied list straight to the view, where each panel fills itself under the given token. The
 * creation step ends when all panels are done.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Research.Dialog.BattleSkillList;

/// <summary>The chaos skills that the run has brought so far.</summary>
public sealed class BattleSkillListDialog() : DialogBase<BattleSkillListDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    ResearchDefinition.DialogPath("ChaoskillList"))
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_ChaoskillList");

    public static Task Open(DialogArgs args, CancellationToken token) => Open<BattleSkillListDialog, IDialogResult>(args, token);

    public sealed class DialogArgs(ResearchModel run) : IDialogArgs
    {
        /// <summary>
        /// A copy, so the open list keeps its length when the run gains a skill.
        /// </summary>
        public List<ResearchChaoskillModel> BattleSkillModels { get; } = [.. run.ResearchChaoskillModelCollection!];
    }
}

public sealed class BattleSkillListDialogFacilitator : ClosingDialogFacilitator<BattleSkillListDialog.DialogArgs, BattleSkillListDialogView>
{
    protected override Task TaskCreate(CancellationToken unload) => View.Initialize(Args.BattleSkillModels, unload);
}

public sealed class BattleSkillListDialogView : ViewBase
{
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] SceneObject _objectPanel = null!;
    [Field] Template _chaoskillPanel = null!;

    public Task Initialize(List<ResearchChaoskillModel> skills, CancellationToken token)
    {
        _objectPanel.SetActive(skills.Count == 0);
        // ConvertAll creates the panels in list order before any is awaited, so their order does
        // not depend on which finishes first. An empty list completes at once.
        return Task.WhenAll(skills.ConvertAll(skill =>
            _chaoskillPanel.Create(_scrollRect.Content!).GetComponent<ChaoskillPanel01View>()!.SetChaoskillData(skill.GetChaoskillInfoWithLevel(), token)));
    }
}
