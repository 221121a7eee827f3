using OskorUI.ColorManagement;
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Honor.HonorList;

public sealed class HonorListViewMain : ViewBase
{
    [Field] IconGrid _list = null!;
    [Field] HonorListPanel _mainHonorPanel = null!;
    [Field] HonorListPanel _subHonorPanel = null!;
    [Field] SortFilterButton _sortFilterButton = null!;

    public IconGrid List => _list;
    public HonorListPanel MainHonorPanel => _mainHonorPanel;
    public HonorListPanel SubHonorPanel => _subHonorPanel;
    public SortFilterButton SortFilterButton => _sortFilterButton;
}

public sealed class HonorListPanel : Component
{
    [Field] OskorImage _honorImage = null!;
    [Field] OskorButton _button = null!;
    [Field] SceneObject _setMainBadge = null!;
    [Field] SceneObject _setSubBadge = null!;
    [Field] SceneObject _newIcon = null!;
    [Field] SceneObject _none = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    readonly LatestLoad _logo = new();

    public Observable<Unit> OnClick => _button.OnClickAsObservable();

    /// <param name="honor">none leaves the panel empty</param>
    public Task Show(HonorModel? honor, bool isMain, bool isSub, bool isNew, CancellationToken cancellationToken)
    {
        _setMainBadge.SetActive(isMain);
        _setSubBadge.SetActive(isSub);
        _newIcon.SetActive(isNew);
        _none.SetActive(honor == null);
        _colorSetController.applyingColorSetIndex = isMain ? 1 : isSub ? 2 : 0;
        return HonorPlates.Show(_honorImage, _logo, honor, cancellationToken);
    }
}
