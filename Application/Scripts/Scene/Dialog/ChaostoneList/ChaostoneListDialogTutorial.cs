using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Dialog.ChaostoneList;

/// <summary>Under the guide no saved order counts, and the oldest plain stone of the first hero, if there is one, comes first.</summary>
public sealed class ChaostoneListDialogModelControlTutorial(ChaostoneListDialog.DialogArgs args) : ChaostoneListDialogModelControl(args)
{
    const long FirstHero = 1;

    public override void GetSortFilter() => (FilterSetting, SortSetting) = (new(), new());
    public override void SortFilterSave() { }

    protected override List<ChaostoneData> OverrideChaostoneList(List<ChaostoneData> sorted)
    {
        var target = sorted.Where(static data => data.ChaostoneModel.CardModel is { Rarity: CCardRarity.R, CharaModel.CharaId: FirstHero })
            .MinBy(static data => data.ChaostoneModel.ChaostoneNo);
        return [.. sorted.OrderBy(data => data != target)];
    }
}

/// <summary>Shows where stones are borrowed, then lets only the first stone be picked.</summary>
static class ChaostoneListDialogGuide
{
    public static Guide Script(ChaostoneListDialogView view, ChaostoneListDialogModelControl model) => new Guide()
        .FilterOn().Enter(PositionC, 13, Idol).Tap()
        .Hole(1, view.RentalButton.Rect).Say(14, Fun)
        .Hole(1, view.FirstStone.Rect).Line(15, Joy).Finger(1, FingerDisplayType.D, FingerDislayPosition.RightBottom)
        .Do(() => view.FirstStone.Object.SetActive(true)).Press(view.FirstStone)
        .HoleOff(1).Motion(Dash).Leave().FilterOff()
        .Do(SoundManager.PlaySeTap).Do(() => model.Pick(model.ChaostoneDatas[0].ChaostoneModel));
}
