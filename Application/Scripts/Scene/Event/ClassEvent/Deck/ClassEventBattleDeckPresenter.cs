using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.StandardBattle;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.SystemManager.HttpRequest.Card;
using Pelso.SystemManager.HttpRequest.StandardBattle;

namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleDeckPresenter(Roles roles, ClassEventData chosen) : BattleDeckPresenterBase(roles)
{
    const int WinningVoice = 68, LosingVoice = 69, HelpGroup = 26;

    readonly ClassEventBattleDeckView _view = roles.View<ClassEventBattleDeckView>();
    readonly ClassEventBattleDeckBoostData _boostData = new(chosen);

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        _view.SetBattleInfo(chosen, Roles.Model<ClassEventBattleModelPrefab>());
        Boost(0);
        Bind(_view.OnMore, () => Boost(1));
        Bind(_view.OnFewer, () => Boost(-1));
        Bind(_view.OnEffectValue, () => CarouselDialog.OpenHelpCarouselDialog(HelpGroup, false, Token));
        Bind(_view.OnStartBattle, TaskMoveBattle, DialogButtonSEType.Confirm);
        await base.Prepare(cancellationToken);
        Watch(Observable.EveryValueChanged(this, static screen => screen.Deck.ClassEvent!.SpecialEffectValue), _view.SetEffectValue);
        StandardBattleCommon.SetRecoveryActions(Token);
        BackActionManager.SetBackButtonAction(() => ClassEventBattleLevelScene.ToNextScene(chosen.ClassEventModel));
        StandardBattleCommon.PlayBGM();
    }

    void Boost(int by)
    {
        _boostData.BoostCount += by;
        _view.SetBoostData(_boostData);
    }

    async Task TaskMoveBattle()
    {
        if (!await CheckLeader()) return;
        if (_boostData.AfterTicket < 0)
        {
            await BattleClasssEventCommon.TaskDialogOpenTicketShortage(Token);
            return;
        }
        var dropsDamage = chosen.EventBattleModel.TotalBattleDamage > BattleClasssEventCommon.DamageAt(chosen.EventBattleModel, chosen.EventBattleLevel);
        if (dropsDamage && await NormalDialog.Ask(NormalDialog.Title(66), NormalDialog.Body(212), [BotButton.No, BotButton.Yes], Token) == 0) return;

        using var hold = ScreenTapManager.HoldTap();
        // A notice of what the battle has brought would give its outcome away.
        NotificationManager.SetPause(true);
        try { StandardBattleIngameScene.ToNextScene(await Fight(Deck)); }
        catch
        {
            NotificationManager.SetPause(false);
            throw;
        }
    }

    async Task<StandardBattleIngameScene.SceneArgs> Fight(BattleDeckData deck)
    {
        var (classEvent, battle, level) = chosen;
        var (damage, wasBonus) = (BattleClasssEventCommon.DamageAt(battle, level), BattleClasssEventCommon.IsBonusOccurred(classEvent));
        var order = new EventBattleOrder(battle, level, _boostData.BoostCount, deck.DeckNo, deck.DeckName,
            deck.GetChaostoneNo(1), deck.GetChaostoneNo(2), deck.GetChaostoneNo(3), deck.GetChaostoneNo(4), deck.LinkSkills);
        var result = await (battle.EventBattleDifficulty == CEventBattleDifficulty.Bonus
            ? APIEventBattleBonusStart.Request(order, Token) : APIEventBattleStart.Request(order, Token));
        if (result.IsNeedSynthesis) await APICardSynthesis.Request(Token);
        SoundManager.PlayVoice01Type01((int)deck.GetChaostoneModel(1).CharaModel.Chara, result.IsWin ? WinningVoice : LosingVoice, null);
        return new StandardBattleIngameScene.SceneArgsClassEvent
        {
            ClassEventModel = classEvent, EventBattleModel = battle, BattleLevel = level, EventBattleResult = result, CurrentTotalDamage = damage,
            IsCurrentBonusOccurred = wasBonus, BattleDeckModel = deck.BattleDeckModel, BattleLinkSkillModels = deck.LinkSkills,
            BattleDeckChaostone = deck.GetAllChaostoneModel(), RenderSpineNumPlus = 1,
        };
    }
}
