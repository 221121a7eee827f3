using System.Collections.Concurrent;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The sheets of World/looks: everything about the cast's looks that people edit.</summary>
sealed class LookBook
{
    const string Folder = "World/looks", Heroic = "heroic", Talking = "talking", TalkingArmed = "talkingArmed";

    readonly IReadOnlyList<Costume> _allClothes;
    readonly IReadOnlyList<FaceMood> _allFaces;

    public IReadOnlyList<HeroLook> Heroes { get; }
    public IReadOnlyList<Costume> Costumes { get; }
    public IReadOnlyList<Suit> Suits { get; }
    public IReadOnlyList<Pose> Poses { get; }
    public IReadOnlyList<FaceMood> Faces { get; }
    public IReadOnlyList<Moment> Moments { get; }
    public IReadOnlyList<CardLook> Cards { get; }
    public IReadOnlyList<CutInLook> CutIns { get; }

    /// <summary>The same for the blow that ends a fight.</summary>
    public IReadOnlyList<CutInLook> Finishers { get; }

    readonly ILookup<string, (SceneLayer Layer, string Source)> _scenes;

    static readonly ConcurrentDictionary<string, Lazy<LookBook>> _read = [];

    /// <summary>The one that all makers share, and with it the heroes that one of them has dressed.</summary>
    public static LookBook Of(string root) => _read.GetOrAdd(root, _ => new(() => new(root))).Value;

    /// <param name="root">the folder of the checkout</param>
    public LookBook(string root)
    {
        var hair = Sheet("hair").Rows.Select(row => (Hero: row.Int("hero"), Part: HairPart.Read(row))).ToLookup(h => h.Hero, h => h.Part);
        var builds = Sheet("builds").Rows.ToDictionary(row => row.Int("hero"), Build.Read);
        Heroes = Read("heroes", (row, source) => HeroLook.Read(row, source, builds[row.Int("id")], [.. hair[row.Int("id")]]));
        Costumes = Read("costumes", (row, _) => Costume.Read(row));
        _allClothes = [.. Costumes, .. Read("wardrobe", (row, _) => Costume.Read(row))];
        Suits = Read("suits", (row, _) => ContentBuild.Heroes.Suit.Read(row));
        HashSet<string> names = [];
        var poses = Read("poses", ReadPose);
        Poses = [.. poses, .. Read("scenePoses", ReadPose)];
        _allFaces = Read("faces", (row, source) => Once(row, "face", FaceMood.Read(row, source)));
        Faces = [.. _allFaces.Where(f => !f.Name.Contains('.'))];
        Moments = Read("motions", (row, source) => Checked(row, Moment.Read(row, source)));
        _scenes = Read("scenes", (row, source) => (Layer: Checked(row, SceneLayer.Read(row)), source)).ToLookup(row => row.Layer.Scene);
        Cards = Read("cards", (row, source) => Checked(row, CardLook.Read(row, source)));
        CutIns = Read("cutins", (row, source) => Checked(row, CutInLook.Read(row, source)));
        Finishers = Read("finishers", (row, source) => Checked(row, CutInLook.Read(row, source)));
        MotionSource = string.Join('\n', [.. poses.Select(p => p.Source), .. _allFaces.Select(f => f.Source), .. Moments.Select(m => m.Source)]);

        Pose ReadPose(TextRow row, string source) => Once(row, "pose", ContentBuild.Heroes.Pose.Read(row, source));

        T Once<T>(TextRow row, string kind, T look) =>
            names.Add($"{kind} '{row[kind]}'") ? look : throw row.Wrong($"the {kind} '{row[kind]}' stands twice");

        TextTable Sheet(string name) => TextTable.Load(Path.Combine(root, Folder, name + ".tsv"));

        List<T> Read<T>(string name, Func<TextRow, string, T> read)
        {
            var sheet = Sheet(name);
            return [.. sheet.Rows.Select(row => read(row, row.Whole(sheet)))];
        }
    }

    /// <summary>Everything the sheets say about poses, faces and motions, to tell whether a rig is out of date.</summary>
    public string MotionSource { get; }

    /// <summary>All that a hero can wear, by number; the suit is one of them.</summary>
    public IEnumerable<int> CostumesOf(int hero) =>
        [.. Costumes.Where(c => c.Hero == hero).Select(c => c.Number), .. Suits.Where(s => s.Hero == hero).Select(_ => ContentBuild.Heroes.Suit.Number)];

    /// <summary>All that the sheets say about a hero in a costume, to tell whether a picture is out of date.</summary>
    public string SourceOf(int hero, int costume) =>
        Hero(hero).Source + Pose("stand", hero, costume == ContentBuild.Heroes.Suit.Number).Stance
        + (costume == ContentBuild.Heroes.Suit.Number ? $"{Suit(hero)}{Wear(hero, 1)}" : $"{Wear(hero, costume)}");

    public string SourceOf(int hero, Framing look) => SourceOf(hero, look.Costume, look.Pose, look.Face);

    public string SourceOf(int hero, int costume, string pose, string face) => SourceOf(hero, costume) + Pose(pose).Source + Face(face, hero).Source;

    public IEnumerable<SceneLayer> Scenes => _scenes.SelectMany(scene => scene).Select(row => row.Layer);

    /// <summary>What a still shows, from the furthest to the nearest.</summary>
    public IReadOnlyList<SceneLayer> SceneOf(string scene) => [.. _scenes[scene].Select(row => row.Layer)];

