/*
 * Draws one team's tab from the class number set in _classType, and leaves selection and clicks to
 * its owner.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>The tab of a team under the ring of heroes.</summary>
public sealed class ChrAffPanel : Component
{
    [Field] MarkedTab _tab = null!;
    [Field] int _classType;

    public int ClassType => _classType;
    public Observable<Unit> OnClickButton => _tab.OnClickButton;

    public void SetSelected(bool isSelected) => _tab.SetSelected(isSelected);

    /// <summary>
    /// One hero with a new story is enough for the icon. The class must exist, since its name is
    /// read unchecked.
    /// </summary>
    public void BadgeUpdate()
    {
        _tab.SetCaption(DomainModelManager.GetClassModel(_classType)!.ClassName);
        _tab.SetActiveNewIcon(DomainModelManager.GetCharaModelCollectionByClassId(_classType)
            .Exists(static chara => chara.StoryDearnessModelCollection.ExistsNewParagraphModel()));
    }
}
