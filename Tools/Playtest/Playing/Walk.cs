using System.Numerics;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Scene.Title;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest;

/// <summary>
/// What a player does, in steps from which roads, samples and tests are made. A control is named by its id or its caption;
/// "list/cell" is a cell somewhere below the list. Steps that belong to one screen are extensions, beside that screen's roads.
/// </summary>
public sealed class Walk(Driver driver, PlayedGame game)
{
    const double MotionsEnd = .4;

    public Driver Driver => driver;
    public PlayedGame Game => game;

    /// <summary>No scene is on its way, and taps get through.</summary>
    public static bool IsAtRest => ScreenTapManager.IsEnabledTap && !SceneManager.IsMoving;

    public bool IsShown(string control) => driver.Find(control) != null;
    public static bool IsOpen<TDialog>() where TDialog : IDialog => DialogManager.Waiting.Any(static dialog => dialog is TDialog);

    /// <summary>The active components of that class, in the order of the screen's tree.</summary>
    public static List<T> All<T>() where T : class => [.. World.Roots.SelectMany(static root => root.GetComponentsInChildren<Component>()).OfType<T>()];

    /// <summary>Waits until such a control can be reached; of several, <paramref name="index"/> counts those that can.</summary>
    public Task Tap(string control, int index = 0) => driver.Tap(control, index: index);
    public Task Tap(SceneObject target) => driver.Tap(target);

    /// <summary>The middle of the screen.</summary>
    public Task TapScreen() => driver.Tap(Screen.Size / 2);

    public async Task Hold(string control, int index = 0) => await driver.Hold(Driver.Middle(await driver.Reach(control, index)));

    /// <param name="by">to the right and upwards</param>
    public async Task Drag(string control, Vector2 by)
    {
        await Until(() => IsShown(control) && IsAtRest, $"drag {control}");
        var from = Driver.Middle(driver.Find(control)!);
        await driver.Drag(from, from + by);
    }

    /// <summary>The back key, which takes a press only twice a second.</summary>
    public async Task Back()
    {
        await Wait(.6);
        await driver.Press(Key.Escape);
    }

    public async Task Fill(string field, string text)
    {
        await driver.Tap(field);
        await driver.Press(Key.SelectAll);
        await driver.Press(Key.Backspace);
        await driver.Type(text);
        await driver.Press(Key.Enter);
    }

    public Task Wait(double seconds) => Frames.Delay(seconds, unscaled: true);
    public Task Until(Func<bool> condition, string what, double limit = 30) => driver.Until(condition, what, limit);

    /// <summary>Taps on through lines, guides and stagings.</summary>
    /// <param name="place">where the last tap, which may come just too late, does no harm; the middle without one</param>
    public async Task TapUntil(Func<bool> condition, string what, double limit = 300, Vector2? place = null)
    {
        for (var end = Clock.UnscaledTime + limit; !condition(); await Wait(.2))
        {
            if (Clock.UnscaledTime > end) throw new TimeoutException($"tapped for {limit} s to {what}");
            await driver.Tap(place ?? Screen.Size / 2);
        }
    }

    public static void Expect(bool holds, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(holds))] string what = "")
    {
        if (!holds) throw new PlayFailure($"expected {what}");
    }

    /// <summary>Waits for the scene, and takes its picture.</summary>
    public Task Scene(SceneType scene, double limit = 60) => Stop(scene.ToString(), () => SceneManager.CurrentSceneType == scene && IsAtRest, limit);

    /// <summary>Waits until the dialog is the one that wants an answer, and takes its picture.</summary>
    public Task Dialog<TDialog>() where TDialog : IDialog =>
        Stop(typeof(TDialog).Name, static () => DialogManager.Waiting is [.., TDialog] && ScreenTapManager.IsEnabledTap);

    /// <summary>The same, then taps a button at its foot, from 0, and waits until the dialog has its answer.</summary>
    public async Task Answer<TDialog>(int button = 0) where TDialog : IDialog
    {
        await Dialog<TDialog>();
        var dialog = DialogManager.Waiting[^1];
        await Press(button);
        await Until(() => !DialogManager.Waiting.Contains(dialog), $"close {typeof(TDialog).Name}");
    }

    /// <summary>A button at the foot of the top dialog, from 0.</summary>
    public async Task Press(int button)
    {
        await Until(() => Foot().Count > button, $"press button {button} of a dialog");
        await Tap(Foot()[button].Object);

        List<DialogBotButton> Foot() => All<DialogBotButton>().FindAll(found => driver.IsReachable(found.Object));
    }

    /// <summary>Waits for a dialog by a thing in it, and taps one of its buttons.</summary>
    public async Task Answer(string name, string control, string button)
    {
        await Stop(name, () => IsShown(control) && ScreenTapManager.IsEnabledTap);
        await Close(control, button);
    }

    /// <summary>Taps a button of a dialog and waits until that dialog has gone.</summary>
    public async Task Close(string control, string button)
    {
        var mark = driver.Find(control);
        await driver.Tap(button);
        await Until(() => driver.Find(control) != mark, $"close '{control}'");
    }

    /// <summary>A place where there is something to see.</summary>
    public Task Stop(string name, string control) => Stop(name, () => IsShown(control));

    public async Task Stop(string name, Func<bool>? isReached = null, double limit = 60)
    {
        if (isReached != null) await Until(isReached, $"reach '{name}'", limit);
        await Wait(MotionsEnd);
        Picture(name);
    }

    public void Picture(string name)
    {
        if (game.Album is not { } album) return;
        using var picture = game.Window.Capture();
        album(name, picture);
    }

    /// <summary>Until the title has begun.</summary>
    public Task Boot() => Until(static () => SceneManager.CurrentSceneType == SceneType.TitleTop && DomainModelManager.IsReady, "boot");

    /// <summary>What the title does for a player who has everything, without its screens.</summary>
    public async Task<APIUserLogin.Result?> SignIn()
    {
        await Boot();
        await Until(static () => !SceneManager.IsMoving, "boot");
        var isFree = DomainModelManager.GetUserStatusModel().IsMainTutorialEnd;
        Login = isFree ? await APIUserLogin.Request(CancellationToken.None) : null;
        await DownloadedContent.SwitchTo(CancellationToken.None);
        if (isFree) await DownloadedContent.Begin(CancellationToken.None);
        else ResourceManager.StartDownloadTutorialBack();
        return Login;
    }

    /// <summary>What the server said when the player signed in.</summary>
    public APIUserLogin.Result? Login { get; private set; }

    /// <summary>What is on the screen, in words.</summary>
    public string Describe() =>
        $"  scene {SceneManager.CurrentSceneType}{(SceneManager.IsMoving ? ", moving" : "")}, taps {(ScreenTapManager.IsEnabledTap ? "on" : "off")}, " +
        $"dialogs [{string.Join(", ", DialogManager.Waiting.Select(static dialog => dialog.GetType().Name))}]\n" +
        $"  within reach: {string.Join(", ", Reachable().Select(static control => control.Name).Distinct().Take(60))}";

    /// <summary>Everything that would answer a tap or a drag now.</summary>
    public List<SceneObject> Reachable() =>
    [
        .. All<Component>().Where(static c => c is IPointerClickHandler or IPointerDownHandler or IDragHandler && c is not Selectable { IsInteractable: false })
            .Select(static component => component.Object).Distinct().Where(driver.IsReachable),
    ];
}
