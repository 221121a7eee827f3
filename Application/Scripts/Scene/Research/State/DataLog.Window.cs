/*
 * Builds the short messages of the text box by choosing or computing the number of a stored text.
 * Some methods return a string; others append to a StringBuilder, so that several messages can
 * share one box, as in TaskPlayResearchReward, which trims the last line break.
 * SetAreaSpotWindowTextTemplate has to be called before GetWindowTextAreaSuccess, which depends on
 * the district stored there.
 */
using System.Text;

namespace Pelso.Scene.Research;

public sealed partial class ResearchProgressUserData
{
    /// <summary>The short texts of the screen's text box.</summary>
    public sealed partial class DataLog
    {
        const int FirstGainText = 6, PlainSuccessText = 1, TrainingText = 19, BondTrainingText = 20;

        CResearchArea _area;

        public static string GetMessageWindowText(int number, params ReadOnlySpan<object?> values) =>
            StringCategory.ResearchMessageWindowText.Text($"ResearchMessageWindowText{number}", values);

        public void SetAreaSpotWindowTextTemplate(AreaModel area) => _area = area.Area;

        /// <summary>
        /// Red, Blue, Yellow and Green take texts 6 to 9, by their distance from Red.
        /// </summary>
        public string GetWindowTextAttribute(CAttributeType type, int amount) => GetMessageWindowText(FirstGainText + (type - CAttributeType.Red), amount);
        public void GetWindowTextAttribute(StringBuilder text, CAttributeType type, int amount) => Line(text, GetWindowTextAttribute(type, amount));

        /// <summary>
        /// Without gains the result is an empty string.
        /// </summary>
        public string GetWindowTextAttribute(IEnumerable<(CAttributeType Type, int Amount)> gains) =>
            string.Join('\n', gains.Select(gain => GetWindowTextAttribute(gain.Type, gain.Amount))).TrimEnd();

        /// <summary>Every district but the first has a text for each of its four places.</summary>
        public void GetWindowTextAreaSuccess(StringBuilder text, string placeName, CAttributeType color, CResearchAreaResultType result)
        {
            // The district's value picks a block of four texts and the colour the place within it:
            // value 2 starts at 17, so Red is 17 and Green 20, and value 3 starts at 21. The first
            // district uses text 1 whatever the colour.
            var number = _area > CResearchArea.Central_Area ? 4 * (int)_area + 9 + (color - CAttributeType.Red) : PlainSuccessText;
            var isBond = result is CResearchAreaResultType.BondSuccess or CResearchAreaResultType.BondGreatSuccess;
            Line(text, GetMessageWindowText(number, placeName, KindOfTraining(isBond)));
        }

        /// <summary>
        /// A fall in mood has its own text, 4 in place of 3. Unlike the other appending methods,
        /// this one adds no line break.
        /// </summary>
        public void GetWindowTextFaild(StringBuilder text, string placeName, bool isBond, bool isMentalDown) =>
            text.Append(GetMessageWindowText(isMentalDown ? 4 : 3, placeName, KindOfTraining(isBond)));

        public void GetWindowTextBondUp(StringBuilder text) => Line(text, GetMessageWindowText(10));
        public void GetWindowTextDropItem(StringBuilder text) => Line(text, GetMessageWindowText(11));
        public void GetWindowTextSpotLevelUp(StringBuilder text, string placeName) => Line(text, GetMessageWindowText(12, placeName));
        public string GetWindowTextAmuletValue() => GetMessageWindowText(15);

        static string KindOfTraining(bool isBond) => GetOthersText(isBond ? BondTrainingText : TrainingText);
        static string GetOthersText(int number) => StringCategory.Others.Text($"Others{number}");
        static void Line(StringBuilder text, string line) => text.Append(line).Append('\n');
    }
}
