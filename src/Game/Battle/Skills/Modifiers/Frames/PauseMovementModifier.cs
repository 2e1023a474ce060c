/*
 * Pauses the target's movement for the configured seconds and registers the matching Unpause, so a
 * death or a normal end releases it.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

public sealed class PauseMovementModifier(PauseMovementInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.durationInSeconds)
{
    public override bool IsBuff => false;

    public override void OnCharacterDeath(Character deadCharacter) => Undo();

    protected override void OnDelayedAttachAsMain()
    {
        TargetMovement.Pause();
        UndoOnExit(TargetMovement.Unpause);
    }
}
