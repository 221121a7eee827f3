namespace Pelso.ContentBuild.Heroes;

/// Puts one hero together, back to front. Origin between the eyes.
static class Portrait
{
    static readonly SKPoint Neck = new(0, 130);
    const float BodyUp = -24;

    public static void Bust(SKCanvas c, Hero hero)
    {
        c.Save();
        c.RotateDegrees(hero.Pose.Lean * 2.2f, 0, 240);   // hips one way, head the other
        var body = new BodyPainter(c, hero);
        InHead(c, hero, () => new HairPainter(c, hero.Hair, Rim(hero), hero.Pose.Turn).Behind());
        c.Save();
        c.Translate(0, BodyUp);
        c.Skew(0, -MathF.Tan(hero.Pose.Tilt * 0.6f * MathF.PI / 180));   // the shoulders answer the head
        body.Behind();
        body.Main();
        c.Restore();
        Head(c, hero);
        c.Restore();
    }

    /// The head alone, without the hair behind it (that belongs behind the body).
    public static void Head(SKCanvas c, Hero hero) => InHead(c, hero, () =>
    {
        float turn = hero.Pose.Turn;
        var hair = new HairPainter(c, hero.Hair, Rim(hero), turn);
        var face = new FacePainter(c, hero.Face, hero.Mood, turn);
        var badge = new BadgePainter(c, hero);
        badge.BehindHead();
        face.Base();
        hair.Shadow(face.FaceShape(), Ink.Alpha(Tone.Skin(hero.Face.Skin).Shade, 0.9f));
        badge.OnFace(turn);
        face.Brows();
        face.Features();
        badge.OnFaceTop(turn);
        hair.Front();
        face.OverHair(brows: 0.66f, lashes: 0.38f);
        badge.OnHead(turn);
    });

    public static void InHead(SKCanvas c, Hero hero, Action draw)
    {
        c.Save();
        c.RotateDegrees(hero.Pose.Tilt, Neck.X, Neck.Y);
        draw();
        c.Restore();
    }

    static SKColor Rim(Hero hero) => Ink.Mix(SKColor.Parse(hero.Team.Color), SKColors.White, 0.62f);
}
