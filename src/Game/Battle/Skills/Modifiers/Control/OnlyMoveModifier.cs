/*
 * Blocks the carrier's input except for movement and, while applied, turns run input into movement
 * requests on each update. The exit enables input again.
 */
namespace Vitrail.Battle;

/// <summary>A state in which the carrier can only run.</summary>
public sealed class OnlyMoveModifier(OnlyMoveInfo info, ModifierContext context) : BaseModifier(info, context, info.Config.duration)
{
    public override bool IsBuff => false;

    protected override void OnDelayedAttachAsMain()
    {
        Carrier.UserInput.DisableInputIgnoreMove();
        UndoOnExit(() => Carrier.UserInput.EnableInput = true);
    }

    protected override void OnUpdate(float dt)
    {
        if (!IsApplied || !Carrier.UserInput.IsInputRun())
            return;
        var movement = Carrier.Entity.GetComponent<MovementComponent>()!;
        // The direction goes first, because the run request follows the current one.
        movement.AddMovementRequest(new ChangeMovingDirection(Carrier.UserInput.RunDirection().ToNormalizedVector2()));
        movement.AddMovementRequest(RunRequest.FollowCurrentDirection());
    }
}
