using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A small figure, two and a half heads tall, that looks to the right: the body of the large one with short legs, under a head as large as on an icon.
/// The weapon is in the further hand, towards the enemy.
/// </summary>
sealed class SmallFigure(Puppet puppet, Frame frame, SmallHead head)
{
    /// <summary>Units of a small body's motions in those of the large one.</summary>
    public const float Unit = 2.2f;

    public static Frame FrameOf(HeroLook look) => new(look.Build with
    {
        Shoulder = look.Build.Shoulder * 1.08f,
        Chest = look.Build.Chest * 1.12f,
        Waist = look.Build.Waist * 1.2f,
        Hip = look.Build.Hip * 1.04f,
        Arm = look.Build.Arm * 1.5f,
        Leg = look.Build.Leg * 1.14f,
        Height = look.Build.Height * .54f,
        Head = 1,
    });

    public void Add(LookBook book, HeroLook look, int costume)
    {
        Footing.AddGround(puppet, frame.Sole, 112 * Unit, Unit);
        frame.AddJoints(puppet, "ground");
        Footing.ShrinkShadow(puppet, Unit);
        // who stands astride throws a wider one
        foreach (var (_, name) in Frame.Sides) puppet.Bend("Leg" + name, "shadow", RigChannel.ScaleX, (-60, .2f), (0, 0), (60, .2f));
        // The legs do not lean along, so that the feet stay on the ground.
        foreach (var (_, name) in Frame.Sides) puppet.Bend("Lean", "leg" + name, RigChannel.Angle, -1);
        puppet.Node("nod", "head", 0, 112, new RigSpring(new(0, -420), 320, 20, .3f, .4f, .7f));
        if (head.HasBack)
        {
            puppet.Node("hairBack", "nod", 0, -200, new RigSpring(new(0, 240), 55, 6, .9f, .6f, 1.5f));
            puppet.Part("hairBack", 10, puppet.Along(p => p.Y, (-240, "nod"), (180, "hairBack")), head.DrawBack, 110);
        }
        Figure.Dress(puppet, frame, book, look, costume, hasHead: false);
        Head();
    }

    /// <summary>One whole head for each side to which it looks, and patches for what the other faces and shut lids change.</summary>
    void Head()
    {
        puppet.Parameter("Look", 0, SmallHead.Turns.Length - 1, steps: true);
        for (var turn = 0; turn < SmallHead.Turns.Length; turn++)
        {
            var look = turn;
            Part($"head{look}", 160, SmallHead.Faces[0]);
            foreach (var (i, face) in SmallHead.Faces.Index())
            {
                if (i > 0) Part($"face{face}{look}", 161, face, SmallHead.Features).In("Face", i);
                if (head.CanBlink(face)) Part($"blink{face}{look}", 162, face, SmallHead.Eyes, true).In("Face", i).While("Eyes", -1, .4f);
            }

            Piece Part(string name, float depth, string face, SKRect? only = null, bool isBlinking = false) =>
                puppet.Part(name, depth, puppet.On("nod"), c => head.DrawFace(c, look, face, only, isBlinking)).In("Look", look);
        }
    }
}
