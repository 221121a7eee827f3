using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;
using Pelso.Scene.Dialog.BattleLinkSkill;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What made the power of the deck in this battle: its link skills, then each stone with its skills.</summary>
public sealed class BattleReportDialog() : DialogBase<BattleReportDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    "Application/Resource/UI/Scene/StandardBattle/Prefab/PrefabParts/Dialog/Dialog_BattleReport.prefab")
{
    public override string TitleText => StringCategory.UIStandardBattle.Text("Dialog_BattleReport");

    public static Task Open(DialogArgs args, CancellationToken cancellationToken) => DialogManager.Open<BattleReportDialog>(args, cancellationToken);

    /// <param name="Resources">holds the signs of the skills</param>
    public sealed record DialogArgs(StandardBattleIngameLinkSkill IngameLinkSkill, StandardBattleIngameChaostone IngameChaostone, ResourceSet Resources)
        : IDialogArgs;
}

public sealed class BattleReportDialogFacilitator : DialogFacilitatorBase<BattleReportDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        await base.OnCreate(dialogBody, cancellationToken);
        Roles.View<BattleReportDialogView>().Initalize(Args);
    }
}

public sealed class BattleReportDialogView : ViewBase
{
    [Field] Transform _linkLinkSkillPanel = null!, _linkChaostonePanel = null!;
    [Field] SceneObject _objectLinkSkillNone = null!;
    [Field] Template _linkSkillDialogPanel = null!, _chaostonePanel = null!;

    public void Initalize(BattleReportDialog.DialogArgs args)
    {
        _objectLinkSkillNone.SetActive(args.IngameLinkSkill.LinkSkills.Count == 0);
        foreach (var link in args.IngameLinkSkill.LinkSkills)
            _linkSkillDialogPanel.Create(_linkLinkSkillPanel).GetComponent<BattleLinkSkillDialogPanel>()!.Set(link);
        foreach (var stone in args.IngameChaostone.ChaostoneDatas)
            _chaostonePanel.Create(_linkChaostonePanel).GetComponent<BattleReportDialogChaostonePanel>()!.Set(stone, args.Resources);
    }
}

public sealed class BattleReportDialogChaostonePanel : Component
{
    [Field] SpriteNumViewBase _spriteNumFinalValue = null!, _spriteNumDamageValue = null!;
    [Field] Text _textBaseChaostoneValue = null!, _textSkillGainValue = null!;
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] Template _chaoskillPanel = null!;
    [Field] Transform _linkChaoskillPanel = null!;

    public void Set(StandardBattleIngameChaostone.ChaostoneData stone, ResourceSet resources)
    {
        _spriteNumFinalValue.SetValue(stone.FinalPower);
        _spriteNumDamageValue.SetValue(stone.TotalDamage);
        _chaostoneIcon.SetChaostoneType1WithoutSprite((CAttributeType)stone.ChaostoneModel.AttributeType);
        _chaostoneIcon.SetChaostoneImg(stone.Sprite);
        _chaostoneIcon.ShowEmo(false);
        _textBaseChaostoneValue.Value = stone.ChaostoneValue.BaseValue.ToString("#,###");
        _textSkillGainValue.Value = StringCategory.UIStandardBattle.Text("Num_ActivateSkill", stone.SkillGain);
        foreach (var skill in stone.ChaostoneModel.Chaoskills.OrderByDescending(stone.ActiveSkills.Contains))
        {
            var panel = _chaoskillPanel.Create(_linkChaoskillPanel).GetComponent<ChaoskillPanel01View>()!;
            var signs = new StandardBattleIngameSkillPanel.SkillPanelData(skill, resources);
            panel.SetChaoskillData(skill, signs.SpriteIcon, signs.SpriteFrame);
            panel.SetSkillDisplayEnable(stone.ActiveSkills.Contains(skill));
        }
    }
}
