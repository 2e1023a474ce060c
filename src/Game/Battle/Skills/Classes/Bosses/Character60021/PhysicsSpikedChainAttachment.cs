using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Hangs two swinging chains on a boss in place of those that its figure draws. The fields name joints, surfaces and effects.
/// </summary>
public sealed class PhysicsSpikedChainAttachment : Component
{
    public string leftChainStartJoint = "";
    public string rightChainStartJoint = "";
    public string leftWeaponTemplate = "";
    public string rightWeaponTemplate = "";
    public string leftWeaponRendererFromRig = "";
    public string rightWeaponRendererFromRig = "";
    public string leftSpikeBallJoint = "";
    public string rightSpikeBallJoint = "";

    /// <summary>Units that the centre of a swinging ball stays above the ground.</summary>
    public float spikeBallRadius = 0.25f;

    private SpikedChain? left;
    private SpikedChain? right;
    private bool isAttached;

    /// <summary>The back weapon.</summary>
    internal SpikedChain Left =>
        left ??= new(Owner, leftChainStartJoint, leftWeaponTemplate, leftWeaponRendererFromRig, leftSpikeBallJoint);

    internal SpikedChain Right =>
        right ??= new(Owner, rightChainStartJoint, rightWeaponTemplate, rightWeaponRendererFromRig, rightSpikeBallJoint);

    internal static PhysicsSpikedChainAttachment Of(Character character) =>
        character.SceneObject.Get<PhysicsSpikedChainAttachment>()
        ?? throw new InvalidOperationException($"{character.SceneObject} has no {nameof(PhysicsSpikedChainAttachment)}");

    protected override void OnFrame()
    {
        if (!isAttached && Get<EntityReference>()?.Entity?.GetComponent<MovementComponent>() is { } movement)
            Attach(movement.FacingDirection);
        if (!isAttached)
            return;
        var ground = Place.GroundBelow(Transform.Position) + spikeBallRadius;
        Left.SetGround(ground);
        Right.SetGround(ground);
    }

    /// <summary>A pooled body gets new weapons with its next entity.</summary>
    protected override void OnDeactivated()
    {
        isAttached = false;
        left?.DestroyWeapon();
        right?.DestroyWeapon();
    }

    private void Attach(Direction facing)
    {
        isAttached = true;
        Left.Restore(facing);
        Right.Restore(facing);
    }
}
