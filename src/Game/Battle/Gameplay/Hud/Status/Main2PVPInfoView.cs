/*
 * Points the duel panel at the opponent by replacing its three sources: the character data, the
 * arena info and the entity, which is the first GROUP_B creature the player does not control.
 */
namespace Vitrail.Battle;

/// <summary>The opponent's panel in a duel.</summary>
public sealed class Main2PVPInfoView : MainPvpInfoView
{
    [Inject(EntryContextInjectionName.Player2CharacterData)]
    private MainCharacterData MainCharacterData2 { get; set; }

    protected override MainCharacterData Hero => MainCharacterData2;

    protected override ArenaCharacterInfo? Info => NewArenaUtils.CharacterBattleInfo?.EnemyInfo;

    protected override Entity? TrackEntity() =>
        Driver.World.GetEntitiesByGroup(EntityGroup.GROUP_B, EntityType.Creature).FirstOrDefault(other => other != Driver.EntityToControl);
}
