/*
 * Turns a word of a scene into a posed, dressed figure. Of takes the first word of a row that has
 * an entry in the table and calls its constructor, or returns null if none has. A subclass
 * supplies hips, chest and a few settings; Build reads them, has DressedBody make the trunk and
 * its clothes, and only then lets Pose add limbs and props. Look and costume are those that the
 * subclass passes up, so a costume it changes there also counts for Sleeves.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hero in everyday clothes as forms in space, for cards that are seen from anywhere. A scene names its pose.</summary>
abstract class EverydayStatue(HeroLook look, Costume wear) : Statue
{
    /// <summary>
    /// Each entry only makes a statue when it is called, so looking up a word builds nothing. Two
    /// words may share a class, as "answers" and "keepsDown" do with a different flag. A word
    /// entered twice would not fail: the later entry would silently replace the earlier one.
    /// </summary>
    static readonly Dictionary<string, Func<HeroLook, Costume, EverydayStatue>> _poses = new()
    {
        ["primps"] = static (look, wear) => new PrimpingStatue(look, wear),
        ["hushes"] = static (look, wear) => new HushStatue(look, wear),
        ["mends"] = static (look, wear) => new MendingStatue(look, wear),
        ["warms"] = static (look, wear) => new WarmingStatue(look, wear),
        ["diagnoses"] = static (look, wear) => new DiagnosingStatue(look, wear),
        ["flees"] = static (look, wear) => new FleeingStatue(look, wear),
        ["dashes"] = static (look, wear) => new DashingStatue(look, wear),
        ["climbs"] = static (look, wear) => new ClimbingStatue(look, wear),
        ["wonders"] = static (look, wear) => new ProneStatue(look, wear),
        ["answers"] = static (look, wear) => new AnsweringStatue(look, wear, false),
        ["keepsDown"] = static (look, wear) => new AnsweringStatue(look, wear, true),
        ["turnsBack"] = static (look, wear) => new TurningStatue(look, wear),
        ["offers"] = static (look, wear) => new OfferingStatue(look, wear),
        ["scatters"] = static (look, wear) => new ScatteringStatue(look, wear),
        ["ties"] = static (look, wear) => new TyingStatue(look, wear),
        ["serves"] = static (look, wear) => new ServingStatue(look, wear),
        ["rides"] = static (look, wear) => new StrapStatue(look, wear),
        ["writes"] = static (look, wear) => new WritingStatue(look, wear),
        ["inspects"] = static (look, wear) => new InspectingStatue(look, wear),
        ["treasures"] = static (look, wear) => new TreasuringStatue(look, wear),
        ["lounges"] = static (look, wear) => new LoungingStatue(look, wear),
        ["straddles"] = static (look, wear) => new StraddlingStatue(look, wear),
        ["discovers"] = static (look, wear) => new DiscoveringStatue(look, wear),
        ["dozes"] = static (look, wear) => new DozingStatue(look, wear),
        ["shelves"] = static (look, wear) => new ShelvingStatue(look, wear),
        ["guards"] = static (look, wear) => new GuardingStatue(look, wear),
        ["shelters"] = static (look, wear) => new ShelteredStatue(look, wear),
        ["lends"] = static (look, wear) => new LendingStatue(look, wear),
        ["knocks"] = static (look, wear) => new KnockingStatue(look, wear),
        ["dreams"] = static (look, wear) => new SunsetStatue(look, wear),
        ["weeps"] = static (look, wear) => new MovieStatue(look, wear),
        ["looksAway"] = static (look, wear) => new InnocentStatue(look, wear),
        ["halts"] = static (look, wear) => new HaltingStatue(look, wear),
        ["listens"] = static (look, wear) => new ListeningStatue(look, wear),
        ["isNotified"] = static (look, wear) => new NotifiedStatue(look, wear),
        ["bringsFlowers"] = static (look, wear) => new AnonymousStatue(look, wear),
        ["countsBirds"] = static (look, wear) => new BirdwatchingStatue(look, wear),
        ["shares"] = static (look, wear) => new SharingStatue(look, wear),
        ["treats"] = static (look, wear) => new TreatingStatue(look, wear),
        ["foretells"] = static (look, wear) => new ForetellingStatue(look, wear),
        ["points"] = static (look, wear) => new PointingStatue(look, wear),
        ["waits"] = static (look, wear) => new WaitingStatue(look, wear),
        ["pets"] = static (look, wear) => new PettingStatue(look, wear),
        ["unmasks"] = static (look, wear) => new UnmaskedStatue(look, wear),
        ["peeps"] = static (look, wear) => new PeepingStatue(look, wear),
        ["carries"] = static (look, wear) => new CarryingStatue(look, wear),
        ["votes"] = static (look, wear) => new VotingStatue(look, wear),
        ["befriends"] = static (look, wear) => new BefriendingStatue(look, wear),
        ["leans"] = static (look, wear) => new LeaningStatue(look, wear),
        ["wins"] = static (look, wear) => new WinningStatue(look, wear),
        ["isCarried"] = static (look, wear) => new CarriedStatue(look, wear),
    };

    /// <summary>
    /// Upper and lower case count, so "keepsdown" is no pose. Of reads the same table, so a row
    /// with at least one word that passes here gets a statue.
    /// </summary>
    public static bool IsPose(string word) => _poses.ContainsKey(word);

    /// <summary>The one that a row of a scene names, if any.</summary>
    public static EverydayStatue? Of(SceneLayer layer, HeroLook look, Costume wear) =>
        layer.Words.Select(word => _poses.GetValueOrDefault(word)).FirstOrDefault(pose => pose != null)?.Invoke(look, wear);

    /// <summary>Those that it wears, which a scene may have rolled up.</summary>
    public SleeveKind Sleeves => wear.Sleeve.Kind;

    /// <summary>
    /// The root of the figure: the chest, and in most poses the ankles, are placed from it.
    /// Subclasses set it once with an initializer, so it must not depend on other members of the
    /// instance.
    /// </summary>
    protected abstract Place Hips { get; }
    /// <summary>
    /// Takes its turn from the view but its origin from Hips, so that the trunk stays joined when
    /// the hips move. As it reads Hips, it has to be worked out on each call; an initializer could
    /// not refer to another property of the same object.
    /// </summary>
    protected abstract Place Chest { get; }

    /// <summary>Blows cloth about.</summary>
    protected virtual Vector3 Wind => default;

    /// <summary>Whether a skirt lies on the lap.</summary>
    protected virtual bool IsSeated => false;

    /// <summary>How large hands are that come at us.</summary>
    protected virtual float Hands => 1;

    /// <summary>How far the left and the right shoulder are raised, in centimetres; an arm that goes up takes its own along.</summary>
    protected virtual Vector2 Shrug => default;

    /// <summary>
    /// The first step follows the lean of the chest, the second goes along the axes of the world,
    /// so a bent trunk carries the head along without tipping this last part. With an unturned
    /// chest the eyes are 34.9 above its origin and 9 before it. Subclasses that add to the base
    /// value nudge the head; those that replace it give up this upright part or choose their own.
    /// </summary>
    public override Vector3 Eyes => Chest.At(0, 26.5f, 1) + new Vector3(0, 8.4f, 8);
    /// <summary>
    /// A height of 1 gives .96 and one of .5 gives .58, so differences between heroes are a little
    /// smaller than their heights say.
    /// </summary>
    public override float Tall => .2f + .76f * look.Build.Height;

    /// <summary>
    /// Sealed, because the order matters: the arguments are worked out first, so the new body has
    /// already put trunk, top, jacket and extras on the clay when Pose starts. A skirt is among
    /// them only if IsSeated is false; otherwise it waits for Lap.
    /// </summary>
    public sealed override void Build(Sculpture clay) => Pose(clay, new(clay, look, wear, Hips, Chest, IsSeated, Wind, Hands, Shrug));

    /// <summary>
    /// Arms and legs come from the calls made here. A seated pose that may wear a skirt calls Leg
    /// for both sides and then Lap, which looks up both knees. Switches set on the clay, such as
    /// IsLight, are put back before the end, as they would otherwise hold for what is added next.
    /// </summary>
    protected abstract void Pose(Sculpture clay, DressedBody body);
}
