using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class StatueShoe
{
    /// <summary>A foot in its shoe.</summary>
    /// <param name="ankle">has the ankle as origin, up along the shin and the toes in front</param>
    /// <param name="look">by place from heel to toes, and around: .25 is the instep, .75 the sole</param>
    /// <param name="heel">its height in centimetres</param>
    /// <param name="group">that of a stocking or of a boot's shaft which runs on into it</param>
    /// <param name="flexed">how far the toes bend back from the ball of a foot that pushes off, in degrees</param>
    /// <param name="shin">one centimetre up along that of a stretched foot, whose stocking hides where the shoe ends</param>
    public static void Shoe(this Sculpture clay, Place ankle, Func<Vector3, Stuff> look, Stuff sole, float heel = 2, float size = 1, int group = 0,
        Vector3? shin = null, float flexed = 0)
    {
        clay.Feet.Add(ankle);
        if (group == 0) group = clay.NewGroup();
        var (rise, run) = MathF.SinCos(flexed * MathF.PI / 180);
        Ring On(float y, float z, float wide, float up, float down, float square = 2.3f)
        {
            const float ball = 11, ground = -8;
            var (beyond, above) = (z - ball, y - ground);
            if (flexed > 0 && beyond > 0) (y, z) = (ground + beyond * rise + above * run, ball + beyond * run - above * rise);
            return new(ankle.At(0, y * size, z * size), wide * size, up * size, down * size, square);
        }
        clay.Tube(look, ankle.Up,
        [
            On(-4, -5.6f, 1.4f, 1.6f, 1.6f), On(-4, -4.8f, 3, 4, 3.2f), On(-4, -1.5f, 3.5f, 6.5f, 3.6f), On(-4, 2.5f, 3.6f, 6.6f, 3.4f),
                On(-4.8f, 7, 3.9f, 4.6f, 2.7f),
            On(-5.5f, 12, 4.3f, 3.5f, 2), On(-5.8f, 16, 4, 3.1f, 1.7f), On(-5.9f, 18.8f, 2.9f, 2.2f, 1.5f), On(-5.9f, 20.2f, .9f, .8f, .8f),
        ], null, group, 60, 48);
        // it closes round the ankle
        Ring[] top = shin is { } up ? [Over(up * 2, 3.5f), Over(up * 5, 2.9f), Over(up * 8, 2.1f)] : [On(2, -.4f, 3.6f, 4.1f, 4.1f)];
        clay.Tube(_ => look(new(.3f, .6f, 9)), ankle.Front, [On(-5, -1.5f, 3, 4.6f, 4.4f), On(-1, -.8f, 3.2f, 4.3f, 4.3f), .. top], null, group, 16, 40);
        clay.Tube(sole, ankle.Up,
        [
            On(-8, -6.2f, 1.9f, 1.2f, 1.2f), On(-8, -4, 3.7f, 1.2f, 1.2f), On(-8, 2.5f, 3.5f, 1.1f, 1.1f), On(-8, 8, 4.5f, 1.2f, 1.2f),
                On(-8, 13, 5, 1.2f, 1.2f), On(-8, 17, 4, 1.2f, 1.2f), On(-7.7f, 20, 1.7f, 1.1f, 1.1f),
        ], null, 0, 40, 32);
        if (heel > 1)
            clay.Tube(sole, ankle.Front, [On(-8, -2.2f, 3.4f, 3.3f, 3.3f, 2.8f), On(-8.6f - heel / 2, -2.3f, 3.1f, 3, 3, 2.8f),
                On(-9.2f - heel, -2.4f, 3, 2.9f, 2.9f, 2.8f)], null, 0, 12, 32);

        Ring Over(Vector3 way, float round) => new(ankle.Origin + way * size, round * size);
    }
}
