/*
 * Builds the levels before and after the practice run without any server result. The player's
 * present levels are taken as the state after it, and the state before is derived from them. The
 * cards are equal in both, so only rank and affinity appear to rise.
 */
using static Pelso.Scene.ResearchResult.ResearchResultLevelRankInfo;

namespace Pelso.Scene.ResearchResult.Tutorial;

/// <summary>All that the player has is shown as just won.</summary>
public sealed class ResearchResultLevelRankAddDataTutorial : ResearchResultLevelRankAddData
{
    /// <summary>
    /// Takes the snapshot once and passes it on, as the private constructor needs the same one for
    /// both sides.
    /// </summary>
    public ResearchResultLevelRankAddDataTutorial(CardModel mainCard, List<CardModel> supportCards) : this(Now(mainCard, supportCards)) { }

    ResearchResultLevelRankAddDataTutorial(ResearchResultLevelRankInfo now) : base(new ResearchResultLevelRankInfoTutorial(now), now) { }

    /// <summary>
    /// ConvertAll keeps the order of the support cards, on which their gauge indexes rely.
    /// </summary>
    static ResearchResultLevelRankInfo Now(CardModel mainCard, List<CardModel> supportCards) => new(LevelOf(mainCard), supportCards.ConvertAll(LevelOf),
        Info.Of(DomainModelManager.GetUserStatusModel().GetCurrentUserRankInfo()), Info.Of(mainCard.CharaModel.GetCurrentDearnessLevelInfo()),
        Info.Of(mainCard.CharaModel.ClassModel.GetCurrentDearnessLevelInfo()));

    static Info LevelOf(CardModel card) => Info.Of(card.GetCurrentLevelInfo());
}
