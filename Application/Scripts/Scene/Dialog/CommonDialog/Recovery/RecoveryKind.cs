namespace Pelso.Scene.Dialog;

/// <summary>The figures and words in which the recovery of BP and of RP differ.</summary>
/// <param name="Name">as the keys of its texts spell it</param>
/// <param name="Max">diamonds fill up to here</param>
/// <param name="MaxOverflow">items fill up to here</param>
public sealed record RecoveryKind(
    string Name, string TextIconName, int Max, int MaxOverflow, int DiaPrice, int DiaEffectValue, Func<UserStatusModel, int> Points)
{
    public static readonly RecoveryKind Bp = new("BP", "Bp", CBPMax.BPMax, CBPMax.BPMaxOverflow,
        CBPRecovery.BPRecoveryRequiredDiamond, CBPRecovery.BPRecoveryValueDiamond, static status => status.BP);

    public static readonly RecoveryKind Rp = new("RP", "Rp", CRPMax.RPMax, CRPMax.RPMaxOverflow,
        CRPRecovery.RPRecoveryRequiredDiamond, CRPRecovery.RPRecoveryValueDiamond, static status => status.RP);

    public int CurrentPointValue => Points(DomainModelManager.GetUserStatusModel());

    /// <summary>Whether one recovery by diamonds would pass the maximum.</summary>
    public bool IsOver => CurrentPointValue + DiaEffectValue > Max;

    public string Title => StringCategory.UICommonDialog.Text($"Dialog_RecoveryItemList_{Name}");
    public string TextRecoveryEffect => StringCategory.UICommonDialog.Text($"{Name}Recovery");
}
