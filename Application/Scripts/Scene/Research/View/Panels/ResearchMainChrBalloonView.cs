/*
 * Shows a name and a line in a balloon that plays in and out, with isMain telling whose balloon it
 * is.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>What the main character or the supporter says.</summary>
public sealed class ResearchMainChrBalloonView : Component
{
    [Field] bool isMain;
    [Field] Animator animator = null!;
    [Field] OskorText textName = null!, textSerif = null!;

    public bool IsMain => isMain;

    public void SetChrSerif((string Name, string Text) line)
    {
        (textName.Value, textSerif.Value) = line;
        animator.Play(nameof(PlayKey.In));
    }

    public void SerifOut()
    {
        // Closing a balloon that is not open does nothing, so Out is not played twice.
        if (animator.GetState().Is(nameof(PlayKey.In))) animator.Play(nameof(PlayKey.Out));
    }
}
