/*
 * Lays a dark or clear filter over the screen, leaves holes over what the player should see, and
 * draws halos round lit things. The overlay's controller chooses the filter, hands out the holes
 * by number and passes the lit things to ShowLight; each late update then fits the halos to them
 * and eases the dark filter's alpha. A hole shows its own finger through its
 * TutorialFingerCtrlType parts.
 */
using System.Numerics;

namespace Pelso.SystemManager;

/// <summary>The filter over the screen, dark or clear, with its three holes.</summary>
public sealed class TutorialManagerBg : Component
{
    /// <summary>Of the filter's darkness, while the guide only talks; the rest comes when she lights something.</summary>
    const float Talk = .4f;
    const float Seconds = .15f;

    [Field] TutorialManagerUnMask _unMask1 = null!;
    [Field] TutorialManagerUnMask _unMask2 = null!;
    [Field] TutorialManagerUnMask _unMask3 = null!;
    [Field] SceneObject _blackFilter = null!;
    [Field] SceneObject _transparentFilter = null!;
    [Field] RectTransform[] _halos = null!;

    List<RectTransform> _lit = [];
    float _depth = Talk, _speed;

    public ITutorialManagerUnMask? GetUnMask(int number) => number switch { 1 => _unMask1, 2 => _unMask2, 3 => _unMask3, _ => null };

    /// <summary>What the open holes show.</summary>
    public IEnumerable<RectTransform> Lit =>
        new[] { _unMask1, _unMask2, _unMask3 }.Where(static hole => hole.Object.IsActive).Select(static hole => hole.Shown);

    public void BlackFilterOn()
    {
        _blackFilter.SetActive(true);
        _transparentFilter.SetActive(false);
    }

    public void TransparentFilterOn()
    {
        _transparentFilter.SetActive(true);
        _blackFilter.SetActive(false);
    }

    /// <summary>Each lit thing shines round its edge.</summary>
    public void ShowLight(List<RectTransform> lit) => _lit = lit;

    protected override void OnLateUpdate()
    {
        // Repeated each frame because lit things may move, vanish or be replaced; a halo left over
        // gets null and is hidden.
        for (var i = 0; i < _halos.Length; i++) Surround(_halos[i], i < _lit.Count ? _lit[i] : null);
        var goal = _lit.Count > 0 ? 1 : Talk;
        if (_depth == goal) return;
        // The last hundredth is skipped, .995 becoming 1, so that the equality test above ends the
        // easing.
        _depth = MathF.Abs(_depth - goal) < .01f ? goal : Spring.Damp(_depth, goal, ref _speed, Seconds, Clock.Delta);
        _blackFilter.GetComponent<CanvasGroup>()!.Alpha = _depth;
    }

    static void Surround(RectTransform halo, RectTransform? thing)
    {
        var isLit = thing is { Object: { IsDestroyed: false, IsActive: true } };
        halo.Object.SetActive(isLit);
        if (!isLit) return;
        var parent = halo.Parent!;
        // The thing may hang under another parent, so its corners go through world space into that
        // of the halo's parent.
        var (min, max) = (parent.ToLocal(thing!.ToWorld(thing.Area.Min)), parent.ToLocal(thing.ToWorld(thing.Area.Max)));
        // Turned axes can swap the corners: from 5 to 1 still gives a width of 4.
        halo.SetSize(Vector2.Abs(max - min));
        halo.LocalPosition = new((min + max) / 2, 0);
    }
}

public sealed class TutorialManagerUnMask : Component, ITutorialManagerUnMask
{
    [Field] Unmask _unmask = null!;
    [Field(Optional = true)] TutorialFingerCtrlType[] _fingerCtrlTypes = [];

    public RectTransform Shown => _unmask.Rect;

    public void Active(bool isActive) => Object.SetActive(isActive);
    public void SetUnmaskTarget(RectTransform rectTransform) => _unmask.FitTarget = rectTransform;

    public void DisplayFinger(TutorialManager.FingerDisplayType displayType, TutorialManager.FingerDislayPosition displayPosition)
    {
        // All go off first, so a type that no finger has leaves the hole without one.
        foreach (var finger in _fingerCtrlTypes) finger.Object.SetActive(false);
        if (Array.Find(_fingerCtrlTypes, finger => finger.FingerDisplayType == displayType) is not { } shown) return;
        shown.Object.SetActive(true);
        shown.DisplayFinger(displayPosition);
    }
}
