using Pelso.Definitions;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The pattern of both halves of a transformation. The stage's template binds the tracks by their numbers, so their order counts: the hero has
/// tracks 1 and 4 of the first half and 15 and 16 of the second. The game hears one signal in the first and three in the second.
/// </summary>
/// <param name="motion">from 1 to 4; each has its own entrance</param>
sealed class TransformationTimelines(CCardRarity rarity, int motion, int hero = 0)
{
    const string Stand = "-160,-525";
    const double Size = 1.9;

    /// <summary>Outlasts the timeline, whose last picture is held.</summary>
    const int Ever = 99;

    bool IsGrand => rarity == CCardRarity.SSR;
    int Turn => (motion + hero) % 2 == 0 ? 1 : -1;

    string Entrance => motion switch { 1 => "-160,-1150", 2 => "-1150,-525", 3 => "-160,80", _ => "760,-525" };

    /// <summary>The mark rings in the dark, bursts into the feeling's colour, and the hero answers. The rarest are seen close up first.</summary>
    public string Start()
    {
        var (words, length) = IsGrand ? (2.5, 4.6) : (1.7, 3.6);
        var arrival = IsGrand
            ? $"""
              <track set="pos" keys="0:{60 * Turn},-1060 1.1:{-40 * Turn},-1020 1.5:{Stand}" ease="in-out-cubic"/>
              <track set="scale" keys="0:3 1.1:2.85 1.5:{Size}" ease="in-out-cubic"/> <track set="angle" keys="0:{4 * Turn} 1.5:-3"/>
              """
            : $"""<track set="pos" keys="0:{Entrance} 0.5:{Stand}" ease="out-cubic"/> <track set="scale" keys="0:2.3 0.6:{Size}" ease="out-cubic"/> <track set="angle" keys="0:{8 * Turn} 0.5:-3" ease="out-cubic"/>""";
        return $"""
            <timeline length="{length}">
              <animation name="hero"><clip name="motion" start="{words - .3:0.##}" length="2"/></animation>
              {Move("hero", 1.2, 2, arrival)}
              {Move("mark", 0, 1.5, $"""
                  <track set="scale" keys="0:0 0.35:0.9 0.95:0.8 1.25:5" ease="in-out-back"/>
                  <track set="angle" keys="0:{200 * Turn} 0.5:0 1.25:{-30 * Turn}" ease="out-cubic"/>
                  <track set="CanvasGroup.alpha" keys="0:1 1.1:1 1.25:0"/>
                  """)}
              <activation name="hero"><clip start="1.2" length="{Ever}"/></activation>
              {Move("wave1", .2, .8, Wave(.6, 5))}
              {Move("wave2", .5, .8, Wave(.6, 5))}
              {Show("dawn", 0, 1.2)}
              {Show("field", 1.2, Ever)}
              {Show("linkParticle", 1.2, Ever)}
              {Move("flash", 0, 2, Flashes("0:0 1.05:0 1.2:1 1.6:0"))}
              {Move("quote", 0, length, $"""
                  <track set="CanvasGroup.alpha" keys="0:0 {words}:0 {words + .15:0.##}:1"/>
                  <track set="shift" keys="0:500,0 {words}:500,0 {words + .3:0.##}:0" ease="out-cubic"/>
                  """)}
              {Move("textureMaskSetting", words + .2, 1, """<track set="ResearchBattleQuarvelEffectTextureMaskSetting.progress" keys="0:0 0.9:1"/>""")}
              <signal><mark at="0.05" call="SE01"/></signal>
              {(rarity == CCardRarity.R ? "" : Show("lensFlare", 1.2, 1.6) + Move("lensFlare", 1.2, 1.6, Flare("-620,330", "520,260")))}
            </timeline>
            """;
    }

