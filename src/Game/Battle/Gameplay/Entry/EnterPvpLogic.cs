namespace Vitrail.Battle;

/// <summary>Enters a duel. Set the opponent, then call <see cref="EnterDungeonLogic.Enter"/>.</summary>
public sealed class EnterPvpLogic(DungeonId dungeonId, MainCharacterData hero, EnterDungeonFrom from)
    : EnterDungeonLogic(dungeonId, hero, from, shouldEnterImmediately: false)
{
    public required MainCharacterData player2MainCharacterData { get; init; }

    protected override void PerformAdditionalProcedure(EntryContext entryContext) =>
        entryContext.InjectionBinder.BindShared(player2MainCharacterData, EntryContextInjectionName.Player2CharacterData);

    protected override string GetDungeonSceneName() => PromiseSceneManager.PVP;
}
