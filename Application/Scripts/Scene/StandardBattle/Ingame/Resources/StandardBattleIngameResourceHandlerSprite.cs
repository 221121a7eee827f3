/*
 * Registers the battle's sprites in the shared resource set and fetches them again after the load.
 * Nothing is stored here: each Create and Get pair works out the path anew from the same model, so
 * the two expressions must stay alike or the getter asks for a path that nobody registered. The
 * getters can return null, which callers have to allow for.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The pictures of a battle, by what they show.</summary>
public sealed class StandardBattleIngameResourceHandlerSprite(ResourceSet resources)
{
    public void CreateChaostone(BattleDeckChaostone stone) => resources.Add<Sprite>(stone.IconPath);
    public Sprite? GetChaostone(BattleDeckChaostone stone) => resources.Get<Sprite>(stone.IconPath);

    /// <summary>
    /// A separate path from the icon's, so a stone that needs both pictures has to be registered
    /// twice.
    /// </summary>
    public void CreateChaostoneCard05(BattleDeckChaostone stone) => resources.Add<Sprite>(stone.ChaostoneCutInPath);
    public Sprite? GetChaostoneCard05(BattleDeckChaostone stone) => resources.Get<Sprite>(stone.ChaostoneCutInPath);

    public void CreateHeroCutIn(CharaModel chara) => resources.Add<Sprite>(PelsoPathGetter.GetHeroCutInPath(chara.Chara));
    public Sprite? GetHeroCutIn(CharaModel chara) => resources.Get<Sprite>(PelsoPathGetter.GetHeroCutInPath(chara.Chara));

    /// <summary>Of whoever strikes the last blow.</summary>
    public void CreateHeroFinisher(CharaModel chara) => resources.Add<Sprite>([PelsoPathGetter.GetHeroFinisherPath(chara.Chara), Eyes(chara)]);
    public Sprite? GetHeroFinisher(CharaModel chara) => resources.Get<Sprite>(PelsoPathGetter.GetHeroFinisherPath(chara.Chara));
    /// <summary>
    /// The eyes have no Create method of their own; CreateHeroFinisher registers them along with
    /// the finisher.
    /// </summary>
    public Sprite? GetHeroEyes(CharaModel chara) => resources.Get<Sprite>(Eyes(chara));

    public void CreateSdIcon(CharaModel chara) => resources.Add<Sprite>(chara.GetSDIcon01Path());
    public Sprite? GetSdIcon(CharaModel chara) => resources.Get<Sprite>(chara.GetSDIcon01Path());

    public void CreateClassIcon(ClassModel team) => resources.Add<Sprite>(team.GetLogoClass01Path());
    public Sprite? GetClassIcon(ClassModel team) => resources.Get<Sprite>(team.GetLogoClass01Path());

    /// <summary>
    /// Takes the path from IconItemView, so the picture is the one that view would use for the
    /// reward.
    /// </summary>
    public void CreateRewardItem(ICommonItemRewardInfo reward) => resources.Add<Sprite>(IconItemView.GetIconPath(reward));
    public Sprite? GetRewardItem(ICommonItemRewardInfo reward) => resources.Get<Sprite>(IconItemView.GetIconPath(reward));

    /// <summary>
    /// The path comes from the skill model, not from the level that travels with it.
    /// </summary>
    public void CreateSkillIcon(ChaoskillModel.ChaoskillInfoWithLevel skill) => resources.Add<Sprite>(skill.ChaoskillModel.GetChaoskillIconPath());
    public Sprite? GetSkillIcon(ChaoskillModel.ChaoskillInfoWithLevel skill) => resources.Get<Sprite>(skill.ChaoskillModel.GetChaoskillIconPath());

    public void CreateSkillFrame(ChaoskillModel.ChaoskillInfoWithLevel skill) => resources.Add<Sprite>(skill.ChaoskillModel.GetChaoskillIconFramePath());
    public Sprite? GetSkillFrame(ChaoskillModel.ChaoskillInfoWithLevel skill) => resources.Get<Sprite>(skill.ChaoskillModel.GetChaoskillIconFramePath());

    /// <summary>
    /// Shared by registration and getter so that both name the same file. D4 pads the number to
    /// four digits: 7 gives CharaVFX_Eye_0007, and a longer number is kept whole.
    /// </summary>
    static string Eyes(CharaModel chara) => PelsoPathGetter.GetQuarvelEffectEyeTexturePath(chara.Chara, $"CharaVFX_Eye_{(int)chara.Chara:D4}");
}
