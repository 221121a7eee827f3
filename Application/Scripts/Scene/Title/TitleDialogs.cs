using Pelso.Scene.Dialog;

namespace Pelso.Scene.Title;

/// <summary>Text dialogs as the title's flows use them: numbered texts, and cancel before OK.</summary>
static class TitleDialogs
{
    const double Mebi = 1.0 / (1 << 20), Kibi = 1.0 / (1 << 10);

    public static string Title(int number) => StringManager.GetString(StringCategory.NormalDialogTitle, $"NormalDialogTitle{number}");
    public static string Body(int number) => StringManager.GetString(StringCategory.NormalDialogText, $"NormalDialogText{number}");
    public static string Button(int number) => StringManager.GetString(StringCategory.NormalDialogButtonText, $"NormalDialogButtonText{number}");

    public static (DialogButtonColor, string)[] CancelOrOk =>
        [(DialogButtonColor.Gray, StringManager.GetDialogStringCancel()), (DialogButtonColor.Pink, StringManager.GetDialogStringOk())];

    /// <summary>A message with one button.</summary>
    public static Task<TextDialogBase.DialogResult> Tell(int title, int body, DialogButtonColor color, DialogButtonSEType sound, string button, CancellationToken cancellationToken) =>
        TextDialogS.Open(Title(title), Body(body), DialogButtonType.Single, [(color, sound, button)], cancellationToken);

    public static Task TellCopied(CancellationToken cancellationToken) =>
        Tell(42, 214, DialogButtonColor.Gray, DialogButtonSEType.Tap, StringManager.GetDialogStringClose(), cancellationToken);

    /// <summary>What a download is for, how large it is, and what to mind.</summary>
    public static string DownloadBody(int text, double bytes) => $"{Body(text)}\n{Size(bytes, 10, 11)}\n\n{Body(12)}";

    /// <summary>A download's size in the text for mebibytes, or in the one for gibibytes.</summary>
    public static string Size(double bytes, int mebibyteText, int gibibyteText) =>
        bytes * Mebi < 1024 ? string.Format(Body(mebibyteText), bytes * Mebi) : string.Format(Body(gibibyteText), bytes * Mebi * Kibi);
}
