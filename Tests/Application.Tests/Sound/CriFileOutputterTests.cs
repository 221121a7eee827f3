/*
 * Runs a CriFileOutputter on a temporary data folder, with a delegate in place of the loader that
 * reads the sound. OutputCriFile returns a task that needs frames to go on, so a test starts it,
 * may look at it or cancel it, and then drives it with Run. While an output is under way the save
 * entry under Mark holds the resource's name, and DeleteInterrupted goes by that entry.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Events;

namespace Pelso.Application.Tests.Sound;

public sealed class CriFileOutputterTests : IDisposable
{
    const string Resource = "Application/Resource/CRI/BGM/Sound02_0001.awb.bytes", Mark = "mark";

    readonly FrameLoop _loop = new();
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-").FullName;
    readonly CriFileOutputter _outputter;
    /// <summary>
    /// Asked anew at each load, so a test can swap the result between two outputs.
    /// </summary>
    Func<TextAsset?> _answer = () => new TextAsset("", new byte[] { 1, 2, 3 });
    CancellationToken _claim;

    public CriFileOutputterTests()
    {
        PelsoFileSystemUtility.UseDataFolder(_folder);
        LocalSaveManager.CreateManager().Initialize();
        _outputter = new CriFileOutputter(Mark, async (_, loading, unload) =>
        {
            _claim = unload;
            // The answer comes a frame late, which leaves the output pending after the call, so
            // that a test can see the mark or cancel.
            await Frames.Next(loading);
            return _answer();
        });
    }

    /// <summary>
    /// Derived from Resource: "Application/Resource/" gives way to "files/", the rest is in lower
    /// case and ".bytes" is dropped.
    /// </summary>
    string Output => $"{_folder}/files/cri/bgm/sound02_0001.awb";

    public void Dispose()
    {
        LocalSaveManager.DeleteManager(default);
        Directory.Delete(_folder, true);
    }

    void Run(Task task)
    {
        while (!task.IsCompleted) _loop.Step(0.03, InputState.None);
        // Rethrows the task's own exception and no AggregateException, which the check for a
        // cancellation relies on.
        task.GetAwaiter().GetResult();
    }

    [Fact]
    public void A_downloaded_sound_becomes_a_file_and_is_let_go()
    {
        var task = _outputter.OutputCriFile(Resource, default);
        Assert.Equal((true, Resource), (_outputter.IsOutputting, LocalSaveManager.GetString(Mark, null)));
        Run(task);
        Assert.Equal(new byte[] { 1, 2, 3 }, File.ReadAllBytes(Output));
        Assert.Equal((false, null, true), (_outputter.IsOutputting, LocalSaveManager.GetString(Mark, null), _claim.IsCancellationRequested));

        // The file is there by now, so this call has to end without an error although the loader
        // would throw.
        _answer = () => throw new InvalidOperationException("read again");
        Run(_outputter.OutputCriFile(Resource, default));
    }

    [Fact]
    public void Nothing_is_left_of_an_output_that_fails()
    {
        _answer = () => null;
        Run(_outputter.OutputCriFile(Resource, default));
        Assert.False(File.Exists(Output));

        using var source = new CancellationTokenSource();
        var task = _outputter.OutputCriFile(Resource, source.Token);
        source.Cancel();
        Assert.ThrowsAny<OperationCanceledException>(() => Run(task));
        Assert.Equal((false, false, true), (File.Exists(Output), _outputter.IsOutputting, _claim.IsCancellationRequested));
    }

    [Fact]
    public void What_the_end_of_the_program_interrupted_is_removed_once()
    {
        // A mark together with half a file is what a program that ended during an output leaves
        // behind. The first call uses up the mark, so the second spares the whole file.
        LocalSaveManager.SetString(Mark, Resource);
        Directory.CreateDirectory(Path.GetDirectoryName(Output)!);
        File.WriteAllText(Output, "half");
        _outputter.DeleteInterrupted();
        Assert.False(File.Exists(Output));
        File.WriteAllText(Output, "whole");
        _outputter.DeleteInterrupted();
        Assert.True(File.Exists(Output));
    }
}
