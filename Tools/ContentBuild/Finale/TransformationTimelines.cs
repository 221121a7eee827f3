using Pelso.Definitions;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The pattern of both halves of a transformation. The stage's template binds the tracks by their numbers, so their order counts: the hero has
/// tracks 1 and 4 of the first half and 15 and 16 of the second. The game hears one signal in the first and three in the second.
/// </summary>
/// <param name="motion">from 1 to 4; each has its own entrance</param>
sealed class TransformationTimelines(CCardRarity rarity, int motion, int hero = 0)
{
    const string Stand = "-270,-300";

    /// <summary>Outlasts the timeline, whose last picture is held.</summary>
    const int Ever = 99;

    bool IsGrand => rarity == CCardRarity.SSR;
    int Turn => (motion + hero) % 2 == 0 ? 1 : -1;

    string Entrance => motion switch { 1 => "-270,-760", 2 => "-1000,-300", 3 => "-270,120", _ => "560,-300" };

    /// <summary>The mark rings in the dark, bursts into the feeling's colour, and the hero answers. The rarest are seen close up first.</summary>
    public string Start()
    {
        var (words, length) = IsGrand ? (2.5, 4.6) : (1.7, 3.6);
        var arrival = IsGrand
            ? $"""
              <track set="pos" keys="0:{60 * Turn},-1060 1.1:{-40 * Turn},-1020 1.5:{Stand}" ease="in-out-cubic"/>
              <track set="scale" keys="0:3 1.1:2.85 1.5:1.25" ease="in-out-cubic"/> <track set="angle" keys="0:{4 * Turn} 1.5:0"/>
              """
            : $"""<track set="pos" keys="0:{Entrance} 0.5:{Stand}" ease="out-cubic"/> <track set="scale" keys="0:1.45 0.6:1.25" ease="out-cubic"/>""";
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

    /// <summary>The light is drawn into the hero, the eyes open in the dark, and what the hero will be stands up as a shadow.</summary>
    public string End()
    {
        var hold = IsGrand ? 2.2 : 1.6;
        var close = 2.2 + hold - .4;
        return $"""
            <timeline length="{close + .5:0.##}">
              {Move("hero", 0, 1.2, $"""
                  <track set="pos" keys="0:{Stand} 0.45:0,-330 0.8:0,-350 1.2:0,-1500" ease="in-out-cubic"/>
                  <track set="scale" keys="0:1.25 0.45:1.3 0.8:1.35 1.2:4" ease="in-out-cubic"/>
                  """)}
              {Move("quote", 0, .3, """<track set="CanvasGroup.alpha" keys="0:1 0.2:0"/> <track set="shift" keys="0:0 0.2:300,0"/>""")}
              {Move("wave1", .05, .6, Wave(5, .2))}
              {Move("wave2", .4, .6, Wave(5, .2))}
              {Show("eyeEffect", 1.2, 1)}
              {Move("eyes", 1.2, 1, """<track set="scale.x" keys="0:4.2 1:4.7"/> <track set="scale.y" keys="0:0.1 0.15:0.1 0.4:4.5 1:4.7" ease="out-back"/>""")}
              {Move("eyeEffect", 1.2, 1, """
                  <track on="imageEyeGlowL" set="Image.color.alpha" keys="0:0 0.3:0 0.45:1 1:0.7"/>
                  <track on="imageEyeGlowR" set="Image.color.alpha" keys="0:0 0.3:0 0.45:1 1:0.7"/>
                  <track on="glint" set="scale.x" keys="0:0 0.35:0 0.55:1" ease="out-cubic"/>
                  """)}
              {Show("risen", 2.2, Ever)}
              {Move("risen", 2.2, hold, $"""
                  <track set="scale" keys="0:1.7 0.35:1 {hold}:1.08" ease="out-cubic"/> <track set="angle" keys="0:{6 * Turn} 0.35:0" ease="out-cubic"/>
                  """)}
              {Show("lensFlare", 2.2, hold)}
              {Move("lensFlare", 2.2, hold, Flare($"{560 * Turn},320", $"{-420 * Turn},200"))}
              {Move("flash", 0, 3, Flashes("0:0.7 0.25:0 1.05:0 1.19:1 1.2:0 2.1:0 2.2:1 2.55:0"))}
              {Move("imageEndScreen", close, .5, """<track set="scale.y" keys="0:0 0.35:1" ease="wipe"/> <track set="angle" keys="0:10 0.35:0"/>""")}
              <signal><mark at="0.05" call="SE02"/> <mark at="1.3" call="SE03"/> <mark at="2.2" call="SE04"/></signal>
              <animation name="hero"><clip name="motion" start="0" length="1.2"/></animation>
              <activation name="hero"><clip start="0" length="1.2"/></activation>
            </timeline>
            """;
    }

    static string Move(string node, double start, double length, string tracks) =>
        $"""<animation name="{node}"><clip name="{node}" start="{start:0.##}" length="{length}">{tracks}</clip></animation>""";

    static string Show(string node, double start, double length) => $"""<activation name="{node}"><clip start="{start}" length="{length}"/></activation>""";

    static string Wave(double from, double to) =>
        $"""<track set="scale" keys="0:{from} 0.6:{to}" ease="out-quad"/> <track set="Image.color.alpha" keys="0:0 0.1:1 0.6:0"/>""";

    static string Flashes(string keys) => $"""<track set="Image.color.alpha" keys="{keys}"/>""";

    static string Flare(string from, string to) =>
        $"""<track set="pos" keys="0:{from} 1.6:{to}" ease="out-quad"/> <track set="CanvasGroup.alpha" keys="0:1 1:0.8 1.6:0"/>""";
}
