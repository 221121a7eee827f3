/*
 * Reads templates from text, creates one on an offscreen host and taps it. Counter shows whether
 * the binding worked: its fields are filled from nodes by id, and its taps change the label that
 * the driver looks for next. Faulty templates are only read, since the reader already throws for
 * them.
 */
using Pelso.Engine.Assets;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Templates;

public sealed class Counter : Component
{
    /// <summary>
    /// The field name without its underscore is the id looked for: _button takes the Button of the
    /// node "button", and _dots gathers "dots.0" and "dots.1".
    /// </summary>
    [Field] Button _button = null!;
    [Field] Text _label = null!;
    [Field] Image[] _dots = null!;
    /// <summary>
    /// No node has this id; being optional, it stays null instead of failing the template.
    /// </summary>
    [Field(Optional = true)] Image? _missing;

    public int Taps { get; private set; }
    public int Dots => _dots.Length;
    public bool HasMissing => _missing != null;

    /// <summary>
    /// Needs _button to be bound already.
    /// </summary>
    protected override void OnCreated() => _button.Clicked += () => _label.Value = (++Taps).ToString();
}

public sealed class TappedTemplateTests
{
    const string Good = """
        <template>
          <node at="fill">
            <Canvas/> <GraphicRaycaster/> <EventSystem/> <Counter/>
            <node id="button" at="top-left" pos="20,-30" size="200,80">
              <Image color="#FF0000"/> <Button/>
              <node id="label" at="fill"><Text text="0" align="MiddleCenter"/></node>
            </node>
            <node id="dots.0" size="4,4"><Image/></node>
            <node id="dots.1" size="4,4"><Image/></node>
          </node>
        </template>
        """;

    static Template Read(string text) => TemplateReader.Read("Counter.prefab", text, new NoAssets());

    [Fact]
    public void A_template_is_drawn_bound_and_tapped()
    {
        using var host = new OffscreenHost();
        var counter = Read(Good).Create().GetComponent<Counter>()!;
        host.Play(async driver =>
        {
            await driver.Tap("0");
            // Finds its target only if the first tap has turned the label from "0" to "1".
            await driver.Tap("1");
        });
        Assert.Equal((2, 2, false), (counter.Taps, counter.Dots, counter.HasMissing));
        using var picture = SKBitmap.FromImage(host.Capture());
        // The button's left edge is at 20, so 25 lies on its red image and 15 on the background
        // beside it. Row 40 is near the top, away from the centred label.
        Assert.Equal(SKColors.Red, picture.GetPixel(25, 40));
        Assert.Equal(SKColors.Black, picture.GetPixel(15, 40));
    }

    [Theory]
    [InlineData("<Nothing/>", 1, "no component 'Nothing'")]
    [InlineData("<Image colour='#FF0000'/>", 1, "Image has no 'colour'")]
    [InlineData("<Image color='rouge'/>", 1, "'rouge' is no SKColor")]
    [InlineData("\n<Counter/>", 2, "id 'button' (Button)")]
    [InlineData("<node at='middle'/>", 1, "no place 'middle'")]
    [InlineData("<node size='3'/>", 1, "is not 2 numbers")]
    public void A_mistake_names_its_line_and_word(string inside, int line, string message)
    {
        var fault = Assert.Throws<TextFileException>(() => Read($"<template><node>{inside}</node></template>"));
        Assert.Equal(line, fault.Line);
        Assert.Contains(message, fault.Message);
    }
}
