/*
 * Edits one string with a caret and a selection, fed by pointer presses and, while selected, by
 * the typed text and keys of the frame. OnSelect opens an edit, OnUpdateSelected carries it on,
 * and OnDeselect closes it and raises EndEdit. Typing passes through Insert, which filters it,
 * Set, which stores it and tells listeners, and MoveCaret. Show rebuilds label, placeholder and
 * caret from the fields, so whatever changes them must call it. _caret and _mark stay within the
 * value and are equal while nothing is selected.
 */
using System.Numerics;
using Pelso.Engine.Events;

namespace Pelso.Engine.Interface;

/// <summary>What may be typed.</summary>
public enum ContentType { Standard, Autocorrected, IntegerNumber, DecimalNumber, Alphanumeric, Password, Digits }

/// <summary>
/// A field for typed text, also by way of an input method, whose unfinished words are shown underlined.
/// Its label moves to keep the caret in view, so a mask should lie round it.
/// </summary>
public class InputField : Selectable, IPotentialDragHandler, IDragHandler, IUpdateSelectedHandler
{
    const double BlinkSeconds = .53;

    [Field] Text _label = null!;
    /// <summary>Seen while nothing is written.</summary>
    [Field(Optional = true)] Graphic? _placeholder;
    [Field] ContentType _contentType;
    /// <summary>0 means any number.</summary>
    [Field] int _characterLimit;
    [Field] bool _multiline;
    [Field] SKColor _caretColor = SKColors.Black;
    [Field] SKColor _selectionColor = new(0x3D, 0x8B, 0xFF, 0x60);

    /// <summary>
    /// _composition is shown in the label but is no part of _value until the input method hands it
    /// over as text. _before is the value on entering the field, to which Escape returns.
    /// </summary>
    string _value = "", _composition = "", _before = "";
    /// <summary>
    /// _mark is the end of the selection that stays put while _caret moves; either may be the lower
    /// one.
    /// </summary>
    int _caret, _mark;
    double _blinkStart;
    Vector2 _home;
    InputCaret _cursor = null!;

    /// <summary>After every change that the player makes.</summary>
    public event Action<string>? ValueChanged;

    /// <summary>When the player leaves the field or confirms it.</summary>
    public event Action<string>? EndEdit;

    public string Value
    {
        get => _value;
        set => Set(value ?? "", false);
    }

    public ContentType ContentType { get => _contentType; set => _contentType = value; }
    public bool IsFocused { get; private set; }

    /// <summary>Before which letter the caret stands; setting it drops the selection.</summary>
    public int CaretPosition
    {
        get => _caret;
        set => MoveCaret(value, false);
    }

    /// <summary>Nobody corrects a digit of a short number: the first tap selects all of it, to be typed over.</summary>
    bool IsNumber => _contentType is ContentType.IntegerNumber or ContentType.DecimalNumber;

    int First => Math.Min(_caret, _mark);
    int Last => Math.Max(_caret, _mark);

    protected override void OnCreated()
    {
        _label.Rich = _label.Narrow = false;
        _value = _label.Value;
        _home = _label.Rect.AnchoredPosition;
        // As a child of the label it moves along when the label is shifted to keep the caret in
        // view.
        var cursor = new SceneObject("caret", _label.Transform);
        cursor.Rect.Fill();
        _cursor = cursor.Add<InputCaret>();
        _cursor.RaycastTarget = false;
        Show();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (pointer.Button != 0 || !IsInteractable) return;
        // Read before Select, since OnSelect sets IsFocused and puts the caret at the end; the
        // press then places it anew.
        var isEntering = !IsFocused;
        EventSystem.Current?.Select(Object);
        if (isEntering && IsNumber) SelectAll();
        else MoveCaret(IndexAt(pointer), false);
    }

    /// <summary>What the press itself has selected outlasts an unsteady hand.</summary>
    public void OnPotentialDrag(PointerEvent pointer) => pointer.UseDragThreshold = _caret != _mark;

    public void OnDrag(PointerEvent pointer)
    {
        if (IsFocused) MoveCaret(IndexAt(pointer), true);
    }

    public override void OnSelect()
    {
        base.OnSelect();
        IsFocused = true;
        _before = _value;
        _caret = _mark = _value.Length;
        Show();
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        // OnDisabled calls this again after deselecting; the check keeps EndEdit to one per edit.
        if (!IsFocused) return;
        IsFocused = false;
        _composition = "";
        _mark = _caret;
        TextInput.End();
        Show();
        EndEdit?.Invoke(_value);
    }

