using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Adv;

/// <summary>The seven ways in which a stone's world is coloured.</summary>
public static class ChaosWorldScheme
{
    /// <summary>Red, blue, yellow, green, black, black night and white. The black ones have no accent.</summary>
    static readonly (string Main, string Second, string? Accent)[] Schemes =
    [
        ("red", "rose-60", "gold"), ("blue", "dusk+15", "cyan"), ("yellow.shade", "orange-45", "paper"), ("green", "blue-40", "gold"),
        ("silver", "ink", null), ("dusk+20", "ink", null), ("paper", "lilac", "cyan"),
    ];

    /// <summary>A number without a scheme shows the picture as it is.</summary>
    public static void Show(Image image, int chaosWorldId, string textureName)
    {
        image.Sprite = AdvUtil.LoadResource<Sprite>(textureName);
        image.Material = chaosWorldId >= 1 && chaosWorldId <= Schemes.Length ? Create(Schemes[chaosWorldId - 1], AdvUtil.ExtensionReplace(textureName)) : null;
    }

    static Material Create((string Main, string Second, string? Accent) scheme, string stem)
    {
        var material = Material.Create(scheme.Accent == null ? "ChaosWorldBlack" : "ChaosWorld")!;
        material.SetFloat("_Alpha", 1);
        material.SetColor("_MainCol", Values.Color(scheme.Main)!.Value);
        material.SetColor("_2ndCol", Values.Color(scheme.Second)!.Value);
        if (scheme.Accent != null) material.SetColor("_AccentCol", Values.Color(scheme.Accent)!.Value);
        foreach (var mask in (string[])["_Mask_2ndCol", "_Mask_AccentCol", "_Mask_Black"])
            material.SetTexture("_Bg02" + mask, AdvUtil.LoadResource<Sprite>($"{stem}{mask}.png")?.Texture);
        return material;
    }
}
