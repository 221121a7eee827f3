/*
 * Shows the deck's stone with the emotion and value of its inheritance bonus, or a blank button
 * when there is none. SetButtonActtion is called once at set-up; SetData then switches between the
 * two at each change.
 */
using OskorUI.ColorManagement;
using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>The stone's place, with what the stone hands down.</summary>
public sealed class ResearchDeckEditChaostone : Component
{
    [Field] ChaostoneIcon01View _chaostone = null!;
    [Field] CardIcon01BlankView _buttonBlank = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] CommonUISptiteNum01View _sptiteNum01View = null!;
    [Field] OskorImage _imageEmo = null!;

    public Observable<Unit> OnLongTap => _chaostone.OnLongTapIcon;

    public void SetButtonActtion(Action<ButtonAction, int> action)
    {
        // Stone and blank button lead to the same picker, so their taps are merged into one
        // subscription.
        _chaostone.OnClickIconWithoutLongTap.Merge(_buttonBlank.OnClickIcon).Subscribe(_ => action(ButtonAction.ChaostoneSelect, 0)).RegisterTo(Object.Token);
        OnLongTap.Subscribe(_ => action(ButtonAction.ChaostoneDetail, 0)).RegisterTo(Object.Token);
    }

    public void SetData(ChaostoneModel? stone, Sprite? sprite)
    {
        _buttonBlank.Object.SetActive(stone == null);
        _chaostone.Object.SetActive(stone != null);
        _colorSetController.Object.SetActive(stone != null);
        // With no stone there is no bonus to read, and the parts that would show it are hidden by
        // now.
        if (stone is not { InheritanceBonus: var bonus }) return;
        _chaostone.SetChaostoneType2WithoutSpriteTexture(stone);
        _chaostone.SetChaostoneImg(sprite);
        _imageEmo.SetImageEmotion(bonus.AttributeType);
        _sptiteNum01View.SetValue(bonus.Value);
        // The colour sets are counted from Red: Red gives 0 and the next attribute 1. An attribute
        // below Red would give a negative index and is raised to 0.
        _colorSetController.applyingColorSetIndex = Math.Max(bonus.AttributeType - CAttributeType.Red, 0);
    }
}
