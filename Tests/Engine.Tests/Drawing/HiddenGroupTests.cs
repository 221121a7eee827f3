using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;

namespace Pelso.Engine.Tests.Drawing;

public sealed class HiddenGroupTests
{
    sealed class CountingGraphic : Graphic
    {
        public int Pictures { get; private set; }

        protected internal override void Draw(Pen pen) => Pictures++;
    }

    [Fact]
    public void What_a_group_hides_altogether_costs_no_drawing()
    {
        using var host = new OffscreenHost();
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        var group = new SceneObject("group", canvas.Transform).Add<CanvasGroup>();
        var counter = new SceneObject("counter", group.Transform).Add<CountingGraphic>();
        group.Alpha = 0;
        host.RunFrame();
        host.Window.Draw();
        Assert.Equal(0, counter.Pictures);

        group.Alpha = .1f;
        host.Window.Draw();
        Assert.Equal(1, counter.Pictures);
    }
}
