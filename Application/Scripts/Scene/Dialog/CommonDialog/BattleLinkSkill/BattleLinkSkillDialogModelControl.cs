using Pelso.Engine.Drawing;
using Pelso.Scene.StandardBattle;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>The rows of both tabs, with their pictures.</summary>
public sealed class BattleLinkSkillDialogModelControl : ResourceModel
{
    public BattleLinkSkillDialogModelControl(BattleLinkSkillDialog.DialogArgs args)
    {
        var effects = args.ClassEventModel?.SpecialEffectBattleLinkSkillModelCollection;
        LinkSkills = [.. args.BattleLinkSkillModels.Select(link =>
            effects?.Find(effect => effect.BattleLinkSkillId == link.BattleLinkSkillId) is { } raised ? new BattleLinkSkillDialogData(raised) : new(link))];
        ChaoSkills = [.. args.ChaostoneModels.SelectMany(stone => stone.Chaoskills
            .Where(skill => BattleCommon.ValidCheckConfirmedSkill(skill, stone, args.ChaostoneModels, args.EffectiveAttribute))
            .OrderBy(static skill => skill.Rarity).Select(skill => new BattleLinkSkillDialogChaoSkillData(stone, skill, args.ClassEventModel)))];

        Resources.Add<Sprite>(LinkSkills.SelectMany(static link => link.CharaModels).Select(static chara => chara.GetSDIcon01Path()));
        foreach (var row in ChaoSkills)
        {
            var skill = row.ChaoskillInfoWithLevel.ChaoskillModel;
            Resources.Add<Sprite>(row.ChaostoneModel.IconPath, sprite => row.ChaostoneIcon = sprite);
            Resources.Add<Sprite>(skill.GetChaoskillIconFramePath(), sprite => row.Frame = sprite);
            Resources.Add<Sprite>(skill.GetChaoskillIconPath(), sprite => row.Icon = sprite);
        }
    }

    public List<BattleLinkSkillDialogData> LinkSkills { get; }

    /// <summary>By stone, and within a stone from the common to the rare.</summary>
    public List<BattleLinkSkillDialogChaoSkillData> ChaoSkills { get; }

    public override async Task Load(CancellationToken cancellationToken)
    {
        await base.Load(cancellationToken);
        foreach (var link in LinkSkills) link.Sprites.AddRange(link.CharaModels.Select(chara => Resources.Get<Sprite>(chara.GetSDIcon01Path())));
    }
}
