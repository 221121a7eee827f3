using System.Numerics;
using System.Runtime.Intrinsics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What one sees of a hand in space: its shape, where it lies in the shade, and its lines.</summary>
sealed class HandRelief
{
    const float Fine = 3, Left = -58, Top = -10;
    const int Block = 8, Width = 44 * Block, Height = 48 * Block;
    const float Far = -62;

    static readonly Vector3 _sun = Vector3.Normalize(new(-.55f, -.45f, .7f));

    readonly float[] _depth = new float[Width * Height], _miss = new float[Width * Height];
    readonly byte[] _digit = new byte[Width * Height], _bone = new byte[Width * Height];
    readonly float _size, _near, _bold;
    readonly bool[] _dark = new bool[Width * Height], _nail = new bool[Width * Height];

    /// <param name="size">of all but the wrist</param>
    /// <param name="bold">how heavy its lines are, beside those of others</param>
    public HandRelief(HandModel hand, float size, float bold)
    {
        (_size, _near, _bold) = (size, hand.Near, bold);
        Array.Fill(_depth, Far);
        for (var y = 0; y < Height; y += Block)
            for (var x = 0; x < Width; x += Block * Octet.Count)
            {
                var (_, _, nearest) = Look(hand, x + Block / 2, y + Block / 2, Block);
                for (var i = 0; i < Octet.Count && x + i * Block < Width; i++)
                    if (nearest[i] <= Block * .75f / Fine)
                        for (var row = y; row < y + Block; row++) See(hand, x + i * Block, row);
            }
    }

    /// <summary>Follows eight lines of sight to the hand, or past it.</summary>
    /// <param name="step">pixels from one to the next</param>
    /// <returns>how near each comes to the hand: not at all where it ends on it</returns>
    (Octet Places, HandModel.Spots Spots, Vector256<float> Nearest) Look(HandModel hand, int x, int y, int step)
    {
        var place = new Octet(Vector256.Create(Left + x / Fine) + Octet.Steps * (step / Fine), Vector256.Create(Top + y / Fine), Vector256.Create(_near));
        var nearest = Vector256.Create(99f);
        while (true)
        {
            var spots = hand.At(place);
            var hits = Vector256.LessThan(spots.Distance, Vector256.Create(.06f));
            nearest = Vector256.ConditionalSelect(hits, default, Vector256.Min(nearest, spots.Distance));
            var goesOn = ~hits & Vector256.GreaterThan(place.Z, Vector256.Create(Far));
            if (goesOn == default) return (place, spots, nearest);
            place = place with { Z = place.Z - (spots.Distance * .95f & goesOn) };
        }
    }

    void See(HandModel hand, int x, int y)
    {
        var (places, spots, nearest) = Look(hand, x, y, 1);
        var hits = Vector256.Equals(nearest, default);
        var dark = hits == default ? default : Dark(hand, places);
        for (var i = 0; i < Octet.Count; i++)
        {
            var pixel = y * Width + x + i;
            if (nearest[i] > 0)
            {
                _miss[pixel] = nearest[i];
                continue;
            }
            var (digit, bone) = ((int)spots.Digit[i], (int)spots.Bone[i]);
            (_depth[pixel], _digit[pixel], _bone[pixel]) = (places.Z[i], (byte)digit, (byte)bone);
            (_dark[pixel], _nail[pixel]) = (dark[i] != 0, hand.IsNail(places[i], digit, bone));
        }
    }

    /// <summary>Where places turn away from the light, or lie in the shadow of the hand itself.</summary>
    static Vector256<int> Dark(HandModel hand, Octet places)
    {
        const float e = .35f;
        var here = hand.At(places).Distance;
        var normal = new Octet(Slope(new(e, 0, 0)), Slope(new(0, e, 0)), Slope(new(0, 0, e))).Unit();
        var sun = Octet.All(_sun);
        var dark = Vector256.LessThan(Octet.Dot(normal, sun), Vector256.Create(.22f));
        for (var way = Vector256.Create(3f); (~dark & Vector256.LessThan(way, Vector256.Create(40f))) is var goesOn && goesOn != default;)
        {
            var free = hand.At(places + normal + sun * way).Distance;
            dark |= goesOn & Vector256.LessThan(free, Vector256.Create(.2f));
            way += Vector256.Max(free, Vector256.Create(.8f));
        }
        return dark.AsInt32();

        Vector256<float> Slope(Vector3 aside) => hand.At(places + Octet.All(aside)).Distance - here;
    }

