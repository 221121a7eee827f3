using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The sunset of the bonus zone. It leaves with the panels and returns with them for as long as the zone lasts.</summary>
public sealed class ResearchCharaEffectBackBonusZoneView : ResearchCharaEffectBackViewBase
{
    /// <summary>Lies on the band of the area, with which it slides.</summary>
    [Field] SceneObject _blaze = null!;

    bool _isCurrentActive, _isShown;

    public List<IResearchViewBonusZoneActive> BonusZoneActives { get; set; } = [];
    public Func<PlayKey, Task>? FuncTaskPlayUpZone { get; set; }

    public Task TaskPlayDisplay(PlayKey key) => _isCurrentActive ? TaskShow(key == PlayKey.In) : FuncTaskPlayUpZone?.Invoke(key) ?? Task.CompletedTask;

    /// <summary>The zone changes at once: nobody waits for the glow, and panels that move meanwhile must not bring back a zone that has ended.</summary>
    public Task TaskPlayBonusZone(bool isActive) => TaskShow(_isCurrentActive = isActive);

    async Task TaskShow(bool isShown)
    {
        _isShown = isShown;
        if (isShown) SetActive(true);
        if (IsActive) await TaskPlayAnimation(isShown ? PlayKey.In : PlayKey.Out);
        if (_isShown != isShown) return;
        SetActive(isShown);
        foreach (var mark in BonusZoneActives) mark.BonusZoneActive(isShown);
    }

    void SetActive(bool isActive)
    {
        Object.SetActive(isActive);
        _blaze.SetActive(isActive);
    }
}
