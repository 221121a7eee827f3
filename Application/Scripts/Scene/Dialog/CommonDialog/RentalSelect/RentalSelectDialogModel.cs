using Pelso.Engine.Drawing;
using Pelso.Scene.Dialog.RentalCommon;
using Pelso.Scene.Dialog.SortFilterWithTab;
using Pelso.Scene.Dialog.SortFilterWithTab.RentalChaostone;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogCommon;
using By = Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines.SortType;
using Stone = Pelso.SystemManager.HttpRequest.User.APIFriendChaostone.FriendChaostoneInfo;

namespace Pelso.Scene.Dialog.RentalSelect;

/// <summary>The stones on offer. Their pictures are kept by path, since a stone's number is unique only among those of its lender.</summary>
public sealed class RentalSelectDialogModel(RentalSelectDialog.DialogArgs args) : RentalListModel<Stone>((int)FilterCategory.BattleSkill, isOrderAsc: false)
{
    const int NoStoneLeftText = 20;

    /// <summary>Those of the story, which are neither sorted nor filtered.</summary>
    public List<APIFriendChaostone.RentalChaostoneInfo> RentalChaostoneInfos { get; private set; } = [];

    public override string SortLabel => (By)SortType switch
    {
        By.Rank => StringCategory.UICommonDialog.Text("ChaostoneRank"),
        By.Torix => StringCategory.UICommon.Text("Tab_Character"),
        By.Attribute => StringCategory.UICommonDialog.Text("Type"),
        _ => StringCategory.UICommonDialog.Text("Parameter"),
    };

    public bool IsSame(LentChaostoneInfo stone) => args.ExistsCardIds.Contains(stone.CardId);

    public override async Task Download(CancellationToken cancellationToken)
    {
        var offer = await APIFriendChaostone.Request(args.StoryBattleId, cancellationToken);
        RentalChaostoneInfos = offer.RentalChaostoneInfoList;
        if (!args.IsTutorial) Entries.AddRange(offer.FriendChaostoneInfoList.Where(stone => !IsSame(stone)));
        SetListFilter();
        foreach (var stone in RentalChaostoneInfos.Concat<LentChaostoneInfo>(Entries))
            Resources.Add<Sprite>(new[] { stone.GetChaostone01Path(), stone.HonorModel1?.GetLogoHonorPath(),
                stone.HonorModel2?.GetLogoHonorPath() }.OfType<string>());
        await base.Download(cancellationToken);
    }

    protected override long SortKey(Stone stone) => (By)SortType switch
    {
        By.Rank => (int)stone.ChaostoneRank,
        By.Torix => stone.CharaModel.CharaId,
        By.Attribute => (int)stone.AttributeType,
        By.Red => stone.Red,
        By.Blue => stone.Blue,
        By.Yellow => stone.Yellow,
        By.Green => stone.Green,
        _ => stone.TotalCombatPower,
    };

    protected override long FilterBits(Stone stone, int category) => (FilterCategory)category switch
    {
        FilterCategory.Torix => BitShift((int)stone.CharaModel.Chara),
        FilterCategory.Attribute => BitShift((int)stone.AttributeType),
        _ => CalcBattleSkillBitShift(stone.AcquiredChaoskillList),
    };

    protected override DateTimeOffset LastAccessDate(Stone stone) => stone.LastAccessDate;

    protected override Task<SortFilterWithTabDialog.DialogResult> OpenSortFilterDialog(SortFilterWithTabDialog.DialogArgs choice, CancellationToken token) =>
        SortFilterRentalChaostoneDialog.Open(choice with { ConditionErrorTextNum = NoStoneLeftText }, token);
}
