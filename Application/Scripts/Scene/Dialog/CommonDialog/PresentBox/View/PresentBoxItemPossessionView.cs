using System.Globalization;

namespace Pelso.Scene.Dialog.PresentBox;

/// <summary>When a present has come, or gone.</summary>
public sealed class PresentBoxItemPossessionView : Component
{
    [Field] Text _possessionText = null!;

    public void SetPossession(DateTimeOffset date) => _possessionText.Value = date.ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture);
}
