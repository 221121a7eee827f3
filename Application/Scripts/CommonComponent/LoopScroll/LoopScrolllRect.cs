using Pelso.Engine.Events;

namespace Pelso.CommonComponent;

/// <summary>A ring of pages, each as wide as the scroll view, that can be turned for ever: the neighbours of the middle one are kept beside it.</summary>
public sealed class LoopScrolllRect : Component, IEndDragHandler, IScrollHandler
{
    /// <summary>A page that has been pulled so far is turned.</summary>
    const float TurningShare = .15f;

    [Field] OskorScrollRect _scrollRect = null!;

    readonly WheelSteps _wheel = new(WheelSteps.PageRest);
    readonly List<RectTransform> _rectTransforms = [];
    int _monitorStartNodeIndex;
    Action? _moveTargetEndAction;
    bool? _isSwipedForward;

    /// <param name="Distance">pages to the right of the active one</param>
    public readonly record struct NodeStatus(int NodeIndex, int Distance);

    /// <summary>A page has been carried to another place: whether it is the previous one, and which.</summary>
    public Action<bool, int>? ActionMoveElementDirection { get; set; }

    /// <summary>Another page is about to be the active one: whether that is forward.</summary>
    public Action<bool>? ActionMoveActiveElement { get; set; }

    /// <summary>A drag has ended on another page.</summary>
    public Action? ActionDradEnd { get; set; }

    public bool IsAbleToAddElements => _scrollRect.isAbleToAddElements;
    public int ActiveNodeIndex { get; private set; }

    float Width => _scrollRect.Rect.Size.X;
    int Last => _rectTransforms.Count - 1;

    public int GetNextNodeIndex() => ActiveNodeIndex < Last ? ActiveNodeIndex + 1 : 0;
    public int GetPrevNodeIndex() => ActiveNodeIndex > 0 ? ActiveNodeIndex - 1 : Last;

    public void AddElementOfContent(RectTransform node)
    {
        _scrollRect.AddElementOfContent(node);
        if (_rectTransforms is [.., var before]) node.LocalPosition = node.LocalPosition with { X = before.LocalPosition.X + Width };
        _rectTransforms.Add(node);
    }

    public void RemoveElementOfContent(RectTransform node) => _scrollRect.RemoveElementOfContent(node, true);

    public async Task LoopStart(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        await Frames.Next(cancellationToken);
        await Frames.Next(cancellationToken);
        _scrollRect.Movement = MovementType.Unrestricted;
        // It would put the pages back in a row whenever something on one of them changes.
        _scrollRect.layoutGroupOfContent?.Enabled = false;
        SetActiveNodeData(_scrollRect.GetClosestNodeIndex());
    }

    /// <summary>Does not scroll.</summary>
    public void SetActiveNodeData(int nodeIndex)
    {
        ActiveNodeIndex = nodeIndex;
        if (Last < 1) return;
        SetPosition(GetNextNodeIndex(), isPrevious: false);
        SetPosition(GetPrevNodeIndex(), isPrevious: true);
    }

    /// <param name="endAction">called as soon as the new page is nearer to the middle than the old one</param>
    public void MoveScroll(bool isNext, Action? endAction)
    {
        var target = isNext ? GetNextNodeIndex() : GetPrevNodeIndex();
        _scrollRect.MoveToTarget(target, false);
        ChangeActive(target);
        _monitorStartNodeIndex = _scrollRect.GetClosestNodeIndex();
        _moveTargetEndAction = endAction;
    }

    public List<NodeStatus> GetNodesStatus()
    {
        var middle = _rectTransforms[ActiveNodeIndex].LocalPosition.X;
        return [.. _rectTransforms.Select((node, index) => new NodeStatus(index, (int)MathF.Round((node.LocalPosition.X - middle) / Width)))];
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        var closest = _scrollRect.GetClosestNodeIndex();
        if (closest < 0) return;
        if (closest == ActiveNodeIndex)
        {
            var pulled = _rectTransforms[closest].Position.X - _scrollRect.Rect.Position.X;
            if (Last > 0 && Math.Abs(pulled) > Width * TurningShare) _isSwipedForward = pulled < 0;
            return;
        }
        ChangeActive(closest);
        ActionDradEnd?.Invoke();
    }

    public void OnScroll(PointerEvent pointer)
    {
        if (Last > 0 && _moveTargetEndAction == null && _wheel.Take(pointer) is not 0 and var step) MoveScroll(step > 0, () => ActionDradEnd?.Invoke());
    }

    protected override void OnUpdate()
    {
        // Only now, since at the end of a drag the scroll view makes for the nearest page.
        if (_isSwipedForward is { } isNext) MoveScroll(isNext, ActionDradEnd);
        _isSwipedForward = null;
        if (_moveTargetEndAction is not { } ended) return;
        var closest = _scrollRect.GetClosestNodeIndex();
        // A step back in the midst of a step forward never leaves the page that is nearest.
        if (closest == _monitorStartNodeIndex && closest != ActiveNodeIndex) return;
        _moveTargetEndAction = null;
        ended();
    }

    void ChangeActive(int nodeIndex)
    {
        ActionMoveActiveElement?.Invoke(ActiveNodeIndex == 0 ? nodeIndex != Last : nodeIndex >= ActiveNodeIndex || ActiveNodeIndex == Last && nodeIndex == 0);
        SetActiveNodeData(nodeIndex);
    }

    void SetPosition(int nodeIndex, bool isPrevious)
    {
        var node = _rectTransforms[nodeIndex];
        var x = _rectTransforms[ActiveNodeIndex].LocalPosition.X + (isPrevious ? -Width : Width);
        if (Math.Abs(node.LocalPosition.X - x) < 1) return;
        node.LocalPosition = node.LocalPosition with { X = x };
        ActionMoveElementDirection?.Invoke(isPrevious, nodeIndex);
    }
}
