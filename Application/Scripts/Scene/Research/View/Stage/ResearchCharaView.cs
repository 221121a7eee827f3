/*
 * Keeps the main character and the supporter in step with the screen. TaskUIController turns the
 * screen's changes into entrances and exits, and notes whether a place is being chosen. That note,
 * the speech flag and the supporter's presence together decide the stances, so whatever changes
 * one of them calls StandForPlaces. Models, hiding and touch are passed on to the slots, and taps
 * come back through ActionTouchArea.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The main character, and a supporter beside them.</summary>
public sealed class ResearchCharaView : ResearchViewBase, IResearchMainViewUiAnimator, IResearchViewLive2DHide
{
    [Field] ResearchCharaControllerView researchCharaControllerMain = null!, researchCharaControllerSupport = null!;
    [Field] Animator _supporterPlace = null!;

    /// <summary>
    /// Kept because each is reported at a different time, while a stance needs both.
    /// </summary>
    bool _isChoosing, _isSpeaking;

    /// <summary>Is told whether it was the main character who was tapped.</summary>
    public Action<bool>? ActionTouchArea { get; set; }

    /// <summary>
    /// The order counts: SetChrLive2D takes index 0 for the main character and 1 for the supporter.
    /// </summary>
    protected override ResearchCharaControllerView[] Members => [researchCharaControllerMain, researchCharaControllerSupport];

    public Task TaskUiPlay(PlayKey key) => researchCharaControllerMain.TaskPlay(key);

    public Task TaskUIController(UIDisplayType type, PlayKey key)
    {
        if (type is UIDisplayType.Area or UIDisplayType.AreaBack or UIDisplayType.TurnConfirm or UIDisplayType.Normal)
        {
            // Only the entrance of Area begins a choice. Its exit and the other three types end
            // it, and types not listed above leave it as it was.
            _isChoosing = type == UIDisplayType.Area && key == PlayKey.In;
            StandForPlaces();
        }
        return Move(type, key);
    }

    /// <summary>
    /// The order of the arms matters: the exit of Normal or Adv takes the supporter along, while
    /// their entrance brings only the main character. TurnConfirm brings the character in whatever
    /// the key, and RequestList turns the key round, as the list takes the character's place.
    /// </summary>
    Task Move(UIDisplayType type, PlayKey key) => type switch
    {
        UIDisplayType.Normal or UIDisplayType.Adv when key == PlayKey.Out => Task.WhenAll(TaskUiPlay(key), TaskUiPlaySupport(key)),
        UIDisplayType.Normal or UIDisplayType.Adv or UIDisplayType.Inheritance => TaskUiPlay(key),
        UIDisplayType.TurnConfirm => TaskUiPlay(PlayKey.In),
        UIDisplayType.RequestList => TaskUiPlay(key == PlayKey.In ? PlayKey.Out : PlayKey.In),
        _ => Task.CompletedTask,
    };

    /// <summary>A supporter comes in anew each time, since it may be another one. Nothing waits for it.</summary>
    public Task TaskUiPlaySupport(PlayKey key)
    {
        // An entrance always plays, but an exit only if the supporter is in. Otherwise it would be
        // seen leaving without having come.
        if (key == PlayKey.In || key == PlayKey.Out && researchCharaControllerSupport.IsPlayOutAnimation()) researchCharaControllerSupport.PlayFource(key);
        // The main character makes room or takes it back according to whether the supporter is in,
        // so this follows the motion.
        StandForPlaces();
        return Task.CompletedTask;
    }

    public void SetMainLive2D(ResearchLive2dParameter parameter) => researchCharaControllerMain.SetLive2D(parameter);
    public void SetSupportLive2D(ResearchLive2dParameter parameter) => researchCharaControllerSupport.SetLive2D(parameter);
    public void SetChrLive2D(ResearchLive2dParameter parameter) => Members[parameter.IsMain ? 0 : 1].SetLive2D(parameter);
    public void Live2DHide(bool isHide) => Array.ForEach(Members, slot => slot.Live2DHide(isHide));
    public void ClickActionTouchArea(bool isMain) => ActionTouchArea?.Invoke(isMain);
    public void ActionCharaLight() => researchCharaControllerMain.PlayCharaLight();
    /// <summary>
    /// A slot whose character isn't in stays off even when this enables both.
    /// </summary>
    public void EnabledSwitchTouchArea(bool isEnabled) => Array.ForEach(Members, slot => slot.TouchAreaEnabled(isEnabled));

    public void LeaveRoomForSpeech(bool isSpeaking)
    {
        _isSpeaking = isSpeaking;
        StandForPlaces();
    }

    void StandForPlaces()
    {
        // Reads the supporter's state afresh each time instead of keeping a flag that could fall
        // behind.
        researchCharaControllerMain.LookAtPlaces(_isChoosing, researchCharaControllerSupport.IsPlayOutAnimation(), _isSpeaking);
        _supporterPlace.Play(_isChoosing ? "BesidePlaces" : "BehindHero");
    }

    protected override void OnCreated()
    {
        // Members makes a new array at each call, but with the same slots, so the comparison tells
        // who was tapped. The subscriptions end with the object.
        foreach (var slot in Members) slot.Observable.Subscribe(_ => ClickActionTouchArea(slot == researchCharaControllerMain)).RegisterTo(Object.Token);
    }
}
