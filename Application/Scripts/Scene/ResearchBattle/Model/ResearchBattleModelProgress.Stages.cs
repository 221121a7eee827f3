/*
 * Runs the end of a run from the optional transformation through the fight to the episode after
 * it. TaskProgressStart sets the order; each stage opens with BeginStage, shows its parts through
 * UnlessSkipped and closes with EndStage. One cancellation source, made anew for each stage,
 * carries a skip from the button or the back key to whatever is playing. Requests to the server
 * use the scene's own token instead, so a skip doesn't stop them. What is seen is done by
 * callbacks, which have to be set before the start.
 */
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The transformation and the fight. Each can be skipped; the server hears of both all the same.</summary>
public sealed partial class ResearchBattleModelProgress
{
    const int TransformSound = 37, MovieSounds = 2000;
    const float MovieVolume = .1f;
    const double AutoPressSeconds = .5, MusicLeadSeconds = 1;

    /// <summary>When the film has run so long the fight's pictures are made ready, or the frame that first shows them would be late.</summary>
    const double FightNearSeconds = 1.8;

    /// <summary>
    /// Valid only between BeginStage and EndStage. A skip cancels the whole stage, not just the
    /// part that is playing.
    /// </summary>
    readonly Cancellation _skipCancellationTokenSource = new();
    /// <summary>
    /// Up while the timelines wait for the player's press; QuarvelButtonClick takes it down.
    /// </summary>
    bool _isQuarvelWait;

