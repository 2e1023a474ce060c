/*
 * Reuses the base class's way into a battle and changes two steps: the opponent is bound as well,
 * and the duel scene is loaded.
 */
namespace Vitrail.Battle;

/// <summary>Enters a duel.</summary>
public sealed class EnterPvpLogic : EnterDungeonLogic
{
    public required MainCharacterData player2MainCharacterData { get; init; }

    protected override void PerformAdditionalProcedure(EntryContext entryContext) =>
        entryContext.InjectionBinder.BindShared(player2MainCharacterData, EntryContextInjectionName.Player2CharacterData);

    protected override string GetDungeonSceneName() => PromiseSceneManager.PVP;
}
