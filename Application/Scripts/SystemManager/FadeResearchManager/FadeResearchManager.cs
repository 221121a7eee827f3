/*
 * Gives static access to the one cover and keeps the flag that tells whether it is in. Initialize
 * must run before the other calls, since they go through the controller it stores. FadeIn and
 * FadeOut do nothing if the flag already has their result, while FadeOn and FadeOff run
 * regardless.
 */
namespace Pelso.SystemManager;

/// <summary>Covers and uncovers the screen between the stagings of a training run, and knows which of both it is.</summary>
public sealed class FadeResearchManager : SystemManagerBase<FadeResearchManager>
{
    IFadeResearchController _fadeResearchController = null!;
    bool _isIn;

    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _fadeResearchController = requiredPrefab.FadeResearchController;
        // Comes before SetReady, so that the controller has recorded its sorting order by the time
        // the manager reports ready.
        _fadeResearchController.OnInit();
        SetReady(true);
        return Task.CompletedTask;
    }

    public static bool IsIn => Manager._isIn;

    public static async Task FadeIn(CancellationToken cancellationToken)
    {
        if (IsIn) return;
        await Controller.FadeIn(cancellationToken);
        // Set only after the animation has ended: if it throws or is cancelled, the flag stays
        // false and a later FadeIn plays again.
        Manager._isIn = true;
    }

    public static async Task FadeOut(CancellationToken cancellationToken)
    {
        // The flag starts as false, so a FadeOut before the first cover returns at once.
        if (!IsIn) return;
        await Controller.FadeOut(cancellationToken);
        Manager._isIn = false;
    }

    public static async Task FadeOn(CancellationToken cancellationToken)
    {
        await Controller.FadeOn(cancellationToken);
        Manager._isIn = true;
    }

    public static async Task FadeOff(CancellationToken cancellationToken)
    {
        await Controller.FadeOff(cancellationToken);
        Manager._isIn = false;
    }

    public static void SetColorByColorSetIndex(int index) => Controller.SetColorByColorSetIndex(index);
    public static void SetColorByEpType(CEpCategory epCategory) => Controller.SetColorByEpType(epCategory);
    public static void SetColorByClassType(CClassType classType) => Controller.SetColorByClassType(classType);
    public static void SetOrderInLayerOverDialog() => Controller.SetOrderInLayerOverDialog();
    public static void ResetOrderInLayer() => Controller.ResetOrderInLayer();

    static IFadeResearchController Controller => Manager._fadeResearchController;
}
