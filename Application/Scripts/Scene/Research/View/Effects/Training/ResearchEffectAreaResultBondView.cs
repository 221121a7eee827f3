using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>A result reached with supporters, who stand beside the hero under the level of their bond.</summary>
public sealed class ResearchEffectAreaResultBondView : ResearchEffectAreaResultViewBase
{
    [Field] Animator _animBondLevel = null!;

    ResearchEffectAreaSdLink[] sdLinks = [];
    BondLevel _bondLevel;

    public override void SetRenderTextures(RenderTexture main, List<RenderTexture> supports)
    {
        sdLinks = [.. Object.GetComponentsInChildren<ResearchEffectAreaSdLink>(true)];
        foreach (var group in sdLinks) group.SetRenderTextures([main, .. supports]);
    }

    /// <returns>the group that has room for so many, or else the nearest to it</returns>
    public ResearchEffectAreaSdLink SetSdLinkData(int supports, BondLevel level)
    {
        _bondLevel = level == BondLevel.None ? BondLevel.Level1 : level;
        var chosen = sdLinks.MinBy(group => Math.Abs(group.Count - supports))!;
        foreach (var group in sdLinks) group.Object.SetActive(group == chosen);
        return chosen;
    }

    protected override void ActiveAfterAction() => _animBondLevel.Pose($"Lv{(int)_bondLevel:D2}");
}
