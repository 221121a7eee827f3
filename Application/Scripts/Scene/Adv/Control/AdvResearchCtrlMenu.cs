namespace Pelso.Scene.Adv;

/// <summary>The menu of an episode inside a training run.</summary>
public sealed class AdvResearchCtrlMenu : AdvMenuBase
{
    public void RaycastTargetBtnOption(bool takesTaps) => menuBtnOption.RaycastTarget(takesTaps);

    public void FavoriteBtnDisabled() => menuBtnFavorite.DisableBtn();
}
