/*
 * Leads a new player through the first scripts and the opening film, one step per visit of the
 * scene. The step is the user's MainTutorialProgress, read anew at each use, so the lines after a
 * request work with the step that holds by then. Prepare chooses the script, and AdvEnd reports
 * the step, plays the film when it is due and moves on to this scene again or to the home screen.
 */
using Pelso.Scene.Adv;
using Pelso.Scene.Dialog.RewardGet;
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.Story.StorySelect;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.Definitions.CMainTutorialProgress;

namespace Pelso.Scene.Story.StoryAdv;

/// <summary>A new player's first stories: the prologue, the opening film and the beginning of the first chapter, one visit of the scene each.</summary>
public sealed class StoryAdvPresenterTutorial(Roles roles) : StoryAdvPresenterBase(roles)
{
    const string OpeningMovie = "Movie/Movie01_0001.usm";

    /// <summary>
    /// StoryAdvFacilitator chooses this presenter by it, and TutorialMoveScene asks it again after
    /// the report. Values below the first prologue step count too.
    /// </summary>
    public static bool IsAdvTutorial => Progress is <= PrologueAdv4 or OpMovie or StoryMainAdv1 or StoryMainAdv2;
    static CMainTutorialProgress Progress => DomainModelManager.GetUserStatusModel().MainTutorialProgress;

    /// <summary>
    /// For the film step the engine is neither loaded nor played. End is started without being
    /// awaited, so that Start can finish while the film runs; End deals with failures itself.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken)
    {
        if (Progress != OpMovie) return base.Start(cancellationToken);
        // This step has no script: the film is all that is due.
        End().Forget("opening film");
        return Task.CompletedTask;
    }

    protected override void AdvPrepare()
    {
        SetTutorialScenario();
        Adv.SetTutorial(true);
    }

    protected override void SetModelData() => StartTutorialBackgroundDownload();

    protected override async Task AdvEnd()
    {
        if (Adv.GetAllSkip() || Progress == OpMovie) await AllSkip();
        else
        {
            await View.ShowGround();
            // The step after PrologueAdv4 is named as StoryMainAdv1, which passes over OpMovie:
            // the film is played further down in this same visit.
            await (Progress switch
            {
                <= PrologueAdv1 => APITutorialMain.Request(PrologueAdv2, Token),
                PrologueAdv4 => APITutorialMain.Request(StoryMainAdv1, Token),
                _ => APITutorialMain.Request(Token),
            });
            await RewardGetDialog.Open(new(null, false, true, RewardGetDialog.TitleType.StoryReward), Token);
        }
        Adv.NextTutorialOff();
        View.BlackOutImageOn();
        // Progress is read after the report here, so the film follows both the last prologue
        // script and a skip of the prologue.
        if (Progress == StoryMainAdv1) await PlayOpening();
        await TutorialMoveScene();
    }

    static void SetTutorialScenario()
    {
        // Progress values 0 and 1 both play script 1, as Max keeps the number from falling below
        // 1. StoryMainAdv1 gives 0 + 1 = 1 in the first chapter. A step between the two ranges
        // leaves the scenario as it was.
        if (Progress <= PrologueAdv4) AdvUtil.Scenario = new(true, 1, 1, 0, Math.Max((int)Progress, 1));
        else if (Progress >= StoryMainAdv1) AdvUtil.Scenario = new(true, 1, 1, 1, Progress - StoryMainAdv1 + 1);
    }

    static void StartTutorialBackgroundDownload()
    {
        if (Progress is PrologueAdv2 or StoryMainAdv1) ResourceManager.StartDownloadTutorialBack();
    }

    /// <summary>
    /// A skip leaps over the rest of a whole section: from before StoryMainAdv1 to that step, and
    /// from there on to HomeTop1.
    /// </summary>
    Task AllSkip() => APITutorialMain.Request(Progress < StoryMainAdv1 ? StoryMainAdv1 : HomeTop1, Token);

    async Task TutorialMoveScene()
    {
        if (IsAdvTutorial) StoryAdvScene.ToNextScene(PresenterType.Enpty, null);
        else
        {
            await ResourceManager.WaitTutorialDownload(ResourceManager.TutorialDownloadProgress.HomeTop, Token);
            HomeTopScene.ToNextScene();
        }
    }

    async Task PlayOpening()
    {
        // The background download is stopped before the film is fetched; SetModelData starts it
        // again when the script of StoryMainAdv1 has been loaded.
        ResourceManager.StopDownloadTutorialBack();
        await ResourceManager.Download($"{PelsoPathGetter.CriBasePath}{OpeningMovie}.bytes", true, true, Token);
        await MovieManager.LoadAsset(OpeningMovie);
        MovieManager.PlayOnMemory();
        // Gives the film one frame to start before IsEnd is first asked.
        await Frames.Next(Token);
        await Frames.Until(static () => MovieManager.IsEnd, Token);
    }
}
