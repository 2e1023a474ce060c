/*
 * Rolls for a rune at each death that DropRules admits and spawns it where the dead creature
 * stood. Execute reads the drop rule and subscribes; OnEntityDeath then rolls and checks the
 * limits, and DropRune counts and spawns. The rule and the count live in this object and span the
 * whole battle.
 */
namespace Vitrail.Battle;

/// <summary>Lets defeated monsters drop runes.</summary>
public sealed class SetupPowerUpRuneSystem : Command
{
    /// <summary>
    /// DropRules ignores this group, so a rune that dies drops no further rune.
    /// </summary>
    private const int RuneGroupId = 100;
    private const float DefaultDropRate = 0.125f;

    public static readonly CharacterId[] CHARACTER_ID_OF_RUNE = [new(RuneGroupId, 1), new(RuneGroupId, 2), new(RuneGroupId, 3)];

    private RuneConfig.DropRule? rule;
    private int dropCountSoFar;

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    /// <summary>
    /// Without a rule the number of runes is unlimited, and without a tutorial manager no tutorial
    /// is assumed.
    /// </summary>
    private bool IsDropAllowed =>
        dropCountSoFar < (rule?.dropMaxPerUnit ?? int.MaxValue)
        && !DungeonId.IsPvpMode()
        && !DungeonId.IsBloodTowerMode()
        && TutorialManager?.IsInTutorial(TutorialName.FIRST_TUTORIAL) != true;

    public override void Execute()
    {
        rule = ConfigManager.GetConfig<RuneConfig>().FindDropRule(RuneConfig.GameMode.Adventure, RuneConfig.Unit.Dungeon);
        Driver.GetSystem<DamageSystem>().EntityDeathEventHandler_Early += OnEntityDeath;
    }

    private void OnEntityDeath(object? sender, EntityDeathEventArgs death)
    {
        if (!DropRules.CanDrop(death.Entity))
            return;
        // Luck is read anew at each death. The default rate with a stat of 0.2 gives 0.125 * 1.2 =
        // 0.15.
        var rate = ((float?)rule?.dropRate ?? DefaultDropRate) * DropRules.LuckOf(Driver.LiveHero, StatsType.PowerUpDropRate);
        // The roll comes first, so that every mode draws the same sequence of numbers.
        if (BattleUtils.RandomHit(rate) && IsDropAllowed)
            DropRune(death.Entity);
    }

    private void DropRune(Entity dead)
    {
        dropCountSoFar++;
        // The upper end is exclusive, so the index is 0 to 2. The draw happens even if the rule
        // names the rune, which keeps the use of random numbers the same.
        var drawn = CHARACTER_ID_OF_RUNE[BattleUtils.RandomRangeInt(0, CHARACTER_ID_OF_RUNE.Length)];
        var rune = rule == null ? drawn : new(RuneGroupId, rule.dropId);
        var position = dead.GetComponent<MovementComponent>()!.Position;
        // The rune joins the group of the dead creature, not the hero's.
        Driver
            .EntitySpawner.SpawnEntity(rune, 1, position.X, position.Y, SpawnSource.PowerUpRune, Direction.Right, [rune.SubId], dead.Group!)
            .Done();
    }
}
