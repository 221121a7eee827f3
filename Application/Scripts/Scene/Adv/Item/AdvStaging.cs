using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>Steps that the commands of many families take.</summary>
public static class AdvStaging
{
    /// <summary>Unturned, and in the size of its template.</summary>
    public static void PlaceAt(this AdvItemBase item, Vector3 position)
    {
        item.SetPosition(position);
        item.SavePositionZ(position.Z);
        item.ResetScale();
        item.ResetRotation();
    }

    /// <summary>None for a blank label.</summary>
    public static Sprite? Picture(this AdvMasterData tables, string label) =>
        label.IsBlank ? null : AdvUtil.LoadResource<Sprite>(tables.TextureDatas[label].fileName);

    public static string EffectPath(this AdvMasterData tables, string label) => AdvSetting.PathFormatEffect + tables.TextureDatas[label].fileName;

    /// <summary>Three, four, six or eight digits, the opacity last; white if they are no colour.</summary>
    public static SKColor HtmlColor(this string code)
    {
        var digits = code.TrimStart('#');
        if (digits.Length is 4 or 8) digits = digits[^(digits.Length / 4)..] + digits[..^(digits.Length / 4)];
        return SKColor.TryParse(digits, out var color) ? color : SKColors.White;
    }
}
