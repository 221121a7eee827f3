/*
 * Shows a Chaostone07 model in _display and keeps ready the Chaostone08 cut-in that stands one
 * place earlier in its own list. Show replaces both for each stone that Leaf turns to, and the
 * buttons act on the latest pair. Appear goes through Load, so leafing rests until its first
 * animation is over.
 */
using Pelso.Engine;
using Pelso.Engine.Templates;
using Pelso.Live2D;
using Pelso.SystemManager;

namespace Pelso.LookTool;

/// <summary>A living stone as a profile shows it, and the one before it as a battle cuts it in.</summary>
public sealed class StonePage : LivingPage
{
    [Field] ChaosStoneLive2dController _display = null!;
    [Field] Transform _linkEvo = null!;

    ChaosStone08Live2dData? _cutIn;
    List<string> _cutIns = [];

    protected override async Task Prepare()
    {
        var templates = await Backstage.Find(".prefab");
        _cutIns = templates.FindAll(static path => path.Contains("Chaostone08", StringComparison.Ordinal));
        var stones = templates.FindAll(static path => path.Contains("Chaostone07", StringComparison.Ordinal));
        await Leaf("Stone", stones, path => Show(path, stones.IndexOf(path)));
        Panel.Offer("Display", 3,
        [
            ("appear", () => Load(Appear)),
            ChoicePanel.Switch("stand still", false, isOn => _display.SetSpeed(isOn ? 0 : 1)),
            ("cut in", () =>
            {
                _cutIn?.Hide();
                _cutIn?.View();
            }),
        ]);
    }

    async Task Show(string path, int place)
    {
        // Place 0 wraps to the last cut-in: with 5 of them, (0 + 4) % 5 is 4, while place 3 gives
        // 2.
        var cutIn = _cutIns[(place + _cutIns.Count - 1) % _cutIns.Count];
        await Need(Path.ChangeExtension(path, null), cutIn, Path.ChangeExtension(cutIn, null).Replace("Chaostone08", "Chaostone07"));
        // Both steps are skipped the first time, when there is no cut-in yet. They follow Need, so
        // a failure there leaves the old pair standing.
        _cutIn?.Release();
        _cutIn?.Object.Destroy();
        _display.ReleaseData(true);
        await ChaosStoneLive2dController.LoadModel(path, Object.Token, Object.Token);
        _display.Init(path);
        _cutIn = (await ResourceManager.Load<Template>(cutIn, Object.Token, Object.Token))!.Create(_linkEvo).GetComponent<ChaosStone08Live2dData>()!;
        await _cutIn.Load(Object.Token, Object.Token);
        _cutIn.Init();
    }

    async Task Appear()
    {
        await _display.PlayAnim("02", Object.Token);
        _display.PlayAnim("03_loop", 0, 0);
    }
}
