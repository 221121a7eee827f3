namespace Pelso.Server.Books;

/// <summary>So many of one thing, to give or to pay. The number is wide, so that no price times a count overflows.</summary>
public readonly record struct Reward(CCommonRewardType Type, long Id, long Num)
{
    /// <summary>From the three members that master rows have for it.</summary>
    public Reward(int commonRewardType, long optionId, long num) : this((CCommonRewardType)commonRewardType, optionId, num) { }

    public static Reward Coins(long num) => new(CCommonRewardType.Coin, 0, num);

    /// <summary>Given, they are free ones; paid with, they are the free ones first and then the bought.</summary>
    public static Reward Diamonds(long num) => new(CCommonRewardType.DiamondFree, 0, num);

    public static Reward PaidDiamonds(long num) => new(CCommonRewardType.DiamondPaid, 0, num);
    public static Reward Item(long id, long num) => new(CCommonRewardType.Item, id, num);
    public static Reward Card(long id) => new(CCommonRewardType.Card, id, 1);
    public static Reward Of(ItemEventInfo info) => new(info.CommonRewardType, info.OptionId, info.Num);

    public Reward Times(int count) => this with { Num = Num * count };
    public ItemEventInfo ToInfo() => new() { CommonRewardType = (int)Type, OptionId = Id, Num = int.CreateSaturating(Num) };
}
