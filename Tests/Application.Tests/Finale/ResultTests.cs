/*
 * Walks through the pages of the research result and checks its dialogs, marks, pop-ups and
 * automatic play. Open brings the run to its result and stops at the stone page, from where most
 * of the tests go on. TurnUntil presses on until a condition holds. Settings and server rows have
 * to be prepared before Open, since it enters the scene.
 */
using Pelso.CommonComponent;
using Pelso.Engine.Interface;
using Pelso.Playtest.Roads;
using Pelso.Scene.Dialog;
using Pelso.Scene.ResearchResult;

namespace Pelso.Application.Tests.Finale;

/// <summary>On a Monday, when no event adds its page.</summary>
public sealed class ResultTests : IDisposable
{
    readonly PlayedGame _game = new(FinaleWalk.Monday);

    public void Dispose() => _game.Dispose();

    static async Task Open(Walk walk, bool isLoop = false)
    {
        await Runs.To(CResearchState.Result);
        ResearchResultScene.ToNextScene(isLoop);
        await walk.Stop("stone", "Next");
    }

    static async Task TurnUntil(Walk walk, Func<bool> isReached)
    {
        // The condition is tested before each press, so nothing is pressed once it holds. The
        // range check fails the test after too many presses instead of letting it loop for ever.
        for (var presses = 0; !isReached(); presses++)
        {
            Assert.InRange(presses, 0, 30);
            await walk.Back();
            await walk.Wait(.8);
        }
    }

    [Theory]
    [InlineData(2, 49, "汽笛町")]
    [InlineData(9, 48, "3")]
    public void A_rank_that_opens_a_district_or_a_story_is_told_once_before_the_offer_to_follow(int rank, int title, string named)
    {
        // The rank is arranged in a visit of its own, so that the second Play starts with the
        // changed data.
        _game.Play(walk =>
        {
            walk.Game.Arrange(visit => LibraryWalk.CloseDiaryFrom(visit, rank));
            return Task.CompletedTask;
        });
        _game.Play(async walk =>
        {
            await Open(walk);
            // Stops at the first waiting dialog. The text dialog must come before the offer to
            // follow, so answering them in this order also checks their sequence.
            await TurnUntil(walk, static () => DialogManager.Waiting.Count > 0);
            await walk.Dialog<TextDialogS>();
            Assert.Contains(Walk.All<Text>(), label => label.Value == NormalDialog.Title(title));
            Assert.Contains(Walk.All<TextDialogViewBody>()[0].Object.GetComponentsInChildren<Text>(), label => label.Value.Contains(named));
            await walk.Press(0);
            await walk.Answer<RentalFollowDialog>();
            await walk.Tap("buttonNext");
            await walk.Scene(SceneType.HomeTop);
        });
    }

    [Fact]
    public void Repeating_without_points_plays_by_itself_up_to_the_last_press_and_goes_home() => _game.Play(static async walk =>
    {
        while (DomainModelManager.GetUserStatusModel().RP >= CResearchConsumeRP.ResearchConsumeRP) await Runs.Start();
        // The loop above has spent the points down to less than one run costs, so automatic play
        // finds nothing to start another run with.
        LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchActiveAuto, 1);
        await Open(walk, isLoop: true);
        walk.Game.Line.Asked.Clear();
        await walk.Until(() => walk.IsShown("userRank") && walk.CanTap("buttonNext"), "reach the last page");
        // Gives automatic play time to press by itself; the scene must be unchanged and no dialog
        // waiting, which leaves the last press to the player.
        await walk.Wait(5);
        Assert.Equal((SceneType.ResearchResult, 0), (SceneManager.CurrentSceneType, DialogManager.Waiting.Count));
        await walk.Tap("buttonNext");
        await walk.Scene(SceneType.HomeTop);
        Assert.DoesNotContain("/api/research/start", walk.Game.Line.Asked);
        Assert.False(FadeResearchManager.IsIn);
    });

    [Theory]
    [InlineData(CResearchArea.Industrial_Area, true)]
    [InlineData(CResearchArea.Amusement_Area, false)]
    public void Only_a_run_in_a_district_of_the_drop_campaign_bears_its_mark(CResearchArea area, bool isMarked) => _game.Play(async walk =>
    {
        // Started here to fix the district, before Open takes the run on to its result.
        await Runs.Start(area);
        await Open(walk);
        await walk.TapScreen();
        await walk.Tap("buttonNext");
        await walk.Stop("drops", "drops");
        Assert.Equal(isMarked, walk.IsShown("campaign"));
    });

    [Fact]
    public void The_offer_to_follow_can_decline_by_itself() => _game.Play(static async walk =>
    {
        await Runs.Start();
        // The task is kept and not awaited, so the wait below can limit its time; a failed task
        // would not count as completed successfully. Nothing is pressed, and no follow request may
        // go out.
        var offer = RentalFollowDialog.Offer(Runs.Current.RentalUserId, CancellationToken.None, isAutoClose: true);
        await walk.Until(() => offer.IsCompletedSuccessfully, "see it close", 5);
        Assert.DoesNotContain("/api/friend/follow", walk.Game.Line.Asked);
    });

    [Fact]
    public void A_long_press_tells_of_a_skill_or_a_drop() => _game.Play(static async walk =>
    {
        await Open(walk);
        await walk.TapScreen();
        await walk.Tap("tabs.1");
        await Hold<ChaoskillPanel03View, PopUpDialogChaoskillDetailViewMain>();
        await walk.Tap("tabs.2");
        await Hold<ResearchSkillPanel03View, PopUpDialogResearchSkillDetailViewMain>();
        await walk.Tap("buttonNext");
        await walk.Stop("drops", "drops");
        await Hold<IconItemView, PopUpDialogItemDetailViewMain>();

        // Holds the middle of the first THeld until a TPopUp appears, then waits for it to vanish
        // after the release, so that it does not cover the next tap.
        async Task Hold<THeld, TPopUp>() where THeld : Component where TPopUp : class
        {
            await walk.Wait(1);
            await walk.Driver.HoldUntil(Engine.Platform.Driver.Middle(Walk.All<THeld>()[0].Object), static () => Walk.All<TPopUp>().Count > 0);
            await walk.Until(static () => Walk.All<TPopUp>().Count == 0, "see the pop-up go");
        }
    });
}
