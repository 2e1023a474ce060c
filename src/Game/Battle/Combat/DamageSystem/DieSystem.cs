namespace Vitrail.Battle;

/// <summary>
/// Runs the finishing move against a boss or an arena opponent: waits for its guard break, turns the controls into
/// finish buttons, and casts the move, whose hit is the only one that may kill a boss.
/// </summary>
public sealed class DieSystem
{
    private const float DefaultFinishDistance = 3;

    /// <summary>The minor id of the guard break and the finishing move between two heroes.</summary>
    private const int DuelMinorId = 1;

    private static readonly RunState<DieSystem?> Latest = new(() => null);

    private readonly PromiseWorld promiseWorld;
    private readonly DamageSystem damageSystem;
    private readonly uint uidOfEntityToEvaluate;
    private readonly CombatContext.PlayMode playMode;

    private float squareDistance = DefaultFinishDistance * DefaultFinishDistance;
    private long bossUniqueId;
    private bool shouldTrackChannelingFinishOfGuardBreak;
    private bool shouldTrackDistance;
    private bool isFinishSkillRequested;
    private EquippedSkill? finishSkill;
    private Skill? ongoingGuardBreakSkill;
    private Skill? ongoingFinishSkill;

    public DieSystem(PromiseWorld promiseWorld, DamageSystem damageSystem, uint uidOfEntityToEvaluate, CombatContext.PlayMode playMode)
    {
        this.promiseWorld = promiseWorld;
        this.damageSystem = damageSystem;
        this.uidOfEntityToEvaluate = uidOfEntityToEvaluate;
        this.playMode = playMode;
        promiseWorld.EntityCreationEventHandler += OnEntityCreation;
        Latest.Value = this;
    }

    /// <summary>The system of the latest battle.</summary>
    public static DieSystem? instance => Latest.Value;

    /// <summary>The combatant that is to be finished.</summary>
    public Entity? bossEntity { get; private set; }

    /// <summary>Both duellists are at death's door.</summary>
    public bool pvpAllDie { get; private set; }

    /// <summary>The controls cast the finishing move.</summary>
    public bool IsFinishWindowOpen => shouldTrackDistance;

    /// <summary>The window is open and the hero is close enough for the finish button.</summary>
    public bool IsFinishOffered =>
        shouldTrackDistance
        && Hero is { } hero
        && Boss is { } boss
        && (PositionOf(boss) - PositionOf(hero)).LengthSquared <= squareDistance;

    private Entity? Hero => promiseWorld.GetEntityByUniqueId(uidOfEntityToEvaluate);

    /// <summary>Null once it has left the world; entity objects are reused.</summary>
    private Entity? Boss => bossEntity == null ? null : promiseWorld.GetEntityByUniqueId(bossUniqueId);

    private ArenaFatalityView? FatalityView => playMode == CombatContext.PlayMode.Pvp ? BattleUIView.Instance?.fatalityView : null;

    /// <summary>Null if the boss has no guard break for this hero.</summary>
    public static EquippedSkill? FindDiePrepareSkill(Entity hero, Entity boss)
    {
        var minorId = RoleOf(boss) == EntityRole.Hero ? DuelMinorId : HostOf(hero).CharacterId.GroupId;
        return SkillsOf(boss).GuardBreaks.FindLast(skill => skill.SkillId.MinorId == minorId);
    }

    /// <summary>Null if the hero has no finishing move for this boss.</summary>
    public static EquippedSkill? FindFinishSkill(Entity hero, Entity boss)
    {
        var moves = SkillsOf(hero).Actives.Where(skill => skill.SkillId.Category == SkillCategory.FinishMove);
        if (RoleOf(boss) != EntityRole.Hero)
            return moves.LastOrDefault(skill => skill.SkillId.MinorId == HostOf(boss).CharacterId.GroupId);
        var style = hero.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!.ShowCurrentComboStyle();
        return moves.LastOrDefault(skill => skill.SkillId.MinorId == DuelMinorId && skill.SkillId.Level == style);
    }

    /// <summary>Null if the boss has no death skill for this hero.</summary>
    public static EquippedSkill? FindDieSkill(Entity hero, Entity boss) =>
        SkillsOf(boss)
            .Passives.FindLast(skill =>
                skill.SkillId.Category == SkillCategory.Die && skill.SkillId.MinorId == HostOf(hero).CharacterId.GroupId
            );

