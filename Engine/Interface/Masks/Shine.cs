using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>Everything from its object down is light: it is added to what lies beneath, and so never makes a colour muddy.</summary>
public sealed class Shine : Component, IDrawScope
{
    SKBlendMode _around;

    bool IDrawScope.IncludesOwnObject => true;
    void IDrawScope.Begin(Pen pen) => (_around, pen.Blend) = (pen.Blend, SKBlendMode.Plus);
    void IDrawScope.End(Pen pen) => pen.Blend = _around;
}
