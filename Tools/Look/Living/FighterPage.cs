/*
 * Lets the user leaf through the prefabs whose path contains BtlLive2D and try fades, hiding and
 * scale on the one shown. Leaf calls Show for the first entry and for each turn, within Load, so
 * models load one at a time.
 */
using Pelso.Engine;
using Pelso.Live2D;

namespace Pelso.LookTool;

/// <summary>The hero who waits in the middle of the battle levels.</summary>
public sealed class FighterPage : LivingPage
{
    [Field] BattleLive2dChr _fighter = null!;

    protected override async Task Prepare()
    {
        await Leaf("Model", (await Backstage.Find("_01.prefab")).FindAll(static path => path.Contains("BtlLive2D", StringComparison.Ordinal)), Show);
        Panel.Offer("Display", 3,
        [
            ("fade", () => _fighter.FadeOut(.5f, () => _fighter.FadeIn(.5f))),
            ChoicePanel.Switch("hide", false, isOn => (isOn ? _fighter.Hide : (Action)_fighter.View)()),
            ChoicePanel.Switch("whole", false, isOn => _fighter.SetScale(new(isOn ? .7f : 1))),
        ]);
    }

    async Task Show(string path)
    {
        await Need(path, path.Replace(".prefab", "Rig"));
        // Comes after Need, so that when Need throws, the previous model is left as it was.
        _fighter.Release();
        await BattleLive2dController.LoadModel(path, Object.Token, Object.Token);
        _fighter.Init(path);
    }
}
