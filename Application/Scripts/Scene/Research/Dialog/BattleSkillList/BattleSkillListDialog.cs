/*
 * Shows the chaos skills of a run in a dialog with a close button. Open takes arguments that hold
 * a copy of the skill list, and the facilitator builds the model and presenter around them. The
 * presenter has the model register the pictures of each skill, awaits their loading, and only then
 * lets the view create the panels, which take their pictures from the loaded set.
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
        /// Copied when the arguments are built, so skills that the run gains later do not alter the
        /// list. The run's collection must not be null by then.
        /// </summary>
        public List<ResearchChaoskillModel> BattleSkillModels { get; } = [.. run.ResearchChaoskillModelCollection!];
    }
}

public sealed class BattleSkillListDialogFacilitator : DialogFacilitatorBase<BattleSkillListDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new BattleSkillListDialogPresenter(Roles, new(Args));
}

public sealed class BattleSkillListDialogModel(BattleSkillListDialog.DialogArgs args) : ModelBase
{
    public IReadOnlyList<ResearchChaoskillModel> Skills => args.BattleSkillModels;

    public void Prepare(BattleSkillListDialogResourceHandler handler)
    {
        // Has to run before TaskAllLoad, so that the icon and frame of each skill are among what
        // it loads.
        foreach (var skill in Skills) handler.CreateHandlerSprite(skill.ChaoskillModel);
    }
}

public sealed class BattleSkillListDialogPresenter(Roles roles, BattleSkillListDialogModel model) : PresenterBase(roles)
{
    readonly BattleSkillListDialogView _view = roles.View<BattleSkillListDialogView>();
    readonly BattleSkillListDialogResourceHandler _resourceHandler = new();

    public override async Task Start(CancellationToken cancellationToken)
    {
        // Bound to the presenter's token before the loading starts, so that the set has an owner
        // even if the loading is broken off.
        _resourceHandler.RegisterTo(Token);
        model.Prepare(_resourceHandler);
        await _resourceHandler.TaskAllLoad(cancellationToken);
        _view.Initialize(model.Skills, _resourceHandler);
    }
}

public sealed class BattleSkillListDialogView : ViewBase
{
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] SceneObject _objectPanel = null!;
    [Field] Template _chaoskillPanel = null!;

    public void Initialize(IReadOnlyList<ResearchChaoskillModel> skills, BattleSkillListDialogResourceHandler sprites)
    {
        // An empty list shows this panel in place of the scroll area.
        _objectPanel.SetActive(skills.Count == 0);
        _scrollRect.Object.SetActive(skills.Count > 0);
        foreach (var skill in skills)
        {
            // Panels are only added and none are cleared, so a second call would list the skills
            // twice.
            var panel = _chaoskillPanel.Create(_scrollRect.Content!).GetComponent<ChaoskillPanel01View>()!;
            panel.SetChaoskillData(skill, sprites.GetCChaoSkillIcon(skill.ChaoskillModel), sprites.GetCChaoSkillFrame(skill.ChaoskillModel));
        }
    }
}
