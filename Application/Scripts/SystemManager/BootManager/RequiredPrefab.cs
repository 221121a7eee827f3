/*
 * Holds the resident controllers in [Field] members and offers them to the managers through
 * IRequiredPrefab, many of them only as interfaces. When it is created, it also gives each canvas
 * among its children the camera that films the canvas's layer, from the same list that
 * CameraManager later searches.
 */
using Pelso.Engine.Drawing;
using Pelso.PostEffects;

namespace Pelso.SystemManager;

public sealed class RequiredPrefab : Component, IRequiredPrefab
{
    /// <summary>
    /// Empty by default, so OnCreated and CameraManager can search it without a null check. Order
    /// counts: of two cameras with the same mask, the first is taken.
    /// </summary>
    [Field(Optional = true)] Camera[] _cameraList = [];
    [Field] MovieManagerController _movieManagerController = null!;
    [Field] BgmPlayer _bgmPlayer = null!;
    [Field] SePlayer _sePlayer = null!;
    [Field] VoicePlayer _voicePlayer = null!;
    [Field] ScreenTapController _screenTapController = null!;
    [Field] FadeResearchController _fadeResearchController = null!;
    [Field] TapEffectController _tapEffectController = null!;
    [Field] NowLoadingController _nowLoadingController = null!;
    [Field] ConnectingController _connectingController = null!;
    [Field] DownloadingController _downloadingController = null!;
    [Field] IDialogController _dialogController = null!;
    [Field] IHeaderController _headerController = null!;
    [Field] IStorageMenuInitializer _storageMenuInitializer = null!;
    [Field] VolumeController _postEffectController = null!;
    [Field] RenderSpineManagerController _renderSpineManagerController = null!;
    [Field] ITutorialManager _tutorialManagerContoller = null!;
    [Field] RenderParticleManagerController _renderParticleManagerController = null!;
    [Field] IShopController _shopManagerContoller = null!;
    [Field] Adjust _adjust = null!;

    /// <summary>Residents are filmed by the camera of their layer, as what is made later is.</summary>
    protected override void OnCreated()
    {
        // The mask must equal the single bit of the layer. A canvas on layer 5 needs a camera
        // whose Layers is 1u << 5 = 32; one with 48, which films layers 4 and 5, is passed over.
        // Without a match the canvas's camera becomes null. CameraManager.GetCamera compares in
        // the same way, so change both together.
        foreach (var canvas in Object.GetComponentsInChildren<Canvas>(true))
            canvas.Camera = _cameraList.FirstOrDefault(camera => camera.Layers == 1u << canvas.Object.Layer);
    }

    public IReadOnlyList<Camera> CameraList => _cameraList;
    /// <summary>
    /// Asked of the controller at each read, so it gives the player of that moment, unlike the
    /// properties that return a field as it is.
    /// </summary>
    public IMoviePlayer MoviePlayer => _movieManagerController.Player;
    public BgmPlayer BgmPlayer => _bgmPlayer;
    public SePlayer SePlayer => _sePlayer;
    public VoicePlayer VoicePlayer => _voicePlayer;
    public IScreenTapController ScreenTapController => _screenTapController;
    public IFadeResearchController FadeResearchController => _fadeResearchController;
    public TapEffectController TapEffectController => _tapEffectController;
    public INowLoadingController NowLoadingController => _nowLoadingController;
    public IDownloadingController DownloadingController => _downloadingController;
    public IConnectingController ConnectingController => _connectingController;
    public IDialogController DialogController => _dialogController;
    public IHeaderController HeaderController => _headerController;
    public IStorageMenuInitializer StorageMenuInitializer => _storageMenuInitializer;
    public RenderSpineManagerController RenderSpine => _renderSpineManagerController;
    public ITutorialManager Tutorial => _tutorialManagerContoller;
    public VolumeController PostEffectController => _postEffectController;
    public RenderParticleManagerController RenderParticle => _renderParticleManagerController;
    public IShopController Shop => _shopManagerContoller;
    public Adjust Adjust => _adjust;
}
