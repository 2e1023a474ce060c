namespace Vitrail.Showroom;

/// <summary>
/// Runs an entity world in fixed steps, independent of the frame rate. The simulation is up to one step ahead of the clock and bodies are
/// interpolated between the last two steps, so they move smoothly and respond immediately.
/// </summary>
public sealed class FixedStepRunner(EntityWorld world, EntitySystem bodies) : Component
{
    private const double Epsilon = 1e-6;

    /// <summary>A step longer than this, in units, is a teleport and is not interpolated.</summary>
    private const float MaxStride = 1.5f;

    private readonly List<Body> shown = [];
    private double played;
    private double time;

    /// <summary>Raised before every step, with its seconds.</summary>
    public event Action<float>? Stepping;

    protected override void OnFrame()
    {
        RestorePositions();
        var step = Clock.FixedStep;
        for (time += Clock.Delta; played < time - Epsilon; played += step)
        {
            Remember();
            Stepping?.Invoke((float)step);
            world.Update((float)step);
        }
        Interpolate((float)((played - time) / step));
    }

    private void Remember()
    {
        shown.Clear();
        foreach (var entity in bodies.ActiveEntities)
        {
            var transform = entity.GetComponent<EntitySceneObjectComponent>()!.SceneObject!.Transform;
            shown.Add(new(transform, transform.Position));
        }
    }

    /// <param name="behind">The fraction of a step by which the clock is behind the last one.</param>
    private void Interpolate(float behind)
    {
        if (behind < Epsilon)
            return;
        for (var i = 0; i < shown.Count; i++)
        {
            var body = shown[i];
            var now = body.Transform.Position;
            var way = body.Before - now;
            if (way.Length > MaxStride)
                continue;
            body.Transform.Position = now + way * behind;
            shown[i] = body with { Now = now, Shown = body.Transform.Position };
        }
    }

    private void RestorePositions()
    {
        for (var i = 0; i < shown.Count; i++)
        {
            var body = shown[i];
            // Other code may have repositioned the body meanwhile.
            if (body.Now is { } now && body.Transform.Position.Equals(body.Shown))
                body.Transform.Position = now;
            shown[i] = body with { Now = null };
        }
    }

    /// <param name="Before">The place before the last step.</param>
    /// <param name="Now">The place after it, while the body is shown elsewhere.</param>
    private readonly record struct Body(Transform Transform, Vector3 Before, Vector3? Now = null, Vector3 Shown = default);
}
