/*
 * Shows the game's header in each of its layouts by telling HeaderManager of a scene change, with
 * a Wish in place of a real scene. The sealed samples differ only in the HeaderType they pass.
 */
namespace Pelso.Playtest.Samples;

/// <summary>A layout of the header, as a scene with a title and two hints shows it.</summary>
abstract class HeaderSample(HeaderType type) : PartSample
{
    /// <summary>
    /// The scene type is the same for all layouts, so what differs between them comes from the wish
    /// alone.
    /// </summary>
    protected override Task Lay() => HeaderManager.OnChangeScene(SceneType.TorixTop, new Wish(type), Token);

    public override Task Pose(Walk walk) => walk.Wait(1.5);

    /// <summary>
    /// A nested class cannot read the constructor parameter of the outer instance, so the type is
    /// handed on.
    /// </summary>
    sealed class Wish(HeaderType type) : SceneFacilitatorBase(new("Wish"))
    {
        public override HeaderType HeaderType => type;
        public override string CurrentHeaderTitle => "ヒーロー";
        public override List<string> CurrentHeaderTicker { get; } = ["カードを育てたり、デッキを組んだりできます。", "長押しで、くわしく見られます。"];
    }
}

sealed class HeaderHomeSample() : HeaderSample(HeaderType.Home);
sealed class HeaderASample() : HeaderSample(HeaderType.TypeA);
sealed class HeaderBSample() : HeaderSample(HeaderType.TypeB);
sealed class HeaderCSample() : HeaderSample(HeaderType.TypeC);
sealed class HeaderDSample() : HeaderSample(HeaderType.TypeD);
sealed class HeaderESample() : HeaderSample(HeaderType.TypeE);
sealed class HeaderFSample() : HeaderSample(HeaderType.TypeF);
sealed class HeaderGSample() : HeaderSample(HeaderType.TypeG);
sealed class HeaderHSample() : HeaderSample(HeaderType.TypeH);
