namespace Pelso.CommonComponent;

/// <summary>The small face of a hero who takes part in a link skill.</summary>
public sealed class IconSdLinkSkillView : Component
{
    [Field] Image _imageIconSd = null!;

    public void SetIconSdLinkSkill(Sprite? sprite) => _imageIconSd.Sprite = sprite;
}
