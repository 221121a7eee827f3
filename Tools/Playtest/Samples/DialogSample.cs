namespace Pelso.Playtest.Samples;

/// <param name="open">opens it as the game does: the dialog's <c>Open</c></param>
public abstract class DialogSample<TDialog>(Func<CancellationToken, Task> open) : Sample where TDialog : IDialog, new()
{
    protected DialogSample() : this(static token => DialogManager.Open<TDialog>(null, token)) { }

    public override Type Shows => typeof(TDialog);
    public override bool IsPiece => IsBanner;
    public override bool IsSeen => Walk.All<DialogFrame>().Count > 0;

    static bool IsBanner => new TDialog().DialogSize == DialogSize.DialogTop;

    public override async Task Open(Walk walk)
    {
        var opening = Opening((await Backdrop.CreateRoom()).Token);
        opening.Forget(Name);
        await walk.Until(() => opening.IsFaulted || Walk.IsOpen<TDialog>() || IsBanner && IsSeen, $"open {Name}");
    }

    async Task Opening(CancellationToken cancellationToken)
    {
        try { await open(cancellationToken); }
        // The player has read of it and has chosen the title.
        catch (PelsoHttpRequestException) { }
    }
}
