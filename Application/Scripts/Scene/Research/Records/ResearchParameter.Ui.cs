/*
 * Holds the values that the fixed parts of the screen are set to, such as mood, energy,
 * attributes, hints and drops. A DataUi groups them, with null for a part that the record says
 * nothing about, and the factory methods of ResearchParameter fill it. Most of the pieces are
 * plain records, but Enegry works out the band of energy to be lost, and CharaAttribute is a
 * running total that can be added to. PartTurnParam, DropItem, Enegry and ClassEventDropItem serve
 * effects as well.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>What the fixed parts of the screen can be told.</summary>
public sealed partial class ResearchParameter
{
    /// <summary>
    /// CreateTextBox and the CreateMentalUi that takes a change of mood set PlayUi; the other
    /// factories leave it at the enum's default.
    /// </summary>
    public sealed class DataUi
    {
        /// <summary>What is animated when the record is played; all else is only applied.</summary>
        public PlayUi PlayUi { get; init; }
        public Mental? Mental { get; init; }
        public Enegry? Enegry { get; init; }
        public TextBox? TextBox { get; init; }
        public PartTurnParam? PartTurnParam { get; init; }
        public CharaAttribute? CharaAttribute { get; init; }
        public Request? Request { get; init; }
        public Hint? Hint { get; init; }
        public DropItem? DropItem { get; init; }
        public TargetEmotion? TargetEmotion { get; init; }
        public ClassEventDropItem? ClassEventDropItem { get; init; }
    }

    public sealed record DataCharaBackEffect(PartTurnParam PartTurnParam);
    public sealed record Mental(CResearchMentalType MentalType, bool IsUp);
    /// <summary>
    /// Shared by the screen, the effects and the layer behind the characters. CreatePartTurnEffect
    /// is the factory that passes a real IsBonusZone; the other two pass false.
    /// </summary>
    public sealed record PartTurnParam(byte Part, byte Turn, bool IsBonusZone);
    public sealed record Request(bool IsActive);
    public sealed record Hint(string HintText);
    /// <summary>
    /// The screen's record carries the count and no callback, while the effect's record carries the
    /// callback and a count of 0.
    /// </summary>
    public sealed record DropItem(CResearchItemDropRarity Rarity, int Num, Action? ActionEffectEnd);
    public sealed record TargetEmotion(ResearchModel ResearchModel, bool IsFirst);

    /// <param name="IsTypeWait">the text comes only when the gains beside it have been shown</param>
    public sealed record TextBox(string WindowText, bool IsTypeWait)
    {
        public Func<Task>? FuncWaitBeforeTask { get; set; }
    }

    /// <summary>The gauge stands at <see cref="Current"/>; the band from there up to <see cref="Decrease"/> is about to be lost.</summary>
    public sealed class Enegry(ushort current, ushort max, short heal, bool isDecreaseEqual)
    {
        public short Heal { get; } = heal;
        public ushort Current { get; } = current;
        public ushort Max => max;
        /// <summary>
        /// Current is the level after the change, so a negative heal is subtracted to get back the
        /// level before it. With current 30 and heal -20 this is 50, and the band runs from 30 to
        /// 50. Without a cost, or with isDecreaseEqual, it equals Current and there is no band.
        /// </summary>
        public ushort Decrease { get; private set; } = (ushort)(heal < 0 && !isDecreaseEqual ? current - heal : current);

        /// <summary>
        /// At 0 the level before the cost can't be worked out from heal, since the cost may have
        /// been larger than what was left.
        /// </summary>
        readonly bool _isEmptied = heal < 0 && !isDecreaseEqual && current == 0;

        /// <summary>A cost beyond what is left shows a band only as long as what is left.</summary>
        public void SetDecreaseOverride(ushort value)
        {
            // With current 0 and heal -20, Decrease starts at 20; if 12 was left, passing 12
            // shortens the band to that. In other cases the value is ignored, because the computed
            // band already fits.
            if (_isEmptied) Decrease = value;
        }
    }

    /// <summary>
    /// Copies the four numbers at creation, so Add moves the displayed totals and leaves the run's
    /// own values alone.
    /// </summary>
    public sealed class CharaAttribute(ResearchProgressUserData.DataAttribute values)
    {
        public ushort Red { get; private set; } = values.Red;
        public ushort Blue { get; private set; } = values.Blue;
        public ushort Green { get; private set; } = values.Green;
        public ushort Yellow { get; private set; } = values.Yellow;

        /// <summary>
        /// A type outside the four colours reads as 0, and Add ignores it in the same way.
        /// </summary>
        public int Of(CAttributeType type) => type switch
        {
            CAttributeType.Red => Red, CAttributeType.Blue => Blue, CAttributeType.Yellow => Yellow, CAttributeType.Green => Green, _ => 0,
        };

        /// <summary>
        /// The value may be negative. The sum has to stay within 0 to 65535, because the cast back
        /// to ushort does not clamp it.
        /// </summary>
        public void Add(int value, CAttributeType type)
        {
            switch (type)
            {
                case CAttributeType.Red: Red = (ushort)(Red + value); break;
                case CAttributeType.Blue: Blue = (ushort)(Blue + value); break;
                case CAttributeType.Yellow: Yellow = (ushort)(Yellow + value); break;
                case CAttributeType.Green: Green = (ushort)(Green + value); break;
            }
        }
    }

    public sealed class ClassEventDropItem
    {
        /// <summary>
        /// Has meaning once IsDefaultDrop is true; before that it is merely the enum's default.
        /// </summary>
        public CResearchItemDropRarity Rarity { get; private set; }
        public Action? ActionEffectEnd { get; init; }
        public int Num { get; init; }
        public bool IsDefaultDrop { get; private set; }
        public bool IsEventDrop { get; set; }

        /// <summary>
        /// Sets flag and rarity together, so that IsDefaultDrop is not true without a rarity.
        /// IsEventDrop is separate, and both kinds of drop can be set on one record.
        /// </summary>
        public void SetDefaultDropRarity(CResearchItemDropRarity rarity) => (IsDefaultDrop, Rarity) = (true, rarity);
    }
}
