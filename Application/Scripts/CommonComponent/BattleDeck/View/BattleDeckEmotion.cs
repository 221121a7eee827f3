/*
 * Shows the value of one colour as a number and switches between two colour sets, index 1 for
 * affinity and 0 without it. AttributeType tells callers which colour this instance stands for.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The value of one colour, tinted when affinity has raised it.</summary>
public class BattleDeckEmotion : Component
{
    [Field] CAttributeType _attributeType;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] BattleDeckNumEmotion _numEmotion = null!;

    public CAttributeType AttributeType => _attributeType;

    public void SetValue(int value) => _numEmotion.SetValue(value);
    public void SetIsDearness(bool isDearness) => _colorSetController.applyingColorSetIndex = isDearness ? 1 : 0;
}
