/*
 * Turns a parsed page into components by walking its elements and creating a template for each
 * kind it knows. WebViewObject calls Build with the page and itself, after it has attached the
 * loaded pictures to their elements. AddAll and Add call each other to go down through containers,
 * and hand along the form that surrounds an element, or null. Taps on links and form buttons go
 * back to WebViewObject.Follow, which may load a page and so lead to the next Build.
 */
using System.Text;
using System.Xml.Linq;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog;

/// <summary>
/// Makes a page of headings, text, lists, tables, pictures, links and forms. A link stands below the text that holds it, so
/// that a finger can hit it.
/// </summary>
public sealed class WebPageBuilder : Component
{
    /// <summary>So that the text below it is seen too.</summary>
    const float TallestPicture = 260;

    /// <summary>Whether the page's own title is seen; a dialog with a title needs no second one.</summary>
    [Field] bool _titled;
    [Field] Template _heading = null!;
    [Field] Template _subheading = null!;
    [Field] Template _text = null!;
    [Field] Template _item = null!;
    [Field] Template _row = null!;
    [Field] Template _headCell = null!;
    [Field] Template _cell = null!;
    [Field] Template _picture = null!;
    [Field] Template _link = null!;
    [Field] Template _input = null!;
    [Field] Template _button = null!;

    WebViewObject _view = null!;

    public void Build(XElement page, WebViewObject view)
    {
        _view = view;
        // The array is a copy, so destroying parts cannot disturb the walk over the children.
        foreach (var part in Transform.Children.ToArray()) part.Object.Destroy();
        // A page without a body element is read from its root instead.
        AddAll(page.Element("body") ?? page, null);
    }

    void AddAll(XElement parent, PageForm? form)
    {
        foreach (var element in parent.Elements()) Add(element, form);
    }

    void Add(XElement element, PageForm? form)
    {
        // An element that matches no case is left out with everything in it, and so are inputs and
        // buttons outside a form.
        switch (element.Name.LocalName)
        {
            case "h1": if (_titled) AddText(_heading, element); break;
            case "h2" or "h3": AddText(_subheading, element); break;
            case "p": AddText(_text, element); break;
            case "ul" or "ol":
                // Starts anew for each list, so three items of an ol get 1., 2. and 3.
                var number = 0;
                foreach (var item in element.Elements("li")) AddText(_item, item, element.Name == "ol" ? $"{++number}." : "・");
                break;
            case "table": AddTable(element); break;
            // The annotation exists only when WebViewObject.LoadPictures could load the picture;
            // otherwise nothing is shown in its place.
            case "img" when element.Annotation<SKImage>() is { } image: AddPicture(image); break;
            case "a": AddLink(element); break;
            case "form": AddAll(element, new(element.Attribute("action")?.Value ?? "")); break;
            case "input" when form != null: AddInput(element, form); break;
            case "button" when form != null: AddButton(element, form); break;
            case "div" or "section" or "tbody": AddAll(element, form); break;
        }
    }

    void AddText(Template template, XElement element, string? mark = null)
    {
        var words = Words(element).Trim();
        if (words.Length > 0)
        {
            // The last label takes the words and the first the mark, so the item template needs
            // two labels, or the mark would replace the words.
            var labels = template.Create(Transform).GetComponentsInChildren<Text>(true).ToArray();
            labels[^1].Value = words;
            if (mark != null) labels[0].Value = mark;
        }
        // Stands outside the check for words, so a paragraph that holds nothing but a link still
        // gets its link.
        foreach (var link in element.Elements("a")) AddLink(link);
    }

    void AddTable(XElement table)
    {
        // Descendants also finds rows that lie inside a tbody.
        foreach (var line in table.Descendants("tr"))
        {
            var row = _row.Create(Transform);
            foreach (var cell in line.Elements())
                (cell.Name == "th" ? _headCell : _cell).Create(row.Transform).GetComponentInChildren<Text>(true)!.Value = Words(cell).Trim();
        }
    }

    void AddPicture(SKImage image)
    {
        var picture = _picture.Create(Transform);
        picture.GetComponentInChildren<RawImage>(true)!.Texture = image;
        // The smallest factor wins and 1 forbids enlarging. In a width of 600, a picture of 1200
        // by 800 has the factors 0.5 and 0.325, so it becomes 390 by 260.
        var scale = Math.Min(1, Math.Min(Rect.Size.X / image.Width, TallestPicture / image.Height));
        picture.GetComponentInChildren<LayoutElement>(true)!.Preferred = new(image.Width * scale, image.Height * scale);
    }

    void AddLink(XElement link)
    {
        var address = link.Attribute("href")?.Value ?? "";
        var made = _link.Create(Transform);
        made.GetComponentInChildren<Text>(true)!.Value = Words(link).Trim();
        // Null fields make WebViewObject load the address with GET.
        made.GetComponentInChildren<OskorButton>(true)!.Clicked += () => _view.Follow(address, null);
    }

    void AddInput(XElement input, PageForm form)
    {
        var name = input.Attribute("name")?.Value ?? "";
        var value = input.Attribute("value")?.Value ?? "";
        // Stored before the check for hidden, so hidden inputs and those the player never touches
        // are sent too.
        form.Fields[name] = value;
        if (input.Attribute("type")?.Value == "hidden") return;
        var field = _input.Create(Transform).GetComponentInChildren<OskorInputField>(true)!;
        field.Value = value;
        field.ValueChanged += typed => form.Fields[name] = typed;
    }

    void AddButton(XElement button, PageForm form)
    {
        var made = _button.Create(Transform);
        made.GetComponentInChildren<Text>(true)!.Value = Words(button).Trim();
        // The fields are never null, so even a form without inputs is posted. They are read at the
        // tap and hold what was typed last.
        made.GetComponentInChildren<OskorButton>(true)!.Clicked += () => _view.Follow(form.Address, form.Fields);
    }

    /// <summary>The text of an element without its links, as tagged text.</summary>
    static string Words(XElement element)
    {
        // Built by recursion, so bold text may hold further elements. Each line of source text
        // loses its outer blanks, and its less-than signs become full-width, so that only the bold
        // tags added here act as tags.
        var words = new StringBuilder();
        foreach (var node in element.Nodes())
        {
            switch (node)
            {
                // Line breaks of the source are blanks, of which Japanese has none.
                case XText text: words.Append(string.Concat(text.Value.Split('\n').Select(static line => line.Trim())).Replace("<", "＜")); break;
                case XElement { Name.LocalName: "br" }: words.Append('\n'); break;
                case XElement { Name.LocalName: "b" or "strong" } strong: words.Append("<b>").Append(Words(strong)).Append("</b>"); break;
                // Leaves out links inside the element, but not the words of a link that is itself
                // passed in, as AddLink does.
                case XElement { Name.LocalName: not "a" } other: words.Append(Words(other)); break;
            }
        }
        return words.ToString();
    }

    /// <summary>
    /// Shared by the inputs and buttons of one form, with one value for each name: a later input of
    /// the same name replaces the earlier value.
    /// </summary>
    sealed record PageForm(string Address)
    {
        public Dictionary<string, string> Fields { get; } = [];
    }
}
