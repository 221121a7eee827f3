using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has fallen asleep on his keyboard, one key before the end of the tune.</summary>
sealed class DozingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    const float Key = 4.2f;

    static readonly Place _view = Place.World.Turned(8, 24);
    static readonly Stuff _case = Stuff.Of("F0604E", Finish.Enamel), _side = Stuff.Of("A83248", Finish.Enamel), _black = Stuff.Of("3A3468", Finish.Enamel),
        _white = Stuff.Of("FFFCF6", Finish.Enamel), _gap = Stuff.Of("B8B4D8"), _knob = Stuff.Of("FFE08A", Finish.Enamel),
        _last = new(Tone.Hex("FFE27A"), Finish.Crystal, .8f);

    protected override Place Hips { get; } = _view.Turned(0, 24);
    protected override Place Chest => _view.Turned(-8, 44, -46) with { Origin = Hips.At(-8, 25, 10) };
    protected override bool IsSeated => true;
    public override Vector3 Eyes => Chest.At(0, 26, 4) + new Vector3(-4, 1, 9);
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var keys = _view with { Origin = Eyes + _view.Way(0, -12.8f, 0) };
        body.Arm(1, keys.At(15.5f, 6.2f, 21), _view.Way(1, -.1f, .6f), _view.Way(-1, -.1f, .1f), _view.Way(-.1f, 1, .1f)).Relax(2, 4);
        clay.As(FigurePart.Ground, () => Keyboard(clay, keys));
    }

    /// <summary>Its last key is at the left, for he sits opposite.</summary>
    /// <param name="keys">above their ends</param>
    static void Keyboard(Sculpture clay, Place keys)
    {
        const float end = -27;
        clay.Plank(_case, _side, new(keys.At(end + 117, -3, 20), keys.Right, -keys.Front, keys.Up), 121, 26, 2.4f);
        clay.Plank(_case, _side, new(keys.At(end + 117, -.6f, 39), keys.Right, -keys.Front, keys.Up), 121, 7, 1.6f);
        for (var i = 0; i < 50; i++)
        {
            var x = end + (i + .5f) * Key;
            clay.Plank(i == 0 ? _last : _white, _gap, new(keys.At(x, 0, 14), keys.Right, -keys.Front, keys.Up), Key / 2 - .03f, 17, 1);
            if (i > 0 && i % 7 is not (1 or 4))
                clay.Plank(_black, _black, new(keys.At(x - Key / 2, 1.6f, 21), keys.Right, -keys.Front, keys.Up), 1.2f, 9.6f, 1.3f);
        }
        for (var i = 0; i < 8; i++) clay.Ball(_knob, keys.To(end + 12 + i * 7, 1.4f, 39), 1.6f, 1.6f, 1.6f);
    }
}
