using Pelso.CommonComponent.BattleDeck;
using Pelso.SystemManager.HttpRequest.StandardBattle;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>
/// The stones of a battle as the staging and the report show them. The server says only which skills fired and what damage was done;
/// every single gain is worked out here.
/// </summary>
public partial class StandardBattleIngameChaostone
{
    readonly List<ChaostoneData> _chaostoneDatas = [];
    readonly CAttributeType _enemyAdvantageAttribute;
    readonly ClassEventModel? _classEvent;

    /// <param name="slots">all four, the blank ones too</param>
    public StandardBattleIngameChaostone(IReadOnlyList<BattleDeckChaostone> slots, CAttributeType advantage, ClassEventModel? classEvent = null)
    {
        (_enemyAdvantageAttribute, _classEvent) = (advantage, classEvent);
        foreach (var (index, slot) in slots.Index().Where(static slot => !slot.Item.IsBlank))
        {
            var same = _chaostoneDatas.Find(stone => stone.ChaostoneModel.CharaModel.CharaGroupId == slot.CharaModel.CharaGroupId);
            _chaostoneDatas.Add(new((CBattleDeckPosition)index + 1, same?.CharaPosition ?? (CharaPosition)GetCharaCount(),
                (ChaostonePosition)_chaostoneDatas.Count, slot));
        }
    }

    /// <summary>In the order of their places.</summary>
    public IReadOnlyList<ChaostoneData> ChaostoneDatas => _chaostoneDatas;

    public int TotalDamamge { get; private set; }
    public List<GainData> LinkSkillGainDatas { get; private set; } = [];
    public EnemyGaugeData EnemyGauge { get; private set; } = null!;

    public void SetResult(BattleReports reports, BattleLinkSkillModelCollection links)
    {
        TotalDamamge = reports.BattleDamage;
        var addValue = new BattleCommon.SkillCalcAddValue(_classEvent);
        LinkSkillGainDatas = _chaostoneDatas.ConvertAll(stone =>
            new GainData(stone, SkillTarget.All, links.Sum(link => BattleCommon.CalcChaostoneLinkSkill(stone.ChaostoneValue, link, addValue))));
        var skills = _chaostoneDatas.ConvertAll(stone => new BattleCommon.DeckActiveSkill(stone.DeckPosition, stone.ChaostoneModel,
            reports.ActivatedChaoskillInfoList.Find(fired => fired.Position == stone.DeckPosition)?.ChaoskillModelCollection ?? []));
        var final = BattleCommon.CalcChaostoneEachPower(skills, links, (int)_enemyAdvantageAttribute, _classEvent);
        var skilled = BattleCommon.CalcChaostoneEachPowerWithOutEffectiveAttribute(skills, links, (int)_enemyAdvantageAttribute, _classEvent);
        foreach (var (i, stone) in _chaostoneDatas.Index())
        {
            (stone.ActiveSkills, stone.FinalPower, stone.SkillGain) = (skills[i].Chaoskills, final[i].Total, skilled[i].Total - skilled[i].BaseValue);
            stone.TotalDamage = reports.DamageInfoList.FindLast(report => report.Position == stone.DeckPosition)?.BattleDamage ?? 0;
        }
        EnemyGauge = GetEnemyGaugeData();
    }

    public int GetCharaCount() => _chaostoneDatas.DistinctBy(static stone => stone.CharaPosition).Count();
    public List<ChaostoneData> GetChaostoneDatas(CharaPosition position) => _chaostoneDatas.FindAll(stone => stone.CharaPosition == position);
    public int GetChaostoneDamageTotal(CharaPosition position) => GetChaostoneDatas(position).Sum(static stone => stone.TotalDamage);

    /// <summary>What all but the main hero have done.</summary>
    public int GetFinishBeforeTotalDamage() =>
        _chaostoneDatas.Where(static stone => stone.CharaPosition != CharaPosition.Chara1).Sum(static stone => stone.TotalDamage);

    /// <summary>What the fired skills of one stone with that target give. Those for all name every stone, also one that gains nothing.</summary>
    public List<GainData> GetGainData(ChaostonePosition position, SkillTarget target)
    {
        var owner = _chaostoneDatas[(int)position];
        var deck = _chaostoneDatas.ConvertAll(static stone => stone.ChaostoneValue);
        var effects = owner.ActiveSkills.Where(skill => TargetOf(skill) == target)
            .SelectMany(skill => BattleCommon.CalcChaostone(owner.ChaostoneValue, skill, deck, (int)_enemyAdvantageAttribute, _classEvent))
            .ToLookup(static effect => effect.Value, static effect => effect.Gain);
        var gains = _chaostoneDatas.Select(stone => new GainData(stone, target, effects[stone.ChaostoneValue].Sum()));
        return target switch
        {
            SkillTarget.Self => [.. gains.Where(gain => gain.Stone == owner)],
            SkillTarget.All => [.. gains.OrderBy(gain => gain.Stone != owner)],
            _ => [.. gains.Where(static gain => gain.Value > 0)],
        };
    }

    /// <summary>A share of the power that the stones have at this moment.</summary>
    public List<GainData> GetAdvantageGainDatas(CharaPosition position) =>
    [
        .. GetChaostoneDatas(position).Where(stone => stone.ChaostoneModel.AttributeType == (int)_enemyAdvantageAttribute)
            .Select(static stone => new GainData(stone, SkillTarget.Self, BattleCommon.CalcAdvantageValue(stone.ChaostoneValue))),
    ];

    protected virtual EnemyGaugeData GetEnemyGaugeData() => new(GetCharaCount());
}
