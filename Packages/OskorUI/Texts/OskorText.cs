using System.Text.RegularExpressions;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>A text whose letters can stand further apart, or in columns from right to left.</summary>
public partial class OskorText : Text
{
    [Field] float _lettersInterval;
    [Field(Word = "vertical")] bool _verticalMode;
    [Field] FontType _fontType = FontType.OpenType;

    OskorCanvasScaler? _canvasScaler;
    string _cachedRawText = "", _textWithoutTags = "";

    public enum FontType { OpenType, TrueType }

    /// <summary>Extra room between letters; takes effect when the text is drawn anew.</summary>
    public float lettersInterval { get => _lettersInterval; set => _lettersInterval = value; }

    public bool verticalMode
    {
        get => _verticalMode;
        set
        {
            _verticalMode = value;
            PrepareVertical();
            SetVerticesDirty();
        }
    }

    public FontType fontType => _fontType;
    public OskorCanvasScaler? canvasScaler => _canvasScaler ??= Canvas?.GetComponent<OskorCanvasScaler>();

    /// <summary>The text without colour tags and blanks.</summary>
    public string textWithoutTags
    {
        get
        {
            if (!Rich) return Value;
            if (_cachedRawText == Value) return _textWithoutTags;
            _cachedRawText = Value;
            return _textWithoutTags = ColorTag().Replace(Value.Replace("</color>", ""), "").Replace(" ", "");
        }
    }

    [GeneratedRegex("<color=[0-9a-zA-Z#]+>")]
    private static partial Regex ColorTag();

    /// <summary>No line breaks at the end, and a closing tag for a colour that has none.</summary>
    protected override string Clean(string text)
    {
        text = text.Replace("\r", "").TrimEnd('\n');
        return Rich && ColorTag().Count(text) > Regex.Count(text, "</color>") ? text + "</color>" : text;
    }

    protected override void OnCreated()
    {
        Value = Value;
        PrepareVertical();
    }

    protected override void PopulateMesh(MeshBuilder mesh)
    {
        if (_verticalMode) FillInVertsForLayoutVerical(mesh);
        else if (_lettersInterval == 0) base.PopulateMesh(mesh);
        else FillInVerts(mesh);
    }

    /// <summary>Each letter moves by its place in the line; a blank begins to count anew.</summary>
    void FillInVerts(MeshBuilder mesh)
    {
        var interval = _lettersInterval / (Canvas?.Root.ScaleFactor ?? 1);
        var place = 0;
        var middle = float.MinValue;
        for (var i = 0; i < GlyphCount; i++)
        {
            var ink = GlyphInk(i);
            var isBlank = ink.Width < 1;
            var isFirst = ink.Min.X < middle;
            MoveGlyph(mesh, i, new((isBlank || isFirst ? 0 : place) * interval, 0));
            place = isBlank ? 0 : isFirst ? 1 : place + 1;
            middle = isBlank || isFirst ? float.MinValue : ink.Center.X;
        }
    }

    void PrepareVertical()
    {
        if (!_verticalMode) return;
        Wrap = Narrow = BestFit = false;
        Align = TextAlign.UpperLeft;
    }
}
