/*
 * Turns the player's name and first person into the words that replace the two tokens in a
 * script's text.
 */
namespace Pelso.Scene.Adv;

/// <summary>The words that stand for the player in a script.</summary>
public sealed record AdvPlayer(string PlayerFirstName, string PlayerFirstPerson)
{
    const string NameToken = "《FirstName》", PersonToken = "《P》", Watashi = "私", Boku = "僕";

    public static AdvPlayer Default { get; } = new(AdvSetting.DefaultPlayerFirstName, Watashi);

    /// <summary>
    /// Any type other than Watashi gives 僕.
    /// </summary>
    public static AdvPlayer Of(UserStatusModel status) =>
        new(Text.Literal(status.PlayerName), status.FirstPersonType == CFirstPersonType.Watashi ? Watashi : Boku);

    /// <summary>
    /// Only a label that is exactly a token counts, not one that contains it.
    /// </summary>
    public static bool IsMeant(string label) => label is NameToken or PersonToken;

    public string ReplaceName(string text) => text.Replace(NameToken, PlayerFirstName).Replace(PersonToken, PlayerFirstPerson);
}
