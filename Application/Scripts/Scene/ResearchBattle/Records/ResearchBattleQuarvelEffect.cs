/*
 * Finds the server rows for one card and ending and derives from them what the transformation
 * shows, speaks and loads. The constructor reads the card's row first, because its character,
 * costume and animation number are the keys to the eye and colour rows, and it throws if one of
 * the three rows is missing. The other properties are worked out from these rows on each read. SSR
 * cards take their own branch in the eye lookup, the timelines and the voices.
 */
using Pelso.ServerData;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The voices, words, colours and files of one card's transformation towards one of its endings.</summary>
public sealed class ResearchBattleQuarvelEffect
{
    /// <summary>
    /// Stands for a voice or animation number that could not be read. It is passed on like any
    /// other number, without a check here.
    /// </summary>
    const int None = -1;

    readonly DQuarvel _row;
    readonly DQuarvelEyeGlow _eyes;
    readonly DQuarvelColor _colors;
    readonly int _animation;

    public ResearchBattleQuarvelEffect(CResearchEdEpType ending, CardModel card)
    {
        _row = ServerDataManager.GetDQuarvelEdEpType(card.CardId, (long)ending) ?? throw Missing(nameof(DQuarvel));
        (CardRarity, CharaModel) = (card.Rarity, DomainModelManager.GetCharaModel(_row.CharaId)!);
        // With "t_e" taken out, "t_e03" gives 3. Text that is still no number gives -1, which then
        // goes into the eye lookup and the paths.
        _animation = int.TryParse(GetAnimationId(_row.Animation), out var number) ? number : None;
        // Only SSR cards have eye rows by costume; the others look under variation 0.
        _eyes = ServerDataManager.GetDQuarvelEyeGlow(_row.CharaId, IsSsr ? (int)_row.Live2dVariationId : 0, _animation)
            ?? throw Missing(nameof(DQuarvelEyeGlow));
        _colors = ServerDataManager.GetDQuarvelColor(_row.CharaId) ?? throw Missing(nameof(DQuarvelColor));

        InvalidOperationException Missing(string table) => new($"{table} has no row for ending {ending} of card {card.CardId}");
    }

    public CharaModel CharaModel { get; }
    public CCardRarity CardRarity { get; }
    /// <summary>
    /// The colour belongs to the ending's row and can differ from the card's first attribute. The
    /// cast accepts undefined numbers, which fail only when AttributeBackgroundColor is read.
    /// </summary>
    public CAttributeType QuarvelAttribute => (CAttributeType)_row.EmotionColorCode;
    public int SerifVoiceId => GetVoiceId(_row.OpeningLinesVoiceId);
    public int QuarvelVoiceId => GetVoiceId(_row.QuarvelVoiceId);
    public string SerifText => StringManager.GetString(_row.OpeningLinesText);
    public ResearchBattleQuarvelEffectPosition EyePosition => new(_eyes);
    public SKColor CharaColor => ColorOf(_colors.CharaColor);
    public SKColor BorderColor => ColorOf(_colors.BorderColor);
    public List<string> PartsDisplayList => Named(_row.Parts_On_Id1, _row.Parts_On_Id2, _row.Parts_On_Id3);
    public List<string> PartsHiddenList => Named(_row.Parts_Off_Id1, _row.Parts_Off_Id2, _row.Parts_Off_Id3);

