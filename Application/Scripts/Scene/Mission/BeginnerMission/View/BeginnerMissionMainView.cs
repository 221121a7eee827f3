/*
 * Exposes the beginner mission grid and plays the screen's entry animation, which runs on the
 * view's own token and isn't awaited.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionMainView : ViewBase
{
    [Field] IconGrid _itemViewList = null!;
    [Field] Animator _animator = null!;

    public IconGrid ItemViewList => _itemViewList;

    public void PlayIn() => _animator.In(Object.Token).Forget("missions");
}

public sealed class BeginnerMissionChrView : SpeakerView;
