using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Upper arm, forearm and hand are parts of their own, so that an elbow can close and a limb can point at the viewer.
/// A forearm lies beside the body, behind it, or before the face.
/// </summary>
sealed class ArmParts(Puppet puppet, Frame frame, IArmwear sleeves, Hands hands)
{
    /// <summary>The name of what a weapon leaves in the air.</summary>
    public const string Trail = "trail";

    /// <summary>From when on a body is turned so far that one arm is behind it; more than it ever is.</summary>
    const float Turned = .575f, Most = 2;

    /// <summary>Cells of a mesh that bends within a hand.</summary>
    const float Fine = 16;

    /// <summary>How many times the usual pixels has what points at us.</summary>
    const float Close = 2;

    static readonly (ArmPlace Place, string Name, float Depth)[] Copies = [(ArmPlace.Behind, "Behind", 15), (ArmPlace.Before, "Before", 172)];

    public void Add()
    {
        foreach (var (side, name) in Frame.Sides)
        {
            puppet.Parameter("Place" + name, 0, 2, steps: true);
            puppet.Parameter("Hand" + name, 0, Enum.GetValues<HandShape>().Length - 1, steps: true);
            var (joint, elbow) = (frame.ArmJoint(side), frame.Elbow(side));
            float Down(SKPoint p) => Frame.DownArm(joint, side, p);
            var upper = puppet.Along(Down, (20, "arm" + name), (Frame.UpperArm - 10, "elbow" + name));
            var lower = Lower(side, name);
            var rim = puppet.Part("armRim" + name, 14, upper, c => Frame.OnArm(c, side, joint, () => sleeves.Rim(c)), 18);
            var arm = puppet.Part("arm" + name, 52, upper, c => Frame.OnArm(c, side, joint, () => sleeves.Upper(c, side)), 18);
            var order = side * .3f;
            var fore = Placed("fore" + name, name, order, lower, c => Frame.OnArm(c, side, elbow, () => sleeves.Lower(c, side)), 18);
            fore.AddRange(Coming("fore", side, name, order + .06f, lower, c => Frame.OnArm(c, side, elbow, () => sleeves.Lower(c, side))));
            var tip = puppet.Part("elbowRim" + name, 51.9f, puppet.On("fore" + name), c => Frame.OnArm(c, side, elbow, () => sleeves.ElbowRim(c)), 18);
            Elbows.Add(puppet, frame, side, name, [rim, arm], [tip, .. fore]);
            Shoulders.Add(puppet, frame, side, name, rim, arm);
            foreach (var piece in new[] { tip, arm }) AddFar(piece, side);
            puppet.Again(fore[0], "elbow" + name, 52.5f, p => Down(p) < Frame.UpperArm + 56).In("Place" + name, (float)ArmPlace.Behind);
            if (!sleeves.Flares)
                foreach (var piece in fore.Where(static piece => piece.Form == null))
                    puppet.Morph(piece, "Near" + name, (.2f, null), (1.5f, ComingArm.Form(elbow, frame.Wrist(side), sleeves.CoversElbow)));
            if (sleeves.Striped) Stripes(side, name, order + .05f, Down, lower);
            AddHand(side, name, order);
        }
    }

    /// <summary>The upper arm of a body that turns aside goes behind the chest.</summary>
    void AddFar(Piece near, int side)
    {
        const float behind = 13;
        // a small figure never does
        if (!frame.IsSmall) AddFar(puppet, near, side, near.Depth - behind);
    }

    /// <summary>What lies on the arm's side of the body goes to another depth as soon as that side is the far one.</summary>
    public static void AddFar(Puppet puppet, Piece near, int side, float depth)
    {
        puppet.Again(near, near.Name + "Far", depth).While("BodyTurn", side > 0 ? Turned : -Most, side > 0 ? Most : -Turned);
        WhileNear(near, side);
    }

    /// <summary>Shows a part as long as the body does not turn so far that the arm on this side goes behind it.</summary>
    public static void WhileNear(Piece piece, int side) => piece.While("BodyTurn", side > 0 ? -Most : -Turned, side > 0 ? Turned : Most);

