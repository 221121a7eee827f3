/*
 * Queues the dialog's sprites by the paths that the models give. Card, logo and skill sprites are
 * passed to a callback, while character icons are fetched later.
 */
namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>The dialog's pictures, by what they show.</summary>
public sealed class ClassEventSpecialEffectDialogResourceHandler : ResourceSet
{
    public void CreateCard(CardModel card, Action<Sprite> loaded) => Add(card.GetCard01Path(), loaded);
    public void CreateEventLogo(ClassEventModel classEvent, Action<Sprite> loaded) => Add(classEvent.GetLogoEventPath(), loaded);
    public void CreateSkillIcon(ChaoskillModel skill, Action<Sprite> loaded) => Add(skill.GetChaoskillIconPath(), loaded);
    public void CreateSkillFrame(ChaoskillModel skill, Action<Sprite> loaded) => Add(skill.GetChaoskillIconFramePath(), loaded);
    /// <summary>
    /// Has no callback: GetSdIcon finds the sprite by the same path, so both must change together.
    /// </summary>
    public void CreateSdIcon(CharaModel chara) => Add<Sprite>(chara.GetSDIcon01Path());
    public Sprite? GetSdIcon(CharaModel chara) => Get<Sprite>(chara.GetSDIcon01Path());
}
