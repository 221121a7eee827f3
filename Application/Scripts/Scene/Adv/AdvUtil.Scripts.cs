/*
 * Loads a story script with its master tables and reads it without playing it, either to list the
 * files it needs or to write an earlier episode into the log. For the log, the script's rows are
 * walked in order, following jumps and the answers once given, and titles, choices and spoken
 * lines are passed to ResearchLogManager.
 */
using Pelso.ServerData;
using static Pelso.Scene.Adv.AdvSettingCommand;

namespace Pelso.Scene.Adv;

/// <summary>What can be told of a script without playing it.</summary>
public static partial class AdvUtil
{
    public static async Task<(AdvBasicDataSet Master, AdvScenarioDataSet Script)> LoadScript(string path, CancellationToken loading, CancellationToken unload)
    {
        // The download is awaited first, so that both loads find their files; they then run side
        // by side.
        await ResourceManager.Download([AdvBasicDataSet.MasterPath, path], true, true, loading);
        var master = ResourceManager.Load<AdvBasicDataSet>(AdvBasicDataSet.MasterPath, loading, unload);
        var script = ResourceManager.Load<AdvScenarioDataSet>(path, loading, unload);
        await Task.WhenAll(master, script);
        return (await master ?? throw new FileNotFoundException(AdvBasicDataSet.MasterPath), await script ?? throw new FileNotFoundException(path));
    }

    /// <summary>The files that a story needs, with its voices and without. <see cref="Scenario"/> has to name it.</summary>
    public static (List<string> All, List<string> WithoutVoices) GetStoryDLSize(AdvScenarioDataSet script, AdvBasicDataSet master)
    {
        var files = new AdvFiles(new(master, script));
        return (files.Downloads(true), files.Downloads(false));
    }

    /// <summary>Writes an episode that was played earlier into the open entry of the run's log.</summary>
    /// <param name="choiceId">the answer to each question, from 1; the first where none is given</param>
    public static async Task CreateAdvScenarioLog(AdvScenarioId episode, int[]? choiceId, CancellationToken cancellationToken)
    {
        using var unload = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        try
        {
            var (master, script) = await LoadScript(episode.Path, cancellationToken, unload.Token);
            CreateAdvScenarioLog(script, master, choiceId ?? [], AdvPlayer.Of(DomainModelManager.GetUserStatusModel()));
        }
        finally
        {
            // Runs on failure too, so the unload token given to the loads is always signalled once
            // the log no longer needs the script.
            unload.Cancel();
        }
    }

    public static void CreateAdvScenarioLog(AdvScenarioDataSet script, AdvBasicDataSet master, int[] choiceId, AdvPlayer player)
    {
        var (tables, rows) = (new AdvTables(master, script), script.storyScenarioData.scenarioDataList);
        // Question -1 means that no question has come yet. The walk below ends after rows *
        // (answers + 2) steps at the latest: 50 rows and one answer allow 150.
        var (question, answer) = (-1, 0);
        // Bounded, since the answers given may lead round in a circle.
        for (int at = 0, steps = 0; at < rows.Count && steps < rows.Count * (choiceId.Length + 2); at++, steps++)
        {
            var row = rows[at];
            switch (tables.KeywordOf(row))
            {
                case CommandStoryEnd or CommandStoryClear or CommandStoryContinue: return;
                case CommandResearchTitle: ResearchLogManager.SetAdvStoryTitle(row.text, (CEpCategory)row.arg1.Int()); break;
                case CommandChoiceStart: (question, answer) = (question + 1, 0); break;
                // The counter rises only while the current question has a recorded answer. With
                // answer 2, the first choice makes it 1 and is skipped, the second makes it 2, is
                // logged and jumps. Without a recorded answer the guard holds at once, so the
                // first choice is taken. Questions are counted as they are met, so one reached
                // again after a jump back uses the next answer.
                case CommandChoice when question < 0 || question >= choiceId.Length || ++answer == choiceId[question]:
                    ResearchLogManager.AddChoice(player.ReplaceName(row.text));
                    goto case CommandJump;
                case CommandJump:
                    // Lands on the label's row, and the loop's increment moves on to the row after
                    // it. If no label matches, the walk simply continues with the next row.
                    if (rows.FindIndex(label => label.command == row.arg1) is >= 0 and var target) at = target;
                    break;
                case CommandText or CommandCharacterLText or CommandSmartPhoneLive2DText:
                    // The speaker comes from the second argument, or from the first if that is
                    // empty. A speaker without a plate gets MobPlate, and a row without a voice
                    // cue is logged with null for sheet and name.
                    var ((name, plate), cue) = (tables.Speaker(row.arg2.Or(row.arg1).Labels(), player), tables.GetCue(row.voice));
                    ResearchLogManager.AddText(player.ReplaceName(row.text), name, plate.Or(AdvTables.MobPlate), cue?.cueSheet, cue?.cueName);
                    break;
            }
        }
    }
}
