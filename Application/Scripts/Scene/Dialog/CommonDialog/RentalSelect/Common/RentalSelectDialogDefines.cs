/*
 * Names the stone picker's actions, sorts and filter categories; sorts and categories count from
 * 1, as RentalListModel expects.
 */
namespace Pelso.Scene.Dialog.RentalSelect;

public static class RentalSelectDialogDefines
{
    public enum ButtonActionType { None, Rental, Friend, ChaostoneList, Sort, Filter, Order, FriendDetail }
    public enum SortType { Rank = 1, Torix, Attribute, Total, Red, Blue, Yellow, Green }
    public enum FilterCategory { Torix = 1, Attribute, BattleSkill }
}