    /// <summary>Queues a hit that takes all of the target's health, even a boss's.</summary>
    public static void Kill(Entity target, Entity killer)
    {
        InterruptGuardBreak(target);
        var (stats, position) = (killer.GetComponent<StatsComponent>()!, PositionOf(target));
        var source = new DamageFromAttack.SourceHistory(DamageFromAttack.Source.FromDieSystem());
        target
            .GetComponent<HealthComponent>()!
            .ReceiveDamage(new(source, 1, isHpPercent: true, 1, 1, killer.Id, position, position, stats.CharacterStats, stats.BuffStats));
    }

    public void UpdateBossEntity(Entity entity) => (bossEntity, bossUniqueId) = (entity, entity.UniqueId);

    /// <summary>Makes the boss cast its guard break without its behaviour tree. The finish window stays closed.</summary>
    public void TriggerVulnerableState()
    {
        if (Hero is { } hero && Boss is { } boss && FindDiePrepareSkill(hero, boss) is { } guardBreak)
            HostOf(boss).CastSkill(guardBreak.SkillId, SkillCastingSource.FromDiePrepare());
    }

    /// <summary>Called when a beaten combatant has requested its guard break.</summary>
    public void TriggerVulnerableStateAndStartDistanceTracking()
    {
        shouldTrackChannelingFinishOfGuardBreak = true;
        if (Boss is { } boss)
            HostOf(boss).PostSkillCastEventHandler += OnBossCast;
        if (Hero is not { } hero)
            return;
        if (playMode == CombatContext.PlayMode.Pvp)
            EndDuelFighting(hero);
        else
            RemoveDamageOverTime(hero);
    }

    /// <summary>Called at the end of every damage step.</summary>
    public void Update()
    {
        if (shouldTrackDistance)
            UserButtonInputLayout.instance?.ShowFinishButton(IsFinishOffered);
        if (!(shouldTrackChannelingFinishOfGuardBreak || isFinishSkillRequested) || Hero is not { } hero || Boss is not { } boss)
            return;
        if (shouldTrackChannelingFinishOfGuardBreak)
            TrackGuardBreak(hero, boss);
        if (isFinishSkillRequested)
            TrackFinishSkill(hero, boss);
    }

    /// <summary>Does nothing outside the finish window, and while the move is under way.</summary>
    public void CastFinishSkill()
    {
        if (!shouldTrackDistance || Hero is not { } hero || !BattleUtils.IsAlive(hero))
            return;
        shouldTrackDistance = false;
        isFinishSkillRequested = true;
        damageSystem.EntityBeHitEventHandler -= OnEntityBeHit;
        damageSystem.EntityBeHitEventHandler += OnEntityBeHit;
        var input = InputOf(hero);
        input.EnableInput = true;
        input.StartSkill(finishSkill!.SkillId);
        input.EnableInput = false;
        StopPvpFatalityCounter();
    }

    public void StopPvpFatalityCounter() => FatalityView?.StopFatalityCounter();

    public void KillBothPlayer()
    {
        foreach (var player in new[] { GetPlayer2PvP(), Hero }.OfType<Entity>())
            Kill(player, player);
        DLog.Log("Kill both players");
    }

    private static DefaultSkillCharacter HostOf(Entity entity) => entity.GetComponent<SkillComponent>()!.Character!;

    private static EquippedSkills SkillsOf(Entity entity) => entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills;

    private static DefaultUserInput InputOf(Entity entity) => (DefaultUserInput)entity.GetComponent<HeroStateMachineComponent>()!.UserInput;

    private static EntityRole? RoleOf(Entity entity) => entity.GetComponent<StatsComponent>()?.BasicStatsFromConfig.ShowRole();

    private static Vector2 PositionOf(Entity entity) => entity.GetComponent<MovementComponent>()!.Position;

    private static void RemoveDamageOverTime(Entity entity) => HostOf(entity).InterruptOngoingModifiersOfType(ModifierType.DamageOverTime);

    private static void InterruptGuardBreak(Entity entity)
    {
        var host = HostOf(entity);
        foreach (var id in host.OngoingSkills().Where(id => id.Category == SkillCategory.GuardBreak))
            host.InterruptSkill(id);
    }

    private void OnEntityCreation(object? sender, EntityCreationEventArg creation)
    {
        if (creation.EntityType == EntityType.Creature && RoleOf(creation.Entity) is EntityRole.Boss or EntityRole.MiniBoss)
            UpdateBossEntity(creation.Entity);
    }

    /// <summary>A duellist staggers, so a hit can end his guard break in the step of its cast, before the update looks for it.</summary>
    private void OnBossCast(object? sender, SkillCastEventArgs cast)
    {
        if (Hero is { } hero && Boss is { } boss && cast.SkillId.Equals(FindDiePrepareSkill(hero, boss)?.SkillId))
            ongoingGuardBreakSkill ??= HostOf(boss).FindOngoingSkill(cast.SkillId);
    }

