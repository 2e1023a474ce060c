using Vitrail.Battle.AI;

namespace Vitrail.Battle;

/// <summary>Target selection and range checks.</summary>
public static partial class BattleUtils
{
    private const float OutOfReach = 999999;

    /// <summary>Targets at or beyond this distance are not found.</summary>
    private const float MaxTargetDistance = 9999;

    private static readonly string[] Teams = [EntityGroup.GROUP_A, EntityGroup.GROUP_B, EntityGroup.GROUP_C];

    /// <summary>Vents, braziers and other things of the place that can be struck but not beaten.</summary>
    private static readonly HashSet<int> Hazards = [4005, 4008, 4009, 5007, 5008, 6009, 6010];

    public static SpawnSource SpawnSourceOf(Entity entity) =>
        entity.GetComponent<CacheTemplateArgsComponent>()!.TemplateArgs.GetEntry<SpawnSource>(TemplateArgsName.SpawnSource);

    public static bool IgnoreMonsterInObjective(CharacterId characterId) => Hazards.Contains(characterId.GroupId);

    /// <summary>The teams that an entity targets; none if it has no team.</summary>
    public static List<string> ConvertTargetGroup(Entity self, TargetGroup group)
    {
        if (!Enum.IsDefined(group))
            Log.Error($"Undifined {group}");
        return [.. Teams.Where(team => IsTargetTeam(self.Group, team, group))];
    }

    public static List<Entity> GetTargetsByGroup(Entity self, PromiseWorld world, TargetGroup group) =>
        [.. ConvertTargetGroup(self, group).SelectMany(team => world.GetEntitiesByGroup(team, EntityType.Creature))];

    /// <summary>Whether an entity can be targeted: companions, environment objects and vanished entities cannot.</summary>
    public static bool IsAlive(Entity? entity)
    {
        if (entity?.GetComponent<HealthComponent>() is not { IsAlive: true, IsBeatable: true } || IsPet(entity))
            return false;
        var stats = entity.GetComponent<StatsComponent>();
        return !HasVanished(entity) && stats?.BasicStatsFromConfig.ShowRole() != EntityRole.Environment;
    }

    /// <summary>Whether blows reach a creature. They pass vents and other things that cannot be broken.</summary>
    public static bool CanBeHit(Entity creature)
    {
        var stats = creature.GetComponent<StatsComponent>()!.CharacterStats;
        return creature.GetComponent<HealthComponent>()!.IsAlive
            && stats.FindStats(StatsType.Vanish) is not { BoolValue: true }
            && stats.FindStats(StatsType.Invisible) is not { BoolValue: true };
    }

    /// <summary>False for runes, and for the Spire's chest, which is beaten like a foe but does nothing.</summary>
    public static bool IsFighter(Entity entity) => entity.GetComponent<AIComponent>()?.AITag != AIUtils.NULL_AI_TAG;

    public static bool IsPet(Entity entity) => entity.GetComponent<EntityTagComponent>() is { IsPet: true };

    public static float Distance(Entity self, Entity target) =>
        self.GetComponent<MovementComponent>() is { } from && target.GetComponent<MovementComponent>() is { } to
            ? Distance(from.Position.X, from.Position.Y, to.Position.X, to.Position.Y)
            : OutOfReach;

    public static float Distance(float x1, float y1, float x2, float y2) => new Vector2(x2 - x1, y2 - y1).Length;

    public static bool IsTargetInViewRange(Entity self, Entity target, ViewRangeValue viewRange) =>
        viewRange.IsInViewRange(Distance(self, target));

    /// <summary>The nearest; of several at the same distance the first.</summary>
    public static Entity? FindTarget(Entity self, PromiseWorld world, ViewRangeValue viewRange, TargetInfo targetInfo)
    {
        Entity? nearest = null;
        var min = MaxTargetDistance;
        // Every tree searches in every frame, so this walks the groups themselves and allocates nothing.
        foreach (var team in Teams)
        {
            if (!IsTargetTeam(self.Group, team, targetInfo.GetTargetGroup()))
                continue;
            foreach (var target in world.EntityWorld.GroupManager.GetEntities(team))
            {
                if (!PromiseWorld.IsCompleted(target, EntityType.Creature))
                    continue;
                var distance = Distance(self, target);
                if (distance < min && viewRange.IsInViewRange(distance) && IsAlive(target))
                    (nearest, min) = (target, distance);
            }
        }
        return nearest;
    }

