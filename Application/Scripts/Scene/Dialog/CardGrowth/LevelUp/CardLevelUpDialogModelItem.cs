namespace Pelso.Scene.Dialog.CardLevelUp;

/// <summary>Chooses the notebooks that pay for some experience.</summary>
public sealed class CardLevelUpDialogModelItem(ItemModel largeItem, ItemModel middleItems, ItemModel smallItem) : ModelBase
{
    const int LargeFrom = 1000, MiddleFrom = 100;

    public CardLevelUpDialogModelItem()
        : this(Find(CItemEffectType.ItemStrengCardLarge), Find(CItemEffectType.ItemStrengCardMiddle), Find(CItemEffectType.ItemStrengCardSmall)) { }

    public static bool CheckEnoughItem(List<(ItemModel ItemModel, int Num)> items) => items.TrueForAll(static use => use.ItemModel.Num >= use.Num);

    /// <summary>The largest kind that suits the amount comes first; where that fails, the smallest. The choice may still be short.</summary>
    public List<(ItemModel ItemModel, int Num)> GetConsumeItems(int exp)
    {
        var first = GetValues(exp >= LargeFrom ? [largeItem, middleItems, smallItem] : exp >= MiddleFrom ? [middleItems, smallItem] : [smallItem], exp);
        return CheckEnoughItem(first) ? first : GetValues([smallItem, middleItems, largeItem], exp);
    }

    /// <summary>Whatever the others leave open falls to the last kind, held or not.</summary>
    static List<(ItemModel ItemModel, int Num)> GetValues(ItemModel[] order, int exp)
    {
        List<(ItemModel, int)> items = [];
        foreach (var item in order.Where(static item => item.EffectValue > 0))
        {
            var count = (int)MathF.Ceiling((float)exp / item.EffectValue);
            if (item != order[^1]) count = Math.Min(count, item.Num);
            if (count < 1) continue;
            items.Add((item, count));
            exp -= count * item.EffectValue;
        }
        return items;
    }

    static ItemModel Find(CItemEffectType type) => DomainModelManager.GetAllItemModelCollection().First(item => item.EffectType == type);
}
