/*
 * Checks templates that use other templates, two levels deep: a panel uses "Button", which in turn
 * uses "Label". Kit supplies these by name, and reading one may ask a new Kit for the next. The
 * tests set inner parts through dotted paths of ids, then look at the created objects or at the
 * message of the fault.
 */
using System.Numerics;
using Pelso.Engine.Assets;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Templates;

public sealed class Caption : Component
{
    [Field] Text _title = null!;
    /// <summary>
    /// Not named in the panel, so it is found by its id "dot", although that node is written inside
    /// the use of the button.
    /// </summary>
    [Field] Image _dot = null!;

    public (string, SKColor) Found => (_title.Value, _dot.Color);
}

public sealed class UsedTemplateTests : IDisposable
{
    sealed class Kit : ITemplateSource
    {
        /// <summary>
        /// Reads the text anew at each call; an unknown name gives null.
        /// </summary>
        public Template? FindTemplate(string name) => name switch
        {
            "Label" => Read("<template><node><Image/><node id='words'><Text text='?'/></node></node></template>"),
            "Button" => Read("<template><node><Image/><node id='row'><use id='label' template='Label'/></node></node></template>"),
            _ => null,
        };

        public object? FindAsset(Type type, string name) => null;
    }

    static Template Read(string text) => TemplateReader.Read("Panel.prefab", text, new Kit());

    public void Dispose() => World.Clear();

    [Fact]
    public void What_uses_a_template_sets_and_finds_its_inner_parts_and_adds_its_own()
    {
        var panel = Read("""
            <template><node>
              <Caption title="button.label.words"/>
              <use id="button" template="Button" label.words.text="OK" color="#00FF00">
                <CanvasGroup alpha="0.5"/> <node id="dot"><Image color="#FF0000"/></node>
              </use>
            </node></template>
            """).Create();
        var button = panel.Transform.Children[0].Object;
        Assert.Equal(("OK", SKColors.Red), panel.GetComponent<Caption>()!.Found);
        Assert.Equal(new SKColor(0, 255, 0), button.GetComponent<Image>()!.Color);
        Assert.Equal(.5f, button.GetComponent<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void What_uses_a_template_moves_an_inner_part_there_alone()
    {
        var panel = Read("""
            <template><node>
              <use template="Button" row.pos="3,-4" row.scale="2,2"/> <use template="Button"/>
            </node></template>
            """).Create();
        var (moved, other) = (Row(0), Row(1));
        // Two numbers set x and y of the scale, and z stays 1.
        Assert.Equal((new Vector2(3, -4), new Vector3(2, 2, 1)), (moved.AnchoredPosition, moved.LocalScale));
        // The second use of the same template must keep its defaults.
        Assert.Equal((default, Vector3.One), (other.AnchoredPosition, other.LocalScale));

        // The outer node of "Button" stands directly under the panel, and "row" is its first
        // child.
        RectTransform Row(int button) => (RectTransform)panel.Transform.Children[button].Children[0];
    }

    [Theory]
    [InlineData("label.pos='1'", "'1' in 'label.pos' is not 2 numbers")]
    [InlineData("lable.text='OK'", "no node for 'lable.text'")]
    [InlineData("label.size='OK'", "has a 'size'")]
    [InlineData("label.color='OK'", "'OK' is no SKColor")]
    public void A_mistake_in_an_inner_part_names_it(string attribute, string message) => Assert.Contains(message,
        Assert.Throws<TextFileException>(() => Read($"<template><node><use template='Button' {attribute}/></node></template>")).Message);
}
