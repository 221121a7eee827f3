namespace Pelso.Scene.Dearness;

/// <summary>What the base and the private room share.</summary>
public static class DearnessCommon
{
    public const string Prefabs = "Application/Resource/UI/Scene/Dearness/Prefab/", Dialogs = Prefabs + "PrefabParts/Dialog/";
    public const int KnockSound = 53;

    /// <summary>The two forms of one person.</summary>
    public const long FirstForm = 9, SecondForm = 17;

    public static bool IsTutorialEnd => DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.DearnessTop);

    public static void PlayMusic() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");

    /// <summary>Of the rows that a level has reached, those of the highest level.</summary>
    public static List<TRow> Reached<TRow>(this IEnumerable<TRow> rows, Func<TRow, long> levelOf, int level) =>
        [.. rows.Where(row => levelOf(row) <= level).GroupBy(levelOf).MaxBy(static group => group.Key) ?? Enumerable.Empty<TRow>()];

    public static TRow? AnyOne<TRow>(this List<TRow> rows) where TRow : class => rows.Count == 0 ? null : rows[Dice.Shared.Next(rows.Count)];

    /// <summary>Tells how something locked is earned; answers with the place of the button.</summary>
    public static async Task<int> TellCondition(string body, CancellationToken token, params BotButton[] offers) =>
        (await Dialog.TextDialogM.Open(Dialog.NormalDialog.Title(24), body, (DialogButtonType)(offers.Length + 1),
            [.. offers.Prepend(BotButton.Gray(Dialog.NormalDialog.Button(4))).Select(static button => (button.Color, button.SE, button.Text))], token))
        .ButtonIndex;
}
