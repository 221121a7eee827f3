/*
 * Ties each page on the right to the one display type by which the right view finds it.
 */
namespace Pelso.Scene.ResearchResult;

public abstract class ResearchResultMainRightResultBase(ResearchResultDefine.DisplayType displayType) : ResearchResultMainViewBase
{
    public ResearchResultDefine.DisplayType DisplayType => displayType;
}