    public virtual void OnUpdateSelected()
    {
        // Consume puts a new record into Input.Current, so the key list walked below stays as it
        // is. Enter or Escape can end the focus, and the loop then drops the keys that follow.
        var input = Input.Current;
        if (!IsInteractable)
        {
            EventSystem.Current?.Select(null);
            return;
        }
        if (input.Text.Length > 0) Insert(input.Text);
        if (input.Composition != _composition)
        {
            _composition = input.Composition;
            Show();
        }
        // While words are being composed, keys belong to the input method.
        if (_composition.Length == 0)
            for (var i = 0; i < input.Keys.Count && IsFocused; i++) Press(input.Keys[i], input.Shift);
        Blink();
    }

    protected override void OnDisabled()
    {
        if (IsFocused && EventSystem.Current?.Selected == Object) EventSystem.Current.Select(null);
        // A hidden field hears nothing of that.
        OnDeselect();
        base.OnDisabled();
    }

    void Press(Key key, bool selecting)
    {
        switch (key)
        {
            // Without Shift an arrow only collapses a selection: if it runs from 1 to 3, Left goes
            // to 1 and Right to 3.
            case Key.Left: MoveCaret(_caret != _mark && !selecting ? First : Step(-1), selecting); break;
            case Key.Right: MoveCaret(_caret != _mark && !selecting ? Last : Step(1), selecting); break;
            case Key.Up: MoveCaret(_multiline ? LineStep(1) : 0, selecting); break;
            case Key.Down: MoveCaret(_multiline ? LineStep(-1) : _value.Length, selecting); break;
            case Key.Home: MoveCaret(0, selecting); break;
            case Key.End: MoveCaret(_value.Length, selecting); break;
            case Key.SelectAll: SelectAll(); break;
            case Key.Backspace:
                // With nothing selected, the letter before the caret becomes the selection, which
                // Insert then removes; at place 0 it stays empty.
                if (_caret == _mark) _mark = Step(-1);
                Insert("");
                break;
            case Key.Delete:
                if (_caret == _mark) _mark = Step(1);
                Insert("");
                break;
            case Key.Copy: Copy(); break;
            case Key.Cut:
                if (Copy()) Insert("");
                break;
            case Key.Paste: Insert(Clipboard.Text); break;
            case Key.Enter when _multiline: Insert("\n"); break;
            case Key.Enter: EventSystem.Current?.Select(null); break;
            case Key.Escape:
                Input.Consume(Key.Escape);
                Set(_before, true);
                EventSystem.Current?.Select(null);
                break;
        }
    }

    void SelectAll()
    {
        _mark = 0;
        MoveCaret(_value.Length, true);
    }

    bool Copy()
    {
        if (_caret == _mark || _contentType == ContentType.Password) return false;
        Clipboard.Text = _value[First..Last];
        return true;
    }

    /// <summary>In place of what is selected.</summary>
    void Insert(string text)
    {
        var rest = _value.Remove(First, Last - First);
        var kept = "";
        foreach (var letter in text)
            if (Accepts(letter, rest, First + kept.Length)) kept += letter;
        // With a limit of 5 and "bc" selected in "abcd", rest has 2 characters, so 3 of "wxyz" fit
        // and the value becomes "awxyd".
        if (_characterLimit > 0) kept = kept[..Math.Clamp(_characterLimit - rest.Length, 0, kept.Length)];
        // The limit may cut a surrogate pair in two; the half that is left at the end is dropped.
        if (kept.Length > 0 && char.IsHighSurrogate(kept[^1])) kept = kept[..^1];
        // Worked out before Set, which clamps _caret and lets listeners change the value;
        // MoveCaret then clamps this place to what they left.
        var caret = First + kept.Length;
        Set(rest.Insert(First, kept), true);
        MoveCaret(caret, false);
    }

    /// <summary>
    /// The text is the value without its selection, and the place is where the letter would stand.
    /// A line break passes the first case only in a multiline field, and must still suit the
    /// content type.
    /// </summary>
    bool Accepts(char letter, string text, int place) => _contentType switch
    {
        _ when letter is '\r' || char.IsControl(letter) && !(letter == '\n' && _multiline) => false,
        ContentType.IntegerNumber => char.IsAsciiDigit(letter) || IsSign(letter, text, place),
        ContentType.DecimalNumber => char.IsAsciiDigit(letter) || IsSign(letter, text, place) || letter == '.' && !text.Contains('.'),
        ContentType.Digits => char.IsAsciiDigit(letter),
        ContentType.Alphanumeric => char.IsAsciiLetterOrDigit(letter),
        _ => true,
    };

