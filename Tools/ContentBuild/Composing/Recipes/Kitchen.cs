/*
 * Mixes the layers of a recipe into one stereo track. Cook works out the length from End, has Add
 * mix in the layers one after another, then adds the room's answer and trims the result. Tone and
 * noise layers come as ready samples from Sources and are set down by Place, while play and spark
 * layers read a list of notes and send them through Note, which plays an instrument. Layers of the
 * kind "sound" must have been replaced by Recipe.Fill before, since Add refuses them.
 */
using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Recipes;

/// <summary>Cooks recipes: drums and effects are made of the same layers.</summary>
public sealed class Kitchen(IReadOnlyDictionary<string, Patch> patches)
{
    /// <summary>All tuned effects stand in the key of D, whose five main notes belong to every key of the music.</summary>
    const int Shift = 2;

    public Track Cook(Recipe recipe)
    {
        var room = recipe.Settings.Number("room");
        var hall = recipe.Settings.Number("hall", 1.2);
        // The track's size is fixed here, so it has to cover the layer that ends last and, if
        // there is a room, its hall. A recipe needs at least one layer, because Max throws on an
        // empty list.
        var length = recipe.Layers.Max(layer => End(layer.Settings, layer.Kind)) + (room > 0 ? hall : 0) + 0.02;
        var track = new Track(Track.Samples(length));
        for (var i = 0; i < recipe.Layers.Count; i++) Add(track, recipe.Layers[i], i + 1);
        // The room answers the mix of all layers, so this has to follow the loop.
        if (room > 0) track.Add(new Room(hall, 7000).Answer(track), room);
        return Master.Trim(track);
    }

    /// <summary>
    /// Gives an upper limit, not the exact end. Eight beats of "play" with nothing else set give 8
    /// * 0.1 + 0.3 + 0.6 = 1.7 seconds. An unknown kind passes here and is reported by Add.
    /// </summary>
    static double End(Fields settings, string kind)
    {
        var at = settings.Number("at");
        var ring = settings.Number("hold", 0.3) + settings.Number("tail", 0.6);
        return kind switch
        {
            "play" => at + Token.Read(settings.Text("notes")).Sum(token => token.Length) * settings.Number("speed", 0.1) + ring,
            "spark" => at + settings.Number("over", 1) + ring,
            _ => at + settings.Number("time", 0.1),
        };
    }

    void Add(Track track, Layer layer, int seed)
    {
        var gain = Track.Gain(layer.Settings.Number("level"));
        // Unknown kinds, waves and instruments are noticed where the text line is not at hand;
        // catching them here ties the message to the layer's line.
        try
        {
            switch (layer.Kind)
            {
                case "tone": Place(track, Sources.Tone(layer.Settings), gain, layer.Settings); break;
                case "noise": Place(track, Sources.Noise(layer.Settings, seed), gain, layer.Settings); break;
                case "play": Notes(track, layer.Settings, gain); break;
                case "spark": Sparks(track, layer.Settings, gain, seed); break;
                default: throw new FormatException($"no layer '{layer.Kind}'");
            }
        }
        catch (FormatException fault)
        {
            throw layer.Line.Wrong(fault.Message);
        }
    }

    void Notes(Track track, Fields settings, double gain)
    {
        var position = settings.Number("at");
        var speed = settings.Number("speed", 0.1);
        var tokens = Token.Read(settings.Text("notes"));
        var pan = settings.Numbers("pan", 0);
        // The pan moves evenly from the first given value to the last: with -0.5 and 0.5, the
        // third of five notes stands at -0.5 + 1 * 2 / 4 = 0. Max avoids a division by zero for a
        // single note.
        for (var i = 0; i < tokens.Count; i++)
        {
            // A rest plays nothing but still moves the position on and counts as a step of the
            // pan. Without "hold", a note sounds for its own length.
            if (!tokens[i].IsRest)
                Note(track, settings, tokens[i].Pitch, position, settings.Number("hold", tokens[i].Length * speed), gain,
                    pan[0] + (pan[^1] - pan[0]) * i / Math.Max(1, tokens.Count - 1), i);
            position += tokens[i].Length * speed;
        }
    }

    void Sparks(Track track, Fields settings, double gain, int seed)
    {
        // A spark draws four times, for time, note, gain and pan in this order, so an added or
        // moved draw changes the whole shower.
        var dice = new Dice(seed);
        var tokens = Token.Read(settings.Text("notes"));
        var count = (int)settings.Number("count", 12);
        for (var i = 0; i < count; i++)
        {
            // The notes are gone through in order, loosely, so that a list which climbs gives a shower which climbs.
            var part = (i + dice.Next()) / count;
            // The draw shifts the index around its place in the list: with 10 notes, part 0.5 and
            // a draw of 0.9 it is 5 + 2.7 - 1.5 = 6.2, so 6. Clamp holds it inside the list at
            // both ends.
            var index = Math.Clamp((int)(part * tokens.Count + dice.Next() * 3 - 1.5), 0, tokens.Count - 1);
            // The shower swells and dies down: about 0.37 at part 0, full just before the middle,
            // and 0.25 at part 1.
            var fade = Math.Sin(Math.PI * (0.12 + 0.8 * part));
            Note(track, settings, tokens[index].Pitch, settings.Number("at") + part * settings.Number("over", 1), settings.Number("hold", 0.1),
                gain * fade * (0.5 + 0.5 * dice.Next()), dice.Next() * 1.6 - 0.8, i);
        }
    }

    void Note(Track track, Fields settings, int pitch, double at, double hold, double gain, double pan, int seed)
    {
        var name = settings.Text("patch", "glass");
        if (!patches.TryGetValue(name, out var patch)) throw new FormatException($"no instrument '{name}'");
        var tail = settings.Number("tail", 0.6);
        var samples = new float[Track.Samples(hold + tail)];
        // The seed contains the note's index, so a repeated pitch gets a different seed each time.
        new Synthesizer(patch).Play(samples, Pitches.Hertz(pitch + Shift), hold, 0.85, seed + pitch);
        Master.Fade(samples, Track.Samples(tail / 2));
        track.Add(samples, gain, pan, Track.Samples(at));
    }

    static void Place(Track track, float[] samples, double gain, Fields settings)
    {
        var pan = settings.Numbers("pan", 0);
        var at = Track.Samples(settings.Number("at"));
        // A fixed pan needs only one piece. A moving one is made in steps of a hundredth of a
        // second, with the pan taken at the start of the piece.
        var piece = pan.Length == 1 ? samples.Length : Track.Rate / 100;
        for (var from = 0; from < samples.Length; from += piece)
            track.Add(samples.AsSpan(from, Math.Min(piece, samples.Length - from)), gain, pan[0] + (pan[^1] - pan[0]) * from / samples.Length, at + from);
    }
}