    bool Is(int i) => _depth[i] > Far;

    /// <param name="shows">tells which digits to show, and which of their bones; by default the whole hand</param>
    public HandPicture Draw(Func<int, int, bool>? shows = null)
    {
        bool Shown(int i) => Is(i) && shows?.Invoke(_digit[i], _bone[i]) != false;
        var lines = new float[Width * Height];
        for (var y = 1; y < Height - 1; y++)
            for (var x = 1; x < Width - 1; x++)
                foreach (var (dx, dy) in new[] { (1, 0), (0, 1) })
                {
                    var (i, j) = (y * Width + x, (y + dy) * Width + x + dx);
                    if (!Shown(i) && !Shown(j) || Edge(i, j) is not (> 0 and var half)) continue;
                    var at = !Is(j) ? 1 - _miss[j] * Fine : !Is(i) ? _miss[i] * Fine : .5f;
                    Stamp(lines, x + dx * at, y + dy * at, half * Fine * _bold);
                }
        return new(Region(_ => true), Region(i => _dark[i]), Region(i => _nail[i]), Contour.Of(lines, Width, Place));

        SKPath Region(Func<int, bool> within) => Contour.Of(Soft(i => Shown(i) && within(i)), Width, Place);
        SKPoint Place(float x, float y)
        {
            var (across, down) = (Left + x / Fine, Top + y / Fine);
            var grown = (_size - 1) * Math.Clamp(down / 18, 0, 1);
            return new(across * (1 + grown), down + (down - Hands.Grasp) * grown);
        }
    }

    /// <summary>Half the width of the line between two places beside each other.</summary>
    float Edge(int i, int j)
    {
        if (Is(i) != Is(j)) return Is(i) ? .65f : .55f;
        if (!Is(i)) return 0;
        var step = MathF.Abs(_depth[i] - _depth[j]);
        // the wrist of a hand that comes at us lies behind its palm, and grows out of it all the same
        if (IsWrist(i) && IsWrist(j)) return 0;
        if (step > 2) return MathF.Min(.52f, .24f + step * .03f);
        if (_digit[i] == _digit[j]) return _digit[i] > 0 && Math.Abs(_bone[i] - _bone[j]) == 2 ? .4f : 0;
        if (_digit[i] > 0 && _digit[j] > 0) return .36f;
        return (_digit[i] > 0 ? _bone[i] : _bone[j]) > 0 ? .36f : 0;
    }

    bool IsWrist(int i)
    {
        const float end = 36;
        return Top + i / Width / Fine < end && (_digit[i] == 0 || _digit[i] == 1 && _bone[i] == 0);
    }

    static void Stamp(float[] field, float x, float y, float radius)
    {
        for (var v = (int)(y - radius - 2); v <= y + radius + 2; v++)
            for (var u = (int)(x - radius - 2); u <= x + radius + 2; u++)
                if (u >= 0 && v >= 0 && u < Width && v < Height)
                    field[v * Width + u] = MathF.Max(field[v * Width + u], radius - MathF.Sqrt((u - x) * (u - x) + (v - y) * (v - y)) + .5f);
    }

    /// <summary>1 within, 0 outside, and between them at the edge.</summary>
    static float[] Soft(Func<int, bool> within)
    {
        const int reach = 2;
        var (field, across) = (new float[Width * Height], new float[Width * Height]);
        for (var i = 0; i < field.Length; i++) field[i] = within(i) ? 1 : 0;
        for (var round = 0; round < 2; round++)
        {
            for (var i = reach; i < field.Length - reach; i++)
                across[i] = (field[i - 2] + field[i - 1] + field[i] + field[i + 1] + field[i + 2]) / 5;
            for (var i = reach * Width; i < field.Length - reach * Width; i++)
                field[i] = (across[i - 2 * Width] + across[i - Width] + across[i] + across[i + Width] + across[i + 2 * Width]) / 5;
        }
        return field;
    }
}
