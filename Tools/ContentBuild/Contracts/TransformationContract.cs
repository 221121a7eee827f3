/*
 * Works out, for each DQuarvel row, the paths that its transformation loads, and reports those
 * absent from the made files. PathsOf joins the row with its card and its eye glow and hands the
 * values to PelsoPathGetter. Breaches then only compares the results with the set, one message for
 * each missing path.
 */
using Api.App.Classes.PartsResponse;
using Pelso.ContentBuild.Worlds;
using Pelso.Definitions;
using Pelso.ServerData;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.ContentBuild.Contracts;

/// <summary>The files that the game will look for when a card transforms. It finds them by rule, so nothing else notices one that is missing.</summary>
public static class TransformationContract
{
    /// <summary>
    /// The set is filled at the call, but the rows are examined only while the caller enumerates
    /// the result, and a failed lookup in PathsOf surfaces there too.
    /// </summary>
    public static IEnumerable<string> Breaches(World world, IEnumerable<string> made)
    {
        // A path that differs from a made one only in upper and lower case counts as present.
        var files = made.ToHashSet(StringComparer.OrdinalIgnoreCase);
        return from row in world.Directions.Of<DQuarvel>()
               from path in PathsOf(world, row)
               where !files.Contains(path)
               select $"ending {row.EdEpType} of card {row.CardId} transforms with {path}, which nothing makes";
    }

    static string[] PathsOf(World world, DQuarvel row)
    {
        // Single throws if no card or more than one has this id, so such a row ends the check
        // instead of giving a message.
        var rarity = (CCardRarity)world.Masters.Of<MCard>().Single(card => card.CardId == row.CardId).CardRarity;
        var (hero, colour, isSsr) = ((CChara)row.CharaId, (CAttributeType)row.EmotionColorCode, rarity == CCardRarity.SSR);
        // "t_e12" becomes motion 12. Whatever is left after the prefix must be an integer, or
        // Parse throws.
        var (motion, model) = (int.Parse(row.Animation.Replace("t_e", "")), GetCostumeLive2DLoadPath(row.CharaId, row.Live2dVariationId));
        // Eye glows of SSR cards are looked up by costume variation, those of other rarities under
        // costume 0. The first match wins, and having none throws.
        var eyes = world.Directions.Of<DQuarvelEyeGlow>()
            .First(each => (each.CharaId, each.CostumeId, each.Animation) == (row.CharaId, isSsr ? row.Live2dVariationId : 0, row.Animation));
        // The last slash is dropped too: "a/b/c" leaves "a/b", to which the animation paths are
        // joined directly.
        var folder = model[..model.LastIndexOf('/')];
        // An SSR card picks both timelines by motion, the first also by hero. For other rarities
        // the motion picks only the start, and the colour picks the end.
        return
        [
            isSsr ? GetQuarvelEffectStartTimelineSSR(hero, 1, motion) : GetQuarvelEffectStartTimeline(rarity, motion),
            GetQuarvelEffectEndTimeline(rarity, isSsr ? motion : (int)colour),
            model + ".prefab", folder + GetQuarvelEffectLive2DAnimationForward(motion), folder + GetQuarvelEffectLive2DAnimationBackward(motion),
            GetQuarvelEffectEyeTexturePath(hero, eyes.CharaEyeGlow_LR_Img), GetQuarvelEffectTorixMarkTexturePath(hero),
            GetQuarvelEffectShadowTexturePath(hero, (int)row.Live2dVariationId, row.ShadowVariationId),
            GetQuarvelEffectSuitTexturePath(hero), GetQuarvelEffectWorldTexturePath(hero), GetChangeTemplatePath(hero),
            GetQuarvelEffectOpenWorldTexturePath(hero), GetQuarvelEffectGlanceTexturePath(hero), GetQuarvelEffectNameTexturePath(hero),
            GetPrideTexturePath(hero), GetQuarvelEffectBacklitTexturePath(hero), GetNamedTexturePath(hero),
            GetQuarvelEffectLensFlarePath(colour), GetQuarvelEffectParticlePath(rarity, colour),
        ];
    }
}
