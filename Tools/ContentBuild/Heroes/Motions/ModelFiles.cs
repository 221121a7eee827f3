using Pelso.Definitions;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The texts by which screens show and move the large models.</summary>
static class ModelFiles
{
    public static string Template(string rig, string clip, string entrance = "") => $"""
        <template>
          <node>
            <Figure rig="{rig}" clip="{clip}" entrance="{entrance}"/>
          </node>
        </template>

        """;

    /// <param name="lift">how much higher than its feet say, as its knees are bent</param>
    public static string Suited(string rig, float lift) => $"""
        <template>
          <node>
            <node pos="0,{lift:0}"><Figure rig="{rig}" clip="idle"/></node>
          </node>
        </template>

        """;

    /// <summary>A living stone that takes the place of a card's picture.</summary>
    public static string CutIn(int hero, int variation) => $"""
        <template>
          <node size="840,840">
            <OskorRawImage color="white" raycastTarget="no"/> <ChaosStoneLive2dController/> <ChaosStone08Live2dData charaId="{hero}" variationId="{variation}"/>
          </node>
        </template>

        """;

    /// <summary>Both halves of every transformation as motions that a timeline can play on a model, by their paths below its folder.</summary>
    public static IEnumerable<(string File, string Text)> Transformations(LookBook book)
    {
        foreach (var motion in book.Moments.Where(m => m.IsTransformation).GroupBy(m => m.Motion))
        {
            var (id, length) = (motion.Max(m => m.Id), motion.Max(m => m.Time));
            yield return (PelsoPathGetter.GetQuarvelEffectLive2DAnimationForward(id), Leading(motion.Key + Motions.Forward, length));
            yield return (PelsoPathGetter.GetQuarvelEffectLive2DAnimationBackward(id), Leading(motion.Key + Motions.Backward, length));
        }

        static string Leading(string clip, float length) =>
            $"""<clip name="{clip}" length="{length}"><track set="Figure.clip.{clip}" keys="0:0 {length}:{length}"/></clip>""";
    }

    /// <summary>
    /// What holds for all characters: who winks with which face, which parameters stories may fade, and who stands higher on a screen than others.
    /// </summary>
    public static IEnumerable<(string File, string Text)> SharedTables(LookBook book)
    {
        var winks = book.Faces.Where(f => f.Values["EyeShapeL"] != f.Values["EyeShapeR"]).Select(f => f.Id);
        var models = book.Heroes.SelectMany(h => book.CostumesOf(h.Id).Select(c => $"Live2D_{h.Id:D4}_{c:D4}_01"));
        yield return ("Live2DFaceAsset", Lines("chara\twinks", book.Heroes.Select(h => $"{h.Id}\t{string.Join(' ', winks)}")));
        yield return ("Live2DPartsData", Lines("model\tparameter\tvalue", models.Select(m => $"{m}\tParamMask\t0")));
        // In stories he stands upright, and his hair would end at the edge of his picture.
        yield return ("Live2DHeightAsset", Lines("scene\tchara\theight", [$"{SceneType.StoryAdv}\t{(int)CChara.Chara01}\t-200"]));
    }

    static string Lines(string head, IEnumerable<string> rows) => string.Join('\n', [head, .. rows, ""]);

    /// <summary>Which clips belong together, by the numbers and names that tables and stories use.</summary>
    public static string ClipTable(LookBook book) => Lines("kind\tid\tname\tbegin\tend",
    [
        .. book.Moments.Where(m => m.Id > 0).Select(m => m switch
        {
            { Rig: RigKind.Chaos } => $"chaos\t{m.Id}\t{m.Motion}\t{m.Motion}\t",
            { IsTransformation: true } => $"quarvin\t{m.Id}\t{m.Motion}\t{m.Motion}{Motions.Forward}\t{m.Motion}{Motions.Backward}",
            _ => $"body\t{m.Id}\t{m.Motion}\t{m.Motion}\t{m.Motion}{Motions.Back}",
        }),
        .. book.Moments.Where(m => m is { Id: > 0, Rig: RigKind.Large, IsTransformation: false })
            .Select(m => $"talk\t{m.Id}\t{m.Motion}\t{m.Motion}{Motions.Talking}\t{m.Motion}{Motions.Talking}{Motions.Back}"),
        .. book.Faces.Select(f => $"face\t{f.Id}\t{f.Name}\t{Motions.Face}{f.Name}\t"),
        $"chaos\t1\t{Motions.NoChaos}\t{Motions.NoChaos}\t",
    ]);
}
