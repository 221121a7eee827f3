/*
 * Runs particles that are read from a one-node template and moves them on with a frame loop
 * stepped by hand, so that each moment is exact. One test paints instead: it lets a particle fly
 * by Simulate and looks for it in a captured picture. The objects live in the shared World, which
 * is cleared after each test.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Animation;

public sealed class ParticlesTests : IDisposable
{
    readonly FrameLoop _loop = new();

    public void Dispose() => World.Clear();

    /// <summary>
    /// Gives a white sprite of 8 by 8 pixels for whatever sprite name is asked, so that 'dot' needs
    /// no asset.
    /// </summary>
    sealed class OneSprite : ITemplateSource
    {
        public Template? FindTemplate(string name) => null;

        public object? FindAsset(Type type, string name)
        {
            using var bitmap = new SKBitmap(8, 8);
            bitmap.Erase(SKColors.White);
            return type == typeof(Sprite) ? new Sprite(name, SKImage.FromBitmap(bitmap)) : null;
        }
    }

    static Particles Create(string fields) => TemplateReader
        .Read("Spark.prefab", $"<template><node><Particles sprite='dot' {fields}/></node></template>", new OneSprite())
        .Create().GetComponent<Particles>()!;

    void Step(params double[] seconds)
    {
        foreach (var step in seconds) _loop.Step(step, InputState.None);
    }

    [Fact]
    public void A_burst_flies_its_life_and_reports_its_end_once()
    {
        var sparks = Create("burst='5' rate='10' duration='0.5' life='1,1'");
        var stops = 0;
        sparks.Stopped += () => stops++;
        // The 9 seconds of this first step count neither against the duration nor the life: only
        // the burst is there afterwards.
        Step(9);
        Assert.Equal(5, sparks.Count);
        // Rate 10 over the 0.5 seconds of the duration adds 5 to the burst of 5. Emission is over,
        // but Stopped waits for the last particle.
        Step(.6);
        Assert.Equal((10, false, 0), (sparks.Count, sparks.IsEmitting, stops));
        Step(1, 1, 1);
        Assert.Equal((0, 1), (sparks.Count, stops));
    }

    [Fact]
    public void A_loop_that_is_switched_off_ends_with_its_round_and_showing_it_again_restarts_it()
    {
        var sparks = Create("burst='3' duration='1' loop='yes' life='0.2,0.2' atEnd='Hide'");
        // At 1.05 the first burst, which lived 0.2, is gone, so these 3 belong to the second
        // round.
        Step(0, 1.05);
        Assert.Equal(3, sparks.Count);
        sparks.Loop = false;
        Step(1, 1);
        Assert.False(sparks.Object.ActiveSelf);
        sparks.Object.SetActive(true);
        Step(0);
        Assert.Equal(3, sparks.Count);
    }

    [Fact]
    public void A_particle_is_drawn_where_it_flew_to()
    {
        using var host = new OffscreenHost();
        var camera = new SceneObject("camera").Add<Camera>();
        camera.ClearColor = SKColors.Black;
        Create("burst='1' direction='90,90' speed='100,100' life='5,5' size='20,20' color='#FF0000'").Simulate(1);
        using var picture = SKBitmap.FromImage(host.Capture());
        // Speed 100 for one second along 90 degrees leads 100 pixels up from the middle, from 375
        // to 275.
        Assert.Equal(SKColors.Red, picture.GetPixel(667, 275));
        Assert.Equal(SKColors.Black, picture.GetPixel(667, 375));
    }
}
