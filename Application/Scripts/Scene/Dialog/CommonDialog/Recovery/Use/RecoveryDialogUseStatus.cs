namespace Pelso.Scene.Dialog;

/// <summary>How many uses have been chosen. The first is always allowed; a further one only if it is owned and stays under the ceiling.</summary>
/// <param name="useMax">units that the player has</param>
/// <param name="effectValue">points for each use</param>
/// <param name="valueRate">units for each use</param>
public sealed class RecoveryDialogUseStatus(int useMax, int currentValue, int effectValue, int effectValueMax, int valueRate)
{
    public int UseEffectCount { get; private set; } = useMax > 0 ? 1 : 0;

    public int UseNum => UseEffectCount * valueRate;

    /// <summary>What a use brings beyond the ceiling is lost.</summary>
    public int RecoveryValuePoint => Math.Min(UseEffectCount * effectValue, Room);

    public int ValuePointAfter => currentValue + RecoveryValuePoint;
    public bool IsMin => UseEffectCount <= 1;
    public bool IsMax => UseEffectCount >= Most;
    public bool IsBuyDisable => UseEffectCount * effectValue > Room;

    int Room => Math.Max(0, effectValueMax - currentValue);
    int Most => Math.Min(useMax / valueRate, Room / Math.Max(1, effectValue));

    public void Increment() => UseEffectCount++;
    public void Decrement() => UseEffectCount--;
    public void SetMin() => UseEffectCount = 1;
    public void SetMax() => UseEffectCount = Most;
}
