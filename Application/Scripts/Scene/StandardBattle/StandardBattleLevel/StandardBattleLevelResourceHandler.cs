/*
 * Loads the pictures of the battle list and hands them out again. A picture has a Create method
 * that adds it and a Get method that fetches it, and both work out the same path from the same
 * battle or reward. The background differs, as it is kept in a field.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>The pictures of the list, by what they show, and the icon of a reward.</summary>
public sealed class StandardBattleLevelResourceHandler : ResourceSet
{
    const string IconView = "Application/Resource/UI/Common/Prefab/Icon/Icon_Item.prefab";

    Sprite? _background;

    public void CreateHandlerObject() => Add<Template>(IconView);
    public IconItemView GetCardIcon01View(Transform parent) => Create<IconItemView>(IconView, parent);
    public void CreateItemIcon(ICommonItemRewardInfo reward) => Add<Sprite>(IconItemView.GetIconPath(reward));
    public Sprite? GetItemIcon(ICommonItemRewardInfo reward) => Get<Sprite>(IconItemView.GetIconPath(reward));
    public void CreateEnemeisSdIcon(StandardBattleModel battle) => Add<Sprite>(battle.GetIconPath());
    public Sprite? GetEnemeisSdIcon(StandardBattleModel battle) => Get<Sprite>(battle.GetIconPath());

    /// <summary>Large, for whoever is to be fought next.</summary>
    public void CreateOpponent(StandardBattleModel battle) => Add<Sprite>(OpponentPath(battle));
    public Sprite? GetOpponent(StandardBattleModel battle) => Get<Sprite>(OpponentPath(battle));
    /// <summary>
    /// Shared by CreateOpponent and GetOpponent so that their paths stay alike. It depends on the
    /// enemy's CharaId alone.
    /// </summary>
    static string OpponentPath(StandardBattleModel battle) => PelsoPathGetter.GetFilmEnemyTexturePath(battle.Enemy.CharaId, "Lit");

    /// <summary>
    /// The callback fills _background, so GetBackground gives null until it has run.
    /// </summary>
    public void CreateBackground(StandardBattleModel battle) =>
        Add<Sprite>(StandardBattleCommon.BackdropOf(battle.GetBgPrefabPath()), far => _background = far);
    public Sprite? GetBackground() => _background;
}
