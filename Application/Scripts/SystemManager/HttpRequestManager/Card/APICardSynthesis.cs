using Api.App.Classes.Card;

namespace Pelso.SystemManager.HttpRequest.Card;

/// <summary>Turns the further copies that wait on the server into limit breaks or items, and fetches what the player's cards now need.</summary>
public static class APICardSynthesis
{
    public sealed record Result(List<ResultCardInfo> ResultCardInfoList);

    /// <summary>What became of the further copies of one card.</summary>
    /// <param name="ItemModel">what copies beyond the last limit break turn into</param>
    public sealed record ResultCardInfo(CardModel CardModel, int BeforeEvolution, int SynthesisCount, ItemModel? ItemModel)
    {
        public int AfterEvolution { get; set; }
        public int EvolutionCount => AfterEvolution - BeforeEvolution;
    }

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        List<ResultCardInfo> infos =
        [
            .. from copies in ServerDataManager.GetAllUTmpCardList().GroupBy(static copy => copy.CardId)
               let card = DomainModelManager.GetCardModel(copies.Key)!
               select new ResultCardInfo(card, card.Evolution, copies.Count(), DomainModelManager.GetItemModel(card.ConversionItemId)),
        ];
        await CardApi.Synthesis.Call(cancellationToken);
        foreach (var info in infos) info.AfterEvolution = info.CardModel.Evolution;
        using (ResourceManager.HoldNowLoading()) await Download(cancellationToken);
        return new(infos);
    }

    static async Task Download(CancellationToken cancellationToken)
    {
        if (DomainModelManager.GetUserStatusModel().IsMainTutorialEnd)
        {
            await ResourceManager.DownloadCardResources(true, true, cancellationToken);
            return;
        }
        ResourceManager.StopDownloadTutorialBack();
        await ResourceManager.DownloadTutorialCardResources(true, true, cancellationToken);
        ResourceManager.StartDownloadTutorialBack();
    }
}
