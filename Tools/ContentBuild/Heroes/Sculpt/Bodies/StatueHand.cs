using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand of four fingers and a thumb. Its place has the wrist as origin, the fingers upwards, the back of the hand in front.</summary>
/// <param name="thumb">1 if it is on the right of the place, as on the hand at the right of the picture, else -1</param>
/// <param name="arm">the group of a bare one, into which its wrist runs without a line</param>
sealed class StatueHand(Sculpture clay, Stuff stuff, Place place, int thumb, float size = 1, int arm = 0)
{
    /// <summary>Centimetres in a unit of the drawn hand.</summary>
    const float Unit = .19f;

    /// <summary>Where forefinger and thumb meet, seen from the wrist of a hand whose thumb is on the right.</summary>
    public static readonly Vector3 Pinched = Of(Tips());

    /// <summary>The thumb lies below that on which the fingers are.</summary>
    public bool IsThumbBelow { get; init; }

    /// <summary>Only its fingers come round an edge, behind which palm and thumb stay.</summary>
    public bool IsBehindEdge { get; set; }

    /// <summary>The opening of a sleeve, through which the wrist has to come.</summary>
    public CuffRim? Cuff { get; init; }

    readonly int _group = arm > 0 ? arm : clay.NewGroup();

    /// <summary>Open fingers lie in groups: the middle two together, each of the others by itself.</summary>
    static readonly float[] _fan = [-1.5f, .05f, .1f, 1.5f];

    static readonly float[] _beside = [42, 26, 24, 20, 12, 14], _open = [58, 14, 44, 8, 30, 4],
        _hooked = [30, 48, 4, 40, -14, 18], _below = [6, 62, -16, 56, -24, 40];

    /// <summary>It lies across the first two fingers of a fist, or on the others where these point; lower if those are rolled up.</summary>
    static readonly float[] _across = HandModel.ThumbTo(new(-19, 23, 13), new(-17, 34, 25), new(-6, 38, 29.5f)),
        _folded = HandModel.ThumbTo(new(-11, 26, 17), new(-6, 34, 30), new(5, 36, 34)),
        _locked = HandModel.ThumbTo(new(-13, 21, 20), new(-5, 26, 33), new(7, 28, 35));

    /// <summary>From the drawn hand, whose palm faces us with the fingers down, to the world.</summary>
    Vector3 At(Vector3 of) => place.Origin + Way(of);
    Vector3 Way(Vector3 of) => place.Way(-of.X * thumb, of.Y, -of.Z) * (Unit * size);
    Vector3 Back(Vector3 at)
    {
        var way = (at - place.Origin) / (Unit * size);
        return new(-Vector3.Dot(way, place.Right) * thumb, Vector3.Dot(way, place.Up), -Vector3.Dot(way, place.Front));
    }

    /// <summary>The place of a hand whose palm lies on a shaft.</summary>
    /// <param name="grip">where on the shaft it is</param>
    /// <param name="shaft">towards the side of the thumb</param>
    /// <param name="from">the elbow</param>
    public static Place Round(Vector3 grip, Vector3 shaft, float radius, Vector3 from, int thumb, float size = 1)
    {
        shaft = shaft.Unit();
        var way = (grip - from).Unit();
        // a shaft lies across a palm at a slant: the more it runs on from the forearm, the less the wrist has to bend
        var slant = Math.Clamp(Vector3.Dot(way, shaft) * .66f, .1f, .62f);
        var up = (way - shaft * Vector3.Dot(way, shaft)).Unit() * MathF.Sqrt(1 - slant * slant) + shaft * slant;
        var right = (shaft - up * slant).Unit() * thumb;
        var back = Vector3.Cross(right, up);
        return new(grip - up * 6.8f * size + back * (radius + 1.4f * size), right, up, back);
    }

