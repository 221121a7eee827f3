/*
 * Checks that the player owns enough of the item: with 2 needed, 2 pass and 1 does not.
 */
namespace Pelso.Scene.Dialog.CardEvolution;

public sealed class CardEvolutionDialogModelItem : ModelBase
{
    public bool IsEnoughItem(CardModel.EvolutionCostInfo cost) => cost.ItemModel!.Num >= cost.ItemNum;
}
