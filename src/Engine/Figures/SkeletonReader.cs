/*
 * Turns a skeleton's JSON into a Skeleton in which bones, slots and animated values are found by
 * number instead of by name. Read gathers the names of bones and slots first, because animations,
 * parents and slots are all resolved through them. Each animation goes through ReadAnimation,
 * which calls itself for the one it is like and collects the results in animations. An unknown
 * bone, slot or bone channel throws a FormatException, while an unknown drawing becomes null and
 * leaves its slot empty.
 */
using System.Numerics;
using System.Text.Json;

namespace Quenmara.Engine;

/// <summary>Reads a skeleton from its file.</summary>
sealed class SkeletonReader(ReadOnlyMemory<byte> json, IReadOnlyDictionary<string, Picture> pictures)
{
    readonly JsonElement root = JsonDocument.Parse(json).RootElement;
    readonly Dictionary<string, Animation> animations = [];
    string[] boneNames = [], slotNames = [];

    public Skeleton Read()
    {
        boneNames = Names("bones");
        slotNames = Names("slots");
        foreach (var animation in root.GetProperty("animations").EnumerateObject()) ReadAnimation(animation.Name);
        var slots = root.GetProperty("slots").EnumerateArray().ToArray();
        float[] box = [.. root.GetProperty("box").EnumerateArray().Select(side => side.GetSingle())];
        // The rest values follow the layout that FigurePose.Place counts on: five for each bone,
        // then one opacity for each slot, 1 if the file gives none. Two bones and three slots make
        // 2 * 5 + 3 = 13 values.
        return new(new(box[0], box[1], box[2], box[3]),
            [.. root.GetProperty("bones").EnumerateArray().Select(ReadBone)], Array.ConvertAll(slots, ReadSlot),
            [.. boneNames.SelectMany(_ => FigurePose.BoneAtRest), .. slots.Select(slot => slot.TryGetProperty("alpha", out var alpha) ? alpha.GetSingle() : 1)],
            pictures, animations);
    }

    string[] Names(string list) => [.. root.GetProperty(list).EnumerateArray().Select(item => item.GetProperty("name").GetString()!)];

    int Bone(string name) => Array.IndexOf(boneNames, name) is >= 0 and var index ? index : throw new FormatException($"the skeleton has no bone {name}");

    int Slot(string name) => Array.IndexOf(slotNames, name) is >= 0 and var index ? index : throw new FormatException($"the skeleton has no slot {name}");

    /// <summary>
    /// A bone without a parent gets -1, which PlaceBones takes as standing alone. The file has to
    /// list parents before their children, since PlaceBones uses the parent's finished matrix.
    /// </summary>
    Bone ReadBone(JsonElement bone) => new(
        bone.TryGetProperty("parent", out var parent) ? Bone(parent.GetString()!) : -1,
        new Vector2(bone.GetProperty("x").GetSingle(), bone.GetProperty("y").GetSingle()));

    Slot ReadSlot(JsonElement slot)
    {
        // A slot that names a picture is fixed, and Dress passes it over; one that names none
        // starts empty and can be dressed.
        bool isFixed = slot.TryGetProperty("picture", out var picture);
        return new(slot.GetProperty("name").GetString()!, Bone(slot.GetProperty("bone").GetString()!), isFixed ? Picture(picture) : null, !isFixed);
    }

    Picture? Picture(JsonElement name) => pictures.GetValueOrDefault(name.GetString()!);

    /// <summary>One that is like another begins with all that the other has.</summary>
    Animation ReadAnimation(string name)
    {
        // It may have been read already, as the model of an earlier one.
        if (animations.TryGetValue(name, out var known)) return known;
        var source = root.GetProperty("animations").GetProperty(name);
        var model = source.TryGetProperty("like", out var like) ? ReadAnimation(like.GetString()!) : null;
        // Copies of the model's entries, keyed by place: a channel given here replaces the model's
        // whole track for it, and the others stay inherited.
        var moves = new Dictionary<int, KeyTrack>(model?.moves ?? []);
        var shows = new Dictionary<int, Showing>(model?.shows ?? []);
        foreach (var (bone, channel) in Channels(source, "bones")) moves[FigurePose.Place(Bone(bone), ChannelOf(channel.Name))] = new(Keys(channel.Value));
        // Channels other than the picture set the slot's opacity, which lies behind the values of
        // all bones: with three bones, slot 2 has place 3 * 5 + 2 = 17.
        foreach (var (slot, channel) in Channels(source, "slots"))
            if (channel.Name == "picture") shows[Slot(slot)] = ReadShowing(channel.Value);
            else moves[FigurePose.Place(boneNames.Length, 0) + Slot(slot)] = new(Keys(channel.Value));
        // Comes after the slots' own channels, so it wins where both set a picture.
        ReadShow(source, shows);
        // Without a length of its own it takes the model's, so one that is like no other must give
        // it.
        return animations[name] = new(name, source.TryGetProperty("length", out var length) ? length.GetSingle() : model!.length, [.. moves], [.. shows]);
    }

    static IEnumerable<(string Part, JsonProperty Channel)> Channels(JsonElement animation, string parts) =>
        !animation.TryGetProperty(parts, out var moved) ? [] :
        from part in moved.EnumerateObject() from channel in part.Value.EnumerateObject() select (part.Name, channel);

    static Channel ChannelOf(string name) => name switch
    {
        "x" => Channel.X,
        "y" => Channel.Y,
        "turn" => Channel.Rotation,
        "sx" => Channel.ScaleX,
        "sy" => Channel.ScaleY,
        _ => throw new FormatException($"bones have no channel {name}"),
    };

    static KeyFrame[] Keys(JsonElement keys) => [.. keys.EnumerateArray().Select(key => new KeyFrame(key[0].GetSingle(), key[1].GetSingle(), EaseOf(key)))];

    /// <summary>
    /// The third item of a key is optional: [0.5, 90] is eased softly. The name of an ease may be
    /// written in any case.
    /// </summary>
    static Ease EaseOf(JsonElement key) => key.GetArrayLength() > 2 ? Enum.Parse<Ease>(key[2].GetString()!, ignoreCase: true) : Ease.Soft;

    /// <summary>
    /// Each key's value is its own number in the list, which Showing uses as the index of the
    /// picture. [[0, "a"], [0.4, "b"]] becomes the keys (0, 0) and (0.4, 1) with the pictures a and
    /// b.
    /// </summary>
    Showing ReadShowing(JsonElement keys) => new(
        new([.. keys.EnumerateArray().Select((key, number) => new KeyFrame(key[0].GetSingle(), number, Ease.Hold))]),
        [.. keys.EnumerateArray().Select(key => Picture(key[1]))]);

    /// <summary>While the animation plays, all slots whose names begin alike show one picture.</summary>
    void ReadShow(JsonElement animation, Dictionary<int, Showing> shows)
    {
        // A single key with the number 0 points to the only picture at all times. Where two
        // beginnings fit the same slot, the later one in the file wins.
        if (!animation.TryGetProperty("show", out var show)) return;
        foreach (var picture in show.EnumerateObject())
            for (int slot = 0; slot < slotNames.Length; slot++)
                if (slotNames[slot].StartsWith(picture.Name, StringComparison.Ordinal)) shows[slot] = new(new([new(0, 0)]), [Picture(picture.Value)]);
    }
}
