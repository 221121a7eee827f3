/*
 * Plays a chat's script row by row, adding bubbles, pausing between them and asking the player
 * where the script needs an answer. Play cancels the running playback and starts MessageUpdate,
 * which loops until the end command, the end of the rows or a cancel. Answers and the final read
 * mark go to the server through _request, where each request awaits the one before. While a choice
 * is open or a request is under way, IsHeaderActionOff is true.
 */
using Pelso.ServerData;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Scene.Dearness.DearnessTop;

public sealed partial class TorixPhoneChatView
{
    const double AutoTime = 1;

    [Field] OskorButton _choiceBtn01 = null!, _choiceBtn02 = null!;
    [Field] SceneObject _choicePanel = null!;
    [Field] Text _choice01Text = null!, _choice02Text = null!;

    CancellationTokenSource? _messageUpdate;
    Task _request = Task.CompletedTask;
    bool _isMessageWait;

    bool IsHeaderActionOff => _isMessageWait || _isOpenLogDialog || !_request.IsCompleted;

    /// <summary>
    /// Cancels the playback alone. Requests run on the object's token, so an answer already given
    /// is still sent.
    /// </summary>
    public void Stop() => _messageUpdate?.Cancel();

    void Play(TorixPhoneMessageData talk, bool isReConfirmationMessage)
    {
        Stop();
        // Linked to the object's token, so the playback ends with the object as well as through
        // Stop.
        _messageUpdate = CancellationTokenSource.CreateLinkedTokenSource(Object.Token);
        ButtonFlow.Start(() => MessageUpdate(talk, isReConfirmationMessage, _messageUpdate.Token));
    }

    /// <summary>An old message begins after a pause, and the server hears nothing of it.</summary>
    async Task MessageUpdate(TorixPhoneMessageData talk, bool isReConfirmationMessage, CancellationToken token)
    {
        if (isReConfirmationMessage) await Pause(AutoTime, token);
        while (talk.GetCommand() is { } row)
        {
            switch (row)
            {
                case { CommandId: EndCommand }:
                    // The right side reads the old _request first, so the message is ended only
                    // after all answers have gone out.
                    if (!isReConfirmationMessage) await (_request = MessageEnd(_request));
                    return;
                case { CommandId: ChoiceCommand }:
                    // No AddIndex here: moving on is left to ChoiceScenarioJump, which needs the
                    // answer.
                    await Choose(talk, row, isReConfirmationMessage, token);
                    break;
                // The player's own line is offered as a single button, and its bubble is filled
                // only after the tap.
                case { CommandId: TextCommand, Target: TorixPhoneCommandData.Player }:
                    await Ask([row.Text], token);
                    talk.AddIndex();
                    break;
                default:
                    // Other rows, such as jumps, labels and waits, add no bubble and only move the
                    // script on.
                    if (row.CommandId is TextCommand or StampCommand) Fill(Add(row.Target), row);
                    talk.AddIndex();
                    break;
            }
            // A label costs no time. Any other row takes AutoTime plus its own wait, so a wait of
            // 2 seconds lasts 3 in all.
            await Pause(row.CommandId == JumpLabelCommand ? 0 : AutoTime + (TorixPhoneMessageData.WaitSeconds(row) ?? 0), token);
        }
    }

    /// <summary>Time stands still behind the message list.</summary>
    Task Pause(double seconds, CancellationToken token) => Frames.Until(() => !_isOpenLogDialog && (seconds -= Clock.Delta) <= 0, token);

    /// <summary>After the first button the chat runs on while the answer is sent; after the second it waits for the server.</summary>
    async Task Choose(TorixPhoneMessageData talk, TorixPhoneCommandData row, bool isReConfirmationMessage, CancellationToken token)
    {
        // The tuple is evaluated from left to right, so the question is read before the player
        // answers and the script moves.
        var (question, answer) = (talk.Question, await Ask(row.Text.Split(','), token));
        // Without a jump nothing is sent, and the loop goes on with whatever row the script now
        // stands at.
        if (!talk.ChoiceScenarioJump(answer) || isReConfirmationMessage) return;
        _request = ChoiceEnd(_request, question, answer);
        if (answer == 2) await _request;
    }

    async Task ChoiceEnd(Task earlier, LimeQuestionModel? question, int answer)
    {
        // Keeps the order of answers. If the earlier request fails, the exception surfaces here
        // and this one is not sent.
        await earlier;
        await TorixPhoneGroupData.ChoiceEndRequest(question, answer, Object.Token);
    }

    // The server takes no answer to a message that is read.
    async Task MessageEnd(Task earlier)
    {
        await earlier;
        await _openData.MessageEndRequest(Object.Token);
    }

    /// <returns>the button, from 1, whose text now stands in the player's bubble</returns>
    async Task<int> Ask(string[] options, CancellationToken token)
    {
        var choiceMessage = Add(TorixPhoneCommandData.Player);
        choiceMessage.InputInit();
        // Zip stops at the shorter side, so one option sets only the first label, and a third
        // would be left out.
        foreach (var (label, option) in new[] { _choice01Text, _choice02Text }.Zip(options)) label.Value = TorixPhoneGroupData.Personal(option);
        ShowChoices(options.Length);
        // Each button is turned into its number, and the first tap of either wins. A cancelled
        // token ends the wait.
        var answer = await _choiceBtn01.OnClickAsObservable().Select(static _ => 1).Merge(_choiceBtn02.OnClickAsObservable().Select(static _ => 2))
            .FirstAsync(token);
        SoundManager.PlaySeTap();
        ShowChoices(0);
        // Answers count from 1 and the array from 0, so button 2 takes options[1].
        choiceMessage.PlayerTextItemInit(TorixPhoneGroupData.Personal(options[answer - 1]));
        return answer;
    }

    /// <summary>
    /// With 0 the panel closes, with 1 only the first button is offered, with 2 both are. The back
    /// and list buttons are locked for as long as an answer is awaited.
    /// </summary>
    void ShowChoices(int count)
    {
        _isMessageWait = count > 0;
        _messageBackBtn.Interactable = _messageListDialogBtn.Interactable = !_isMessageWait;
        _choicePanel.SetActive(count > 0);
        _choiceBtn02.Object.SetActive(count > 1);
    }
}
