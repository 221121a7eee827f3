/*
 * Checks that a colour set controller paints its targets by set name and by index. The test reads
 * the Screen template into a scene, switches sets, and looks at the colour of the panel's image
 * and of the label's outline.
 */
using OskorUI.ColorManagement;
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Packages.Tests.Interface;

public sealed class ColorSetTests : IDisposable
{
    /// <summary>
    /// The label's paint has effect="yes", which is what carries its blue to the outline. The
    /// Disabled set names only the panel.
    /// </summary>
    const string Screen = """
        <template>
          <node>
            <OskorColorSetController>
              <set name="Normal"><paint target="panel" color="#FF0000"/><paint target="label" color="#0000FF" effect="yes"/></set>
              <set name="Disabled"><paint target="panel" color="#00FF00"/></set>
            </OskorColorSetController>
            <node id="panel"><Image/></node>
            <node id="label"><OskorText/> <OskorOutline/></node>
          </node>
        </template>
        """;

    public void Dispose() => World.Clear();

    [Fact]
    public void One_set_of_colours_is_shown_at_a_time()
    {
        var scene = TemplateReader.Read("Colors.prefab", Screen, new NoAssets()).Create();
        var sets = scene.GetComponent<OskorColorSetController>()!;
        var panel = scene.GetComponentInChildren<Image>()!;
        var outline = scene.GetComponentInChildren<OskorUI.Effects.OskorOutline>()!;
        Assert.True(sets.SetApplyingColorSetName("Normal"));
        Assert.Equal((SKColors.Red, SKColors.Blue), (panel.Color, outline.effectColor));
        // Set names are matched with their case, so this changes nothing and returns false.
        Assert.False(sets.SetApplyingColorSetName("disabled"));
        // There are only sets 0 and 1. Index 2 is kept but paints nothing, while -1 is ignored, so
        // 2 is still read back.
        sets.applyingColorSetIndex = 2;
        sets.applyingColorSetIndex = -1;
        Assert.Equal((2, SKColors.Red), (sets.applyingColorSetIndex, panel.Color));
        sets.applyingColorSetIndex = 1;
        // Disabled is set 1 and leaves the label out, so the outline keeps the blue from Normal.
        Assert.Equal((SKColors.Lime, SKColors.Blue), (panel.Color, outline.effectColor));
    }
}
