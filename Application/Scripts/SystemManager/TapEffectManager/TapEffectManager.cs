/*
 * Takes the controller from the prefab and forwards the switching to it; effects are on once
 * Initialize has run.
 */
namespace Pelso.SystemManager;

/// <summary>The small burst at every touch.</summary>
public sealed class TapEffectManager : SystemManagerBase<TapEffectManager>
{
    TapEffectController _tapEffectController = null!;

    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _tapEffectController = requiredPrefab.TapEffectController;
        _tapEffectController.Init();
        SetReady(true);
        EnableEffect();
        return Task.CompletedTask;
    }

    /// <summary>
    /// Enabling again also stops running bursts and returns to the first effect.
    /// </summary>
    public static void EnableEffect() => Manager._tapEffectController.EnableEffect();
    public static void DisableEffect() => Manager._tapEffectController.DisableEffect();
}
