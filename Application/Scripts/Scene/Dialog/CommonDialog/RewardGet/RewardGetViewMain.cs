using Pelso.Engine.Templates;
using Pelso.Scene.Dialog.Reward;

namespace Pelso.Scene.Dialog.RewardGet;

public sealed class RewardGetViewMain : ViewBase
{
    [Field] Template _baseItem = null!;
    [Field] Transform _content = null!;
    [Field] SceneObject _giver = null!, _giverHand = null!;

    public async Task SetUp(RewardGetDialog.DialogArgs args, CancellationToken token)
    {
        Task[] rows = args.IsTutorial
            ? [AddRow().TutorialStoryRewardDiamond(token), AddRow().TutorialStoryRewardCoin(token), AddRow().TutorialStoryRewardCandyL(token)]
            : [.. (args.RewaedInfoList ?? []).Select(reward => AddRow().Init(reward, token))];
        if (rows.Length <= RewardReceiptCompleteDialogView.MostLarge) BringGiver();
        await Task.WhenAll(rows);
    }

    void BringGiver()
    {
        _giver.SetActive(true);
        _giverHand.SetActive(true);
        Object.GetComponentInParent<DialogFrame>()?.Aside = RewardReceiptCompleteDialogView.Aside;
    }

    RewardGetItem AddRow() => _baseItem.Create(_content).GetComponent<RewardGetItem>()!;
}