    /// <summary>
    /// The light is drawn into the hero, the eyes open in the dark, a shadow stands against the light, and it is the hero in the suit.
    /// The largest parts appear one by one, since a first picture of all at once would take too long.
    /// </summary>
    public string End()
    {
        const double dark = 1.2, shadow = 2.2, whole = 1.3, shown = 3.4, dusk = .12;
        var suit = shadow + (IsGrand ? 1.05 : .85);
        return $"""
            <timeline length="{suit + shown + dusk:0.##}">
              {Move("hero", 0, dark, $"""
                  <track set="pos" keys="0:{Stand} 0.45:0,-490 1.2:0,-530" ease="in-out-cubic"/>
                  <track set="scale" keys="0:{Size} 0.45:1.85 1.2:2.05" ease="in-out-cubic"/> <track set="angle" keys="0:-3 0.45:0"/>
                  """)}
              {Move("quote", 0, .3, """<track set="CanvasGroup.alpha" keys="0:1 0.2:0"/> <track set="shift" keys="0:0 0.2:300,0"/>""")}
              {Move("wave1", .05, .6, Wave(5, .2))}
              {Move("wave2", .4, .6, Wave(5, .2))}
              {Show("eyeEffect", dark, shadow - dark)}
              {Move("eyes", dark, 1, """<track set="scale.y" keys="0:0.3 0.12:1:out-cubic 1:1.12"/> <track set="scale.x" keys="0:1 0.14:1 1:1.12"/>""")}
              {Move("eyeEffect", dark, 1, $"""
                  <track on="lids" set="active" keys="0:no 0.03:yes"/>
                  <track on="imageEyeL" set="shift.x" keys="0:-340 0.1:0" ease="out-cubic"/>
                  <track on="imageEyeR" set="shift.x" keys="0:340 0.1:0" ease="out-cubic"/>
                  <track on="lids" set="shift.y" keys="0:{Lids(0)} 0.36:{Lids(1)} 0.42:{Lids(2)} 0.54:{Lids(3)}" ease="step"/>
                  <track on="imageEyeGlowL" set="Image.color.alpha" keys="0:0 0.36:0 0.42:0.3 0.6:0"/>
                  <track on="imageEyeGlowR" set="Image.color.alpha" keys="0:0 0.36:0 0.42:0.3 0.6:0"/>
                  <track on="speed" set="shift.x" keys="0:{500 * Turn} 1:{-500 * Turn}"/>
                  """)}
              {Show("risen", shadow, suit - shadow)}
              {Move("risen", shadow, suit - shadow, $"""
                  <track on="imageShadow" set="scale.y" keys="0:1.9 0.3:1:out-cubic {suit - shadow:0.##}:1.05"/>
                  <track on="imageShadow" set="scale.x" keys="0:1.9 0.3:1:out-cubic {suit - shadow:0.##}:1.05"/>
                  <track on="imageShadow" set="active" keys="0:no 0.03:yes"/>
                  <track on="imageShadow" set="angle" keys="0:{6 * Turn} 0.35:0" ease="out-cubic"/>
                  <track on="backlight" set="scale" keys="0:0.4 0.5:1 1:1.1"/>
                  """)}
              {Show("lensFlare", shadow, 1.6)}
              {Move("lensFlare", shadow, 1.6, """<track set="CanvasGroup.alpha" keys="0:0"/>""")}
              {Move("flash", 0, suit + whole + .4, Flashes(
                  $"0:0.4 0.2:0 1.1:0 1.19:1 1.2:0 2.13:0 2.2:0.9 2.3:0 {suit + whole - .03:0.##}:0 {suit + whole:0.##}:0.7 {suit + whole + .07:0.##}:0"))}
              {Move("imageEndScreen", suit + whole + .4, .5, """<track set="scale.y" keys="0:0 0.2:1" ease="out-cubic"/>""")}
              <signal><mark at="0.05" call="SE02"/> <mark at="1.3" call="SE03"/> <mark at="2.2" call="SE04"/></signal>
              <animation name="hero"><clip name="motion" start="0" length="1.2"/></animation>
              <activation name="hero"><clip start="0" length="1.2"/></activation>
              {Show("revealed", suit, Ever)}
              {Move("revealed", suit, shown + dusk, $"""
                  {CloseUps(whole)}
                  <track on="risenHero" set="active" keys="0:no {whole:0.##}:yes"/> <track on="rising" set="active" keys="0:no {whole + .4:0.##}:yes"/>
                  <track on="halo" set="active" keys="0:no {whole:0.##}:yes"/>
                  <track on="charaName" set="active" keys="0:no {whole + .36:0.##}:yes"/>
                  <track on="risenHero" set="scale" keys="0:1.25 {whole + .16:0.##}:1.2 {whole + .5:0.##}:1:out-cubic {shown + dusk:0.##}:1.07"/>
                  <track on="risenHero" set="pos" keys="0:0,-660 {whole + .16:0.##}:0,-640 {whole + .5:0.##}:-20,-350:out-cubic {shown + dusk:0.##}:-20,-370"/>
                  <track on="scene" set="scale" keys="0:1.3 {whole + .16:0.##}:1.3 {whole + .5:0.##}:1.01:out-cubic {shown + dusk:0.##}:1.08"/>
                  <track on="ring1" set="scale" keys="0:0 {whole + .34:0.##}:0.3 {whole + .95:0.##}:5:out-cubic"/>
                  <track on="ring1" set="Image.color.alpha" keys="0:0 {whole + .33:0.##}:0 {whole + .34:0.##}:1 {whole + .95:0.##}:0"/>
                  <track on="charaName" set="shift.x" keys="0:1500 {whole + .45:0.##}:1500 {whole + .7:0.##}:20:out-cubic {shown + dusk:0.##}:-20"/>
                  <track on="dusk" set="Image.color.alpha" keys="0:0 {shown}:0 {shown + dusk - .03:0.##}:1"/>
                  """)}
            </timeline>
            """;
    }

