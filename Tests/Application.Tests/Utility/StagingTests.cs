/*
 * Checks the camera data of attacks and the letters for values. Staging steps are queued:
 * SetStagingDeque takes the next one, after which Position, Scale, Time and IsDefaultPositionData
 * describe it.
 */
using System.Numerics;

namespace Pelso.Application.Tests.Utility;

public sealed class StagingTests
{
    [Fact]
    public void Every_hero_zooms_in_and_comes_back()
    {
        foreach (var hero in Enum.GetValues<CChara>())
        {
            var staging = PelsoBattleAttackStagingUitlity.GetAttackStagingData(hero);
            staging.ZoomIn.SetStagingDeque();
            Assert.False(staging.ZoomIn.IsDefaultPositionData);
            Assert.InRange(staging.ZoomIn.Time, .3, .7);
            while (staging.ZoomOut.IsLeft) staging.ZoomOut.SetStagingDeque();
            // Once the queue is empty the last step taken must be the default position, or the
            // view would stay displaced after the attack.
            Assert.True(staging.ZoomOut.IsDefaultPositionData);
        }
    }

    [Fact]
    public void One_hero_moves_on_before_going_back()
    {
        var staging = PelsoBattleAttackStagingUitlity.GetAttackStagingData(CChara.Chara09);
        Assert.False(staging.ZoomOut.IsDefaultPositionData);
        staging.ZoomOut.SetStagingDeque();
        Assert.Equal((new Vector2(-160, -220), new Vector2(60), .3, false),
            (staging.ZoomOut.Position, staging.ZoomOut.Scale, staging.ZoomOut.Time, staging.ZoomOut.IsDefaultPositionData));
        // A number beyond the heroes gets data with an empty queue instead of an exception.
        Assert.False(PelsoBattleAttackStagingUitlity.GetAttackStagingData((CChara)18).ZoomIn.IsLeft);
    }

    /// <summary>
    /// The cases sit at the edges: 49 still earns 01 and 50 already 02, while a negative value
    /// falls to 01.
    /// </summary>
    [Theory]
    [InlineData(-1, "01")]
    [InlineData(49, "01")]
    [InlineData(50, "02")]
    [InlineData(1049, "15")]
    [InlineData(5000, "16")]
    public void Values_earn_letters(int value, string grade) =>
        Assert.Equal($"CommonUI_ParamaterRank_{grade}", PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
}
