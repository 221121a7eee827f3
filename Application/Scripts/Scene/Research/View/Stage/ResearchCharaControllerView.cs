using Pelso.Engine.Animation;
using Pelso.Live2D;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Where one character stands.</summary>
public sealed class ResearchCharaControllerView : ResearchViewBase, IResearchViewLive2DHide
{
    [Field] Animator animator = null!;
    [Field(Optional = true, Below = true)] Animator? effectAnim;
    [Field] Live2dChr live2DChr = null!;
    [Field(Below = true)] Animator _stance = null!;
    [Field] OskorButton buttonToucnArea = null!;

    public Observable<Unit> Observable => buttonToucnArea.OnClickAsObservable();

    /// <summary>Whether it is in, and so could go out.</summary>
    public bool IsPlayOutAnimation() => animator.GetState().Is(nameof(PlayKey.In));

    public Task TaskPlay(PlayKey key) => animator.GetState().Is(KeyToString(key)) ? Task.CompletedTask : animator.Play(KeyToString(key), Token);
    public void PlayFource(PlayKey key) => animator.Play(KeyToString(key));
    public void TouchAreaEnabled(bool isEnabled) => buttonToucnArea.Interactable = isEnabled && IsPlayOutAnimation();
    public void PlayCharaLight() => effectAnim?.Play(nameof(PlayKey.InOut));
    public void Live2DHide(bool isHide) => ResearchCommon.Live2DHide(live2DChr, isHide);

    /// <param name="isAside">a step away, so that no panel lies on a hand that points</param>
    public void LookAtPlaces(bool isChoosing, bool isAside)
    {
        live2DChr.LookAside(isChoosing ? .6f : 0);
        var state = isAside ? "Aside" : "Back";
        if (!_stance.GetState().Is(state)) _stance.Play(state);
    }

    public void SetLive2D(ResearchLive2dParameter parameter)
    {
        live2DChr.SetViewImageEnable(true);
        ResearchCommon.SetLive2DData(live2DChr, parameter, 0);
        if (parameter.CueName.Length > 0) live2DChr.StartLipSyncY();
    }

    protected override void OnCreated() => live2DChr.SetViewImageEnable(false);
}
