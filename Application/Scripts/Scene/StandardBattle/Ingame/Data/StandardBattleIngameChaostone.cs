/*
 * Keeps the stones of one battle and works out the gains, final powers and damage sums to show for
 * them. The constructor places the stones; SetLinkSkillData and SetActiveSkills then fill the
 * gains, and SetDamageInfo hands each stone its damage. SetFinishData comes after that, as it
 * copies damage and pictures into separate finish and report lists. Those lists keep the order of
 * the live stones, so a ChaostonePosition serves as the index into them. The virtual methods at
 * the end let another kind of battle put in its own formulas and gauge.
 */
using Pelso.CommonComponent.BattleDeck;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>
/// The stones of a battle as the staging and the report show them. The server says only which skills fired and what damage was done;
/// every single gain is worked out here.
/// </summary>
public partial class StandardBattleIngameChaostone
{
    /// <summary>
    /// Bounds for GetStrength, which squares a hero's damage relative to the average. With two
    /// heroes and 1000 in total, 500 gives 1; 800 gives 1.6 squared, 2.56, cut to 1.6; and 200
    /// gives .4 squared, .16, raised to .55.
    /// </summary>
    const float LeastStrength = .55f, MostStrength = 1.6f;

    readonly List<ChaostoneData> _chaostoneDatas = [];
    readonly List<FinishData> _finishChaostoneDatas = [];
    readonly List<ReportSkillData> _reportChaostoneDatas = [];
    readonly CAttributeType _enemyAdvantageAttribute;

    /// <param name="slots">all four, the blank ones too</param>
    public StandardBattleIngameChaostone(IReadOnlyList<BattleDeckChaostone> slots, CAttributeType advantage)
    {
        _enemyAdvantageAttribute = advantage;
        // Blanks are skipped but still counted in the index. DeckPosition is therefore the slot's
        // number, while ChaostonePosition counts the stones without gaps: stone, blank, stone
        // gives deck positions 1 and 3 but Position1 and Position2.
        foreach (var (index, slot) in slots.Index().Where(static slot => !slot.Item.IsBlank))
        {
            // A stone of a person already placed takes that person's place; a new person gets the
            // next free one, which is the number of places used so far. Groups A, B, A become
            // Chara1, Chara2, Chara1.
            var same = _chaostoneDatas.Find(stone => stone.ChaostoneModel.CharaModel.CharaGroupId == slot.CharaModel.CharaGroupId);
            _chaostoneDatas.Add(new((CBattleDeckPosition)index + 1, same?.CharaPosition ?? (CharaPosition)GetCharaCount(),
                (ChaostonePosition)_chaostoneDatas.Count, slot));
        }
    }

    public int TotalDamamge { get; private set; }
    /// <summary>
    /// Empty until SetLinkSkillData, which replaces the list as a whole; BattleSkillGainDatas is
    /// added to instead.
    /// </summary>
    public List<GainData> LinkSkillGainDatas { get; private set; } = [];
    public List<BattleSkillGainData> BattleSkillGainDatas { get; } = [];
    /// <summary>
    /// Null until SetFinishData has run, despite its type.
    /// </summary>
    public EnemyGaugeData EnemyGauge { get; private set; } = null!;

    public void SetLinkSkillData(IReadOnlyList<BattleLinkSkillModel> links)
    {
        var addValue = GetSkillCalcAddValue();
        // Each stone gets one entry with its sum over all links, also where that is 0, so the list
        // runs parallel to the stones.
        LinkSkillGainDatas = _chaostoneDatas.ConvertAll(stone =>
            new GainData(stone, SkillTarget.All, links.Sum(link => BattleCommon.CalcChaostoneLinkSkill(stone.ChaostoneValue, link, addValue))));
    }

    public void SetDamageInfo(StandardBattleIngameDamageInfo damage)
    {
        TotalDamamge = damage.TotalDamage;
        // A report for a position that holds no stone is passed over, and a stone without a report
        // keeps a null DamageInfo, which counts as 0 damage.
        foreach (var report in damage.DamageInfo) GetChaostoneData(report.Position)?.DamageInfo = report;
    }

    /// <param name="skills">one for each stone, with those of its skills that fired</param>
    public void SetActiveSkills(List<BattleCommon.DeckActiveSkill> skills)
    {
        foreach (var fired in skills)
        {
            // Every entry must name a position that holds a stone, since the result is used
            // without a check. The owner goes in alone, but Set below needs all stones, because a
            // skill can raise others too.
            BattleSkillGainDatas.Add(GetBattleSkillGainData(GetChaostoneData(fired.DeckPosition)!, _enemyAdvantageAttribute));
            BattleSkillGainDatas[^1].Set(fired.Chaoskills, _chaostoneDatas);
        }
    }

    /// <summary>After the damage and the pictures. Stones are matched by their slot: a borrowed one has no number of its own.</summary>
    public void SetFinishData(List<BattleCommon.DeckActiveSkill> skills, BattleLinkSkillModelCollection links, CAttributeType advantage)
    {
        // Both lists run parallel to skills, so one index fits all three. They differ by the
        // advantage: a stone of 1000 that skills bring to 1200 and the advantage to 1500 has a
        // final power of 1500 but a skill gain of 200.
        var (final, skilled) = (GetChaostoneEarchPower(skills, links, advantage), GetChaostoneEarchPowerWithOutEffectAttribute(skills, links, advantage));
        foreach (var stone in _chaostoneDatas)
        {
            // The skills need an entry for every stone, even one with no fired skill; without it
            // the index would be -1 and the reads below would throw.
            var i = skills.FindIndex(fired => fired.DeckPosition == stone.DeckPosition);
            // Adds to the lists without clearing them, so this runs once per battle; a second run
            // would count each stone's damage twice in the sums.
            _finishChaostoneDatas.Add(new(stone, final[i].Total));
            _reportChaostoneDatas.Add(
                new(stone, final[i].Total, skilled[i].Total - skilled[i].BaseValue, skills[i].Chaoskills.Select(static skill => skill.ChaoskillId)));
        }
        EnemyGauge = GetEnemyGaugeData();
    }

