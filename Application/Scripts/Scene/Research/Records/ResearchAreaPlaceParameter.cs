/*
 * Holds what the screen shows of one training place: expected gains, chance, level, the main
 * character's line and the supporter standing there. Initialize fixes the place and its
 * performance, and must come before SetMainLive2DSerif. The turn's data follows through
 * SetPredicationData, and BondReset clears the bond before SetIsBondExec and SetSupportChar
 * describe the cards anew.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>One place to train at, as it stands this turn.</summary>
public class ResearchAreaPlaceParameter
{
    /// <summary>
    /// Both bounds are exclusive in ProbabilityIndex: 71 gives 0, exactly 70 gives 1, and exactly
    /// 30 gives 2.
    /// </summary>
    const int HighChance = 70, MiddleChance = 30;

    ResearchPlaceChoicePerformance _researchPerformance = null!;

    public CAttributeType AreaAttributeType { get; protected set; }
    public string PlaceName { get; protected set; } = "";
    public CResearchPlace Place { get; protected set; }
    public ResearchAreaPlacePosition Position { get; protected set; }

    /// <summary>A card whose bond is linked to the place stands here.</summary>
    public bool IsBondExec { get; protected set; }
    public bool IsSupportDisplay { get; protected set; }
    public ushort BondCardId { get; protected set; }
    public int ConsumeEnergy { get; protected set; }

    /// <summary>The expected gains: the main one, then the lesser.</summary>
    public List<IAttributeValue> AttributeValues { get; } = [];
    public double Probability { get; protected set; }

    /// <summary>0 for a high chance, 1 for a middling and 2 for a low one.</summary>
    public int ProbabilityIndex => Probability > HighChance ? 0 : Probability > MiddleChance ? 1 : 2;
    public string ChrBalloonName { get; protected set; } = "";
    public string ChrBalloonSerif { get; protected set; } = "";
    public (string? Name, string? Serif) SupportSerif { get; protected set; }
    public ResearchLive2dParameter MainChrLive2DParameter { get; protected set; } = null!;
    public ResearchLive2dParameter? BondChrLive2DParameter { get; protected set; }
    public (string Motion, string Face, string CueName) SupportLive2dAnimationParameter { get; protected set; }
    public int SpotLevel { get; protected set; }
    public BondLevel BondLevel { get; protected set; }
    public Sprite? IconSprite { get; set; }
    public Sprite? Painting { get; set; }
    public bool IsSelected { get; set; }

    public void Initialize(ResearchModel run, ResearchAreaPlacePosition position, ResearchLive2dParameter mainLive2D, CharaModel hero) =>
        Initialize(run.GetResearchPlaceModel(position).PlaceModel, run.AreaModel.Area, position, mainLive2D, hero);

    public void Initialize(PlaceModel place, CResearchArea area, ResearchAreaPlacePosition position, ResearchLive2dParameter mainLive2D, CharaModel hero)
    {
        (AreaAttributeType, PlaceName, Place, Position) = (place.AttributeType, place.Name, place.Place, position);
        (MainChrLive2DParameter, ChrBalloonName) = (mainLive2D, hero.CharaName);
        // Kept in a field because SetMainLive2DSerif needs its motion, face and cue later; only
        // the text is resolved now, with its break tags turned into line breaks.
        _researchPerformance = hero.GetResearchPlaceChoicePerformance(false, (long)area, place.ResearchPlaceId);
        ChrBalloonSerif = StringManager.GetString(_researchPerformance.TextId).Replace("<br>", "\n");
    }

    public void SetPredicationData(PlaceModel.ResearchResultPredication prediction, double probability, int level)
    {
        (ConsumeEnergy, Probability, SpotLevel) = (prediction.ConsumeEnergy, probability, level);
        // The list is reused, so without clearing it a second prediction would be appended to the
        // first.
        AttributeValues.Clear();
        AttributeValues.AddRange(prediction.MainAttributeReward, prediction.SubAttributeReward);
    }

    /// <returns>whether it has risen</returns>
    public bool SetPlaceLevel(int level)
    {
        // The old level has to be read before it is overwritten. From 2 to 3 returns true; 3 to 3
        // or 3 to 2 returns false, though the new level is stored either way. SetPredicationData
        // writes the same level and so moves the basis of this comparison.
        var before = SpotLevel;
        SpotLevel = level;
        return before < level;
    }

    public virtual void SetMainLive2DSerif()
    {
        // Writes into the character's shared parameter, so the place that calls this last
        // determines what is shown. SetPlaceMotion changes nothing unless that parameter belongs
        // to the main character.
        MainChrLive2DParameter.SetPlaceMotion(_researchPerformance.Motion, _researchPerformance.Face);
        (MainChrLive2DParameter.Text, MainChrLive2DParameter.CueName) = (ChrBalloonSerif, _researchPerformance.CueName);
    }

    /// <summary>
    /// Needed before the cards are placed again, because SetIsBondExec only ever raises the level
    /// and would otherwise carry the old one over.
    /// </summary>
    public void BondReset() =>
        (IsBondExec, BondCardId, SupportSerif, BondChrLive2DParameter, IsSupportDisplay, BondLevel) = (false, 0, default, null, false, BondLevel.None);

    /// <summary>
    /// Called once per card, it gathers over the place: linked cards of Level1 and then Level2
    /// leave Level2 and the second card's id. A card that isn't linked changes nothing.
    /// </summary>
    public void SetIsBondExec(ushort cardId, bool isLinked, BondLevel level)
    {
        if (isLinked) (IsBondExec, BondCardId, BondLevel) = (true, cardId, level > BondLevel ? level : BondLevel);
    }

    /// <summary>
    /// Shows a supporter whether or not its bond is linked, since IsBondExec is left alone. A later
    /// call replaces the earlier supporter.
    /// </summary>
    public virtual void SetSupportChar((string Name, string Serif) serif, ResearchLive2dParameter live2D,
        (int Chara, string CueName, string Motion, string Face) pose)
    {
        (IsSupportDisplay, SupportSerif, BondChrLive2DParameter) = (true, serif, live2D);
        SupportLive2dAnimationParameter = (pose.Motion, pose.Face, pose.CueName);
    }
}
