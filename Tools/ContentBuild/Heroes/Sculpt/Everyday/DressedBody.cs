using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A body in space that wears everyday clothes; a pose tells where its wrists and ankles are.</summary>
sealed class DressedBody
{
    /// <summary>Units of the drawn figure in a centimetre.</summary>
    const float Unit = 6.8f;

    readonly Sculpture _clay;
    readonly Costume _wear;
    readonly Fabrics _fabrics;
    readonly LimbCloth _limbs;
    readonly float _hand, _arm;
    readonly Dictionary<int, Vector3> _knees = [];

    public StatueBody Body { get; }
    public Place Chest => Body.Chest;

    /// <param name="wind">blows what hangs</param>
    /// <param name="hands">their size, of which 1 is the usual one</param>
    /// <param name="shrug">how far the left and the right shoulder are raised, in centimetres</param>
    public DressedBody(Sculpture clay, HeroLook look, Costume wear, Place hips, Place chest, bool isSeated, Vector3 wind, float hands,
        Vector2 shrug)
    {
        var build = look.Build.Fuller();
        // drawn shoulders are those of the sleeves, which slight bodies fill less
        var shoulder = 15 + (build.Shoulder / Unit - 15) * (.35f + (build.Neck - 30) * .021f);
        Physique physique = new(shoulder, shoulder * .8f, 9 + (build.Waist / Unit - 9) * .6f, build.Hip / Unit * .97f, MathF.Min(build.Arm / 35, 1),
            MathF.Max(build.Leg / 54, .88f)) { Shrug = shrug };
        (_clay, _wear, _fabrics, _hand, _arm) = (clay, wear, new(look, wear), (.75f + build.Arm / 210) * hands, physique.Arm);
        Body = new(clay, physique, hips, chest);
        _limbs = new(clay, Body, physique, wear, _fabrics, isSeated, _hand);
        // where a waist is bent it may show through what it wears
        var trunk = Body.Trunk(at => at.X < .27f ? Trousers(at) : at.X < .6f || at.X < .78f && MathF.Abs(at.Y - .25f) > .1f ? _fabrics.Top : _fabrics.Skin,
            true);
        if (!wear.Skirted) trunk.Round(hips, physique.Hip, static high => 1 - Vectors.Step(4, 12, high));
        var cloth = new TopCloth(clay, Body, wear, _fabrics).Add();
        if (wear.Jacket is { } jacket) cloth = new JacketCloth(clay, Body, wear, jacket, _fabrics, wind).Add();
        new ExtraCloth(clay, Body, cloth, look, wear, isSeated).Add();
        if (wear.Skirted && !isSeated) new SkirtCloth(clay, Body, wear, _fabrics).Add(wind);
    }

    /// <summary>With a seam in front, and pockets at both sides.</summary>
    Stuff Trousers(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        return !_wear.Skirted && (side < .0025f || at.X > .2f && MathF.Abs(side - .32f + at.X) < .004f) ? _fabrics.Seam : _fabrics.Bottom;
    }

    public Vector3 Shoulder(int side) => Body.Shoulder(side);

    /// <param name="pole">to where the elbow points</param>
    /// <param name="fingers">to where the hand points</param>
    /// <param name="back">to where its back looks</param>
    public StatueHand Arm(int side, Vector3 wrist, Vector3 pole, Vector3 fingers, Vector3 back)
    {
        var arm = Body.Arm(side, wrist, pole, Skin, _limbs.Thickness, 0, _limbs.Covered);
        _limbs.Sleeve(side, arm.Elbow, arm.Wrist, fingers, back);
        if (Wrist > 0) Narrow(arm.Wrist, arm.Wrist - arm.Elbow, fingers, back);
        return new(_clay, _fabrics.Skin, Place.Along(arm.Wrist, fingers, back), side, _hand, Wrist) { Cuff = _limbs.Rim(side) };
    }

    /// <summary>An arm that has nothing to do.</summary>
    public void Hang(int side) =>
        Arm(side, Shoulder(side) + new Vector3(side * 5, -54, 2), new(side, 0, -.4f), new(side * -.1f, -1, .2f), new(side, 0, .3f)).Relax(20, 3);

    /// <summary>An arm whose forefinger and thumb meet at a place.</summary>
    /// <param name="open">how far the other fingers stand off, from 0 to 1</param>
    /// <returns>where they do, as far as the arm reaches</returns>
    public Vector3 Pinch(int side, Vector3 at, Vector3 pole, Vector3 fingers, Vector3 back, float open = 0)
    {
        var (hand, tips) = (Place.Along(default, fingers, back), StatueHand.Pinched * _hand);
        return Arm(side, at - hand.Way(side * tips.X, tips.Y, tips.Z), pole, fingers, back).Pinch(open);
    }

