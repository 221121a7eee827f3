namespace Pelso.Scene.Adv;

/// <summary>The words that stand for the player in a script.</summary>
public sealed record AdvPlayer(string FirstName, string FirstPerson)
{
    const string NameToken = "《FirstName》", PersonToken = "《P》", Watashi = "私", Boku = "僕";

    public static AdvPlayer Default { get; } = new("スナオ", Watashi);

    public static AdvPlayer Of(UserStatusModel status) => new(Text.Literal(status.PlayerName), (int)status.FirstPersonType == 1 ? Watashi : Boku);

    public static bool IsMeant(string label) => label is NameToken or PersonToken;

    public string Replace(string text) => text.Replace(NameToken, FirstName).Replace(PersonToken, FirstPerson);
}
