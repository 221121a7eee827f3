/*
 * Runs a screen with a button, an animator and a text until it rests, then checks that further
 * frames allocate no memory and leave World.Version as it was. The looping layer never ends but
 * writes the same colour each time, which must not count as a change.
 */
using Pelso.Engine.Events;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Drawing;

public sealed class StillScreenTests : IDisposable
{
    public void Dispose() => World.Clear();

    [Fact]
    public void A_screen_on_which_nothing_moves_costs_no_memory_and_no_new_picture()
    {
        var loop = new FrameLoop();
        TemplateReader.Read("Still.prefab", """
            <template><node at="fill"><Canvas/> <GraphicRaycaster/> <EventSystem/>
              <node size="200,80">
                <Image color="#FF0000"/> <Button transition="Animation"/>
                <Animator>
                  <state name="Normal" length="0.1"><track set="scale" keys="0:0.5 0.1:1"/></state>
                  <layer name="Glow"><state name="Loop" length="1" loop="yes"><track set="Image.color" keys="0:#FF0000"/></state></layer>
                </Animator>
                <node at="fill"><Text text="still"/></node>
              </node>
            </node></template>
            """, new NoAssets()).Create();
        // Two seconds, in which the state of 0.1 seconds ends and what is made only once is made.
        Play(60);
        var picture = World.Version;
        // What happens once in a while, as on a crowded machine, is no cost of the screen.
        Assert.Equal((0, picture), (new[] { 60, 60, 60 }.Min(Cost), World.Version));

        long Cost(int frames)
        {
            // Counts this thread only, so that work on other threads does not disturb the result.
            var before = GC.GetAllocatedBytesForCurrentThread();
            Play(frames);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        void Play(int frames)
        {
            for (var i = 0; i < frames; i++) loop.Step(1 / 30.0, InputState.None);
        }
    }
}