    /// <summary>That of a hand which lies on something that is painted after the body.</summary>
    public void Cuff(int side) => _limbs.Cuff(side);

    /// <summary>A bare arm runs out into the hand without a step.</summary>
    void Narrow(Vector3 wrist, Vector3 arm, Vector3 fingers, Vector3 back)
    {
        var (way, hand) = (arm.Unit(), fingers.Unit() * _hand);
        // it hides where the arm ends
        _clay.Tube(_fabrics.Skin, back, [new(wrist - way * 13, 2 * _arm), new(wrist - way * 7, 2.75f * _arm),
            new(wrist - way * 1.6f, 3.1f * _hand, 2.5f * _hand, 2.6f * _hand), new(wrist + hand * 1.8f, 3.6f * _hand, 2.4f * _hand, 2.7f * _hand),
            new(wrist + hand * 5.6f, 3.5f * _hand, 1.2f * _hand, 1.5f * _hand)], null, Wrist, 30, 40);
    }

    /// <summary>The group of hands that no cuff parts from their arms.</summary>
    int Wrist => _limbs.Covered > .5f ? 0 : Body.Group;

    /// <summary>What a sleeve covers may show only as that.</summary>
    Stuff Skin(Vector3 at) => at.X < _limbs.Covered ? _limbs.Patterned(at) : _fabrics.Skin;

    /// <summary>An arm whose hand closes round a shaft.</summary>
    /// <param name="shaft">towards the side of the thumb</param>
    /// <param name="shown">how far the hand turns its closed fingers to the viewer, in centimetres at the elbow</param>
    public void Hold(int side, Vector3 grip, Vector3 shaft, float radius, Vector3 pole, float shown = 0)
    {
        var arm = Body.Hold(side, grip, shaft, radius, pole, Skin, _fabrics.Skin, _hand, _limbs.Thickness, 0, Wrist, _limbs.Covered, shown);
        var hand = StatueHand.Round(grip, shaft, radius, arm.Elbow - Vector3.UnitZ * shown, side, _hand);
        _limbs.Sleeve(side, arm.Elbow, arm.Wrist, hand.Up, hand.Front);
        if (Wrist == 0) return;
        Narrow(arm.Wrist, arm.Wrist - arm.Elbow, hand.Up, hand.Front);
    }

    /// <param name="pole">to where the knee points</param>
    /// <returns>the knee</returns>
    public Vector3 Leg(int side, Vector3 ankle, Vector3 pole, Vector3 toes)
    {
        var (knee, foot) = _limbs.Leg(side, ankle, pole);
        _knees[side] = knee;
        // a foot stands at any angle to its shin
        var up = Vector3.Cross(Vector3.Cross(toes, knee - foot), toes).Unit();
        var shoe = Place.Along(foot, up, toes);
        _clay.Shoe(shoe, Shoe, _fabrics.Sole, _wear.HasHeels ? 2.4f : 1, 1.12f);
        if (!_wear.HasHeels) _clay.Tread(shoe, _fabrics.Shoe.Pale > .75f ? _fabrics.Stripe : _fabrics.Shoe, _fabrics.Sole);
        if (_wear.Shoes == ShoeKind.Slipper) _clay.Hare(shoe, _wear.ShoeColor);
        return knee;
    }

    /// <summary>Both legs are a little apart, with the toes outwards.</summary>
    public void Stand()
    {
        foreach (var side in new[] { -1, 1 })
            Leg(side, Body.Hips.Origin + new Vector3(side * 10, -86, 0), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }

    /// <summary>The skirt of somebody who sits, once the legs are there.</summary>
    public void Lap()
    {
        if (_wear.Skirted) new SkirtCloth(_clay, Body, _wear, _fabrics).Lie(_knees[-1], _knees[1]);
    }

    Stuff Shoe(Vector3 at)
    {
        if (_wear.Shoes is not (ShoeKind.Sneaker or ShoeKind.Boxing)) return _fabrics.Shoe;
        if (at.X > .8f) return _fabrics.Sole;
        // laces cross the tongue
        if (at.Y is > .18f and < .32f && at.X is > .36f and < .72f && at.X * 22 % 1 < .5f) return _fabrics.Lace;
        // and a stripe runs down both sides, aslant
        var down = MathF.Abs(MathF.IEEERemainder(at.Y - .25f, 1)) - .1f;
        return at.X < .2f || down is > 0 and < .24f && at.X - .42f - .5f * down is > 0 and < .08f
            ? _fabrics.Stripe : _fabrics.Shoe;
    }
}
