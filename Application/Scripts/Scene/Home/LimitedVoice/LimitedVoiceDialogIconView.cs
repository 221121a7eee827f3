/*
 * Shows one hero's icon and selection mark and passes its taps on; which hero it stands for is
 * decided by whoever binds it.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class LimitedVoiceDialogIconView : ViewBase
{
    [Field] OskorButton _button = null!;
    [Field] CardIcon01NoRarityView _cardIcon = null!;
    [Field] OskorImage _selectedMark = null!;

    public Observable<Unit> OnClickButton => _button.OnClickAsObservable();

    public void SetImg(Sprite? sprite) => _cardIcon.SetImg(sprite);
    public void SetSelected(bool isSelected) => _selectedMark.Object.SetActive(isSelected);
}
