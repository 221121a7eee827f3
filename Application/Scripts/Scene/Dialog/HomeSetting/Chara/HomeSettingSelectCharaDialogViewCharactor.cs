/*
 * Holds one hero panel: Show sets picture and name together, and the button serves both as a click
 * stream and as the target of taps the slider hands on.
 */
namespace Pelso.Scene.Dialog.HomeSetting;

public sealed class HomeSettingSelectCharaDialogViewCharactor : ViewBase
{
    [Field] OskorButton _button = null!;
    [Field] OskorImage _image = null!;
    [Field] Text _nameText = null!;

    public OskorButton Button => _button;
    public Observable<Unit> OnClick => _button.OnClickAsObservable();

    public void Show(Sprite? sprite, string name) => (_image.Sprite, _nameText.Value) = (sprite, name);
}
