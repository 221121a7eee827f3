/*
 * Puts an unreadable file or an obstacle into the save folder and checks that the player is told
 * instead of silently beginning anew. Read taps to start, expects the dialog with the given text
 * and presses the given button.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Title;

namespace Pelso.Application.Tests.Title;

public sealed class LostSaveTests : IDisposable
{
    readonly PlayedGame _game = new(Setup.Fresh);

    string Saves => Path.Combine(_game.Folder, "files", "SystemDump");

    public void Dispose() => _game.Dispose();

    static async Task Read(Walk walk, string key, int button)
    {
        await walk.TapToStart();
        await walk.Dialog<TextDialogS>();
        Assert.True(walk.IsShown(StringCategory.UISystem.Text(key)));
        await walk.Answer<TextDialogS>(button);
    }

    [Fact]
    public void An_unreadable_save_is_kept_and_told_of_until_the_player_begins_anew()
    {
        Directory.CreateDirectory(Saves);
        File.WriteAllText(Path.Combine(Saves, "errordump.dump"), "the only key");
        // Button 0 settles nothing, so the next run on the same folder asks again; button 1 leads
        // on to the terms and clears WasSetAside.
        _game.Run(static walk => Read(walk, "Save_SetAside", 0));
        _game.Run(static async walk =>
        {
            await Read(walk, "Save_SetAside", 1);
            await walk.Dialog<TermsOfServiceDialog>();
            Assert.False(LocalSaveManager.WasSetAside);
        });
        Assert.Equal("the only key", File.ReadAllText(Assert.Single(Directory.GetFiles(Saves, "*.unreadable-*"))));
    }

    [Fact]
    public void Nobody_registers_under_an_id_that_is_not_stored()
    {
        // A directory of this name keeps clashdump.dump from being stored; once it is deleted, a
        // second tap in the same run succeeds.
        var obstacle = Directory.CreateDirectory(Path.Combine(Saves, "clashdump.dump.new"));
        _game.Run(async walk =>
        {
            await Read(walk, "Save_NotStored", 0);
            await walk.Wait(1);
            Assert.Empty(DialogManager.Waiting);
            obstacle.Delete();
            await walk.TapToStart();
            await walk.Dialog<TermsOfServiceDialog>();
            Assert.True(File.Exists(Path.Combine(Saves, "clashdump.dump")));
        });
    }
}
