/*
 * Turns the texts under Application/Movies, the pictures of MovieArt and the composed opening
 * music into products of the content build. Products yields them one by one: scene texts are read
 * and filled on the way, while painting, composing and zipping wait in each product's delegate.
 * Each hero gets a change scene, a transform scene and a movie. A movie is a small zip that only
 * names its scene, so an edited scene leaves the movie's bytes as they were.
 */
using System.IO.Compression;
using System.Security;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Packing;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Assets;
using Pelso.Engine.Movies;
using Pelso.Utility;

namespace Pelso.ContentBuild.Movies;

/// <summary>Makes the movies: scenes for the game to draw, with their pictures and their sound.</summary>
public sealed partial class MovieMaker : IMaker
{
    const string Folder = PelsoPathGetter.ResourceBasePath + "Movies/", Texts = "Application/Movies";

    public IReadOnlyList<string> Sources =>
    [
        "Tools/ContentBuild/Movies", "Tools/ContentBuild/Composing", "Tools/ContentBuild/Heroes/Scenes/Things/FullMoon.cs", .. BrushSources.All,
        "Engine/Sound/Banks",
    ];

    public IEnumerable<Product> Products(string root)
    {
        foreach (var (name, width, height, paint) in MovieArt.Pictures)
            yield return new($"{Folder}Art/{name}.png", name, () => Picture.Cutout(width, height, paint));

        yield return Scene("Opening", File.ReadAllText(Path.Combine(root, Texts, "opening.xml")));
        var texts = new SoundTexts(root);
        // The music's text is handed over beside the scene's name, so the product differs when the
        // notes do, before anything is composed.
        yield return Movie("Movie01_0001", "Opening", texts.ReadMusic(), () => new Composing.Studio(texts).Piece("opening"));

        var heroes = new FilmWords(root);
        foreach (var hero in heroes.All)
        {
            var (id, weapon, words) = (hero.Int("id"), heroes.WeaponOf(hero), heroes.Of(hero));
            yield return Scene($"Change_{id:0000}", ChangeShots.Write(Part("", "change"), heroes.ChangeOf(hero), words, name => Part("changes", name)));
            yield return Scene($"Transform_{id:0000}", OwnFilm(weapon) is { } film ? Part("ways", film) : Leap());
            yield return Movie($"MovieTransform_{id:0000}_01", $"Transform_{id:0000}");

            string Leap()
            {
                var duel = XElement.Parse(Part("duels", $"{weapon}".ToLowerInvariant()));
                // The arrival goes in first, so that the duel's parts also reach the places inside
                // it.
                var film = Part("ways", "leap").Replace("<arrival/>", Part("arrivals", Arrival(weapon)));
                // Each child of the duel replaces the empty tag of its own name, and only its
                // child elements are taken over. The match is on plain text, so a place with a
                // space before its slash is not found.
                return duel.Elements().Aggregate(film, static (film, part) => film.Replace($"<{part.Name}/>", string.Concat(part.Elements())));
            }

            // Words are filled in before the pieces are joined, so that an error can name the
            // piece's own file and line.
            string Part(string folder, string name) => Fill(Path.Combine(root, Texts, folder, name + ".xml"), words);
        }
    }

    /// <summary>Of those who have one from the first picture to the last.</summary>
    static string? OwnFilm(Weapon weapon) => weapon switch
    {
        Weapon.Pin => "spiral",
        Weapon.Claw => "vanish",
        Weapon.Hammer => "asleep",
        _ => null,
    };

    /// <summary>Who strikes fast comes otherwise than who strikes hard.</summary>
    static string Arrival(Weapon weapon) => weapon switch
    {
        Weapon.Bow or Weapon.Wand or Weapon.Fan => "swarm",
        Weapon.Blade => "flashes",
        Weapon.Anchor or Weapon.Cannon => "fall",
        Weapon.Shears or Weapon.Gauntlet or Weapon.Spear => "surge",
        _ => "gate",
    };

    static Product Scene(string name, string text) => new($"{Folder}{name}.prefab", text, () => System.Text.Encoding.UTF8.GetBytes(text));

    /// <summary>The file that the game opens: it says which scene is played, and sounds with it.</summary>
    static Product Movie(string name, string scene, string inputs = "", Func<Pressing>? sound = null) =>
        new($"{PelsoPathGetter.CriMovieBasePath}{name}.usm.bytes", scene + inputs, () =>
        {
            var stream = new MemoryStream();
            using (var archive = new ZipArchive(stream, ZipArchiveMode.Create))
            {
                Add(MovieFile.SceneName, System.Text.Encoding.UTF8.GetBytes($"""<template><use template="Movies/{scene}" at="fill"/></template>"""));
                if (sound != null)
                {
                    var (table, waves) = Press.Bind([(name, sound())]);
                    Add(MovieFile.SoundTable, table);
                    Add(MovieFile.SoundWaves, waves);
                }

                // A zip being created allows one open entry at a time, and an entry's time cannot
                // be set once it is open. Hence the time comes before Open, and the stream closes
                // before the next Add.
                void Add(string entry, byte[] bytes)
                {
                    var made = archive.CreateEntry(entry);
                    // The hour of the build would make the same movie another file each time.
                    made.LastWriteTime = Worlds.Calendar.Opening;
                    using var file = made.Open();
                    file.Write(bytes);
                }
            }
            // The zip's directory is written when the archive is disposed, so the bytes are taken
            // only after its block. ToArray still works on the closed stream.
            return stream.ToArray();
        });

    /// <summary>Puts words into the places that name them in braces.</summary>
    static string Fill(string file, Dictionary<string, string> words)
    {
        var text = File.ReadAllText(file);
        return Place().Replace(text, place => words.TryGetValue(place.Groups[1].Value, out var word)
            ? SecurityElement.Escape(word).Replace("\n", "&#10;")
            : throw new TextFileException(file, text[..place.Index].Count(sign => sign == '\n') + 1, $"nothing is called '{place.Groups[1].Value}'"));
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Place();
}
