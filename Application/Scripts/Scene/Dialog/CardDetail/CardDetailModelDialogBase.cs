namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>Opens what the details of every card lead to.</summary>
public abstract class CardDetailModelDialogBase : ModelBase
{
    public Task OpenChaoskillList(List<IChaoskillWithLevel> skills, CancellationToken token) =>
        CardChaoskillListDialog.Open(new() { ChaoskillWithLevels = skills }, token);
}
