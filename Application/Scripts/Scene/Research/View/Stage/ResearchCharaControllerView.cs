/*
 * Controls one character on the stage: its entrance and exit, its model, its touch area and where
 * it stands. The main animator tells whether the character is in, and touch depends on that. Three
 * further animators each move the character in one respect, and LookAtPlaces sets them together
 * from what the screen is doing.
 */
using Pelso.Engine.Animation;
using Pelso.Live2D;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Where one character stands.</summary>
public sealed class ResearchCharaControllerView : ResearchViewBase, IResearchViewLive2DHide
{
    [Field] Animator animator = null!;
    /// <summary>
    /// May be missing, in which case PlayCharaLight does nothing.
    /// </summary>
    [Field(Optional = true, Below = true)] Animator? effectAnim;
    [Field] Live2dChr live2DChr = null!;
    [Field(Below = true)] Animator _stance = null!, _company = null!, _height = null!;
    [Field] OskorButton buttonToucnArea = null!;

    public Observable<Unit> Observable => buttonToucnArea.OnClickAsObservable();

    /// <summary>Whether it is in, and so could go out.</summary>
    public bool IsPlayOutAnimation() => animator.GetState().Is(nameof(PlayKey.In));

    /// <summary>
    /// A state that is already present counts as done, so callers may ask for it repeatedly.
    /// </summary>
    public Task TaskPlay(PlayKey key) => animator.GetState().Is(KeyToString(key)) ? Task.CompletedTask : animator.Play(KeyToString(key), Token);
    /// <summary>
    /// Plays even if the state is present, and is neither awaited nor tied to the token.
    /// </summary>
    public void PlayFource(PlayKey key) => animator.Play(KeyToString(key));
    /// <summary>
    /// Enabling a character that isn't in leaves it untouchable, so this has to be called again
    /// after it has come in.
    /// </summary>
    public void TouchAreaEnabled(bool isEnabled) => buttonToucnArea.Interactable = isEnabled && IsPlayOutAnimation();
    public void PlayCharaLight() => effectAnim?.Play(nameof(PlayKey.InOut));
    public void Live2DHide(bool isHide) => ResearchCommon.Live2DHide(live2DChr, isHide);

    /// <summary>Steps away from the places, so that no panel lies on a hand that points, or makes room for a supporter or the own words.</summary>
    public void LookAtPlaces(bool isChoosing, bool isAccompanied, bool isSpeaking)
    {
        live2DChr.LookAside(isChoosing ? .6f : 0);
        // Choosing alone while speaking gives Aside, Alone and UnderSpeech. With a supporter it
        // gives Back, Accompanied and Full, whether there is speech or not. Without a choice all
        // three go back to rest.
        Stand(_stance, isChoosing && !isAccompanied ? "Aside" : "Back");
        Stand(_company, isChoosing && isAccompanied ? "Accompanied" : "Alone");
        Stand(_height, isChoosing && !isAccompanied && isSpeaking ? "UnderSpeech" : "Full");
    }

    public void SetLive2D(ResearchLive2dParameter parameter)
    {
        // The image is off from creation until the first model is given, so an empty frame is
        // never shown.
        live2DChr.SetViewImageEnable(true);
        ResearchCommon.SetLive2DData(live2DChr, parameter, 0);
        // Without a voice cue there is nothing for the lips to follow.
        if (parameter.CueName.Length > 0) live2DChr.StartLipSyncY();
    }

    protected override void OnCreated() => live2DChr.SetViewImageEnable(false);

    static void Stand(Animator place, string state)
    {
        // LookAtPlaces is called on many occasions, and restarting a stance already taken would
        // make the character jump.
        if (!place.GetState().Is(state)) place.Play(state);
    }
}
