using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog;

/// <summary>All that the recovery of BP and of RP differ in.</summary>
/// <param name="Name">as the keys of its texts spell it</param>
/// <param name="Max">diamonds fill up to here</param>
/// <param name="MaxOverflow">items fill up to here</param>
public sealed record RecoveryKind(
    string Name, string IconName, int ResultText, int Max, int MaxOverflow, int DiaPrice, int DiaEffectValue, CItemEffectType[] ItemTypes,
    Func<UserStatusModel, int> Points, Func<long, int, CancellationToken, Task> UseItem, Func<int, CancellationToken, Task<bool>> UseDiamonds)
{
    public static readonly RecoveryKind Bp = new("BP", "Home_Icon_Bp", 25, CBPMax.BPMax, CBPMax.BPMaxOverflow,
        CBPRecovery.BPRecoveryRequiredDiamond, CBPRecovery.BPRecoveryValueDiamond, [CItemEffectType.ItemRecoveryBPSmall, CItemEffectType.ItemRecoveryBPLarge],
        static status => status.BP, APIRecoveryBPItem.Request, static async (count, token) =>
        {
            await APIRecoveryBPDiamond.Request(count, token);
            return true;
        });

    public static readonly RecoveryKind Rp = new("RP", "Home_Icon_Rp", 24, CRPMax.RPMax, CRPMax.RPMaxOverflow,
        CRPRecovery.RPRecoveryRequiredDiamond, CRPRecovery.RPRecoveryValueDiamond, [CItemEffectType.ItemRecoveryRPSmall, CItemEffectType.ItemRecoveryRPLarge],
        static status => status.RP, APIRecoveryRPItem.Request, static async (count, token) => (await APIRecoveryRPDiamond.Request(count, token)).IsSucceeded);

    public int Current => Points(DomainModelManager.GetUserStatusModel());

    /// <summary>Whether one recovery by diamonds would pass the maximum.</summary>
    public bool IsOver => Current + DiaEffectValue > Max;

    public string Title => StringCategory.UICommonDialog.Text($"Dialog_RecoveryItemList_{Name}");
    public string EffectText => StringCategory.UICommonDialog.Text($"{Name}Recovery");

    /// <summary>Why no item can be used; empty while one can.</summary>
    public string NgText => Current >= MaxOverflow ? StringCategory.UICommonDialog.Text($"{Name}Recovery_Notice", MaxOverflow) : "";
}
