/*
 * Gives static access to the blur effect and its end. Initialize has to run first, since it takes
 * the volume controller from the required prefab.
 */
using Pelso.PostEffects;

namespace Pelso.SystemManager;

public sealed class PostEffectManager : SystemManagerBase<PostEffectManager>
{
    VolumeController _volumeController = null!;

    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _volumeController = requiredPrefab.PostEffectController;
        SetReady(true);
        return Task.CompletedTask;
    }

    public static void PlayBlurEffect01() => Manager._volumeController.PlayBlurEffect01(4, 1);
    public static void EndPostEffect() => Manager._volumeController.StopPostEffect();
}
