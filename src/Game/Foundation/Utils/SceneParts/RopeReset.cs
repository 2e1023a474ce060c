/*
 * Measures in OnStarted how chain and spike hang from the handle, and on a reset restores both
 * before the rope, while the owner is inactive.
 */
namespace Vitrail.Foundation.SceneParts;

/// <summary>Puts a weapon's chain and spike back to its handle, as they hung at first.</summary>
public sealed class RopeReset : Component
{
    private Vector3 diffFromChainToHandle,
        diffFromSpikeToHandle;

    public Rope rope { get; set; }
    public Transform chain { get; set; }
    public Transform spike { get; set; }
    public Transform handle { get; set; }

    /// <summary>
    /// Before OnStarted has run both offsets are zero, which would put chain and spike right on the
    /// handle.
    /// </summary>
    public void ResetToInitialState()
    {
        Owner.Active = false;
        chain.Position = handle.Position + diffFromChainToHandle;
        spike.Position = handle.Position + diffFromSpikeToHandle;
        rope.Reset();
        Owner.Active = true;
    }

    protected override void OnStarted()
    {
        diffFromChainToHandle = chain.LocalPosition - handle.LocalPosition;
        diffFromSpikeToHandle = spike.LocalPosition - handle.LocalPosition;
    }
}
