namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>A link skill as a row shows it.</summary>
public class BattleLinkSkillDialogData(BattleLinkSkillModel link)
{
    public BattleLinkSkillDialogData(EventSpecialEffectBattleLinkSkillModel effect) : this(effect.BattleLinkSkillModel!) =>
        SkillDetail = effect.BattleLinkSkillModel!.GetSkillDetailWithEventEffect(effect.EventId);

    public string SkillName => link.SkillName;
    public string SkillDetail { get; } = link.GetSkillDetail();
    public List<CharaModel> CharaModels { get; } = [.. new[] { link.CharaModel1, link.CharaModel2, link.CharaModel3, link.CharaModel4 }.OfType<CharaModel>()];

    /// <summary>The faces of those heroes, put here by whoever has loaded them.</summary>
    public List<Sprite?> Sprites { get; } = [];
}
