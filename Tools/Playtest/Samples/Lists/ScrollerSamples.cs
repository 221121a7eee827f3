using Pelso.Engine.Templates;

namespace Pelso.Playtest.Samples;

/// <summary>A widget of the toolkit that no screen's template holds.</summary>
abstract class ToolkitSample(string nodes) : Sample, ITemplateSource
{
    protected const string Catcher = """<OskorImage sprite="ring" raycastTarget="no"/>""";

    public override Task Open(Walk walk)
    {
        TemplateReader.Read(Name, $"""<template><node at="fill">{nodes}</node></template>""", this).Create(Backdrop.Create().Transform);
        return Task.CompletedTask;
    }

    public Template? FindTemplate(string name) => null;
    public object? FindAsset(Type type, string name) => null;

    protected static string Plates(int count) => string.Concat(Enumerable.Range(1, count).Select(static number => $"""
        <node size="130,96"><OskorImage sprite="sticker" color="{(number % 2 == 0 ? "mint" : "orange")}"/>
          <node at="fill"><OskorText text="{number}" style="Number" size="44" align="MiddleCenter" outline="under.ink" raycastTarget="no"/></node>
        </node>
        """));
}

sealed class FreeAxisScrollerSample() : ToolkitSample($"""
    <node at="fill"><Image color="clear"/> <FreeAxisScrollRect angle="150" axisLayout="content" centers="yes" startElement="5" movement="Unrestricted"/>
      <node id="catcher" size="160,124">{Catcher}</node>
      <node id="content"><FreeAxisLayoutGroup spacing="70"/> <ContentSizeFitter horizontal="PreferredSize" vertical="PreferredSize"/> {Plates(12)}</node>
    </node>
    """);

sealed class RingScrollerSample() : ToolkitSample($"""
    <node at="fill"><Image color="clear"/> <RingScroller centers="yes" startElement="0" movement="Unrestricted"/>
      <node id="catcher" pos="-280,0" size="160,124">{Catcher}</node>
      <node id="content"><RingLayoutGroup radius="280"/> {Plates(10)}</node>
    </node>
    """);

sealed class SpiralScrollerSample() : ToolkitSample($"""
    <node at="fill"><Image color="clear"/> <SpiralScroller centers="yes" startElement="6"/>
      <node id="catcher" pos="140,0" size="160,124">{Catcher}</node>
      <node id="content" pos="-160,0"><SpiralLayoutGroup radius="300" intervalAngleAsDeg="30"/> {Plates(30)}</node>
    </node>
    """);

sealed class GuideSignSample() : ToolkitSample($"""
    <node size="700,96" pos="0,100"><HorizontalLayoutGroup align="MiddleCenter" spacing="60"/> {Plates(3)}</node>
    <node><RectGuide color="ink/68" rectCenter="667,475" rectSize="150,116" gradationRadius="24"/></node>
    """);
