/*
 * Composes the text files of the transformations, and a template of the fight's place, for each of
 * four colours. Texts yields pairs of path and text, taking timelines from TransformationTimelines
 * and templates from Particles and Background; Products then wraps each pair in a Product. The
 * background template shows the pictures that ArenaMaker paints, so the two must agree on names
 * and colour numbers.
 */
using System.Text;
using Pelso.ContentBuild.Scenery;
using Pelso.Definitions;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.ContentBuild.Finale;

/// <summary>Writes the timelines, particles and flares of every transformation that a card could have, and the templates of the fights' places.</summary>
public sealed class FinaleMaker : IMaker
{
    /// <summary>
    /// Highest hero number that gets a start timeline of its own.
    /// </summary>
    const int Heroes = 17, StoneRooms = SceneryMaker.StoneRooms;

    /// <summary>
    /// The attribute chooses the paths and the number, while the token is written into the texts as
    /// the name of a colour.
    /// </summary>
    static readonly (CAttributeType Attribute, string Token)[] Colours =
        [(CAttributeType.Red, "rose"), (CAttributeType.Blue, "cyan"), (CAttributeType.Yellow, "gold"), (CAttributeType.Green, "mint")];

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Finale"];

    /// <summary>
    /// Each text is composed while this sequence is enumerated, and is itself the product's second
    /// argument; the delegate only encodes it.
    /// </summary>
    public IEnumerable<Product> Products(string root) => Colours.SelectMany(static colour => Texts(colour.Attribute, colour.Token))
        .Select(static file => new Product(file.Path, file.Text, () => Encoding.UTF8.GetBytes(file.Text)));

    /// <summary>The number of a transformation's motion is that of its colour.</summary>
    static IEnumerable<(string Path, string Text)> Texts(CAttributeType attribute, string colour)
    {
        var number = (int)attribute;
        foreach (var rarity in (CCardRarity[])[CCardRarity.R, CCardRarity.SR, CCardRarity.SSR])
        {
            yield return (GetQuarvelEffectParticlePath(rarity, attribute), Particles(rarity, colour));
            // R gets an end and a start, SR only a start, and SSR only an end, as its starts
            // differ by hero and follow below. With three particle files that makes seven files
            // per colour from this loop.
            if (rarity != CCardRarity.SR) yield return (GetQuarvelEffectEndTimeline(rarity, number), new TransformationTimelines(rarity, number).End());
            if (rarity != CCardRarity.SSR) yield return (GetQuarvelEffectStartTimeline(rarity, number), new TransformationTimelines(rarity, number).Start());
        }
        // Numbers from 1 to Heroes are cast straight to CChara, so its heroes must be numbered
        // without gaps from 1.
        for (var hero = 1; hero <= Heroes; hero++)
            yield return (GetQuarvelEffectStartTimelineSSR((CChara)hero, 1, number), new TransformationTimelines(CCardRarity.SSR, number, hero).Start());
        // A table with tabs between its columns: a header, then five rows in rising order of
        // place. The colour's token is put into four of them; the third stays white.
        yield return (GetQuarvelEffectLensFlarePath(attribute),
            $"place\tsize\tcolour\n0\t900\t{colour}+60/80\n0.45\t110\t{colour}/60\n0.8\t60\twhite/55\n1.35\t190\t{colour}+30/40\n1.9\t340\t{colour}/30\n");
        // This path has no extension and starts at BG; Background adds _Arena or _Near to it.
        yield return (GetBtlBg01Path(StoneRooms, number), Background($"BG/BtlBg01/BtlBg01_{StoneRooms:D4}/Img/BtlBg01_{StoneRooms:D4}_{number:D4}", colour));
    }

    /// <summary>
    /// Rates and the largest shard grow with the rarity's number, so renumbering CCardRarity would
    /// change the look. A rarity numbered 2 would give rates of 10 and 18, and shards of up to 36 +
    /// 24 = 60. Only SSR has golden sparks.
    /// </summary>
    static string Particles(CCardRarity rarity, string colour) => $"""
        <template>
          <node>
            <node pos="0,-430">
              <Particles sprite="Movies/Art/Shard" color="{colour}+45" rate="{5 * (int)rarity}" loop="yes" prewarm="yes" duration="3" life="2,3" speed="180,420"
                direction="72,88" size="18,{36 + 12 * (int)rarity}" angle="0,360" spin="-140,140" area="760,10">
                <over set="alpha" keys="0:1 0.8:1 1:0"/>
              </Particles>
            </node>
            <node>
              <Particles sprite="Movies/Art/Spark" color="{(rarity == CCardRarity.SSR ? "gold+40" : "white")}" rate="{9 * (int)rarity}" loop="yes"
                life="0.5,1.1" speed="10,50" size="16,50" spin="-80,80" area="640,350">
                <over set="size" keys="0:0 0.3:1 1:0"/>
              </Particles>
            </node>
          </node>
        </template>
        """;

    /// <summary>Larger than the screen, so that no zoom brings its edge in.</summary>
    static string Background(string pictures, string colour) => $"""
        <template>
          <node><BattleBackground/>
            <node id="scenery" scale="112,112"><SpriteRenderer sprite="{pictures}_Arena" material="BtlBg01_Front"/></node>
            <node id="motes" name="Motes">
              <Particles sprite="Movies/Art/Spark" color="{colour}+60/85" rate="14" loop="yes" prewarm="yes" duration="3" life="2,3.5" speed="14,60"
                direction="60,120" size="10,30" area="660,300">
                <over set="size" keys="0:0 0.3:1 1:0"/>
              </Particles>
            </node>
            <!-- Dust close to us, out of focus. -->
            <node name="Dust">
              <Particles sprite="Movies/Art/Glow" color="{colour}+70/26" rate="3.4" loop="yes" prewarm="yes" duration="6" life="5,8" speed="8,34"
                direction="20,160" size="26,92" area="780,380">
                <over set="alpha" keys="0:0 0.3:1 0.7:1 1:0"/>
              </Particles>
            </node>
            <node id="foreground.0" scale="112,112"><SpriteRenderer sprite="{pictures}_Near" part="0,0.15"/></node>
            <node id="foreground.1" scale="112,112"><SpriteRenderer sprite="{pictures}_Near" part="0.85,1"/></node>
          </node>
        </template>
        """;
}
