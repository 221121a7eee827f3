/*
 * Holds the colours, mood and energy that requests are measured against, filled either from a card
 * before a run or from the run itself. The same object can be refilled, and whoever holds it then
 * reads the new values.
 */
namespace Pelso.CommonComponent.ResearchRequestList;

/// <summary>The player's side of the comparison with a request.</summary>
public class ResearchRequestListParamData
{
    public int Red { get; protected set; }
    public int Blue { get; protected set; }
    public int Yellow { get; protected set; }
    public int Green { get; protected set; }

    /// <summary>None before a run.</summary>
    public IAttributeValueSet? AttributeValueSet { get; protected set; }
    public CResearchMentalType MentalType { get; protected set; }
    public int Enegy { get; protected set; }
    public ChaostoneModel? ChaostoneModel { get; protected set; }
    public Sprite? Icon { get; set; }
    public bool IsResearchDeck { get; protected set; }

    /// <summary>
    /// Sets the colours and the flag alone; value set, mood, energy and stone keep what they had.
    /// </summary>
    public void Set(CardModel card) =>
        (Red, Blue, Yellow, Green, IsResearchDeck) = (card.CurrentRed, card.CurrentBlue, card.CurrentYellow, card.CurrentGreen, true);
    public void Set(ResearchModel run) => Set(run.AttributeValueSet, run.Mental, run.Energy, run.AmuletChaostoneModel);

    /// <summary>
    /// Copies the four colours as numbers but also keeps the set itself, which the success chance
    /// is computed from. The icon is untouched.
    /// </summary>
    public void Set(IAttributeValueSet values, CResearchMentalType mood, int energy, ChaostoneModel? stone)
    {
        (Red, Blue, Yellow, Green) = (values.Red.Value, values.Blue.Value, values.Yellow.Value, values.Green.Value);
        (AttributeValueSet, MentalType, Enegy, ChaostoneModel, IsResearchDeck) = (values, mood, energy, stone, false);
    }

    /// <summary>
    /// An unlisted type gives 0 rather than an error.
    /// </summary>
    public int Get(CAttributeType type) => type switch
    {
        CAttributeType.Red => Red, CAttributeType.Blue => Blue, CAttributeType.Yellow => Yellow, CAttributeType.Green => Green, _ => 0,
    };
}
