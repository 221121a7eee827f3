using Pelso.Live2D;
using Pelso.Scene.Dialog;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>Builds what the result shows, loads its pictures, and answers the view's questions on the way.</summary>
public class ResearchResultModelProgress : CancellableModel
{
    public bool IsAuto { get; set; }
    public Action<ResearchResultProgressData> ActionSetData { get; set; } = null!;
    public Action<bool> ActionSetDropCampaign { get; set; } = null!;
    public Func<ResearchResultProgressData, Task<ResultType>> FuncTaskPlayProgress { get; set; } = null!;
    public Func<Task<ResultType>> FuncTaskPlayProgressSecond { get; set; } = null!;

    protected ResourceSet ResourceHandler { get; } = new();
    protected ResearchResultScene.SceneArgs SceneArgs { get; private set; } = null!;
    protected ResearchResultProgressData ProgressData { get; private set; } = null!;

    public virtual void Prepare(ResearchResultScene.SceneArgs sceneArgs)
    {
        SceneArgs = sceneArgs;
        ProgressData = CreateProgressParameter();
    }

    public async Task TaskLoad(CancellationToken cancellationToken)
    {
        ProgressData.AddPictures((path, keep) => ResourceHandler.Add(path, keep));
        await ResourceHandler.TaskAllLoad(cancellationToken);
        if (ProgressData.IsEvoLive2d) await ChaosStoneLive2dController.LoadModel(ProgressData.Chaostone.GetChaostone07Path(), cancellationToken, Token);
    }

    public virtual void Initialize()
    {
        ActionSetData(ProgressData);
        SetDropCampaign(DomainModelManager.AllCampaignModelCollection.FilterByIsOpen(HttpRequestManager.LastRequestDate)
            .Exists(static campaign => campaign.CampaignCategory == CCampaignCategory.ResearchItemDropUp));
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        ResourceHandler.Dispose();
        ChaosStoneLive2dController.Release(true);
        return Task.CompletedTask;
    }

    public virtual async Task<ResultType> TaskUpdate() =>
        await FuncTaskPlayProgress(ProgressData) == ResultType.ChaostoneSale ? ResultType.ChaostoneSale : await FuncTaskPlayProgressSecond();

    /// <returns>whether it has taken the press that leads on from the stone's page</returns>
    public virtual Task<bool> TaskChaostoneIntercept() => Task.FromResult(false);

    public async Task TaskOpenReleaseDialog()
    {
        if (IsAuto || SceneArgs.ResearchEndResult is not { } result) return;
        await Tell(48, result.OpenParagraphModels.Select(static story => string.Format(NormalDialog.Body(173), story.Chapter, story.Paragraph)));
        await Tell(49, result.OpenAreaModels.Select(static area => string.Format(NormalDialog.Body(174), area.AreaName)));

        Task Tell(int title, IEnumerable<string> lines) =>
            string.Join('\n', lines).Trim() is [_, ..] body ? NormalDialog.Ask(NormalDialog.Title(title), body, [BotButton.Close], Token) : Task.CompletedTask;
    }

    public virtual Task TaskOpenFollowDialog() => !IsAuto && SceneArgs.ResearchEndResult is { IsNeedFollowDialog: true } result
        ? RentalFollowDialog.Open(new(result.RentalUserId), Token)
        : Task.CompletedTask;

    protected virtual ResearchResultProgressData CreateProgressParameter()
    {
        var result = SceneArgs.ResearchEndResult!;
        var gains = new ResearchResultLevelRankAddData(ResearchResultLevelRankInfo.Before(result), ResearchResultLevelRankInfo.After(result));
        return new(result.CreatedChaostoneModel, gains, result, SceneArgs.MainCard!, SceneArgs.SupportCards);
    }

    protected virtual void SetDropCampaign(bool isOpen) => ActionSetDropCampaign(isOpen);
}
