/*
 * Lets a story bring picture characters on and off, change their faces, switch their lip sync and
 * play their animations. Most of the sealed commands only choose a character type, a template or a
 * state for a generic base. What a command changes is noted before the change and put back in
 * BackCommand.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public abstract class AdvEntranceCommand<TItem>(AdvScenarioData row, string template) : AdvShowCommand<TItem>(row, 0) where TItem : AdvPictureCharacter
{
    protected override TItem Create()
    {
        var data = MasterData.CharaDatas[label];
        var chara = CreateItem(template, advView.ParentChr);
        // Init gives the character its picture before the base receives it; a sub-character also
        // has face 1 from here on.
        chara.Init(data);
        return chara;
    }
}

public sealed class AdvCommandStandingPicture(AdvScenarioData row) : AdvEntranceCommand<AdvStandingPicture>(row, AdvSetting.PathStandChr);

public sealed class AdvCommandStandingPictureOff(AdvScenarioData row) : AdvHideCommand<AdvStandingPicture>(row, 0);

public sealed class AdvCommandSubCharacter(AdvScenarioData row) : AdvEntranceCommand<AdvSubCharacter>(row, AdvSetting.PathSubChr)
{
    readonly int _faceId = row.arg2.Int(1);
    int _faceIdOrigin;

    protected override void BeginDoCommand()
    {
        base.BeginDoCommand();
        // Read before SetFace replaces it. For a character that has just been created this is 1,
        // from its Init.
        _faceIdOrigin = Item.FaceId;
        Item.SetFace(_faceId);
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.SetFace(_faceIdOrigin);
    }
}

public sealed class AdvCommandSubCharacterOff(AdvScenarioData row) : AdvHideCommand<AdvSubCharacter>(row, 0);

public sealed class AdvCommandSubCharacterFace(AdvScenarioData row) :
    AdvValueCommand<AdvSubCharacter, int>(row, row.arg2.Int(1), static chara => chara.FaceId, static (chara, face) => chara.SetFace(face));

public abstract class AdvSubLipSyncCommand(AdvScenarioData row, bool isOn) : AdvCommandBase(row)
{
    bool _origin;

    /// <summary>
    /// The right side is evaluated in full before anything is assigned, so _origin gets the old
    /// value although the property changes in the same statement.
    /// </summary>
    protected override void DoCommand() => (_origin, advView.IsSubCharaTextLipSync) = (advView.IsSubCharaTextLipSync, isOn);

    protected override void BackCommand() => advView.IsSubCharaTextLipSync = _origin;
}

public sealed class AdvCommandSubCharacterTextLipSync(AdvScenarioData row) : AdvSubLipSyncCommand(row, true);

public sealed class AdvCommandSubCharacterTextLipSyncOff(AdvScenarioData row) : AdvSubLipSyncCommand(row, false);

/// <summary>Plays a state on a picture that is shown; without a state the picture comes to rest.</summary>
public abstract class AdvAnimeCommand<TItem>(AdvScenarioData row, string state) : AdvItemCommand<TItem>(row) where TItem : AdvPictureCharacter
{
    /// <summary>
    /// The state that the Off commands play, and the one to return to when no other was noted.
    /// </summary>
    protected const string Rest = "On";

    readonly string _animeName = state;
    string _origin = Rest;

    protected override AdvPace Pace => AdvPace.OnWait;

    /// <summary>
    /// The base goes first, since Item is read only if it succeeds; a picture that is not active
    /// makes this false.
    /// </summary>
    protected override bool Init() => base.Init() && Item.ActiveSelf;

    /// <summary>
    /// Notes the name of the state now playing, which DoCommand is about to replace. A picture
    /// without an AdvAnimator counts as being at rest.
    /// </summary>
    protected override void SaveBeforeState() => _origin = Item.GetComponent<AdvAnimator>()?.Animator.GetState().Name ?? Rest;

    protected override void DoCommand()
    {
        Item.Stop();
        // The callback goes along with the state, as the command's pace is OnWait; BackCommand
        // plays the old state without one.
        Item.Play(_animeName, finishCallBack);
    }

    protected override void BackCommand()
    {
        Item.Stop();
        Item.Play(_origin, 1f);
    }
}

public sealed class AdvCommandAnime(AdvScenarioData row) : AdvAnimeCommand<AdvStandingPicture>(row, row.arg2);

public sealed class AdvCommandAnimeOff(AdvScenarioData row) : AdvAnimeCommand<AdvStandingPicture>(row, Rest);

public sealed class AdvCommandSubCharacterAnime(AdvScenarioData row) : AdvAnimeCommand<AdvSubCharacter>(row, row.arg2);

public sealed class AdvCommandSubCharacterAnimeOff(AdvScenarioData row) : AdvAnimeCommand<AdvSubCharacter>(row, Rest);
