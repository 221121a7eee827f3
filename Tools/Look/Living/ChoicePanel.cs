/*
 * Builds a panel from the top down: each Offer puts a heading and its buttons below what is
 * already there, and _bottom remembers how far the rows reach.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.LookTool;

/// <summary>Rows of small buttons under headings.</summary>
public sealed class ChoicePanel : Component
{
    const float Width = 400, Line = 28;

    [Field] Template _heading = null!, _choice = null!;
    [Field] Transform _rows = null!;
    [Field] SceneObject _waiting = null!;

    float _bottom;

    public bool IsWaiting { set => _waiting.SetActive(value); }

    /// <returns>the heading</returns>
    public Text Offer(string heading, int columns, IEnumerable<(string Name, Action Choose)> choices)
    {
        var caption = Put(_heading, heading, 0, Width);
        // With 5 columns the buttons stand 80 apart and are 76 wide. Twelve choices fill three
        // rows and move _bottom by 3 * 28 + 30 = 114; no choices leave just the heading.
        foreach (var row in choices.Chunk(columns))
        {
            _bottom += Line;
            foreach (var (column, (name, choose)) in row.Index())
                Put(_choice, name, column * Width / columns, Width / columns - 4).Object.GetComponentInParent<Button>()!.Clicked += choose;
        }
        _bottom += Line + 2;
        return caption;
    }

    /// <summary>
    /// The state lives in the closure and is flipped before set is called. Nothing is called at the
    /// start, so isOn must match how things already are.
    /// </summary>
    public static (string, Action) Switch(string name, bool isOn, Action<bool> set) => (name, () => set(isOn = !isOn));

    Text Put(Template template, string words, float x, float width)
    {
        var made = template.Create(_rows);
        made.Rect.AnchoredPosition = new(x, -_bottom);
        made.Rect.SizeDelta = new(width, Line - 3);
        var text = made.GetComponentInChildren<Text>()!;
        text.Value = words;
        return text;
    }
}
