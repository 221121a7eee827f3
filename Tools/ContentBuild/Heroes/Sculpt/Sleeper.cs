/*
 * Models a sleeper lying on her side with a pillow, as forms in a Sculpture. The pose is a chain:
 * _chest is set from _hips, Eyes from _chest, the pillow from Eyes, and both arms reach for points
 * on the pillow, so moving one carries the later ones along. Build makes the trunk and limbs,
 * gathers where the knees came out, and passes that to Gown, which therefore has to come after the
 * legs.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu asleep on her side, curled round her pillow.</summary>
sealed class Sleeper : Statue
{
    static readonly Place _hips = Place.Along(default, new(.2f, .95f, .1f), new(.8f, -.2f, .6f));
    static readonly Place _chest = Place.Along(_hips.Origin + new Vector3(14, 24, 3), new(.77f, .64f, 0), new(.35f, -.45f, .8f));

    /// <summary>From the chin to the crown.</summary>
    static readonly Vector3 _crown = new(.8f, .6f, 0);

    public override Vector3 Eyes => _chest.At(0, 26, 1) + _crown * 9 + new Vector3(0, 0, 8);
    public override float Tall => .9f;

    /// <summary>
    /// _hand has the colour of _skin but does not ask for Finish.Skin, by which SculptPainter picks
    /// out bare skin.
    /// </summary>
    readonly Stuff _skin = Stuff.Of("FFE6DE", Finish.Skin), _hand = Stuff.Of("FFE6DE"), _ribbon = Stuff.Of("7A56CC", Finish.Leather),
        _sock = Stuff.Of("FFF2F0"), _stripe = Stuff.Of("C8A8F4"), _felt = Stuff.Of("F8A8D8"),
        _inside = Stuff.Of("6A4EB4");

    public override void Build(Sculpture clay)
    {
        var wear = new Nightwear(clay);
        var body = new StatueBody(clay, new(13.4f, 12, 11, 13, .84f, .9f, 1), _hips, _chest);
        body.Trunk(at => at.X > .88f ? _skin : wear.Silk(at.X, at.Y, 7, 6));

        // her head lies on it
        var pillow = Place.Along(Eyes + new Vector3(4, -15, -18), new(.3f, .95f, -.1f), new(.05f, .15f, 1));
        wear.Pillow(pillow, 38, (x, y) => 7 * StatueBody.Bump(x, 0, .4f) * StatueBody.Bump(y, .5f, .4f));

        Sleeve(clay, wear, body.Arm(-1, pillow.At(2, -21, 24), new(-.7f, -.5f, .6f), Silk, 1.6f), -1, new(1, -.1f, -.1f), new(0, .3f, 1));
        Sleeve(clay, wear, body.Arm(1, pillow.At(26, -14, -12), new(0, -1, -.4f), Silk, 1.6f), 1, new(.7f, .2f, .6f), new(.7f, 0, -.6f));
        var knees = Vector3.Zero;
        foreach (var side in new[] { -1, 1 })
        {
            // The legs get a target each instead of a mirrored one, as one lies higher than the
            // other.
            var (knee, ankle) = body.Leg(side, side < 0 ? new(4, -37, 10) : new(12, -27, -12), new(1, .1f, .25f), Sock, .5f);
            clay.Shoe(Place.Along(ankle, knee - ankle, new(0, -1, .3f)), _ => _felt, _felt, 1, 1.05f);
            wear.Wool(Place.Along(Vector3.Lerp(ankle, knee, .06f), knee - ankle, Vector3.UnitZ), 5, 5, 2.8f, 11);
            // Half of each knee adds up to the point midway between them.
            knees += knee / 2;
        }
        Gown(clay, wear, knees);
        clay.Belt(body, _ => _ribbon, .34f, .05f, .8f);
        wear.Wool(_chest.To(0, 15, 0).Turned(0, 12), 14, 10, 4.4f, 18);

        Stuff Silk(Vector3 at) => wear.Silk(at.X, at.Y, 8, 3);
        // Above X .25 a pair of stripes takes 1/16 of the length: .26 gives 4.16 and _sock, .3
        // gives 4.8 and _stripe.
        Stuff Sock(Vector3 at) => at.X < .25f ? wear.Plain : at.X * 16 % 1 < .5f ? _sock : _stripe;
    }

    void Sleeve(Sculpture clay, Nightwear wear, (Vector3 Elbow, Vector3 Wrist) arm, int side, Vector3 fingers, Vector3 back)
    {
        var fore = arm.Wrist - arm.Elbow;
        wear.Wool(Place.Along(arm.Wrist, fore, Vector3.UnitZ), 5.4f, 5.4f, 3, 12);
        // The hand starts a little past the wrist, so that it comes out of the wool laid there.
        new StatueHand(clay, _hand, Place.Along(arm.Wrist + fore * .06f, fingers, back), side, .95f).Pose(6, (14, 18, 10), (16, 20, 12), (18, 22, 12));
    }

    /// <summary>It lies round both thighs, and her knees look out.</summary>
    void Gown(Sculpture clay, Nightwear wear, Vector3 knees)
    {
        const float end = .98f;
        var up = new Vector3(0, 1, .2f);
        // A share of knees is a way from the hips only because _hips lies at the origin; move it,
        // and this must start from there.
        Ring On(float share, float wide, float high) => new(knees * share, wide, high, high);
        Ring[] rings = [new(_hips.At(0, 14, 0), 11, 8, 8), new(_hips.At(0, 4, 0), 15, 12, 13), On(.25f, 18, 13), On(.5f, 19, 12.5f), On(.72f, 20, 13)];
        // The folds grow from nothing at the hips to 1.6 at the hem. Four and a half waves would
        // not meet after a full turn, but the absolute value makes them nine equal humps that do.
        // Past end the cloth turns in by 2 and shows its inside.
        clay.Tube(at => at.X > end ? _inside : at.X > end - .07f ? wear.Gold : wear.Silk(at.X, at.Y, 5, 9),
            t => Vector3.Lerp(_hips.Front, up, Vectors.Step(0, .4f, t)), rings,
            (t, turn) => t * 1.6f * MathF.Abs(MathF.Sin(turn * MathF.Tau * 4.5f + t * 2)) - (t > end ? 2 : 0), 0, 90, 90);
        wear.Wool(Sculpture.Section(rings, 1, up), 21, 14, 3.2f, 30);
    }
}
