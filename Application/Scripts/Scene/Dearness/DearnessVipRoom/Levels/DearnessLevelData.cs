/*
 * Gauge of a hero's level, fed by a HeroLevel; the guide shows 100 of 200 points.
 */
namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class DearnessLevelData() : LevelGauge(tutorialGain: 100, tutorialInterval: 200)
{
    public void DearnessLevelSetUp(CharaModel charaModel) => SetUp(new HeroLevel(charaModel));
}
