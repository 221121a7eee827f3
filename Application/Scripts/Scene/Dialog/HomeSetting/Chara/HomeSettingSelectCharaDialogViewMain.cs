/*
 * Gives the presenter the tabs, the panels and the swipe layer above them. The order of the panel
 * array matters, because a panel's place in it is the index of the hero it shows.
 */
namespace Pelso.Scene.Dialog.HomeSetting;

public sealed class HomeSettingSelectCharaDialogViewMain : ViewBase
{
    [Field] HomeSettingSelectCharaDialogSlider _slider = null!;
    [Field] HomeSettingSelectCharaDialogViewCharactor[] _panelList = [];
    [Field] HomeSettingSelectCharaDialogViewButtonClass[] _tabButtonList = [];

    public HomeSettingSelectCharaDialogSlider Slider => _slider;
    public IReadOnlyList<HomeSettingSelectCharaDialogViewCharactor> PanelList => _panelList;
    public IReadOnlyList<HomeSettingSelectCharaDialogViewButtonClass> SabButtonList => _tabButtonList;
}
