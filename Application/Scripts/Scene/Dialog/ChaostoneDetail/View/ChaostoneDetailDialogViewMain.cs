using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class ChaostoneDetailDialogViewMain : ChaostoneDetailViewBase
{
    [Field] SceneObject _ownerControls = null!, _followIcon = null!;
    [Field] OskorButton _favBtn = null!, _lockBtn = null!, _rentalBtn = null!;
    [Field] OskorColorSetController _favColor = null!, _lockColor = null!, _rentalColor = null!;

    public bool IsFav { get; private set; }
    public bool IsLock { get; private set; }
    public Observable<Unit> OnClickFavoriteButton => _favBtn.OnClickAsObservable();
    public Observable<Unit> OnClickLockButton => _lockBtn.OnClickAsObservable();
    public Observable<Unit> OnClickRentalButton => _rentalBtn.OnClickAsObservable();

    /// <summary>Shows the controls that only a stone in the player's hands has.</summary>
    public void SetChaostoneModel(ChaostoneModel stone)
    {
        _ownerControls.SetActive(true);
        SetFav(stone.IsFavorite);
        SetLock(stone.IsLock);
        SetRental(stone.IsRental);
    }

    public void SetFav(bool isFav) => (IsFav, _favColor.applyingColorSetIndex) = (isFav, isFav ? 0 : 1);

    public void SetLock(bool isLock) => (IsLock, _lockColor.applyingColorSetIndex) = (isLock, isLock ? 0 : 1);

    public void SetRental(bool isRental)
    {
        _rentalColor.applyingColorSetIndex = isRental ? 1 : 0;
        _followIcon.SetActive(isRental);
    }
}