    /// <summary>
    /// Has rows to fill only after SetFinishData, which creates them. It covers all skills of each
    /// stone, not just the fired ones.
    /// </summary>
    public void SetReportSkillIconFrameSprite(StandardBattleIngameResourceHandlerSprite sprites)
    {
        foreach (var skill in _reportChaostoneDatas.SelectMany(static row => row.Skill))
            (skill.SpriteIcon, skill.SpriteFrame) = (sprites.GetSkillIcon(skill.ChaoskillInfoWithLevel), sprites.GetSkillFrame(skill.ChaoskillInfoWithLevel));
    }

    /// <summary>In the order of their places.</summary>
    public IReadOnlyList<ChaostoneData> GetChaostoneDatas() => _chaostoneDatas;

    public List<ChaostoneData> GetChaostoneDatas(CharaPosition position) => _chaostoneDatas.FindAll(stone => stone.CharaPosition == position);
    public ChaostoneData? GetChaostoneData(CBattleDeckPosition position) => _chaostoneDatas.Find(stone => stone.DeckPosition == position);
    /// <summary>
    /// Works because a stone's ChaostonePosition equals its index in the list; a place beyond the
    /// last stone gives null.
    /// </summary>
    public ChaostoneData? GetChaostoneData(ChaostonePosition position) => _chaostoneDatas.ElementAtOrDefault((int)position);
    /// <summary>
    /// Goes by the slot's own Equals and gives the first match, or null where no stone has that
    /// slot.
    /// </summary>
    public ChaostoneData? GetChaostoneData(BattleDeckChaostone slot) => _chaostoneDatas.Find(stone => stone.ChaostoneModel.Equals(slot));
    public IReadOnlyList<ReportSkillData> GetReportChaostoneDatas() => _reportChaostoneDatas;
    /// <summary>
    /// Counts persons, not stones: three stones of which two share a hero give 2. The constructor
    /// relies on this to number the next place.
    /// </summary>
    public int GetCharaCount() => _chaostoneDatas.DistinctBy(static stone => stone.CharaPosition).Count();
    public BattleSkillGainData? GetBattleSkillGainData(ChaostonePosition position) => BattleSkillGainDatas.Find(gains => gains.ChaostonePosition == position);
    /// <summary>
    /// Carries the final power, not the one that the staging is still raising. It throws before
    /// SetFinishData, when the list is still empty.
    /// </summary>
    public BattleCommon.ChaostoneValue GetFinishChaostoneValue(ChaostonePosition position) => _finishChaostoneDatas[(int)position].ChaostoneValue;

    /// <summary>
    /// Adds up all stones that share the hero's place, so a person with two stones counts with the
    /// damage of both.
    /// </summary>
    public int GetChaostoneDamageTotal(CharaPosition position) =>
        _finishChaostoneDatas.Where(stone => stone.CharaPosition == position).Sum(static stone => stone.CoefficientAddValue);

    /// <summary>What all but the main hero have done.</summary>
    public int GetFinishBeforeTotalDamage() =>
        _finishChaostoneDatas.Where(static stone => stone.CharaPosition != CharaPosition.Chara1).Sum(static stone => stone.CoefficientAddValue);

    /// <summary>How hard a blow is beside those of the others; 1 where all do the same damage.</summary>
    public float GetStrength(int damage) =>
        TotalDamamge <= 0 ? 1 : Math.Clamp(MathF.Pow((float)damage * GetCharaCount() / TotalDamamge, 2), LeastStrength, MostStrength);

    /// <summary>A share of the power that the stones have at this moment.</summary>
    public List<GainData> GetAdvantageGainDatas(CharaPosition position) =>
    [
        .. GetChaostoneDatas(position).Where(stone => stone.ChaostoneModel.AttributeType == (int)_enemyAdvantageAttribute)
            .Select(static stone => new GainData(stone, SkillTarget.Self, BattleCommon.CalcAdvantageValue(stone.ChaostoneValue))),
    ];

    /// <summary>
    /// Without a class event nothing is added to the effects. An override that adds a bonus here
    /// changes the link gains alone; the final powers come from the two methods below and need the
    /// same bonus to match.
    /// </summary>
    protected virtual BattleCommon.SkillCalcAddValue GetSkillCalcAddValue() => new();

    /// <summary>
    /// The result must hold one value for each entry of skills, in the same order, as SetFinishData
    /// reads it by index. The same goes for the method below.
    /// </summary>
    protected virtual List<BattleCommon.ChaostoneValue> GetChaostoneEarchPower(
        List<BattleCommon.DeckActiveSkill> skills, BattleLinkSkillModelCollection links, CAttributeType advantage) =>
        BattleCommon.CalcChaostoneEachPower(skills, links, (int)advantage);

    protected virtual List<BattleCommon.ChaostoneValue> GetChaostoneEarchPowerWithOutEffectAttribute(
        List<BattleCommon.DeckActiveSkill> skills, BattleLinkSkillModelCollection links, CAttributeType advantage) =>
        BattleCommon.CalcChaostoneEachPowerWithOutEffectiveAttribute(skills, links, (int)advantage);

    protected virtual BattleSkillGainData GetBattleSkillGainData(ChaostoneData stone, CAttributeType advantage) => new(stone, advantage);
    protected virtual EnemyGaugeData GetEnemyGaugeData() => new(GetCharaCount());
}
