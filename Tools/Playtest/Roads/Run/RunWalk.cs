/*
 * Gives a walk its steps on the run screen: opening a run, training, choosing a request and
 * getting back to the commands. ReachCommands is the common end of OpenRun and Train; it looks at
 * what is on the screen again and again and reads, taps or simply waits. It must be called only
 * once the run's scene is current or being moved to, since IsOver also holds on any other settled
 * scene.
 */
using Pelso.CommonComponent.ResearchRequestList;
using Pelso.Scene.Adv;
using Pelso.Scene.Research;

namespace Pelso.Playtest;

/// <summary>Steps on the run screen.</summary>
public static class RunWalk
{
    public static bool IsInEpisode => Walk.All<AdvView>().Count > 0;
    public static bool IsOver => SceneManager.CurrentSceneType != SceneType.ResearchIngame && !SceneManager.IsMoving;

    extension(Walk walk)
    {
        /// <summary>Turns every page and reads every episode, until the player may choose a command or the run is over.</summary>
        public async Task ReachCommands()
        {
            await walk.Until(static () => !SceneManager.IsMoving, "open the run");
            for (var start = Clock.UnscaledTime; !IsOver && !(Walk.IsAtRest && !IsInEpisode); await walk.Wait(.2))
            {
                // Unscaled time keeps the limit of 600 independent of the game's speed. It bounds
                // the whole way to the commands, though a single episode is read within one round.
                Walk.Expect(Clock.UnscaledTime - start < 600, "the turn comes to its commands");
                if (IsInEpisode) await walk.ReadUntil(static () => !IsInEpisode, "read the episode");
                else if (Walk.All<ScreenTouchView>().Count > 0) await walk.TapScreen();
            }
        }

        /// <param name="place">from 0: red, blue, yellow, green</param>
        public async Task Train(int place)
        {
            await walk.Tap("buttonResearchArea");
            await walk.Tap("buttonArea", place);
            await walk.Tap("buttonArea", place);
            await walk.ReachCommands();
        }

        /// <summary>The first of that kind in the open list.</summary>
        public async Task<IResearchRequest> SelectRequest(Func<IResearchRequest, bool> isWanted)
        {
            await walk.Until(static () => Walk.IsAtRest, "open the requests");
            // The request comes from the model and its row is found by the name shown on it, so
            // the name must appear in the open list; of two rows with one name the first is taken.
            var request = Runs.Current.GetResearchRequestList().First(isWanted);
            var row = Walk.All<ResearchRequestListPanel>()
                .First(panel => panel.Object.GetComponentsInChildren<Text>().Any(text => text.Value == request.RequestName));
            // Pressed on the object itself, so the choice does not depend on where the row stands
            // on the screen.
            row.Object.GetComponentInChildren<OskorButton>()!.Press();
            await walk.Wait(.3);
            return request;
        }

        public async Task OpenRun(ResearchModel run)
        {
            ResearchScene.ToNextScene(run);
            // Without this wait ReachCommands could take the scene being left for a finished run
            // and return at once.
            await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.ResearchIngame, "reach the run");
            await walk.ReachCommands();
        }
    }
}
