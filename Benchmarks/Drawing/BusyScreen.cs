/*
 * Builds a crowded screen as template text, reads it through TemplateReader and returns the
 * created object, which the caller has to destroy. The loops append a header, a grid of cards and
 * two animated panels into one root node. Pictures for the cards are not in the template: Paint
 * makes them, and Create puts them on the images named "picture" once the objects exist. All
 * values follow from the loop counters, so each call asks for the same screen.
 */
using System.Text;
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Benchmarks;

/// <summary>Header, forty cards with pictures and texts, and two panels that move: about as much as the game ever shows.</summary>
static class BusyScreen
{
    public static SceneObject Create(ITemplateSource source)
    {
        // The root node and the template stay open here; their closing tags are appended just
        // before reading.
        var text = new StringBuilder("""
            <template><node at="fill"><Canvas/> <Image sprite="ground"/>
            """);
        for (var i = 0; i < 5; i++)
            text.Append($"""
                <node at="top-left" pos="{24 + i * 240},-18" size="220,56"><Image sprite="glass"/>
                  <node at="left" pos="14,0" size="32,32"><Image sprite="sign-bolt@ink" color="mint"/></node>
                  <node at="fill" inset="60,0,20,0"><Text style="Number" text="12,350" align="MiddleRight"/></node></node>
                """);
        // Ten cards to a row, by whole division: card 13 stands in column 3 of row 1, at 30 + 3 *
        // 128 = 414 and -100 - 150 = -250.
        for (var i = 0; i < 40; i++)
            text.Append($"""
                <node at="top-left" pos="{30 + i % 10 * 128},{-100 - i / 10 * 150}" size="118,136">
                  <node id="picture" at="fill" inset="5,5,5,5"><Image color="{(i % 2 == 0 ? "blue" : "red")}+40"/></node>
                  <node at="fill"><Image sprite="{(i % 3 == 0 ? "Card01_Frame_03" : "Card01_Frame_02")}"/></node>
                  <node at="top-left" pos="2,-2" size="28,28"><Image sprite="sign-gem@ink" color="yellow"/></node>
                  <node at="bottom-left" pos="12,26" size="90,24"><Text style="Number" size="22" text="Lv {i + 20}" outline="ink" align="MiddleLeft"/></node>
                  <node at="bottom-left" pos="12,6" size="94,22"><Text style="Note" size="17" text="放課後のヒーロー" color="ink" align="MiddleLeft"/></node></node>
                """);
        // The two panels stand at -280 and 280. Their endless one-second shift keeps the screen
        // changing, so it has to be drawn anew unless the animators are switched off.
        for (var i = 0; i < 2; i++)
            text.Append($"""
                <node at="center" pos="{i * 560 - 280},-40" size="420,260"><Image sprite="sheet-titled"/> <CanvasGroup/>
                  <Animator><state name="Loop" length="1" loop="yes"><track set="shift" keys="0:0,0 0.5:12,20 1:0,0" ease="in-out-sine"/></state></Animator>
                  <node at="top-left" pos="30,-8" size="300,46"><Text style="Heading" text="スキルを強くする" align="MiddleLeft"/></node>
                  <node at="fill" inset="30,90,30,70"><Text style="Body" color="ink" wrap="yes" text="敵ひとりに赤の大ダメージを与える。カオストーンが多いほど強くなる。"/></node>
                  <node at="bottom" pos="0,24" size="200,72"><Image sprite="sticker" color="mint"/>
                    <node at="fill"><Text style="Button" text="決定" outline="under.ink" align="MiddleCenter"/></node></node></node>
                """);
        var screen = TemplateReader.Read("Busy.prefab", text.Append("</node></template>").ToString(), source).Create();
        var pictures = Enumerable.Range(0, 10).Select(Paint).ToArray();
        // Forty cards share ten pictures, so the counter wraps and each picture is used four
        // times.
        var next = 0;
        foreach (var image in screen.GetComponentsInChildren<Image>())
            if (image.Object.Name == "picture") image.Sprite = new("picture", pictures[next++ % pictures.Length]);
        return screen;
    }

    static SKImage Paint(int number)
    {
        // Twice the 108 by 126 that the insets of 5 leave of a card, so the picture is drawn at
        // half its size. The number sets both the noise and the hue beneath it.
        using var surface = SKSurface.Create(new SKImageInfo(216, 252));
        using var shader = SKShader.CreatePerlinNoiseTurbulence(.02f, .03f, 3, number);
        using var paint = new SKPaint { Shader = shader };
        surface.Canvas.Clear(SKColor.FromHsl(number * 36, 70, 70));
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
