/*
 * Measures at the start how far chain and spike are from the handle, and on a click sets both at
 * those distances from the handle's current place.
 */
namespace Vitrail.Foundation.SceneParts;

/// <summary>For developers' scenes: a button that returns a weapon's chain and spike to their initial offsets.</summary>
public sealed class RopeReset : Component
{
    private Vector3 diffFromChainToHandle,
        diffFromSpikeToHandle;
    private SceneObject? button;

    public Rope rope { get; set; }
    public Transform chain { get; set; }
    public Transform spike { get; set; }
    public Transform handle { get; set; }

    public void ResetToInitialState()
    {
        // The object is inactive while its parts jump and the rope resets, and returns only when
        // both are done.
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
        button = CornerButton.Show("btn_reset", "Reset", ResetToInitialState);
    }

    /// <summary>
    /// The button hangs under a camera's rig, not under this object, so it must be destroyed
    /// separately.
    /// </summary>
    protected override void OnDestroyed() => button?.Destroy();
}
