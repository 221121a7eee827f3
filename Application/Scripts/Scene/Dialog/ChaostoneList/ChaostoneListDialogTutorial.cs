/*
 * Runs the stone list under the guide, with fresh settings and a fixed first pick. The model
 * control moves one target stone to index 0, and its guide sequence ends by sending a click on
 * that index. The presenter hands over the view's rectangles and the overlay button first, because
 * the sequence asks for the rectangles while it is being built.
 */
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Dialog.ChaostoneList;

/// <summary>Under the guide no saved order counts, and the oldest plain stone of the first hero, if there is one, comes first.</summary>
public sealed class ChaostoneListDialogModelControlTutorial(ChaostoneListDialog.DialogArgs args) : ChaostoneListDialogModelControl(args)
{
    const long FirstHero = 1;

    /// <summary>Of the button that borrows, or else of the first stone.</summary>
    public Func<bool, RectTransform> FunckGetUnMaskRectTrasnsform { get; set; } = null!;

    public Func<OskorButton> FuncOfferFirstStone { get; set; } = null!;

    /// <summary>
    /// New objects on each call, so this override reads no saved setting; the empty save below
    /// likewise writes none.
    /// </summary>
    public override void GetSortFilter() => (FilterSetting, SortSetting) = (new(), new());
    public override void SortFilterSave() { }

    /// <summary>Shows where stones are borrowed, then lets only the first stone be picked.</summary>
    public Task TaskUpdate(CancellationToken cancellationToken) => ChaostoneDatas.Count == 0 ? Task.CompletedTask : new Guide()
        .FilterOn().Enter(PositionC, 13, Idol).Tap()
        .Hole(1, FunckGetUnMaskRectTrasnsform(true)).Say(14, Fun)
        .Hole(1, FunckGetUnMaskRectTrasnsform(false)).Line(15, Joy).Finger(1, FingerDisplayType.D, FingerDislayPosition.RightBottom)
        .Press(FuncOfferFirstStone)
        .HoleOff(1).Motion(Dash).Leave().FilterOff()
        .Do(() => ViewClickAction(ChaostoneListDialogDefines.ClickActionType.Chaostone, 0))
        .Play(cancellationToken);

    protected override List<ChaostoneData> OverrideChaostoneList(List<ChaostoneData> sorted)
    {
        // The lowest stone number stands for the oldest. No match gives null.
        var target = sorted.Where(static data => data.ChaostoneModel.CardModel is { Rarity: CCardRarity.R, CharaModel.CharaId: FirstHero })
            .MinBy(static data => data.ChaostoneModel.ChaostoneNo);
        // False sorts before true and OrderBy is stable, so only the target moves: A, B, T, C
        // becomes T, A, B, C. With a null target each key is true and the order stays.
        return [.. sorted.OrderBy(data => data != target)];
    }
}

public sealed class ChaostoneListDialogPresenterTutorial(Roles roles, ChaostoneListDialogModelControlTutorial controlTutorial,
    ChaostoneListDialog.DialogArgs args)
    : ChaostoneListDialogPresenter(roles, controlTutorial, args)
{
    public override Task TaskUpdate()
    {
        var view = Roles.View<ChaostoneListDialogView>();
        controlTutorial.FunckGetUnMaskRectTrasnsform = isRental => isRental ? view.RentalButton.Rect : view.FirstStone.Rect;
        // The overlay is switched on only when the guide asks for the button.
        controlTutorial.FuncOfferFirstStone = () =>
        {
            view.FirstStone.Object.SetActive(true);
            return view.FirstStone;
        };
        return controlTutorial.TaskUpdate(Token);
    }
}
