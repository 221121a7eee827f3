/*
 * Turns a failed request into a dialog and a result that says whether to retry or to go to the
 * title. Open first sorts out the failures that need a special way on and answers for them itself;
 * the rest open this dialog with the exception as its argument. There the facilitator hands the
 * exception to a model, the presenter reads it to show the message, and DialogMain turns the
 * tapped button into the result.
 */
using Pelso.Engine.Platform;

namespace Pelso.Scene.Dialog;

/// <summary>Tells that a request failed and asks whether to try again or to go back to the title.</summary>
public sealed class HttpRequestErrorDialog() : DialogBase<HttpRequestErrorDialogFacilitator>(DialogSize.DialogS, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog_Text/Dialog_TextS.prefab")
{
    public override string TitleText => NormalDialog.Title(28);

    /// <summary>
    /// Throws at once on a cancelled token, before anything is shown. The special cases all return
    /// (true, false), which is to the title without a retry.
    /// </summary>
    public static async Task<IHttpRequestErrorDialogResult> Open(PelsoHttpRequestException exception, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        switch (exception.StatusCode, exception.ErrorCode)
        {
            case (430, 2):
                await NormalDialog.Tell(34, 144, BotButton.Pink(NormalDialog.Button(14)), cancellationToken);
                // Reached only after the player has closed the message.
                OpenStorePage();
                return new DialogResult(true, false);
            case (503, 1):
                await DialogManager.Open<MaintenanceDialog>(null, cancellationToken);
                return new DialogResult(true, false);
            // Matches only while ServerInside.Game is set; otherwise (500, 2) falls to the default
            // and shows its listed text.
            case (500, 2) when ServerInside.Game is { } server:
                await OfferNewFile(server, cancellationToken);
                return new DialogResult(true, false);
            default:
                return (DialogResult)await DialogManager.Open<HttpRequestErrorDialog>(new DialogArgs(exception), cancellationToken);
        }
    }

    /// <summary>The file is damaged. Without another one the title would only lead back here.</summary>
    static async Task OfferNewFile(Server.GameServer server, CancellationToken cancellationToken)
    {
        // The date decides the wording only: with one, the button offers Player_PutBack, without
        // one Save_BeginAnew. Both lead to the same PutCopyBack call.
        var date = ServerInside.DateOfCopy;
        var text = date != null ? StringCategory.UISystem.Text("Player_Damaged", date) : Text("Player_DamagedForGood");
        var button = Text(date != null ? "Player_PutBack" : "Save_BeginAnew");
        // Ask gives the index of the tapped button, so 1 is the pink one. After any other answer
        // the file is left alone, and Open still leads to the title.
        if (await NormalDialog.Ask(Text("Save_Title"), text, [BotButton.Gray(NormalDialog.Button(12)), BotButton.Pink(button)], cancellationToken) == 1)
            server.PutCopyBack();

        static string Text(string key) => StringCategory.UISystem.Text(key);
    }

    public static void OpenStorePage() => Browser.Open(ReviewManager.StorePage);

    public sealed record DialogArgs(PelsoHttpRequestException Exception) : IDialogArgs;

    public sealed record DialogResult(bool IsTitleTop, bool IsRetry) : IHttpRequestErrorDialogResult;
}

public sealed class HttpRequestErrorDialogModelException : ModelBase
{
    /// <summary>
    /// Null until SetException has run, in spite of its type.
    /// </summary>
    public PelsoHttpRequestException CurrentException { get; private set; } = null!;
    public void SetException(PelsoHttpRequestException exception) => CurrentException = exception;
}

public sealed class HttpRequestErrorDialogFacilitator : DialogFacilitatorBase<HttpRequestErrorDialog.DialogArgs>
{
    public HttpRequestErrorDialogFacilitator() =>
        AddModels(new HttpRequestErrorDialogModelErrorMessage(), new HttpRequestErrorDialogModelButtonContent(), new HttpRequestErrorDialogModelException());

    /// <summary>
    /// Depends on the failure, so Args must be set before this is read.
    /// </summary>
    protected override BotButton[] Buttons => GetModel<HttpRequestErrorDialogModelButtonContent>()!.GetErrorMessage(Args.Exception);

    protected override PresenterBase CreatePresenter() => new HttpRequestErrorDialogPresenterMain(Roles);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // Done before the base call, so that the exception is in the model by the time the
        // presenter's Start reads it.
        GetModel<HttpRequestErrorDialogModelException>()!.SetException(Args.Exception);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var buttons = CurrentFrame.BotButtonSet!;
        // Index 0 means retry only in a double set, where Retry comes first. A lone button also
        // gives 0, but the type check turns that into the way to the title: [Retry, ToTitle] with
        // tap 0 gives (false, true), [ToTitle] with tap 0 gives (true, false).
        var isRetry = await buttons.WhenButtonTap(cancellationToken) == 0 && buttons.CurrentButtonType == DialogButtonType.Double;
        return new HttpRequestErrorDialog.DialogResult(!isRetry, isRetry);
    }
}

public sealed class HttpRequestErrorDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    public override Task Start(CancellationToken cancellationToken)
    {
        var exception = Roles.Model<HttpRequestErrorDialogModelException>().CurrentException;
        Roles.View<TextDialogViewBody>().SetText(Roles.Model<HttpRequestErrorDialogModelErrorMessage>().GetErrorMessage(exception));
        return Task.CompletedTask;
    }
}
