/*
 * Holds a birthday as four digits, month then day, and reports a change only while they form a
 * real date.
 */
using System.Globalization;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class PlayerProfileModelBirthdayData : FormModel
{
    /// <summary>
    /// A leap year, so that "0229" is read as 20000229 and accepted.
    /// </summary>
    const string LeapYear = "2000";

    public string Birthday { get; private set; } = "";
    /// <summary>
    /// The check guards the slice: "0229" gives "02", while an unfinished "0" gives "" instead of
    /// throwing.
    /// </summary>
    public string BirthdayMonth => IsChanged ? Birthday[..2] : "";
    public string BirthdayDay => IsChanged ? Birthday[2..] : "";

    public override bool IsChanged => DateOnly.TryParseExact(LeapYear + Birthday, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out _);

    public void SetBirthday(string text) => Birthday = text;
}
