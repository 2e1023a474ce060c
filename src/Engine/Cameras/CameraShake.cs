namespace Vitrail.Engine;

/// <summary>Shakes the camera on its object. Shakes that overlap add up.</summary>
public sealed class CameraShake : Component
{
    private readonly record struct ActiveShake(
        Vector2 Strength,
        float Duration,
        float Vibrato,
        float Smoothness,
        float Randomness,
        float Roll,
        float Angle,
        int Seed,
        float Time
    );

    private readonly List<ActiveShake> running = [];
    private int shakes;

    /// <summary>Units to each side at the start.</summary>
    public Vector2 Strength { get; set; }

    /// <summary>Seconds.</summary>
    public float Duration { get; set; }

    /// <summary>Swings per second.</summary>
    public int Vibrato { get; set; }

    /// <summary>0 jumps from swing to swing, 1 glides.</summary>
    public float Smoothness { get; set; }

    /// <summary>0 swings along one line, 1 in any direction.</summary>
    public float Randomness { get; set; }

    /// <summary>The first swing has a random direction instead of going right.</summary>
    public bool UseRandomInitialAngle { get; set; }

    /// <summary>Degrees about each axis at the start; the picture can only roll about z.</summary>
    public Vector3 Rotation { get; set; }

    /// <summary>Starts a shake with the numbers above; changing them later does not change it.</summary>
    public void Shake()
    {
        if (Duration <= 0)
            return;
        var seed = ++shakes * 1009;
        var angle = UseRandomInitialAngle ? Noise.Hash(seed) * 360 : 0;
        running.Add(new(Strength, Duration, MathF.Max(Vibrato, 1), Smoothness, Randomness, Rotation.Z, angle, seed, 0));
    }

    public void Stop() => running.Clear();

    internal (Vector2 Offset, float Roll) Advance(float seconds)
    {
        Vector2 offset = default;
        var roll = 0f;
        for (var i = running.Count - 1; i >= 0; i--)
        {
            var shaking = running[i] = running[i] with { Time = running[i].Time + seconds };
            if (shaking.Time >= shaking.Duration)
            {
                running.RemoveAt(i);
                continue;
            }
            var left = 1 - shaking.Time / shaking.Duration;
            var swing = shaking.Time * shaking.Vibrato;
            var number = (int)swing;
            var share = Glide(swing - number, shaking.Smoothness);
            var way = Vector2.Lerp(Swing(shaking, number), Swing(shaking, number + 1), share);
            offset += way * shaking.Strength * left;
            roll += way.X * shaking.Roll * left;
        }
        return (offset, roll);
    }

    /// <summary>The end point of a swing, opposite the previous one.</summary>
    private static Vector2 Swing(in ActiveShake shaking, int number) =>
        number == 0
            ? default
            : Vector2.Right.Rotated(
                shaking.Angle + number % 2 * 180 + (Noise.Hash(shaking.Seed + number) - 0.5f) * 180 * shaking.Randomness
            );

    private static float Glide(float share, float smoothness)
    {
        var soft = share * share * (3 - 2 * share);
        var hard = MathF.Min(1, share * 4);
        return hard + (soft - hard) * Math.Clamp(smoothness, 0, 1);
    }
}