    /// <summary>What the sheets say about it, and about the heroes who are in it.</summary>
    public string SceneSourceOf(string scene) => string.Join('\n', _scenes[scene].Select(row => row.Source + row.Layer switch
    {
        { Who: { } who } => SourceOf(who.Hero, who.Costume, row.Layer.Word(1), row.Layer.Word(2)),
        { What: "someone" } => Pose(row.Layer.Word(1)).Source + Face(row.Layer.Word(2)).Source,
        _ => "",
    }));

    public HeroLook Hero(int id) => Heroes.First(h => h.Id == id);
    public HeroLook Hero(int id, SKColor? dye) => dye is { } hair ? Hero(id).Dyed(hair) : Hero(id);
    public HeroLook Hero(CardLook card) => Hero(card.Hero, card.Hair);
    public Costume Wear(int hero, int number) => _allClothes.First(c => c.Hero == hero && c.Number == number);
    public Suit Suit(int hero) => Suits.First(s => s.Hero == hero);
    public Pose Pose(string name) => Poses.First(p => p.Name == name);

    /// <summary>A hero's own way to hold a pose, such as "stand.9", takes the place of the common one. Who wears the suit stands like a hero.</summary>
    /// <param name="talks">whether the hero is with others, and so stands quietly</param>
    public Pose Pose(string name, int hero, bool suited = false, bool talks = false)
    {
        var frame = new Frame(Hero(hero).Build);
        var special = (talks ? Own(suited ? TalkingArmed : Talking) : null) ?? (suited ? Own(Heroic) : null);
        var stance = special ?? Own("stand") ?? Pose("stand");
        if (special != null)
            switch (name)
            {
                case "stand" or "guard": return On(stance, stance);
                case "breathe" or "guardB": return On(stance.Breathing, stance);
            }
        if (name == "breathe" && Own("stand") != null) return On(stance.Breathing, stance);
        // a foot on the weapon comes down before that is used
        if (special is { IsPropped: true }) stance = Own(TalkingArmed) ?? Pose("stand");
        var (own, common) = (Own(name), Pose(name));
        return On(own ?? common, own != null || common.Planted || stance.IsPropped ? stance : common);

        Pose On(Pose pose, Pose feet)
        {
            var stood = pose.On(feet, frame.LegLength);
            return stance.IsPropped ? new RaisedFoot(frame).Keep(stood, stance) : stood;
        }

        Pose? Own(string pose) => OwnPose(pose, hero);
    }

    public Pose? OwnPose(string name, int hero) => Poses.FirstOrDefault(p => p.Name == $"{name}.{hero}");

    public FaceMood Face(string name) => Faces.First(f => f.Name == name);

    /// <summary>A hero's own way to make a face, such as "idle.3", takes the place of the common one.</summary>
    public FaceMood Face(string name, int hero) => _allFaces.FirstOrDefault(f => f.Name == $"{name}.{hero}") ?? Face(name);

    Moment Checked(TextRow row, Moment moment)
    {
        if (moment.Rig != RigKind.Chaos) CheckPose(row, moment.Pose);
        if (moment.Rig != RigKind.Large || moment.IsTransformation) CheckFace(row, moment.Face);
        if (moment.Rig == RigKind.Small && !SmallHead.Faces.Contains(moment.Face)) throw row.Wrong($"small figures cannot make the face '{moment.Face}'");
        return moment;
    }

    SceneLayer Checked(TextRow row, SceneLayer layer)
    {
        // before someone's own words stand who it is, the pose and the face
        var words = (layer.What, layer.Words) switch { ("me", var all) => all, ("someone", [_, _, _, .. var own]) => own, _ => [] };
        if (Array.Find(words, word => !(word.Split('=') is [var value, _] ? IsValue(value) : SceneLayer.Tells(word))) is { } unknown)
            throw row.Wrong($"'{unknown}' in column 'words' has no meaning there");
        return layer;

        bool IsValue(string name) =>
            name is "Floor" or "Edge" or "Wall" or "Right" or "Up" or LoudMouth.Value or LoudMouth.Jaw or Glance.Aside or Glance.Down or Grief.Value
                || Poses[0].Values.ContainsKey(name) || _allFaces[0].Values.ContainsKey(name);
    }

    CutInLook Checked(TextRow row, CutInLook look)
    {
        if (look.Pose != null) CheckPose(row, look.Pose);
        CheckFace(row, look.Face);
        return look;
    }

    void CheckPose(TextRow row, string pose)
    {
        if (Poses.All(p => p.Name != pose)) throw row.Wrong($"no pose '{pose}' in poses.tsv");
    }

    void CheckFace(TextRow row, string face)
    {
        if (Faces.All(f => f.Name != face)) throw row.Wrong($"no face '{face}' in faces.tsv");
    }

    CardLook Checked(TextRow row, CardLook card)
    {
        if (Heroes.All(h => h.Id != card.Hero)) throw row.Wrong($"no hero {card.Hero} in heroes.tsv");
        if (card.Costume != ContentBuild.Heroes.Suit.Number && _allClothes.All(c => c.Hero != card.Hero || c.Number != card.Costume))
            throw row.Wrong($"hero {card.Hero} has no costume {card.Costume} in costumes.tsv or wardrobe.tsv");
        CheckPose(row, card.Pose);
        CheckFace(row, card.Face);
        var holds = card.Costume == ContentBuild.Heroes.Suit.Number
            || SceneOf(card.Scene).Any(static layer => layer.What == "me" && layer.Named<PropKind>() != PropKind.None);
        if (holds != Pose(card.Pose).IsArmed) throw row.Wrong($"the pose '{card.Pose}' {(holds ? "has no hand for the prop or weapon" : "needs a prop")}");
        return card;
    }
}
