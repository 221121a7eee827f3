namespace Pelso.SystemManager.HttpRequest.Card;

public static partial class APICardSynthesis
{
    /// <summary>What became of the further copies of one card.</summary>
    /// <param name="ItemModel">what copies beyond the last limit break turn into</param>
    public sealed record ResultCardInfo(CardModel CardModel, int BeforeEvolution, int SynthesisCount, ItemModel? ItemModel)
    {
        public int AfterEvolution { get; set; }
        public int EvolutionCount => AfterEvolution - BeforeEvolution;
    }
}
