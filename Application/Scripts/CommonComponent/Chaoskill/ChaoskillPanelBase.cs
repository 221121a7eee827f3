using OskorUI.ColorManagement;
using InvalidEnumArgumentException = System.ComponentModel.InvalidEnumArgumentException;

namespace Pelso.CommonComponent;

/// <summary>What every panel of a skill shows: its name and its icon, on the colours of its rarity.</summary>
public abstract class ChaoskillPanelBase : Component
{
    [Field] Text _textSkillName = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] IconChaoskilView _iconChaoskil = null!;

    public IconChaoskilView Icon => _iconChaoskil;

    public void SetSkillName(string text) => _textSkillName.Value = text;

    public void SetPanelRarity(CChaoskillRarity chaoskillRarity) => _colorSetController.applyingColorSetIndex = Enum.IsDefined(chaoskillRarity)
        ? chaoskillRarity - CChaoskillRarity.N
        : throw new InvalidEnumArgumentException(nameof(chaoskillRarity), (int)chaoskillRarity, typeof(CChaoskillRarity));
}
