/*
 * Plays the guided practice of the research scene, where an overlay shows copies of the main
 * view's buttons, and checks that copies and originals coincide and that taps beside the lit one
 * do nothing. The test stops at three lines of the guide, tries the unlit places at each, and
 * compares positions through Place at the first two.
 */
using System.Numerics;
using Pelso.Engine.Platform;
using Pelso.Playtest.Roads;
using Pelso.Scene.Research;
using Pelso.Scene.Research.Tutorial;
using Pelso.Server;
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Application.Tests.Tutorial;

public sealed class PracticeOverlayTests
{
    /// <summary>
    /// Names of objects below the overlay and below the main view that must cover the same place on
    /// the screen.
    /// </summary>
    static readonly (string Copy, string Original)[]
        Commands = [("fingerArea", "buttonResearchArea"), ("buttonReplay", "replay"), ("buttonHoliday", "buttonHoliday"), ("buttonOption", "buttonOption")],
        Places = [("spots.0", "places.0"), ("spots.1", "places.1"), ("spots.2", "places.2"), ("spots.3", "places.3")];

    static SceneObject Overlay => Walk.All<ResearchTutorialView>()[0].Object;
    static SceneObject Main => Walk.All<ResearchMainView>()[0].Object;

    [Fact]
    public void The_copies_lie_over_their_originals_and_only_the_lit_one_answers()
    {
        using var game = new PlayedGame(new(FirstPlayer.Beginner));
        game.Play(async walk =>
        {
            // The progress is set on the server's side first, then requested by the client, so
            // that both stand at the same step when the scene is entered.
            game.Arrange(static visit => visit.Player.User.MainTutorialProgress = (int)CMainTutorialProgress.ResearchIngame);
            await APITutorialMain.Request(CMainTutorialProgress.ResearchIngame, default);
            ResearchScene.ToNextScene();

            await HearUntil(128);
            await Ignores("buttonHoliday", "buttonRequest", "buttonAuto", "buttonOption");
            Assert.All(Commands, LiesOver);

            await HearUntil(130);
            await Ignores("places.0", "places.2", "researchMainBackBtnView");
            Assert.All(Places, LiesOver);

            await HearUntil(225);
            await Ignores("scrollRect", "colorSetReserve", "textReward");
            await walk.Driver.Tap(Place(Main, "colorSetAccept").Middle);
            await walk.Until(() => walk.IsShown(Guide.Text(226)), "take the request");
            // The request was accepted in the practice alone: no research call may have reached
            // the server.
            Assert.DoesNotContain(game.Line.Asked, static path => path.StartsWith("/api/research/"));

            Task HearUntil(int line) => walk.FollowGuide(() => walk.IsShown(Guide.Text(line)), $"hear line {line}");

            // Taps where the originals lie, then goes back, and expects the guide to stay at the
            // line it spoke before, with the filter still active and a guide still present.
            async Task Ignores(params string[] originals)
            {
                await walk.Wait(1);
                var line = TutorialWalk.Spoken();
                foreach (var original in originals) await walk.Driver.Tap(Place(Main, original).Middle);
                await walk.Back();
                await walk.Wait(1);
                Assert.Equal(line, TutorialWalk.Spoken());
                Assert.True(TutorialManager.IsFilterActive && Walk.All<TutorialSdChr>().Exists(static guide => !guide.HasLeft));
            }
        });
    }

    static void LiesOver((string Copy, string Original) twins) => Assert.Equal(Place(Main, twins.Original), Place(Overlay, twins.Copy));

    /// <summary>
    /// The middle is rounded to whole units, which forgives fractions between the two layouts,
    /// while the size must agree exactly.
    /// </summary>
    static (Vector2 Middle, Vector2 Size) Place(SceneObject root, string id)
    {
        var found = root.FindBelow(id)!;
        return (Vector2.Round(Driver.Middle(found)), found.Rect.Area.Max - found.Rect.Area.Min);
    }
}
