using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Small figures as the game loads them, with all their motions.</summary>
static class SmallRigs
{
    /// <summary>A hero in the game's units, which fills half the screen.</summary>
    public const float Height = 7.5f;

    /// <summary>The atlas is as fine as that on a large screen.</summary>
    const float Scale = Height / 1400, Density = .54f;

    const float FinestCell = 28;

    /// <summary>Before the last blow a weapon is held out at the viewer, and its edges would be those of a much smaller picture.</summary>
    const float Weapons = 1.5f;

    /// <summary>How much larger hands are than the arms, so that one sees what they do.</summary>
    const float Hands = .42f;

    /// <summary>The same for the fist that holds a weapon, which grows with it, so that one sees what each hero fights with.</summary>
    const float Fist = .6f;

    /// <summary>How much nearer to its tip they hold an anchor, which is longer than they are tall.</summary>
    const float AnchorGrasp = 150;

    /// <summary>Marks the name of a motion with a weapon.</summary>
    const string Armed = ".armed";

    static readonly Kept<(LookBook Book, int Hero, int Costume), Rig> _rigs = new(static who => Build(who.Book, who.Hero, who.Costume));

    public static Rig Of(LookBook book, int hero, int costume) => _rigs.Get((book, hero, costume));

    /// <summary>For products that show the same one.</summary>
    public static string Batch(int hero, int costume) => $"small figure of {hero} in costume {costume}";

    static Rig Build(LookBook book, int hero, int costume)
    {
        var look = book.Hero(hero);
        // the lamp of the transformation warms it
        if (costume == Suit.Number) look = look with { Skin = look.Skin.Times(Tone.Hex("FFF3E8")) };
        string[] unseen = [.. Unseen(book)];
        var puppet = new Puppet(Density, (part, _) => !unseen.Any(name => part.StartsWith(name, StringComparison.Ordinal))) { Fineness = Weapons };
        var frame = SmallFigure.FrameOf(look);
        using (var head = new SmallHead(book, look, costume)) new SmallFigure(puppet, frame, head).Add(book, look, costume);
        var suit = costume == Suit.Number ? book.Suit(hero) : null;
        var style = suit?.Weapon switch
        {
            null or Weapon.Gauntlet or Weapon.Claw or Weapon.Pin or Weapon.Spear => FightStyle.Thrust,
            Weapon.Bow => FightStyle.Draw,
            Weapon.Cannon or Weapon.Wand or Weapon.Baton or Weapon.Lantern => FightStyle.Shoot,
            _ => FightStyle.Swing,
        };
        var (wide, high) = style switch { FightStyle.Swing => (980, 420), FightStyle.Thrust => (880, 470), _ => (740, 300) };
        Footing.AddTrail(puppet, style, suit?.Colour ?? look.Accent, suit?.Glow ?? Tone.White, new(suit == null ? 500 : wide, high), SmallFigure.Unit);
        var clips = Chosen([.. new Motions(book, hero).Small(puppet, style, frame)], suit != null);
        puppet.Clips(clips.Select(clip => WithLargeHands(puppet, clip, suit != null)).Select(clip => suit?.Weapon != Weapon.Anchor ? clip
            : clip with { Tracks = [.. clip.Tracks.Where(track => track.Parameter != puppet.ParameterOf("Grasp")), Always(puppet, "Grasp", AnchorGrasp)] }));
        puppet.Coarsen(FinestCell);
        var rig = puppet.Build() with { Origin = new(0, frame.Sole), Scale = Scale };
        return suit == null ? rig : Updraft.Over(rig with { Atlas = Printed(rig.Atlas) });
    }

    /// <summary>Soles and hands that small figures never show would take a tenth of the atlas.</summary>
    static IEnumerable<string> Unseen(LookBook book)
    {
        var poses = book.Poses.Where(static pose => pose.Name.StartsWith("s-", StringComparison.Ordinal));
        var shown = poses.SelectMany(static pose => new[] { (HandShape)pose.Values["HandL"], (HandShape)pose.Values["HandR"] }).ToHashSet();
        return Enum.GetValues<HandShape>().Where(shape => !shown.Contains(shape)).Select(static shape => $"hand{shape}").Append("kicked");
    }

    /// <summary>In the strong colours in which one has just seen the hero take up the weapon.</summary>
    static SKImage Printed(SKImage atlas) => Picture.Draw(atlas.Width, atlas.Height, c =>
    {
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        c.DrawImage(atlas, 0, 0, SKSamplingOptions.Default, print);
    });

    /// <summary>A pose may bring a hand nearer still.</summary>
    static RigClip WithLargeHands(Puppet puppet, RigClip clip, bool isArmed)
    {
        RigTrack[] near = [Always(puppet, "NearL", Hands), Always(puppet, "NearR", isArmed ? Fist : Hands)];
        return clip with { Tracks = [.. clip.Tracks.Where(track => near.All(hand => hand.Parameter != track.Parameter)), .. near.Select(Nearer)] };

        RigTrack Nearer(RigTrack usual) => clip.Tracks.FirstOrDefault(track => track.Parameter == usual.Parameter) is { } own
            ? own with { Keys = [.. own.Keys.Select(key => key with { Value = key.Value + usual.Keys[0].Value })] } : usual;
    }

    static RigTrack Always(Puppet puppet, string parameter, float value) =>
        new(puppet.ParameterOf(parameter), -1, default, [new RigKey(0, value, RigEase.Linear)]);

    /// <summary>Who has a weapon makes some motions with it, in place of the plain ones.</summary>
    static IEnumerable<RigClip> Chosen(RigClip[] clips, bool isArmed)
    {
        var withWeapon = clips.Where(static clip => clip.Name.Contains(Armed)).ToDictionary(static clip => clip.Name.Replace(Armed, ""));
        return clips.Where(static clip => !clip.Name.Contains(Armed))
            .Select(clip => isArmed && withWeapon.TryGetValue(clip.Name, out var other) ? other with { Name = clip.Name } : clip);
    }
}
