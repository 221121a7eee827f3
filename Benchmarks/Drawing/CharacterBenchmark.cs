/*
 * Measures a frame of the team page with its moving characters against drawing the same models
 * directly over the same background. Run opens the page in an offscreen host, waits until it is
 * ready and notes each character's position and player. Figure.Print then alternates the two ways
 * and reports processor time, while Timed collects wall-clock times of the same runs.
 */
using System.Diagnostics;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Live2D;
using Pelso.LookTool;

namespace Pelso.Benchmarks;

/// <summary>Five characters that move before a street, each filmed and shown as screens do it.</summary>
static class CharacterBenchmark
{
    public static void Run()
    {
        using var host = new OffscreenHost();
        var source = Workbench.Open();
        using var stage = new Stage(source);
        var page = stage.Show("Living/Team");
        host.Play(_ => Frames.Until(() => page.GetComponent<LivingPage>()!.IsReady));
        page.GetComponentInChildren<ChoicePanel>()!.Object.SetActive(false);
        var street = page.GetComponentInChildren<Engine.Interface.Image>()!.Sprite!.Texture;
        // Pictures and models are paired by order, and Zip ends with the shorter list. The
        // positions are read once and stay fixed for the floor.
        var shown = page.GetComponentsInChildren<Live2dController>().Zip(Live2dController.AllCharacters.Models,
            static (picture, model) => (picture.Object.Rect.AnchoredPosition.X, Player: model.Figure.Player!)).ToArray();
        var picture = host.Window.Picture;
        List<double> ours = [], least = [];
        Figure.Print($"A frame of {shown.Length} moving characters, in processor time", () => Timed(ours, () =>
        {
            host.Loop.Step(1 / 30.0, InputState.None);
            host.Window.Draw();
        }), "their finished meshes straight on the street", () => Timed(least, () =>
        {
            var canvas = picture.Begin(1334, 750).Canvas;
            canvas.ResetMatrix();
            canvas.DrawImage(street, SKRect.Create(1334, 750), new SKSamplingOptions(SKFilterMode.Linear));
            foreach (var (x, player) in shown)
            {
                // 667 and 375 are half of 1334 and 750, so x counts from the middle of the
                // picture.
                canvas.SetMatrix(SKMatrix.CreateTranslation(667 + x, 375 - Live2dHeightAsset.Usual));
                player.Draw(canvas);
            }
            picture.Show();
        }));
        ours.Sort();
        least.Sort();
        Console.WriteLine($"By the clock: {ours[ours.Count / 2]:0.00} ms in the middle (wanted: under 16), {ours[0]:0.00} ms the fastest; " +
            $"the floor {least[least.Count / 2]:0.00} and {least[0]:0.00} ms");

        void Timed(List<double> times, Action draw)
        {
            var start = Stopwatch.GetTimestamp();
            draw();
            // Waits for the graphics work; otherwise its cost would fall outside this time or into
            // the next turn's.
            picture.Context!.Submit(true);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
    }
}
