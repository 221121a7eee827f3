using Pelso.ContentBuild.Brushes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints every hero in the suit, large, in the light of a blow: what sweeps over the screen when it is that one's turn.</summary>
public sealed class CutInMaker : IMaker
{
    const int Width = 1340, Height = 900;
    const float Scale = 1.3f;

    static readonly SKPoint Face = new(Width * .5f, Height * .46f);

    public IReadOnlyList<string> Sources => HeroMaker.Paints;

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var studio = new Studio(book);
        return
        [
            .. from hero in book.Heroes
               where book.CostumesOf(hero.Id).Contains(Suit.Number)
               let card = GloryCutout.CardOf(book, hero.Id)
               select new Product(PathOf(hero.Id), card.Source + book.SourceOf(hero.Id, Suit.Number, card.Pose, card.Face), () => Paint(book, studio, card)),
        ];
    }

    static string PathOf(int hero) => $"{PelsoPathGetter.ResourceBasePath}UI/Scene/StandardBattle/Img/CutIn_{hero:D4}.png";

    static byte[] Paint(LookBook book, Studio studio, CardLook card)
    {
        using var figure = GloryCutout.Shoot(book, studio, card, new(Width, Height), Face, Scale, 15);
        return Picture.Photo(Width, Height, c => c.DrawImage(figure, 0, 0, SKSamplingOptions.Default), 88);
    }
}
