namespace Vitrail.Shell;

/// <summary>Names of bindings that every context shares.</summary>
public enum EntryContextInjectionName
{
    MainCharacterDataEnterDungeon = 0,
    Player2CharacterData = 1,
    GameLoop = 2,
}
