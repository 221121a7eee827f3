/*
 * Drives the registration dialog and the title screen in a ShellHost with taps and keys, finding
 * things by their name or by the text they show. After a dialog opens or closes the tests wait
 * until ScreenTapManager allows taps again, since an earlier tap could be lost. Each test has a
 * shell of its own and ends by checking its log.
 */
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Scene.Title;
using Pelso.Scene.Title.TitleTop;

namespace Pelso.Application.Tests.Title;

public sealed class TitleScreenTests : IDisposable
{
    readonly ShellHost _shell = new();

    public void Dispose() => _shell.Dispose();

    /// <summary>Sounds are not packed for these tests.</summary>
    void AssertNoErrors() => Assert.DoesNotContain(_shell.Errors, static error => !error.StartsWith("cue sheet"));

    [Fact]
    public void Names_are_taken_as_they_were_typed_last_and_stand_there_again() => _shell.Play(async driver =>
    {
        var answer = UserRegistrationDialog.Open(null, default);
        await driver.Until(static () => ScreenTapManager.IsEnabledTap, "open the registration");
        await driver.Tap("userNameText");
        await driver.Type("  ");
        await driver.Press(Key.Enter);
        await driver.Tap("確認");
        // Two spaces alone are no name, so the confirming tap must leave the dialog open.
        Assert.False(answer.IsCompleted);

        await driver.Tap("userNameText");
        await driver.Type("しおりの住人");
        await driver.Tap("heroNameText");
        await driver.Type("Aki");
        await driver.Tap("僕");
        // After the two Escapes neither Aki nor 僕 may be left: the answer below has スナオ and Ore.
        await driver.Press(Key.Escape);
        await driver.Press(Key.Escape);
        await driver.Tap("確認");
        var typed = await answer;
        // The two spaces from the first try are still in the field, so they lead the name and are
        // not trimmed.
        Assert.Equal(new("  しおりの住人", "スナオ", (int)CFirstPersonType.Ore, "1", "1"), typed);

        answer = UserRegistrationDialog.Open(typed, default);
        await driver.Until(static () => ScreenTapManager.IsEnabledTap, "come back to the registration");
        // Nothing typed would arrive there yet.
        Assert.Equal(FieldOf("heroNameText"), FieldOf("userNameText"));
        await driver.Tap("確認");
        // Confirmed without any typing, the reopened dialog must give back the same answer it was
        // opened with.
        Assert.Equal(typed, await answer);
        AssertNoErrors();

        // The sprite serves as the sign of a chosen field: when both fields wear the same one,
        // neither looks chosen.
        Sprite? FieldOf(string name) => driver.Find(name)!.GetComponent<Image>()!.Sprite;
    });

    [Fact]
    public void The_opening_ends_in_a_title_whose_menu_works_before_there_is_a_player() => _shell.Play(async driver =>
    {
        // The shell's entry for this scene type makes way for the real title, which has to be in
        // the list before ToNextScene asks for it.
        _shell.Scenes.RemoveAll(static scene => scene.SceneType == SceneType.TitleTop);
        _shell.Scenes.Add(new TitleTopScene());
        TitleTopScene.ToNextScene();
        await driver.Until(() => driver.Find("TAP TO START") != null, "see the title");
        await driver.Tap("Menu");
        await driver.Until(() => driver.Find("タイトルメニュー") != null && ScreenTapManager.IsEnabledTap, "open the menu");
        // Neither can work without a player, so neither answers.
        await driver.Tap("downloadButton");
        await driver.Tap("userDataDeleteButton");
        // The menu must still be open after both taps, with no other dialog to close before the
        // next one.
        Assert.NotNull(driver.Find("タイトルメニュー"));
        await driver.Tap("閉じる");
        await driver.Tap("TAP TO START");
        // Declining the terms must lead back to the title and leave the game without a player.
        await driver.Tap("同意しない");
        await driver.Until(() => driver.Find("利用規約確認") == null && ScreenTapManager.IsEnabledTap, "be back at the title");
        Assert.True(HttpRequestManager.IsNeedCreateUser);
        AssertNoErrors();
    });
}
