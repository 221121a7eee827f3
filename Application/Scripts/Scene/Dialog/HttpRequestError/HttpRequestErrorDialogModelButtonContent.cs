/*
 * Chooses the buttons of the request error dialog from the status and error code.
 */
namespace Pelso.Scene.Dialog;

/// <summary>The ways on that a failure leaves.</summary>
public sealed class HttpRequestErrorDialogModelButtonContent : ModelBase
{
    static BotButton Retry => new(DialogButtonColor.Mint, DialogButtonSEType.Confirm, NormalDialog.Button(13));
    static BotButton ToTitle => BotButton.Pink(NormalDialog.Button(12));

    /// <summary>
    /// The order of the arms matters: (432, 2) is listed too, so it must be caught before the
    /// second arm. (494, 2) is listed but still offers a retry, as unlisted failures do.
    /// </summary>
    public BotButton[] GetErrorMessage(PelsoHttpRequestException exception) => (exception.StatusCode, exception.ErrorCode) switch
    {
        (432, 2 or 11 or 12) or (480, 21) => [BotButton.Ok],
        not (494, 2) when HttpRequestErrorDialogModelErrorMessage.IsListed(exception) => [ToTitle],
        _ => [Retry, ToTitle],
    };
}
