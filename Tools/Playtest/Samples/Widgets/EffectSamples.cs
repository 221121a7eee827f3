/*
 * Shows animated effects as toolkit markup, without a scene. ShaderControllersSample lays out six
 * plates, each with a material, its controller and a looping motion that keys one value, then
 * gives them a picture once they exist. AlphaMonitorSample loops a group's alpha from 1 down to 0
 * and back, and ties particles outside the group to it by the id "group".
 */
namespace Pelso.Playtest.Samples;

/// <summary>Each controller's value is keyed by a motion, and reaches its shader.</summary>
sealed class ShaderControllersSample() : ToolkitSample(string.Concat(
    Plate(0, "Flip", "FlipPropertyController", "", "flipValue", "0:1 2:0.2"),
    Plate(1, "Highlight", "HighlightEffPropertyController", "", "posValue", "0:-1 2:1"),
    Plate(2, "Blur", "BlurPropertyController", "alpha='0.9'", "BlurSizeValue", "0:0 2:8"),
    Plate(3, "DotMask", "MaskTransitionProperty", "tiling='8'", "MaskSizeValue", "0:0 2:1"),
    Plate(4, "Polygon", "PolygonProperty", "sides='6' thickness='0.25' tiling='3,3' offset='0.5,0' colorA='pink' colorB='blue'", "SizeValue", "0:0.6 2:0.9"),
    Plate(5, "Ring", "RingPropertyController", "size='0.9' thickness='0.3'", "RadialValue", "0:0.4 2:1")))
{
    public override async Task Open(Walk walk)
    {
        // The plates exist only after the base has created the markup, so the search must follow
        // it. The first plate's token governs the load, and all plates share the one loaded
        // picture.
        await base.Open(walk);
        var plates = Walk.All<ShaderPropertyController>();
        var token = plates[0].Object.Token;
        var picture = await ResourceManager.Load<Sprite>(Specimens.Card(CCardRarity.SSR).GetCard01Path(), token, token);
        plates.ForEach(plate => plate.GetComponent<Image>()!.Sprite = picture);
    }

    /// <summary>
    /// Three to a row: place 4 gives x = 1 * 360 - 360 = 0 and y = 170 - 1 * 340 = -170. The track
    /// is addressed as controller.keyed, so both names must match the component. Keys are
    /// time:value pairs; the last should fall at 2, the length of the loop.
    /// </summary>
    static string Plate(int place, string material, string controller, string values, string keyed, string keys) => $"""
        <node pos="{place % 3 * 360 - 360},{170 - place / 3 * 340}" size="260,288">
          <Image material="{material}"/> <{controller} {values}/>
          <Animator><state name="On" length="2" loop="yes"><track set="{controller}.{keyed}" keys="{keys}"/></state></Animator>
        </node>
        """;
}

/// <summary>Stars that fade with a group in which they do not stand, beside a strip whose ends are soft.</summary>
sealed class AlphaMonitorSample() : ToolkitSample($"""
    <node id="group" pos="0,180" size="700,110"><CanvasGroup/> <Mask softness="140,0"/> <HorizontalLayoutGroup align="MiddleCenter" spacing="10"/> {Plates(5)}
      <Animator><state name="On" length="4" loop="yes"><track set="CanvasGroup.alpha" keys="0:1 1.5:1 2.5:0 3:0 4:1"/></state></Animator>
    </node>
    <node pos="0,-100"><CanvasAlphaMonitorParticle canvasGroup="group"/>
      <node id="particleSystems.0"><Particles sprite="sign-star" color="pink" burst="30" duration="0.3" life="1.5,2" speed="60,220" size="24,48"/></node>
    </node>
    """);
