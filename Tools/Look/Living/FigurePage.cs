/*
 * Shows two figures in one render object, as a single row with a column for each slot, and plays
 * the same motion on both. Prepare builds the columns, then each Leaf fills its place in _rigs
 * through Show. The motion buttons are read from _rigs, so both Leaf calls must have finished
 * before they are offered.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Rigs;
using Pelso.SystemManager;

namespace Pelso.LookTool;

/// <summary>Two small figures that face each other, with every motion.</summary>
public sealed class FigurePage : LivingPage
{
    const string Inverted = "_Invert";

    [Field] RawImage[] _slots = [];

    IRenderSpine? _figures;
    readonly Rig[] _rigs = new Rig[2];
    bool _repeats = true;

    protected override async Task Prepare()
    {
        _figures = RenderSpineManager.CreateRenderSpine(_slots[0].Object.GetComponentInParent<Canvas>()!);
        _figures.Initialize(0);
        _figures.AddRow(1);
        foreach (var (column, slot) in _slots.Index())
        {
            _figures.AddCol(0);
            slot.RenderTexture = _figures.GetRenderTexture(0, column);
        }
        // Suits first, then the enemies, then everyday clothes.
        string[] paths = [.. (await Backstage.Find("_SkeletonData.asset")).OrderBy(static path => !path.Contains("SD02", StringComparison.Ordinal))];
        // The right list starts at this index and wraps round, so that the page opens with two
        // different kinds: with index 3 of 5 paths it runs 3, 4, 0, 1, 2.
        var enemies = Array.FindIndex(paths, static path => path.Contains("SD02_2", StringComparison.Ordinal));
        await Leaf("Left", paths, path => Show(0, path));
        await Leaf("Right", [.. paths[enemies..], .. paths[..enemies]], path => Show(1, path));
        // Inverted names are left out because Facing adds the ending itself. The buttons are made
        // once, from the two rigs shown first, and leafing does not renew them.
        var motions = _rigs.SelectMany(static rig => rig.Clips).Select(static clip => clip.Name)
            .Where(static name => !name.EndsWith(Inverted, StringComparison.Ordinal)).Distinct();
        Panel.Offer("Motions", 2,
            [.. motions.Select(name => (name, (Action)(() => Play(name)))), ChoicePanel.Switch("again and again", true, isOn => _repeats = isOn)]);
    }

    protected override void OnDestroyed() => _figures?.DestroyRenderSpine();

    /// <summary>
    /// Column 0 plays the plain motion and column 1 its mirrored one: "idle" becomes "idle_Invert".
    /// </summary>
    static string Facing(int column, string motion) => column == 0 ? motion : motion + Inverted;

    async Task Show(int column, string path)
    {
        await Need(path);
        _rigs[column] = (await ResourceManager.Load<Rig>(path, Object.Token, Object.Token))!;
        _figures!.SetSkeletonDataAsset(0, column, _rigs[column], Facing(column, _rigs[column].Clips[0].Name));
    }

    /// <summary>Heroes and enemies have some motions that the others lack.</summary>
    void Play(string motion)
    {
        // A rig without the motion gets no call, while the other still plays it.
        foreach (var (column, rig) in _rigs.Index())
            if (rig.Clips.Any(clip => clip.Name == motion)) _figures!.PlayMotion(0, column, Facing(column, motion), _repeats);
    }
}
