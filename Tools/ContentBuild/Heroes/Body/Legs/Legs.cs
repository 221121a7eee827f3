namespace Pelso.ContentBuild.Heroes;

/// <summary>What all legs share, whatever they wear. A leg is a ribbon from the hip, 0, over the knee, 0.5, to the ankle, 1.</summary>
sealed partial class Legs(Puppet puppet, Frame frame)
{
    /// <summary>Where the thighs begin, over the seat.</summary>
    const float Top = 478;

    /// <summary>What begins at the hips and goes with the thigh. On the outside it gives way over a longer piece, so that both are one curve.</summary>
    public Hold Thigh(string name)
    {
        var (hips, leg, thigh) = (NodeOf("hips"), NodeOf("leg" + name), NodeOf("thigh" + name));
        return place =>
        {
            var to = Root(place);
            return place.Y > to ? (leg, thigh, MathF.Min(1, (place.Y - to) / (frame.Knee - to))) : (hips, leg, ThighShare(place));
        };

        int NodeOf(string node) => puppet.On(node)(default).A;
    }

    /// <summary>The height at which the hips have no more part in a thigh.</summary>
    float Root(SKPoint place)
    {
        const float inside = 528, longer = 54;
        return inside + longer * Math.Clamp(MathF.Abs(place.X) / frame.Hip * 1.4f - .4f, 0, 1);
    }

