/*
 * Prepares the battle list as its base does, but arranges it for the guide and then starts that
 * guide. ArrangeView runs within Prepare, while Start gives the control its way to find places on
 * the screen.
 */
using static Pelso.Scene.StandardBattle.StandardBattleLevel.StarndardBattleLevelDefinesTutorial;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public sealed class StandardBattleLevelPresenterMainTutorial(Roles roles, StandardBattleLevelModelControlTutorial controlTutorial)
    : StandardBattleLevelPresenterMain(roles, controlTutorial)
{
    public override Task Start(CancellationToken cancellationToken)
    {
        controlTutorial.FuncGetMaskTarget = GetMaskTargetRectTrasnsform;
        // Comes after the function is set, since TaskUpdate calls it at once. The guide plays on
        // after Start has returned.
        controlTutorial.TaskUpdate().Forget("battle guide");
        return Task.CompletedTask;
    }

    /// <summary>The guide points at the easiest one, and speaks where the leader would stand.</summary>
    protected override void ArrangeView()
    {
        View.Right.SetPosition(climbs: false);
        View.Center.Object.SetActive(false);
    }

    /// <summary>
    /// The easiest battle is the last panel. None has no place and throws.
    /// </summary>
    RectTransform GetMaskTargetRectTrasnsform(MaskTarget target) => target switch
    {
        MaskTarget.LevelSelect => View.Right.Rect,
        MaskTarget.LevelEasy => View.Right.Panels[^1].SelectButton.Rect,
        MaskTarget.DeckEmotion => View.LeftBottom.Rect,
        MaskTarget.HeaderBp => View.HeaderBp,
        _ => throw new ArgumentOutOfRangeException(nameof(target)),
    };
}
