using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchResult;

/// <summary>The light ground and the title that come in with the first page.</summary>
public sealed class ResearchResultMainCommonView : ResearchResultMainViewBase
{
    [Field] Animator animTopObject = null!, animWhite = null!;

    public override Task TaskPlay(string state) => Task.WhenAll(animTopObject.Play(state, Token), animWhite.Play(state, Token));
}
