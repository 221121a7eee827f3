/*
 * Writes a deck's event totals into their labels: each line names its ValueType, and the matching
 * entry of GetValueData supplies the number and the cap state.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchDeck.ClassEvent;

/// <summary>The three figures that a deck is worth in an event.</summary>
public sealed class ResearchDeckClassEventValues : Component
{
    [Field] ResearchDeckClassEventValueData[] _valueDatas = null!;

    public void SetEffectValueData(ResearchDeckClassEventData data)
    {
        // The ! relies on no line being set to None, for which GetValueData returns null.
        foreach (var line in _valueDatas) line.Set(data.GetValueData(line.ValueType)!);
    }
}

public sealed class ResearchDeckClassEventValueData : Component
{
    [Field] ResearchDeckClassEventDefines.ValueType _valueType;
    [Field] Animator _animator = null!;
    [Field] FormatLabel _label = null!;

    public ResearchDeckClassEventDefines.ValueType ValueType => _valueType;

    public void Set(ResearchDeckClassEventData.ValueData value)
    {
        _label.Set(value.EffectValue);
        _animator.Pose(value.IsMax ? "Max" : "Normal");
    }
}
