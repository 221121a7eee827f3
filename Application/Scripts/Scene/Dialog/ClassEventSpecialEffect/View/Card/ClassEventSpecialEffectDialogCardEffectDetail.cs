/*
 * Fills a category's title, its card icons and its table of bonuses by evolution.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>One class of bonus cards above the table of its worth.</summary>
public sealed class ClassEventSpecialEffectDialogCardEffectDetail : Component
{
    [Field] Text _txtEffecTitle = null!;
    [Field] Template _eventCard = null!;
    [Field] Transform _linkEventCard = null!;
    [Field] ClassEventSpecialEffectDialogCardEffecEvolutionValue[] _evolutionValues = [];

    public void Set(ClassEventSpecialEffectDialogDetailData.EffectData data)
    {
        _txtEffecTitle.Value = data.EffectTitle;
        // Icons are added without removing earlier ones, so Set is meant for a freshly made block.
        foreach (var card in data.CardModels) _eventCard.Create(_linkEventCard).GetComponent<ClassEventSpecialEffectDialogEventCard>()!.Set(card);
        // Zip stops at the shorter side: columns beyond the data stay as they were.
        foreach (var (column, worth) in _evolutionValues.Zip(data.EffectValueDatas)) column.Set(worth);
    }
}
