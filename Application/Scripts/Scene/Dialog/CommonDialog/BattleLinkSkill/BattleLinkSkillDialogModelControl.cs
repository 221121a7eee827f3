/*
 * Builds the rows of both tabs from the dialog's arguments and ties the pictures to them. Prepare
 * makes the rows and lists the pictures, Load fetches them, and Initialize hands the finished rows
 * to two actions. A derived model changes the kind of row through the two Get methods, while the
 * loading stays the same.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>The rows of both tabs, with their pictures.</summary>
public class BattleLinkSkillDialogModelControl(BattleLinkSkillDialogResourceHandler resourceHandler) : ModelBase
{
    List<BattleLinkSkillDialogData> _linkSkillDialogDatas = [];
    List<BattleLinkSkillDialogChaoSkillData> _linkSkillDialogChaoSkillDatas = [];

    /// <summary>
    /// Both actions must be set before Initialize, which calls them without a null check.
    /// </summary>
    public Action<List<BattleLinkSkillDialogData>> ActionSetLinkSkillData { get; set; } = null!;
    public Action<List<BattleLinkSkillDialogChaoSkillData>, Func<Transform, BattleLinkSkillDialogChaoSkillPanel>> ActionSetChaoSkillData { get; set; } = null!;

    /// <summary>A hero of a link skill has the face that the deck's stone of that person has.</summary>
    public void Prepare(BattleLinkSkillDialog.DialogArgs args)
    {
        // Blank slots are dropped here, so a deck of stone, blank, stone gives two entries.
        var stones = args.ChaostoneModels.Where(static slot => !slot.IsBlank).ToList();
        _linkSkillDialogDatas = [.. args.BattleLinkSkillModels.Select(GetBattleLinkSkillDialogData)];
        // Each stone's data also gets the list of all the stones that are not blank.
        _linkSkillDialogChaoSkillDatas = stones.ConvertAll(stone => GetBattleLinkSkillDialogChaoSkillData(stone, stones, args.EffectiveAttribute));

        resourceHandler.CreateHandlerObject();
        // The face is filed under the hero's own id even when its path comes from a stone's
        // CharaModel of the same CharaGroupId, because Initialize looks it up by that id. With no
        // such stone the hero's own face is used.
        foreach (var chara in _linkSkillDialogDatas.SelectMany(static link => link.CharaModels))
            resourceHandler.CreateChara(chara.CharaId,
                (stones.Find(stone => stone.CharaModel.CharaGroupId == chara.CharaGroupId)?.CharaModel ?? chara).GetSDIcon01Path());
        foreach (var stone in _linkSkillDialogChaoSkillDatas)
        {
            // The sprite is written into the row object when it arrives, so Initialize has to hand
            // out these same objects.
            resourceHandler.Add<Sprite>(stone.IconPath, sprite => stone.ChaostoneIcon = sprite);
            foreach (var skill in stone.ChaoSkillDatas)
            {
                resourceHandler.Add<Sprite>(skill.FramePath, sprite => skill.Frame = sprite);
                resourceHandler.Add<Sprite>(skill.IconPath, sprite => skill.Icon = sprite);
            }
        }
    }

    public override Task Load(CancellationToken cancellationToken) => resourceHandler.TaskAllLoad(cancellationToken);

    public void Initialize()
    {
        // A face that did not arrive stays in the list as null, which keeps faces and heroes in
        // step. AddRange appends, so a second call would give a link of three heroes six faces.
        foreach (var link in _linkSkillDialogDatas) link.Sprites.AddRange(link.CharaModels.Select(chara => resourceHandler.GetChara(chara.CharaId)));
        ActionSetLinkSkillData(_linkSkillDialogDatas);
        // The view gets the method that creates a row, so the resource handler decides which
        // prefab is used.
        ActionSetChaoSkillData(_linkSkillDialogChaoSkillDatas, resourceHandler.GetBattleLinkSkillDialogChaoSkillPanel);
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        resourceHandler.Dispose();
        return Task.CompletedTask;
    }

    protected virtual BattleLinkSkillDialogData GetBattleLinkSkillDialogData(BattleLinkSkillModel link) => new(link);

    protected virtual BattleLinkSkillDialogChaoSkillData GetBattleLinkSkillDialogChaoSkillData(
        BattleDeckChaostone stone, List<BattleDeckChaostone> deck, int effectiveAttribute) => new(stone, deck, effectiveAttribute);
}
