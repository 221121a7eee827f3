/*
 * Tests that loose files in a checkout folder take the place of packed content while the game
 * runs. LiveFiles.Follow is started on an empty temporary folder after the shell has booted, and
 * the tests then write templates or string tables under the same relative paths that the packed
 * content uses. What ResourceManager and StringManager give back shows whether the edit was taken.
 * Mistakes in a file are read from the error list of the shell.
 */
using Pelso.Engine.Templates;
using Pelso.Startup;

namespace Pelso.Application.Tests.Shell;

public sealed class LiveFilesTests : IDisposable
{
    const string Screen = "Application/Resource/UI/Common/Prefab/Dialog_Text/Dialog_TextS.prefab";
    const string Part = "Application/Resource/UI/Part.prefab";

    readonly ShellHost _shell = new();
    readonly string _checkout = Directory.CreateTempSubdirectory("pelso-live").FullName;
    readonly CancellationTokenSource _run = new();
    readonly Task _following;

    public LiveFilesTests() => _following = LiveFiles.Follow(_checkout, _run.Token);

    /// <summary>
    /// The order matters: the follower ends after the cancel but needs running frames to do so,
    /// hence the Play before the shell goes. The folder is deleted last, when nobody follows it.
    /// </summary>
    public void Dispose()
    {
        _run.Cancel();
        _shell.Play(_ => Frames.Until(() => _following.IsCompleted));
        _shell.Dispose();
        Directory.Delete(_checkout, true);
    }

    [Fact]
    public void An_edit_shows_at_the_next_load_though_the_old_form_is_held_and_the_pack_knows_nothing_of_its_parts() => _shell.Play(async driver =>
    {
        Write(Screen, """<template><node><use template="UI/Part"/></node></template>""");
        foreach (var name in (string[])["first", "second"])
        {
            // Screen stays as it is and its part alone changes, so the second round passes only if
            // the load notices a change in a file that the screen merely uses.
            Write(Part, $"""<template><node><node name="{name}"><OskorImage sprite="Symbols/Logo/Company/LogoCompany_0002"/></node></node></template>""");
            (await ResourceManager.Load<Template>(Screen, default, default))!.Create();
            Assert.NotNull(driver.Find(name));
        }
        Assert.Empty(_shell.Errors);
    });

    [Theory]
    [InlineData("<template>\n<node></template>")]
    [InlineData("<template>\n<node><use template='UI/Common/Prefab/Dialog_Text/Dialog_TextS'/></node></template>")]
    public void A_mistake_is_told_with_its_line_and_the_packed_form_is_shown(string text) => _shell.Play(async _ =>
    {
        Write(Screen, text);
        Assert.NotNull(await ResourceManager.Load<Template>(Screen, default, default));
        Assert.StartsWith(Screen + ":2:", Assert.Single(_shell.Errors));
    });

    [Fact]
    public void Edited_texts_go_before_the_packed_ones() => _shell.Play(async driver =>
    {
        // One row has a key without an id, the other an id without a key, so both ways of matching
        // a row are tried.
        Write(PelsoPathGetter.GetStringTablePath(StringCategory.UICommonDialog), "id\tkey\ttext\n\tDialogOK\tよし\n7\t\t七");
        await driver.Until(static () => StringManager.GetDialogStringOk() == "よし", "read the new text", 1);
        // A text id holds the category above the lower 16 bits and the row id in them, here 7.
        // DialogYes is not in the edited table, so its packed text must still come through.
        Assert.Equal(("七", "はい"), (StringManager.GetString(((int)StringCategory.UICommonDialog << 16) + 7), StringManager.GetDialogStringYes()));
    });

    void Write(string path, string text)
    {
        var file = new FileInfo(Path.Combine(_checkout, path));
        file.Directory!.Create();
        File.WriteAllText(file.FullName, text);
    }
}
