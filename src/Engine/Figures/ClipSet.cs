namespace Vitrail.Engine;

/// <summary>
/// Clips in order and the joints that they move, put together once for all copies of an object. A clip called
/// "Idle@great" is no clip of its own: it is how "Idle" looks in the stance "great".
/// </summary>
public sealed class ClipSet
{
    private const char StanceMark = '@';

    private readonly Clip[] all;
    private readonly int[][] jointOfTrack;
    private readonly Dictionary<(int Clip, string Stance), int> stances = [];

    public ClipSet(IEnumerable<Clip> clips)
    {
        var sorted = clips.ToLookup(clip => clip.Name.Contains(StanceMark));
        Clips = [.. sorted[false]];
        all = [.. Clips, .. sorted[true]];
        var joints = new List<string>();
        var indices = new Dictionary<string, int>();
        jointOfTrack = Array.ConvertAll(all, clip => clip.Tracks.Select(track => IndexOf(track.Joint)).ToArray());
        Joints = [.. joints];
        for (var i = Clips.Length; i < all.Length; i++)
        {
            var name = all[i].Name;
            var cut = name.IndexOf(StanceMark);
            var clip = Array.FindIndex(Clips, clip => clip.Name == name[..cut]);
            if (clip < 0)
                throw new FormatException($"clips: there is no \"{name[..cut]}\" for \"{name}\"");
            stances[(clip, name[(cut + 1)..])] = i;
        }

        int IndexOf(string joint)
        {
            if (!indices.TryGetValue(joint, out var index))
            {
                indices[joint] = index = joints.Count;
                joints.Add(joint);
            }
            return index;
        }
    }

    public static ClipSet Empty { get; } = new([]);

    public Clip[] Clips { get; }
    internal string[] Joints { get; }

    /// <summary>Samples a clip at a time; joints that it does not animate keep their values in the pose.</summary>
    internal void Sample(int clip, string stance, float time, JointPose[] pose)
    {
        if (stance != "" && stances.TryGetValue((clip, stance), out var other))
        {
            // Other stances take their own time; the clip's length is the one that the game counts with.
            time *= all[other].Length / MathF.Max(all[clip].Length, 0.001f);
            clip = other;
        }
        var tracks = all[clip].TrackSpan;
        var joints = jointOfTrack[clip];
        time = all[clip].Within(time);
        for (var i = 0; i < tracks.Length; i++)
            pose[joints[i]] = tracks[i].Sample(time);
    }

    /// <summary>The same, blended over the pose by a weight.</summary>
    internal void SampleOver(int clip, float time, float share, JointPose[] pose)
    {
        var tracks = all[clip].TrackSpan;
        var joints = jointOfTrack[clip];
        time = all[clip].Within(time);
        for (var i = 0; i < tracks.Length; i++)
        {
            ref var joint = ref pose[joints[i]];
            joint = JointPose.Blend(joint, tracks[i].Sample(time), share);
        }
    }
}
