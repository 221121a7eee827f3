namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>A chaos skill beside the stone that has it.</summary>
public sealed class BattleLinkSkillDialogChaoSkillPanel : Component
{
    [Field] ChaoskillPanel01View _chaoskillPanel01View = null!;
    [Field] ChaostoneIcon01View _chaostoneIcon01View = null!;
    [Field] SceneObject _specialEffect = null!;

    public void SetChaoSkillData(BattleLinkSkillDialogChaoSkillData data)
    {
        _chaostoneIcon01View.SetChaostoneType6WithoutSpriteTexture(data.ChaostoneModel);
        _chaostoneIcon01View.SetChaostoneImg(data.ChaostoneIcon);
        _chaoskillPanel01View.SetChaoskillData(data.ChaoskillInfoWithLevel, data.SkillInfo, data.Icon, data.Frame);
        _specialEffect.SetActive(data.IsSpecialEffect);
    }
}
