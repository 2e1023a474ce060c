namespace Vitrail.Engine;

/// <summary>A joint's pose at a moment of a clip.</summary>
/// <param name="Time">Seconds from the clip's start.</param>
/// <param name="Easing">How the pose is reached from the key before; null for a smooth curve through all keys.</param>
public readonly record struct JointKey(float Time, JointPose Pose, Easing? Easing = null);

/// <summary>A named movement of joints. Players share it; each has its own <see cref="ClipState"/>.</summary>
public sealed class Clip(string name, float length, bool loops, params JointTrack[] tracks)
{
    public const float FramesPerSecond = 30;

    public string Name { get; } = name;

    /// <summary>Seconds.</summary>
    public float Length { get; } = length;

    public bool Loops { get; } = loops;
    public IReadOnlyList<JointTrack> Tracks => tracks;

    /// <summary>The same movement under another name.</summary>
    public Clip Named(string other) => new(other, Length, Loops, tracks);

    internal ReadOnlySpan<JointTrack> TrackSpan => tracks;

    /// <summary>The time within the clip that a running time shows.</summary>
    internal float Within(float time)
    {
        if (Length <= 0)
            return 0;
        if (!Loops)
            return Math.Clamp(time, 0, Length);
        var turns = time / Length;
        return (turns - MathF.Floor(turns)) * Length;
    }
}

/// <summary>How one joint moves in a clip: keys in order of time.</summary>
public sealed class JointTrack
{
    private readonly JointKey[] keys;
    private readonly JointPose[] slopes;
    private readonly float loopLength;

    /// <param name="loopLength">Seconds after which the first key repeats; 0 for a clip that ends.</param>
    public JointTrack(string joint, float loopLength, params JointKey[] keys)
    {
        if (keys.Length == 0)
            throw new ArgumentException($"Joint \"{joint}\" has no key");
        Joint = joint;
        this.loopLength = loopLength;
        this.keys = keys;
        slopes = new JointPose[keys.Length];
        for (var i = 0; i < keys.Length; i++)
            slopes[i] = SlopeAt(i);
    }

    public string Joint { get; }

    internal JointPose Sample(float time)
    {
        var last = keys.Length - 1;
        if (last == 0)
            return keys[0].Pose with { Moved = 1 };
        var next = 0;
        while (next <= last && keys[next].Time <= time)
            next++;
        if (next is > 0 && next <= last)
            return Between(next - 1, next, keys[next].Time - keys[next - 1].Time, time - keys[next - 1].Time);
        if (loopLength <= 0)
            return keys[next == 0 ? 0 : last].Pose with { Moved = 1 };
        var since = next == 0 ? time + loopLength - keys[last].Time : time - keys[last].Time;
        return Between(last, 0, keys[0].Time + loopLength - keys[last].Time, since);
    }

    private JointPose Between(int from, int to, float span, float since)
    {
        if (span <= 0)
            return keys[to].Pose with { Moved = 1 };
        var t = since / span;
        ref readonly var a = ref keys[from];
        ref readonly var b = ref keys[to];
        if (b.Easing is { } easing)
            return Mix(a.Pose, b.Pose, easing.Evaluate(t));

        var t2 = t * t;
        var t3 = t2 * t;
        var start = (t3 - 2 * t2 + t) * span;
        var end = (t3 - t2) * span;
        ref readonly var out_ = ref slopes[from];
        ref readonly var in_ = ref slopes[to];
        var pose = Mix(a.Pose, b.Pose, 3 * t2 - 2 * t3);
        pose.Angle += start * out_.Angle + end * in_.Angle;
        pose.X += start * out_.X + end * in_.X;
        pose.Y += start * out_.Y + end * in_.Y;
        pose.Width += start * out_.Width + end * in_.Width;
        pose.Height += start * out_.Height + end * in_.Height;
        return pose;
    }

    /// <summary>Angles are interpolated as written, so that a key of 360 is a full turn.</summary>
    private static JointPose Mix(in JointPose a, in JointPose b, float t) =>
        new(
            a.Angle + (b.Angle - a.Angle) * t,
            a.X + (b.X - a.X) * t,
            a.Y + (b.Y - a.Y) * t,
            a.Width + (b.Width - a.Width) * t,
            a.Height + (b.Height - a.Height) * t
        )
        {
            Moved = 1,
        };

    /// <summary>Change per second at a key; none where the curve turns back, rests, or meets an eased stretch.</summary>
    private JointPose SlopeAt(int i)
    {
        var still = new JointPose(0, 0, 0, 0, 0);
        var last = keys.Length - 1;
        if (last == 0 || (loopLength <= 0 && (i == 0 || i == last)))
            return still;
        var before = keys[i == 0 ? last : i - 1];
        var here = keys[i];
        var after = keys[i == last ? 0 : i + 1];
        if (here.Easing != null || after.Easing != null)
            return still;
        var since = here.Time - before.Time + (i == 0 ? loopLength : 0);
        var until = after.Time - here.Time + (i == last ? loopLength : 0);
        if (since <= 0 || until <= 0)
            return still;
        return new(
            Slope(before.Pose.Angle, here.Pose.Angle, after.Pose.Angle),
            Slope(before.Pose.X, here.Pose.X, after.Pose.X),
            Slope(before.Pose.Y, here.Pose.Y, after.Pose.Y),
            Slope(before.Pose.Width, here.Pose.Width, after.Pose.Width),
            Slope(before.Pose.Height, here.Pose.Height, after.Pose.Height)
        );

        float Slope(float a, float b, float c)
        {
            var arriving = (b - a) / since;
            var leaving = (c - b) / until;
            if (arriving * leaving <= 0)
                return 0;
            var mean = (arriving * until + leaving * since) / (since + until);
            // At most three times the gentler side, or the curve would swing past its keys.
            return MathF.Sign(mean) * MathF.Min(MathF.Abs(mean), 3 * MathF.Min(MathF.Abs(arriving), MathF.Abs(leaving)));
        }
    }
}
