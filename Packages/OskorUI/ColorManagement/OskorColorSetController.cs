using System.Xml.Linq;
using OskorUI.Effects;
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace OskorUI.ColorManagement;

/// <summary>Shows the state of a part of a screen by one of several named colour sets.</summary>
public sealed class OskorColorSetController : Component, ITemplateContent
{
    [Field(Word = "index")] int _applyingColorSetIndex;
    ColorSet[] colorSet = [];
    Dictionary<string, int>? dictColorSetIndexFromColorSetName;

    /// <summary>Reading gives the last index written, also one for which there is no set.</summary>
    public int applyingColorSetIndex
    {
        get => _applyingColorSetIndex;
        set
        {
            if (value < 0 || colorSet.Length == 0) return;
            _applyingColorSetIndex = value;
            applyColor();
        }
    }

    public void SetColorSets(params ColorSet[] sets)
    {
        colorSet = sets;
        dictColorSetIndexFromColorSetName = null;
    }

    public bool SetApplyingColorSetName(string colorSetName)
    {
        // Names are set while a screen is still being prepared, before any start.
        dictColorSetIndexFromColorSetName ??= colorSet.Select(static (set, index) => (set.name, index)).ToDictionary();
        if (!dictColorSetIndexFromColorSetName.TryGetValue(colorSetName, out var index)) return false;
        applyingColorSetIndex = index;
        return true;
    }

    protected override void OnStart() => applyColor();

    void applyColor()
    {
        if (_applyingColorSetIndex < colorSet.Length) colorSet[_applyingColorSetIndex].ApplyColor();
    }

    /// <summary>
    /// Reads elements such as <c>set name="On"</c> with <c>paint target="panel" color="silver"</c> inside;
    /// <c>effect="yes"</c> paints the outline or shadow of the target.
    /// </summary>
    void ITemplateContent.ReadContent(XElement content, TemplateNames names)
    {
        var sets = new List<ColorSet>();
        foreach (var element in content.Elements())
        {
            var name = element.Attribute("name")?.Value ?? "";
            if (name.Length > 0 && sets.Exists(set => set.name == name)) throw names.Wrong(element, $"two colour sets named '{name}'");
            sets.Add(new(name.Length > 0 ? name : sets.Count.ToString(), [.. element.Elements().Select(Read)]));
        }
        SetColorSets([.. sets]);

        ColorSet.ColoredTarget Read(XElement paint)
        {
            var id = paint.Attribute("target") ?? throw names.Wrong(paint, "no target");
            Component? target = paint.Attribute("effect")?.Value == "yes" ? names[id].GetComponent<OskorShadow>() : names[id].GetComponent<Graphic>();
            if (target == null) throw names.Wrong(id, $"nothing on '{id.Value}' has a colour");
            var color = paint.Attribute("color") ?? throw names.Wrong(paint, "no color");
            return new(target, Values.Color(color.Value) ?? throw names.Wrong(color, $"'{color.Value}' is no colour"));
        }
    }
}
