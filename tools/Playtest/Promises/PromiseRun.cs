using Vitrail.Tables;

namespace Vitrail.Playtest;

/// <summary>
/// Compares the numbers that texts show in English with what happens in a battle with and without the effect. Each text whose number
/// is off by more than a tenth is an error.
/// </summary>
internal static class PromiseRun
{
    /// <summary>Stands for all groups in a list of nodes.</summary>
    public const string Name = "promises";

    /// <summary>Comes before the group of a hero or of companions in a trial's node.</summary>
    public const string Prefix = Name + "_";

    /// <summary>Stands for the bonuses of equipment.</summary>
    private const int Bonuses = 0;

    private static IEnumerable<int> Companions => MonsterCatalog.Pets.Select(pet => pet.Group).Distinct();

    public static IEnumerable<string> AllGroups =>
        HeroTables.All.Select(hero => hero.Group).Concat(Companions).Prepend(Bonuses).Select(group => $"{Prefix}{group}");

    public static TrialResult Run(Trial trial)
    {
        var report = new PromiseReport();
        var group = int.Parse(trial.Node[Prefix.Length..]);
        if (Companions.Contains(group))
            foreach (var pet in MonsterCatalog.Pets.Where(pet => pet.Group == group))
                CompanionVisit.Check(new(group, Rarity.Ultimate, pet.Sub), report);
        else
            CheckHero(group, report);
        return report.ResultOf(trial);
    }

    private static void CheckHero(int group, PromiseReport report)
    {
        using var promises = new HeroPromises(report);
        if (group == Bonuses)
            promises.CheckBonuses();
        else
            promises.CheckHero(new(group, 1));
    }
}
