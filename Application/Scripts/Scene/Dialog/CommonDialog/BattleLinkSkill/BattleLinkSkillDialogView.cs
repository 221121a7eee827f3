/*
 * Shows the two tabs and fills their lists. Each list is built once from the rows it is given,
 * with a notice in its place when there are none, and switching tabs only shows one container and
 * hides the other, so the rows stay.
 */
using Pelso.Engine.Templates;
using static Pelso.Scene.Dialog.BattleLinkSkill.BattleLinkSkillDialogDefins;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

public sealed class BattleLinkSkillDialogView : ViewBase
{
    [Field] SceneObject _linkSkillGameObject = null!, _chaoskillGameObject = null!, _noLinkSkill = null!, _noChaoskill = null!;
    [Field] Transform _linkSkillRows = null!, _chaoskillRows = null!;
    [Field] Template _linkSkillPanel = null!;

    public void SwitchTab(DisplayType tab)
    {
        _linkSkillGameObject.SetActive(tab == DisplayType.LinkSkill);
        _chaoskillGameObject.SetActive(tab == DisplayType.ChaoSkill);
    }

    /// <summary>
    /// Rows are only added here, so a second call would put the list below the first one.
    /// </summary>
    public void SetLinkSkillData(List<BattleLinkSkillDialogData> rows)
    {
        _noLinkSkill.SetActive(rows.Count == 0);
        foreach (var row in rows) _linkSkillPanel.Create(_linkSkillRows).GetComponent<BattleLinkSkillDialogPanel>()!.Set(row);
    }

    /// <summary>By stone, and within a stone from the common to the rare.</summary>
    public void SetChaoSkillData(List<BattleLinkSkillDialogChaoSkillData> stones, Func<Transform, BattleLinkSkillDialogChaoSkillPanel> createRow)
    {
        // TrueForAll is true for an empty list, so the notice shows for a deck without stones as
        // well as for stones without skills.
        _noChaoskill.SetActive(stones.TrueForAll(static stone => stone.ChaoSkillDatas.Count == 0));
        // OrderBy keeps equal items in their order: rarities 3, 1, 3 come out as 1, then the first
        // 3, then the second.
        foreach (var stone in stones)
            foreach (var skill in stone.ChaoSkillDatas.OrderBy(static skill => skill.ChaoskillInfoWithLevel.Rarity))
            {
                var row = createRow(_chaoskillRows);
                row.SetChaostoneIcon(stone.ChaostoneModel, stone.ChaostoneIcon);
                row.SetChaoSkillData(skill);
            }
    }
}
