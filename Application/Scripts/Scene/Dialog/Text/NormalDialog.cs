namespace Pelso.Scene.Dialog;

/// <summary>Text dialogs made of the numbered titles, texts and captions.</summary>
public static class NormalDialog
{
    const double Mebi = 1.0 / (1 << 20), Kibi = 1.0 / (1 << 10);
    const double LeastShown = .1;

    public static string Title(int number) => StringCategory.NormalDialogTitle.Text($"NormalDialogTitle{number}");
    public static string Body(int number) => StringCategory.NormalDialogText.Text($"NormalDialogText{number}");
    public static string Button(int number) => StringCategory.NormalDialogButtonText.Text($"NormalDialogButtonText{number}");

    public static (DialogButtonColor, string)[] CancelOrOk =>
        [(DialogButtonColor.Gray, StringManager.GetDialogStringCancel()), (DialogButtonColor.Pink, StringManager.GetDialogStringOk())];

    /// <summary>A small message with one button.</summary>
    public static Task<int> Tell(int title, int body, BotButton button, CancellationToken cancellationToken) =>
        Ask(Title(title), Body(body), [button], cancellationToken);

    /// <summary>A small question; answers with the place of the button, from 0.</summary>
    public static async Task<int> Ask(string title, string body, BotButton[] buttons, CancellationToken cancellationToken) =>
        (await TextDialogS.Open(title, body, (DialogButtonType)buttons.Length, [.. buttons], cancellationToken))
        .ButtonIndex;

    public static Task TellCopied(CancellationToken cancellationToken) => Tell(42, 214, BotButton.Close.Tapping, cancellationToken);

    /// <summary>What a download is for, how large it is, and what to mind.</summary>
    public static string DownloadBody(int text, double bytes) => $"{Body(text)}\n{Size(bytes, 10, 11)}\n\n{Body(12)}";

    /// <summary>A download's size in the text for mebibytes, or in the one for gibibytes.</summary>
    public static string Size(double bytes, int mebibyteText, int gibibyteText) =>
        bytes * Mebi < 1024 ? string.Format(Body(mebibyteText), Math.Max(LeastShown, bytes * Mebi)) : string.Format(Body(gibibyteText), bytes * Mebi * Kibi);
}
