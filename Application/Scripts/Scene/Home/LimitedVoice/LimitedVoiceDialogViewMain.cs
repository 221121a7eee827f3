using OskorUI.ColorManagement;

namespace Pelso.Scene.Home.HomeTop;

public sealed class LimitedVoiceDialogViewMain : ViewBase
{
    const int PlayingLook = 0, IdleLook = 1;

    [Field] LimitedVoiceDialogCharaView _charaView = null!;
    [Field] LimitedVoiceDialogIconView[] _icons = [];
    [Field] OskorButton[] _voiceButtons = [];
    [Field] SceneObject _noneText = null!;

    public LimitedVoiceDialogCharaView CharaView => _charaView;
    public IEnumerable<LimitedVoiceDialogIconView> Icons => _icons;
    public IEnumerable<Observable<Unit>> VoiceButtons => _voiceButtons.Select(static button => button.OnClickAsObservable());

    public void ShowIcons(int count)
    {
        foreach (var (place, icon) in _icons.Index()) icon.Object.SetActive(place < count);
        _noneText.SetActive(count == 0);
        Select(-1, 0);
    }

    public void Select(int icon, int voices)
    {
        foreach (var (place, view) in _icons.Index()) view.SetSelected(place == icon);
        foreach (var (place, button) in _voiceButtons.Index()) button.Object.SetActive(place < voices);
        ShowPlaying(null);
    }

    public void ShowPlaying(int? playing)
    {
        foreach (var (place, button) in _voiceButtons.Index())
            button.GetComponent<OskorColorSetController>()!.applyingColorSetIndex = place == playing ? PlayingLook : IdleLook;
    }
}
