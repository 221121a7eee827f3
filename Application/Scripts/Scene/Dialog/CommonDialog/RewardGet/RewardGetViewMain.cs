using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.RewardGet;

public sealed class RewardGetViewMain : ViewBase
{
    [Field] Template _baseItem = null!;
    [Field] Transform _content = null!;

    public Task SetUp(RewardGetDialog.DialogArgs args, CancellationToken token) => args.IsTutorial
        ? Task.WhenAll(AddRow().TutorialStoryRewardDiamond(token), AddRow().TutorialStoryRewardCoin(token), AddRow().TutorialStoryRewardCandyL(token))
        : Task.WhenAll((args.RewaedInfoList ?? []).Select(reward => AddRow().Init(reward, token)).ToArray());

    RewardGetItem AddRow() => _baseItem.Create(_content).GetComponent<RewardGetItem>()!;
}
