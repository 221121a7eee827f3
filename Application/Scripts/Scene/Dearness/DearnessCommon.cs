namespace Pelso.Scene.Dearness;

/// <summary>What the base and the private room share.</summary>
public static class DearnessCommon
{
    public const string Prefabs = "Application/Resource/UI/Scene/Dearness/Prefab/", Dialogs = Prefabs + "PrefabParts/Dialog/";
    public const int KnockSound = 53;

    /// <summary>The two forms of one person.</summary>
    public const long FirstForm = 9, SecondForm = 17;

    public static bool IsTutorialEnd => DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.DearnessTop);

    /// <summary>Of the rows that a level has reached, those of the highest level.</summary>
    public static List<TRow> Reached<TRow>(this IEnumerable<TRow> rows, Func<TRow, long> levelOf, int level) =>
        [.. rows.Where(row => levelOf(row) <= level).GroupBy(levelOf).MaxBy(static group => group.Key) ?? Enumerable.Empty<TRow>()];

    public static TRow? AnyOne<TRow>(this List<TRow> rows) where TRow : class => rows.Count == 0 ? null : rows[Dice.Shared.Next(rows.Count)];

    /// <returns>the choice made in a dialog's body, or none when a button at its foot came first</returns>
    public static async Task<TChoice?> ChoiceOrClose<TChoice>(this IDialogFrame frame, Task<TChoice> choice, CancellationToken token) where TChoice : class
    {
        using var asking = CancellationTokenSource.CreateLinkedTokenSource(token);
        await await Task.WhenAny(frame.BotButtonSet!.WhenButtonTap(asking.Token), choice);
        asking.Cancel();
        return choice.IsCompleted ? await choice : null;
    }
}
