using Pelso.Engine.Animation;

namespace Pelso.Scene.Gasha.GashaTop;

/// <param name="Type">1 slides in, any other fades in; less one, it is the colour set of the strip</param>
public sealed record GashaBgData(Sprite? Sprite, int Type)
{
    public const int Sliding = 1, Fading = 2;
}

/// <summary>Shows a gacha's backgrounds in turn.</summary>
public sealed class GashaTopBgAnim : Component
{
    const float BGAnimInterval = 3;

    [Field] Animator _bgAnim = null!;
    [Field] OskorImage _gashaBgImage01 = null!, _gashaBgImage02 = null!;
    [Field] OskorUI.ColorManagement.OskorColorSetController _tabColorSetCtrl = null!;

    List<GashaBgData> _pictures = [];
    int _changes;
    float _time;

    public void Show(List<GashaBgData> pictures)
    {
        (_pictures, _changes, _time) = (pictures, 0, 0);
        _gashaBgImage01.Sprite = pictures.FirstOrDefault()?.Sprite;
        _tabColorSetCtrl.applyingColorSetIndex = 0;
        _bgAnim.Pose("On");
    }

    protected override void OnUpdate()
    {
        if (_pictures.Count < 2 || (_time += Clock.Delta) < BGAnimInterval) return;
        _time = 0;
        var next = _pictures[++_changes % _pictures.Count];
        _gashaBgImage02.Sprite = next.Sprite;
        _tabColorSetCtrl.applyingColorSetIndex = next.Type - 1;
        var isPair = _pictures.Count == 2 && _changes > 1;
        _bgAnim.Play(next.Type == GashaBgData.Sliding && !isPair ? "Slide" : "Fade");
    }

    /// <summary>Called by both transitions, once the new picture covers the old.</summary>
    void Covered()
    {
        _gashaBgImage01.Sprite = _gashaBgImage02.Sprite;
        _bgAnim.Play("On");
    }
}
