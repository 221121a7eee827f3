using System.Globalization;

namespace Pelso.DomainModel;

internal static class EffectText
{
    const string Raised = "<color=#FFE600>", RaisedOnPaper = "<color=#E8590C>";

    /// <summary>Hundredths without needless zeros: 1250 is 12.5.</summary>
    public static string OfHundredths(int value) => (value / 100m).ToString("0.##", CultureInfo.InvariantCulture);

    public static string Fill(string detail, string value, bool isRaisedByEvent) =>
        string.Format(detail, isRaisedByEvent ? $"{Raised}{value}</color>" : value);

    /// <summary>The yellow of a raised value cannot be read on a white card.</summary>
    public static string OnPaper(string detail) => detail.Replace(Raised, RaisedOnPaper);
}
