using OskorUI.ColorManagement;
using Pelso.Scene.ResearchDeck.ClassEvent;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>One of the deck's totals, lit while the cards above it show their shares of it.</summary>
public sealed class ClassEventSpecialEffectDialogPosessionDeckValueData : Component
{
    [Field] ResearchDeckClassEventValueData _total = null!;
    [Field] OskorColorSetController _colorSet = null!;
    [Field] SceneObject _animatorSelectArrow = null!;

    public void Set(ClassEventSpecialEffectDialogPosessionData data) => _total.Set(data.GetValueData(_total.ValueType)!);

    public void Select(ResearchDeckClassEventDefines.ValueType valueType)
    {
        _colorSet.applyingColorSetIndex = valueType == _total.ValueType ? 1 : 0;
        _animatorSelectArrow.SetActive(valueType == _total.ValueType);
    }
}
