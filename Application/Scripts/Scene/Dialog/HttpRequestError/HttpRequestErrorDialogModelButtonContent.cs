namespace Pelso.Scene.Dialog;

/// <summary>The ways on that a failure leaves.</summary>
public sealed class HttpRequestErrorDialogModelButtonContent : ModelBase
{
    public List<(DialogButtonColor, DialogButtonSEType, string)> GetErrorMessage(PelsoHttpRequestException exception) =>
        (exception.StatusCode, exception.ErrorCode) switch
        {
            (432, 2 or 11 or 12) or (480, 21) => [(DialogButtonColor.Pink, DialogButtonSEType.Confirm, StringManager.GetDialogStringOk())],
            (494, 2) => RetryOrTitle(),
            _ => HttpRequestErrorDialogModelErrorMessage.IsListed(exception) ? [ToTitle()] : RetryOrTitle(),
        };

    static (DialogButtonColor, DialogButtonSEType, string) ToTitle() => (DialogButtonColor.Pink, DialogButtonSEType.Confirm, Label(12));
    static List<(DialogButtonColor, DialogButtonSEType, string)> RetryOrTitle() => [(DialogButtonColor.Mint, DialogButtonSEType.Confirm, Label(13)), ToTitle()];
    static string Label(int number) => StringCategory.NormalDialogButtonText.Text($"{StringCategory.NormalDialogButtonText}{number}");
}
