using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class LevelUpBanner : Component
{
    const int RiseSound = 29;

    [Field] Animator _levelUpAnim = null!;
    [Field] Text _text = null!;
    [Field] DearnessSpriteNum01View _levelUpSpriteNum = null!;

    public async Task Play(string text, int level, CancellationToken token)
    {
        // A knock and a gift may each bring a level at about the same time.
        await Frames.While(() => Object.ActiveSelf, token);
        Object.SetActive(true);
        _text.Value = text;
        _levelUpSpriteNum.SetValue(level);
        SoundManager.PlaySe01Common(RiseSound);
        await _levelUpAnim.InOut(token);
        Object.SetActive(false);
    }
}
