/*
 * Shows a speaker's name and line in a balloon that an Animator moves in and out.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Title.TitleLoginBonus;

public class TitleLoginBonusBalloonView : ViewBase
{
    [Field] Animator _animator = null!;
    [Field] Text _textCharaName = null!, _textSerif = null!;

    /// <summary>
    /// The name is looked up by key, so id 7 asks for CharaFullName7.
    /// </summary>
    public void SetSpeaker(long charaId) => _textCharaName.Value = StringCategory.CharaFullName.Text($"CharaFullName{charaId}");
    public void SetText(string line) => _textSerif.Value = line;

    public Task In(CancellationToken token) => _animator.In(token);
    public Task Out(CancellationToken token) => _animator.Out(token);

    public async Task ChangeText(string line, CancellationToken token)
    {
        // The text is swapped while the balloon is out, so the change is not seen.
        await Out(token);
        SetText(line);
        await In(token);
    }
}

public sealed class TitleLoginBonusBirthdayBalloonView : TitleLoginBonusBalloonView;
