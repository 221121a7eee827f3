namespace Pelso.Playtest.Samples;

/// <param name="open">opens it as the game does: the dialog's <c>Open</c></param>
/// <param name="behind">the screen that opens the dialog; without it a room stands there</param>
public abstract class DialogSample<TDialog>(Func<CancellationToken, Task> open, Sample? behind = null) : Sample where TDialog : IDialog, new()
{
    protected DialogSample() : this(static token => DialogManager.Open<TDialog>(null, token)) { }

    public override Type Shows => typeof(TDialog);
    public override bool IsPiece => IsBanner;
    public override bool OpensAgain => true;
    public override bool IsSeen => Walk.All<DialogFrame>().Count > 0;

    static bool IsBanner => new TDialog().DialogSize == DialogSize.DialogTop;

    public override async Task Prepare(Walk walk)
    {
        if (behind == null) return;
        await behind.Prepare(walk);
        await behind.Open(walk);
        await behind.Pose(walk);
    }

    public override async Task Open(Walk walk)
    {
        var opening = Opening(behind == null ? (await Backdrop.CreateRoom()).Token : default);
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
