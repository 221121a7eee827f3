/*
 * Leads the result from the scene's arguments to the running pages. Prepare builds the data,
 * TaskLoad fetches what it names, Initialize hands it to the views, and TaskUpdate plays the
 * pages, in that order, since each step uses what the one before has left. The action and function
 * properties are the links to the view and must be filled before Initialize and TaskUpdate.
 * Virtual methods let a subclass take its data from elsewhere or change single steps.
 */
using Pelso.Live2D;
using Pelso.Scene.Dialog;
using Pelso.Scene.ResearchDeck;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>Builds what the result shows, loads its pictures, and answers the view's questions on the way.</summary>
public class ResearchResultModelProgress : CancellableModel
{
    public bool IsAuto { get; set; }
    public Action<ResearchResultProgressData> ActionSetData { get; set; } = null!;

    /// <summary>With the maker of the stone's icon, the icon's picture, and the large picture unless the stone comes alive.</summary>
    public Action<Func<Transform, ChaostoneIcon01View>, Sprite?, ChaostoneModel, Sprite?> ActionSetChastoneIcon { get; set; } = null!;
    public Action<Sprite?> ActionSetChrSprite { get; set; } = null!;
    public Action<string> ActionSetEvoLive2d { get; set; } = null!;
    public Action<bool> ActionSetDropCampaign { get; set; } = null!;
    public Func<ResearchResultProgressData, Task<ResultType>> FuncTaskPlayProgress { get; set; } = null!;
    public Func<Task<ResultType>> FuncTaskPlayProgressSecond { get; set; } = null!;

    protected ResearchResultResourceHandler ResourceHandler { get; } = new();
    protected ResearchResultScene.SceneArgs SceneArgs { get; private set; } = null!;
    protected ResearchResultProgressData ProgressData { get; private set; } = null!;

    public virtual void Prepare(ResearchResultScene.SceneArgs sceneArgs)
    {
        SceneArgs = sceneArgs;
        ProgressData = CreateProgressParameter();
    }

    public async Task TaskLoad(CancellationToken cancellationToken)
    {
        // Must come before TaskAllLoad, which loads what has been added to the handler by then.
        ProgressData.AddPictures(ResourceHandler.AddSpritePath);
        await ResourceHandler.TaskAllLoad(cancellationToken);
        // Loaded here so that Initialize can pass on the same path with the model already fetched.
        if (ProgressData.IsEvoLive2d) await ChaosStoneLive2dController.LoadModel(ProgressData.Chaostone.GetChaostone07Path(), cancellationToken, Token);
    }

    /// <summary>
    /// Only after TaskLoad: the sprites are read here by value, and one still null would be passed
    /// on as null.
    /// </summary>
    public virtual void Initialize()
    {
        var (data, handler) = (ProgressData, ResourceHandler);
        if (data.IsEvoLive2d) ActionSetEvoLive2d(data.Chaostone.GetChaostone07Path());
        ActionSetChastoneIcon(handler.CreateChastoneIconView, data.IconSprite, data.Chaostone, data.CardSprite);
        ActionSetChrSprite(data.ChrSprite);
        (data.FuncCreateChaoskillPanel03, data.FuncCreateResearchSkillPanel03, data.FuncCreateIconItem) =
            (handler.CreateChaoskillPanelView, handler.CreateResearchSillPanelView, handler.CreateIconItemView);
        // Comes after the factories above are set, because the views call them while they take in
        // the data.
        ActionSetData(data);
        // Without such a campaign the left side is null, which compares as false, so the mark
        // stays off.
        SetDropCampaign(ResearchDeckCommon.GetCampaignModel(CCampaignCategory.ResearchItemDropUp)?.HoldsIn(SceneArgs.Area) == true);
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        ResourceHandler.Dispose();
        return Task.CompletedTask;
    }

    /// <summary>
    /// A sale during the first part ends the run of pages at once. Any other first result is
    /// dropped, and the second part's answer is the one returned.
    /// </summary>
    public virtual async Task<ResultType> TaskUpdate() =>
        await FuncTaskPlayProgress(ProgressData) == ResultType.ChaostoneSale ? ResultType.ChaostoneSale : await FuncTaskPlayProgressSecond();

    /// <returns>whether it has taken the press that leads on from the stone's page</returns>
    public virtual Task<bool> TaskChaostoneIntercept() => Task.FromResult(false);

    public async Task TaskOpenReleaseDialog()
    {
        // In auto play nobody is there to close a dialog, and without an end result there is
        // nothing newly opened to tell.
        if (IsAuto || SceneArgs.ResearchEndResult is not { } result) return;
        // Awaited one after the other, so the news of areas does not open on top of the news of
        // stories.
        await Tell(48, result.OpenParagraphModels.Select(static story => string.Format(NormalDialog.Body(173), story.Chapter, story.Paragraph)));
        await Tell(49, result.OpenAreaModels.Select(static area => string.Format(NormalDialog.Body(174), area.AreaName)));

        // The pattern asks for at least one character after trimming. Two stories give a body of
        // two lines, while an empty list gives an empty text and no dialog.
        Task Tell(int title, IEnumerable<string> lines) =>
            string.Join('\n', lines).Trim() is [_, ..] body ? NormalDialog.Ask(NormalDialog.Title(title), body, [BotButton.Close], Token) : Task.CompletedTask;
    }

    /// <summary>
    /// Asks only after a run whose result calls for it, and like the release news not in auto play.
    /// </summary>
    public virtual Task TaskOpenFollowDialog() => !IsAuto && SceneArgs.ResearchEndResult is { IsNeedFollowDialog: true } result
        ? RentalFollowDialog.Offer(result.RentalUserId, Token)
        : Task.CompletedTask;

    /// <summary>
    /// Called from Prepare once SceneArgs is set. This version needs an end result and a main card,
    /// so a subclass whose scene comes without them has to override it.
    /// </summary>
    protected virtual ResearchResultProgressData CreateProgressParameter()
    {
        var result = SceneArgs.ResearchEndResult!;
        var gains = new ResearchResultLevelRankAddData(ResearchResultLevelRankInfo.Before(result), ResearchResultLevelRankInfo.After(result));
        return new(result.CreatedChaostoneModel, gains, result, SceneArgs.MainCard!, SceneArgs.SupportCards);
    }

    protected virtual void SetDropCampaign(bool isOpen) => ActionSetDropCampaign(isOpen);
}
