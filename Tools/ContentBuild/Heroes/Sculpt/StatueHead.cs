using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The painted head for a body that is posed in space.</summary>
/// <param name="face">where it is on the picture</param>
/// <param name="scale">pixels per unit</param>
sealed class StatueHead(LookBook book, Studio studio, CardLook card, GloryLight light, SKPoint face, float scale)
{
    readonly Rig _rig = Figure.Head(book, book.Hero(card.Hero) with { Build = book.Hero(card.Hero).Build.Facing() }, Math.Clamp(scale * 1.3f, .9f, 2.8f));

    /// <param name="room">what the layer covers of the picture</param>
    /// <param name="body">drawn between the hair behind and the face</param>
    public SKImage Paint(SKRectI room, Func<Rig, int, bool> shows, params Action<SKCanvas>[] body)
    {
        using var whole = studio.Pose(_rig, card);
        var at = face - new SKPoint(room.Left, room.Top);
        var view = Studio.View(whole, at, scale, card.Turn);
        return new LitFigure(light, SKColors.Transparent, at, scale)
            .Shoot(_rig.Only(i => shows(_rig, i)).In(GloryPainter.Wind(card)).Combed(), rig => studio.Pose(rig, card), room.Size, view, body);
    }
}
