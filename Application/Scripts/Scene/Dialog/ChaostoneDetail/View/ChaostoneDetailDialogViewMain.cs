/*
 * Adds the favourite, lock and rental controls to the shared detail view. Taps on favourite and
 * lock only flip the flags and colours kept here, which the presenter reads when the dialog
 * answers. Init binds those taps, so it should run once.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class ChaostoneDetailDialogViewMain : ChaostoneDetailViewBase
{
    /// <summary>Only a stone in the player's hands has them.</summary>
    [Field] SceneObject _ownerControls = null!;
    [Field] OskorButton _favBtn = null!, _lockBtn = null!, _rentalBtn = null!;
    [Field] OskorColorSetController _favColor = null!, _lockColor = null!, _rentalColor = null!;

    public bool IsFav { get; private set; }
    public bool IsLock { get; private set; }
    public Observable<Unit> OnClickRentalButton => _rentalBtn.OnClickAsObservable();

    public void Init()
    {
        _favBtn.OnClickAsObservable().Bind(FavBtnAction, Object.Token);
        _lockBtn.OnClickAsObservable().Bind(LockBtnAction, Object.Token);
    }

    public override Task SetChaostoneModel(ChaostoneModel stone, CancellationToken token)
    {
        // Done only for a player's stone. A ranking entry goes through SetChaostoneRankingModel in
        // the base class, which touches neither these controls nor the flags.
        _ownerControls.SetActive(true);
        SetFav(stone.IsFavorite);
        SetLock(stone.IsLock);
        return base.SetChaostoneModel(stone, token);
    }

    public override void SetRental(bool isRental)
    {
        base.SetRental(isRental);
        // Index 1 means on here, whereas the favourite and lock buttons use 0 for on.
        _rentalColor.applyingColorSetIndex = isRental ? 1 : 0;
    }

    void FavBtnAction() => SetFav(!IsFav);
    void LockBtnAction() => SetLock(!IsLock);
    void SetFav(bool isFav) => (IsFav, _favColor.applyingColorSetIndex) = (isFav, isFav ? 0 : 1);
    void SetLock(bool isLock) => (IsLock, _lockColor.applyingColorSetIndex) = (isLock, isLock ? 0 : 1);
}
