using System.Numerics;
using System.Runtime.InteropServices;

namespace Pelso.Engine.Interface;

/// <summary>How a text is to be set.</summary>
/// <param name="Seen">so much of the text is seen; the rest only takes its room</param>
/// <param name="Room">width and height it has; 0 means no limit</param>
readonly record struct TextSetting(
    string Text, int Seen, string Font, float Size, float Lean, float Narrow, float LineStep, bool IsRich, bool IsWrapped, bool IsNarrowed, float MinSize,
    Vector2 Room, TextAlign Align, int Fonts);

/// <summary>A sign in its place, y up from the pivot's side of the rectangle.</summary>
/// <param name="Origin">on the line's foot, where the sign begins</param>
/// <param name="Ink">what of the rectangle is coloured; empty for blanks</param>
readonly record struct PlacedGlyph(ushort Glyph, LetterFont Font, Vector2 Origin, Area Ink, SKColor? Color);

/// <summary>Turns a text into signs in their places: tags, lines, readings, narrowing. It keeps its room between texts.</summary>
sealed class TextLayout
{
    /// <summary>Too long a line gets no narrower than this.</summary>
    const float Narrowest = .8f;

    /// <summary>The height of a line that stands alone, in sizes: it needs no room before the next one.</summary>
    const float Alone = 1.1f;

    /// <summary>From a line's optical middle to the foot of its letters, in sizes.</summary>
    public const float Foot = .37f;

    /// <summary>From the foot of the letters to that of their reading, in sizes.</summary>
    const float ReadingFoot = .94f;

    /// <summary>A little more than half of the letters below, so that it is read on a small screen too.</summary>
    const float ReadingSize = .56f;

    /// <summary>So much smaller letters may get, so that no line ends inside a word.</summary>
    const float SmallerThanInWord = .85f;

    /// <summary>What counts against a division: an end inside a word or without a pause, room left in a line, a letter alone on the last, each line.</summary>
    const float InWord = 100, BetweenPhrases = 10, Ragged = 60, Lonely = 25, FurtherLine = 30, TightLine = 10_000;

    readonly TextMarkup _markup = new();
    readonly List<Letter> _letters = [];
    readonly List<Line> _lines = [];
    readonly List<Gap> _gaps = [];
    readonly List<char> _signs = [];
    readonly List<PlacedGlyph> _glyphs = [];
    TextSetting _setting;
    (string, bool) _read;
    bool _isPlaced, _isWordBroken;

    struct Letter
    {
        public int Code, Index, Reading;
        public float Advance, X;
        public SKRect Ink;
        public LetterFont Font;
        public SKColor? Color;
        public ushort Glyph;
    }

    /// <summary>Between two letters, where a line may end.</summary>
    struct Gap
    {
        public float Toll, Cost;
        public int LineStart;
    }

    struct Line
    {
        public int First, Count;
        public float Width, Size, Left, Middle;
    }

    /// <summary>In the order of the text without blanks and line breaks, then the readings.</summary>
    public IReadOnlyList<PlacedGlyph> Glyphs => _glyphs;

    public int LineCount => _lines.Count;

    /// <summary>Letters before the readings.</summary>
    public int BaseGlyphCount { get; private set; }

    /// <summary>Puts every sign into its place.</summary>
    public void Set(in TextSetting setting, Area area)
    {
        if (_isPlaced && _setting == setting) return;
        _setting = setting;
        _isPlaced = true;
        Fit(setting);
        Place(setting, area);
    }

    public float MeasureWidth(in TextSetting setting)
    {
        _isPlaced = false;
        Shape(setting, setting.Size, 1);
        Break(float.PositiveInfinity);
        return Widest();
    }

    public float MeasureHeight(in TextSetting setting)
    {
        _isPlaced = false;
        Shape(setting, setting.Size, 1);
        Break(setting.IsWrapped && setting.Room.X > 0 ? setting.Room.X : float.PositiveInfinity);
        return Height(setting);
    }

    /// <summary>Where a caret stands before the letter at an index of the text, and the size of its line.</summary>
    public (Vector2 Middle, float Size) CaretAt(int index)
    {
        foreach (var line in CollectionsMarshal.AsSpan(_lines))
        {
            for (var i = line.First; i < line.First + line.Count; i++)
                if (_letters[i].Index >= index) return (new(line.Left + _letters[i].X, line.Middle), line.Size);
            var next = line.First + line.Count;
            if (next >= _letters.Count || _letters[next].Code == '\n' && _letters[next].Index >= index)
                return (new(line.Left + line.Width, line.Middle), line.Size);
        }
        return default;
    }

