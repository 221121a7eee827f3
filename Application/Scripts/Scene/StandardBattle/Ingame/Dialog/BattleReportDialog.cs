/*
 * Shows a report of a battle's link skills and stones in a dialog with a single close button. Open
 * passes the arguments to the dialog manager; the facilitator hands them to the presenter, whose
 * Prepare lets the view build its rows. The view makes one row from a template for each link skill
 * and one for each reported stone, and a stone's row makes its own skill panels in the same way.
 */
using Pelso.Engine.Templates;
using Pelso.Scene.Dialog.BattleLinkSkill;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What made the power of the deck in this battle: its link skills, then each stone with its skills.</summary>
public sealed class BattleReportDialog() : DialogBase<BattleReportDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    "Application/Resource/UI/Scene/StandardBattle/Prefab/PrefabParts/Dialog/Dialog_BattleReport.prefab")
{
    public override string TitleText => StringCategory.UIStandardBattle.Text("Dialog_BattleReport");

    public static Task Open(DialogArgs args, CancellationToken cancellationToken) => DialogManager.Open<BattleReportDialog>(args, cancellationToken);

    public sealed record DialogArgs(StandardBattleIngameLinkSkill IngameLinkSkill, StandardBattleIngameChaostone IngameChaostone) : IDialogArgs;
}

public sealed class BattleReportDialogFacilitator : DialogFacilitatorBase<BattleReportDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter() => new BattleReportDialogPresenter(Roles, Args);
}

public sealed class BattleReportDialogPresenter(Roles roles, BattleReportDialog.DialogArgs args) : PresenterBase(roles)
{
    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The rows are built synchronously from data that the battle already holds, so the task is
        // complete on return.
        Roles.View<BattleReportDialogView>().Initalize(args);
        return Task.CompletedTask;
    }
}

public sealed class BattleReportDialogView : ViewBase
{
    [Field] Transform _linkLinkSkillPanel = null!, _linkChaostonePanel = null!;
    [Field] SceneObject _objectLinkSkillNone = null!;
    [Field] Template _linkSkillDialogPanel = null!, _chaostonePanel = null!;

    public void Initalize(BattleReportDialog.DialogArgs args)
    {
        // The notice for an empty list is switched both ways, so it is hidden as soon as there is
        // one link skill.
        _objectLinkSkillNone.SetActive(args.IngameLinkSkill.LinkSkills.Count == 0);
        foreach (var link in args.IngameLinkSkill.LinkSkills)
        {
            var row = new BattleLinkSkillDialogData(link.LinkSkillModel);
            // The row takes over the sprites that the battle's link data already carries.
            row.Sprites.AddRange(link.Sprites);
            _linkSkillDialogPanel.Create(_linkLinkSkillPanel).GetComponent<BattleLinkSkillDialogPanel>()!.Set(row);
        }
        foreach (var stone in args.IngameChaostone.GetReportChaostoneDatas())
            _chaostonePanel.Create(_linkChaostonePanel).GetComponent<BattleReportDialogChaostonePanel>()!.Set(stone);
    }
}

public sealed class BattleReportDialogChaostonePanel : Component
{
    [Field] SpriteNumViewBase _spriteNumFinalValue = null!, _spriteNumDamageValue = null!;
    [Field] Text _textBaseChaostoneValue = null!, _textSkillGainValue = null!;
    [Field] FormatLabel _advantage = null!;
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] Template _chaoskillPanel = null!;
    [Field] Transform _linkChaoskillPanel = null!;

    public void Set(StandardBattleIngameChaostone.ReportSkillData stone)
    {
        _spriteNumFinalValue.SetValue(stone.ChaostoneValue.Total);
        _spriteNumDamageValue.SetValue(stone.TotalDamage);
        _chaostoneIcon.SetChaostoneType1WithoutSprite(stone.ChaostoneModel);
        _chaostoneIcon.SetChaostoneImg(stone.Sprite);
        _chaostoneIcon.ShowEmo(false);
        // This format gives an empty text for 0, not "0"; 12345 gets a group separator.
        _textBaseChaostoneValue.Value = stone.ChaostoneValue.BaseValue.ToString("#,###");
        _textSkillGainValue.Value = StringCategory.UIStandardBattle.Text("Num_ActivateSkill", stone.SkillGain);
        // The advantage is not stored but is what remains of the total: with a total of 1500, a
        // base of 1000 and a skill gain of 300 it is 200. At zero or below the label is hidden.
        var advantage = stone.ChaostoneValue.Total - stone.ChaostoneValue.BaseValue - stone.SkillGain;
        _advantage.Object.SetActive(advantage > 0);
        _advantage.Set(advantage);
        // Has to run before the loop, whose sort and panels read IsActive.
        stone.SetDisplaySkillActive();
        // True sorts before false, so active skills come first; the sort is stable, so within both
        // halves the skills keep their order.
        foreach (var skill in stone.Skill.OrderByDescending(static skill => skill.IsActive))
        {
            var panel = _chaoskillPanel.Create(_linkChaoskillPanel).GetComponent<ChaoskillPanel01View>()!;
            panel.SetChaoskillData(skill.ChaoskillInfoWithLevel, skill.SpriteIcon, skill.SpriteFrame);
            panel.SetSkillDisplayEnable(skill.IsActive);
        }
    }
}
