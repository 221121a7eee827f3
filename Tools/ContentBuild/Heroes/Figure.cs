/*
 * Assembles a hero as a rig: a Frame made from build and stance gives the joints, part classes add
 * their drawings to one shared Puppet, and Build turns that into the Rig. Of makes the whole
 * figure, the two Head methods only a head. In Dress the costume number decides the path:
 * Suit.Number leads to Suited, another number to Dressed. The order of calls matters throughout:
 * joints first, then the parts, then the steps that work on the parts already there, and Build at
 * the end.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Puts a whole character together as a rig.</summary>
static class Figure
{
    /// <param name="density">pixels of the atlas per unit of the figure</param>
    /// <param name="isSeen">as for the <see cref="Puppet"/></param>
    public static Rig Of(LookBook book, HeroLook look, int costume, float density, Func<string, float, bool>? isSeen = null)
    {
        // The build is replaced before anything else, because the frame and the parts below read
        // it from look; with the old one, joints and clothes would not fit each other.
        look = look with { Build = costume == Suit.Number ? look.Build.Heroic() : look.Build.Dressed(book.Wear(look.Id, costume)) };
        // Only a costume with a lamp gets a glow and only the suit gets a light, so at most one of
        // the two is set. The cast gives the conditional its nullable type.
        var glow = costume != Suit.Number && book.Wear(look.Id, costume).Has(Trim.Lamp) ? Tone.Hex("FFC24A") : (SKColor?)null;
        var frame = new Frame(look.Build, book.Pose("stand", look.Id, costume == Suit.Number).Stance);
        var light = costume == Suit.Number ? new SuitLight(frame, book.Suit(look.Id)) : null;
        var puppet = new Puppet(density, isSeen) { IsLit = true, Glow = glow, Light = light };
        frame.AddJoints(puppet);
        Dress(puppet, frame, book, look, costume);
        // Shadows and clips wait until Dress has put the arms and the rest of the parts into the
        // puppet.
        ArmShadows.Add(puppet, frame);
        puppet.Clips(new Motions(book, look.Id, costume == Suit.Number).Large(puppet, frame));
        return puppet.Build();
    }

    /// <summary>Only the head as it is in the suit, for a body that is drawn in another way.</summary>
    public static Rig Head(LookBook book, HeroLook look, float density)
    {
        look = look with { Build = look.Build.Heroic() };
        var (puppet, suit) = (new Puppet(density), book.Suit(look.Id));
        var frame = new Frame(look.Build, book.Pose("stand", look.Id, true).Stance);
        frame.AddJoints(puppet);
        // No body is drawn here; the trunk is made only because the kit takes one.
        AddHead(new SuitKit(puppet, frame, look, suit, new Trunk(puppet, frame)));
        HeadTurn.Apply(puppet, look);
        return puppet.Build();
    }

    /// <summary>The same as it is without the suit.</summary>
    public static Rig Head(HeroLook look, Costume wear, float density)
    {
        var (puppet, frame) = (new Puppet(density), new Frame(look.Build));
        frame.AddJoints(puppet);
        // a pencil would run into the glass that is held before the face
        HeadParts.Add(puppet, HairJewels.Under(wear.Has(Trim.Lens) ? look with { Marks = look.Marks & ~Mark.Pencil } : look, wear), look.Rim);
        // Gear goes between the hair and its jewels, in the same order as in Dressed, so that a
        // head alone is layered like the one on a whole figure.
        new GearParts(puppet, frame, look, wear, new Trunk(puppet, frame)).AddOnHead();
        HairJewels.Add(puppet, look, wear);
        HeadTurn.Apply(puppet, look);
        return puppet.Build();
    }

    /// <param name="hasHead">false for whoever puts on another one than the usual</param>
    public static void Dress(Puppet puppet, Frame frame, LookBook book, HeroLook look, int costume, bool hasHead = true)
    {
        if (costume == Suit.Number) Suited(puppet, frame, look, book.Suit(look.Id).Lifted(), hasHead);
        else Dressed(puppet, frame, look, book.Wear(look.Id, costume), hasHead);
        // The lift runs after the parts are in, with or without a head. The head turn is left out
        // when there is no head of this kind to turn.
        ShoulderLift.Apply(puppet, frame);
        if (hasHead) HeadTurn.Apply(puppet, look);
    }

    static void Dressed(Puppet puppet, Frame frame, HeroLook look, Costume wear, bool hasHead)
    {
        var (trunk, skin, onDuty) = (new Trunk(puppet, frame), Shades.Skin(look.Skin), wear.Extra == Extra.TeamGear);
        new TorsoParts(puppet, frame, look, wear, trunk).Add();
        new LegParts(puppet, frame, look, wear, trunk).Add();
        new JacketParts(puppet, frame, wear, trunk).Add();
        new Hangings(puppet, frame, look, wear).Add();
        new Waistwear(puppet, frame, look, wear, trunk).Add();
        new Belongings(puppet, frame, look, wear).Add();
        var gear = new GearParts(puppet, frame, look, wear, trunk);
        // Team gear and the other extras exclude each other: wear.Extra holds one value, and
        // TeamGear is the one that GearParts handles.
        if (onDuty) gear.Add();
        else new ExtraParts(puppet, frame, wear, trunk).Add();
        var hands = new Hands(look, skin, Shades.Of(wear.Pocket), wear.Sleeve.Kind is SleeveKind.Long or SleeveKind.Wide,
            Carried.Hand(wear));
        // The sleeves are given the team only with team gear or a badge; otherwise they get null.
        var sleeves = new Sleeves(look.Build, skin, wear.Sleeve, wear.Extra is Extra.TeamGear or Extra.Badge ? look.Team : null);
        var arms = new ArmParts(puppet, frame, sleeves, hands);
        arms.Add();
        foreach (var carried in Carried.By(look, wear)) arms.Carry(carried, Carried.HidesHand(wear));
        if (Carried.IsClasped(wear)) arms.Clasp();
        if (wear.Has(Trim.Lens)) new Magnifier(puppet, frame, look).AddEye();
        // What follows sits on the head. The gear object is made earlier because it serves both
        // the body and the head.
        if (!hasHead) return;
        HeadParts.Add(puppet, HairJewels.Under(look, wear), look.Rim);
        gear.AddOnHead();
        HairJewels.Add(puppet, look, wear);
    }

    static void Suited(Puppet puppet, Frame frame, HeroLook look, Suit suit, bool hasHead)
    {
        var kit = new SuitKit(puppet, frame, look, suit, new Trunk(puppet, frame));
        var glove = suit.Gloves is { } leather ? Hands.Glove(leather) : Shades.Skin(look.Skin);
        // hasHead also tells the scale here: a figure without the usual head is treated as the
        // small one. Its hanging sleeves are therefore wide, with 6 instead of 0 as the last
        // value.
        var sleeve = suit.Arm == SuitArm.Hanging ? new Sleeve(hasHead ? SleeveKind.Long : SleeveKind.Wide, suit.Cloth, suit.Colour, hasHead ? 0 : 6)
            : new Sleeve(SleeveKind.Long, suit.Sleeves, suit.Colour, 1, Cloth: suit.Fabric, Yoke: suit.Front == SuitFront.Zip ? suit.Colour : null);
        var sleeves = new SuitSleeves(kit, new Sleeves(look.Build, glove, sleeve, null));
        var arms = new ArmParts(puppet, frame, sleeves, new Hands(look, glove, null, true,
            pads: suit.Weapon == Weapon.Claw ? Shades.Of(suit.Panel) : null));
        arms.Add();
        var weapons = new Weapons(look, suit);
        // it lies on the shoulder, but a small figure holds it beyond its handles, so that it hides no arm
        var cannon = new ShoulderCannon(look, suit);
        var flourish = new Flourish(look, suit);
        // Only the large figure carries the cannon across the shoulder. The small one falls
        // through to the other branch and holds it like the rest of the weapons.
        if (suit.Weapon == Weapon.Cannon && hasHead)
        {
            arms.Give(cannon.Draw, cannon.Breech, across: true);
            arms.Leave(flourish.Salute, ArmParts.Trail, 173);
        }
        else
        {
            // claws leave the arm of a small figure to be seen
            var size = !weapons.IsWorn ? 1.6f : suit.Weapon == Weapon.Claw && !hasHead ? 1.15f : 1.35f;
            // the large fist of a small figure closes round the middle of a shaft
            var deep = hasHead || weapons.IsWorn || weapons.IsAimed ? 0 : 11;
            // A held weapon is drawn at 1.6, a worn one at 1.35, and claws on a small figure at
            // 1.15. The mirroring is reached only by the small figure's cannon, since the large
            // one took the branch above.
            arms.Give(c => c.Move(deep, 0, () => weapons.Draw(c), size, mirror: suit.Weapon == Weapon.Cannon),
                hasHead && weapons.Far is { } far ? c => c.Move(0, 0, () => far(c), size) : null, weapons.IsWorn, weapons.IsAimed, sunk: 10,
                clear: hasHead && suit.Arm == SuitArm.Hanging);
            if (hasHead && weapons.Threaded is { } ring) arms.Thread(c => c.Move(0, 0, () => ring(c), size));
            // A wand's trail goes under the name "calls", that of the other weapons under
            // ArmParts.Trail; only pin and spear ask for it to stay.
            if (hasHead && flourish.Draw is { } trail)
                arms.Leave(c => c.Move(0, 0, () => trail(c), size), suit.Weapon == Weapon.Wand ? "calls" : ArmParts.Trail,
                    stays: suit.Weapon is Weapon.Pin or Weapon.Spear);
            if (hasHead && flourish.Before is { } before) arms.Leave(c => c.Move(0, 0, () => before(c), size), ArmParts.Trail + "Before", 173);
        }
        // The string is added as several drawings, each with its own window of from and to.
        // Neighbouring windows share a constant as their bound, so they meet without a gap: for
        // the large figure -190 to 100, 100 to 122, 122 to 145 and 145 to 190. Within 100 to 122
        // held splits at 0.1 and, below that, reach splits at 0.4, which chooses between Full,
        // Looming and Close. Move a bound by changing its constant, not a single row.
        if (suit.Weapon == Weapon.Bow)
        {
            // with the elbow far back, the string is at the cheek, and a bow that is held towards us is drawn as far
            const float full = 297, far = 240, near = 150, back = 100, raised = 122, up = 145, most = 190, lifted = 62, chin = 88, loose = 101, cheek = 196;
            (float, float) any = (-1, 2), aside = (-1, .1f), close = (.1f, 2), flat = (-1, .4f), looming = (.4f, 2);
            // a small figure takes its arrow only as it lifts its hand, and flings that up as it lets go
            foreach (var (name, nock, from, to, held, reach) in hasHead
                ? new[]
                {
                    ("Slack", near, -most, back, any, any), ("Full", full, back, raised, aside, flat), ("Looming", full, back, raised, aside, looming),
                    ("Close", 192, back, raised, close, any), ("Drawn", far, raised, up, any, any), ("Half", near, up, most, any, any),
                }
                : [("Idle", 0, -most, lifted, any, any), ("Slack", near, lifted, chin, any, any), ("Full", cheek, chin, loose, any, any),
                    ("Loose", 0, loose, most, any, any)])
                arms.Span(name, c => c.Move(0, 0, () => weapons.String(c, nock, reach == looming), 1.6f), from, to, held, reach);
        }
        // Applied while the arms and weapons are in the puppet but the pieces of the suit are not
        // yet.
        Thrust.Apply(puppet, frame);
        // The pieces are added in the order of this list. The sleeves come last although they were
        // made first, because ArmParts needed them to build the arms.
        foreach (var piece in (SuitPiece[])[new SuitBacks(kit), new SuitCloaks(kit), new SuitTrunk(kit), new SuitLegwear(kit), new SuitShoes(kit),
            new SuitKnees(kit), new SuitSkirts(kit), new SuitCoats(kit), new SuitWaists(kit), new SuitCollars(kit),
            new SuitShoulders(kit), sleeves])
            piece.Add();
        // The tied look goes into a copy of the kit, so the body pieces above keep the look they
        // were given.
        if (hasHead) AddHead(kit with { Look = HattedLook.Tied(look, suit) });
    }

    static void AddHead(SuitKit kit)
    {
        // The suit's own glow is passed where a head in a costume gets look.Rim. Hat and hood come
        // after the hair they sit on.
        HeadParts.Add(kit.Puppet, HattedLook.Under(kit.Look, kit.Suit), kit.Suit.Glow);
        new SuitHats(kit).Add();
        new CatHood(kit).Add();
    }
}
