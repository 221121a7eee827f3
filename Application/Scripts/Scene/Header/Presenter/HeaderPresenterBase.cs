/*
 * Ties one layout's view to the header models. The facilitator calls Prepare, then Start, and
 * Leave at the end; Prepare makes the token that the bindings live under and Leave disposes it, so
 * the same layout can be prepared again later. In and Out show and hide the view in between
 * without touching the bindings, and share IsIn as the last wish.
 */
namespace Pelso.Scene.Header;

/// <summary>Binds whatever parts its layout has, while that layout is the active one.</summary>
public abstract class HeaderPresenterBase(Roles roles, HeaderType type, HeaderViewTypeBase view) : PresenterBase(roles)
{
    readonly Cancellation _active = new();

    public HeaderType Type => type;

    /// <summary>Shown or on its way in.</summary>
    public bool IsIn { get; private set; }

    public override Task Prepare(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Must come before the bindings below, since they register with this token.
        _active.CreateCancellationTokenSource(Token);
        var (status, info, dialog) = (Roles.Model<HeaderModelUserStatus>(), Roles.Model<HeaderModelHeaderInfo>(), Roles.Model<HeaderModelDialog>());
        Follow(status.RP, view.SetRP);
        Follow(status.BP, view.SetBP);
        Follow(status.Coin, view.SetCoin);
        Follow(status.DiamondTotal, view.SetDiamond);
        Follow(info.TitleText, view.SetTitleText);
        Follow(info.TickerText, view.SetTickerText);
        Follow(info.IsBackEnabled, view.SetEnableBackButton);
        Follow(view.OnClickBackButton, _ => Roles.Model<HeaderModelBack>().OnClickBackButton());
        Follow(view.OnClickFullScreenButton, _ => Roles.Model<HeaderModelFullScreen>().OnClickFullScreenButton());
        Follow(view.OnClickBpRecoveryButton, _ => dialog.OnClickBpRecoveryButton());
        Follow(view.OnClickRpRecoveryButton, _ => dialog.OnClickRpRecoveryButton());
        Follow(view.OnClickShopButton, _ => dialog.OnClickShopButton());
        // The menu gets the presenter's Token, not the one of _active, so a change of layout does
        // not cancel it. The sound is None because the model plays its own; the help button below
        // works the same way.
        view.OnClickStorageButton.Bind(() => Roles.Model<HeaderModelStorageMenu>().OpenStorageMenu(Token), _active.Token, DialogButtonSEType.None);
        view.OnTapHelpButton.Bind(() => Roles.Model<HeaderModelHelpButton>().OpenHelpDialog(Token), _active.Token, DialogButtonSEType.None);
        return Task.CompletedTask;
    }

    public override Task Start(CancellationToken cancellationToken) => In(cancellationToken);

    public override Task Leave(CancellationToken cancellationToken)
    {
        // Goes first, so that taps and new values no longer reach the layout while it moves out.
        _active.Dispose();
        return Out(cancellationToken);
    }

    public Task In(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // A repeated call returns at once, so the entry animation does not start over.
        if (IsIn) return Task.CompletedTask;
        IsIn = true;
        view.SetActive(true);
        return view.In(cancellationToken);
    }

    /// <summary>A scene may leave in the middle of this, or ask for the header again; the last wish holds.</summary>
    public async Task Out(CancellationToken cancellationToken)
    {
        if (!IsIn) return;
        // Cleared before the animation, so that an In during it is not turned away as a repeat.
        IsIn = false;
        // The view is switched off even if the animation fails or is cancelled. If In has set IsIn
        // again meanwhile, it stays on.
        try { await view.Out(cancellationToken); }
        finally { if (!IsIn) view.SetActive(false); }
    }

    void Follow<T>(Observable<T> changes, Action<T> action) => changes.Subscribe(action).RegisterTo(_active.Token);
}
