using Pelso.Rules.Battle;

namespace Pelso.Server.Battles;

/// <summary>A stone in a slot of a deck, whoever owns it. Its power rises with this player's affinity for its hero.</summary>
sealed class Fighter : IBattleStone
{
    readonly int[] _colours;

    Fighter(Visit visit, int position, long chaostoneId, int attribute, int[] colours, List<Chaoskill>? skills, bool isLent)
    {
        var stone = visit.Master<MChaostone>(chaostoneId);
        (Position, CardId, Color, _colours, Skills) = (position, stone.CardId, (CAttributeType)attribute, colours, skills ?? []);
        // A lent stone is shown as the hero of its card, also where its ending has changed the hero.
        Hero = visit.Master<MChara>(isLent ? visit.Master<MCard>(CardId).CharaId : stone.CharaId);
        BaseValue = BattlePower.Raised(colours.Sum(), visit.Rows<UDearnessLvChara>().Find(Hero.CharaGroupId)?.DearnessLv ?? 0);
    }

    public int Position { get; }
    public long CardId { get; }
    public MChara Hero { get; }
    public List<Chaoskill> Skills { get; }
    public CAttributeType Color { get; }
    public int BaseValue { get; }
    public long CharaGroupId => Hero.CharaGroupId;
    public long ClassId => Hero.ClassId;

    public static Fighter Of(Visit visit, int position, UChaostone stone, bool isLent = true) =>
        new(visit, position, stone.ChaostoneId, stone.Attribute, [stone.Red, stone.Blue, stone.Yellow, stone.Green], stone.ChaoskillList, isLent);

    public static Fighter Of(Visit visit, int position, MStoryChaostone stone) =>
        new(visit, position, stone.ChaostoneId, stone.Attribute, [stone.Red, stone.Blue, stone.Yellow, stone.Green], stone.Chaoskill, isLent: true);

    public static Fighter Own(Visit visit, int position, long chaostoneNo) =>
        Of(visit, position, visit.Rows<UChaostone>().Find(chaostoneNo) ?? throw Party.Refused($"stone {chaostoneNo} is not the player's"), isLent: false);

    public int ColorValue(CAttributeType color) => _colours[(int)color - 1];
}
