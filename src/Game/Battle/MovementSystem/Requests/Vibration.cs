namespace Vitrail.Battle;

/// <summary>What a vibration shakes.</summary>
public interface LocalPosition
{
    Vector2 Get();
    void Set(Vector2 position);
}

/// <summary>Jumps left and right at even intervals, less and less when it decays. What is shaken is up to its owner.</summary>
public sealed class Vibration
{
    private readonly LocalPosition pos;
    private readonly float xAmplitude;
    private readonly float duration;
    private readonly float durationBetweenVibration;
    private readonly float decayConstant;
    private float elapsed;
    private float elapsedSinceLastVibration;
    private int vibrationCount;
    private bool isStopped;

    /// <param name="frequency">Jumps per second.</param>
    public Vibration(LocalPosition pos, float xAmplitude, float duration, int frequency, bool shouldDecay, float decayConstant)
    {
        this.pos = pos;
        this.xAmplitude = xAmplitude;
        this.duration = duration;
        this.decayConstant = shouldDecay ? decayConstant : 0;
        durationBetweenVibration = 1f / frequency;
        Update(0);
    }

    /// <summary>The sideways displacement of this step; zero between two jumps.</summary>
    public Vector2 LocalPosition { get; private set; }

    public bool Completed { get; private set; }

    public void Update(float dt)
    {
        LocalPosition = Vector2.Zero;
        if (isStopped)
            return;
        elapsed += dt;
        elapsedSinceLastVibration += dt;
        if (!Completed && elapsed >= duration)
            Completed = true;
        else if (elapsed == 0 || elapsedSinceLastVibration >= durationBetweenVibration)
            Jump();
        pos.Set(LocalPosition);
    }

    public void Stop()
    {
        isStopped = true;
        pos.Set(Vector2.Zero);
    }

    private void Jump()
    {
        elapsedSinceLastVibration = 0;
        var amplitude = xAmplitude * MathF.Exp(-decayConstant * elapsed);
        LocalPosition = new(vibrationCount++ % 2 == 0 ? -amplitude : amplitude, 0);
    }
}
