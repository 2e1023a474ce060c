namespace Vitrail.Battle;

/// <summary>The record of one battle.</summary>
public sealed class DungeonDataManager
{
    // NotBuilt.Yet(): records only the weapon switches.
    public DungeonDataManager(DungeonLogicBehaviour driver, MainCharacterData mainCharacterData, CombatContext.PlayMode playMode) =>
        PlayMode = playMode;

    public CombatContext.PlayMode PlayMode { get; }
    public bool showDamage { get; set; }
    public int SwapCastingCount { get; private set; }

    public void IncreaseSwapCastingCount() => SwapCastingCount++;
}
