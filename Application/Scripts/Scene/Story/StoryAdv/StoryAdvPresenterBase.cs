using Pelso.Live2D;
using Pelso.Scene.Adv;

namespace Pelso.Scene.Story.StoryAdv;

/// <summary>Starts the script, and sees to it that something follows its end.</summary>
public abstract class StoryAdvPresenterBase(Roles roles) : PresenterBase(roles)
{
    protected StoryAdvView View { get; } = roles.View<StoryAdvView>();
    protected AdvController Adv => View.AdvController;

    /// <summary>The script has been loaded and is about to play.</summary>
    protected abstract void SetModelData();

    /// <summary>The script has ended or stopped at its battle; ends by asking for a move.</summary>
    protected abstract Task AdvEnd();

    /// <summary>Tells the engine what it is to play, and how.</summary>
    protected abstract void AdvPrepare();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        View.BlackOutImageOff();
        Adv.SetAdvEndTask(End);
        AdvPrepare();
        return Task.CompletedTask;
    }

    public override async Task Start(CancellationToken cancellationToken)
    {
        FilmController.ReleaseAll();
        SoundManager.Stop(SoundManager.PlayType.BGM);
        Adv.SetUpLibrary();
        await Adv.InitializeAdv();
        await Adv.WaitLoadAsset();
        SetModelData();
        Adv.RegisterCommands();
        Adv.AdvPlay();
        Adv.ResumeAdvAuto();
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        Adv.ReleaseAll();
        return Task.CompletedTask;
    }

    /// <summary>Nothing is left on the screen that could be tapped, so a failure has to offer the title.</summary>
    protected async Task End()
    {
        try { await AdvEnd(); }
        // The player has read of it and has chosen the title.
        catch (PelsoHttpRequestException) { }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            Log.Error("the end of a story", fault);
            await BootManager.ReportFailure(fault, canStay: false);
        }
    }
}
