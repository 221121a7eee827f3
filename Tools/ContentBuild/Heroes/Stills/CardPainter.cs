namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints a card's picture once, in full size; every smaller one is cut from it.</summary>
sealed class CardPainter(LookBook book, Studio studio, Scenery.Atlas places)
{
    public const int Width = 960, Height = 1344;

    /// <summary>Pixels per unit that show a hero from head to hips.</summary>
    public const float HeadToHips = 1.9f;

    readonly GloryPainter _glories = new(book);
    readonly ScenePainter _scenes = new(book, studio, places);

    /// <summary>Scenes are put together by a sheet, those of the highest rarity by code of their own.</summary>
    public Portrait Paint(CardLook card) => book.SceneOf(card.Scene).Count > 0 ? _scenes.Paint(card) : _glories.Paint(card);

    public static float Scale(CardLook card) => HeadToHips * card.Zoom;
    public static SKPoint Face(CardLook card) => new(Width * (.5f + card.X), Height * (.33f + card.Y));

    /// <summary>From above, what is lower is further away and smaller; the face stays as it is.</summary>
    public static SKMatrix Seen(SKPoint face, float camera) => SKMatrix.CreateTranslation(-face.X, -face.Y)
        .PostConcat(new SKMatrix(1, 0, 0, 0, 1, 0, 0, camera / Height, 1)).PostConcat(SKMatrix.CreateTranslation(face.X, face.Y));
}
