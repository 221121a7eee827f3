namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A link skill that the event raises is marked, and tells of that in place of its usual words.</summary>
public sealed class StandardBattleIngameLinkSkillClassEvent : StandardBattleIngameLinkSkill
{
    public sealed class DataClassEvent(BattleLinkSkillModel link) : Data(link)
    {
        public bool IsSpecialEffect { get; set; }
    }

    public StandardBattleIngameLinkSkillClassEvent(IEnumerable<BattleLinkSkillModel> links, StandardBattleIngameResourceHandlerSprite sprites,
        ClassEventModel classEvent) : base(links, sprites)
    {
        foreach (var link in LinkSkills.Cast<DataClassEvent>())
            if (classEvent.SpecialEffectBattleLinkSkillModelCollection.FilterByBattleLinkSkillId(link.LinkSkillModel.BattleLinkSkillId) is [var raised, ..])
                (link.IsSpecialEffect, link.Info) = (true, raised.DetailString);
    }

    protected override Data CreateData(BattleLinkSkillModel link) => new DataClassEvent(link);
}
