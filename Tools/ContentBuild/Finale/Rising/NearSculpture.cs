using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero in the suit who deals a blow, from so near that a part fills the picture.</summary>
sealed class NearSculpture(Suit suit, Sculpture clay, GloryLight light)
{
    /// <summary>The hand that strikes: empty at first, if the weapon is not the hand itself.</summary>
    public SKImage Hand(SKSizeI size, bool isArmed)
    {
        var weapon = clay.Forms.Where(static form => form.Part == FigurePart.Weapon).SelectMany(static form => form.Points).ToList();
        var arm = clay.Arms.Values.MinBy(arm => weapon.Count > 0 ? weapon.Min(at => Vector3.Distance(at, arm.Wrist)) : -arm.Wrist.Z);
        var isClaw = suit.Weapon == Weapon.Gauntlet;
        return Shoot(size, arm.Wrist + arm.Fore * (isClaw ? 16 : 5), isClaw ? 15 : 21, isArmed || isClaw);
    }

    /// <summary>From the collar to the belt.</summary>
    public SKImage Breast(SKSizeI size) => Shoot(size, (clay.Arms[-1].Shoulder + clay.Arms[1].Shoulder) / 2 + new Vector3(0, -19, 8), 17, false);

    /// <param name="middle">what the picture shows in its middle</param>
    /// <param name="scale">pixels for a centimetre</param>
    SKImage Shoot(SKSizeI size, Vector3 middle, float scale, bool isArmed)
    {
        const int finer = 2, shadows = 1200;
        Form[] forms = [.. clay.Forms.Where(form => form.Part != FigurePart.Ground && (isArmed || form.Part != FigurePart.Weapon))];
        var lamp = new LampView(SculptLight.Toward(light), middle, size.Width / scale, shadows);
        using Raster dark = new(shadows, shadows, true), seen = new(size.Width * finer, size.Height * finer, false);
        var at = new Vector2(seen.Width, seen.Height) / 2;
        var lens = NearLens.On(middle, at, scale * finer, 110, at);
        dark.Draw(forms, lamp);
        seen.Draw(forms, lens);
        return new SculptLight(light, at, lens, seen, dark, lamp).Paint().All;
    }
}
