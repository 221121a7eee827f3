/*
 * Takes one dialog through Download, Load, Create, Open and Dispose, in the order in which
 * DialogManager.Open calls them. The prefab handler supplies the body, the facilitator runs the
 * dialog's own steps, and a frame borrowed from DialogManager surrounds both title and body.
 * Create has to come before Open, which uses the frame that Create stored. Dialogs of size
 * DialogTop branch off into OpenTopDialog.
 */
namespace Pelso.SystemManager;

/// <summary>Carries one opening of one dialog from its start to its end.</summary>
public sealed class DialogHandler<TDialog> : DisposableBase where TDialog : IDialog, new()
{
    readonly TDialog _dialog = new();
    readonly IDialogFacilitator _facilitator;
    readonly PrefabHandler _prefabHandler;
    DialogFrame? _dialogFrame;
    SceneObject? _dialogBody;

    public DialogHandler()
    {
        _facilitator = _dialog.CreateFacilitator();
        _prefabHandler = PrefabManager.GetPrefabHandler(_dialog.DialogBodyPath);
    }

    public DialogSize DialogSize => _dialog.DialogSize;
    public string ResourcePath => _prefabHandler.ResourcePath;
    public bool IsDownloaded => _prefabHandler.IsDownloaded;
    public bool IsLoaded => _prefabHandler.IsLoaded;
    public bool IsUnloaded => _prefabHandler.IsUnloaded;

    public void SetDialogArgs(IDialogArgs? dialogArgs) => _facilitator.SetDialogArgs(dialogArgs);

    public async Task Download(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        MethodCompiler.CompileAround(typeof(TDialog));
        await _prefabHandler.Download(true, true, cancellationToken);
        await _facilitator.Download(cancellationToken);
    }

    public async Task Load(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Both load side by side; if one fails, WhenAll still waits for the other before it
        // throws.
        await Task.WhenAll(_facilitator.Load(cancellationToken), _prefabHandler.Load(cancellationToken));
    }

    public async Task Create(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Stored at once, so that OnDispose gives the frame back even if a later step here throws.
        var frame = _dialogFrame = DialogManager.GetDialogFrame(_dialog.DialogSize);
        // The frame may still carry another dialog's look, so it is reset before this dialog's
        // title and buttons are set.
        frame.Refresh();
        frame.SetTitleText(_dialog.TitleText);
        frame.SetTopButtonType(_dialog.TopButtonType);
        frame.SetBotButtonType(_dialog.BotButtonType);
        _facilitator.SetDialogFrame(frame);
        _dialogBody = _prefabHandler.Create(frame.Body);
        await _facilitator.OnCreate(_dialogBody, cancellationToken);
    }

    /// <summary>Taps are on only while the dialog waits for its answer; however it ends, the gate is as it was before.</summary>
    public async Task<IDialogResult> Open(IDialogArgs? dialogArgs, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (_dialog.DialogSize == DialogSize.DialogTop) return await OpenTopDialog(dialogArgs, cancellationToken);
        // Linked to the caller's token but cancelled in the outer finally as well, so whatever a
        // facilitator step or the back key action ties to it ends with the dialog. Disposing the
        // source alone would not cancel it.
        using var opening = Opening(cancellationToken);
        var frame = _dialogFrame!;
        // No using declaration, because the variable gets a second hold once the answer is there;
        // the outer finally releases the one it has by then.
        var hold = ScreenTapManager.HoldTap();
        try
        {
            await _facilitator.BeforeDialogIn(dialogArgs, frame, opening.Token);
            DialogManager.ActivateDialogFrame(frame);
            try
            {
                await frame.In(opening.Token);
                await _facilitator.AfterDialogIn(opening.Token);
                // Let go only after the frame has come in and AfterDialogIn is done, so taps
                // during the entrance do not count as an answer.
                hold.Dispose();
                _facilitator.SetBackKeyAction(opening.Token);
                DialogManager.Waiting.Add(_dialog);
                var result = await _facilitator.DialogMain(opening.Token);
                DialogManager.Waiting.Remove(_dialog);
                // Taken again before the dialog leaves, so a second tap cannot reach it on its way
                // out.
                hold = ScreenTapManager.HoldTap();
                await _facilitator.BeforeDialogOut(opening.Token);
                await frame.Out(opening.Token);
                await _facilitator.AfterDialogOut(opening.Token);
                return result;
            }
            finally
            {
                // Covers a DialogMain that throws or is cancelled. After a normal answer the
                // dialog is already off the list, and Remove does nothing.
                DialogManager.Waiting.Remove(_dialog);
                // Belongs to the inner try, so a frame is taken down only if ActivateDialogFrame
                // has returned; a failure in BeforeDialogIn skips it.
                DialogManager.DeactivateDialogFrame(frame);
            }
        }
        finally
        {
            hold.Dispose();
            opening.Cancel();
        }
    }

    /// <summary>A banner over everything: it neither holds taps nor dims, and plays once.</summary>
    public async Task<IDialogResult> OpenTopDialog(IDialogArgs? dialogArgs, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        using var opening = Opening(cancellationToken);
        var frame = _dialogFrame!;
        try
        {
            await _facilitator.BeforeDialogIn(dialogArgs, frame, opening.Token);
            // Unlike in Open, this runs before the frame is activated, as InOut plays entrance and
            // exit in one go and leaves no moment between them.
            await _facilitator.AfterDialogIn(opening.Token);
            DialogManager.ActivateDialogFrameTop(frame);
            try
            {
                await frame.InOut(opening.Token);
                var result = await _facilitator.DialogMain(opening.Token);
                await _facilitator.BeforeDialogOut(opening.Token);
                await _facilitator.AfterDialogOut(opening.Token);
                return result;
            }
            finally
            {
                DialogManager.DeactivateDialogFrameTop(frame);
            }
        }
        finally
        {
            opening.Cancel();
        }
    }

    static CancellationTokenSource Opening(CancellationToken cancellationToken) =>
        CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);

    protected override void OnDispose(bool isDisposing)
    {
        if (isDisposing) _prefabHandler.Dispose();
        // After a reboot there may be no ready manager to take the frame. The frame itself is null
        // if Create was never reached.
        if (DialogManager.IsReady) DialogManager.ReturnDialogFrame(_dialogFrame);
        // Dispose cannot await, so the unloading runs on by itself, with no token that could stop
        // it halfway.
        _facilitator.Unload(CancellationToken.None).Forget($"unload {typeof(TDialog).Name}");
    }
}
