/*
 * Shows an episode's title, its chaoskill button and its colour. The two Initialize overloads
 * differ only in how the colour is found, and both end in Show, which sets all three so that
 * nothing remains from an earlier episode.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>One episode of a card; an ending wears the colour of the stone that it leaves.</summary>
public sealed class EpisodeTitleView : Component
{
    [Field] Text _episodeTitleText = null!;
    [Field] OskorButton _chaoskillButton = null!;
    [Field] OskorColorSetController _controller = null!;

    public Observable<Unit> OnClickChaoskillButton => _chaoskillButton.OnClickAsObservable();

    public void Initialize(ResearchEpModel episode, bool canGetChaoskill) => Show(episode.Title, canGetChaoskill, GetEdEpAttribute(episode));

    /// <summary>
    /// Support episodes are not compared with the card's endings, so they take the neutral colour.
    /// </summary>
    public void Initialize(SupportEpModel episode, bool canGetChaoskill) => Show(episode.Title, canGetChaoskill, CAttributeType.Non);

    /// <summary>
    /// Compares the episode with the card's two endings: a match with the second gives
    /// AttributeType2, and no match gives Non. A missing ending yields null, which matches no
    /// actual id, so the next case is tried.
    /// </summary>
    static CAttributeType GetEdEpAttribute(ResearchEpModel episode) =>
        episode.ResearchEpId == episode.CardModel.ResearchEdModel1?.ResearchEpId ? episode.CardModel.AttributeType1
        : episode.ResearchEpId == episode.CardModel.ResearchEdModel2?.ResearchEpId ? episode.CardModel.AttributeType2
        : CAttributeType.Non;

    void Show(string title, bool canGetChaoskill, CAttributeType color)
    {
        _episodeTitleText.Value = title;
        _chaoskillButton.Object.SetActive(canGetChaoskill);
        // The enum's number serves as the index, so the controller's colour sets must be in the
        // order of CAttributeType.
        _controller.applyingColorSetIndex = (int)color;
    }
}
