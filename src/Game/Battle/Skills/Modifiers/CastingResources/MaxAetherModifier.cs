namespace Vitrail.Battle;

/// <summary>Raises the aether maximum. Aether above the restored maximum stays until the next gain.</summary>
public sealed class MaxAetherModifier(MaxAetherInfo info, ModifierContext context) : BaseModifier(info, context, info.Config.duration)
{
    private readonly int increase = info.Config.value;

    public override bool IsBuff => true;

    protected override void OnDelayedAttachAsMain()
    {
        if (Context.Target.GetComponent<AetherComponent>() is not { } aether)
            return;
        aether.IncreaseMaxValueBy(increase);
        UndoOnExit(() => aether.IncreaseMaxValueBy(-increase));
    }
}
