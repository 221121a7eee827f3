/*
 * Builds the texts of the log from numbered strings. A method for each kind of recorded entry
 * picks the text numbers by the entry's outcome, gathers the lines in reading order and hands them
 * to Write, which adds the title and the card's picture. TaskSetResumuLogData calls these methods
 * as it walks through the entries. CreateRewardLog supplies the lines about gains that several
 * kinds of entry share, and If supplies a line that depends on a condition.
 */
namespace Pelso.Scene.Research;

public sealed partial class ResearchProgressUserData
{
    /// <summary>One titled text for each entry of the log.</summary>
    public sealed partial class DataLog
    {
        /// <summary>
        /// Red, Blue, Yellow and Green take texts 9 to 12, so the enum must keep these four in that
        /// order; CreateRewardLog counts up from Red in the same way.
        /// </summary>
        const int FirstLogGainText = 9;

        public static string GetMessageLogText(int number, params ReadOnlySpan<object?> values) =>
            StringCategory.ResearchLog.Text($"ResearchLog{number}", values);
        public static string GetMessageLogTitlte(string key) => StringCategory.UIStory.Text(key);
        /// <summary>
        /// The number is padded to two digits: a mood with the value 3 looks up Mental_03.
        /// </summary>
        public static string GetLogMentalTypeString(CResearchMentalType mood) => StringCategory.UIResearch.Text($"Mental_{(int)mood:D2}");

        /// <summary>Nothing for a gain below 1.</summary>
        public static string GetLogAttributeString(CAttributeType type, int gain) =>
            gain < 1 ? "" : GetMessageLogText(FirstLogGainText + (type - CAttributeType.Red), gain);

        /// <summary>Appends a text to the log.</summary>
        /// <param name="cardId">whose picture stands beside it; the main card's, unless another is named</param>
        public void Write(string titleKey, IEnumerable<string> lines, long? cardId = null) =>
            ResearchLogManager.AddText(string.Concat(lines.Select(static line => line + '\n')), cardId ?? MainCardId, GetMessageLogTitlte(titleKey));

        /// <summary>
        /// The last argument puts the support card's picture beside the text in place of the main
        /// card's.
        /// </summary>
        public void SetLogSupportEffect(ISupportEffectInfoWithCardModel effect) => Write("Log_Support",
            [GetMessageLogText(1, effect.CardModel.CardName, effect.CardModel.CharaModel.CharaName), GetMessageLogText(33, effect.EffectName)],
            effect.CardModel.CardId);

        /// <summary>
        /// The entry must hold both the card and the effect. The card looks up its own effect by
        /// id, which yields the form with card data that the other overload needs.
        /// </summary>
        void SetLogSupportEffect(ResearchLogModel entry) =>
            SetLogSupportEffect(entry.SupportCardModel!.GetSupportEffectInfo(entry.SupportEffectModel!.EffectId));

        void SetLogAreaSuccess(ResearchLogModel entry)
        {
            var place = entry.ResearchPlaceModel!.PlaceModel.Name;
            // The four kinds of success have their own texts; whatever else is recorded falls to
            // 6.
            var result = entry.ResearchAreaResultType switch
            {
                CResearchAreaResultType.Success => 5, CResearchAreaResultType.GreatSuccess => 4, CResearchAreaResultType.BondSuccess => 8,
                CResearchAreaResultType.BondGreatSuccess => 7, _ => 6,
            };
            // The order here is the order in the log: place, cost, outcome, gains, and then the
            // place's new level if it rose.
            Write("Log_Research", [GetMessageLogText(2, place), Cost(entry), GetMessageLogText(result), .. CreateRewardLog(entry),
                .. If(entry.IsResearchPlaceLvUp, 19, place)]);
        }

        void SetLogHoliday(ResearchLogModel entry) =>
            Write("Log_Holiday", [GetMessageLogText(entry.ResearchHolidayResultType == CHolidayResultOfEnergy.Success ? 21 : 20), .. CreateRewardLog(entry)]);

        void SetLogRequest(ResearchLogModel entry) => Write("Log_Request",
        [
            Cost(entry), GetMessageLogText(entry.ResearchRequestResultType == CResearchRequestResultType.Success ? 24 : 23), .. CreateRewardLog(entry),
            .. If(entry.SupportEpOccurrenceBonus > 0, 25, entry.SupportEpOccurrenceBonus),
        ]);

