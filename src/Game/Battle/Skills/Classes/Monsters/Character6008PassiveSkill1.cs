using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Teleports the caster whenever it is hit, as long as it has an enemy to teleport around.</summary>
public sealed class Character6008PassiveSkill1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies), IBeHitEventSource
{
    public event EventHandler? OnBeHitEventHandler;

    public override void OnBeHit(Character hittingCaster)
    {
        base.OnBeHit(hittingCaster);
        if (FindManualEvent<TeleportAction>() is not { } teleportEvent || Environment.FindEnemy(Caster) == null)
            return;
        Trigger(teleportEvent);
        Character.Raise(OnBeHitEventHandler, listener => listener(this, EventArgs.Empty));
    }
}
