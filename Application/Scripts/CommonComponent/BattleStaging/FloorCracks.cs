using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The floor under somebody breaks farther and farther, and light shines out of it.</summary>
public sealed class FloorCracks : WorldDrawn
{
    const int BelowFighters = -1;

    /// <summary>How far they reach at first, how much farther each time, and how suddenly.</summary>
    const float First = .6f, Farther = .28f, Seconds = .1f;

    StrokeMesh? _mesh;
    SKColor _inked;
    double _start;

    /// <summary>How often it has broken since it was whole.</summary>
    public int Steps { get; private set; }

    public void Deepen(SKColor colour)
    {
        if (_mesh == null || _inked != colour)
        {
            _mesh?.Dispose();
            _mesh = new(_inked = colour);
        }
        (SortingOrder, _start) = (BelowFighters, Clock.UnscaledTime);
        Steps++;
        Object.SetActive(true);
    }

    public void Mend()
    {
        Steps = 0;
        Object.SetActive(false);
    }

    protected override void OnUpdate() => World.Touch();

    protected override void Draw(Pen pen)
    {
        if (_mesh == null || Steps == 0) return;
        var arrived = MathF.Min(1, (float)(Clock.UnscaledTime - _start) / Seconds);
        _mesh.Clear();
        new StrokeBrush(_mesh, First + Farther * (Steps - 2 + arrived), 0, 1).Cracks(0);
        _mesh.Draw(pen, 1);
    }

    protected override void OnDestroyed() => _mesh?.Dispose();
}
