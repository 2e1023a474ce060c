namespace Vitrail.Battle;

/// <summary>Brings the fallen hero back, for a charge unless one is spared, and lets the battle go on.</summary>
public sealed class ResurrectCommand : Command
{
    private const float MusicFadeSeconds = 0.01f;

    [Inject]
    private Action Callback { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private DungeonDataTemplate DungeonDataTemplate { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private DisableInputAndAISignal DisableInputAndAISignal { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    private bool NeedsNoCharge => DungeonDataTemplate.EnableViewAds || DungeonDataTemplate.IsChargeSpared;

    /// <summary>The hero has a charge left and a skill to use it with.</summary>
    public static bool CanResurrect(Entity? hero) => hero != null && FindSkill(hero, needsNoCharge: false) != null;

    public override void Execute()
    {
        if (Driver.LiveHero is { } hero && FindSkill(hero, NeedsNoCharge) is { } skill)
        {
            Revive(hero, skill);
            ResumeBattle();
            Report(skill);
        }
        else
        {
            DLog.LogError("Cannot find Resurrectable stats");
        }
        Callback();
    }

    private static Stats? ChargesOf(Entity hero) =>
        hero.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.ResurrectionCharge);

    /// <summary>The skill that a video gives needs neither the hero's charge nor an amulet's.</summary>
    private static SkillId? FindSkill(Entity hero, bool needsNoCharge) =>
        needsNoCharge || ChargesOf(hero)?.BakedIntValue > 0
            ? hero.GetComponent<EquippedSkillsComponent>()!.EquippedSkills.GetResurrectSkill(isResurrectWithAds: needsNoCharge)?.SkillId
            : null;

    private void Revive(Entity hero, SkillId skill)
    {
        if (DungeonDataTemplate.IsChargeSpared)
            DungeonDataTemplate.IsChargeSpared = DungeonDataTemplate.CanSpareCharge = false;
        else
            ChargesOf(hero)?.AddModifier(StatsModifierOperator.Addition, -1);
        // A dash or a jump that was pressed at the hero's death is still waiting, and so is a heal behind it.
        UserButtonInputLayout.instance?.ClearFlags();
        // This releases all input, so it has to come before the skill's request.
        DisableInputAndAISignal.Dispatch(false);
        var states = hero.GetComponent<HeroStateMachineComponent>()!;
        ((DefaultUserInput)states.UserInput).StartSkill(skill);
        states.StateMachineHero!.NotifyResurrection();
        if (DungeonDataTemplate.EnableViewAds)
        {
            DungeonDataTemplate.ViewCount++;
            hero.GetComponent<HealthComponent>()!.Health = 0;
        }
        var caching = hero.GetComponent<CachingComponent>()!;
        caching.SetResurrected();
        caching.SetNumResurrected();
    }

    private void ResumeBattle()
    {
        Driver.dungeonLogic.ResetResult();
        Driver.GetSystem<DungeonTimerSystem>().SetEnable(true);
        // In another mode this would bring back a climb that was lost or given up earlier.
        if (DungeonId.IsBloodTowerMode())
        {
            NewBloodTowerUtils.Resurrect(MainCharacterData);
            SaveAndLoadController.SaveFrame();
        }
        SoundManager.instance.FadeInBgm(MusicFadeSeconds);
    }

    private void Report(SkillId skill)
    {
        Metrics.Combat.SendResurrect(MainCharacterData, skill.MinorId);
        AchievementLogic?.UpdateMetric(MetricName.RESURRECT_IN_DUNGEON, 1, BattleCookies.OfAction(DungeonId));
    }
}
