namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>A dialog that one tap in its body ends, once the choice is stored. Its only button at the foot gives up.</summary>
public abstract class ChoiceFacilitatorBase<TArgs> : DialogFacilitatorBase<TArgs> where TArgs : IDialogArgs
{
    protected abstract IChoiceModel Choice { get; }

    protected abstract IDialogResult Conclude(bool isCancel);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        using var asking = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        var first = await Task.WhenAny(CurrentFrame.BotButtonSet!.WhenButtonTap(asking.Token), Choice.Chosen);
        await first;
        asking.Cancel();
        var isCancel = first != Choice.Chosen;
        if (!isCancel) await Choice.Request(cancellationToken);
        return Conclude(isCancel);
    }
}
