/*
 * Scales the opacity of a subtree and decides whether its controls can be used or hit by a
 * pointer. Groups nest: opacities multiply, and one active group that refuses is enough.
 * Selectable and GraphicRaycaster ask through Allows, while drawing goes through IDrawScope.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>Opacity and touchability of everything below.</summary>
public sealed class CanvasGroup : Component, IDrawScope
{
    [Field] float _alpha = 1;
    [Field] bool _interactable = true;
    [Field] bool _blocksRaycasts = true;

    public float Alpha
    {
        get => _alpha;
        set
        {
            if (_alpha == value) return;
            _alpha = Math.Clamp(value, 0, 1);
            World.Touch();
        }
    }

    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            // What a control shows depends on this flag too, so those below are told to look
            // again.
            foreach (var control in Object.GetComponentsInChildren<Selectable>()) control.RefreshState();
        }
    }

    public bool BlocksRaycasts { get => _blocksRaycasts; set => _blocksRaycasts = value; }

    /// <summary>
    /// A group at .5 inside another at .5 gives .25; an inactive group counts as 1.
    /// </summary>
    public float AlphaInHierarchy =>
        (IsActive ? _alpha : 1) * (Transform.Parent?.Object.GetComponentInParent<CanvasGroup>()?.AlphaInHierarchy ?? 1);

    bool IDrawScope.IncludesOwnObject => true;
    void IDrawScope.Begin(Pen pen) => pen.Alpha *= _alpha;
    void IDrawScope.End(Pen pen) { }

    /// <summary>Whether every group above lets through what is asked.</summary>
    internal static bool Allows(SceneObject place, Func<CanvasGroup, bool> question)
    {
        for (Transform? at = place.Transform; at != null; at = at.Parent)
            if (at.Object.GetComponent<CanvasGroup>() is { IsActive: true } group && !question(group)) return false;
        return true;
    }
}