    /// <param name="thumb">the way of one that holds something else, from its root to its tip</param>
    public void Grip(Vector3 on, Vector3 shaft, float radius, Vector3[]? thumb = null)
    {
        shaft = shaft.Unit();
        var fingers = new float[4][];
        for (var i = 0; i < 4; i++)
        {
            var (at, turn, thick) = (HandModel.Knuckle(i), 0f, HandModel.Thick(i) * Unit * size);
            fingers[i] = new float[4];
            for (var bone = 0; bone < 3; bone++)
            {
                // each bone closes until it touches
                Vector3 way;
                var more = 0;
                do
                {
                    more += 2;
                    way = HandModel.Along(i, bone, 0, (turn + more) * MathF.PI / 180);
                }
                while (more < 104 && (more <= 8 || MathF.Min(Off(At(at + way)), Off(At(at + way / 2))) >= radius + thick * (.86f - .12f * bone)));
                (fingers[i][bone + 1], turn, at) = (more, turn + more, at + way);
            }
        }
        // else it comes round from the other side and lies over the first two fingers
        var (wrist, palm) = ((place.Up - shaft * Vector3.Dot(place.Up, shaft)).Unit() * -size, place.Front * -size);
        var (r, along) = (radius / size, shaft * size);
        if (thumb != null) Lay(fingers, HandModel.ThumbTo([.. thumb.Select(Back)]));
        else Lay(fingers, HandModel.ThumbTo(Back(on + along * 3.5f + wrist * (1.8f + r * .5f) + palm * (.6f + r * .5f)),
            Back(on + along * 3 + wrist * 1.3f + palm * (r + 1.5f)), Back(on + along * 1.4f - wrist * .9f + palm * (r + 2.1f))));

        float Off(Vector3 point)
        {
            var way = point - on;
            return (way - shaft * Vector3.Dot(way, shaft)).Length();
        }
    }

    public void Fist()
    {
        Lay([[1, 80, 110, 84], [0, 77, 114, 84], [-1, 84, 110, 84], [-2, 94, 102, 84]], _across);
        // there is no room within, only shade
        clay.Ball(stuff.Crease, place with { Origin = At(new(-2, 35, 13)) }, 3.2f * size, 1.5f * size, 2 * size, _group);
        // and the forefinger is rolled up to its middle
        clay.Ball(stuff, place with { Origin = At(new(-13, 37, 13)) }, 1.3f * size, 1.5f * size, 1.7f * size, _group);
    }

    /// <param name="open">how far the other fingers stand off, from 0 to 1</param>
    static HandModel Tips(float open = 0) => new(new(0, 0, [[-4, 46, 52, 28], [-1 + 5 * open, 44 - 10 * open, 48 - 10 * open, 26],
        [3 + 8 * open, 37 - 16 * open, 42 - 16 * open, 24 - 8 * open], [8 + 11 * open, 28 - 18 * open, 36 - 16 * open, 20 - 8 * open]],
        [25, 40, 5, 42, -10, 45]), 1);

    static Vector3 Of(HandModel hand) => (hand.Tip(1) + hand.Tip(2)) / 2 * new Vector3(-Unit, Unit, -Unit);

    /// <summary>Forefinger and thumb meet.</summary>
    /// <param name="open">how far the other fingers stand off, from 0 to 1</param>
    /// <returns>between their tips</returns>
    public Vector3 Pinch(float open = 0)
    {
        Lay(Tips(open));
        return place.At(Pinched.X * thumb * size, Pinched.Y * size, Pinched.Z * size);
    }

    /// <summary>Something lies on the fingers, and the thumb comes over its edge.</summary>
    /// <param name="high">that edge, in centimetres</param>
    /// <param name="bend">of the fingers round it; they lie flat under a flat thing</param>
    public void Carry(float high, float bend = 2)
    {
        var top = 14 + high / size / Unit;
        Lay([.. new[] { -4f, -1, 2, 6 }.Select((aside, i) => new[] { aside, bend + i * .1f * bend, 3 + 1.5f * (bend - 2), 6 + bend - 2 })],
            HandModel.ThumbTo(new(-22, 22, top * .5f), new(-22, 34, top), new(-18, 48, top + 1)));
    }

