/*
 * Gauge of a team's level, fed by a TeamLevel; the guide shows 10 of 1000 points.
 */
namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class ClassLevelData() : LevelGauge(tutorialGain: 10, tutorialInterval: 1000)
{
    public void ClassLevelSetUp(ClassModel classModel) => SetUp(new TeamLevel(classModel));
}
