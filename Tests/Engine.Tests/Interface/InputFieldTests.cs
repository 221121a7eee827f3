/*
 * Plays taps, typing and key presses against an input field made from a template, and checks its
 * value, its label and the events it raises. Play hands the loop one input per frame, while
 * _host.Play runs scripted taps; the tests tap the field before they type, to give it the focus.
 * The constructor subscribes before anything happens, so _events holds the events in the order
 * they came.
 */
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Interface;

public sealed class InputFieldTests : IDisposable
{
    const string Screen = """
        <template>
          <node at="fill">
            <Canvas/> <GraphicRaycaster/> <EventSystem/>
            <node id="name" size="400,60"><Image/> <InputField characterLimit="8"/>
              <node id="label" at="fill"><Text size="20" align="MiddleLeft"/></node>
              <node id="placeholder" at="fill"><Text text="なまえ"/></node>
            </node>
            <node id="other" at="top" size="100,60"><Image/> <Button/></node>
          </node>
        </template>
        """;

    readonly OffscreenHost _host = new();
    readonly InputField _field;
    readonly Text _label;
    readonly List<string> _events = [];

    public InputFieldTests()
    {
        // Comes before the template is read, so that its texts, which name no face, are measured
        // in blocks.
        BlockFont.Use();
        _field = TemplateReader.Read("Input.prefab", Screen, new NoAssets()).Create().GetComponentInChildren<InputField>()!;
        // The label stands before the placeholder in the template, so it is the first text found.
        _label = _field.Object.GetComponentInChildren<Text>(true)!;
        _field.ValueChanged += value => _events.Add($"changed {value}");
        _field.EndEdit += value => _events.Add($"end {value}");
    }

    public void Dispose() => _host.Dispose();

    void Play(params InputState[] inputs)
    {
        foreach (var input in inputs)
        {
            _host.Loop.Inject(input);
            _host.RunFrame();
        }
    }

    static InputState Typed(string text) => new() { Text = text };
    static InputState Pressed(params Key[] keys) => new() { Keys = keys };

    [Fact]
    public void Unfinished_words_are_shown_but_count_only_once_they_are_chosen()
    {
        _host.Play(driver => driver.Tap("name"));
        Play(Typed("あい"), Pressed(Key.Left), new() { Composition = "かん" });
        Assert.Equal(("あかんい", "あい"), (_label.Value, _field.Value));
        // While a composition is open, Backspace and Enter do not act on the field: the value
        // stays and, as the list of events shows, no end is raised.
        Play(new InputState { Composition = "かん", Keys = [Key.Backspace, Key.Enter] });
        Assert.Equal("あい", _field.Value);
        Play(new InputState { Text = "漢" });
        Assert.Equal(("あ漢い", "あ漢い"), (_label.Value, _field.Value));
        Assert.Equal(["changed あい", "changed あ漢い"], _events);
    }

    [Fact]
    public void Keys_move_select_and_delete_whole_letters()
    {
        _host.Play(driver => driver.Tap("name"));
        // 𠮷 takes two chars, a surrogate pair, and one Backspace has to remove both.
        Play(Typed("ab𠮷c"), Pressed(Key.Left, Key.Backspace));
        Assert.Equal("abc", _field.Value);
        // The caret is behind the b here, so two steps with Shift select "ab", which the typed
        // letters replace.
        Play(new InputState { Keys = [Key.Left, Key.Left], Shift = true }, Typed("xyz"));
        Assert.Equal("xyzc", _field.Value);
        Play(Pressed(Key.SelectAll, Key.Cut), Pressed(Key.Paste, Key.Paste));
        Assert.Equal("xyzcxyzc", _field.Value);
        // Two pastes of four letters have reached the limit of 8, so nothing more goes in.
        Play(Typed("!"));
        Assert.Equal("xyzcxyzc", _field.Value);
    }

    [Fact]
    public void A_tapped_number_is_typed_over_and_a_second_tap_places_the_caret()
    {
        (_field.ContentType, _field.Value) = (ContentType.IntegerNumber, "1");
        _host.Play(driver => driver.Tap("name"));
        Play(Typed("23"));
        Assert.Equal("23", _field.Value);
        // The field has the focus already, so this tap does not select the number. It hits the
        // middle of the field, right of the short text, and the caret goes to the end.
        _host.Play(driver => driver.Tap("name"));
        Play(Typed("4"));
        Assert.Equal("234", _field.Value);
    }

    [Fact]
    public void A_tap_elsewhere_ends_the_entry_and_escape_takes_it_back()
    {
        _host.Play(driver => driver.Tap("name"));
        Play(Typed("あ"));
        _host.Play(driver => driver.Tap("other"));
        Assert.False(_field.IsFocused);
        _host.Play(driver => driver.Tap("name"));
        Play(Typed("い"), Pressed(Key.Escape));
        Assert.Equal("あ", _field.Value);
        Assert.False(Input.WasPressed(Key.Escape), "nobody else takes it for a step back");
        // Without a number in the field a tap selects nothing, so い is added to あ. Escape puts
        // back what the entry began with and raises both a change and an end.
        Assert.Equal(["changed あ", "end あ", "changed あい", "changed あ", "end あ"], _events);
    }

    [Fact]
    public void A_tap_puts_the_caret_between_the_letters_that_it_hits()
    {
        _field.Value = "あいう";
        _host.RunFrame();
        // The label begins 200 left of the middle of the screen; the first letter is 20 wide.
        _host.Play(driver => driver.Tap(new System.Numerics.Vector2(1334 / 2f - 200 + 18, 375)));
        // 18 of 20 is nearer to the right edge of the letter, so the caret goes behind it.
        Assert.Equal(1, _field.CaretPosition);
    }
}
