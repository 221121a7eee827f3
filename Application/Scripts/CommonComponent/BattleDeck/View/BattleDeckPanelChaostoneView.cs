/*
 * Shows one slot of a deck: a button while it is blank, otherwise the stone's icon and its power.
 * AddChaostoneIcon has to supply the template before SetChaostoneData meets a filled slot, and
 * SetSpecialEffect comes after SetChaostoneData because it uses the icon made there. Taps on the
 * icon leave through ActionOnClick together with the slot number.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The stone of a slot, or the socket that waits for one.</summary>
public sealed class BattleDeckPanelChaostoneView : Component
{
    [Field] BattleDeckButtonActionWithHidden _button = null!;
    [Field] Transform _linkChaostone = null!;
    [Field] OskorRawImage _rawImageEffect = null!;
    [Field] SceneObject _objectStrong = null!;
    [Field] BattleDeckNum01 _power = null!;

    Template _iconTemplate = null!;
    ChaostoneIcon01View? _chaostoneIcon;

    public Action<ButtonAction, int>? ActionOnClick { get; set; }
    /// <summary>
    /// The slot number is the argument set on the button, so the icon's clicks report the same slot
    /// as the button.
    /// </summary>
    public int Col => _button.Arg;
    public OskorButton BlankButton => _button.GetComponent<OskorButton>()!;

    /// <summary>The icon is made when the first stone needs it.</summary>
    public void AddChaostoneIcon(Template icon) => _iconTemplate = icon;

    public void SetParticleRenderTexture(RenderTexture texture) => _rawImageEffect.RenderTexture = texture;

    public void SetChaostoneData(BattleDeckChaostone slot, int effectiveAttribute)
    {
        // True shows the button, so it appears just when the slot is blank.
        _button.Hidden(slot.IsBlank);
        _linkChaostone.Object.SetActive(!slot.IsBlank);
        _power.Object.SetActive(!slot.IsBlank);
        // The check for a positive attribute keeps the mark off when no colour is strong.
        _objectStrong.SetActive(effectiveAttribute > 0 && slot.AttributeType == effectiveAttribute);
        // An icon made earlier is kept, out of sight under the inactive _linkChaostone, and the
        // next stone reuses it.
        if (slot.IsBlank) return;
        SetChaostoneInfo(_chaostoneIcon ??= CreateIcon(), slot);
        _power.SetValue(slot.Total);
    }

    public void SetSpecialEffect(BattleDeckChaostone slot, long eventId)
    {
        // Does nothing for a slot without a stone of the player's own.
        if (slot.SelfChaostoneModel is { } stone) _chaostoneIcon!.SetPlayIconAnimationWithSpEff(stone, slot.SpecialEffectValue, eventId);
    }

    static void SetChaostoneInfo(ChaostoneIcon01View icon, BattleDeckChaostone slot)
    {
        icon.SetChaostoneImg(slot.Sprite);
        icon.SetChaostoneType6WithoutSpriteTexture(slot);
        // It stands larger beside the stone.
        icon.ShowTotalCombatPower(false);
        icon.ShowFavorite(false);
        icon.ShowLock(false);
        icon.ShowFriend(slot.IsFriend);
    }

    ChaostoneIcon01View CreateIcon()
    {
        var icon = _iconTemplate.Create(_linkChaostone).GetComponent<ChaostoneIcon01View>()!;
        // Both subscriptions end with this view's object, whose token they are registered to.
        icon.OnClickIconWithoutLongTap.Subscribe(_ => ClickAction(ButtonAction.Chaostone)).RegisterTo(Object.Token);
        icon.OnLongTapIcon.Subscribe(_ => ClickAction(ButtonAction.ChaostoneDefail)).RegisterTo(Object.Token);
        return icon;
    }

    void ClickAction(ButtonAction action) => ActionOnClick?.Invoke(action, Col);
}
