/*
 * Checks that each guide in Visits plays on the first visit to its scene and stays away on the
 * second. The first run clears the player's guide flags, the next session goes through the scenes
 * and hears every guide out, and the last session goes through them again. The sessions depend on
 * that order, as the second one leaves the flags the third relies on.
 */
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Torix.TorixCardList;
using Pelso.Scene.Torix.TorixChaostoneList;
using Pelso.Scene.Torix.TorixChaostoneSell;
using Pelso.Scene.Torix.TorixResearchDeck;
using Pelso.Scene.Torix.TorixTop;

namespace Pelso.Playtest.Roads;

/// <summary>The heroes' screens and their base explain themselves once, and after the next start no more.</summary>
sealed class FirstVisitsRoad : Road
{
    /// <summary>
    /// Helps is the exact number of help dialogs the guide opens, so 0 stands for a guide that only
    /// speaks.
    /// </summary>
    static readonly (CSubTutorialType Guide, SceneType Scene, Action Move, int Helps)[] Visits =
    [
        (CSubTutorialType.TorixTop, SceneType.TorixTop, TorixTopScene.ToNextScene, 1),
        (CSubTutorialType.CardList, SceneType.TorixCardList, TorixCardListScene.ToNextScene, 1),
        (CSubTutorialType.ChaostoneList, SceneType.TorixChaostoneList, TorixChaostoneListScene.ToNextScene, 0),
        (CSubTutorialType.ChaostoneSell, SceneType.TorixChaostoneSell, TorixChaostoneSellScene.ToNextScene, 1),
        (CSubTutorialType.TorixResearchDeck, SceneType.TorixResearchDeck, TorixResearchDeckScene.ToNextScene, 1),
        (CSubTutorialType.DearnessTop, SceneType.DearnessTop, DearnessTopScene.ToNextScene, 1),
    ];

    public override void Go(PlayedGame game)
    {
        game.Run(async walk =>
        {
            await walk.Boot();
            game.Arrange(static visit => visit.Player.User.SubTutorialFlags = 0);
        });
        game.Play(static async walk =>
        {
            foreach (var (guide, scene, move, helps) in Visits)
            {
                move();
                // The flag alone is no end, as a help may still be to come; IsOver also wants the
                // screen at rest with no dialog or filter left.
                var read = await walk.FollowGuide(() => IsOver(guide), $"hear the guide of {scene}", 90);
                Walk.Expect(read == helps);
            }
        });
        game.Play(static async walk =>
        {
            foreach (var (_, scene, move, _) in Visits)
            {
                move();
                await walk.Scene(scene);
                // A guide needs a moment to appear; without the pause the check could pass too
                // early.
                await walk.Wait(2);
                Walk.Expect(!TutorialManager.IsFilterActive && DialogManager.Waiting.Count == 0);
            }
        });
    }

    /// <summary>Some are reported before their help opens.</summary>
    static bool IsOver(CSubTutorialType guide) =>
        DomainModelManager.GetUserStatusModel().IsEnd(guide) && Walk.IsAtRest && DialogManager.Waiting.Count == 0 && !TutorialManager.IsFilterActive;
}
