/*
 * Shows the affinity gauge of the hero, labelled with the character's name.
 */
namespace Pelso.Scene.ResearchResult;

public sealed class ResearchResultMainRightResut05DeamessView : ResearchResultMainRightResult05Base
{
    public void SetData(ResearchResultProgressData.DearnessData hero) => SetData(hero, hero.CharaName);
}
