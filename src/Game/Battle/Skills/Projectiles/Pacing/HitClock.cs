namespace Vitrail.Battle;

/// <summary>Fires the first time it is asked, and then whenever the interval has passed.</summary>
internal sealed class HitClock(float interval)
{
    private float elapsedSinceLastTick;
    private bool isFirstTick = true;

    public void Update(float dt) => elapsedSinceLastTick += dt;

    /// <summary>The first tick leaves the clock running; later ones reset it and drop the overshoot.</summary>
    public bool TryFire()
    {
        if (isFirstTick)
        {
            isFirstTick = false;
            return true;
        }
        if (elapsedSinceLastTick < interval)
            return false;
        elapsedSinceLastTick = 0;
        return true;
    }
}
