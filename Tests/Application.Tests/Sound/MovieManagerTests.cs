/*
 * Takes MovieManager through whole playbacks on a small resident scene that is read from an inline
 * template. The constructor starts the managers, builds the scene and hands its player to
 * MovieManager; Dispose takes them down in reverse. Movie writes a film of two seconds, Step
 * finishes background work and then moves time on by one frame, and Middle draws the world to see
 * what is on the screen.
 */
using System.IO.Compression;
using OskorExtensions;
using OskorUI;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Movies;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;
using SkiaSharp;
using static OskorExtensions.OskorCriMovieRenderer;

namespace Pelso.Application.Tests.Sound;

public sealed class MovieManagerTests : IDisposable, ITemplateSource
{
    /// <summary>
    /// The background's parent starts inactive, so the background counts as shown only after a
    /// movie has switched it on.
    /// </summary>
    const string Resident = """
        <template>
          <node>
            <MovieManagerController/>
            <node active="no"><Canvas/> <node id="bgImage" at="fill"><OskorImage/></node></node>
            <node id="criManaMovieController"><MovieProjector/></node>
            <node id="renderer"><OskorCriMovieRenderer/></node>
          </node>
        </template>
        """;

    readonly FrameLoop _loop = new();
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-").FullName;
    readonly SceneObject _resident;

    public MovieManagerTests()
    {
        // Has to come before the save manager starts, so that saves and options belong to the
        // temporary folder.
        PelsoFileSystemUtility.UseDataFolder(_folder);
        LocalSaveManager.CreateManager().Initialize();
        Run(OptionSettingManager.CreateManager().Initialize());
        SleepManager.CreateManager().Initialize();
        _resident = TemplateReader.Read("MainBoot", Resident, this).Create();
        _resident.GetComponentInChildren<Canvas>(true)!.Camera = new SceneObject("camera", null, false).Add<Camera>();
        Run(MovieManager.CreateManager().Initialize(_resident.GetComponent<MovieManagerController>()!.Player));
    }

    public void Dispose()
    {
        World.Clear();
        Run(MovieManager.DeleteManager(default));
        Run(SleepManager.DeleteManager(default));
        Run(OptionSettingManager.DeleteManager(default));
        Run(LocalSaveManager.DeleteManager(default));
        Directory.Delete(_folder, true);
    }

    /// <summary>
    /// Searches active objects only, while Projector also searches inactive ones, because the
    /// projector is switched off after a movie and is still asked about.
    /// </summary>
    bool IsBackgroundShown => _resident.GetComponentInChildren<OskorImage>() != null;
    MovieProjector Projector => _resident.GetComponentInChildren<MovieProjector>(true)!;

    Template? ITemplateSource.FindTemplate(string name) => null;
    object? ITemplateSource.FindAsset(Type type, string name) => null;

    void Run(Task task)
    {
        while (!task.IsCompleted) Step(0);
        task.GetAwaiter().GetResult();
    }

    /// <summary>
    /// Background work is drained before time moves, and its continuations run here on the loop's
    /// context. Without this, the frame in which a movie is ready would depend on the speed of the
    /// machine.
    /// </summary>
    void Step(double seconds)
    {
        while (!Work.IsIdle)
        {
            _loop.Context.Wait(TimeSpan.FromSeconds(1));
            _loop.Context.Run();
        }
        _loop.Step(seconds, InputState.None);
    }

    string Movie(string name)
    {
        var path = Path.Combine(_folder, name);
        // The writer is declared last and therefore closed first, which the archive needs to
        // complete its entry. Both are closed by the time the caller has the path.
        using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
        using var writer = new StreamWriter(archive.CreateEntry(MovieFile.SceneName).Open());
        writer.Write("""<template><node at="fill"><Image color="#FF0000"/><Director><timeline length="2"/></Director></node></template>""");
        return path;
    }

    /// <summary>
    /// The pixel at the centre: 134 / 2 = 67 and 75 / 2 = 37, rounded down.
    /// </summary>
    SKColor Middle()
    {
        using var screen = SKSurface.Create(new SKImageInfo(134, 75));
        new Renderer().Draw(screen.Canvas, 0.1f);
        using var picture = screen.PeekPixels();
        return picture.GetPixelColor(67, 37);
    }

    [Fact]
    public void A_movie_keeps_the_display_awake_and_leaves_no_trace()
    {
        MovieManager.SetVolume(0.1f);
        MovieManager.Play(Movie("MovieTransform_0001_01.usm"));
        Assert.Equal((false, true, false), (MovieManager.IsEnd, IsBackgroundShown, Display.MaySleep));
        // Half of the 0.1 that was set, as the volume option has its share in the result.
        Assert.Equal(0.05f, Projector.Volume, 0.001);
        // The mode depends on the movie's name: this one is shown whole, the "Movie01" below fills
        // the screen.
        Assert.Equal(DisplayMode.AutoWholeMovie, _resident.GetComponentInChildren<OskorCriMovieRenderer>(true)!.displayMode);
        Step(0);
        Step(1.5);
        Assert.Equal(SKColors.Red, Middle());
        MovieManager.PauseToggle();
        // The 9 seconds fall into the pause and do not count. The film has run for 1.5 of its 2
        // seconds, so the 0.6 after the pause takes it to 2.1 and past its end; the empty step
        // after that leaves a frame for clearing up.
        Step(9);
        Assert.False(MovieManager.IsEnd);
        MovieManager.PauseToggle();
        Step(0.6);
        Step(0);
        Assert.Equal((true, false, true, false), (MovieManager.IsEnd, IsBackgroundShown, Display.MaySleep, Projector.Object.IsActive));

        Assert.Equal(SKColors.Empty, Middle());

        OptionSettingManager.OptionSettingData.BgmVolume = 10;
        MovieManager.Play(Movie("Movie01_0001.usm"));
        // The option at 10 gives the full volume, and nothing is left of the 0.1 set for the first
        // movie.
        Assert.Equal(1, Projector.Volume);
        Assert.Equal(DisplayMode.AutoFullScreen, _resident.GetComponentInChildren<OskorCriMovieRenderer>(true)!.displayMode);
        Step(0);
        MovieManager.Stop();
        Assert.True(MovieManager.IsEnd);
        Step(0);
        Assert.True(Display.MaySleep);
    }

    [Fact]
    public void A_movie_that_is_not_there_is_over_at_once()
    {
        // Nothing was prepared for playing from memory, and that has to count as ended, or whoever
        // waits for IsEnd would wait forever.
        MovieManager.PlayOnMemory();
        Assert.True(MovieManager.IsEnd);
        MovieManager.Play("nowhere.usm");
        Step(0);
        Assert.True(MovieManager.IsEnd);
    }
}
