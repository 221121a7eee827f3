namespace Pelso.Playtest.Samples;

/// <param name="open">opens it as the game does: the dialog's <c>Open</c></param>
public abstract class DialogSample<TDialog>(Func<CancellationToken, Task> open) : Sample where TDialog : IDialog, new()
{
    protected DialogSample() : this(static token => DialogManager.Open<TDialog>(null, token)) { }

    public override Type Shows => typeof(TDialog);
    public override bool IsSeen => Walk.All<DialogFrame>().Count > 0;

    public override Task Open(Walk walk)
    {
        var opening = Opening(Backdrop.Create().Token);
        opening.Forget(Name);
        var isBanner = new TDialog().DialogSize == DialogSize.DialogTop;
        return walk.Until(() => opening.IsFaulted || Walk.IsOpen<TDialog>() || isBanner && IsSeen, $"open {Name}");
    }

    async Task Opening(CancellationToken cancellationToken)
    {
        try { await open(cancellationToken); }
        // The player has read of it and has chosen the title.
        catch (PelsoHttpRequestException) { }
    }
}
