using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The head of a small figure: taken from the large one with a child's proportions, a picture for each face.</summary>
sealed class SmallHead : IDisposable
{
    /// <summary>The faces that small figures can make, in the order of their parameter.</summary>
    public static readonly string[] Faces = ["normal", "smile", "laugh", "shout", "angry", "bold", "sad", "pain", "closed", "dread"];

    /// <summary>Where faces differ, and where a blink is seen.</summary>
    public static readonly SKRect Features = new(-78, -35, 100, 126), Eyes = new(-74, -27, 76, 89);

    /// <summary>How far the head turns: towards us, and towards the enemy.</summary>
    public static readonly float[] Turns = [.3f, 1.05f];

    /// <summary>Hair that stands further off than this is shorter than on the large head, so that no mane hides its neighbours.</summary>
    const float Wild = 165;

    const float Sharpness = 1.75f, Size = 2.02f, Chin = 112, Sunk = 14;

    /// <summary>How much smaller than painted every head is, so that all sit alike on their bodies, and the patches for the faces fit.</summary>
    const float Head = .83f;

    readonly LookBook _book;
    readonly int _hero;
    readonly LampedHead _front, _back;

    public SmallHead(LookBook book, HeroLook look, int costume)
    {
        (_book, _hero) = (book, look.Id);
        var rig = Figure.Of(book, Childlike(look), costume, Sharpness,
            isSeen: static (part, depth) => depth >= FaceParts.Ears || Planes.IsHairBehind(part));
        var first = rig.Parts.ToList().FindIndex(p => p.Name == "earL");
        var lamped = costume == Suit.Number ? look.Hair : null;
        var whole = rig.Only(i => i >= first || IsBehind(i));
        _front = new(whole, rig.Only(i => i >= first), lamped, false);
        _back = new(whole, rig.Only(IsBehind), lamped, true);

        bool IsBehind(int part) => Planes.IsHairBehind(rig.Parts[part].Name);
    }

    /// <param name="only">the piece of the head that is wanted</param>
    public void DrawFace(SKCanvas c, int turn, string face, SKRect? only = null, bool isBlinking = false) =>
        Large(c, only ?? LampedHead.Room, fine => Draw(fine, _front, face, Turns[turn], isBlinking, turn * .9f));

    public void Dispose()
    {
        _front.Dispose();
        _back.Dispose();
    }

    public bool CanBlink(string face) => _book.Face(face, _hero).Values["EyeShapeL"] == 0;

    /// <returns>whether there is any hair behind the body</returns>
    public bool HasBack => _back.Rig.Parts.Any(p => p.Switches.All(s => s.From < s.To));

    public void DrawBack(SKCanvas c) => Large(c, LampedHead.Room, fine => Draw(fine, _back, "normal", Turns[0]));

    /// <summary>Drawn twice as fine first, as the meshes of a figure end in steps.</summary>
    static void Large(SKCanvas c, SKRect room, Action<SKCanvas> draw)
    {
        using var picture = Picture.Draw((int)(room.Width * LampedHead.Fine), (int)(room.Height * LampedHead.Fine), fine =>
        {
            fine.Scale(LampedHead.Fine);
            fine.Translate(-room.Left, -room.Top);
            draw(fine);
        });
        c.Move(0, Chin + Sunk, () => c.Move(0, -Chin, () => c.DrawImage(picture, room, new SKSamplingOptions(SKFilterMode.Linear))), Size);
    }

    void Draw(SKCanvas c, LampedHead head, string face, float turn, bool isBlinking = false, float gaze = 0) => head.Draw(c, turn, rig =>
    {
        var player = new RigPlayer(rig);
        foreach (var (name, value) in _book.Face(face, _hero).Values)
            if (name is not ("Sign" or "Tears")) player[rig.FindParameter(name)] = value;
        player[rig.FindParameter("Turn")] = turn;
        player[rig.FindParameter("GazeX")] = gaze;
        if (isBlinking) Studio.CloseEyes(player);
        player.Solve(0);
        return player;
    });

    /// <summary>Larger eyes, a shorter and rounder face, and hair that ends above the ground.</summary>
    static HeroLook Childlike(HeroLook look) => look with
    {
        Build = look.Build with { Head = Head },
        Face = look.Hair.IsShaven ? look.Face : FaceKind.Round,
        Nose = NoseKind.Button,
        // so large eyes leave it no room
        Marks = look.Marks & ~(Mark.Plaster | Mark.Heart),
        Long = look.Long * .2f - 6,
        Jaw = MathF.Max(1.03f, look.Jaw * 1.05f),
        Eyes = Childlike(look.Eyes),
        Hair = look.Hair.Each(Shorter),
    };

    /// <summary>They grow in height, with half an eye's room for the nose, and single lashes are left out, as they would stand out beside the face.</summary>
    static EyeLook Childlike(EyeLook eyes)
    {
        const float inner = 25.5f, room = 17, middle = 46;
        var wide = Math.Clamp(eyes.Wide, 1.08f, 1.2f);
        return eyes with
        {
            Wide = wide,
            Tall = MathF.Max(1.14f, eyes.Tall * 1.22f),
            Apart = inner * wide + room - middle,
            Wing = WingKind.Short,
            Lash = MathF.Min(.89f, eyes.Lash),
        };
    }

    /// <summary>A lock that kept its width would fold over itself where it bends.</summary>
    static HairPart Shorter(HairPart part)
    {
        var line = Shorter(part.Line);
        return part with { Line = line, Width = part.Width * Length(line) / Length(part.Line) };
    }

    static float Length(string line)
    {
        var points = Curve.Points(line);
        return points.Zip(points.Skip(1), SKPoint.Distance).Sum();
    }

    static string Shorter(string line) => string.Join(' ', line.Split(' ').Select(word =>
    {
        var p = Curve.Points(word)[0];
        var far = new SKPoint(p.X, p.Y + 20);
        if (far.Length > Wild) p = far.Times((Wild + (far.Length - Wild) * .8f) / far.Length) - new SKPoint(0, 20);
        return FormattableString.Invariant($"{p.X},{(p.Y > 70 ? 70 + (p.Y - 70) * .46f : p.Y)}{(word.EndsWith('!') ? "!" : "")}");
    }));
}