    /// <param name="curls">degrees by which each joint of a finger is bent, from the forefinger on</param>
    public void Pose(float spread, params (float First, float Second, float Third)[] curls) =>
        Lay([.. Enumerable.Range(0, 4).Select(i => (Curl: curls[Math.Min(i, curls.Length - 1)], Aside: _fan[i] * spread))
            .Select(static finger => new[] { finger.Aside, finger.Curl.First, finger.Curl.Second, finger.Curl.Third })],
            // a thumb lies beside fingers that hook something, and over those that are folded away
            IsThumbBelow ? _below : curls[0] is { First: <= 60, Second: > 60 } ? _hooked
                : curls[^1].Second > 100 ? _locked : curls[^1].First > 60 ? _folded : _beside);

    /// <summary>Wide open, with the thumb away from the palm.</summary>
    public void Wave(float spread) => Lay([.. _fan.Select((aside, i) => new[] { aside * spread, 7f + 2 * i, 10 + 2 * i, 5 + i })], _open);

    void Lay(float[][] fingers, float[] thumb) => Lay(new HandModel(new(0, 0, fingers, thumb), 1), fingers.All(static finger => finger[1] + finger[2] < 90));

    void Lay(HandModel hand, bool isOpen = false)
    {
        var look = stuff.Finish == Finish.Skin ? Skin(isOpen) : Glove(isOpen);
        for (var digit = IsBehindEdge ? 2 : 0; digit <= 5; digit++)
        {
            var form = clay.New(look, digit == 0 ? _group : clay.NewGroup());
            HandSkin.Lay(hand, digit, form, At);
            if (digit <= 1) Cuff?.Gather(form);
        }
    }

    /// <summary>Nails and the lines of an open palm tell the two sides of a bare hand apart.</summary>
    Func<Vector3, Stuff> Skin(bool isOpen)
    {
        var line = Shades.Skin(stuff.Colour).Line;
        var (nail, border, crease, groove) = (Tinted(Tone.Hex("FFF4F0"), .6f), Tinted(line, .42f), Tinted(line, .26f), Tinted(line.Mix(Tone.Ink, .25f), 1));
        return at => at.X > .8f ? nail : at.X > .2f ? border : at.X < -.5f ? groove : at.X < -.25f || isOpen && IsCrease(at) ? crease : stuff;

        Stuff Tinted(SKColor colour, float by) => new(stuff.Colour.Mix(colour, by), Finish.Skin) { Kind = stuff.Kind };
    }

    /// <summary>Two lines make a young palm: round the ball of the thumb, and below the fingers.</summary>
    static bool IsCrease(Vector3 at)
    {
        const float thin = .7f;
        var y = at.Z - HandSkin.PalmSide;
        if (y is < 12 or > 50) return false;
        var x = at.Y * (.4f + .014f * y);
        return MathF.Abs(new Vector2((x + 24) / 24, (y - 10) / 29).Length() - 1) * 24 < thin && x > -17
            || x is > -4 and < 13 && MathF.Abs(y - 36 - (17 - x) * (17 - x) * .02f) < thin;
    }

    /// <summary>On its back shade lies between the knuckles, and seams run from there towards the wrist.</summary>
    Func<Vector3, Stuff> Glove(bool isOpen)
    {
        var dip = new Stuff(stuff.Colour.Mix(Hands.Glove(stuff.Colour).Shade, .3f), stuff.Finish, stuff.Glow)
            { Kind = stuff.Kind, IsGlove = stuff.IsGlove }.Fold;
        return at => at.X < -.38f || stuff.IsWhitish && IsDart(at) ? stuff.Crease : IsDip(at) || isOpen && IsCrease(at) ? dip : stuff;

        // three seams run down from between the knuckles; on a dark glove they would look like holes
        static bool IsDart(Vector3 at) => at.Z is > 15 and < 38 && MathF.Abs(at.Y) < 13
            && Aside(at) < .75f * MathF.Sin((at.Z - 15) / 23 * MathF.PI);

        // not on the tips of fingers that are bent back there
        static bool IsDip(Vector3 at) => at.Z is > 27 and < 50 && MathF.Abs(at.Y) < 13
            && Aside(at) < MathF.Min(MathF.Pow((at.Z - 27) / 19, 1.4f) * 2.6f, (50 - at.Z) * .4f);

        // how far it is from the middle between two fingers
        static float Aside(Vector3 at) => MathF.Abs(at.Y - MathF.Round(at.Y / 9.3f) * 9.3f);
    }
}