        void SetLogTargetCheck(ResearchLogModel entry) => Write("Log_SpRequest",
            [GetMessageLogText(entry.TargetCheckResultType == CResearchTargetCheckResultType.Success ? 31 : 32), .. CreateRewardLog(entry)]);

        void SetLogAmuletValue(IAttributeValue bonus) =>
            Write("Log_Chaostone", [GetMessageLogText(30), GetLogAttributeString(bonus.AttributeType, bonus.Value)]);

        /// <summary>
        /// A bonus for a single colour has a text from 35 to 38, the one for all colours 34, and
        /// the effect's value is filled in.
        /// </summary>
        void SetLogAmuletEffect(ResearchPartSkillModel skill) => Write("Log_RSkill", [GetMessageLogText(27), GetMessageLogText(skill.EffectType switch
        {
            CResearchPartSkillEffectType.EmotionBonusRed => 35, CResearchPartSkillEffectType.EmotionBonusBlue => 36,
            CResearchPartSkillEffectType.EmotionBonusYellow => 37, CResearchPartSkillEffectType.EmotionBonusGreen => 38,
            CResearchPartSkillEffectType.EmotionBonusAll => 34, CResearchPartSkillEffectType.EnergyCostDown => 29, _ => 0,
        }, skill.EffectValue)]);

        /// <summary>
        /// The skill is recorded as an entry of its own, which the caller looks up in the same
        /// group; null adds no lines.
        /// </summary>
        void SetLogEpReward(ResearchLogModel entry, ResearchLogModel? skill) => Write("Log_Ep", [.. CreateRewardLog(entry), .. SetLogRewardSkill(skill)]);

        /// <summary>
        /// The text for the highest level is given the name alone, without a level.
        /// </summary>
        static string[] SetLogRewardSkill(ResearchLogModel? entry) => entry?.ChaoskillState switch
        {
            ChaoskillState.New => [GetMessageLogText(16, entry.ChaoskillModel!.SkillName, entry.ChaoskillLv)],
            ChaoskillState.LvUp => [GetMessageLogText(17, entry.ChaoskillModel!.SkillName, entry.ChaoskillLv)],
            ChaoskillState.LvMax => [GetMessageLogText(18, entry.ChaoskillModel!.SkillName)],
            _ => [],
        };

        /// <summary>
        /// Yields up to three lines, for colours, energy and mood, and none when nothing was gained
        /// or changed.
        /// </summary>
        static IEnumerable<string> CreateRewardLog(ResearchLogModel entry)
        {
            int[] values = [entry.Red, entry.Blue, entry.Yellow, entry.Green];
            var gains = values.Select(static (gain, i) => GetLogAttributeString(CAttributeType.Red + i, gain));
            // Colours without a gain are dropped and the rest share one line: Red 5, Blue 0,
            // Yellow 3, Green 0 gives texts 9 and 11 with a space between them.
            if (string.Join(' ', gains.Where(static gain => gain.Length > 0)) is [_, ..] line) yield return line;
            if (entry.Energy > 0) yield return GetMessageLogText(13, entry.Energy);
            // The direction of the change picks the text, 14 for better and 15 for worse, while
            // the mood named in it is the one in entry.Mental. With 0 there is no line.
            var mood = entry.MentalChangeType switch
            {
                CResearchMentalChangeType.RecoveryOneStep or CResearchMentalChangeType.RecoveryTwoStep => 14,
                CResearchMentalChangeType.DepressioneOneStep or CResearchMentalChangeType.DepressioneTwoStep => 15,
                _ => 0,
            };
            if (mood > 0) yield return GetMessageLogText(mood, GetLogMentalTypeString((CResearchMentalType)entry.Mental));
        }

        static string Cost(ResearchLogModel entry) => GetMessageLogText(3, entry.Energy);
        /// <summary>
        /// An empty array vanishes when it is spread into a list, so a condition that fails leaves
        /// no blank line.
        /// </summary>
        static string[] If(bool holds, int text, object value) => holds ? [GetMessageLogText(text, value)] : [];
    }
}
