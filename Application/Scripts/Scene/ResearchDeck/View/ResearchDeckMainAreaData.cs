/*
 * Draws one district as a button: name, two emotions, lock, the mark of the chosen one and the
 * campaign balloon. ResearchDeck03View matches widgets to districts by ResearchArea, which is read
 * from the button's argument, so each argument has to hold its district's value. SetAreaData with
 * null hides the whole widget.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.Scene.ResearchDeck;

/// <summary>A district on the map; its argument is the district.</summary>
public sealed class ResearchDeckMainAreaData : ResearchDeckMainAreaSelectButton
{
    [Field] OskorImage _imageEmotion1 = null!, _imageEmotion2 = null!;
    [Field] Text _textName = null!;
    [Field] RawImage _rawImageSd = null!;
    [Field] SceneObject _locked = null!, _chosen = null!;
    [Field] Animator _animtorEventBallon = null!;

    public CResearchArea ResearchArea => (CResearchArea)Arg;

    public void SetSelect(bool isSelected) => _chosen.SetActive(isSelected);
    public void SetRendetTexture(RenderTexture texture) => _rawImageSd.RenderTexture = texture;

    public void SetAreaData(AreaModel? area)
    {
        Object.SetActive(area != null);
        if (area == null) return;
        _textName.Value = area.AreaName;
        _imageEmotion1.SetImageEmotion(area.AttributeType1);
        _imageEmotion2.SetImageEmotion(area.AttributeType2);
        _locked.SetActive(!area.IsOpen);
        // New data takes the balloon away, so SetCampaignText has to come after SetAreaDatas for
        // balloons to show.
        PlayBalloon(false);
    }

    public void PlayBalloon(bool isActive)
    {
        // The object is switched on before its animator is posed.
        _animtorEventBallon.Object.SetActive(isActive);
        if (isActive) _animtorEventBallon.Pose("Balloon_AreaAlpha");
    }
}
