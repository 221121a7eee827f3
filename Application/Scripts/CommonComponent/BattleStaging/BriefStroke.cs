using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Something of a blow that comes within a few frames, stands there for a moment and burns out. It is there only while it plays.</summary>
public abstract class BriefStroke(float arrival, float stays, float seconds) : WorldDrawn
{
    double _start;
    float _length;

    protected float Size { get; private set; }

    /// <param name="length">how much longer than usual it takes</param>
    protected void Play(int order, float size, float length = 1)
    {
        (SortingOrder, Size, _length, _start) = (order, size, length, Clock.UnscaledTime);
        Object.SetActive(true);
        World.Touch();
    }

    protected override void OnUpdate()
    {
        if (Clock.UnscaledTime - _start > seconds * _length) Object.SetActive(false);
        World.Touch();
    }

    protected override void Draw(Pen pen)
    {
        var time = (float)(Clock.UnscaledTime - _start) / _length;
        var gone = Math.Clamp((time - stays) / (seconds - stays), 0, 1);
        if (gone >= 1) return;
        pen.Canvas.Scale(Size, Size);
        Draw(pen, Math.Clamp(time / arrival, 0, 1), gone);
    }

    /// <param name="came">from 0 to 1 as it arrives</param>
    /// <param name="gone">from 0 to 1 as it burns out</param>
    protected abstract void Draw(Pen pen, float came, float gone);
}
