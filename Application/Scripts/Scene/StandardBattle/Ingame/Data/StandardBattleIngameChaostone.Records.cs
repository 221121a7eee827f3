using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Drawing;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public partial class StandardBattleIngameChaostone
{
    /// <summary>Stones of one person share the hero's place; a blank slot takes no place at all.</summary>
    public sealed class ChaostoneData(CBattleDeckPosition deckPosition, CharaPosition charaPosition, ChaostonePosition position, BattleDeckChaostone stone)
    {
        public CBattleDeckPosition DeckPosition => deckPosition;
        public CharaPosition CharaPosition => charaPosition;
        public ChaostonePosition ChaostonePosition => position;
        public BattleDeckChaostone ChaostoneModel => stone;
        public Sprite? Sprite { get; set; }

        /// <summary>Grows as the staging plays the gains.</summary>
        public BattleCommon.ChaostoneValue ChaostoneValue { get; } = new(stone);

        /// <summary>Those that fired.</summary>
        public IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> ActiveSkills { get; set; } = [];

        /// <summary>With skills, links and advantage, however far the staging has come.</summary>
        public int FinalPower { get; set; }

        /// <summary>From skills and links.</summary>
        public int SkillGain { get; set; }

        public int TotalDamage { get; set; }
    }

    public sealed record GainData(ChaostoneData Stone, SkillTarget SkillTarget, int Value);

    /// <summary>Every hero takes an equal share; an enemy who stays keeps a sliver.</summary>
    public class EnemyGaugeData(int count)
    {
        public float FillStart { get; protected set; } = 1;
        public float Decrease { get; protected set; } = 1f / count;
        public float FillSkipBeforeFinish => FillStart - Decrease * (count - 1);
        public float FillFinish { get; protected set; }

        public virtual void SetWin(bool isWin) => FillFinish = isWin ? 0 : .05f;
    }
}