    /// <summary>A hand that closes lies before whatever it holds, and turns to lie across it.</summary>
    void AddHand(int side, string name, float order)
    {
        const float coarse = 28;
        var grip = Grip(side);
        puppet.Node("clench" + name, "hand" + name, grip.X, grip.Y);
        foreach (var shape in Enum.GetValues<HandShape>().Where(shape => puppet.Takes("Hand" + name, (float)shape)))
        {
            var closes = hands.Closes(shape);
            foreach (var hand in Placed($"hand{shape}{name}", name, order + (closes ? .2f : .1f),
                closes ? Clenched(side, name) : puppet.On("hand" + name), c => OnWrist(c, side, () => hands.Draw(c, shape)),
                closes ? Fine : coarse, Detail(shape)))
                Approaching(hand, side, name).In("Hand" + name, (float)shape);
        }
    }

    /// <summary>The fingers turn with the thing that they hold, the wrist with the arm.</summary>
    Hold Clenched(int side, string name) => puppet.Along(place => Frame.DownArm(frame.ArmJoint(side), side, place) - Frame.UpperArm - Frame.Forearm,
        (4 * frame.Build.Hand, "hand" + name), (34 * frame.Build.Hand, "clench" + name));

    /// <summary>One that points at us is seen from so near that its lines would else be rough.</summary>
    static float Detail(HandShape shape) => shape == HandShape.Aim ? Close : 1;

    Piece Approaching(Piece hand, int side, string name)
    {
        puppet.Morph(hand, "Near" + name, (0, null), (1, place => Towards(place, side, frame.Wrist(side), 90 * frame.Build.Hand)));
        return hand;
    }

    /// <summary>What of a sleeve is seen from near, over the usual one, while its hand points at us.</summary>
    IEnumerable<Piece> Coming(string part, int side, string name, float order, Hold hold, Action<SKCanvas> paint)
    {
        const float aim = (float)HandShape.Aim, cell = 10;
        if (!sleeves.CoversElbow || !puppet.Takes("Hand" + name, aim)) yield break;
        foreach (var piece in Placed($"{part}Coming{name}", name, order, hold, paint, cell, Close))
        {
            piece.Form = ComingArm.Aiming(frame.Elbow(side), frame.Wrist(side));
            yield return piece.In("Hand" + name, aim);
        }
    }

    /// <summary>Fingers that point at the viewer are shorter, and thicker towards their tips.</summary>
    static SKPoint Towards(SKPoint place, int side, SKPoint wrist, float tips)
    {
        const float shorter = .12f, thicker = .14f;
        var down = (Frame.Down(wrist, side, 1) - wrist).Unit();
        var (way, aside) = (place - wrist, new SKPoint(down.Y, -down.X));
        var (along, across) = (way.X * down.X + way.Y * down.Y, way.X * aside.X + way.Y * aside.Y);
        var share = Math.Clamp(along / tips, 0, 1);
        return wrist + down.Times(along * (1 - shorter * share)) + aside.Times(across * (1 + thicker * share));
    }

    SKPoint Grip(int side) => Frame.Down(frame.Wrist(side), side, Hands.Grasp * frame.Build.Hand);

    void OnWrist(SKCanvas c, int side, Action paint) =>
        Frame.OnArm(c, side, frame.Wrist(side), () => c.Move(0, 0, paint, frame.Build.Hand, mirror: true));

    /// <summary>Puts a thing into the right hand of the picture. It is painted with its grip at 0,0 and its tip down.</summary>
    /// <param name="far">the piece of it that lies behind the whole figure</param>
    /// <param name="worn">covers the hand, and so cannot turn in it</param>
    /// <param name="across">its tip is where the fingers point, and not at one of its ends</param>
    /// <param name="sunk">how deep in the fist it lies</param>
    /// <param name="clear">of a sleeve that hangs from the wrist</param>
    public void Give(Action<SKCanvas> thing, Action<SKCanvas>? far = null, bool worn = false, bool across = false, float sunk = 23, bool clear = false)
    {
        puppet.Parameter("Weapon", 0, 1, steps: true);
        puppet.Parameter("Blade", -180, 180);
        var grip = Grip(1);
        puppet.Node("weapon", "handR", grip.X, grip.Y);
        // the hand can hold a long shaft nearer to its tip, or lie on its end
        puppet.Parameter("Grasp", -110, 300);
        puppet.Node("shaft", "weapon", grip.X, grip.Y);
        var along = Frame.Down(default, 1, 1);
        puppet.Bend("Grasp", "shaft", RigChannel.X, -along.X);
        puppet.Bend("Grasp", "shaft", RigChannel.Y, -along.Y);
        puppet.Node("tip", "weapon", grip.X + 100 * MathF.Sin(Frame.Hanging * MathF.PI / 180), grip.Y + 100);
        if (across) puppet.Bend("Blade", "weapon", RigChannel.Angle, -1);
        else if (!worn) Grips.Add(puppet, sunk);
        foreach (var part in Placed("weapon", "R", worn ? .5f : clear ? .45f : -.5f, puppet.On("shaft"), Held(thing))) part.In("Weapon", 1);
        if (far != null) puppet.Part("weaponFar", 3, puppet.On("shaft"), Held(far)).In("Weapon", 1);
    }

