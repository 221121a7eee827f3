using Pelso.Engine.Drawing;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>A link skill as a row shows it.</summary>
public sealed class BattleLinkSkillDialogData(BattleLinkSkillModel link)
{
    public BattleLinkSkillDialogData(EventSpecialEffectBattleLinkSkillModel effect) : this(effect.BattleLinkSkillModel!) =>
        (SkillDetail, IsSpecialEffect) = (effect.BattleLinkSkillModel!.GetSkillDetailWithEventEffect(effect.EventId), true);

    public string SkillName => link.SkillName;
    public string SkillDetail { get; } = link.GetSkillDetail();
    public bool IsSpecialEffect { get; }
    public List<CharaModel> CharaModels { get; } = [.. new[] { link.CharaModel1, link.CharaModel2, link.CharaModel3, link.CharaModel4 }.OfType<CharaModel>()];

    /// <summary>The faces of those heroes, put here by whoever has loaded them.</summary>
    public List<Sprite?> Sprites { get; } = [];
}
