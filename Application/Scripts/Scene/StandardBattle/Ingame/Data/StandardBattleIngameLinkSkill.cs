/*
 * Makes one entry for each link skill and collects the small icons of its heroes, all within the
 * constructor, so the list is complete once the object exists.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The link skills of the deck, with the faces of those whom they link.</summary>
public class StandardBattleIngameLinkSkill
{
    public class Data(BattleLinkSkillModel link)
    {
        public BattleLinkSkillModel LinkSkillModel => link;
        public string Name => link.SkillName;
        public string Info { get; set; } = link.GetSkillDetail();
        public List<Sprite?> Sprites { get; } = [];

        public void Add(CharaModel? chara, StandardBattleIngameResourceHandlerSprite sprites)
        {
            // A link names up to four heroes; the unused places are null and leave no gap in the
            // icons.
            if (chara != null) Sprites.Add(sprites.GetSdIcon(chara));
        }
    }

    public StandardBattleIngameLinkSkill(IEnumerable<BattleLinkSkillModel> links, StandardBattleIngameResourceHandlerSprite sprites)
    {
        foreach (var link in links)
        {
            LinkSkills.Add(CreateData(link));
            foreach (var chara in new[] { link.CharaModel1, link.CharaModel2, link.CharaModel3, link.CharaModel4 }) LinkSkills[^1].Add(chara, sprites);
        }
    }

    public List<Data> LinkSkills { get; } = [];

    /// <summary>
    /// Called from the base constructor, so an override must not rely on anything that the body of
    /// its own constructor sets.
    /// </summary>
    protected virtual Data CreateData(BattleLinkSkillModel link) => new(link);
}
