/*
 * Translates the chosen sort and filter category into a label, a number to order by and a mask of
 * toggles for a stone of another player. A new sort or category needs its own arm in each switch,
 * or it falls into the last one.
 */
using Pelso.Scene.Dialog.RentalCommon;
using static Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogCommon;
using By = Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines.SortType;
using Stone = Pelso.SystemManager.HttpRequest.User.APIFriendChaostone.FriendChaostoneInfo;

namespace Pelso.Scene.Dialog.RentalSelect;

/// <summary>How the stones of other players are sorted and filtered.</summary>
public sealed class RentalSelectFriendList(List<Stone> stones) : RentalListModel<Stone>(stones, Enum.GetValues<FilterCategory>().Cast<int>())
{
    public override string SortLabel => (By)SortType switch
    {
        By.Rank => StringCategory.UICommonDialog.Text("ChaostoneRank"),
        By.Torix => StringCategory.UICommon.Text("Tab_Character"),
        By.Attribute => StringCategory.UICommonDialog.Text("Type"),
        _ => StringCategory.UICommonDialog.Text("Parameter"),
    };

    /// <summary>
    /// Total has no arm of its own: it reaches the default and orders by total combat power, as
    /// would any value outside the enum.
    /// </summary>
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

    /// <summary>
    /// Torix filters by Chara, although the sort of that name orders by CharaId. BattleSkill is the
    /// default arm and takes its mask from the acquired skills.
    /// </summary>
    protected override long BitsOf(Stone stone, int category) => (FilterCategory)category switch
    {
        FilterCategory.Torix => BitShift((int)stone.CharaModel.Chara),
        FilterCategory.Attribute => BitShift((int)stone.AttributeType),
        _ => CalcBattleSkillBitShift(stone.AcquiredChaoskillList),
    };

    protected override DateTimeOffset LastAccessOf(Stone stone) => stone.LastAccessDate;
    protected override bool IsInclude(int category) => category == (int)FilterCategory.BattleSkill;
}
