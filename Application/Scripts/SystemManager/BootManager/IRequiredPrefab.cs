/*
 * Lists what the first scene hands to the managers when they start: CameraManager keeps the camera
 * list, and DialogManager keeps the dialog controller and initialises it. Each property is
 * read-only, so a manager can borrow a controller from here but not replace it.
 */
using Pelso.Engine.Drawing;
using Pelso.PostEffects;

namespace Pelso.SystemManager;

/// <summary>The controllers that live as long as the first scene: each manager takes its own from here.</summary>
public interface IRequiredPrefab
{
    /// <summary>
    /// May be empty: RequiredPrefab marks its camera field optional, and CameraManager.GetCamera
    /// then finds none and gives null.
    /// </summary>
    IReadOnlyList<Camera> CameraList { get; }
    IMoviePlayer MoviePlayer { get; }
    BgmPlayer BgmPlayer { get; }
    SePlayer SePlayer { get; }
    VoicePlayer VoicePlayer { get; }
    IScreenTapController ScreenTapController { get; }
    IFadeResearchController FadeResearchController { get; }
    TapEffectController TapEffectController { get; }
    INowLoadingController NowLoadingController { get; }
    IDownloadingController DownloadingController { get; }
    IConnectingController ConnectingController { get; }
    IDialogController DialogController { get; }
    IHeaderController HeaderController { get; }
    IStorageMenuInitializer StorageMenuInitializer { get; }
    RenderSpineManagerController RenderSpine { get; }
    ITutorialManager Tutorial { get; }
    VolumeController PostEffectController { get; }
    RenderParticleManagerController RenderParticle { get; }
    IShopController Shop { get; }
    Adjust Adjust { get; }
}