    public Func<CChara, ResearchBattleAnimParameter, CancellationToken, Task> FuncPlayStaging { get; set; } = null!;
    public Func<bool, Task> FuncPlaySkipOnOff { get; set; } = null!;
    public Func<Action, CancellationToken, Task> FuncTaskStartPlayable { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskEndPlayable { get; set; } = null!;
    public Action<QuarvelDisplayType, CancellationToken> ActionQuarvelButtonDisplay { get; set; } = null!;
    public Action<bool> ActionScreenTouchWithoutNext { get; set; } = null!;
    public Action ActionScreenTouchOff { get; set; } = null!;
    public Action ActionManualClickQuarvel { get; set; } = null!;
    public Action ActionQuarvelEffectDisable { get; set; } = null!;
    public Action ActionSetMainCameraActive { get; set; } = null!;
    public Action ActionPrepareFight { get; set; } = null!;
    public Action ActionFilterDeactive { get; set; } = null!;

    public async Task TaskProgressStart()
    {
        // Read once before the stages, because the fight also has to know whether a transformation
        // went before it.
        var isQuarvel = IsExecute(CResearchState.Quarvel);
        if (isQuarvel) await TaskTransform();
        await TaskFight(isQuarvel);
        if (!_sceneArgs.IsDebug)
        {
            await APIResearchBattle.Request(Token);
            // The cover takes its colour before it closes. The music stops only when the picture
            // is covered.
            FadeResearchManager.SetColorByClassType(Hero.ClassModel.ClassType);
            await FadeResearchManager.FadeIn(Token);
        }
        ResearchBattleCommon.StopBGM();
        if (!_sceneArgs.IsDebug) await TaskResearchAdv();
    }

    public void QuarvelButtonClick(QuarvelDisplayType button)
    {
        if (button == QuarvelDisplayType.Skip) Skip();
        else
        {
            SoundManager.PlaySe01Common(TransformSound);
            // Lets TaskTimelines go on to its closing part. The stage itself continues.
            _isQuarvelWait = false;
        }
    }

    public void QuarvelEffectSkipActive() => ActionQuarvelButtonDisplay(QuarvelDisplayType.Skip, _skipCancellationTokenSource.Token);

    public void Skip()
    {
        SoundManager.PlaySeTap();
        _skipCancellationTokenSource.TaskCancel();
    }

    /// <summary>Only auto play presses for the player, and only while the stage lasts.</summary>
    public void SetAutoAction(double seconds, Action press)
    {
        // Does nothing without auto play. The call returns at once, and a skip during the delay
        // means that press is never called.
        if (IsAuto) PressLater().Forget("auto play");

        async Task PressLater()
        {
            await Frames.Delay(seconds, _skipCancellationTokenSource.Token);
            press();
        }
    }

    async Task TaskTransform()
    {
        BeginStage();
        ActionScreenTouchWithoutNext(true);
        ResearchBattleCommon.PlayQuarvelBGM(Hero.ClassModel.ClassType);
        // A skip in here also leaves out the film below, since both parts use the stage's one
        // source.
        await UnlessSkipped(TaskTimelines);
        ResearchBattleCommon.StopBGM();
        // The last picture stays until the film has its first.
        if (_skipCancellationTokenSource.Token.IsCancellationRequested) ActionQuarvelEffectDisable();
        // Stands between the two shows and outside UnlessSkipped, so it is sent after a skip too,
        // and a failure here is not swallowed.
        if (!_sceneArgs.IsDebug) await APIResearchQuarvel.Request(Token);
        await UnlessSkipped(TaskMovie);
        // Called again for a film that was skipped or failed before it could do this itself.
        ActionQuarvelEffectDisable();
        EndStage();
    }

    async Task TaskTimelines(CancellationToken skip)
    {
        await FuncTaskStartPlayable(_quarvelEffect.PlaySerifVoice, skip);
        // Raised before the button appears, or a quick press would be overwritten and the wait
        // would not end.
        _isQuarvelWait = true;
        ActionQuarvelButtonDisplay(QuarvelDisplayType.Quarvel, skip);
        // Auto play presses half a second after the button is shown.
        SetAutoAction(AutoPressSeconds, ActionManualClickQuarvel);
        await Frames.While(() => _isQuarvelWait, skip);
        await FuncTaskEndPlayable(skip);
    }

    async Task TaskMovie(CancellationToken skip)
    {
        MovieManager.SetVolume(MovieVolume);
        // Character 7 loads MovieTransform_0007_01.usm, and its sound is 2007.
        await MovieManager.LoadAsset($"Movie/MovieTransform_{(int)Hero.Chara:D4}_01.usm");
        // Loading takes no token, so a skip made meanwhile is noticed only here, before anything
        // sounds.
        skip.ThrowIfCancellationRequested();
        MovieManager.SetCast(Resources.GetFilmCast());
        SoundManager.PlaySe01Common(MovieSounds + (int)Hero.Chara);
        MovieManager.PlayOnMemory();
        ActionQuarvelEffectDisable();
        // The film and its sound don't know the token and have to be stopped by hand. The
        // registration ends with the method, so a later skip no longer reaches them.
        using var stop = skip.Register(() =>
        {
            MovieManager.Stop();
            SoundManager.StopSe01Common(MovieSounds + (int)Hero.Chara);
        });
        // Counted from the start of the film, which goes on playing while the fight is prepared.
        await Frames.Delay(FightNearSeconds, skip);
        ActionPrepareFight();
        await Frames.Until(static () => MovieManager.IsEnd, skip);
    }

    async Task TaskFight(bool followsTransformation)
    {
        BeginStage();
        ActionSetMainCameraActive();
        ActionFilterDeactive();
        ResearchBattleCommon.PlayBGM(Hero.Chara);
        // The button is brought in before the staging. A skip made by now keeps the staging from
        // starting at all.
        await FuncPlaySkipOnOff(true);
        await UnlessSkipped(async skip =>
        {
            // Without a transformation before it, the fight gives its music a second's lead.
            if (!followsTransformation) await Frames.Delay(MusicLeadSeconds, skip);
            // A rank given with the scene's arguments goes before that of the run.
            await FuncPlayStaging(Hero.Chara, new(_sceneArgs.CreateChaostoneModel?.Rank ?? Run.ChaostoneRank), skip);
        });
        EndStage();
        await FuncPlaySkipOnOff(false);
    }

    void BeginStage()
    {
        // Has to come first: the back key below and the shows take their token from the new
        // source.
        _skipCancellationTokenSource.CreateCancellationTokenSource(Token);
        BackActionManager.SetBackKeyAction(Skip, _skipCancellationTokenSource.Token);
    }

    /// <summary>The back key, the stage's buttons and its timers end with it.</summary>
    void EndStage()
    {
        _skipCancellationTokenSource.Dispose();
        ActionScreenTouchOff();
    }

    /// <summary>A fault in what is only shown must not cost the player the run.</summary>
    async Task UnlessSkipped(Func<CancellationToken, Task> show)
    {
        try
        {
            if (!_skipCancellationTokenSource.Token.IsCancellationRequested) await show(_skipCancellationTokenSource.Token);
        }
        catch (OperationCanceledException) { }
        catch (Exception fault) { Log.Error("staging of the run's end", fault); }
        // A skip ends only the show and the stage goes on. If the scene itself was cancelled, this
        // throws, so that no request or further stage follows.
        Token.ThrowIfCancellationRequested();
    }
}