    /// <summary>The ring by which the right hand holds a thing lies on the palm, and the fingers come through it.</summary>
    public void Thread(Action<SKCanvas> ring)
    {
        foreach (var part in Placed("weaponRing", "R", .52f, puppet.On("shaft"), Held(ring))) part.In("Weapon", 1).In("HandR", (float)HandShape.Ring);
        foreach (var fingers in Placed("ringFingersR", "R", .54f, Clenched(1, "R"), c => OnWrist(c, 1, () => hands.Clasp(c, HandShape.Ring)), Fine))
            Approaching(fingers, 1, "R").In("HandR", (float)HandShape.Ring);
    }

    /// <summary>What the thing in the right hand leaves in the air while it is swung, behind the whole figure unless told.</summary>
    /// <param name="stays">it does not grow with a weapon that comes close to the viewer</param>
    public void Leave(Action<SKCanvas> trail, string name = Trail, float depth = 3, bool stays = false)
    {
        const float near = .5f, most = 1.5f;
        puppet.Parameter("Swung", 0, 1, steps: true);
        var node = "wake";
        if (stays)
        {
            node = "left";
            var grip = Grip(1);
            puppet.Node(node, "shaft", grip.X, grip.Y);
            foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY })
                puppet.Bend("NearR", node, channel, (0, 0), (near, 0), (1, (1 + near) / 2 - 1), (most, (1 + near) / (1 + most) - 1));
        }
        else if (!puppet.HasNode(node)) puppet.Node(node, "shaft", 0, 0);
        puppet.Part(name, depth, puppet.On(node), Held(trail)).In("Swung", 1);
    }

    /// <summary>A piece of the thing in the right hand that is seen only while the left arm is raised by some degrees.</summary>
    /// <param name="near">how near the thing is meanwhile</param>
    /// <param name="loom">how far it reaches towards us</param>
    public void Span(string name, Action<SKCanvas> piece, float from, float to, (float From, float To) near, (float From, float To) loom)
    {
        foreach (var part in Placed("weapon" + name, "R", -.15f, puppet.On("shaft"), Held(piece)))
            part.In("Weapon", 1).While("ArmL", from, to).While("NearR", near.From, near.To).While("Loom", loom.From, loom.To);
    }

    Action<SKCanvas> Held(Action<SKCanvas> paint)
    {
        var grip = Grip(1);
        return c => c.Move(grip.X, grip.Y, () => paint(c), turn: -Frame.Hanging);
    }

    /// <summary>Lays the thumbs of hands that carry over whatever they hold.</summary>
    public void Clasp()
    {
        foreach (var (side, name) in Frame.Sides)
            foreach (var shape in Hands.Clasping.Where(shape => puppet.Takes("Hand" + name, (float)shape)))
                foreach (var thumb in Placed($"thumb{shape}{name}", name, side * .3f + .3f, puppet.On("hand" + name),
                    c => OnWrist(c, side, () => hands.Clasp(c, shape))))
                    thumb.In("Hand" + name, (float)shape);
    }

    /// <summary>Lays the cuffs over the hands that come out of them.</summary>
    public void Button()
    {
        foreach (var (side, name) in Frame.Sides)
            Placed("cuff" + name, name, side * .3f + .22f, Lower(side, name), c => Frame.OnArm(c, side, frame.Elbow(side), () => sleeves.Cuff(c)), 18);
    }

    Hold Lower(int side, string name) => puppet.Along(place => Frame.DownArm(frame.ArmJoint(side), side, place),
        (Frame.UpperArm + 6, "fore" + name), (Frame.UpperArm + Frame.Forearm - 14, "cuff" + name));

    /// <summary>A thing that is in the hand only while the hand is shaped for it. It is painted as for <see cref="Give"/>.</summary>
    /// <param name="before">it lies over the hand</param>
    public void Carry(CarriedThing carried, bool before)
    {
        var (side, thing, hangs, far, inBoth, coming) = carried;
        var name = Frame.Sides.First(s => s.Side == side).Name;
        var grip = Grip(side);
        if (hangs)
        {
            puppet.Node("hung" + name, "hand" + name, grip.X, grip.Y, new RigSpring(new(grip.X, grip.Y + 260), 90, 8, .2f, 0, .2f));
            Frame.Plumb(puppet, "hung" + name, side, "Arm", "Fore", "Wrist");
        }
        var hold = puppet.On((hangs ? "hung" : "hand") + name);
        const float close = .5f;
        var order = inBoth ? -.5f : side * .3f + (before ? .25f : -.1f);
        foreach (var part in Placed("carried" + name, name, order, hold, Pressed(InHand(thing))))
        {
            part.In("Hand" + name, (float)HandShape.Carry);
            if (coming != null) part.While("Near" + name, 0, close);
        }
        if (coming != null)
            foreach (var part in Placed("coming" + name, name, order, hold, Pressed(InHand(coming))))
                part.In("Hand" + name, (float)HandShape.Carry).While("Near" + name, close, 2);
        if (far != null) puppet.Part("carriedFar" + name, 3, hold, InHand(far)).In("Hand" + name, (float)HandShape.Carry);

        Action<SKCanvas> Pressed(Action<SKCanvas> paint) =>
            hangs || before ? paint : c => GripShadow.Draw(c, paint, () => OnWrist(c, side, () => hands.Press(c)));

        Action<SKCanvas> InHand(Action<SKCanvas> paint) => c => c.Move(grip.X, grip.Y, () => paint(c), turn: hangs ? 0 : -side * Frame.Hanging);
    }

    /// <summary>The upper end stays on the upper arm, wherever the forearm lies. They bend with the elbow, until that closes.</summary>
    void Stripes(int side, string name, float order, Func<SKPoint, float> down, Hold lower)
    {
        const float bend = 30, closed = 105, most = 191;
        var hold = puppet.Along(down, (20, "arm" + name), (Frame.UpperArm - bend, "elbow" + name), (Frame.UpperArm + bend, "fore" + name),
            (Frame.UpperArm + Frame.Forearm - 14, "cuff" + name));
        var upper = puppet.Part("stripes" + name, 52.6f, hold, Paint, 10);
        AddFar(upper, side);
        if (!sleeves.CoversElbow) return;
        foreach (var (place, part, depth) in Copies.Append((ArmPlace.Beside, "", 80)))
            puppet.Again(upper, $"stripes{name}{part}Low", depth + order, p => down(p) > Frame.UpperArm - bend).In("Place" + name, (float)place)
                .While("Fore" + name, -closed, closed);
        foreach (var stripes in Coming("stripes", side, name, order + .02f, hold, Low)) stripes.While("Fore" + name, -closed, closed);
        foreach (var (way, from, to) in new[] { ("In", -most, -closed), ("Out", closed, most) })
            foreach (var stripes in Placed($"stripes{name}{way}", name, order, lower, Low, 24))
                stripes.While("Fore" + name, from, to);

        void Paint(SKCanvas c) => Frame.OnArm(c, side, frame.ArmJoint(side), () => sleeves.Stripes(c, side));
        void Low(SKCanvas c) => c.Below(frame.Elbow(side).Y - 21, () => Paint(c));
    }

    /// <summary>One part for each place in which the arm can lie.</summary>
    /// <param name="order">among the parts in the same place; greater is in front</param>
    List<Piece> Placed(string part, string arm, float order, Hold hold, Action<SKCanvas> paint, float cell = 400, float detail = 1)
    {
        var beside = puppet.Part(part, 80 + order, hold, paint, cell, detail).In("Place" + arm, (float)ArmPlace.Beside);
        return [beside, .. Copies.Select(copy => puppet.Again(beside, part + copy.Name, copy.Depth + order).In("Place" + arm, (float)copy.Place))];
    }
}
