namespace Pelso.Scene.Dialog.SortFilterWithTab;

/// <summary>What the toggle beside it stands for in the tabbed dialog; the plain one counts differently.</summary>
public abstract class SortFilterWithTabDialogToggle : Component
{
    [Field] Toggle _toggle = null!;

    /// <summary>Gets its value whenever the player turns it on or off.</summary>
    public Action<int>? ActionToggle { get; set; }

    /// <summary>From 1.</summary>
    public abstract int GetToggleValueType();

    public void SetToggleValue(long bits) => _toggle.SetIsOnWithoutNotify((SortFilterWithTabDialogCommon.BitShift(GetToggleValueType()) & ~bits) == 0);

    protected override void OnCreated() => _toggle.ValueChanged += _ => ActionToggle?.Invoke(GetToggleValueType());
}

public abstract class SortFilterWithTabDialogToggle<TValue> : SortFilterWithTabDialogToggle where TValue : struct, Enum
{
    [Field] TValue _value;

    public override int GetToggleValueType() => Convert.ToInt32(_value);
}

public sealed class SortFilterDialogCommonToggleTorix : SortFilterWithTabDialogToggle<CChara>;

public sealed class SortFilterDialogCommonToggleCardAttribute : SortFilterWithTabDialogToggle<CAttributeType>;

public sealed class SortFilterDialogCommonToggleBattleSkill : SortFilterWithTabDialogToggle<SortFilterWithTabDialogDefines.BattleSkillType>;
