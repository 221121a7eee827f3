/*
 * Playtest samples for the sort and filter dialogs of the game's lists. SortSample and
 * FilterSample open the plain dialogs for a given panel type with a fixed choice already made, so
 * the pictures show selected buttons. TabbedSample does the same for the dialogs with tabs and
 * supplies a small counting function in place of a real list.
 */
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.Dialog.SortFilterWithTab;
using Pelso.Scene.Dialog.SortFilterWithTab.RentalChaostone;
using Pelso.Scene.Dialog.SortFilterWithTab.ResearchRentalCard;
using Pelso.Scene.Dialog.SortFilterWithTab.ResearchRequestList;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogDefines;

namespace Pelso.Playtest.Samples;

/// <summary>
/// The lambda is not static because it captures the panel type from the constructor.
/// </summary>
abstract class SortSample(PanelType list) : DialogSample<SortDialog>(token => SortDialog.Open(list, new() { SelectedSortType = SortType.Blue }, token));

sealed class SortCardsSample() : SortSample(PanelType.CardList);
sealed class SortChaostonesSample() : SortSample(PanelType.Chaostone);
sealed class SortFriendsSample() : SortSample(PanelType.Follow);

/// <param name="place">of the list in the picture, 1 at its top</param>
abstract class FilterSample(PanelType list, float place = 1) : DialogSample<FilterDialog>(token => FilterDialog.Open(list,
    new() { SortFilterRarities = [CCardRarity.SSR], SortFilterCharacterTypes = [CChara.Chara02], SortFilterCardTypes = [SortFilterCardType.Blue] }, token))
{
    public override Task Pose(Walk walk)
    {
        // Takes the last scroll view found, and sets it before the base pose so that the picture
        // shows the new place. With 0 the list stands at its bottom, with 1 at its top.
        Walk.All<ScrollView>()[^1].VerticalNormalizedPosition = place;
        return base.Pose(walk);
    }
}

sealed class FilterCardsSample() : FilterSample(PanelType.CardList);
/// <summary>
/// Scrolled to the bottom, as are the two chaostone samples below, to show the part of the filter
/// that the top hides.
/// </summary>
sealed class FilterRentalCardsSample() : FilterSample(PanelType.RentalCard, 0);
sealed class FilterChaostonesSample() : FilterSample(PanelType.Chaostone, 0);
sealed class FilterRentalChaostonesSample() : FilterSample(PanelType.RentalChaostone, 0);
sealed class FilterPresentsSample() : FilterSample(PanelType.Present);
sealed class FilterHonorsSample() : FilterSample(PanelType.Honor);

/// <summary>Its list is empty as soon as more than one category is filtered.</summary>
abstract class TabbedSample<TDialog>(ActiveType tab, int emptyText) : DialogSample<TDialog>(token =>
{
    /// <summary>
    /// The result is 2 less the number of categories with a bit set: none gives 2, one gives 1, two
    /// give 0, which is where the empty text applies.
    /// </summary>
    var args = new SortFilterWithTabDialogArgs
    {
        ActiveType = tab, SortValue = 2, FuncGetFilterResult = static (_, filters) => 2 - filters.Count(static filter => filter.Bits != 0),
    };
    /// <summary>
    /// Of the seven categories 0 to 6 only category 1 starts with a bit set, so the dialog opens
    /// with a result of 1 and one more filter empties it.
    /// </summary>
    args.SetFilterValue(Enumerable.Range(0, 7).Select(static category => (category, category == 1 ? 2L : 0)));
    return DialogManager.Open<TDialog>(new SortFilterWithTabDialog.DialogArgs(args, emptyText), token);
}) where TDialog : SortFilterWithTabDialog, new();

sealed class TabbedRequestsSample() : TabbedSample<SortFilterResearchRequestListDialog>(ActiveType.Filter, 199);
sealed class TabbedRentalCardsSample() : TabbedSample<SortFilterResearchRentalCardDialog>(ActiveType.Filter, 19);
/// <summary>
/// The only one of the three to open on the sort tab, where the SortValue of 2 is seen.
/// </summary>
sealed class TabbedRentalChaostonesSample() : TabbedSample<SortFilterRentalChaostoneDialog>(ActiveType.Sort, 20);
