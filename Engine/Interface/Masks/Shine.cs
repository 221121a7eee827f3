using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>Everything from its object down is light: it is added to what lies beneath, and so never makes a colour muddy.</summary>
public sealed class Shine : Component, IDrawScope
{
    bool IDrawScope.IncludesOwnObject => true;
    void IDrawScope.Begin(Pen pen) => pen.Blend = SKBlendMode.Plus;
    void IDrawScope.End(Pen pen) => pen.Blend = SKBlendMode.SrcOver;
}
