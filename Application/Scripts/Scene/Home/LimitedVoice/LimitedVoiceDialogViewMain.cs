/*
 * Lays out the icons, the voice buttons and the text for an empty list. ShowIcons comes first and
 * fits all of them to the number of heroes; Select and ShowPlaying then mark a hero and a line by
 * their place in the row.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Home.HomeTop;

public sealed class LimitedVoiceDialogViewMain : ViewBase
{
    const int PlayingLook = 0, IdleLook = 1, FewIcons = 3, Enlarged = 2;

    [Field] LimitedVoiceDialogCharaView _charaView = null!;
    [Field] GridLayoutGroup _iconRoot = null!;
    [Field] LimitedVoiceDialogIconView[] _icons = [];
    [Field] OskorButton[] _voiceButtons = [];
    [Field] SceneObject _noneText = null!;

    public LimitedVoiceDialogCharaView CharaView => _charaView;
    public IEnumerable<LimitedVoiceDialogIconView> Icons => _icons;
    public Observable<Unit> Button01 => _voiceButtons[0].OnClickAsObservable();
    public Observable<Unit> Button02 => _voiceButtons[1].OnClickAsObservable();

    public void ShowIcons(int count)
    {
        foreach (var (place, icon) in _icons.Index()) icon.Object.SetActive(place < count);
        // Call this once per view: the size is multiplied in place, so a second call with three
        // icons would make the cells four times as large as at first.
        if (count <= FewIcons) _iconRoot.CellSize *= Enlarged;
        // A lone hero leaves nothing to choose, so the row goes. With none, the row stays on but
        // each icon in it is off.
        _iconRoot.Object.SetActive(count != 1);
        _noneText.SetActive(count == 0);
        // This turns the second button on as well; SetActiveButton02 has to come later to hide it
        // for a hero with a single line.
        foreach (var button in _voiceButtons) button.Object.SetActive(count > 0);
    }

    public void SetActiveButton02(bool isActive) => _voiceButtons[1].Object.SetActive(isActive);

    public void Select(int icon)
    {
        foreach (var (place, view) in _icons.Index()) view.SetSelected(place == icon);
        ShowPlaying(null);
    }

    public void ShowPlaying(int? playing)
    {
        foreach (var (place, button) in _voiceButtons.Index())
            button.GetComponent<OskorColorSetController>()!.applyingColorSetIndex = place == playing ? PlayingLook : IdleLook;
    }
}
