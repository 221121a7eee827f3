/*
 * Builds toggles from small templates and checks what switching them does to an animator and to
 * the other toggles of their group. The effects are read right after each change, without running
 * a frame, so they have to happen within the setter or the activation itself.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Interface;

public sealed class ToggleTests : IDisposable
{
    const string Tabs = """
        <template>
          <node><ToggleGroup/>
            <node><Toggle isOn="yes"/></node>
            <node><Toggle/></node>
            <node active="no"><Toggle isOn="yes"/></node>
          </node>
        </template>
        """;

    const string Switch = """
        <template>
          <node><Toggle transition="Animation"/>
            <Animator><layer name="Press"><state name="Normal"/></layer> <layer name="Value"><state name="Off"/><state name="On"/></layer></Animator>
          </node>
        </template>
        """;

    public void Dispose() => World.Clear();

    [Fact]
    public void What_was_switched_on_while_hidden_appears_on()
    {
        var scene = TemplateReader.Read("Switch.prefab", Switch, new NoAssets()).Create();
        scene.SetActive(false);
        scene.GetComponent<Toggle>()!.IsOn = true;
        scene.SetActive(true);
        // Layer 1 is "Value"; layer 0 holds the pressing states.
        Assert.True(scene.GetComponent<Animator>()!.GetState(1).Is("On"));
    }

    [Fact]
    public void One_of_a_group_is_on()
    {
        var scene = TemplateReader.Read("Tabs.prefab", Tabs, new NoAssets()).Create();
        var group = scene.GetComponent<ToggleGroup>()!;
        // The hidden third toggle is wanted too, hence the true.
        var toggles = scene.GetComponentsInChildren<Toggle>(true).ToArray();
        var told = new List<string>();
        for (var i = 0; i < toggles.Length; i++)
        {
            // The handlers run after the loop and would share its variable, so each needs a copy
            // of its own.
            var name = i;
            toggles[i].ValueChanged += value => told.Add($"{name} {value}");
        }
        toggles[1].IsOn = true;
        // The old toggle reports before the new one, and the hidden one stays silent although it
        // is on.
        Assert.Equal(["0 False", "1 True"], told);
        // Switching off the only toggle that is on has no effect; SetAllTogglesOff below does get
        // past that rule.
        toggles[1].IsOn = false;
        Assert.Same(toggles[1], group.ActiveToggle);
        // A page that appears with its toggle on takes over.
        toggles[2].Object.SetActive(true);
        Assert.Equal([false, false, true], toggles.Select(toggle => toggle.IsOn));
        group.SetAllTogglesOff();
        Assert.False(group.AnyTogglesOn);
    }
}
