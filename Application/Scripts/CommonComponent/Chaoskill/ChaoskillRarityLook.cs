/*
 * Turns a skill's rarity into a colour set index counted from N, which gives 0, and throws for
 * undefined values.
 */
using System.ComponentModel;
using Pelso.Definitions;

namespace Pelso.CommonComponent;

static class ChaoskillRarityLook
{
    /// <summary>The colour set of a panel.</summary>
    public static int Of(CChaoskillRarity chaoskillRarity) => Enum.IsDefined(chaoskillRarity)
        ? chaoskillRarity - CChaoskillRarity.N
        : throw new InvalidEnumArgumentException(nameof(chaoskillRarity), (int)chaoskillRarity, typeof(CChaoskillRarity));
}
