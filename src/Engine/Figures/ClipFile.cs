/*
 * Turns clip descriptions in JSON into the Clip objects that players share. Load reads the files,
 * pools their named poses and then builds the clips in turn, through Make or by renaming a clip
 * already built. Make regroups the data: a file lists joints under each key, while a clip needs
 * one track of keys per joint, in seconds and units. ClipKey has its own converter because joint
 * names stand beside the fixed properties "at", "ease" and "pose" in the same object.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>Clips as a file describes them. Times are frames, 30 per second; offsets are hundredths of a unit.</summary>
[HandWritten]
public sealed record ClipFile
{
    /// <summary>Poses that keys may start from, by name. All files that are read together share them.</summary>
    public Dictionary<string, Dictionary<string, JointPose>> Poses { get; init; } = [];

    public Dictionary<string, ClipData> Clips { get; init; } = [];

    /// <summary>Puts the clips of some files together; a later one replaces an earlier one of its name, in the same place.</summary>
    public static Clip[] Load(params IEnumerable<string> paths)
    {
        var files = paths
            .Select(path =>
                (Path: path, File: Resources.Load<ClipFile>(path) ?? throw new InvalidDataException($"There is no file {path}.json"))
            )
            .ToArray();
        // Gathered from all files before any clip is built, so a clip may use a pose from a later
        // file. A repeated name replaces the whole earlier pose; their joints are not merged.
        var poses = new Dictionary<string, Dictionary<string, JointPose>>();
        foreach (var (_, file) in files)
        foreach (var (name, pose) in file.Poses)
            poses[name] = pose;

        var clips = new OrderedDictionary<string, Clip>();
        foreach (var (path, file) in files)
        {
            foreach (var (name, data) in file.Clips)
            {
                try
                {
                    // A clip with Like takes its length, looping and tracks from the other clip;
                    // its own Frames, Loop and Keys are ignored. The lookup sees only clips built
                    // so far, so replacing the source later leaves this one as it was.
                    clips[name] =
                        data.Like == null ? Make(name, data, poses)
                        : clips.TryGetValue(data.Like, out var like) ? like.Named(name)
                        : throw new FormatException($"no clip \"{data.Like}\" stands before it");
                }
                catch (FormatException error)
                {
                    // Make knows neither file nor clip, so both are added to its message here.
                    throw new InvalidDataException($"{path}.json: clips.{name}: {error.Message}", error);
                }
            }
        }
        return [.. clips.Values];
    }

    private static Clip Make(string name, ClipData data, Dictionary<string, Dictionary<string, JointPose>> poses)
    {
        if (data.Keys.Length == 0)
            throw new FormatException("it has no keys");
        var frames = data.Frames > 0 ? data.Frames : data.Keys[^1].At;
        var tracks = new OrderedDictionary<string, List<JointKey>>();
        // Below zero, so that a first key at frame 0 passes the check for rising times.
        var last = -1f;
        foreach (var key in data.Keys)
        {
            if (key.At <= last || key.At > frames)
                throw new FormatException($"the key at {key.At} is not between the one before and the end");
            last = key.At;
            // Later entries win, joint by joint: the named poses in their order, then the key's
            // own joints. An own joint replaces the pose's whole value, not single fields of it.
            var joints = new Dictionary<string, JointPose>();
            foreach (var pose in key.Poses)
            foreach (var (joint, place) in poses.GetValueOrDefault(pose) ?? throw new FormatException($"there is no pose \"{pose}\""))
                joints[joint] = place;
            foreach (var (joint, place) in key.Joints)
                joints[joint] = place;
            // A joint that this key doesn't mention gets no key here, so its track runs on from
            // its previous key to its next. With keys at 0, 6 and 12, a joint named only at 0 and
            // 12 moves across all 12 frames.
            foreach (var (joint, place) in joints)
            {
                if (!tracks.TryGetValue(joint, out var track))
                    tracks[joint] = track = [];
                track.Add(
                    new(
                        key.At / Clip.FramesPerSecond,
                        place with
                        {
                            X = place.X * FigureFile.Unit,
                            Y = place.Y * FigureFile.Unit,
                        },
                        key.Ease
                    )
                );
            }
        }
        var length = frames / Clip.FramesPerSecond;
        // A looping track gets the length so that its last key leads back to its first: with 30
        // frames and keys at 0 and 24, the return takes 6 frames, or 0.2 seconds.
        return new(
            name,
            length,
            data.Loop,
            [.. tracks.Select(track => new JointTrack(track.Key, data.Loop ? length : 0, [.. track.Value]))]
        );
    }
}

[HandWritten]
public sealed record ClipData
{
    /// <summary>The length; that of the last key when it is left out.</summary>
    public float Frames { get; init; }

    public bool Loop { get; init; }

    /// <summary>An earlier clip that moves in the same way.</summary>
    public string? Like { get; init; }

    /// <summary>
    /// In strictly rising order of At, none beyond Frames when that is given. May be empty only if
    /// Like is set.
    /// </summary>
    public ClipKey[] Keys { get; init; } = [];
}

/// <summary>
/// The poses of some joints at a moment: { "at": 6, "ease": "EaseOutCubic", "pose": "Guard", "Chest_M": -12 }. The easing defines how they
/// are reached; "pose" takes a name or several.
/// </summary>
[JsonConverter(typeof(Converter))]
public sealed record ClipKey
{
    public float At { get; init; }
    public Easing? Ease { get; init; }
    public string[] Poses { get; init; } = [];
    public Dictionary<string, JointPose> Joints { get; init; } = [];

    private sealed class Converter : JsonConverter<ClipKey>
    {
        public override ClipKey Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType != JsonTokenType.StartObject)
                throw new JsonException("A key is an object");
            var key = new ClipKey();
            // Each case must leave the reader on the last token of its value, since this Read then
            // steps to the next name or the closing brace.
            while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                var name = reader.GetString()!;
                reader.Read();
                switch (name)
                {
                    case "at":
                        key = key with { At = reader.GetSingle() };
                        break;
                    case "ease":
                        key = key with { Ease = JsonSerializer.Deserialize<Easing>(ref reader, options) };
                        break;
                    case "pose" when reader.TokenType == JsonTokenType.String:
                        key = key with { Poses = [reader.GetString()!] };
                        break;
                    case "pose":
                        key = key with { Poses = JsonSerializer.Deserialize<string[]>(ref reader, options)! };
                        break;
                    default:
                        // Any other name counts as a joint, so a misspelt property ends up here
                        // too. The copies made by "with" share this dictionary, so joints added
                        // before "at" or "ease" are kept.
                        key.Joints[name] = JsonSerializer.Deserialize<JointPose>(ref reader, options);
                        break;
                }
            }
            return key;
        }

        public override void Write(Utf8JsonWriter writer, ClipKey key, JsonSerializerOptions options)
        {
            writer.WriteStartObject();
            writer.WriteNumber("at", key.At);
            if (key.Ease is { } ease)
                writer.WriteString("ease", ease.ToString());
            if (key.Poses.Length > 0)
            {
                // Written as an array even for a single name; Read takes both forms.
                writer.WritePropertyName("pose");
                JsonSerializer.Serialize(writer, key.Poses, options);
            }
            foreach (var (joint, pose) in key.Joints)
            {
                writer.WritePropertyName(joint);
                JsonSerializer.Serialize(writer, pose, options);
            }
            writer.WriteEndObject();
        }
    }
}
