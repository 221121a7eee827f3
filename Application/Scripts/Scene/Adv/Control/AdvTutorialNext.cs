/*
 * Shows a count of stories and a time text chosen by the player's tutorial progress, or hides
 * itself where the progress has no entry. Init decides this; FadeIn merely plays the animation and
 * does not activate the object.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Adv;

/// <summary>Tells a new player between two stories how many are still to come.</summary>
public sealed class AdvTutorialNext : Component
{
    [Field] Animator _anim = null!;
    [Field] Text _numText = null!, _timeText = null!;

    public void Init()
    {
        (int Stories, int Time)? left = DomainModelManager.GetUserStatusModel().MainTutorialProgress switch
        {
            CMainTutorialProgress.TutorialStart or CMainTutorialProgress.PrologueAdv1 => (5, 47),
            CMainTutorialProgress.PrologueAdv2 => (4, 48),
            CMainTutorialProgress.PrologueAdv3 => (3, 49),
            CMainTutorialProgress.StoryMainAdv1 => (1, 50),
            _ => null,
        };
        Object.SetActive(left != null);
        // The pattern fails on null, so this line both leaves early and unpacks the pair.
        // PrologueAdv2 gives 4 stories and text 48, which is then set into "Tutorial_Term".
        if (left is not var (stories, time)) return;
        _numText.Value = $"{stories}";
        _timeText.Value = StringCategory.UIStory.Text("Tutorial_Term", StringCategory.Others.Text(time));
    }

    public void FadeIn() => _anim.Play("In");

    public void Off() => Object.SetActive(false);
}
