/*
 * Fills the opening card with kind, title and colour, then plays it in and out. Init hides the
 * emotion icon, so SetEmotion must come after it. ShowEmotion also serves AdvEpisodeTitle.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>The card that names a story at its beginning.</summary>
public sealed class AdvEpStart : AdvItemBase
{
    public const int EpisodeKind = 5;

    [Field] Text _storyKindText = null!, _storyTitleText = null!;
    [Field] OskorColorSetController _epColorSet = null!;
    [Field] OskorImage _emotionImage = null!;

    /// <param name="typeId">the colour of an ending; 0 shows none</param>
    public static void ShowEmotion(OskorImage image, int typeId)
    {
        image.Object.SetActive(typeId != 0);
        if (typeId != 0) image.ChangeSprite($"Adv_Icon_Ep_{typeId:D2}");
    }

    public void Init(int kind, string kindText, string titleText)
    {
        (_storyKindText.Value, _storyTitleText.Value) = (kindText, titleText);
        SetColor(kind);
        SetEmotion(0);
    }

    /// <summary>
    /// Kinds 1 and 5 change places in the names of the colour sets, and the others keep their
    /// number: 1 gives "Ep05", 5 gives "Ep01" and 3 gives "Ep03".
    /// </summary>
    public void SetColor(int kind) => _epColorSet.SetApplyingColorSetName($"Ep{kind switch { EpisodeKind => 1, 1 => EpisodeKind, _ => kind }:D2}");

    public void SetEmotion(int typeId) => ShowEmotion(_emotionImage, typeId);

    public void TitleStart(Action? finish)
    {
        SetActive(true);
        InOut(finish);
    }

    public void TitleEnd(Action? finish)
    {
        Stop();
        Off(finish);
    }
}
