namespace Vitrail.Modes;

/// <summary>The rules of the boss trial.</summary>
public static class NewBossModeUtils
{
    /// <summary>The trait that all bosses have this season; nothing before the season is known.</summary>
    public static Trait? GetBossTraitForDungeon() =>
        Enum.TryParse<Trait>(NewBossModeStaticDataManager.GetDebuff(), out var trait) ? trait : null;
}
