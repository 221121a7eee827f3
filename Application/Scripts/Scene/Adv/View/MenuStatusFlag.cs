/*
 * Keeps a set of modes as bits in one field: On, Off and XOR work out the new bits, and Set stores
 * them and answers.
 */
namespace Pelso.Scene.Adv;

[Flags]
public enum MenuStatusFlagType { Back = 1, Auto = 2, SpeedUp = 4, FullScreen = 8, EndCommand = 16, NextScene = 32 }

/// <summary>The modes that a story is in. Each change answers whether its flags are set afterwards.</summary>
public sealed class MenuStatusFlag
{
    MenuStatusFlagType _flag;

    /// <summary>
    /// Asks for all the given bits at once: with only Auto (2) set, Auto | SpeedUp (6) answers
    /// false.
    /// </summary>
    public bool HasFlag(MenuStatusFlagType menuStatusFlag) => (_flag & menuStatusFlag) == menuStatusFlag;

    public bool On(MenuStatusFlagType flags) => Set(_flag | flags, flags);

    public bool Off(MenuStatusFlagType flags) => Set(_flag & ~flags, flags);

    /// <summary>
    /// Flips each bit by itself: with Auto (2) set, flipping 6 leaves SpeedUp (4), and the answer
    /// is false.
    /// </summary>
    public bool XOR(MenuStatusFlagType flags) => Set(_flag ^ flags, flags);

    public bool Toggle(MenuStatusFlagType flags, bool forcedOff) => forcedOff ? Off(flags) : XOR(flags);

    bool Set(MenuStatusFlagType all, MenuStatusFlagType asked)
    {
        _flag = all;
        return HasFlag(asked);
    }
}
