namespace Vitrail.Battle;

/// <summary>Points at the attack button while mashing it shortens a stun.</summary>
public sealed class RemindStunBreak : AbsReminder
{
    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    protected override bool IsFeatureRelateActive() =>
        Driver.LiveHero?.GetComponent<SkillComponent>()?.Character is not { State: CharacterState.Stun };

    protected override void OnFrame() => CheckFeatureRelateActive();
}
