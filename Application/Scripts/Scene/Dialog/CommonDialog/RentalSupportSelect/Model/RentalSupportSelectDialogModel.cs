/*
 * Fetches the cards that other players lend, leaves out those of excluded character groups, and
 * supplies the base class with sort keys and filter masks. TaskPrepare has to finish before the
 * list is shown. FilterClass derives the masks from a card on demand, and some sorts reuse them as
 * keys. The list starts by Rarity, ascending, so the lowest rarity comes first and, among equals,
 * the lender seen longest ago.
 */
using Pelso.Scene.Dialog.RentalCommon;
using Pelso.Scene.Dialog.SortFilterWithTab;
using Pelso.Scene.Dialog.SortFilterWithTab.ResearchRentalCard;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Definitions.StringCategory;
using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogCommon;
using Sort = Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines.SortType;

namespace Pelso.Scene.Dialog.RentalSupportSelect;

public sealed class RentalSupportSelectDialogModel(RentalSupportSelectDialog.DialogArgs args)
    : RentalListModel<RentalSupportSelectDialogData>(Enum.GetValues<FilterCategory>().Length, isOrderAsc: true)
{
    public override string SortLabel => (Sort)SortType switch
    {
        Sort.Rarity => UICommonDialog.Text("Rarity"),
        Sort.Torix => UICommon.Text("Tab_Character"),
        Sort.SpecialValue => UICommonDialog.Text("SpEff"),
        Sort.Attribute => UICommonDialog.Text("Type"),
        Sort.Level => UICommonDialog.Text("CardLv"),
        Sort.Evolution => UICommonDialog.Text("ReleaseUpperLimit"),
        _ => UICommonDialog.Text("Tab_SupportEffect"),
    };

    /// <summary>The filter's toggles bear the names of the effects; 0 for one that has no toggle.</summary>
    public static FilterSupportSkill ConvertSupportSkill(CSupportEffectType effect) =>
        Enum.TryParse(effect.ToString(), out FilterSupportSkill toggle) ? toggle : 0;

    /// <summary>
    /// Pictures are registered as each card is added and loaded together at the end. Sorting does
    /// not need them, so Shown is ready before they are, but the task completes only after the
    /// load.
    /// </summary>
    public async Task TaskPrepare(CancellationToken token)
    {
        foreach (var lent in (await APIFriendCard.Request(token)).FriendCardInfoList)
        {
            // A card whose character group is among the caller's own is never listed, whatever the
            // filter says.
            if (args.SelfCharaGroupId.Contains(lent.CardModel.CharaModel.CharaGroupId)) continue;
            var entry = new RentalSupportSelectDialogData(lent, lent.HasEventSpecialEffect(args.ClassEventId));
            Entries.Add(entry);
            entry.AddPictures(Resources);
        }
        SetListFilter();
        await Resources.TaskAllLoad(token);
    }

    protected override DateTimeOffset LastAccessDate(RentalSupportSelectDialogData entry) => entry.FriendCardInfo.LastAccessDate;

    /// <summary>
    /// SpecialValue and Attribute order by the filter's masks, so a card with two attributes is
    /// placed by both bits together. SupportSkill orders by a count instead.
    /// </summary>
    protected override long SortKey(RentalSupportSelectDialogData entry) => (Sort)SortType switch
    {
        Sort.Rarity => (int)entry.FriendCardInfo.Rarity,
        Sort.Torix => entry.FriendCardInfo.CardModel.CharaModel.CharaGroupId,
        Sort.SpecialValue => new FilterClass(entry).SpecialValue,
        Sort.Attribute => new FilterClass(entry).CardAttribute,
        Sort.Level => entry.FriendCardInfo.CardLv,
        Sort.Evolution => entry.FriendCardInfo.Evolution,
        _ => new FilterClass(entry).SupportSkillSortCount,
    };

    /// <summary>
    /// A fresh FilterClass is made for each question and works out only the mask that the category
    /// asks for.
    /// </summary>
    protected override long FilterBits(RentalSupportSelectDialogData entry, int category) => (new FilterClass(entry), (FilterCategory)category) switch
    {
        (var bits, FilterCategory.Rarity) => bits.Rarity,
        (var bits, FilterCategory.Torix) => bits.Torix,
        (var bits, FilterCategory.SpecialValue) => bits.SpecialValue,
        (var bits, FilterCategory.Attribute) => bits.CardAttribute,
        (var bits, FilterCategory.GetSkill) => bits.GetSkill,
        (var bits, _) => bits.SupportSkill,
    };

    /// <summary>
    /// Passes the arguments on unchanged, so the base class's message number stays in force.
    /// </summary>
    protected override Task<SortFilterWithTabDialog.DialogResult> OpenSortFilterDialog(SortFilterWithTabDialog.DialogArgs choice, CancellationToken token) =>
        SortFilterResearchRentalCardDialog.Open(choice, token);

    /// <summary>A loan as the filter's toggles see it.</summary>
    readonly record struct FilterClass(RentalSupportSelectDialogData SelectDialogData)
    {
        public long Rarity => BitShift((int)Lent.Rarity);
        public long Torix => BitShift((int)Lent.CardModel.CharaModel.CharaGroupId);
        /// <summary>
        /// Exactly one of the two toggles applies to a card, so choosing both excludes nothing.
        /// </summary>
        public long SpecialValue => BitShift((int)(SelectDialogData.IsSpEff ? FilterSpecialValue.Exist : FilterSpecialValue.NotExist));
        /// <summary>
        /// Both attributes are joined, so a card is found under either of its two.
        /// </summary>
        public long CardAttribute => BitShift((int)Lent.AttributeType1) | BitShift((int)Lent.AttributeType2);
        public long GetSkill => CalcBattleSkillBitShift(Lent.GetChaoskillListInSupportEp());
        /// <summary>
        /// A plain number for sorting, not a mask, and counted from the bond's start dash entries
        /// rather than from the effects that SupportSkill reads.
        /// </summary>
        public int SupportSkillSortCount => Lent.GetAllBondStartDashInfo().Count;

        /// <summary>
        /// Folds the effects into one mask: two effects of the same type set one bit, and two of
        /// different types with toggles set two. An effect without a toggle goes in as 0.
        /// </summary>
        public long SupportSkill => Lent.GetAllSupportEffectInfoWithAcquireCardLvList()
            .Aggregate(0L, static (bits, effect) => bits | BitShift((int)ConvertSupportSkill(effect.EffectType)));

        APIFriendCard.FriendCardInfo Lent => SelectDialogData.FriendCardInfo;
    }
}
