namespace Vitrail.Battle;

/// <summary>Names of bindings in the context of a battle.</summary>
public enum DungeonContextInjectionName
{
    UidOfEntityUsedToEvaluateDungeonResult = 0,
    CharacterIdUsedToEvaluateDungeonResult = 1,
    CharacterSceneObjectPool = 2,
    MapTerrain = 3,
    EntitySpawnerFactory = 4,
    Player1Controller = 5,
}