    static bool IsSign(char letter, string text, int place) => letter == '-' && place == 0 && !text.StartsWith('-');

    /// <summary>As part of what the player has typed: listeners hear of it.</summary>
    protected void Correct(string value) => Set(value, true);

    void Set(string value, bool notify)
    {
        if (value == _value) return;
        _value = value;
        // Show inserts the composition at _caret, so it must fit the new value: 5 in "hello"
        // becomes 2 in "hi".
        _caret = Math.Min(_caret, value.Length);
        _mark = Math.Min(_mark, value.Length);
        Show();
        if (notify) ValueChanged?.Invoke(value);
    }

    void MoveCaret(int place, bool selecting)
    {
        _caret = Math.Clamp(place, 0, _value.Length);
        if (!selecting) _mark = _caret;
        // Starts the blinking over, so that the caret is lit right after each move.
        _blinkStart = Clock.UnscaledTime;
        Show();
    }

    /// <summary>The place one letter on, which may be two characters of the string.</summary>
    int Step(int way)
    {
        // With a letter, an emoji of two characters and another letter, Right from 1 would land on
        // 2, inside the emoji, and goes on to 3; Left from 3 goes to 1.
        var place = Math.Clamp(_caret + way, 0, _value.Length);
        return place > 0 && place < _value.Length && char.IsLowSurrogate(_value[place]) ? place + way : place;
    }

    int LineStep(int up)
    {
        var (place, size) = _label.Layout.CaretAt(_caret);
        return _label.Layout.IndexAt(place + new Vector2(0, up * size * _label.LineStep), _value.Length);
    }

    /// <summary>
    /// The label may also hold a composition and so be longer than the value, hence the cap.
    /// </summary>
    int IndexAt(PointerEvent pointer) =>
        Math.Min(_label.Layout.IndexAt(_label.Rect.ToLocal(pointer.ToWorld()), _value.Length), _value.Length);

    void Show()
    {
        var shown = _contentType == ContentType.Password ? new string('●', _value.Length) : _value;
        _label.Value = _composition.Length == 0 ? shown : shown.Insert(_caret, _composition);
        if (_placeholder != null) _placeholder.Enabled = _label.Value.Length == 0;
        if (!IsFocused)
        {
            _label.Rect.AnchoredPosition = _home;
            _cursor.Show(null, null, null, default, default);
            return;
        }
        var end = _caret + _composition.Length;
        KeepInView(_label.Layout.CaretAt(end).Middle.X);
        _cursor.Show(_label, (First, Last), (_caret, end), _caretColor, _selectionColor);
        PlaceInput();
    }

    void KeepInView(float caret)
    {
        var room = _label.Rect.Area;
        var shift = _label.Rect.AnchoredPosition.X - _home.X;
        // In a room from 0 to 100, a caret at 130 shifts the label by -30. Back at 60 it is seen
        // at 30 and nothing moves; at 20 it would be seen at -10, so the shift becomes -20.
        if (caret + shift > room.Max.X) shift = room.Max.X - caret;
        if (caret + shift < room.Min.X) shift = room.Min.X - caret;
        _label.Rect.AnchoredPosition = _home + new Vector2(_label.Wrap ? 0 : shift, 0);
    }

    void PlaceInput()
    {
        var area = Rect.Area;
        var (min, max) = (Rect.ToWorld(area.Min), Rect.ToWorld(area.Max));
        // Without a camera, world places count from the middle of the screen: on one of 1000 by
        // 600, (0, 0) becomes (500, 300).
        if (_label.Canvas?.Camera is { } camera) (min, max) = (camera.WorldToScreen(min), camera.WorldToScreen(max));
        else (min, max) = (min + Screen.Size / 2, max + Screen.Size / 2);
        TextInput.Begin(new(min, max - min));
    }

    /// <summary>
    /// Lit for .53 seconds, then dark as long: .6 after the last move it is dark, and at 1.1 the
    /// remainder is .04 and it is lit again.
    /// </summary>
    void Blink() => _cursor.IsLit = (Clock.UnscaledTime - _blinkStart) % (BlinkSeconds * 2) < BlinkSeconds;
}
