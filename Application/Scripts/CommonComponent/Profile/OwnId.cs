/*
 * Shows, reads and copies the player's open id: Grouped spaces it for reading, Read takes it back
 * with or without the spaces, and Copy puts the bare digits on the clipboard before a dialog
 * opens.
 */
using System.Globalization;
using Pelso.Engine.Events;
using Pelso.Scene;
using Pelso.Scene.Dialog;

namespace Pelso.CommonComponent;

/// <summary>The number that players tell one another.</summary>
public static class OwnId
{
    const int Digits = 12;

    public static long Value => DomainModelManager.GetUserStatusModel().OpenId;

    /// <summary>
    /// Groups of three from the right: 123456789012 becomes "123 456 789 012".
    /// </summary>
    public static string Grouped(long id) => id.ToString("N0", CultureInfo.InvariantCulture).Replace(',', ' ');

    /// <returns>none unless it is twelve digits, grouped or not</returns>
    public static long? Read(string text) =>
        text.Replace(" ", "") is { Length: Digits } digits && long.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out var id) ? id : null;

    public static Task Copy(CancellationToken cancellationToken)
    {
        Clipboard.Text = Value.ToString(CultureInfo.InvariantCulture);
        return NormalDialog.Tell(42, 159, BotButton.Close, cancellationToken);
    }
}
