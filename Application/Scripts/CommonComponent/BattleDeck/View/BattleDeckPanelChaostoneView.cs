using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The stone of a slot, or the socket that waits for one.</summary>
public sealed class BattleDeckPanelChaostoneView : Component
{
    [Field] OskorButton _button = null!;
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] OskorRawImage _rawImageEffect = null!;
    [Field] SceneObject _objectStrong = null!;

    public OskorButton BlankButton => _button;
    public Observable<Unit> OnClick => _button.OnClickAsObservable().Merge(_chaostoneIcon.OnClickIconWithoutLongTap);
    public Observable<Unit> OnLongTap => _chaostoneIcon.OnLongTapIcon;

    public void SetParticleRenderTexture(RenderTexture texture) => _rawImageEffect.RenderTexture = texture;

    public void SetChaostoneData(BattleDeckChaostone slot, int effectiveAttribute, long? eventId)
    {
        _button.Object.SetActive(slot.IsBlank);
        _chaostoneIcon.Object.SetActive(!slot.IsBlank);
        _objectStrong.SetActive(effectiveAttribute > 0 && slot.AttributeType == effectiveAttribute);
        if (slot.IsBlank) return;
        _chaostoneIcon.SetChaostoneImg(slot.Sprite);
        _chaostoneIcon.SetChaostoneType6WithoutSpriteTexture(slot);
        _chaostoneIcon.ShowFavorite(false);
        _chaostoneIcon.ShowLock(false);
        _chaostoneIcon.ShowFriend(slot.IsFriend);
        if (eventId is { } id) _chaostoneIcon.SetPlayIconAnimationWithSpEff(slot.SelfChaostoneModel!, slot.SpecialEffectValue, id);
    }
}
