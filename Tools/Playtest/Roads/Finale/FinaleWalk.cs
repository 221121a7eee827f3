using Api.App.Classes.PartsResponse;
using Pelso.Playtest.Samples;
using Pelso.Scene.ResearchResult;

namespace Pelso.Playtest.Roads;

/// <summary>Steps through the end of a run.</summary>
public static class FinaleWalk
{
    /// <summary>The day of the week without an event.</summary>
    public static Setup Monday => new() { Now = Setup.At(2026, 6, 15) };

    public static bool CanTap(this Walk walk, string control) => walk.Driver.Find(control) is { } found && walk.Driver.IsReachable(found);

    /// <summary>A stone that the card could have made.</summary>
    public static ChaostoneModel StoneOf(CardModel card, CResearchEdEpType ending, CChaostoneRank rank = CChaostoneRank.S)
    {
        var (id, like) = (card.GetMChaostone(ending)!.ChaostoneId, Specimens.Stone(0));
        var attribute = (int)ServerDataManager.GetDQuarvelEdEpType(card.CardId, (long)ending)!.EmotionColorCode;
        return DomainModelManager.CreateChaostoneModel(new UChaostone
        {
            ChaostoneNo = 1, ChaostoneRank = (int)rank, Attribute = attribute, ChaostoneId = id, InheritanceChaostoneId = id, InheritanceAttribute = attribute,
            ChaoskillList = [], ResearchPartSkillId1 = like.ResearchPartSkillId1, ResearchPartSkillId2 = like.ResearchPartSkillId2,
        });
    }

    /// <summary>From wherever the staging stands to the result, skipping all that can be skipped.</summary>
    public static async Task SkipFinale(this Walk walk)
    {
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.ResearchBattle && Walk.IsAtRest, "reach the run's end", 60);
        while (Runs.Current.CurrentResearchState is CResearchState.Quarvel or CResearchState.Battle) await walk.Back();
        await walk.TapUntil(static () => SceneManager.CurrentSceneType == SceneType.ResearchResult, "read the closing episode");
    }

    /// <summary>Until the new stone has come out from under the cover of the run.</summary>
    public static async Task SeeResult(this Walk walk)
    {
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.ResearchResult && !FadeResearchManager.IsIn, "see the result");
        await walk.Wait(1);
        await walk.Scene(SceneType.ResearchResult);
    }

    /// <summary>Through every page and dialog of the result, following nobody, until it is left.</summary>
    public static async Task PassResult(this Walk walk)
    {
        await walk.SeeResult();
        var view = Walk.All<ResearchResultMainView>()[0];
        for (var presses = 0; !view.IsDestroyed && !SceneManager.IsMoving; presses++)
        {
            Walk.Expect(presses < 60);
            await walk.Wait(.6);
            if (!view.IsDestroyed && !SceneManager.IsMoving) await walk.Driver.Press(Engine.Events.Key.Escape);
        }
    }
}
