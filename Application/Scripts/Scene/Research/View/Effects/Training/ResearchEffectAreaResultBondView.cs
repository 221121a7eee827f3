using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>A result reached with supporters, who stand beside the hero under the level of their bond.</summary>
public sealed class ResearchEffectAreaResultBondView : ResearchEffectAreaResultViewBase
{
    [Field] Animator _animBondLevel = null!;

    ResearchEffectAreaSdLink[]? sdLinks;
    BondLevel _bondLevel;

    ResearchEffectAreaSdLink[] SdLinks => sdLinks ??= [.. Object.GetComponentsInChildren<ResearchEffectAreaSdLink>(true)];

    public override void SetMainRenderTexture(RenderTexture main) => Array.ForEach(SdLinks, group => group.SetMainRenderTexture(main));

    public override void SetSupportRenderTexture(List<RenderTexture> supports)
    {
        foreach (var group in SdLinks)
            for (var i = 0; i < group.Count; i++) group.SetRenderTextureWithoutMain(i + 1, supports[i]);
    }

    public void SetBondLevelAnimationKey(BondLevel level) => _bondLevel = level == BondLevel.None ? BondLevel.Level1 : level;

    /// <returns>the group that has room for so many, or else the nearest to it</returns>
    public ResearchEffectAreaSdLink SetSdLinkData(int supports)
    {
        var chosen = SdLinks.MinBy(group => Math.Abs(group.Count - supports))!;
        foreach (var group in SdLinks) group.Object.SetActive(group == chosen);
        return chosen;
    }

    protected override void ActiveAfterAction() => _animBondLevel.Pose($"Lv{(int)_bondLevel:D2}");
}