    /// <summary>The index of the letter before which a caret would stand at a point.</summary>
    public int IndexAt(Vector2 point, int end)
    {
        for (var i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            if (i < _lines.Count - 1 && point.Y < (line.Middle + _lines[i + 1].Middle) / 2) continue;
            for (var at = line.First; at < line.First + line.Count; at++)
                if (point.X < line.Left + _letters[at].X + _letters[at].Advance / 2) return _letters[at].Index;
            var next = line.First + line.Count;
            return next < _letters.Count ? _letters[next].Index : end;
        }
        return end;
    }

    /// <summary>Breaks the lines, smaller or narrower where the text has too little room.</summary>
    void Fit(in TextSetting setting)
    {
        var room = setting.Room;
        var wrap = setting.IsWrapped && room.X > 0 ? room.X : float.PositiveInfinity;
        var (size, fitting) = (setting.Size, 0f);
        while (!ShapeAndBreak(setting, size, wrap) || _isWordBroken)
        {
            // A little smaller letters may do without a word on two lines.
            if (fitting == 0 && !IsTooLarge(setting)) fitting = size;
            if (setting.MinSize <= 0 || size <= setting.MinSize || size < fitting * SmallerThanInWord)
            {
                if (fitting > 0 && fitting != size) ShapeAndBreak(setting, size = fitting, wrap);
                break;
            }
            size = Math.Max(setting.MinSize, size - 1);
        }
        if (!setting.IsNarrowed || setting.IsWrapped || room.X <= 0 || Widest() is var widest && widest <= room.X) return;
        // Whole steps keep the number of different fonts small.
        Shape(setting, size, Math.Max(Narrowest, MathF.Floor(room.X / widest * 50) / 50));
        Break(wrap);
    }

    /// <returns>whether the text has room</returns>
    bool ShapeAndBreak(in TextSetting setting, float size, float wrap)
    {
        Shape(setting, size, 1);
        Break(wrap);
        if (!IsTooLarge(setting)) return true;
        if (wrap == float.PositiveInfinity) return false;
        Break(wrap, isTight: true);
        return !IsTooLarge(setting);
    }

    bool IsTooLarge(in TextSetting setting) =>
        setting.Room.Y > 0 && Least(setting) > setting.Room.Y + .5f || setting.Room.X > 0 && Widest() > setting.Room.X + .5f;

    float Least(in TextSetting setting) =>
        Height(_lines.Count > 1 || setting.IsWrapped ? setting : setting with { LineStep = MathF.Min(setting.LineStep, Alone) });

    void Shape(in TextSetting setting, float size, float narrow)
    {
        if (_read != (setting.Text, setting.IsRich))
        {
            _markup.Read(setting.Text, setting.IsRich);
            _read = (setting.Text, setting.IsRich);
        }
        _letters.Clear();
        foreach (var mark in CollectionsMarshal.AsSpan(_markup.Letters))
        {
            var style = mark.Style;
            var font = Interface.Fonts.Get(setting.Font, style.Size > 0 ? style.Size * size / setting.Size : size,
                style.IsItalic ? setting.Lean + .2f : setting.Lean, setting.Narrow * narrow, style.IsBold);
            var letter = Measure(mark.Code, font);
            letter.Index = mark.Index;
            letter.Reading = mark.Reading;
            letter.Color = style.Color;
            _letters.Add(letter);
        }
        SpreadUnderReadings();
    }

    static Letter Measure(int code, LetterFont font)
    {
        var letter = new Letter { Code = code, Font = font, Reading = -1 };
        if (code == '\n') return letter;
        var sign = font.Cut.Find(code);
        letter.Glyph = sign.Glyph;
        letter.Advance = sign.Advance * font.Size;
        letter.Ink = new(sign.Ink.Left * font.Size, sign.Ink.Top * font.Size, sign.Ink.Right * font.Size, sign.Ink.Bottom * font.Size);
        return letter;
    }

    /// <summary>A reading that is much longer than its letters pushes them apart, so that it touches no other.</summary>
    void SpreadUnderReadings()
    {
        if (_markup.Readings.Count == 0) return;
        for (var i = 0; i < _letters.Count;)
        {
            var (count, width) = Group(i);
            if (_letters[i].Reading >= 0 && ReadingWidth(_letters[i]) - _letters[i].Font.Size / 2 - width is var missing && missing > 0)
            {
                for (var at = i; at < i + count; at++)
                {
                    ref var letter = ref CollectionsMarshal.AsSpan(_letters)[at];
                    letter.Advance += missing / count;
                    letter.Ink.Offset(missing / count / 2, 0);
                }
            }
            i += count;
        }
    }