    /// <summary>The nearest is first; the rest are in no particular order.</summary>
    public static List<Entity> FindAllTarget(Entity self, PromiseWorld world, ViewRangeValue viewRange, TargetInfo targetInfo)
    {
        var found = new List<Entity>();
        foreach (var target in Visible(self, world, viewRange, targetInfo))
        {
            if (found.Count > 0 && Distance(self, target) < Distance(self, found[0]))
                found.Insert(0, target);
            else
                found.Add(target);
        }
        return found;
    }

    public static Entity? GetLeaderOfOpponent(Entity self, PromiseWorld world) =>
        GetTargetsByGroup(self, world, TargetGroup.OPPONENT_TEAM)
            .Find(target => target.GetComponent<EntityTagComponent>() is { IsMainCharacter: true });

    /// <summary>No creature has a tag to be found by.</summary>
    public static Entity? GetTargetByTag(PromiseWorld world, TargetTag tag) => null;

    /// <summary>Whether a blow would reach the target.</summary>
    /// <param name="posOffset">From the fighter's position to the near corner of the box, in its facing direction.</param>
    /// <param name="checkTargetInFrontOf">Without it the box counts on both sides.</param>
    public static bool IsTargetInRange(
        Entity self,
        Entity? target,
        Vector2 posOffset,
        Vector2 hitBoxSize,
        bool checkTargetInFrontOf,
        VerticalType verticalType
    )
    {
        if (
            target?.GetComponent<MovementComponent>() is not { } other
            || self.GetComponent<MovementComponent>() is not { } own
            || HasVanished(self)
        )
            return false;
        var side = own.FacingDirection == Direction.Right ? 1 : -1;
        var way = other.Position - own.Position;
        return IsInBox(way, side, posOffset, hitBoxSize, verticalType)
            || (!checkTargetInFrontOf && IsInBox(way, -side, posOffset, hitBoxSize, verticalType));
    }

    /// <summary>Without a target the direction in which the entity looks.</summary>
    public static Direction GetDirectionToTarget(Entity self, Entity? target)
    {
        var own = self.GetComponent<MovementComponent>();
        if (target?.GetComponent<MovementComponent>() is not { } other)
            return own?.FacingDirection ?? Direction.Right;
        return own == null || other.Position.X >= own.Position.X ? Direction.Right : Direction.Left;
    }

    /// <summary>Whether the target is in a state, and moves as specified.</summary>
    /// <param name="checkIsApproach">It has to approach.</param>
    /// <param name="checkIsRunLeft">It has to move away.</param>
    public static bool CheckTargetMove(Entity? target, Entity self, bool checkIsApproach, bool checkIsRunLeft, string stateName)
    {
        if (target?.GetComponent<MovementComponent>() is not { } movement || StateMachineOf(target) is not { } states)
            return false;
        var comesNearer = movement.MovingDirection == GetDirectionToTarget(target, self).ToNormalizedVector2();
        if (checkIsApproach && !comesNearer || checkIsRunLeft && comesNearer)
            return false;
        return states.GetCurrentStateName() == stateName;
    }

    private static bool IsTargetTeam(string? ownTeam, string team, TargetGroup group) =>
        Teams.Contains(ownTeam) && group == (team == ownTeam ? TargetGroup.TEAM : TargetGroup.OPPONENT_TEAM);

    private static IEnumerable<Entity> Visible(Entity self, PromiseWorld world, ViewRangeValue viewRange, TargetInfo targetInfo) =>
        GetTargetsByGroup(self, world, targetInfo.GetTargetGroup())
            .Where(target => IsAlive(target) && IsTargetInViewRange(self, target, viewRange));

    private static bool HasVanished(Entity entity) =>
        entity.GetComponent<StatsComponent>()?.CharacterStats.FindStats(StatsType.Vanish) is { BoolValue: true };

    private static HeroStateMachine? StateMachineOf(Entity entity) => entity.GetComponent<HeroStateMachineComponent>()?.HeroStateMachine;

    /// <param name="way">From the fighter to its target.</param>
    /// <param name="side">1 for a box on the right, -1 on the left.</param>
    private static bool IsInBox(Vector2 way, int side, Vector2 offset, Vector2 size, VerticalType verticalType)
    {
        var isAbove = IsBetween(way.Y, offset.Y, offset.Y + size.Y);
        var isBelow = IsBetween(way.Y, -offset.Y - size.Y, -offset.Y);
        var isAtHeight = verticalType switch
        {
            VerticalType.Up => isAbove,
            VerticalType.Down => isBelow,
            _ => isAbove || isBelow,
        };
        var near = side * offset.X;
        var far = near + side * size.X;
        return isAtHeight && IsBetween(way.X, MathF.Min(near, far), MathF.Max(near, far));
    }

    private static bool IsBetween(float value, float min, float max) => value >= min && value <= max;
}
