using Pelso.Rules.Battle;
using Pelso.Server.Areas;
using SentDeck = Api.App.Classes.PartsRequest.UBattleDeck;

namespace Pelso.Server.Battles;

/// <summary>The stones that go into a battle. Their link skills are worked out here, whatever the request names.</summary>
sealed class Party
{
    public const int Slots = 4;
    const int LeastCoefficient = 95, MostCoefficient = 105;

    readonly Visit _visit;
    readonly long _eventId;
    readonly SkillBook _book;

    /// <param name="eventId">the event whose special effects raise the skills, or 0</param>
    public Party(Visit visit, IEnumerable<Fighter> fighters, long eventId = 0)
    {
        (_visit, _eventId, _book, Fighters) = (visit, eventId, new(visit, eventId), [.. fighters.OrderBy(static fighter => fighter.Position)]);
        if (Fighters is not [{ Position: 1 }, ..] || Fighters[^1].Position > Slots) throw Refused("a deck has four slots, and a stone in the first");
        if (Fighters.DistinctBy(static fighter => fighter.Position).Count() < Fighters.Count) throw Refused("two stones are in one slot");
        if (Fighters.DistinctBy(static fighter => fighter.CardId).Count() < Fighters.Count) throw Refused("two stones are of one card");
        Links = [.. LinkSkills.Open(visit.Masters<MBattleLinkSkill>(), static link => link, [.. Fighters.Select(static fighter => fighter.Hero.CharaId)])];
    }

    public List<Fighter> Fighters { get; }
    public List<MBattleLinkSkill> Links { get; }
    public IEnumerable<long> HeroGroups => Fighters.Select(static fighter => fighter.CharaGroupId).Distinct();
    public IEnumerable<long> Teams => Fighters.Select(static fighter => fighter.ClassId).Distinct();

    /// <summary>The percent that the stones' skills add to the chance of each drop.</summary>
    public int DropBonus => Fighters.SelectMany(static fighter => fighter.Skills).Select(_book.Of)
        .Where(static skill => skill.Type == CChaoskillEffectType.DropProbabilityBonus).Sum(static skill => skill.Value);

    public static Refusal Refused(string reason) => new(470, 1, reason);

    /// <summary>A deck of the player's own stones, which is saved as it fights.</summary>
    public static (Party Party, UBattleDeck Row) OfDeck(Visit visit, SentDeck? deck, long eventId = 0)
    {
        if (deck == null) throw Refusal.Unreadable("no deck");
        long[] slots = [deck.ChaostoneNo1, deck.ChaostoneNo2, deck.ChaostoneNo3, deck.ChaostoneNo4];
        var stones = slots.Index().Where(static slot => DeckArea.IsFilled(slot.Item)).Select(slot => Fighter.Own(visit, slot.Index + 1, slot.Item));
        return (new(visit, stones, eventId), DeckArea.Save(visit, deck));
    }

    /// <summary>One report for every stone, with the skills that fired.</summary>
    public List<BattleReport> Attack(long battleStageId)
    {
        var strong = _visit.Master<MBattleStage>(battleStageId).Attribute;
        var fired = Fighters.ConvertAll(fighter => fighter.Skills.FindAll(skill =>
            SkillRule.Evaluate(_book.Of(skill), fighter, Fighters, strong, certainOnly: false, _book).Reach != SkillReach.None && _book.IsLucky(skill)));
        var powers = new BattlePower(Fighters, [.. fired.Select(skills => skills.ConvertAll(_book.Of))], Links.ConvertAll(_book.Of), strong, _book)
            .Each(advantage: true);
        return [.. Fighters.Select((fighter, i) =>
        {
            var coefficient = _visit.Random.Next(LeastCoefficient, MostCoefficient + 1);
            return new BattleReport
            {
                No = fighter.Position, CombatPower = powers[i], BattleDamageCoefficient = coefficient, BattleDamage = powers[i] * coefficient / 100,
                ChaoskillIdList = fired[i].ConvertAll(static skill => skill.ChaoskillId),
            };
        })];
    }

    /// <summary>Enters a battle in the player's records. Only the answers to battles of the list bring these to the device.</summary>
    public void Remember(List<BattleReport> reports, bool isWin)
    {
        var (activity, power) = (_visit.Rows<UActivityStatus>().Single, PowerOf(reports));
        if (power > activity.BestTotalCombatPower) (activity.BestTotalCombatPower, activity.BestBattleCharaId) = (power, Fighters[0].Hero.CharaId);
        if (isWin) activity.BattleWinCount++;
    }

    /// <summary>Enters a battle in what missions count.</summary>
    /// <param name="level">of a standard battle</param>
    public void Record(List<BattleReport> reports, bool isWin, int level = 0)
    {
        _visit.Report(Deed.Battle, subject: _eventId, level: PowerOf(reports) / 100);
        if (!isWin) return;
        _visit.Report(Deed.BattleWin, subject: _eventId, level: level);
        foreach (var hero in Fighters.Select(static fighter => fighter.Hero.CharaId).Distinct()) _visit.Report(Deed.BattleWinWithHero, subject: hero);
        foreach (var team in Teams) _visit.Report(Deed.BattleWinWithTeam, subject: team);
        foreach (var link in Links) _visit.Report(Deed.BattleWinWithLink, subject: link.BattleLinkSkillId);
    }

    static int PowerOf(List<BattleReport> reports) => reports.Sum(static report => report.CombatPower);
}