    /// <summary>The letters from a place on that share a reading, or one without.</summary>
    (int Count, float Width) Group(int first)
    {
        var reading = _letters[first].Reading;
        var width = _letters[first].Advance;
        var end = first + 1;
        for (; reading >= 0 && end < _letters.Count && _letters[end].Reading == reading; end++) width += _letters[end].Advance;
        return (end - first, width);
    }

    static LetterFont ReadingFont(in Letter below) => below.Font.Cut.At(below.Font.Size * ReadingSize);

    float ReadingWidth(in Letter below)
    {
        var font = ReadingFont(below);
        var width = 0f;
        foreach (var rune in _markup.Readings[below.Reading].EnumerateRunes()) width += Measure(rune.Value, font).Advance;
        return width;
    }

    /// <param name="isTight">whether few lines matter more than whole words</param>
    void Break(float room, bool isTight = false)
    {
        _lines.Clear();
        _isWordBroken = false;
        for (var first = 0; ; first++)
        {
            var end = first;
            while (end < _letters.Count && _letters[end].Code != '\n') end++;
            BreakParagraph(first, end, room, isTight ? TightLine : FurtherLine);
            if (end == _letters.Count) return;
            first = end;
        }
    }

    /// <summary>Of all ways to divide a paragraph takes the one that reads best.</summary>
    void BreakParagraph(int first, int end, float room, float lineCost)
    {
        if (room == float.PositiveInfinity || first == end)
        {
            AddLine(first, end);
            return;
        }
        WeighGaps(first, end, room);
        for (var start = first; start < end; start++)
            if (_gaps[start].Cost < float.PositiveInfinity) WeighLines(start, end, room, lineCost);
        var count = _lines.Count;
        for (var at = end; at > first; at = _gaps[at].LineStart)
        {
            _isWordBroken |= at < end && _gaps[at].Toll >= InWord;
            AddLine(_gaps[at].LineStart, at);
        }
        _lines.Reverse(count, _lines.Count - count);
    }

    /// <summary>What it costs to end a line before each letter.</summary>
    void WeighGaps(int first, int end, float room)
    {
        CollectionsMarshal.SetCount(_gaps, _letters.Count + 1);
        CollectionsMarshal.SetCount(_signs, _letters.Count);
        for (var i = first; i < end; i++) _signs[i] = (char)Math.Min(_letters[i].Code, char.MaxValue);
        var signs = CollectionsMarshal.AsSpan(_signs)[first..end];
        _gaps[first] = default;
        _gaps[end] = new() { Cost = float.PositiveInfinity };
        var endOfAside = -1;
        for (var i = first + 1; i < end; i++)
        {
            var (before, letter) = (_letters[i - 1], _letters[i]);
            var mayBreak = (letter.Reading < 0 || letter.Reading != before.Reading) && LineRules.MayBreak(before.Code, letter.Code);
            var toll = i < endOfAside || !LineRules.IsPhraseEnd(signs, i - first) ? InWord : LineRules.IsPause(before.Code, letter.Code) ? 0 : BetweenPhrases;
            _gaps[i] = new() { Cost = float.PositiveInfinity, Toll = mayBreak ? toll : float.PositiveInfinity };
            if (i >= endOfAside && LineRules.ClosingOf(letter.Code) is { } closing) endOfAside = EndOfAside(i, closing, room);
        }
    }

    /// <summary>Tries all lines that begin at a letter.</summary>
    void WeighLines(int start, int end, float room, float lineCost)
    {
        var gaps = CollectionsMarshal.AsSpan(_gaps);
        var (width, filled, canEnd) = (0f, 0f, false);
        for (var next = start + 1; next <= end; next++)
        {
            var letter = _letters[next - 1];
            width += letter.Advance;
            if (letter.Code != ' ') filled = width;
            if (filled > room + .01f && next > start + 1)
            {
                if (!canEnd) Reach(ref gaps[next - 1], start, gaps[start].Cost + lineCost + InWord);
                return;
            }
            if (next < end && gaps[next].Toll == float.PositiveInfinity) continue;
            canEnd = true;
            var empty = 1 - filled / room;
            var cost = next < end ? gaps[next].Toll + empty * empty * Ragged : next == start + 1 ? Lonely : 0;
            Reach(ref gaps[next], start, gaps[start].Cost + lineCost + cost);
        }
    }

