/*
 * Moves its object from point to point with one tween that is set up anew for each leg. Play waits
 * a frame and then runs Begin, which measures the first leg and calls RunLeg. The tween's Finished
 * callback counts the leg and calls RunLeg again, until Stop clears isPlay or the legs are used
 * up.
 */
namespace Vitrail.Foundation;

/// <summary>Moves an effect round a way of points, always at the same speed.</summary>
public sealed class ParticleMoveEffect : Component
{
    private const int LegsWithoutLoop = 4;

    /// <summary>Seconds of the first leg.</summary>
    public float duration = 4;

    /// <summary>Runs without end.</summary>
    public bool loop;
    public TweenPosition? tweenPosition;

    /// <summary>Shown while it moves.</summary>
    public SceneObject? particle;
    public SceneObject[] point = [];
    private bool isPlay = true;
    private int count;
    private float distance;

    public void Play()
    {
        // A way needs at least two points.
        if (point.Length > 1)
            Tasks.WaitNextFrameThenInvoke(Begin, this);
    }

    public void Stop()
    {
        if (tweenPosition == null)
            return;
        isPlay = false;
        tweenPosition.Stop();
        particle?.Active = false;
    }

    protected override void OnDeactivated() => Stop();

    private void Begin()
    {
        particle?.Active = true;
        isPlay = true;
        count = 0;
        distance = Way(0).Length;
        RunLeg();
    }

    private void RunLeg()
    {
        if (!isPlay || !loop && count >= LegsWithoutLoop)
        {
            Stop();
            return;
        }
        var tween = tweenPosition ??= Owner.GetOrAdd<TweenPosition>();
        // The first leg sets the pace: with a duration of 4 and legs of 100 and 50 units, they
        // take 4 and 2 seconds. If the first leg has no length, each leg takes the full duration.
        var way = Way(count);
        (tween.From, tween.To) = (PlaceOf(count), PlaceOf(count + 1));
        (tween.Easing, tween.Duration) = (Easing.Linear, distance > 0 ? way.Length / distance * duration : duration);
        tween.Finished.Set(_ =>
        {
            count++;
            RunLeg();
        });
        tween.Restart();
    }

    private Vector3 Way(int leg) => PlaceOf(leg + 1) - PlaceOf(leg);

    /// <summary>
    /// The index wraps, so with 4 points leg 3 leads from point 3 back to point 0.
    /// </summary>
    private Vector3 PlaceOf(int index) => point[index % point.Length].Transform.LocalPosition;
}
