using Pelso.Engine.Drawing;
using Pelso.Scene.Dialog.BattleLinkSkill;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The link skills of the deck, with the faces of those whom they link.</summary>
public sealed class StandardBattleIngameLinkSkill
{
    /// <summary>Names the faces; they are there once the assets are loaded.</summary>
    public StandardBattleIngameLinkSkill(IEnumerable<BattleLinkSkillDialogData> links, ResourceSet resources)
    {
        LinkSkills = [.. links];
        foreach (var link in LinkSkills)
        foreach (var (i, chara) in link.CharaModels.Index())
        {
            link.Sprites.Add(null);
            resources.Add<Sprite>(chara.GetSDIcon01Path(), face => link.Sprites[i] = face);
        }
    }

    public List<BattleLinkSkillDialogData> LinkSkills { get; }
}
