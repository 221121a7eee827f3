/*
 * Shows how much one colour still lacks, and hides its whole object when that is zero or less.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchMainBottomReserveView : Component
{
    [Field] ResearchSpriteNumNum01View _spriteNumNum01View = null!;
    [Field] CAttributeType _attributeType;

    public CAttributeType AttributeType => _attributeType;

    public void SetValue(int lack)
    {
        Object.SetActive(lack > 0);
        _spriteNumNum01View.SetSpriteValue(lack);
    }
}
