namespace Pelso.ContentBuild.Heroes;

/// <summary>Somebody on a still as forms in space, seen from the side and the height that the scene's row tells.</summary>
abstract class StoryStatue(HeroLook look, Costume wear, Place view) : EverydayStatue(look, wear)
{
    /// <summary>Values of such a row: from how far to the side and from how far above we look, in degrees.</summary>
    public const string Yaw = "Yaw", Above = "Above";

    static readonly Dictionary<string, Func<HeroLook, Costume, Place, StoryStatue>> _poses = new()
    {
        ["phonesHome"] = static (look, wear, view) => new PhoningStatue(look, wear, view),
        ["sitsStill"] = static (look, wear, view) => new SittingStillStatue(look, wear, view),
        ["sitsSmall"] = static (look, wear, view) => new SittingSmallStatue(look, wear, view),
        ["givesBite"] = static (look, wear, view) => new GivingBiteStatue(look, wear, view),
        ["peeksOut"] = static (look, wear, view) => new PeekingStatue(look, wear, view),
        ["strolls"] = static (look, wear, view) => new StrollingStatue(look, wear, view),
        ["showsWay"] = static (look, wear, view) => new ShowingWayStatue(look, wear, view),
        ["bowsDeep"] = static (look, wear, view) => new BowingStatue(look, wear, view),
        ["isAsked"] = static (look, wear, view) => new AskedStatue(look, wear, view),
        ["leadsUp"] = static (look, wear, view) => new LeadingUpStatue(look, wear, view),
        ["follows"] = static (look, wear, view) => new FollowingStatue(look, wear, view),
        ["hugsKnees"] = static (look, wear, view) => new HuggingKneesStatue(look, wear, view),
        ["answers"] = static (look, wear, view) => new AnsweringStatue(look, wear, view),
        ["asksWhy"] = static (look, wear, view) => new AskingWhyStatue(look, wear, view),
        ["makesWay"] = static (look, wear, view) => new MakingWayStatue(look, wear, view),
        ["leansIn"] = static (look, wear, view) => new LeaningInStatue(look, wear, view),
        ["comesOut"] = static (look, wear, view) => new ComingOutStatue(look, wear, view),
        ["ringsBell"] = static (look, wear, view) => new RingingBellStatue(look, wear, view),
        ["salutes"] = static (look, wear, view) => new SalutingStatue(look, wear, view),
        ["plays"] = static (look, wear, view) => new PlayingStatue(look, wear, view),
        ["cheersOn"] = static (look, wear, view) => new CheeringOnStatue(look, wear, view),
        ["roars"] = static (look, wear, view) => new RoaringStatue(look, wear, view),
        ["hearsGladly"] = static (look, wear, view) => new HearingStatue(look, wear, view),
        ["beatsTime"] = static (look, wear, view) => new BeatingTimeStatue(look, wear, view),
        ["stretches"] = static (look, wear, view) => new StretchingStatue(look, wear, view),
        ["hidesYawn"] = static (look, wear, view) => new HidingYawnStatue(look, wear, view),
        ["standsUpright"] = static (look, wear, view) => new UprightStatue(look, wear, view),
        ["declares"] = static (look, wear, view) => new DeclaringStatue(look, wear, view),
        ["sitsCrossed"] = static (look, wear, view) => new CrossLeggedStatue(look, wear, view),
        ["kneels"] = static (look, wear, view) => new KneelingStatue(look, wear, view),
        ["readsAloud"] = static (look, wear, view) => new ReadingAloudStatue(look, wear, view),
        ["foldsArms"] = static (look, wear, view) => new FoldingArmsStatue(look, wear, view),
        ["letsGo"] = static (look, wear, view) => new LettingGoStatue(look, wear, view),
        ["accepts"] = static (look, wear, view) => new AcceptingStatue(look, wear, view),
        ["explains"] = static (look, wear, view) => new ExplainingStatue(look, wear, view),
        ["takesOut"] = static (look, wear, view) => new TakingOutStatue(look, wear, view),
        ["sitsInHall"] = static (look, wear, view) => new TheatregoerStatue(look, wear, view),
        ["getsBite"] = static (look, wear, view) => new GettingBiteStatue(look, wear, view),
    };

    /// <summary>The ground's own right, up and front.</summary>
    protected Place View => view;

    public new static bool IsPose(string word) => _poses.ContainsKey(word);

    public new static StoryStatue? Of(SceneLayer layer, HeroLook look, Costume wear)
    {
        var values = layer.Values.ToDictionary();
        return layer.Manners.Select(word => _poses.GetValueOrDefault(word)).FirstOrDefault(pose => pose != null)
            ?.Invoke(look, wear, Place.World.Turned(0, values.GetValueOrDefault(Above)).Turned(values.GetValueOrDefault(Yaw)));
    }
}
