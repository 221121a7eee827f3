using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>A flash over a fighter, in units of the small figures. It is there only while it plays.</summary>
public sealed class HitEffect : Component
{
    /// <summary>Among the fighters, or over all of them; an effect within this one has its own.</summary>
    [Field] int _order = 10;

    /// <summary>What the template gives no colour of its own.</summary>
    WorldDrawn[]? _plain;

    /// <summary>From its start, also when it is playing.</summary>
    public void Play()
    {
        Hide();
        Object.SetActive(true);
    }

    /// <param name="from">the share of its motion that is over already</param>
    public void Play(SKColor colour, float from = 0)
    {
        _plain ??= [.. Object.GetComponentsInChildren<WorldDrawn>(true).Where(static part => part.Color.WithAlpha(byte.MaxValue) == SKColors.White)];
        foreach (var part in _plain) part.Color = colour.WithAlpha(part.Color.Alpha);
        Play();
        // none is left when the whole fight has been left
        if (from > 0) Object.GetComponent<Animator>()?.Play("In", time: from);
    }

    /// <summary>Called by the end of its motion.</summary>
    public void Hide() => Object.SetActive(false);

    protected override void OnCreated()
    {
        foreach (var part in Object.GetComponentsInChildren<WorldDrawn>(true))
            if (part.Object.GetComponentInParent<HitEffect>() == this) part.SortingOrder = _order;
    }
}
