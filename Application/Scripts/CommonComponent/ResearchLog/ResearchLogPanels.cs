/*
 * Holds the log's panels: an icon shared by both kinds of entry, a panel for a step of the run,
 * and a folding episode panel that creates its own line views. Each panel is filled by one call to
 * Set with the entry's data, and passes the entry on to its icon. The episode panel also takes the
 * window's token and gives it to the lines, where it bounds the replay of voices.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent.ResearchLog;

/// <summary>Whom or where an entry is about: a card, a character, or a logo.</summary>
public sealed class ResearchLogIcon : Component
{
    [Field] CardIcon01View _cardIcon = null!;
    [Field] CardIcon01NoRarityView _cardIconNoRarity = null!;
    [Field] OskorImage _imageEpIcon = null!;

    public void Set(ResearchLogControl.LogData entry)
    {
        // A rarity is what makes the entry a card; without one it is a character or a logo.
        _cardIcon.Object.SetActive(entry.Rarity != null);
        _cardIconNoRarity.Object.SetActive(entry.IsTypeNoRarity);
        // The logo is the last resort, and stays hidden if there is no sprite for it.
        _imageEpIcon.Object.SetActive(entry is { Rarity: null, IsTypeNoRarity: false, IconSprite: not null });
        // Both plain forms get the sprite whether shown or not; the card form gets it only once a
        // rarity is known.
        _imageEpIcon.Sprite = entry.IconSprite;
        _cardIconNoRarity.SetImg(entry.IconSprite);
        if (entry.Rarity is not { } rarity) return;
        _cardIcon.SetCardImg(entry.IconSprite);
        _cardIcon.SetFrame(rarity);
        _cardIcon.HideAllIcon();
    }
}

/// <summary>What a step of the run has brought.</summary>
public sealed class ResearchLogPanelResearch : Component
{
    [Field] OskorText _textTitle = null!, textLog = null!;
    [Field] ResearchLogIcon _icon = null!;

    public void Set(ResearchLogControl.LogData entry)
    {
        (_textTitle.Value, textLog.Value) = (entry.Row.TextResearchTtitle, entry.Row.textResearch.TrimEnd());
        _icon.Set(entry);
    }
}

/// <summary>An episode, whose lines are made when it is first unfolded.</summary>
public sealed class ResearchLogPanelEpisode : Component
{
    [Field] Template normal = null!, choice = null!;
    [Field] OskorToggle _toggleButton = null!;
    [Field] OskorText txtEpType = null!, txtTitle = null!;
    [Field] OskorImage _atlasEmo = null!;
    [Field] ResearchLogIcon _icon = null!;
    [Field] SceneObject _objectLines = null!;

    /// <summary>
    /// Meant for one call on each new panel, as it adds a handler to the toggle. The token is fixed
    /// here for lines made later, so it must already be the window's own.
    /// </summary>
    public void Set(ResearchLogControl.LogData entry, bool isUnfolded, CancellationToken open)
    {
        var row = entry.Row;
        (txtTitle.Value, txtEpType.Value, _toggleButton.IsOn) = (row.title, row.epTypeName, isUnfolded);
        _icon.Set(entry);
        _atlasEmo.Object.SetActive(row.EpAttribute > 0);
        // The number is padded to two digits, so 3 gives Adv_Icon_EpTitle_03.
        if (row.EpAttribute > 0) _atlasEmo.ChangeSprite($"Adv_Icon_EpTitle_{row.EpAttribute:D2}");
        // Called directly because the toggle has no handler yet; in this way the first state is
        // shown without a tap sound.
        Unfold(isUnfolded);
        _toggleButton.ValueChanged += isOn =>
        {
            Unfold(isOn);
            SoundManager.PlaySeTap();
        };

        void Unfold(bool isOn)
        {
            _objectLines.SetActive(isOn);
            // The children themselves record that the lines were made, so folding and unfolding
            // again does not double them.
            if (!isOn || _objectLines.Transform.Children.Count > 0) return;
            // An episode without lines unfolds to nothing.
            foreach (var line in row.textAdv ?? [])
            {
                // Both templates must carry the line component, or the calls below fail on null.
                var view = (line.IsChoice ? choice : normal).Create(_objectLines.Transform).GetComponent<ResearchLogPanelEpisodeLine>()!;
                view.SetText(line.Speaker, line.Text);
                view.SetSpeakerColor(line.SpeakerType);
                view.SetVoiceActtion(line.CueSheet, line.CueName, open);
            }
        }
    }
}

/// <summary>
/// One line of an episode, with a voice button that shows only if there is something to play.
/// </summary>
public sealed class ResearchLogPanelEpisodeLine : Component
{
    [Field] OskorText txtName = null!, txtLine = null!;
    [Field] OskorButton _buttonVoice = null!;
    [Field(Optional = true)] OskorColorSetController? _colorSetController;

    public void SetText(string speaker, string line) => (txtName.Value, txtLine.Value) = (speaker, line);
    /// <summary>
    /// Default takes colour set 0 and Player 1; others, null included, take 2. The controller is
    /// optional, and without it nothing is coloured.
    /// </summary>
    public void SetSpeakerColor(string? speakerType) => _colorSetController?.applyingColorSetIndex = speakerType switch { "Default" => 0, "Player" => 1, _ => 2 };

    public void SetVoiceActtion(string? cueSheet, string? cueName, CancellationToken open)
    {
        // Replay relies on this test, since it passes both names on as not null.
        _buttonVoice.Object.SetActive(!string.IsNullOrEmpty(cueSheet) && !string.IsNullOrEmpty(cueName));
        _buttonVoice.Clicked += () => Replay().Forget();

        async Task Replay()
        {
            // Stops the voice that is still playing, so that two lines are not heard together.
            SoundManager.Stop(SoundManager.PlayType.Voice);
            // Leaves a frame between stop and start, and ties the wait to the window's token.
            await Frames.Next(open);
            SoundManager.Play(SoundManager.PlayType.Voice, cueSheet!, cueName!);
        }
    }
}
