using Pelso.ContentBuild.Movies;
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

    /// <summary>So long before the landing its largest pictures are shown where nobody sees them.</summary>
    const double Ahead = .4;

    /// <summary>How long the hero stands on the ground as a shadow, and how long in the light, with the name.</summary>
    const double Stood = .46, Named = 1.1;

    /// <summary>How long of the time with the name the hero is seen from head to foot, before the weapon comes at us.</summary>
    const double Seen = .6;

    bool IsGrand => rarity == CCardRarity.SSR;
    int Turn => (motion + hero) % 2 == 0 ? 1 : -1;

    /// <summary>How eyes and shadow are shown, from 0 to 3.</summary>
    int Staging => (motion + (IsGrand ? 1 : 0)) % 4;

    /// <summary>Of the strip in which the eyes open, in degrees.</summary>
    int Slant => Staging switch { 1 => 3, 2 => -6, 3 => 5, _ => 8 };

    string Entrance => motion switch { 1 => "-160,-1150", 2 => "-1150,-525", 3 => "-700,-640", _ => "760,-525" };

    /// <summary>The mark rings in the dark, bursts into the feeling's colour, and the hero answers. The rarest are seen close up first.</summary>
    public string Start()
    {
        var (words, length) = IsGrand ? (2.5, 4.6) : (1.7, 3.6);
        var arrival = IsGrand
            ? $"""
              <track set="pos" keys="0:{60 * Turn},-1060 1.1:{-40 * Turn},-1020 1.5:{Stand}" ease="in-out-cubic"/>
              <track set="scale" keys="0:3 1.1:2.85 1.5:{Size}" ease="in-out-cubic"/> <track set="angle" keys="0:{4 * Turn} 1.5:-3"/>
              """
            : $"""
              <track set="pos" keys="0:{Entrance} 0.5:{Stand}" ease="out-cubic"/> <track set="scale" keys="0:2.3 0.6:{Size}" ease="out-cubic"/>
              <track set="angle" keys="0:{8 * Turn} 0.5:-3" ease="out-cubic"/>
              """;
        return $"""
            <timeline length="{length}">
              <animation name="hero"><clip name="motion" start="1.2" length="{words + .5:0.##}" speed="{2 / (words + .5):0.###}"/></animation>
              {Move("hero", 1.2, 2, arrival)}
              {Move("mark", 0, 1.5, $"""
                  <track set="scale" keys="0:0 0.35:1.4 0.95:1.25 1.25:6" ease="in-out-back"/>
                  <track set="angle" keys="0:{200 * Turn} 0.5:0 1.25:{-30 * Turn}" ease="out-cubic"/>
                  <track set="CanvasGroup.alpha" keys="0:1 1.1:1 1.25:0"/>
                  """)}
              <activation name="hero"><clip start="1.2" length="{Ever}"/></activation>
              {Move("wave1", .2, .8, Wave(.6, 5))}
              {Move("wave2", .5, .8, Wave(.6, 5))}
              {Show("dawn", 0, 1.2)}
              {Show("field", 1.2, Ever)}
              {Show("linkParticle", 1.2, Ever)}
              {Move("flash", 0, 2, Flashes("0:0 1.08:0 1.2:0.9 1.45:0"))}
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
    /// The light is drawn into the hero, the eyes open in the dark, and the suit comes in the hero's own way; then the hero lands as a shadow, is lit
    /// at one stroke, and the name is called. The largest parts appear one by one, since a first picture of all at once would take too long.
    /// </summary>
    public string End()
    {
        const double dark = .85, light = 1.75, shown = Ahead + Stood + Named, landing = light + ChangeShots.Length - Ahead,
            lit = landing + Ahead + Stood, near = lit + Seen;
        return $"""
            <timeline length="{landing + shown:0.##}">
              {Move("hero", 0, dark, $"""
                  <track set="pos" keys="0:{Stand} 0.36:0,-760:in-out-cubic {dark}:0,-960:in-quad"/>
                  <track set="scale" keys="0:{Size} 0.36:2.6:in-out-cubic {dark}:3.2:in-quad"/> <track set="angle" keys="0:-3 0.36:{5 * Turn} {dark}:0"/>
                  <track on="breath" set="ResearchBattleQuarvelEffectGlance.lids" keys="0:1 0.14:0"/>
                  """)}
              {Move("quote", 0, .3, """
                  <track on="waiting" set="active" keys="0:no"/>
                  <track set="CanvasGroup.alpha" keys="0:1 0.2:0"/> <track set="shift" keys="0:0 0.2:300,0"/>
                  """)}
              {Move("wave1", .05, .6, Wave(5, .2))}
              {Move("wave2", .3, .5, Wave(5, .2))}
              {Show("eyeEffect", dark, light - dark)}
              {Move("eyes", dark, 1, $"""
                  <track set="scale.y" keys="0:0.3 0.12:1:out-cubic 1:1.12"/> <track set="scale.x" keys="0:1 0.14:1 1:1.12"/>
                  <track set="angle" keys="0:{4 * Slant} 0.14:{Slant}:out-cubic"/>
                  """)}
              {Move("eyeEffect", dark, 1, $"""
                  <track on="lids" set="active" keys="0:no 0.03:yes"/> <track on="speed" set="active" keys="0:no 0.07:yes"/>
                  <track on="lidLight" set="active" keys="0:no 0.1:yes"/>
                  <track on="lids" set="shift.y" keys="0:{Lids(0)} 0.28:{Lids(1)} 0.34:{Lids(2)} 0.46:{Lids(3)}" ease="step"/>
                  <track on="imageEyeColor" set="Image.color.alpha" keys="0:0 0.28:0 0.36:1"/>
                  <track on="imageEyeGlowL" set="Image.color.alpha" keys="0:0 0.28:0 0.34:0.3 0.52:0"/>
                  <track on="imageEyeGlowR" set="Image.color.alpha" keys="0:0 0.28:0 0.34:0.3 0.52:0"/>
                  <track on="lidLight" set="shift.x" keys="0:-950 0.3:950"/>
                  <track on="speed" set="shift.x" keys="0:{500 * Turn} 1:{-500 * Turn}"/>
                  """)}
              {Show("risen", light, ChangeShots.Length)}
              {Move("risen", light, .2, """<track set="scale" keys="0:1.12 0.2:1:out-cubic"/>""")}
              {Show("lensFlare", light, 1.6)}
              {Move("lensFlare", light, 1.6, """<track set="CanvasGroup.alpha" keys="0:0"/>""")}
              {Move("flash", 0, landing + Ahead + Stood + Named + .1, Flashes(
                  $"0:0 {dark - .1}:0 {dark - .01}:0.4 {dark}:0 {light - .06:0.##}:0 {light}:0.2 {light + .08:0.##}:0 "
                  + $"{lit - .03:0.##}:0 {lit:0.##}:0.4 {lit + .07:0.##}:0 "
                  + $"{near - .03:0.##}:0 {near:0.##}:0.12 {near + .05:0.##}:0"))}
              {Move("imageEndScreen", landing + Ahead + Stood + .3, .5,
                  """<track set="active" keys="0:yes"/> <track set="scale.y" keys="0:0 0.2:1" ease="out-cubic"/>""")}
              <signal><mark at="0.05" call="SE02"/> <mark at="{dark + .1}" call="SE03"/> <mark at="{light}" call="SE04"/></signal>
              <animation name="hero"><clip name="motion" start="0" length="{dark}" speed="0.3"/></animation>
              <activation name="hero"><clip start="0" length="{dark}"/></activation>
              {Show("revealed", landing, Ever)}
              {Move("revealed", landing, shown, $"""
                  {Landing()} {Glory()}
                  """)}
              {Show("night", 0, dark)}
              {Move("night", 0, dark, $"""
                  <track on="nightfall" set="Image.color.alpha" keys="0:0 0.2:0.3 {dark}:0.42"/>
                  <track on="heartRays" set="scale" keys="0:0 0.24:0.1 {Beats("0.5", "1.1", "0.8")}"/>
                  <track on="heartRays" set="angle" keys="0:0 {dark}:{24 * Turn}"/>
                  <track on="heartLight" set="scale" keys="0:0 0.24:0.2 {Beats("0.8", "1.3", "1")}"/>
                  """)}
              {Move("mark", 0, dark, $"""
                  <track set="CanvasGroup.alpha" keys="0:1 {dark}:0:step"/> <track on="markLight" set="active" keys="0:yes"/>
                  <track set="pos" keys="0:406,176 0.26:0,-236:in-out-cubic"/> <track set="angle" keys="0:0"/>
                  <track on="markShade" set="active" keys="0:no 0.22:yes"/>
                  <track set="scale" keys="0:0.7 0.26:0.34:in-out-cubic {Beats("0.34", "0.46", "0.36")}"/>
                  """)}
            </timeline>
            """;
    }

    /// <summary>
    /// Dark before the light, the hero comes: down from the air, out of a run, from far away, or so near that one first sees the face. Later the hero stands
    /// there in the light, and comes nearer.
    /// </summary>
    string Landing()
    {
        var (shift, scale, angle) = Staging switch
        {
            1 => ($"{At(.03)}:0,56:step {At(.07)}:0:in-quad {At(Stood)}:0",
                $"{At(0)}:0.96,1.03:step {At(.07)}:0.98,1:in-quad {At(.11)}:1,0.9 {At(.19)}:0.95:out-back {At(Stood)}:0.98", $"{At(0)}:0"),
            2 => ($"{At(.03)}:-900,0:step {At(.15)}:40,0:out-quad {At(.26)}:0:in-out-sine {At(Stood)}:10,0",
                $"{At(0)}:1.06,0.92:step {At(.15)}:0.94,1 {At(Stood)}:0.98", $"{At(.03)}:-16:step {At(.15)}:10:out-quad {At(.27)}:4:out-back {At(Stood)}:3"),
            3 => ($"{At(.03)}:0,70:step {At(.14)}:0:out-cubic {At(Stood)}:0", $"{At(0)}:0.5:step {At(.14)}:0.94:out-cubic {At(Stood)}:1", $"{At(0)}:0"),
            _ => ($"{At(.03)}:-30,-560:step {At(Stood)}:10,-620", $"{At(0)}:2:step {At(.14)}:1.84:out-cubic {At(Stood)}:1.9",
                $"{At(.03)}:-7:step {At(Stood)}:-3"),
        };
        return $"""
            {string.Concat(Enumerable.Range(0, 3).Select(i => $"""<track on="rising.{i}" set="active" keys="0:no {At(.12 + .06 * i)}:yes"/> """))}
            <track on="ground" set="active" keys="0:no {At(0)}:yes {At(Stood + Seen)}:no"/>
            <track on="ground" set="shift.y" keys="0:0 {At(.12)}:0 {At(.14)}:-22 {At(.18)}:12 {At(.22)}:-6 {At(.27)}:0"/>
            <track on="imageBacklit" set="active" keys="0:no {At(-.36)}:yes {At(Stood + Seen)}:no"/>
            {string.Concat(((string[])["imageBacklit", "beneath"]).Select(node => $"""
                <track on="{node}" set="shift" keys="0:0,2000 {shift} {At(Stood + .03)}:150,-30:step {At(Stood + Seen)}:130,-30"/>
                <track on="{node}" set="scale" keys="0:1 {scale} {At(Stood + .03)}:1.07:step {At(Stood + .17)}:1.02:out-cubic {At(Stood + Seen)}:1.05"/>
                """))}
            <track on="imageBacklit" set="angle" keys="0:0 {angle} {At(Stood + .03)}:0:step"/>
            <track on="dust" set="scale" keys="0:0 {At(.09)}:0 {At(.16)}:1.1,1 {At(.34)}:1.5,0.5 {At(Stood)}:0"/>
            {Ring("ring1", At(.1), "0.2,0.05", At(Stood), "6.4,1.5")} {Ring("ring2", At(.14), "0.2,0.05", At(Stood), "4.4,1")}
            """;

        string At(double time) => $"{Ahead + time:0.##}";
    }

    /// <summary>The light is there at one stroke, and the name comes; place, wind and figure go on moving, each at its own pace.</summary>
    string Glory()
    {
        return $"""
            <track on="pool" set="active" keys="0:no {At(-Stood)}:yes"/>
            <track on="pool" set="Image.color.alpha" keys="0:0.8 {At(0)}:0.8 {At(.2)}:0.52"/>
            <track on="halo" set="active" keys="0:no {At(-Stood)}:yes"/> <track on="glory" set="active" keys="0:no {At(.03 - Stood)}:yes"/>
            <track on="glory" set="Image.color.alpha" keys="0:0.75 {At(0)}:0.75 {At(.2)}:0.24"/>
            <track on="wind" set="active" keys="0:no {At(.1)}:yes"/>
            <track on="scene" set="active" keys="0:no {At(-Stood)}:yes"/>
            <track on="scene" set="scale" keys="0:1.05 {At(0)}:1.08 {At(.2)}:1.2:out-cubic {At(Named)}:1.12"/>
            <track on="imageOpenWorld" set="Image.color" keys="0:#A68CE0 {At(0)}:#A68CE0 {At(.16)}:#BCB0DC {At(Seen - .01)}:#BCB0DC {At(Seen)}:white"/>
            <track on="halo" set="CanvasGroup.alpha" keys="0:0.7 {At(0)}:0.7 {At(.2)}:0.2"/>
            <track on="scene" set="shift" keys="0:0 {At(0)}:0 {At(Named)}:{-70 * Turn},-30"/>
            <track on="spikes" set="active" keys="0:no {At(.04)}:yes {At(.2)}:no"/>
            <track on="spikes" set="scale" keys="0:0.3 {At(.04)}:0.3 {At(.18)}:1.1:out-cubic"/>
            <track on="spikes" set="Image.color.alpha" keys="0:0.5 {At(.06)}:0.5 {At(.2)}:0"/>
            <track on="imageBacklit" set="Image.material._Position" keys="0:0 {At(0)}:1:step"/>
            <track on="poster" set="active" keys="0:no {At(Seen)}:yes"/>
            <track on="imageNamed" set="scale" keys="0:1.36 {At(Seen)}:1.36 {At(Seen + .14)}:1.01:out-cubic {At(Named)}:1.06"/>
            <track on="imageNamed" set="angle" keys="0:-5 {At(Seen)}:-5 {At(Seen + .14)}:0:out-cubic"/>
            <track on="imageName" set="active" keys="0:no {At(0)}:yes"/>
            <track on="imageName" set="scale" keys="0:0.9 {At(0)}:0.9 {At(.08)}:1.02:out-quad {At(.14)}:1 {At(Named)}:1.02"/>
            <track on="imageName" set="shift.x" keys="0:-90 {At(0)}:-90 {At(.08)}:0:out-quad"/>
            <track on="crest" set="active" keys="0:no {At(Seen)}:yes"/>
            <track on="imageTeam" set="angle" keys="0:-40 {At(Seen)}:-40 {At(Seen + .12)}:0:in-quad"/>
            <track on="imageTeam" set="shift" keys="0:90,-20 {At(Seen)}:90,-20 {At(Seen + .12)}:0:in-quad"/>
            <track on="imageTeam" set="scale" keys="0:1.5 {At(Seen)}:1.5 {At(Seen + .12)}:0.92:in-quad {At(Seen + .2)}:1 {At(Named)}:1.04"/>
            {Ring("crestRing", At(Seen + .12), "0.3", At(Named), "0.9")}
            """;

        string At(double time) => $"{Ahead + Stood + time:0.##}";
    }

    /// <summary>The stone has reached the heart, and both beat twice.</summary>
    static string Beats(string calm, string beat, string after) =>
        $"0.3:{calm} 0.36:{beat}:out-quad 0.5:{after}:in-out-sine 0.56:{beat}:out-quad 0.72:{after}:in-out-sine 0.85:{beat}:in-quad";

    /// <summary>How far the four pictures of the eyes move for one of them to be seen.</summary>
    static double Lids(int picture) => 479 * (picture - 1.5);

    static string Move(string node, double start, double length, string tracks) =>
        $"""<animation name="{node}"><clip name="{node}" start="{start:0.##}" length="{length}">{tracks}</clip></animation>""";

    static string Show(string node, double start, double length) => $"""<activation name="{node}"><clip start="{start}" length="{length}"/></activation>""";

    static string Wave(double from, double to) =>
        $"""<track set="scale" keys="0:{from} 0.6:{to}" ease="out-quad"/> <track set="Image.color.alpha" keys="0:0 0.1:1 0.6:0"/>""";

    /// <summary>A ring that widens from the moment of a blow, and fades.</summary>
    static string Ring(string node, string struck, string narrow, string end, string wide) => $"""
        <track on="{node}" set="scale" keys="0:0 {struck}:{narrow}:step {end}:{wide}:out-cubic"/>
        <track on="{node}" set="Image.color.alpha" keys="0:0 {struck}:1:step {end}:0"/>
        """;

    static string Flashes(string keys) => $"""<track set="Image.color.alpha" keys="{keys}"/>""";

    static string Flare(string from, string to) =>
        $"""<track set="pos" keys="0:{from} 1.6:{to}" ease="out-quad"/> <track set="CanvasGroup.alpha" keys="0:1 1:0.8 1.6:0"/>""";
}
