/*
 * Creates a row for each reward, or three fixed ones for the tutorial, and fits the guide to their
 * number before waiting for the icons.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.RewardGet;

public sealed class RewardGetViewMain : ViewBase
{
    [Field] Template _baseItem = null!;
    [Field] Transform _content = null!;
    [Field] SceneObject[] _guide = null!;

    public async Task SetUp(RewardGetDialog.DialogArgs args, CancellationToken token)
    {
        // Building the array creates all rows, so its length is final before the first await. A
        // null list gives no rows.
        Task[] rows = args.IsTutorial
            ? [AddRow().TutorialStoryRewardDiamond(token), AddRow().TutorialStoryRewardCoin(token), AddRow().TutorialStoryRewardCandyL(token)]
            : [.. (args.RewaedInfoList ?? []).Select(reward => AddRow().Init(reward, token))];
        foreach (var part in _guide) part.SetActive(rows.Length <= Giver.MostThings);
        Giver.MakeRoom(rows.Length, _guide);
        await Task.WhenAll(rows);
    }

    RewardGetItem AddRow() => _baseItem.Create(_content).GetComponent<RewardGetItem>()!;
}
