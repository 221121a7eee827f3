/*
 * Shows an episode's title and icon, with a toggle that folds its lines. Set fills the head and is
 * meant to run once for each panel, because it adds handlers to the toggle. The lines are made at
 * the first unfolding and afterwards only shown or hidden.
 */
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent.ResearchLog;

/// <summary>An episode, whose lines are made when it is first unfolded.</summary>
public sealed class ResearchLogPanelEpisode : Component
{
    [Field] Template normal = null!, choice = null!;
    [Field] OskorToggle _toggleButton = null!;
    [Field] OskorText txtEpType = null!, txtTitle = null!;
    [Field] OskorImage _atlasEmo = null!, _imageFold = null!;
    [Field] ResearchLogIcon _icon = null!;
    [Field] SceneObject _objectLines = null!;

    /// <summary>
    /// Kept because the lines may be made long after Set.
    /// </summary>
    IResearchLogLines _entry = null!;

    /// <summary>Ends when the window closes, and with it every replay of a voice.</summary>
    public CancellationToken CloseCancellationToken { private get; set; }

    public void Set(IResearchLogLines entry, bool isUnfolded)
    {
        (_entry, txtTitle.Value, txtEpType.Value, _toggleButton.IsOn) = (entry, entry.Title, entry.EpTypeName, isUnfolded);
        _icon.Set(entry);
        SetEmotion(entry.EpAttribute);
        Unfold(isUnfolded);
        // Added after IsOn has its first value, so setting up a panel plays no tap sound; the
        // first state is applied by the direct call above.
        _toggleButton.ValueChanged += Unfold;
        _toggleButton.ValueChanged += static _ => SoundManager.PlaySeTap();
    }

    void SetEmotion(int attribute)
    {
        _atlasEmo.Object.SetActive(attribute > 0);
        // Attribute 3 gives Adv_Icon_EpTitle_03; at 0 or below the icon is hidden.
        if (attribute > 0) _atlasEmo.ChangeSprite($"Adv_Icon_EpTitle_{attribute:D2}");
    }

    void Unfold(bool isOn)
    {
        _objectLines.SetActive(isOn);
        // Turns the fold mark upside down while the lines are shown.
        _imageFold.Transform.LocalScale = new(1, isOn ? -1 : 1, 1);
        // Existing children mean that the lines were made before; without this test each unfolding
        // would add them again.
        if (!isOn || _objectLines.Transform.Children.Count > 0) return;
        foreach (var line in _entry.TextAdv)
        {
            var view = (line.IsChoice ? choice : normal).Create(_objectLines.Transform).GetComponent<ResearchLogPanelEpisodeLine>()!;
            view.SetText(line.Speaker, line.Text);
            view.SetSpeakerColor(line.SpeakerType);
            // Passed as a function because the playing episode's lines are made before the
            // window's token arrives.
            view.SetVoiceActtion(line.CueSheet, line.CueName, () => CloseCancellationToken);
        }
    }
}
