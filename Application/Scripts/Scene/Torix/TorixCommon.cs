/*
 * Decides what the icons of cards and stones show under the current sort, and words the stone
 * count. The list presenters call it while they fill an icon. Cases are picked by ranges of
 * SortType and by subtraction, so the order of that enum's members matters here.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Torix;

/// <summary>What the heroes' lists share.</summary>
public static class TorixCommon
{
    const int AllEmotions = 4;

    /// <summary>Lets the value by which a list is sorted be read off its icons.</summary>
    public static void SetCardIconImageBySortType(CardModel cardModel, CardIcon01View icon, SortType sortType)
    {
        icon.HideAllIcon();
        icon.ShowMaskBase(true);
        // "and" binds tighter than "or", so this reads as two ranges. Under a sort outside both,
        // the card shows just the mask base.
        if (sortType is not (>= SortType.Rarity and <= SortType.DearnessLevel or >= SortType.Emotion and <= SortType.Green)) return;
        icon.ShowMainAttributeImg(true);
        icon.ShowSubAttributeImg(true);
        icon.ShowFavoIcon(cardModel.IsFavorite);
        switch (sortType)
        {
            case SortType.Training: icon.ShowTraining(true); break;
            case SortType.SupportEffect: icon.ShowSupportEffect(true); break;
            // The check above lets nothing past Green through, so this takes Emotion to Green.
            case >= SortType.Emotion: SetEmotion(cardModel, icon, sortType); break;
            default:
                icon.ShowEvolution(true);
                icon.ShowLevelSpriteNum(true);
                icon.SetClassLog(cardModel.CharaModel.ClassModel.ClassType);
                icon.ShowClassIconImg(sortType == SortType.Character);
                break;
        }
    }

    /// <summary>A stone shows its total under every sort that the lists offer; under any other it gets nothing else.</summary>
    public static async Task SetChaostoneIconImageBySortType(ChaostoneModel stone, ChaostoneIcon01View icon, CancellationToken token, SortType sortType)
    {
        if (sortType is >= SortType.Character and <= SortType.Attribute or >= SortType.Emotion and <= SortType.ResearchSkill)
            await icon.SetChaostoneType6(stone, token);
        icon.EnableTotalCombatPower();
        icon.SetTotalCombatPower(stone);
    }

    public static string CountText(int stones) => StringCategory.UITorix.Text("Num_Chaostone", stones, CChaostone.ChaostoneMaxPossession);

    static void SetEmotion(CardModel card, CardIconViewBase icon, SortType sortType)
    {
        // Must keep the order that SortType has from Red on, since the distance from Red is the
        // index: a distance of 2 picks CurrentYellow. Emotion itself shows the sum of the four,
        // with AllEmotions, one past the last index, in place of a single value's index.
        int[] values = [card.CurrentRed, card.CurrentBlue, card.CurrentYellow, card.CurrentGreen];
        if (sortType == SortType.Emotion) icon.SetEmotion(values.Sum(), AllEmotions);
        else icon.SetEmotion(values[sortType - SortType.Red], sortType - SortType.Red);
        icon.ShowEmotion(true);
    }
}
