/*
 * Starts a task on construction that advances a vibration in steps of 0.02 s and applies it to the
 * local position of the body's "Renderer" child. Without that child nothing starts and IsCompleted
 * is true from the beginning.
 */
namespace Vitrail.Battle;

/// <summary>Shakes the visuals of a body without moving it. Runs as a task, so it goes on during a hit stop.</summary>
internal sealed class BodyVibration
{
    private const float Step = 0.02f;

    private readonly Vibration? vibration;
    private readonly TaskHandle? task;

    public BodyVibration(SceneObject body, float xAmplitude, float duration, int frequency, bool shouldDecay, float decayConstant)
    {
        if (body.FindChild("Renderer") is not { } visuals)
            return;
        vibration = new(new Pos(visuals.Transform), xAmplitude, duration, frequency, shouldDecay, decayConstant);
        task = Tasks.Run(Run(vibration));
    }

    public bool IsCompleted => task is not { IsRunning: true };

    public void Stop()
    {
        // Covers the missing child too, so neither field is null below. The task stops first, so
        // it cannot update a vibration that has been stopped.
        if (IsCompleted)
            return;
        task!.Stop();
        vibration!.Stop();
    }

    private static IEnumerator<Wait> Run(Vibration vibration)
    {
        while (!vibration.Completed)
        {
            yield return Wait.Seconds(Step);
            vibration.Update(Step);
        }
    }

    private sealed class Pos(Transform transform) : LocalPosition
    {
        public Vector2 Get() => transform.LocalPosition;

        /// <summary>
        /// Only X and Y change; the visuals keep their Z.
        /// </summary>
        public void Set(Vector2 position) => transform.LocalPosition = new(position.X, position.Y, transform.LocalPosition.Z);
    }
}
