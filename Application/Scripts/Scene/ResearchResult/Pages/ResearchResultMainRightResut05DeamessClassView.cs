/*
 * Shows the affinity gauge of the hero's team, with the team's name as its label and its picture
 * as the icon.
 */
namespace Pelso.Scene.ResearchResult;

public sealed class ResearchResultMainRightResut05DeamessClassView : ResearchResultMainRightResult05Base
{
    [Field] OskorImage _imageIcon = null!;

    public void SetData(ResearchResultProgressData.DearnessClassData team)
    {
        SetData(team, team.ClassName);
        _imageIcon.Sprite = team.Sprite;
    }
}
