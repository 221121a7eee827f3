using Pelso.Engine.Drawing;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The link skills of the deck, with the faces of those whom they link.</summary>
public sealed class StandardBattleIngameLinkSkill(BattleLinkSkillModelCollection links, ResourceSet resources)
{
    public sealed record Data(BattleLinkSkillModel LinkSkillModel, List<Sprite?> Sprites)
    {
        public string Name => LinkSkillModel.SkillName;
        public string Info => LinkSkillModel.GetSkillDetail();
    }

    public List<Data> LinkSkills { get; } = [.. links.Select(link => new Data(link, [.. IconPathsOf(link).Select(resources.Get<Sprite>)]))];

    public static IEnumerable<string> IconPathsOf(BattleLinkSkillModel link) =>
        new[] { link.CharaModel1, link.CharaModel2, link.CharaModel3, link.CharaModel4 }.OfType<CharaModel>().Select(static chara => chara.GetSDIcon01Path());
}
