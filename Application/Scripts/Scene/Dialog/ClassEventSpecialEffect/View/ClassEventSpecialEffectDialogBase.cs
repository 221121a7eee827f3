using Pelso.Engine.Templates;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogDefines;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>A tab. Its rows are made when it is first shown, so that the dialog opens at once.</summary>
public abstract class ClassEventSpecialEffectDialogBase(TabType tabType) : Component
{
    Action? _makeRows;

    public void SetActive(TabType tab)
    {
        Object.SetActive(tab == tabType);
        if (tab != tabType) return;
        _makeRows?.Invoke();
        _makeRows = null;
    }

    protected void AddRows<TRow, TData>(Template template, Transform parent, IEnumerable<TData> records, Action<TRow, TData> fill) where TRow : Component =>
        _makeRows += () =>
        {
            foreach (var record in records) fill(template.Create(parent).GetComponent<TRow>()!, record);
        };
}
