using Pelso.Engine.Drawing;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The hero of a drawn SSR as on a poster, with the name.</summary>
public sealed class GashaPoster : Component
{
    [Field] OskorImage _posterHero = null!, _posterEyes = null!, _posterLeap = null!, _posterName = null!;

    /// <summary>The pictures are ready to be drawn at once, as they come in the middle of a motion.</summary>
    public async Task Show(CChara hero, CancellationToken token)
    {
        await Task.WhenAll(Put(_posterHero, GetQuarvelEffectPosterTexturePath(hero)), Put(_posterEyes, GetNarrowedTexturePath(hero)),
            Put(_posterLeap, GetRaisedTexturePath(hero)), Put(_posterName, GetQuarvelEffectNameTexturePath(hero)));

        async Task Put(OskorImage image, string path)
        {
            image.Sprite = await ResourceManager.Load<Sprite>(path, token, Object.Token);
            Pixels.Prepare(image.Sprite!.Texture);
        }
    }
}
