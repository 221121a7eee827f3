/*
 * Fills one editing slot with a hero's figure and name, or shows the change image when there is no
 * hero. Show sets each part in both cases, so nothing of the previous hero remains; the costume
 * button works only with a hero.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>One of the four places, while the line-up is edited.</summary>
public sealed class ChangeChrSlotView : Component
{
    [Field] OskorRawImage _sdRawImage = null!;
    [Field] OskorButton _heroButton = null!, _costumeChangeBtn = null!;
    [Field] SceneObject _charaChangeImage = null!;
    [Field] Text _charaName = null!;

    public OskorButton CharaChangeBtn => _heroButton;
    public OskorButton CostumeChangeBtn => _costumeChangeBtn;

    public void Show(CharaModel? hero, RenderTexture figure)
    {
        (_sdRawImage.RenderTexture, _charaName.Value, _costumeChangeBtn.Interactable) = (figure, hero?.CharaName ?? "", hero != null);
        _sdRawImage.Object.SetActive(hero != null);
        _charaChangeImage.SetActive(hero == null);
    }
}
