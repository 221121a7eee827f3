/*
 * Fills one row of the chaos skill tab in two calls, one for the stone's icon and one for the
 * skill. The view makes both calls right after it has created the row.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>A chaos skill beside the stone that has it.</summary>
public class BattleLinkSkillDialogChaoSkillPanel : Component
{
    [Field] ChaoskillPanel01View _chaoskillPanel01View = null!;
    [Field] ChaostoneIcon01View _chaostoneIcon01View = null!;

    public void SetChaostoneIcon(BattleDeckChaostone stone, Sprite? icon)
    {
        _chaostoneIcon01View.SetChaostoneType6WithoutSpriteTexture(stone);
        _chaostoneIcon01View.SetChaostoneImg(icon);
    }

    /// <summary>
    /// Overridden by the event row, which adds its mark after this has filled the row.
    /// </summary>
    public virtual void SetChaoSkillData(BattleLinkSkillDialogChaoSkillData.ChaoSkillData data) =>
        _chaoskillPanel01View.SetChaoskillData(data.ChaoskillInfoWithLevel, EffectText.OnPaper(data.SkillInfo), data.Icon, data.Frame);
}