    /// <summary>By how much a place goes with the leg, and not with the hips.</summary>
    float ThighShare(SKPoint place)
    {
        const float from = 436;
        var share = Math.Clamp((place.Y - from) / (Root(place) - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>The same in the seat.</summary>
    public float SeatShare(SKPoint place)
    {
        const float middle = 36, edge = 80;
        return ThighShare(place) * Math.Clamp((MathF.Abs(place.X) - middle) / (edge - middle), 0, 1);
    }

    /// <summary>Where a thigh still belongs to the hips, it turns with them.</summary>
    void Turn(Piece thigh, int side)
    {
        puppet.Morph(thigh, "HipTurn", (-1, place => Turned(place, -1)), (0, null), (1, place => Turned(place, 1)));

        SKPoint Turned(SKPoint place, float turn) => place
            - new SKPoint(frame.HipNarrowing(side, turn) * Math.Clamp(side * place.X / frame.Hip, 0, 1) * (1 - ThighShare(place)), 0);
    }

    /// <summary>The seat follows both thighs at its outer edges, and stays in the middle.</summary>
    public Hold Seat()
    {
        var thighs = Array.ConvertAll(Frame.Sides, side => Thigh(side.Name));
        return place =>
        {
            var (hips, leg, _) = thighs[place.X < 0 ? 0 : 1](place);
            return (hips, leg, SeatShare(place));
        };
    }

    /// <summary>Where a thigh goes aside the hip stays full, and its outline runs on into that of the leg.</summary>
    /// <param name="reach">how far down it runs on</param>
    public void Fill(Piece piece, int side, string name, float reach = 60)
    {
        // the waist above stays slender
        const float middle = 496, above = 42;
        puppet.Morph(piece, "Leg" + name, (0, null), (28, place => Fuller(place, .16f)), (55, place => Fuller(place, .34f)));

        SKPoint Fuller(SKPoint place, float full)
        {
            var (aside, below) = (Math.Clamp(side * place.X / frame.Hip, 0, 1.2f), (place.Y - middle) / (place.Y < middle ? above : reach));
            return place + new SKPoint(side * frame.Hip * full * aside * aside * MathF.Exp(-below * below), 0);
        }
    }

    /// <summary>A thigh that is raised far begins higher up, and the side of the body runs out into it, unless the hip is that wide already.</summary>
    public void Join(Piece piece, int side, string name)
    {
        const float middle = 448, reach = 40, wide = 112, share = 1.25f;
        var missing = share * MathF.Max(0, wide - frame.Hip);
        puppet.Morph(piece, "Leg" + name, (45, null), (90, place =>
        {
            var (aside, below) = (Math.Clamp(side * place.X / frame.Hip, 0, 1.2f), (place.Y - middle) / reach);
            return place + new SKPoint(side * missing * aside * aside * MathF.Exp(-below * below), 0);
        }));
    }

    /// <summary>What a shin does when its knee is bent, and what is worn on it.</summary>
    /// <param name="half">the width of the leg at the knee</param>
    public void Turn(Piece shin, int side, string name, float half)
    {
        Calf(shin, side, name, half);
        Smooth(shin, side, name, half, 1);
    }

    /// <summary>A bent leg is seen from the side: behind, the calf swells close below the knee and narrows to the ankle; the shin stays straight.</summary>
    /// <param name="half">the width of the leg at the knee</param>
    void Calf(Piece shin, int side, string name, float half)
    {
        var (knee, ankle) = (frame.KneeJoint(side), frame.AnkleJoint(side));
        puppet.Morph(shin, "Shin" + name, (-80, place => Turned(place, -side)), (0, null), (80, place => Turned(place, side)));

        SKPoint Turned(SKPoint place, int behind)
        {
            var down = (place.Y - knee.Y) / (ankle.Y - knee.Y);
            var across = Math.Clamp((place.X - knee.X - (ankle.X - knee.X) * down) * behind / half, -1, 1);
            var (calf, ankles) = (Swell(down, .28f, .18f) * .26f * MathF.Max(0, across), Swell(down, .72f, .2f) * (across > 0 ? .16f : .05f) * across);
            return place + new SKPoint(behind * half * (calf - ankles), 0);
        }
    }

    /// <summary>In front of a bent leg one line runs from the thigh over the kneecap into the shin, with no dip on either side of the knee.</summary>
    /// <param name="half">the width of the leg at the knee</param>
    /// <param name="away">from the knee, where most is missing</param>
    void Smooth(Piece piece, int side, string name, float half, int down, float away = 1.25f)
    {
        const float reach = .85f;
        var (knee, most) = (frame.KneeJoint(side), down < 0 ? .2f : .1f);
        puppet.Morph(piece, "Shin" + name, (-80, place => Fuller(place, side)), (0, null), (80, place => Fuller(place, -side)));

        SKPoint Fuller(SKPoint place, int front)
        {
            var (across, from) = (Math.Clamp((place.X - knee.X) * front / half, 0, 1.2f), ((place.Y - knee.Y) * down / half - away) / reach);
            return place + new SKPoint(front * half * most * across * MathF.Exp(-from * from), 0);
        }
    }

    /// <summary>What begins on the shin and goes with the foot.</summary>
    public Hold Foot(string name) => puppet.Along(p => p.Y, (frame.Ankle - 24, "ankle" + name), (frame.Ankle + 12, "foot" + name));

    /// <summary>
    /// Thigh and shin are parts of their own that share a round knee, so that it can bend as far as it likes. The top of the thigh stays with the hips,
    /// so that body and leg remain one.
    /// </summary>
    /// <param name="knee">half the width of the painted leg there</param>
    /// <param name="low">what is worn at the ankle, if not the same</param>
    /// <param name="bare">skin is as warm there as on the face</param>
    /// <param name="isTurned">its far side gets a shade beside that of the cloth</param>
    /// <param name="sewnOn">lies over the knee and bends with it</param>
    /// <param name="isClose">its cloth is not much wider than the knee</param>
    public void Add(int side, string name, float depth, float knee, Shades tone, Action<SKCanvas> paint, Shades? low = null, bool bare = false,
        bool isTurned = true, Action<SKCanvas>? sewnOn = null, bool isClose = false)
    {
        const float line = 3;
        depth += side * frame.Stance.Near;
        var (x, y, r) = (frame.KneeJoint(side).X, frame.Knee, knee + line);
        using var whole = Painting.Record(puppet.IsLit && isTurned ? c => FarShade.Draw(c, FarShade.Narrow, paint, Frame.Crotch) : paint);
        var cap = puppet.Part("knee" + name, depth - .02f, puppet.On("knee" + name), c =>
        {
            using var joint = Geo.Disc(x, y, r);
            c.Fill(joint, tone.Line);
            using var inner = Geo.Disc(x, y, r - line);
            c.Inside(inner, () => c.DrawPicture(whole));
        }, 20);
        var thigh = puppet.Part("leg" + name, depth - .01f, Thigh(name), c => Half(c, -1), 12);
        Fill(thigh, side, name);
        Turn(thigh, side);
        var shin = puppet.Part("shin" + name, depth, puppet.Along(p => p.Y, (y, "shin" + name), (frame.Ankle, "ankle" + name)), c => Half(c, 1), 20);
        Elbows.AddKnee(puppet, frame, side, name, knee, thigh, cap, shin);
        Smooth(thigh, side, name, knee, -1, isClose ? .8f : 1.25f);
        Turn(shin, side, name, knee);
        if (sewnOn == null) return;
        const float bends = 130;
        var patch = puppet.Part("kneePatch" + name, depth + .01f,
            puppet.Along(p => p.Y, (y - bends, "thigh" + name), (y, "knee" + name), (y + bends, "shin" + name)), sewnOn, 10);
        puppet.Morph(patch, "Shin" + name, (-80, p => OnKneecap(p, side)), (0, null), (80, p => OnKneecap(p, -side)));

        // the more it is bent, the more one sees it from the side, as an oval that keeps within the edge of the leg
        SKPoint OnKneecap(SKPoint p, int way)
        {
            var (across, down) = ((p.X - x) * way / knee, (p.Y - y) / knee);
            return new(x + way * knee * (.3f + .74f * across * (1 - .2f * down * down)), y + knee * .74f * down);
        }

        void Half(SKCanvas c, int half)
        {
            using var room = new SKPathBuilder();
            room.AddRect(half < 0 ? new(-900, -900, 900, y) : new(-900, y, 900, 1900));
            room.AddCircle(x, y, r - line);
            using var shape = room.Detach();
            c.Inside(shape, () =>
            {
                c.SaveLayer();
                c.DrawPicture(whole);
                Recede(c, Receding(low ?? tone, bare));
                if (half > 0) FadeIn(c, y - r * .5f, y - r * .05f);
                else FadeIn(c, Top - 2, Top + 12);
                c.Restore();
            });
        }
    }

    /// <summary>By what the colours of a leg have been multiplied when it reaches the ankle.</summary>
    public static SKColor Receding(Shades tone, bool bare = false) =>
        bare ? tone.Darker().Mix(new SKColor(0xFF, 0xFC, 0xF2), .74f) : tone.Darker().Mix(new SKColor(0xEC, 0xE6, 0xF0), .7f).Mix(SKColors.White, .35f);

    /// <summary>Legs grow deeper in colour towards the feet, so that the eye stays with the face.</summary>
    void Recede(SKCanvas c, SKColor low)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 560), new(0, frame.Ankle), [SKColors.White, low], SKShaderTileMode.Clamp);
        using var veil = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Modulate };
        c.DrawPaint(veil);
    }

    /// <summary>Where a shin or thigh begins its shade runs into the one of what lies above.</summary>
    static void FadeIn(SKCanvas c, float from, float to)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, from), new(0, to), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
        using var fade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(fade);
    }

    /// <summary>The seat between the waist and both thighs, which lie over it.</summary>
    public SKPath Pelvis(float top, float half) =>
        Curve.Both($@"0,{top + 6} {half - 12},{top + 2}! {half + 1},{top + 17} {frame.Hip + 1},482 {frame.Hip - 4},506!
            40,{Frame.Crotch + 3}! 20,{Frame.Crotch - 4} 0,{Frame.Crotch - 7}");

    /// <summary>The inner line begins at the crotch, the outer one at the hip.</summary>
    /// <param name="details">lies under the shade</param>
    /// <param name="shade">none for what shows the form of the leg</param>
    public static void Cloth(SKCanvas c, Ribbon leg, int side, Shades tone, float from, float to, Action? details = null,
        Action? shade = null, Cloth stuff = Heroes.Cloth.Cotton)
    {
        foreach (var edge in new[] { -1, 1 })
        {
            var start = MathF.Max(from, edge == side ? .03f : 0);
            using var line = leg.Slice(start, to, _ => edge, _ => edge * .9f);
            c.Line(line, tone.Line, edge == side ? 4.2f : 3.8f);
            if (edge != side || start == from) continue;
            using var begins = new Ribbon([leg.Point(from, edge), leg.Point(start / 2, edge), leg.Point(start, edge)], t => 2.1f * t).Outline;
            c.Fill(begins, tone.Line);
        }
        using var shape = leg.Slice(MathF.Max(0, from - .006f), to, _ => -1, _ => 1);
        c.Fill(shape, tone.Base);
        c.Inside(shape, () =>
        {
            details?.Invoke();
            if (shade != null) shade();
            else Shape(c, leg, side, tone, stuff, shape);
        });
        if (to > .99f) return;
        using var hem = new Ribbon([leg.Point(to, -1), leg.Point(to, 0) + new SKPoint(0, 2), leg.Point(to, 1)], _ => 1.8f).Outline;
        c.Fill(hem, tone.Line);
    }

    /// <summary>Thigh, kneecap and calf, each on its own height and side.</summary>
    static void Shape(SKCanvas c, Ribbon leg, int side, Shades tone, Cloth stuff, SKPath outline)
    {
        var (half, relief) = (Knee(leg), new PuppetRelief(outline));
        foreach (var (t, u, wide, high, rise) in new[] { (.27f, -.3f, 1.5f, 5.2f, .22f), (.49f, 0, 1, 1.3f, .15f), (.64f, .3f, 1.1f, 3, .2f) })
            relief.Swell(leg.Point(t, u * side), wide * half, high * half, rise * half);
        // the leg on the right lies mostly in the shade
        relief.Light(c, tone, stuff, side > 0 ? .3f : .06f, begins: Top + 14);
    }
}
