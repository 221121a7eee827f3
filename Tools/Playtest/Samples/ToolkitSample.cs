/*
 * Builds a widget straight from template markup given by the subclass. Open wraps the nodes in a
 * template, reads it with the sample itself as source, and creates it on a new backdrop.
 */
using Pelso.Engine.Templates;

namespace Pelso.Playtest.Samples;

/// <summary>A widget of the toolkit that no screen's template holds.</summary>
abstract class ToolkitSample(string nodes) : Sample, ITemplateSource
{
    protected const string Catcher = """<OskorImage sprite="ring" raycastTarget="no"/>""";

    public override bool IsPiece => true;

    public override Task Open(Walk walk)
    {
        TemplateReader.Read(Name, $"""<template><node at="fill">{nodes}</node></template>""", this).Create(Backdrop.Create().Transform);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Null for both lookups: the markup gets no templates or assets from this source.
    /// </summary>
    public Template? FindTemplate(string name) => null;
    public object? FindAsset(Type type, string name) => null;

    /// <summary>
    /// Numbers start at 1 and colours alternate, so Plates(3) gives orange 1, mint 2, orange 3. A
    /// count of 0 gives an empty string; a negative one throws.
    /// </summary>
    protected static string Plates(int count) => string.Concat(Enumerable.Range(1, count).Select(static number => $"""
        <node size="130,96"><OskorImage sprite="sticker" color="{(number % 2 == 0 ? "mint" : "orange")}"/>
          <node at="fill"><OskorText text="{number}" style="Number" size="44" align="MiddleCenter" outline="under.ink" raycastTarget="no"/></node>
        </node>
        """));
}
