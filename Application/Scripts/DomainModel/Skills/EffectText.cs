using System.Globalization;

namespace Pelso.DomainModel;

internal static class EffectText
{
    /// <summary>Hundredths without needless zeros: 1250 is 12.5.</summary>
    public static string OfHundredths(int value) => (value / 100m).ToString("0.##", CultureInfo.InvariantCulture);

    public static string Fill(string detail, string value, bool isRaisedByEvent) =>
        string.Format(detail, isRaisedByEvent ? $"<color=#FFE600>{value}</color>" : value);
}
