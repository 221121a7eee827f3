/*
 * Adds to the base icon the effects that depend on rank, and the animation that tells of a movie,
 * dearness or an event effect. The rank effects are chosen together in PlayChaostoneRankAnimation,
 * from the attribute and the rank. The SetPlayIconAnimation methods gather what holds for a stone
 * into IconType flags, and PlayIconAnimation turns the sum into one key for the base to pose. The
 * two figures, bonus and combat power, are switched as a pair through ShowFigure.
 */
using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

/// <summary>The icon of a chaostone: its states, and the effects of its rank.</summary>
public sealed partial class ChaostoneIcon01View : ChaostoneIconViewBase
{
    [Field] Animator _iconEffectAnimator1 = null!;
    [Field] Animator _iconEffectAnimator2 = null!;
    [Field] OskorImage _iconEffectImage = null!;
    [Field] Animator _rankEffectAnimator = null!;

    /// <summary>
    /// Powers of two, so that they can be joined: Dearness and Move make 3, Move and EventSpEffect
    /// make 6.
    /// </summary>
    [Flags]
    public enum IconType { None = 0, Dearness = 1, Move = 2, EventSpEffect = 4 }

    /// <summary>
    /// The number is padded to two digits, so 3 gives Chaostone_FrameEmo_03.
    /// </summary>
    public override string ChaostoneFrameSpriteFormat => "Chaostone_FrameEmo_{0:00}";
    public override string ChaostoneRankSpriteFormat => "Chaostone_Rank_{0:00}";

    /// <summary>
    /// The five icon states share one colour set index, so each call replaces the state before it.
    /// </summary>
    public void ClearIcon() => SetIconColorSetController(IconDisplayType.None);
    public void EnableIconSetting() => SetIconColorSetController(IconDisplayType.Setting);
    public void EnableIconRemove() => SetIconColorSetController(IconDisplayType.Remove);
    public void EnableIconFilter() => SetIconColorSetController(IconDisplayType.Filter);
    public void EnableIconSame() => SetIconColorSetController(IconDisplayType.Same);

    public void EnableInheritanceBonus() => ShowFigure(bonus: true, power: false);
    public void EnableTotalCombatPower() => ShowFigure(bonus: false, power: true);

    public void PlayChaostoneRankAnimation(ChaostoneModel stone) => PlayChaostoneRankAnimation(stone.AttributeType, stone.Rank);
    public void PlayChaostoneRankAnimation(ChaostoneRankingModel entry) => PlayChaostoneRankAnimation(entry.AttributeType, entry.Rank);

    public void PlayChaostoneRankAnimation(CAttributeType attribute, CChaostoneRank rank)
    {
        // A rank and its plus share a pose. The comparisons further down rely on the enum rising
        // with the rank, and their threshold differs from this switch: B takes Rank10Under here
        // but has its sparkles On.
        _rankEffectAnimator.Pose(rank switch
        {
            CChaostoneRank.A or CChaostoneRank.APlus => "Rank11_12",
            CChaostoneRank.S or CChaostoneRank.SPlus => "Rank13_14",
            CChaostoneRank.SS or CChaostoneRank.SSPlus => "Rank15_16",
            _ => "Rank10Under",
        });
        SetRankEffectImage(attribute, rank);
        var sparkles = rank >= CChaostoneRank.B ? "On" : "Off";
        _iconEffectAnimator1.Pose(sparkles);
        _iconEffectAnimator2.Pose(sparkles);
    }

    public void SetRankEffectImage(CAttributeType attribute, CChaostoneRank rank)
    {
        // The attribute's number follows a fixed 0, so 3 gives Chaostone_Triangle03. The sprite is
        // changed even when the rank keeps it hidden.
        _iconEffectImage.ChangeSprite($"Chaostone_Triangle0{(int)attribute}");
        _iconEffectImage.Object.SetActive(rank >= CChaostoneRank.A);
    }

    /// <summary>
    /// Matches whole sums, not single flags: 2 and 4 joined are 6 and pose Move_SpEff. A sum
    /// without an arm of its own poses Off.
    /// </summary>
    public void PlayIconAnimation(IconType type) => IconAnimation(type switch
    {
        IconType.Dearness => IconAnimationKey.DearnessBonus,
        IconType.Move => IconAnimationKey.Move,
        IconType.Dearness | IconType.Move => IconAnimationKey.DearnessBonus_Move,
        IconType.EventSpEffect => IconAnimationKey.SpEff,
        IconType.EventSpEffect | IconType.Move => IconAnimationKey.Move_SpEff,
        _ => IconAnimationKey.Off,
    });

    public void SetPlayIconAnimation(ChaostoneModel stone, bool isDearness) =>
        PlayIconAnimation(MovieOf(stone) | (isDearness ? IconType.Dearness : IconType.None));

    /// <param name="getValue">asked only of a stone that has an effect in the event</param>
    public void SetPlayIconAnimationSpEff(ChaostoneModel stone, long eventId, Func<int> getValue)
    {
        var hasEffect = stone.HasEventSpecialEffect(eventId);
        PlayIconAnimation(MovieOf(stone) | (hasEffect ? IconType.EventSpEffect : IconType.None));
        // Without an effect the old number stays in the text, as the pose chosen above is then one
        // without SpEff.
        if (hasEffect) SetSpEff(getValue());
    }

    /// <summary>An effect that adds nothing, since another stone brings it already, is greyed.</summary>
    public void SetPlayIconAnimationWithSpEff(ChaostoneModel stone, int effectValue, long eventId)
    {
        SetPlayIconAnimationSpEff(stone, eventId, () => effectValue);
        // A value of 0 gives the grey colour, 1 or more the usual one.
        SetSpEffOverlap(effectValue < 1);
    }

    public void SetPlayIconAnimationWithSpEff(ChaostoneModel stone, long eventId) =>
        SetPlayIconAnimationSpEff(stone, eventId, () => stone.GetEventPtSpecialEffectValue(eventId));

    static IconType MovieOf(ChaostoneModel stone) => stone.HasChaostoneMovie ? IconType.Move : IconType.None;

    /// <summary>
    /// At most one is asked for by the callers here, and false for both clears the place.
    /// </summary>
    void ShowFigure(bool bonus, bool power)
    {
        ShowInheritanceBonus(bonus);
        ShowTotalCombatPower(power);
    }
}