    static void Reach(ref Gap gap, int start, float cost)
    {
        if (cost < gap.Cost) (gap.Cost, gap.LineStart) = (cost, start);
    }

    /// <summary>What stands in brackets stays together if it fills less than a line.</summary>
    int EndOfAside(int opening, char closing, float room)
    {
        var width = 0f;
        for (var i = opening; i < _letters.Count && width <= room; width += _letters[i++].Advance)
            if (_letters[i].Code == closing) return i;
        return -1;
    }

    void AddLine(int first, int end)
    {
        var line = new Line { First = first, Count = end - first };
        var letters = CollectionsMarshal.AsSpan(_letters);
        for (var i = first; i < end; i++)
        {
            letters[i].X = line.Width;
            line.Width += letters[i].Advance;
            line.Size = Math.Max(line.Size, letters[i].Font.Size);
        }
        // Blanks at its end do not move a centred line.
        for (var i = end - 1; i >= first && letters[i].Code == ' ' && end < _letters.Count; i--) line.Width -= letters[i].Advance;
        if (line.Size == 0) line.Size = first < _letters.Count ? _letters[first].Font.Size : _letters.Count > 0 ? _letters[^1].Font.Size : 0;
        _lines.Add(line);
    }

    float Widest()
    {
        var widest = 0f;
        foreach (var line in CollectionsMarshal.AsSpan(_lines)) widest = Math.Max(widest, line.Width);
        return widest;
    }

    float Height(in TextSetting setting)
    {
        var height = 0f;
        foreach (var line in CollectionsMarshal.AsSpan(_lines)) height += (line.Size > 0 ? line.Size : setting.Size) * setting.LineStep;
        return height;
    }

    void Place(in TextSetting setting, Area area)
    {
        _glyphs.Clear();
        var height = Height(setting);
        var top = ((int)setting.Align / 3) switch
        {
            0 => area.Max.Y,
            1 => area.Center.Y + height / 2,
            _ => area.Min.Y + height,
        };
        foreach (ref var line in CollectionsMarshal.AsSpan(_lines))
        {
            if (line.Size == 0) line.Size = setting.Size;
            var step = line.Size * setting.LineStep;
            line.Middle = top - step / 2;
            top -= step;
            line.Left = ((int)setting.Align % 3) switch
            {
                0 => area.Min.X,
                1 => area.Center.X - line.Width / 2,
                _ => area.Max.X - line.Width,
            };
            for (var i = line.First; i < line.First + line.Count; i++)
            {
                var letter = _letters[i];
                if (letter.Code != ' ' && letter.Index < setting.Seen) Place(letter, new(line.Left + letter.X, line.Middle - line.Size * Foot));
            }
        }
        BaseGlyphCount = _glyphs.Count;
        if (_markup.Readings.Count == 0) return;
        foreach (var line in CollectionsMarshal.AsSpan(_lines))
        {
            for (var i = line.First; i < line.First + line.Count;)
            {
                var (count, width) = Group(i);
                if (_letters[i].Reading >= 0 && _letters[i].Index < setting.Seen) PlaceReading(_letters[i], line, width);
                i += count;
            }
        }
    }

    void Place(in Letter letter, Vector2 origin)
    {
        // Typefaces set its dots on the foot, as Latin letters want them; between Japanese ones they belong in the middle.
        if (letter.Code == '…') origin.Y += letter.Font.Size * Foot + letter.Ink.MidY;
        var ink = letter.Ink;
        _glyphs.Add(new(letter.Glyph, letter.Font, origin, new(new(origin.X + ink.Left, origin.Y - ink.Bottom), new(ink.Width, ink.Height)), letter.Color));
    }

    /// <summary>Over its letters, spread out where it is shorter.</summary>
    void PlaceReading(in Letter first, in Line line, float width)
    {
        var reading = _markup.Readings[first.Reading];
        var missing = width - ReadingWidth(first);
        var gap = missing > 0 ? missing / reading.EnumerateRunes().Count() : 0;
        var font = ReadingFont(first);
        var at = new Vector2(line.Left + first.X + (gap > 0 ? gap : missing) / 2, line.Middle + line.Size * (ReadingFoot - Foot));
        foreach (var rune in reading.EnumerateRunes())
        {
            var letter = Measure(rune.Value, font);
            letter.Color = first.Color;
            Place(letter, at);
            at.X += letter.Advance + gap;
        }
    }
}
