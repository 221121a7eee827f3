namespace Pelso.CommonComponent;

/// <summary>The sign of a training-run skill in the frame of its size. The two images hold each other's picture, by their names.</summary>
public sealed class IconResearchSkillView : Component
{
    [Field] OskorImage _imageIcon = null!;
    [Field] OskorImage _imageFrame = null!;

    readonly LatestLoad _pictures = new();

    public void SetIcon(Sprite? sprite)
    {
        _pictures.Drop();
        _imageFrame.Sprite = sprite;
    }

    public void SetFrame(Sprite? sprite) => _imageIcon.Sprite = sprite;

    public Task SetIconFrame(ResearchPartSkillModel skill, CancellationToken cancellationToken) =>
        _pictures.Show(this, [skill.GetResearchPartSkillIconPath(), skill.GetResearchPartSkillFramePath()], sprites =>
        {
            SetIcon(sprites[0]);
            SetFrame(sprites[1]);
        }, cancellationToken);
}
