/*
 * Turns the table of looks into build products, each with an asset path made from base path and
 * name, the look's text, and a step that builds the rig and writes it together with a picture of
 * its atlas.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Scenery.Staging;

/// <summary>The four backgrounds before which a fight is staged.</summary>
static class StagingMaker
{
    static readonly (string Name, Backdrop Look)[] All =
    [
        ("StandBy/Bg_BtlStandBy", new(Tone.Hex("17124A"), Tone.Hex("3B2FA6"), Tone.Hex("8A3CB4"), Tone.HoloCyan, 6, 36, 2, Wheels: .22f)),
        ("BattleStart/Bg_BtlStart", new(Tone.Hex("8A1E5A"), Tone.Hex("F04A5E"), Tone.Hex("FFA62E"), Tone.Hex("FFE9A0"), 2, 18, 3)),
        ("SpecialAttack/Bg_AttackSp", new(Tone.Hex("231F4D"), Tone.Hex("7A2FA8"), Tone.Hex("FF5C93"), Tone.Gold, 3.5f, 116, 8, 3)),
        ("Finish/Bg_AttackSpWait", new(Tone.Hex("0E0A30"), Tone.Hex("38145E"), Tone.Hex("7E1C44"), Tone.Hex("8A48C8"), 6, 36, 1, Wheels: 0)),
    ];

    /// <summary>
    /// Select is lazy: the table is walked anew on each enumeration, which makes new products.
    /// </summary>
    public static IEnumerable<Product> Products() => All.Select(static staging =>
        new Product($"{PelsoPathGetter.GetSpineStagingBackgroundBasePath()}{staging.Name}_SkeletonData.asset", staging.Look.ToString(), () =>
        {
            // Both calls below take this same rig, so the picture shows the very atlas that is
            // written with it.
            var rig = staging.Look.Build();
            return RigFile.Write(rig, Picture.Photo(rig.Atlas));
        })
        {
            ClassName = nameof(Rig),
        });
}
