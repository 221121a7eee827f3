/*
 * Holds the numbers on display: energy, mood, the four colours, dropped items and points. They are
 * kept apart from the run so that the screen can show an old value, a preview or a step in between
 * while the run already has the new one. The methods named FromStatus,
 * SetCurrentAttributeValueToData and SetDropItemNum with a run copy the run's values over; the
 * other setters take values from the caller. Members that read the run need one, so without it the
 * caller sets values directly or, for the colours, overrides the properties.
 */
namespace Pelso.Scene.Research;

/// <summary>What the screen shows between two answers of the server. Each record also works without a run, as in the tutorial.</summary>
public sealed partial class ResearchProgressUserData
{
    public sealed class DataEnegy(ushort max, ResearchModel? run)
    {
        public ushort Max { get; } = max;
        public ushort Enegy { get; private set; } = max;

        /// <summary>What would be left after the command that the player is considering.</summary>
        public ushort PseudoEnegy { get; private set; } = max;

        public void SetEnegyFromStatus() => SetEnegy((ushort)run!.Energy);
        /// <summary>
        /// Also sets the preview, so a new real value ends whatever command was being considered.
        /// </summary>
        public void SetEnegy(ushort value) => Enegy = PseudoEnegy = Math.Min(Max, value);
        /// <summary>
        /// A cost is a negative change. It is counted from Enegy and not from the last preview, so
        /// trying several commands in turn does not add up. With 80 of 100, a change of +50 shows
        /// 100 and one of -90 shows 0.
        /// </summary>
        public void SetUseEnegy(short change) => PseudoEnegy = (ushort)Math.Clamp((int)Calc(change), 0, Max);
        public short Calc(short change) => (short)(Enegy + change);
        /// <summary>
        /// Uses the unclamped result, because the preview stops at 0 and would hide a shortage: 30
        /// with a change of -50 gives -20, so the command cannot be paid.
        /// </summary>
        public bool IsUseEnegyFulfill(short change) => Calc(change) >= 0;
    }

    public sealed class DataMental(ResearchModel? run)
    {
        public CResearchMentalType Mental { get; set; } = run?.Mental ?? CResearchMentalType.Normal;

        public void SetMentalFromStatus() => Mental = run!.Mental;

        public (bool IsChanged, (CResearchMentalType Before, CResearchMentalType After) Moods) SetMentalFromStatusAndGetEffectData()
        {
            // The shown mood has to be taken before the next call overwrites it, or no change
            // would ever be found.
            var before = Mental;
            SetMentalFromStatus();
            return (Mental != before, (before, Mental));
        }
    }

    /// <summary>The four colours twice: as the server has them now, and as they were noted before the latest change.</summary>
    public class DataAttribute(ResearchModel? run)
    {
        public Data DataRed { get; } = new(CAttributeType.Red, "RED　+");
        public Data DataBlue { get; } = new(CAttributeType.Blue, "BLUE　+");
        public Data DataYellow { get; } = new(CAttributeType.Yellow, "YELLOW　+");
        public Data DataGreen { get; } = new(CAttributeType.Green, "GREEN　+");

        /// <summary>
        /// These four are virtual so that a subclass can supply the values where there is no run.
        /// </summary>
        public virtual ushort Red => (ushort)run!.AttributeValueSet.Red.Value;
        public virtual ushort Blue => (ushort)run!.AttributeValueSet.Blue.Value;
        public virtual ushort Yellow => (ushort)run!.AttributeValueSet.Yellow.Value;
        public virtual ushort Green => (ushort)run!.AttributeValueSet.Green.Value;

        /// <summary>
        /// The array is new on each use, but it holds the same four objects, so values written
        /// through it stay.
        /// </summary>
        Data[] Datas => [DataRed, DataBlue, DataYellow, DataGreen];

        public ushort GetAttributeValue(CAttributeType type) => type switch
        {
            CAttributeType.Red => Red, CAttributeType.Blue => Blue, CAttributeType.Yellow => Yellow, CAttributeType.Green => Green, _ => 0,
        };

        public ushort GetAttributeValueFromData(CAttributeType type) => Find(type)?.Val ?? 0;
        public IAttributeValue? GetAttributeSet(IAttributeValueSet set, CAttributeType type) => Find(type) == null ? null : set.GetAttributeValue(type);
        /// <summary>
        /// Call this before the run changes; afterwards GetAttributeValueFromData still gives the
        /// old value to count up from.
        /// </summary>
        public void SetCurrentAttributeValueToData() => Array.ForEach(Datas, data => data.Val = GetAttributeValue(data.AttributeType));

        public void AddAttributeValue(short gain, CAttributeType type, out string text)
        {
            text = "";
            if (Find(type) is not { } data) return;
            // Only the noted value moves, not the run's. Red noted at 40 with a gain of 12 becomes
            // 52, and the text ends in +12. A negative gain leaves the value as it is.
            data.Val += (ushort)Math.Max(gain, (short)0);
            text = data.LogText + gain;
        }

        Data? Find(CAttributeType type) => Array.Find(Datas, data => data.AttributeType == type);

        public sealed record Data(CAttributeType AttributeType, string LogText)
        {
            public ushort Val { get; set; }
        }
    }

    public sealed class DataDropItem
    {
        readonly Dictionary<CResearchItemDropRarity, int> _counts = new() { [CResearchItemDropRarity.N] = 0, [CResearchItemDropRarity.R] = 0 };

        public int GetDropItemNum(CResearchItemDropRarity rarity) => _counts[rarity];
        public void SetDropItemNum(CResearchItemDropRarity rarity, int num) => _counts[rarity] = num;
        /// <summary>
        /// Adding reads the old count first, so a rarity that has no entry yet throws; N and R are
        /// there from the start.
        /// </summary>
        public void AddDropItemNum(CResearchItemDropRarity rarity, int num) => _counts[rarity] += num;

        public void SetDropItemNum(ResearchModel run) =>
            (_counts[CResearchItemDropRarity.N], _counts[CResearchItemDropRarity.R]) = (run.DropItemNumN, run.DropItemNumR);
    }

    public sealed class DataPoint
    {
        int usePoint;

        public int Total { get; private set; }
        public int Goal { get; private set; }
        public int Expectation { get; private set; }
        /// <summary>
        /// Spent points are kept beside the total, so a new total still has them taken off: 500
        /// with 200 spent gives 300, and after SetPoint(600) it gives 400.
        /// </summary>
        public int Current => Total - usePoint;

        public void SetGoalPoint() => Goal = CTargetCheckCondition.TargetCheckCondition;
        public void SetPoint(int value) => (Total, Expectation) = (value, 0);
        public void SetExpectation(int value) => Expectation = value;
        public void AddUsePoint(int value) => usePoint += value;
    }
}
