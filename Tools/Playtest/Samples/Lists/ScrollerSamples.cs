/*
 * Playtest samples that try out the scrolling layouts and the guide overlay on plain plates,
 * without a game screen. Each passes markup to ToolkitSample, with the catcher and the numbered
 * plates filled in by interpolation. In the scrollers, the clear Image draws nothing but takes the
 * pointer, so that drags between the plates count as well.
 */
namespace Pelso.Playtest.Samples;

sealed class FreeAxisScrollerSample() : ToolkitSample($"""
    <node at="fill"><Image color="clear"/> <FreeAxisScrollRect angle="150" axisLayout="content" centers="yes" startElement="5" movement="Unrestricted"/>
      <node id="catcher" size="160,124">{Catcher}</node>
      <node id="content"><FreeAxisLayoutGroup spacing="70"/> <ContentSizeFitter horizontal="PreferredSize" vertical="PreferredSize"/> {Plates(12)}</node>
    </node>
    """);

/// <summary>
/// The catcher stands at -280, one radius of 280 to the left of the ring's middle, so the two
/// numbers must change together.
/// </summary>
sealed class RingScrollerSample() : ToolkitSample($"""
    <node at="fill"><Image color="clear"/> <RingScroller centers="yes" startElement="0" movement="Unrestricted"/>
      <node id="catcher" pos="-280,0" size="160,124">{Catcher}</node>
      <node id="content"><RingLayoutGroup radius="280"/> {Plates(10)}</node>
    </node>
    """);

/// <summary>
/// The content is moved to -160 and the catcher stands at -160 + 300 = 140, one radius to its
/// right. Thirty plates at 30 degrees sweep 29 × 30 = 870 degrees, more than two turns, so they do
/// not fit on one circle.
/// </summary>
sealed class SpiralScrollerSample() : ToolkitSample($"""
    <node at="fill"><Image color="clear"/> <SpiralScroller centers="yes" startElement="6"/>
      <node id="catcher" pos="140,0" size="160,124">{Catcher}</node>
      <node id="content" pos="-160,0"><SpiralLayoutGroup radius="300" intervalAngleAsDeg="30"/> {Plates(30)}</node>
    </node>
    """);

/// <summary>
/// The guide comes after the row and so is drawn over it. Its rectangle is placed by its own
/// numbers, not by the plates, so moving the row means moving rectCenter too.
/// </summary>
sealed class GuideSignSample() : ToolkitSample($"""
    <node size="700,96" pos="0,100"><HorizontalLayoutGroup align="MiddleCenter" spacing="60"/> {Plates(3)}</node>
    <node><RectGuide color="ink/68" rectCenter="667,475" rectSize="150,116" gradationRadius="24"/></node>
    """);
