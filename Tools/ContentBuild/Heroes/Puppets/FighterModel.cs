using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The hero of a rarest card, cut out of it from head to hips, who breathes and moves the head.</summary>
sealed class FighterModel(GloryPainter painter)
{
    /// <summary>Pixels of the atlas per unit, of which the screen is 750 high, and units per one of the head.</summary>
    const float Density = 1.4f, Size = 1;

    /// <summary>What is seen, from the middle of the face.</summary>
    static readonly SKRect Room = new(-330, -300, 560, 540);

    /// <summary>Over how much the right side fades out, where the levels cover it.</summary>
    const float Fade = 80;

    /// <summary>Where the face is, above the middle of the picture.</summary>
    const float Eyes = 110;

    /// <summary>How far the head reaches, and from where on the body moves by itself.</summary>
    const float Head = 90, Neck = 300;

    public Rig Of(CardLook card)
    {
        var puppet = new Puppet(Density, room: Room);
        puppet.Parameter("Breath", -1, 1);
        puppet.Parameter("Lean", -1, 1);
        puppet.Sway("Breath", 1, 3.4f);
        puppet.Sway("Lean", 1, 7.3f, .3f);
        puppet.Node("body", null, 0, Room.Bottom);
        puppet.Node("neck", "body", 0, Head);
        puppet.Node("face", "neck", 0, 0);
        puppet.Bend("Breath", "body", RigChannel.ScaleY, .006f);
        puppet.Bend("Lean", "body", RigChannel.Angle, .5f);
        puppet.Bend("Breath", "neck", RigChannel.Y, -2);
        puppet.Bend("Lean", "neck", RigChannel.Angle, -1.6f);
        puppet.Part("hero", 0, puppet.Along(static place => place.Length, (Head, "face"), (Neck, "body")), c => Paint(c, card), 44);
        return puppet.Build() with { Origin = new(-Aside(card.Hero), Eyes) };
    }

    /// <summary>Screens put one hero to the left, whose card has an arm raised there.</summary>
    static float Aside(int hero) => hero == 12 ? 110 : 0;

    void Paint(SKCanvas c, CardLook card)
    {
        var (face, scale) = (CardPainter.Face(card) + new SKPoint(GloryPainter.Margin, GloryPainter.Margin), Size / CardPainter.Scale(card));
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        c.Save();
        c.Scale(scale);
        c.DrawImage(painter.Alone(card), -face.X, -face.Y, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), print);
        c.Restore();
        c.Wash(SKBlendMode.DstIn, new SKPoint(Room.Right - Fade, 0), new SKPoint(Room.Right, 0), Tone.White, Tone.White.Fade(0));
    }
}
