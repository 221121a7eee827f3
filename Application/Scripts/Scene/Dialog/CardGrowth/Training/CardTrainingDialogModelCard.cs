/*
 * Holds the card being trained and passes cost queries and the training request on to it or to the
 * API.
 */
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Dialog.CardTraining;

public sealed class CardTrainingDialogModelCard : ModelBase
{
    /// <summary>
    /// Null until SetCardModel has run; the other members read it without a check.
    /// </summary>
    public CardModel CardModel { get; private set; } = null!;
    public int CurrentTraining => CardModel.Training;
    public int TrainingMax => CardModel.TrainingMax;

    public void SetCardModel(CardModel cardModel) => CardModel = cardModel;

    public CardModel.TrainingCostInfo GetTrainingCost(int addTrainingNum) => CardModel.GetTrainingCost(addTrainingNum);

    public Task RequestAPICardTraining(int addTrainingNum, CancellationToken token) => APICardTraining.Request(CardModel, addTrainingNum, token);
}
