namespace Pelso.Scene.Adv;

/// <summary>The mark that the page may be turned.</summary>
public sealed class CtrlTextFeed : Component
{
    [Field] AdvAnimator _animeTextFeed = null!;

    public void Show(bool isShown) => _animeTextFeed.Play(isShown ? "On" : "Off");
}
