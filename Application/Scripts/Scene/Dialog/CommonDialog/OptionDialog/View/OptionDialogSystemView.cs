/*
 * Gives the presenter the system tab's controls, and turns button clicks into streams it can bind.
 */
namespace Pelso.Scene.Dialog.Option;

public sealed class OptionDialogSystemView : ViewBase
{
    /// <summary>
    /// Order matters: the first toggle stands for power saving on, the second for off.
    /// </summary>
    [Field] Toggle[] _powerToggleList = [];
    [Field] OskorButton _downloadAllButton = null!;
    [Field] OskorSlider _autoDeleteCache = null!;
    [Field] OskorButton _deleteCacheButton = null!;
    /// <summary>
    /// Each toggle's place is stored as the VoiceDownloadCheck value.
    /// </summary>
    [Field] Toggle[] _voiceToggleList = [];
    [Field] OskorButton _defaultButton = null!;

    public Toggle[] PowerToggleList => _powerToggleList;
    public OskorSlider AutoDeleteCache => _autoDeleteCache;
    public Toggle[] VoiceToggleList => _voiceToggleList;
    public Observable<Unit> OnClickDownloadAll => _downloadAllButton.OnClickAsObservable();
    public Observable<Unit> OnClickDeleteCache => _deleteCacheButton.OnClickAsObservable();
    public Observable<Unit> OnClickDefault => _defaultButton.OnClickAsObservable();
}
