/*
 * Dresses one slot of the belt in a hero's colours and pictures, and plays its animation.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>One hero's phone with its lights and marks.</summary>
public sealed class QuarvinBeltItem : Component
{
    [Field] AdvAnimator _anim = null!;
    [Field] OskorColorSetController _colorCtrl = null!;
    [Field] OskorImage _beltChr = null!, _mark01 = null!, _mark02 = null!;
    [Field] OskorImage[] _lights = [];
    int _charaId;

    /// <param name="charaId">0 leaves the slot empty</param>
    public void LoadImages(int charaId)
    {
        _charaId = charaId;
        if (charaId == 0) return;
        // Ids count from 1 and colour sets from 0, so hero 1 takes set 0.
        _colorCtrl.applyingColorSetIndex = charaId - 1;
        // Pairs by position, so this order must match that of BeltImages. A picture not loaded
        // beforehand leaves its image with no sprite.
        foreach (var (image, path) in ((OskorImage[])[_beltChr, .. _lights, _mark01, _mark02]).Zip(AdvSetting.BeltImages(charaId)))
            image.Sprite = AdvUtil.LoadResource<Sprite>(path);
    }

    /// <summary>An empty slot stays hidden.</summary>
    public void SetBeltEnable(bool enable) => Object.SetActive(enable && _charaId != 0);

    public void Play(string state, Action? finishCallback)
    {
        _anim.Stop();
        _anim.Play(state, finishCallback);
    }
}
