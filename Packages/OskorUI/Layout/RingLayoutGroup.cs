using Pelso.Engine;

namespace OskorUI.Layout;

/// <summary>Spreads its children over the whole circle, or gathers them at a fixed interval.</summary>
public sealed class RingLayoutGroup : RoundLayoutGroup
{
    [Field] LayoutType _layoutType;

    public enum LayoutType { Even, Gathering }

    public LayoutType layoutType { get => _layoutType; set => _layoutType = value; }

    protected override double Interval => _layoutType == LayoutType.Even ? double.Tau / listOfChildRect.Count : base.Interval;
}
