/*
 * Draws one place and reports taps on it. SetBaseData stores the place and fills in what belongs
 * to it, SetTurnData what changes with the turn. Portraits are hung on a row of anchors, counted
 * by _iconCount, which ResetTransform sets back before they are dealt anew. The panel decides
 * nothing about selection: it passes its place to ActionClick and is told which state to play.
 */
using System.Numerics;
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Research;

/// <summary>One place: its name, level and chance, and who stands there.</summary>
public class ResearchMainRightAreaPanelView : Component
{
    /// <summary>
    /// A name of six characters goes to the first text, one of seven to the second.
    /// </summary>
    const int LongName = 7;

    [Field] CAttributeType attribute;
    [Field] Animator animator = null!, _animatorDisplaySuccess = null!;
    [Field] OskorButton buttonArea = null!;
    [Field] OskorText _textPlaeName1 = null!, _textPlaeName2 = null!, textProbability = null!, _textSpotLevel = null!, _textEmotion = null!;
    [Field] OskorText _textGain = null!, _textSubGain = null!;
    [Field] OskorImage imageIcon = null!, _imageEmotion = null!, _imageSubEmotion = null!;
    [Field] SmallImage imagePainting = null!;
    [Field] OskorColorSetController colorProbablity = null!, colorShare = null!;
    [Field] SceneObject[] objectSdLinks = null!;
    [Field] SceneObject _objectAim = null!, _aimLabel = null!, _gains = null!;

    /// <summary>
    /// Index of the next free anchor.
    /// </summary>
    int _iconCount;

    public CAttributeType AreaAttribueType => attribute;
    public OskorText TextPlaceName1 => _textPlaeName1;
    public OskorText TextPlaceName2 => _textPlaeName2;
    public SceneObject[] ObjectSdLinks => objectSdLinks;
    public ResearchAreaPlaceParameter AreaPlaceParameter { get; private set; } = null!;

    /// <summary>Is told the place, and whether the tap shall sound.</summary>
    public Action<ResearchAreaPlaceParameter, bool>? ActionClick { get; set; }

    /// <summary>
    /// ActionClick is looked up at each tap, so it may be set after this call.
    /// </summary>
    public void Initialize() => ResearchCommon.SetClickObservableSubscribe(buttonArea, ButtonClickAction, Object);
    /// <summary>
    /// Hands on the stored place, so SetBaseData has to come before the first tap.
    /// </summary>
    public void ButtonClickAction() => ActionClick?.Invoke(AreaPlaceParameter, true);

    /// <summary>
    /// Derived panels call this first and add their own colours.
    /// </summary>
    public virtual void SetBaseData(ResearchAreaPlaceParameter place)
    {
        (AreaPlaceParameter, imageIcon.Sprite, imagePainting.Large) = (place, place.IconSprite, place.Painting);
        _imageEmotion.SetImageEmotion(place.AreaAttributeType);
        _textEmotion.Value = place.AreaAttributeType.EmotionName();
        _textPlaeName1.Value = _textPlaeName2.Value = place.PlaceName;
        // Both texts hold the name, but just one is active, whatever the length.
        _textPlaeName1.Object.SetActive(place.PlaceName.Length < LongName);
        _textPlaeName2.Object.SetActive(place.PlaceName.Length >= LongName);
    }

    public void SetTurnData(ResearchAreaPlaceParameter place)
    {
        (colorShare.applyingColorSetIndex, colorProbablity.applyingColorSetIndex) = (place.IsBondExec ? 1 : 0, place.ProbabilityIndex);
        // The cast cuts off a fraction, so 72.9 would read as 72.
        textProbability.Value = StringCategory.UIResearch.Text("SuccessPercentage", (int)place.Probability);
        _textSpotLevel.Value = $"{place.SpotLevel}";
        // Only a list of exactly two values shows gains; otherwise this part of the panel stays as
        // it was.
        if (place.AttributeValues is [var main, var lesser]) ShowGains(main, lesser);
    }

    /// <summary>The run is to raise its colour.</summary>
    public void MarkAsAim(bool isAim) => _objectAim.SetActive(isAim);

    /// <summary>The next portrait takes the first anchor again.</summary>
    public void ResetTransform() => _iconCount = 0;

    /// <summary>
    /// Throws once the anchors are used up. Portraits dealt anew need ResetTransform first.
    /// </summary>
    public void AddSdIcon(Transform portrait) => SetTransformObject(portrait, objectSdLinks[_iconCount++].Transform);

    public void PlayAnimPanelStatus(bool isSelected)
    {
        var state = isSelected ? "In_Selected" : "In_UnSelected";
        // A state that is already present is not started again, so the panels that don't change
        // stay still when a selection moves.
        if (!animator.GetState().Is(state)) animator.Play(state);
    }

    /// <summary>What a second tap does is said where the aim was named.</summary>
    public void PlayAnimationDisplaySuccess(bool isShown)
    {
        // The label of the aim and the display of success take turns; one is hidden while the
        // other shows.
        _aimLabel.SetActive(!isShown);
        _animatorDisplaySuccess.Play(isShown ? "Selecting" : "Default");
    }

    void ShowGains(IAttributeValue main, IAttributeValue lesser)
    {
        // The gains take the room of the emotion's name.
        _textEmotion.Object.SetActive(false);
        _gains.SetActive(true);
        (_textGain.Value, _textSubGain.Value) = ($"+{main.Value}", $"+{lesser.Value}");
        _imageSubEmotion.SetImageEmotion(lesser.AttributeType);
    }

    public static void SetTransformObject(Transform target, Transform anchor)
    {
        // The parent comes first, because position and scale below are meant relative to the
        // anchor.
        target.SetParent(anchor);
        target.Object.SetLayer(anchor.Object.Layer, true);
        (target.LocalPosition, target.LocalScale) = (Vector3.Zero, Vector3.One);
    }
}
