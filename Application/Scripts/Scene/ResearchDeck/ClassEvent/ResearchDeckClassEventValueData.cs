using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchDeck.ClassEvent;

/// <summary>One total, written into its label's own text. It glows at its cap.</summary>
public sealed class ResearchDeckClassEventValueData : Component
{
    [Field] ResearchDeckClassEventDefines.ValueType _valueType;
    [Field] Animator _animator = null!;
    [Field] FormatLabel _label = null!;

    public ResearchDeckClassEventDefines.ValueType ValueType => _valueType;

    public void Set(ResearchDeckClassEventData.ValueData valueData)
    {
        _label.Set(valueData.EffectValue);
        _animator.Pose(valueData.IsMax ? "Max" : "Normal");
    }
}