    /// <summary>Only the hero's hit ends the pose; a companion goes on attacking during the finishing move.</summary>
    private void OnEntityBeHit(object? sender, EntityBeHitEventArgs hit)
    {
        if (hit.Target == Boss && hit.Caster == Hero)
            InterruptGuardBreak(hit.Target);
    }

    private Entity? GetPlayer2PvP() =>
        promiseWorld
            .GetEntitiesByGroup(EntityGroup.GROUP_B, EntityType.Creature)
            .FirstOrDefault(entity => entity.GetComponent<EntityTagComponent>() is { IsPlayer2: true });

    /// <summary>Nothing may kill the winner of a duel before the finishing move.</summary>
    private void EndDuelFighting(Entity hero)
    {
        var (player2, isHeroBeaten) = (GetPlayer2PvP(), HostOf(hero).IsInDeathDoor);
        if (isHeroBeaten)
        {
            UserButtonInputLayout.instance?.HideAllButton();
            InputOf(hero).EnableInput = false;
        }
        KillAllPvPModifiers();
        if (player2 == null)
        {
            shouldTrackChannelingFinishOfGuardBreak = false;
            DLog.LogError("Cant find player2");
            return;
        }
        RemoveDamageOverTime(isHeroBeaten ? player2 : hero);
        pvpAllDie = isHeroBeaten && HostOf(player2).IsInDeathDoor;
        shouldTrackChannelingFinishOfGuardBreak = !isHeroBeaten || pvpAllDie;
    }

    private void KillAllPvPModifiers()
    {
        foreach (var hazard in promiseWorld.GetEntitiesByGroup(EntityGroup.GROUP_C, EntityType.Creature))
        {
            HostOf(hazard).InterruptOngoingSkills();
            hazard.GetComponent<HealthComponent>()!.Health = 0;
        }
    }

    private void TrackGuardBreak(Entity hero, Entity boss)
    {
        if (ongoingGuardBreakSkill == null)
        {
            if (FindDiePrepareSkill(hero, boss) is not { } guardBreak)
            {
                KillWithoutFinish(
                    hero,
                    boss,
                    $"Boss/MiniBoss does not equipped GuardBreak skill that can be used with hero of id {HostOf(hero).CharacterId}"
                );
                return;
            }
            HostOf(boss).IsInDeathDoor = true;
            ongoingGuardBreakSkill = HostOf(boss).FindOngoingSkill(guardBreak.SkillId);
        }
        if (ongoingGuardBreakSkill is not { IsChannelingFinish: true })
            return;
        shouldTrackChannelingFinishOfGuardBreak = false;
        FatalityView?.StartFatalityCounter();
        finishSkill = FindFinishSkill(hero, boss);
        if (finishSkill == null)
            KillWithoutFinish(hero, boss, $"The hero {HostOf(hero).CharacterId} has no finishing move for {HostOf(boss).CharacterId}");
        else
            StartDistanceTracking(hero, boss, finishSkill);
    }

    /// <summary>Faulty content must not leave a boss that nothing can kill.</summary>
    private void KillWithoutFinish(Entity hero, Entity boss, string fault)
    {
        shouldTrackChannelingFinishOfGuardBreak = false;
        DLog.LogError(fault);
        Kill(boss, hero);
    }

    private void StartDistanceTracking(Entity hero, Entity boss, EquippedSkill move)
    {
        shouldTrackDistance = true;
        if (move.SkillConfig.extrasObject is FinishMoveSkill.Info info)
            squareDistance = info.distance * info.distance;
        InputOf(hero).ReleaseAllInput();
        UserButtonInputLayout.instance?.BindFinishMove(CastFinishSkill, boss.GetComponent<CachingComponent>()?.Head);
    }

    /// <summary>The hero's input stays locked, so a move that missed or was interrupted has to end the fight too.</summary>
    private void TrackFinishSkill(Entity hero, Entity boss)
    {
        ongoingFinishSkill ??= HostOf(hero).FindOngoingSkill(finishSkill!.SkillId);
        if (ongoingFinishSkill is { IsFinish: false } || ongoingFinishSkill == null && InputOf(hero).IsInputSkill())
            return;
        isFinishSkillRequested = false;
        if (BattleUtils.IsAlive(boss))
            Kill(boss, killer: BattleUtils.IsAlive(hero) ? hero : boss);
    }
}
