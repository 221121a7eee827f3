using Pelso.Engine.Drawing;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The hero of a drawn SSR as on a poster, with the name.</summary>
public sealed class GashaPoster : Component
{
    [Field] OskorImage _posterEyes = null!, _posterName = null!, _posterLeap = null!, _posterClose = null!;

    /// <summary>The pictures are ready to be drawn at once, as they come in the middle of a motion.</summary>
    public async Task Show(CChara hero, CancellationToken token)
    {
        await Put(_posterEyes, GetGazeTexturePath(hero), token);
        await Put(_posterName, GetQuarvelEffectNameTexturePath(hero), token);
    }

    /// <summary>The hero who swings the weapon, from farther away and then close by.</summary>
    public async Task ShowWeapon(CChara hero, CancellationToken token)
    {
        await Put(_posterLeap, GetRaisedTexturePath(hero), token);
        await Put(_posterClose, GetQuarvelEffectGlanceTexturePath(hero), token);
    }

    async Task Put(OskorImage image, string path, CancellationToken token)
    {
        image.Sprite = await ResourceManager.Load<Sprite>(path, token, Object.Token);
        await Pixels.Ready(image.Sprite!.Texture);
    }
}