    /// <summary>
    /// SSR timelines go by character and animation, the others by rarity and animation.
    /// </summary>
    public string TimelineStartPath => IsSsr ? GetQuarvelEffectStartTimelineSSR(Chara, 1, _animation) : GetQuarvelEffectStartTimeline(CardRarity, _animation);
    /// <summary>
    /// The second argument changes its meaning: the animation number for SSR, the attribute's
    /// number for the rest.
    /// </summary>
    public string TimelineEndPath => GetQuarvelEffectEndTimeline(CardRarity, IsSsr ? _animation : (int)QuarvelAttribute);
    public string Live2DObjectPath => GetCostumeLive2DLoadPath(_row.CharaId, _row.Live2dVariationId);
    public string AnimationForwardPath => ModelFolder + GetQuarvelEffectLive2DAnimationForward(_animation);
    public string AnimationBackwardPath => ModelFolder + GetQuarvelEffectLive2DAnimationBackward(_animation);
    public string EyeTexturePath => GetQuarvelEffectEyeTexturePath(Chara, _eyes.CharaEyeGlow_LR_Img);
    public string ShadowTexturePath => GetQuarvelEffectShadowTexturePath(Chara, (int)_row.Live2dVariationId, _row.ShadowVariationId);
    public string SuitTexturePath => GetQuarvelEffectSuitTexturePath(Chara);
    public string WorldTexturePath => GetQuarvelEffectWorldTexturePath(Chara);
    public string OpenWorldTexturePath => GetQuarvelEffectOpenWorldTexturePath(Chara);
    public string BacklitTexturePath => GetQuarvelEffectBacklitTexturePath(Chara);
    public string NamedTexturePath => GetNamedTexturePath(Chara);
    public string NameTexturePath => GetQuarvelEffectNameTexturePath(Chara);
    public string ChangePath => GetChangeTemplatePath(Chara);
    public string OutcryRigPath => GetSuitLive2DLoadPath(CharaModel.CharaId, CharaModel.DResearchBattleStart.SuitId) + "Rig.asset";
    public string TorixLogoTexturePath => GetQuarvelEffectTorixMarkTexturePath(Chara);
    public string TeamLogoPath => CharaModel.ClassModel.GetLogoClass01Path();
    public string LensFlarePath => GetQuarvelEffectLensFlarePath(QuarvelAttribute);
    public string ParticlePath => GetQuarvelEffectParticlePath(CardRarity, QuarvelAttribute);
    public float DefaultPositionY => GetCharaDefaultPosition(Chara);
    public SKColor AttributeBackgroundColor => GetAttributeBackgroundColor(QuarvelAttribute);

    CChara Chara => CharaModel.Chara;
    bool IsSsr => CardRarity == CCardRarity.SSR;
    /// <summary>
    /// Cuts off the last slash too, "a/b/model" becoming "a/b", so whatever is appended has to
    /// begin with one.
    /// </summary>
    string ModelFolder => Live2DObjectPath[..Live2DObjectPath.LastIndexOf('/')];

    /// <summary>Only the rarest cards speak their opening line.</summary>
    public void PlaySerifVoice()
    {
        if (IsSsr) SoundManager.PlayVoice01Type03((int)Chara, SerifVoiceId, null);
    }

    /// <summary>
    /// Both branches use the same number, but SSR cards take it from a different type of voice.
    /// </summary>
    public void PlayQuarvelVoice()
    {
        if (IsSsr) SoundManager.PlayVoice01Type03((int)Chara, QuarvelVoiceId, null);
        else SoundManager.PlayVoice01Type02((int)Chara, QuarvelVoiceId, null);
    }

    /// <summary>
    /// The arms are tried from the top, so the range near the end only catches what the single
    /// numbers leave: 2 to 6, 8, 10 to 12 and 14. Below 1 or above 17 it throws, so a new character
    /// needs an entry here.
    /// </summary>
    static float GetCharaDefaultPosition(CChara chara) => (int)chara switch
    {
        1 => .2f, 7 => -1.88f, 9 or 17 => 1.47f, 13 => .26f, 15 => .3f, 16 => .92f,
        > 1 and < 17 => -.23f,
        _ => throw new NotImplementedException($"the height of {chara}"),
    };

    static SKColor GetAttributeBackgroundColor(CAttributeType attribute) => ColorOf(attribute switch
    {
        CAttributeType.Red => "#DC1689", CAttributeType.Blue => "#00A6E9", CAttributeType.Yellow => "#FFD201", CAttributeType.Green => "#08D284",
        _ => throw new NotImplementedException($"the colour of {attribute}"),
    });

    /// <summary>
    /// Wants exactly four parts between underscores and reads the last: "a_b_c_012" gives 12. A
    /// null, three or five parts, or a last part that is no number gives -1.
    /// </summary>
    static int GetVoiceId(string? cue) => cue?.Split('_') is [_, _, _, var last] && int.TryParse(last, out var number) ? number : None;

    static string GetAnimationId(string animation) => animation.Replace("t_e", "");

    /// <summary>
    /// A colour that cannot be parsed becomes white and raises no error.
    /// </summary>
    static SKColor ColorOf(string html) => SKColor.TryParse(html, out var color) ? color : SKColors.White;

    /// <summary>
    /// OfType drops the nulls and the filter drops the empty names; the order stays, and with no
    /// names left the list is empty.
    /// </summary>
    static List<string> Named(params string?[] parts) => [.. parts.OfType<string>().Where(static part => part.Length > 0)];
}
