using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

public sealed class BattleLinkSkillDialogView : ViewBase
{
    [Field] SceneObject _linkSkillGameObject = null!, _chaoskillGameObject = null!, _noLinkSkill = null!, _noChaoskill = null!;
    [Field] Transform _linkSkillRows = null!, _chaoskillRows = null!;
    [Field] Template _linkSkillPanel = null!, _chaoskillPanel = null!;

    public enum DisplayType { LinkSkill, ChaoSkill }

    public void SwitchTab(DisplayType tab)
    {
        _linkSkillGameObject.SetActive(tab == DisplayType.LinkSkill);
        _chaoskillGameObject.SetActive(tab == DisplayType.ChaoSkill);
    }

    public void SetLinkSkillData(List<BattleLinkSkillDialogData> rows)
    {
        _noLinkSkill.SetActive(rows.Count == 0);
        foreach (var row in rows) _linkSkillPanel.Create(_linkSkillRows).GetComponent<BattleLinkSkillDialogPanel>()!.Set(row);
    }

    public void SetChaoSkillData(List<BattleLinkSkillDialogChaoSkillData> rows)
    {
        _noChaoskill.SetActive(rows.Count == 0);
        foreach (var row in rows) _chaoskillPanel.Create(_chaoskillRows).GetComponent<BattleLinkSkillDialogChaoSkillPanel>()!.SetChaoSkillData(row);
    }
}
