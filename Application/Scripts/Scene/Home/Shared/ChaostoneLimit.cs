using Pelso.Scene.Dialog;

namespace Pelso.Scene.Home;

/// <summary>No run begins while there is no room for its stone.</summary>
public static class ChaostoneLimit
{
    public static int Count => DomainModelManager.GetAllChaostoneModelCollection().Count;
    public static bool IsReached => Count >= CChaostone.ChaostoneMaxPossession;

    /// <summary>Offers the way to where stones are given up.</summary>
    public static async Task Tell(int count, int max, CancellationToken cancellationToken)
    {
        BotButton[] buttons = [BotButton.Close, BotButton.Pink(NormalDialog.Button(7))];
        if (await NormalDialog.Ask(NormalDialog.Title(17), string.Format(NormalDialog.Body(23), count, max), buttons, cancellationToken) == 1)
            SceneEntrance.Enter(SceneGroupType.Torix);
    }
}
