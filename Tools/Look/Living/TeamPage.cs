/*
 * Fills every slot in _characters and keeps the visible ones moving. Show loads all models before
 * it destroys the old ones, then starts each new one with Move; OnUpdate calls Move again when a
 * motion has run out. They share _turn, so successive calls pick different motions and faces.
 */
using Pelso.Engine;
using Pelso.Live2D;
using Pelso.Utility;

namespace Pelso.LookTool;

/// <summary>As many characters as can be shown at once, none of whom keeps still.</summary>
public sealed class TeamPage : LivingPage
{
    const int Motions = 19, Faces = 12;

    [Field] Live2dController[] _characters = [];

    int _turn;

    protected override Task Prepare()
    {
        Panel.Offer("Five at once", 3,
            [("everyday", () => Load(() => Show(1, 1))), ("others", () => Load(() => Show(6, 1))), ("suits", () => Load(() => Show(1, 9001)))]);
        return Show(1, 1);
    }

    protected override void OnUpdate()
    {
        foreach (var character in _characters)
        {
            // Progress must reach 1 and Time 1.5, so a very short motion is not replaced at once.
            if (!character.IsView || character.GetAnimatorStateInfo(0) is { Progress: < 1 } or { Time: < 1.5f }) continue;
            Move(character);
        }
    }

    async Task Show(int first, int costume)
    {
        string[] paths = [.. _characters.Select((_, i) => PelsoPathGetter.GetCostumeLive2DLoadPath(first + i, costume))];
        await LoadCharacters(paths);
        foreach (var character in _characters) character.DestroyLive2DPrefab();
        foreach (var (character, path) in _characters.Zip(paths))
        {
            character.Init(path);
            Move(character);
        }
    }

    void Move(Live2dController character)
    {
        _turn++;
        // As 5 and 19 share no factor, 19 turns go through all motions from 2 to 20. Turn 4 gives
        // motion 3 and face 5.
        character.LoadAnim(2 + _turn * 5 % Motions, 1 + _turn % Faces);
        character.PlayBeginAnim(0);
    }
}
