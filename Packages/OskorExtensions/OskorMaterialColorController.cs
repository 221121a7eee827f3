/*
 * Pushes one colour into the listed targets at start, and later only on an update that finds the
 * field different from the colour last pushed. A motion can therefore just change the field, and
 * an unchanged colour costs one comparison per update.
 */
using Pelso.Engine;
using Pelso.Engine.Drawing;

namespace OskorExtensions;

/// <summary>Gives all that it names one colour, which a motion may change.</summary>
public sealed class OskorMaterialColorController : Component
{
    /// <summary>What is drawn without a material takes the colour itself.</summary>
    [Field(Word = "targets", Optional = true)] Drawn[] _targets = [];
    [Field(Word = "color")] SKColor _materialColorYouWillApply = SKColors.White;

    SKColor? previousAppliedMaterialColor;

    public SKColor materialColorYouWillApply { get => _materialColorYouWillApply; set => _materialColorYouWillApply = value; }

    public void ApplyColorToMaterials(SKColor applyingColor)
    {
        if (_targets.Length == 0) return;
        foreach (var target in _targets)
        {
            if (target.Material is { } material) material.Color = applyingColor;
            else target.Color = applyingColor;
        }
        // Remembered only after a real push; it is null until then, so even the default white gets
        // applied at start.
        previousAppliedMaterialColor = applyingColor;
        World.Touch();
    }

    protected override void OnStart() => Apply();
    protected override void OnUpdate() => Apply();

    void Apply()
    {
        if (previousAppliedMaterialColor != _materialColorYouWillApply) ApplyColorToMaterials(_materialColorYouWillApply);
    }
}
