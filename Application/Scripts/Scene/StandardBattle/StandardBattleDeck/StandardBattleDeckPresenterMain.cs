using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.Scene.StandardBattle.StandardBattleLevel;
using Pelso.SystemManager.HttpRequest.StandardBattle;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

public sealed class StandardBattleDeckPresenterMain(Roles roles, StandardBattleModel battle) : BattleDeckPresenterBase(roles)
{
    const int WinningVoice = 68, LosingVoice = 69;

    readonly StandardBattleDeckView _view = roles.View<StandardBattleDeckView>();
    readonly bool _isGuided = !DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StandardBattle);
    int _battlePlayCount;
    bool _isStarting;

    static int BP => DomainModelManager.GetUserStatusModel().BP;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        var pictures = Roles.Model<StandardBattleDeckModelPrefab>();
        _view.SetBattleInfo(battle, pictures.EnemyIcon, pictures.Backdrop);
        Watch(Observable.EveryValueChanged(this, static _ => BP).Where(_ => !_isStarting), _ => SetCount(_battlePlayCount));
        Bind(_view.MoreButton.OnClickAsObservable(), () => SetCount(_battlePlayCount + 1));
        Bind(_view.FewerButton.OnClickAsObservable(), () => SetCount(_battlePlayCount - 1));
        Bind(_view.StartButton.OnClickAsObservable(), TaskMoveBattle, DialogButtonSEType.Confirm);
        await base.Prepare(cancellationToken);
        StandardBattleCommon.SetRecoveryActions(Token);
        BackActionManager.SetBackButtonAction(StandardBattleLevelScene.ToNextScene);
        StandardBattleCommon.PlayBGM();
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        if (_isGuided) StandardBattleDeckGuide.Script(_view, DeckView).Play(Token).Forget("battle guide");
        return base.Start(cancellationToken);
    }

    void SetCount(int count)
    {
        _battlePlayCount = Math.Min(Math.Max(count, 1), BP);
        _view.SetBp(BP, _battlePlayCount, isMultiLock: !battle.IsWin);
    }

    async Task TaskMoveBattle()
    {
        if (!await CheckLeader()) return;
        if (_battlePlayCount < 1)
        {
            await NoBpQuestion.Ask(Token);
            return;
        }
        using var hold = ScreenTapManager.HoldTap();
        _isStarting = true;
        // A notice of what the battle has brought would give its outcome away.
        NotificationManager.SetPause(true);
        var deck = Deck;
        var (args, isWin) = await (_battlePlayCount == 1 ? FightOnce(deck) : FightSeveral(deck));
        (args.BattleDeckModel, args.BattleLinkSkillModels, args.BattleDeckChaostone) = (deck.BattleDeckModel, deck.LinkSkills, deck.GetAllChaostoneModel());
        args.RenderSpineNumPlus = 1;
        SoundManager.PlayVoice01Type01((int)deck.GetChaostoneModel(1).CharaModel.Chara, isWin ? WinningVoice : LosingVoice, null);
        StandardBattleIngameScene.ToNextScene(args);
    }

    async Task<(StandardBattleIngameScene.SceneArgs, bool IsWin)> FightOnce(BattleDeckData deck)
    {
        var result = await APIStandardBattleStartSingle.Request(battle, deck.DeckNo, deck.DeckName,
            deck.GetChaostoneNo(1), deck.GetChaostoneNo(2), deck.GetChaostoneNo(3), deck.GetChaostoneNo(4), deck.LinkSkills, Token);
        return (new StandardBattleIngameScene.SceneArgsStandardBattle { StandardBattleModel = battle, StandardBattleResult = result }, result.IsWin);
    }

    async Task<(StandardBattleIngameScene.SceneArgs, bool IsWin)> FightSeveral(BattleDeckData deck)
    {
        var result = await APIStandardBattleStartMulti.Request(battle, _battlePlayCount, deck.DeckNo, deck.DeckName,
            deck.GetChaostoneNo(1), deck.GetChaostoneNo(2), deck.GetChaostoneNo(3), deck.GetChaostoneNo(4), deck.LinkSkills, Token);
        return (new StandardBattleIngameScene.SceneArgsStandardBattleMulti { StandardBattleModel = battle, StandardBattleMultiResult = result },
            result.BattleResultList.Exists(static one => one.IsWin));
    }
}
