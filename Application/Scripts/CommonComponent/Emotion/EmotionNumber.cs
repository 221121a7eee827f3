/*
 * Shows a number for one colour; subclasses override SetNum to add to it, and call the base to
 * draw the number.
 */
namespace Pelso.CommonComponent;

public abstract class EmotionNumber : Component
{
    [Field] CAttributeType _attributeType;
    [Field] CommonUISptiteNum02View _sptiteNum02View = null!;

    public CAttributeType AttributeType => _attributeType;

    public virtual void SetNum(int value) => _sptiteNum02View.SetValue(value);
}
