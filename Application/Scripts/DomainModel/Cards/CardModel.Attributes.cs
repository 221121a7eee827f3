/*
 * Works out a card's four colour values as the master row's base plus a level gain plus a training
 * gain. CardGrowth gives the total level gain for the rarity and level, and each colour takes its
 * part by the character's weight plus the card's weight. The Current members put the player's
 * level and training into the same sum.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

public sealed partial class CardModel
{
    public int DefaultRed => _mCard.Red;
    public int DefaultBlue => _mCard.Blue;
    public int DefaultYellow => _mCard.Yellow;
    public int DefaultGreen => _mCard.Green;
    public int CurrentRed => GetAttributeValueCurrent(CAttributeType.Red);
    public int CurrentBlue => GetAttributeValueCurrent(CAttributeType.Blue);
    public int CurrentYellow => GetAttributeValueCurrent(CAttributeType.Yellow);
    public int CurrentGreen => GetAttributeValueCurrent(CAttributeType.Green);

    /// <summary>
    /// Throws for any value but the four colours, and so does GetAttributeValue, which starts from
    /// this base.
    /// </summary>
    public int GetDefaultAttributeValue(CAttributeType targetAttributeType) => targetAttributeType switch
    {
        CAttributeType.Red => DefaultRed,
        CAttributeType.Blue => DefaultBlue,
        CAttributeType.Yellow => DefaultYellow,
        CAttributeType.Green => DefaultGreen,
        _ => throw Unlisted.Value(targetAttributeType, nameof(targetAttributeType)),
    };

    public int GetTotalIncreaseAttributeValue(int cardLv) => CardGrowth.TotalGain(Rarity, cardLv);

    public int GetCharaAttributeValueOffset(CAttributeType targetAttributeType) =>
        CardGrowth.CharaWeight(targetAttributeType, _mChara.Attribute1.As<CAttributeType>(), _mChara.Attribute2.As<CAttributeType>());

    public int GetCardAttributeValueOffSet(CAttributeType targetAttributeType) =>
        CardGrowth.CardWeight(targetAttributeType, AttributeType1, AttributeType2);

    /// <summary>
    /// The two weights are added first, so ColorGain sees one combined weight for the colour.
    /// </summary>
    public int GetLevelAttributeValue(int cardLv, CAttributeType targetAttributeType) => CardGrowth.ColorGain(
        GetTotalIncreaseAttributeValue(cardLv),
        GetCharaAttributeValueOffset(targetAttributeType) + GetCardAttributeValueOffSet(targetAttributeType));

    public int GetTrainingAttributeValue(int trainingCount) => CardGrowth.TrainingGain(trainingCount);

    // A card that is not owned has had no training.
    public int GetTrainingAttributeValueCurrent() => GetTrainingAttributeValue(Math.Max(Training, 0));

    /// <summary>
    /// The level is free to choose, but the training is the player's present one.
    /// </summary>
    public int GetAttributeValue(int cardLv, CAttributeType targetAttributeType) =>
        GetAttributeValue(cardLv, targetAttributeType, Math.Max(Training, 0));

    public int GetAttributeValue(int cardLv, CAttributeType targetAttributeType, int trainingCount) =>
        GetDefaultAttributeValue(targetAttributeType) + GetLevelAttributeValue(cardLv, targetAttributeType)
        + GetTrainingAttributeValue(trainingCount);

    /// <summary>
    /// CardLv is -1 without an owned copy. Math.Max(-1, 1) gives 1, so such a card shows its values
    /// at level 1 with training 0.
    /// </summary>
    public int GetAttributeValueCurrent(CAttributeType targetAttributeType) => GetAttributeValue(Math.Max(CardLv, 1), targetAttributeType);
}
