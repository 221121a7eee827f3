using System.Numerics;
using System.Runtime.InteropServices;

namespace Pelso.CommonComponent;

/// <summary>
/// Lets a text that is wider than its box run leftwards for ever: each letter that has left on the left follows the last one.
/// </summary>
public sealed class TextScroller : Component
{
    const float SpaceAtLeast = 40, HiddenBeyond = 50;

    [Field] float _space;
    /// <summary>Units a frame.</summary>
    [Field] float _speed = 1;
    [Field] OskorText _textBase = null!;

    readonly List<CharaData> _charaDatas = [];
    ScrolledLetters _letters = null!;
    bool _isStop = true, _isMove;
    float _movePositionX;
    int _currentHeadIndex;

    /// <param name="Space">gap before the letter</param>
    /// <param name="BeforeCharaInfoIndex">the letter that it follows when it comes in again</param>
    public readonly record struct CharaData(float Space, float Width, int BeforeCharaInfoIndex);

    /// <summary>Takes up the text anew and stands still.</summary>
    public void ResetScroller()
    {
        _isStop = true;
        _letters.Reset();
        var letters = _letters.Places;
        // What an earlier text has left must not run on.
        _isMove = letters.Count > 0 && _textBase.Rect.Size.X < letters[^1].Right - letters[0].Left;
        _charaDatas.Clear();
        if (!_isMove) return;
        _charaDatas.Add(new(_space + SpaceAtLeast, letters[0].Right - letters[0].Left, letters.Count - 1));
        for (var i = 1; i < letters.Count; i++) _charaDatas.Add(new(letters[i].Left - letters[i - 1].Right, letters[i].Right - letters[i].Left, i - 1));
        _currentHeadIndex = 0;
        _movePositionX = letters[0].Left - HiddenBeyond;
    }

    public void ScrollStartStop(bool flag)
    {
        if (_isMove) _isStop = !flag;
    }

    protected override void OnCreated()
    {
        _textBase.Narrow = false;
        _letters = _textBase.Object.Add<ScrolledLetters>();
    }

    protected override void OnUpdate()
    {
        if (_isStop) return;
        _letters.Move(-_speed);
        var head = _charaDatas[_currentHeadIndex];
        if (_letters.Places[_currentHeadIndex].Right < _movePositionX)
        {
            var left = _letters.Places[head.BeforeCharaInfoIndex].Right + head.Space;
            _letters.Places[_currentHeadIndex] = (left, left + head.Width);
            _currentHeadIndex = (_currentHeadIndex + 1) % _charaDatas.Count;
        }
        _textBase.SetVerticesDirty();
    }

    /// <summary>Puts the letters of the text beside it where they have run to.</summary>
    sealed class ScrolledLetters : Component, IMeshModifier
    {
        readonly List<Vertex> _corners = [];

        public List<(float Left, float Right)> Places { get; } = [];

        Text Text => GetComponent<Text>()!;

        public void Reset()
        {
            Places.Clear();
            Text.SetVerticesDirty();
            var mesh = Text.Mesh;
            Span<Vertex> quad = stackalloc Vertex[4];
            for (var i = 0; i < mesh.QuadCount; i++)
            {
                mesh.GetQuad(i, quad);
                Places.Add((quad[0].Position.X, quad[1].Position.X));
            }
        }

        public void Move(float distance)
        {
            for (var i = 0; i < Places.Count; i++) Places[i] = (Places[i].Left + distance, Places[i].Right + distance);
        }

        public void ModifyMesh(MeshBuilder mesh)
        {
            if (Places.Count != mesh.QuadCount) return;
            _corners.Clear();
            Span<Vertex> quad = stackalloc Vertex[4];
            for (var i = 0; i < Places.Count; i++)
            {
                mesh.GetQuad(i, quad);
                var distance = new Vector2(Places[i].Left - quad[0].Position.X, 0);
                foreach (var corner in quad) _corners.Add(corner with { Position = corner.Position + distance });
            }
            mesh.Clear();
            var moved = CollectionsMarshal.AsSpan(_corners);
            for (var i = 0; i < Places.Count; i++) mesh.AddQuad(moved.Slice(i * 4, 4));
        }
    }
}