    /// <summary>What has come is seen close by, from the boots to the face, each from the other side and under a line of light.</summary>
    string CloseUps(double whole) => string.Concat(Enumerable.Range(0, 3).Select(i =>
    {
        var (at, from) = (.02 + i * .3, (i % 2 == 0 ? 1500 : -1500) * Turn);
        return $"""
            <track on="closeup{i}" set="active" keys="0:no {at:0.##}:yes {whole:0.##}:no"/>
            <track on="closeup{i}" set="shift.x" keys="0:{from} {at:0.##}:{from} {at + .16:0.##}:{from * .02:0.##}:out-cubic {whole:0.##}:{from * -.03:0.##}"/>
            <track on="piece{i}" set="scale" keys="0:1.2 {at:0.##}:1.2 {at + .2:0.##}:1:out-cubic {whole:0.##}:1.05"/>
            <track on="gleam{i}" set="shift.x" keys="0:-1000 {at + .1:0.##}:-1000 {at + .42:0.##}:1000"/>
            <track on="rush{i}" set="shift.x" keys="0:{from * .3:0.##} {whole:0.##}:{from * -.3:0.##}"/>

            """;
    }));

    /// <summary>How far the four pictures of the eyes move for one of them to be seen.</summary>
    static double Lids(int picture) => 479 * (picture - 1.5);

    static string Move(string node, double start, double length, string tracks) =>
        $"""<animation name="{node}"><clip name="{node}" start="{start:0.##}" length="{length}">{tracks}</clip></animation>""";

    static string Show(string node, double start, double length) => $"""<activation name="{node}"><clip start="{start}" length="{length}"/></activation>""";

    static string Wave(double from, double to) =>
        $"""<track set="scale" keys="0:{from} 0.6:{to}" ease="out-quad"/> <track set="Image.color.alpha" keys="0:0 0.1:1 0.6:0"/>""";

    static string Flashes(string keys) => $"""<track set="Image.color.alpha" keys="{keys}"/>""";

    static string Flare(string from, string to) =>
        $"""<track set="pos" keys="0:{from} 1.6:{to}" ease="out-quad"/> <track set="CanvasGroup.alpha" keys="0:1 1:0.8 1.6:0"/>""";
}
