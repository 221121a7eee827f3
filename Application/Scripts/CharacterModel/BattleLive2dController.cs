namespace Pelso.Live2D;

/// <summary>Shows a hero ready for battle.</summary>
public sealed class BattleLive2dController : StillController
{
    static readonly FilmStage Heroes = new("BattleLive2DCamera", 28, 5000);

    protected override FilmStage Stage => Heroes;

    public static string GetLoadPath(int charaId, int variationId, int suitId) =>
        string.Format("Live2D/BtlLive2D/BtlLive2D_{0:D4}_{1:D4}_{2:D2}/BtlLive2D_{0:D4}_{1:D4}_{2:D2}", charaId, variationId, suitId);

    public static Task LoadModel(string loadPath, CancellationToken loading, CancellationToken unload) => Heroes.Load(loadPath, loading, unload);
    public static void Release(bool dropTemplates) => Heroes.Release(dropTemplates);
}
