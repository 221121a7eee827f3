/*
 * Lists the faces and the row prefab for loading, keeps the faces by hero id and creates chaos
 * skill rows from the prefab.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>The pictures of both tabs, and the row of a chaos skill.</summary>
public class BattleLinkSkillDialogResourceHandler : ResourceSet
{
    readonly Dictionary<long, Sprite> _charas = [];

    public void CreateHandlerObject() => Add<Template>(GetPanelPath());
    /// <summary>
    /// A hero who is in two links is added twice under one id, and the later face replaces the
    /// earlier.
    /// </summary>
    public void CreateChara(long charaId, string path) => Add<Sprite>(path, face => _charas[charaId] = face);
    public Sprite? GetChara(long charaId) => _charas.GetValueOrDefault(charaId);

    public BattleLinkSkillDialogChaoSkillPanel GetBattleLinkSkillDialogChaoSkillPanel(Transform parent) =>
        Create<BattleLinkSkillDialogChaoSkillPanel>(GetPanelPath(), parent);

    /// <summary>
    /// Serves both the loading and the creating of the row, so an override changes the two
    /// together.
    /// </summary>
    protected virtual string GetPanelPath() => "Application/Resource/UI/Common/Prefab/Dialog/Panel_Chaoskill_Dialog.prefab";
}
