using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;

namespace Pelso.Engine.Tests.Drawing;

/// <summary>Tells in how many pictures it was.</summary>
sealed class CountingGraphic : Graphic
{
    public int Pictures { get; private set; }

    protected internal override void Draw(Pen pen) => Pictures++;
}
