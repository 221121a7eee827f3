/*
 * Checks how a number is laid out in a row of sprite digits with commas and signs. A fresh row is
 * built from an inline template for each case, a value is set on the view, and Shown reads which
 * nodes are switched on. Further tests cover the narrowing of long numbers, the sprite of the
 * comma and the refusal of an unknown attribute.
 */
using System.ComponentModel;
using OskorUI;
using Pelso.CommonComponent;
using Pelso.Engine.Templates;
using SkiaSharp;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class SpriteNumViewTests : IDisposable
{
    /// <summary>
    /// The views find their parts by these ids. Index 0 is the lowest digit, so hidden leading
    /// zeros appear at the right end of the strings below.
    /// </summary>
    const string Row = """
        <template><node>
          <CommonUISptiteNum01View/> <ChaostoneInheritanceBonusSpriteNumView/>
          <node id="numberImages.0"><OskorImage/></node> <node id="numberImages.1"><OskorImage/></node>
          <node id="numberImages.2"><OskorImage/></node> <node id="numberImages.3"><OskorImage/></node>
          <node id="commas.0"><OskorImage/></node> <node id="commas.1"/> <node id="plus"/> <node id="minus"/>
        </node></template>
        """;

    readonly SceneObject _row = TemplateReader.Read("Row.prefab", Row, new NoAssets()).Create();

    /// <summary>
    /// xunit makes a new instance for each case, so the row is built anew and the world emptied
    /// after each one.
    /// </summary>
    public void Dispose() => World.Clear();

    /// <summary>
    /// Gives a 1 or a 0 for each child whose name starts with the prefix, in child order; 999 reads
    /// 1110. It looks at the node's own switch, not at that of its parents.
    /// </summary>
    string Shown(string ids) =>
        string.Join("", _row.Transform.Children.Where(child => child.Object.Name.StartsWith(ids)).Select(child => child.Object.ActiveSelf ? 1 : 0));

    /// <summary>
    /// Zero keeps one digit and has no sign. At 1000 the first comma appears and at 1000000 the
    /// second, even though the row holds only four digits. int.MinValue has no positive counterpart
    /// in an int, so a plain negation would overflow.
    /// </summary>
    [Theory]
    [InlineData(0, "1000", "00", "0", "0")]
    [InlineData(-45, "1100", "00", "0", "1")]
    [InlineData(999, "1110", "00", "1", "0")]
    [InlineData(1000, "1111", "10", "1", "0")]
    [InlineData(1000000, "1111", "11", "1", "0")]
    [InlineData(int.MinValue, "1111", "11", "0", "1")]
    public void Leading_zeros_and_needless_marks_are_hidden(int value, string digits, string commas, string plus, string minus)
    {
        var view = _row.GetComponent<CommonUISptiteNum01View>()!;
        view.SetValue(value);
        view.SetPlusMinus(value);
        Assert.Equal((digits, commas, plus, minus), (Shown("numberImages"), Shown("commas"), Shown("plus"), Shown("minus")));
    }

    [Theory]
    [InlineData(12, 2)]
    [InlineData(1234, 1)]
    public void Only_a_number_that_is_too_long_for_its_plate_is_narrowed(int value, float width)
    {
        // Two digits take 2 × 19 - 4 = 34 and four take 4 × 19 - 3 × 4 = 64, against a room of 60.
        // Only the second is narrowed, from 2 to 1 across, and its height stays at 2.
        var digits = string.Concat(Enumerable.Range(0, 4).Select(static place => $"""<node id="numberImages.{place}" size="19,30"><OskorImage/></node>"""));
        const string Row = """<template><node scale="2,2"><CommonUISptiteNum01View room="60"/> <HorizontalLayoutGroup spacing="-4"/>""";
        var row = TemplateReader.Read("Row.prefab", $"{Row}{digits}</node></template>", new NoAssets()).Create();
        row.GetComponent<CommonUISptiteNum01View>()!.SetValue(value);
        Assert.Equal(new(width, 2, 1), row.Transform.LocalScale);
    }

    [Fact]
    public void A_separator_looks_like_its_digits()
    {
        var atlas = new OskorAtlas();
        atlas.SetAtlasTexture(SKImage.Create(new(8, 8)));
        // The comma has an atlas but no sprite chosen, so the name checked at the end can only
        // come from SetValue.
        atlas.SetSpriteData([new("CommonUI_Num01_Comma", OskorAtlas.SpriteData.FromPixels(new(0, 0, 8, 8), new(8, 8), default, default))]);
        var comma = _row.FindBelow("commas.0")!.GetComponent<OskorImage>()!;
        comma.SetAtlas(atlas);
        _row.GetComponent<CommonUISptiteNum01View>()!.SetValue(1000);
        Assert.Equal("CommonUI_Num01_Comma", comma.currentSpriteName);
    }

    /// <summary>
    /// The cast compiles for any integer, so the view has to refuse the value itself.
    /// </summary>
    [Fact]
    public void An_unknown_attribute_has_no_colours() => Assert.Throws<InvalidEnumArgumentException>(
        () => _row.GetComponent<ChaostoneInheritanceBonusSpriteNumView>()!.SetColorIndex((CAttributeType)5));
}
