using Pelso.Scene.Dialog.RentalCommon;
using Pelso.Scene.Dialog.SortFilterWithTab;
using Pelso.Scene.Dialog.SortFilterWithTab.ResearchRentalCard;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Definitions.StringCategory;
using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogCommon;
using Sort = Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines.SortType;

namespace Pelso.Scene.Dialog.RentalSupportSelect;

/// <param name="IsSpEff">the event favours the card</param>
public sealed record RentalSupportSelectDialogData(APIFriendCard.FriendCardInfo FriendCardInfo, bool IsSpEff);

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

    public async Task TaskPrepare(CancellationToken token)
    {
        foreach (var lent in (await APIFriendCard.Request(token)).FriendCardInfoList)
        {
            if (args.SelfCharaGroupId.Contains(lent.CardModel.CharaModel.CharaGroupId)) continue;
            Entries.Add(new(lent, lent.HasEventSpecialEffect(args.ClassEventId)));
            Resources.Add<Sprite>(new[] { lent.GetCard01Path(), lent.HonorModel1?.GetLogoHonorPath(), lent.HonorModel2?.GetLogoHonorPath() }.OfType<string>());
        }
        SetListFilter();
        await Resources.TaskAllLoad(token);
    }

    protected override DateTimeOffset LastAccessDate(RentalSupportSelectDialogData entry) => entry.FriendCardInfo.LastAccessDate;

    protected override long SortKey(RentalSupportSelectDialogData entry) => (Sort)SortType switch
    {
        Sort.Rarity => (int)entry.FriendCardInfo.Rarity,
        Sort.Torix => entry.FriendCardInfo.CardModel.CharaModel.CharaGroupId,
        Sort.SpecialValue => FilterBits(entry, (int)FilterCategory.SpecialValue),
        Sort.Attribute => FilterBits(entry, (int)FilterCategory.Attribute),
        Sort.Level => entry.FriendCardInfo.CardLv,
        Sort.Evolution => entry.FriendCardInfo.Evolution,
        _ => entry.FriendCardInfo.GetAllBondStartDashInfo().Count,
    };

    protected override long FilterBits(RentalSupportSelectDialogData entry, int category)
    {
        var lent = entry.FriendCardInfo;
        return (FilterCategory)category switch
        {
            FilterCategory.Rarity => BitShift((int)lent.Rarity),
            FilterCategory.Torix => BitShift((int)lent.CardModel.CharaModel.CharaGroupId),
            FilterCategory.SpecialValue => BitShift((int)(entry.IsSpEff ? FilterSpecialValue.Exist : FilterSpecialValue.NotExist)),
            FilterCategory.Attribute => BitShift((int)lent.AttributeType1) | BitShift((int)lent.AttributeType2),
            FilterCategory.GetSkill => CalcBattleSkillBitShift(lent.GetChaoskillListInSupportEp()),
            _ => lent.GetAllSupportEffectInfoWithAcquireCardLvList()
                .Aggregate(0L, static (bits, effect) => bits | BitShift((int)ConvertSupportSkill(effect.EffectType))),
        };
    }

    protected override Task<SortFilterWithTabDialog.DialogResult> OpenSortFilterDialog(SortFilterWithTabDialog.DialogArgs choice, CancellationToken token) =>
        SortFilterResearchRentalCardDialog.Open(choice, token);
}
