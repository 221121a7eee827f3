/*
 * Builds an open umbrella round the place where a hand holds its stick: the stick, then the cloth
 * from a hub 73 above the hand, then a strut for each rib.
 */
namespace Pelso.ContentBuild.Heroes;

static class UmbrellaThing
{
    static readonly Stuff _rib = Stuff.Of("E8F4FF"), _steel = Stuff.Of("E4E8F6", Finish.Metal), _wood = Stuff.Of("A8683A", Finish.Leather);

    /// <param name="hold">where the hand is on its stick</param>
    public static void Umbrella(this Sculpture clay, Place hold, Stuff cloth, Stuff inside)
    {
        const int ribs = 8;
        clay.Tube(at => at.X < .16f ? _wood : _steel, hold.Front, [new(hold.At(0, -13, 0), 1.2f), new(hold.At(0, 0, 0), 1.1f), new(hold.At(0, 62, 0), .7f),
            new(hold.At(0, 78, 0), .6f)], null, 0, 40, 16);
        var hub = hold.To(0, 73, 0);
        clay.Sheet(at => MathF.Abs(at.Y * ribs - MathF.Round(at.Y * ribs)) < .02f || at.X > .95f ? _rib : cloth, (u, v) =>
        {
            // Ribs lie where v * ribs is whole; there sag is 0 and the cloth reaches 62 out.
            // Halfway between them it reaches only 57.7, which scallops the edge.
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            // cloth sags between the ribs
            var sag = MathF.Abs(MathF.Sin(v * MathF.PI * ribs));
            var far = 62 * u * (1 - .07f * sag * u);
            return hub.At(cos * far, -26 * u * u - 2 * sag * u * (1 - u), sin * far);
        }, .3f, inside, 40, 160);
        for (var i = 0; i < ribs; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / ribs);
            // A strut ends 34 out and 9 below the hub, just under the cloth, which is about 7.8
            // down there.
            clay.Tube(_steel, hold.Front, [new(hub.At(0, -20, 0), .4f), new(hub.At(cos * 34, -9, sin * 34), .4f)], null, 0, 6, 8);
        }
    }
}
