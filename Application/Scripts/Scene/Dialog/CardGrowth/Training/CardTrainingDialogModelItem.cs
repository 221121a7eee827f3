/*
 * Checks that enough of each needed item is owned; an empty cost list passes.
 */
namespace Pelso.Scene.Dialog.CardTraining;

public sealed class CardTrainingDialogModelItem : ModelBase
{
    public bool IsEnoughItem(CardModel.TrainingCostInfo cost) => cost.ItemInfoList.TrueForAll(static use => use.ItemModel!.Num >= use.Num);
}
