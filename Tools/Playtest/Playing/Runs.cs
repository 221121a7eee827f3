using Pelso.SystemManager.HttpRequest.Research;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest;

/// <summary>Plays a run by the game's own calls and without its screen, so that a sample or a road can begin anywhere in it.</summary>
public static class Runs
{
    const int TiredAt = 45;

    public static ResearchModel Current => DomainModelManager.GetResearchModel()!;
    static CancellationToken Token => CancellationToken.None;

    /// <summary>With a saved deck and the card of a lender who is not followed yet. The run then waits for its opening episode.</summary>
    public static async Task<APIResearchStart.Result> Start(CResearchArea area = CResearchArea.Education_Area, int deckNo = 1)
    {
        var deck = DomainModelManager.GetResearchDeckModel(deckNo)!;
        CardModel[] own = [deck.MainCardModel!, deck.SupportCardModel1!, deck.SupportCardModel2!, deck.SupportCardModel3!];
        var lent = (await APIFriendCard.Request(Token)).FriendCardInfoList.OrderBy(static card => card.IsFollowed)
            .First(card => own.All(other => other.CharaModel.CharaGroupId != card.CardModel.CharaModel.CharaGroupId));
        return await APIResearchStart.Request(area, deckNo, deck.DeckName, deck.MainCardId, deck.SupportCardId1, deck.SupportCardId2, deck.SupportCardId3,
            lent.CardModel.CardId, deck.ChaostoneNo, lent.UserId, Token);
    }

    /// <summary>Up to the command of a turn.</summary>
    public static Task<ResearchModel> To(int part, int turn) =>
        Until(run => ((int)run.CurrentPart, run.CurrentTurn, run.CurrentResearchState) == (part, turn, CResearchState.Command));

    /// <summary>Up to the next time at which this step is due.</summary>
    public static Task<ResearchModel> To(CResearchState state) => Until(run => run.CurrentResearchState == state);

    /// <summary>Up to the next episode of a kind; those that chance brings may take more than one run.</summary>
    public static Task<ResearchModel> To(CEpCategory episode) =>
        Until(run => run.CurrentResearchState == CResearchState.Ep && run.CurrentEpCategory == episode);

    /// <summary>Starts a run whenever there is none.</summary>
    public static async Task<ResearchModel> Until(Func<ResearchModel, bool> isReached)
    {
        while (true)
        {
            if (!DomainModelManager.IsCreatedResearchModel) await Start();
            if (isReached(Current)) return Current;
            await Step();
        }
    }

    /// <summary>Makes the call that is due: rests when tired, trains where most supports stand, and gives every first answer.</summary>
    public static Task Step() => Current.CurrentResearchState switch
    {
        CResearchState.TurnStart => APIResearchTurnStart.Request(Token),
        CResearchState.Command when Current.Energy < TiredAt => APIResearchHoliday.Request(Token),
        CResearchState.Command => APIResearchArea.Request(
            Current.GetResearchPlaceModelCollection().MaxBy(static place => place.SupportCardModelCollection.Count)!.PlaceId, Token),
        CResearchState.Ep => Read(Current.CurrentEpId),
        CResearchState.TargetCheck => APIResearchTargetCheck.Request(Token),
        CResearchState.Quarvel => APIResearchQuarvel.Request(Token),
        CResearchState.Battle => APIResearchBattle.Request(Token),
        _ => APIResearchResult.Request(Token),
    };

    static Task Read(long id) => Current.CurrentEpCategory switch
    {
        CEpCategory.CharaEp => APIReadCharaEp.Request(id, EpChoiceType.Choice_1, false, false, Token),
        CEpCategory.SupportEp => APIReadSupportEp.Request(id, EpChoiceType.Choice_1, false, false, Token),
        CEpCategory.AreaEp => APIReadAreaEp.Request(id, EpChoiceType.Choice_1, false, false, Token),
        _ => APIReadResearchEp.Request(id, EpChoiceType.Choice_1, false, false, Token),
    };
}
