/*
 * Fills the panel of one boss at one level with its texts, gauge and pictures. AddPictures
 * registers the icons in a ResourceSet, from which Set later takes them by the same paths, so the
 * set must be loaded in between. Set can be called again for another boss or level, since it
 * overwrites each field's content.
 */
using OskorUI.ColorManagement;
using Pelso.Scene.Event.EventTop;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>A boss at one level: what is left of it, what it costs and what it pays.</summary>
public sealed class ClassEventBossView : Component
{
    [Field] OskorColorSetController _colorSetDifficulty = null!;
    [Field] Text _textLevel = null!, _textHp = null!, _textTicket = null!;
    [Field] EventTopSpriteNum _numRewardPt = null!;
    [Field] Image _imageGauge = null!;
    [Field] OskorImage _imageEnemy = null!, _imageTicket = null!, _imageEmotion = null!;
    [Field] SceneObject _challenging = null!;

    public static void AddPictures(ResourceSet resources, ClassEventModel classEvent) => resources.Add<Sprite>(
        [classEvent.BossTicketItemModel!.GetIconExchangePath(), .. classEvent.EventBattleModelCollection.Select(static battle => battle.GetIconPath())]);

    public void Set(ClassEventData chosen, ResourceSet pictures)
    {
        var (classEvent, battle, level) = chosen;
        // Damage at another level counts as 0, which shows a full gauge. With 250 dealt out of
        // 1000, 750 is left and the gauge stands at 0.75.
        var (full, damage) = (battle.GetSynthesisCombatPower(level), BattleClasssEventCommon.DamageAt(battle, level));
        // Counted from Easy, which gets index 0.
        _colorSetDifficulty.applyingColorSetIndex = battle.EventBattleDifficulty - CEventBattleDifficulty.Easy;
        _textLevel.Value = StringCategory.UIEvent.Text("Num_BattleLv", level);
        (_textHp.Value, _imageGauge.FillAmount) = ($"{full - damage:N0} / {full:N0}", (float)(full - damage) / full);
        _textTicket.Value = $"×{battle.GetBossTicketConsumeNum(level)}";
        _numRewardPt.SetValue(battle.GetEventPt(level));
        _imageEnemy.Sprite = pictures.Get<Sprite>(battle.GetIconPath());
        _imageTicket.Sprite = pictures.Get<Sprite>(classEvent.BossTicketItemModel!.GetIconExchangePath());
        _imageEmotion.SetImageEmotion(battle.EffectiveAttributeType);
        _challenging.SetActive(damage > 0);
    }
}
