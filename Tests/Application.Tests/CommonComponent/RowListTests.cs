/*
 * Checks that RowList keeps cleared rows and hands them out again by their template, in whatever
 * order the next list asks for them.
 */
using Pelso.CommonComponent;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class RowListTests : IDisposable
{
    public void Dispose() => World.Clear();

    static Template Read(string nodes) => TemplateReader.Read("List.prefab", $"<template>{nodes}</template>", new NoAssets());

    [Fact]
    public void Lists_that_take_turns_use_the_same_rows_again()
    {
        var list = Read("""<node><RowList content="rows"/><node id="rows"/></node>""").Create().GetComponent<RowList>()!;
        // The name of the template becomes the name of the row, so the names read in order spell
        // the list.
        var kinds = "LR".ToDictionary(static kind => kind, static kind => Read($"<node name=\"{kind}\"><Text/></node>"));
        foreach (var rows in (string[])["LRL", "RLL", "LRL", "RLL"])
        {
            list.Clear();
            foreach (var kind in rows) list.Add<Text>(kinds[kind]);
            var shown = list.Object.GetComponentsInChildren<Text>().Select(static text => text.Object.Name);
            Assert.Equal(rows, string.Concat(shown));
        }
        // Both orders need two L and one R, so three objects serve all four rounds, hidden ones
        // included; without reuse there would be twelve.
        Assert.Equal(3, list.Object.GetComponentsInChildren<Text>(true).Count());
    }
}
