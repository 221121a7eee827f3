/*
 * Holds what the staging and the report know of each stone, of the gains from its skills and of
 * the enemy's gauge. ChaostoneData is the live entry, whose ChaostoneValue changes during the
 * staging; FinishData and ReportSkillData are made from it with a final power and a ChaostoneValue
 * of their own. BattleSkillGainData sorts the gains of one stone's fired skills by target, and
 * EnemyGaugeData splits the gauge among the heroes.
 */
using Pelso.CommonComponent.BattleDeck;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public partial class StandardBattleIngameChaostone
{
    /// <summary>Stones of one person share the hero's place; a blank slot takes no place at all.</summary>
    public class ChaostoneData(CBattleDeckPosition deckPosition, CharaPosition charaPosition, ChaostonePosition position, BattleDeckChaostone stone)
    {
        /// <summary>With a power of its own, which the staging does not change.</summary>
        protected ChaostoneData(ChaostoneData staged, int finalPower)
            : this(staged.DeckPosition, staged.CharaPosition, staged.ChaostonePosition, staged.ChaostoneModel) =>
            (Sprite, DamageInfo, ChaostoneValue.Total) = (staged.Sprite, staged.DamageInfo, finalPower);

        public CBattleDeckPosition DeckPosition => deckPosition;
        public CharaPosition CharaPosition => charaPosition;
        public ChaostonePosition ChaostonePosition => position;
        public BattleDeckChaostone ChaostoneModel => stone;
        public Sprite? Sprite { get; set; }

        /// <summary>Grows as the staging plays the gains.</summary>
        public BattleCommon.ChaostoneValue ChaostoneValue { get; } = new(stone);

        /// <summary>
        /// Null until the damage is known. The derived records copy this reference when they are
        /// made, so it has to be set before them; otherwise they report a damage of 0.
        /// </summary>
        public StandardBattleIngameDamageInfo.Damage? DamageInfo { get; set; }

        /// <summary>
        /// Searches all skills of the stone, fired or not, and gives null for one that it does not
        /// have.
        /// </summary>
        public ChaoskillModel.ChaoskillInfoWithLevel? GetChaoskillInfoWithLevel(long chaoskillId) =>
            stone.Chaoskills.FirstOrDefault(skill => skill.ChaoskillId == chaoskillId);
    }

    public sealed class FinishData(ChaostoneData staged, int finalPower) : ChaostoneData(staged, finalPower)
    {
        /// <summary>The damage that the stone has done.</summary>
        public int CoefficientAddValue => DamageInfo?.BattleDamege ?? 0;
    }

    /// <param name="skillGain">from skills and links</param>
    public sealed class ReportSkillData(ChaostoneData staged, int finalPower, int skillGain, IEnumerable<long> activeSkillIds)
        : ChaostoneData(staged, finalPower)
    {
        /// <summary>
        /// Kept as a set of ids, since the rows in Skill are built from all the stone's skills and
        /// have to be checked against the fired ones.
        /// </summary>
        readonly HashSet<long> _activeSkillIds = [.. activeSkillIds];

        public sealed class SkillData(ChaoskillModel.ChaoskillInfoWithLevel skill)
        {
            public ChaoskillModel.ChaoskillInfoWithLevel ChaoskillInfoWithLevel => skill;
            public Sprite? SpriteIcon { get; set; }
            public Sprite? SpriteFrame { get; set; }
            public bool IsActive { get; set; }
        }

        public int TotalDamage => DamageInfo?.BattleDamege ?? 0;
        /// <summary>
        /// The gain without the advantage, although the final power of the same row includes it.
        /// </summary>
        public int SkillGain => skillGain;
        public List<SkillData> Skill { get; } = [.. staged.ChaostoneModel.Chaoskills.Select(static skill => new SkillData(skill))];

        /// <summary>
        /// Every row starts inactive, so no skill shows as fired until this is called. It sets both
        /// true and false and may be repeated.
        /// </summary>
        public void SetDisplaySkillActive() => Skill.ForEach(skill => skill.IsActive = _activeSkillIds.Contains(skill.ChaoskillInfoWithLevel.ChaoskillId));
    }

    public sealed record GainData(ChaostoneData Stone, SkillTarget SkillTarget, int Value);

    /// <summary>What the fired skills of one stone give, by whom they raise.</summary>
    public class BattleSkillGainData(ChaostoneData owner, CAttributeType advantage)
    {
        /// <summary>
        /// Holds a target only if at least one fired skill has it; for the others GetGainData gives
        /// null rather than an empty list.
        /// </summary>
        readonly Dictionary<SkillTarget, List<GainData>> _list = [];

        public ChaostonePosition ChaostonePosition => owner.ChaostonePosition;

        /// <summary>Skills for all name every stone, also one that gains nothing.</summary>
        public void Set(IEnumerable<ChaoskillModel.ChaoskillInfoWithLevel> fired, List<ChaostoneData> stones)
        {
            // The live values of the stones, not copies: they serve below as the keys by which
            // gains find their way back to the stones.
            var deck = stones.ConvertAll(static stone => stone.ChaostoneValue);
            // Skills with the same target are merged into one list, so that each stone appears
            // there once with the sum: gains of 100 and 50 from two skills for all become one
            // entry of 150.
            foreach (var skills in fired.GroupBy(TargetOf).Where(static skills => skills.Key != SkillTarget.None))
            {
                // ChaostoneValue has no equality of its own, so the lookup goes by reference and
                // two stones of equal power stay apart.
                var effects = skills.SelectMany(skill => CalcChaostonValue(owner.ChaostoneValue, skill, deck, advantage))
                    .ToLookup(static effect => effect.Value, static effect => effect.Gain);
                // A lookup gives an empty sequence for a key it lacks, so a stone without an
                // effect gets 0 instead of an error.
                var gains = stones.Select(stone => new GainData(stone, skills.Key, effects[stone.ChaostoneValue].Sum()));
                // Self keeps just the owner, even with a gain of 0. For All the owner comes first,
                // because false sorts before true, and the others keep their order since the sort
                // is stable. The remaining target, Chara, drops stones that gain nothing.
                _list[skills.Key] = skills.Key switch
                {
                    SkillTarget.Self => [.. gains.Where(gain => gain.Stone == owner)],
                    SkillTarget.All => [.. gains.OrderBy(gain => gain.Stone != owner)],
                    _ => [.. gains.Where(static gain => gain.Value > 0)],
                };
            }
        }

        public List<GainData>? GetGainData(SkillTarget target) => _list.GetValueOrDefault(target);

        /// <summary>
        /// An override must return the same ChaostoneValue objects that it got in the deck, or Set
        /// will not find their gains.
        /// </summary>
        protected virtual List<(BattleCommon.ChaostoneValue Value, int Gain)> CalcChaostonValue(BattleCommon.ChaostoneValue self,
            ChaoskillModel.ChaoskillInfoWithLevel skill, List<BattleCommon.ChaostoneValue> deck, CAttributeType attribute) =>
            BattleCommon.CalcChaostone(self, skill, deck, (int)attribute);
    }

    /// <summary>Every hero takes an equal share; an enemy who stays keeps a sliver.</summary>
    public class EnemyGaugeData(int count)
    {
        public int Count => count;
        public float FillStart { get; protected set; } = 1;
        public float Decrease { get; protected set; } = 1f / count;
        /// <summary>
        /// Where the gauge stands when all heroes but one have struck: with four of them 1 - .25 *
        /// 3 = .25, which leaves the last share for the finish.
        /// </summary>
        public float FillSkipBeforeFinish => FillStart - Decrease * (Count - 1);
        public float FillFinish { get; protected set; }

        /// <summary>
        /// Until this is called FillFinish is 0, the same as for a win.
        /// </summary>
        public virtual void SetWin(bool isWin) => FillFinish = isWin ? 0 : .05f;
    }
}
