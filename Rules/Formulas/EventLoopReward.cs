namespace Pelso.Rules;

// Beyond an event's last point reward its loop rewards repeat, one every loopPt points.
public static class EventLoopReward
{
    public static int Threshold(int lastRewardPt, int rewardsInLoop, int loopPt, int loop, int rewardNo) =>
        lastRewardPt + loopPt * (rewardsInLoop * loop + rewardNo);

    public static bool IsReceived(int loop, int rewardNo, int lastLoop, int lastRewardNo) =>
        loop < lastLoop || (loop == lastLoop && rewardNo <= lastRewardNo);
}
