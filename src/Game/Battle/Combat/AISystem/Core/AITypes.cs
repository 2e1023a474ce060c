/*
 * Ties the class names found in stored behaviour trees to the C# types that they stand for. The
 * arrays sort the types by their role in a tree, and Define walks through them all, registers each
 * type with TypeNames under a name built from a fixed prefix and the class name, and then adds the
 * loader for tree files. The sorting is for readers only, since each group is registered in the
 * same way. Define has to run before the first stored tree is turned into nodes, because the names
 * in its JSON are resolved through this table.
 */
namespace Vitrail.Battle.AI;

/// <summary>The classes that a stored tree may name. A new node, constraint or service has to be listed here.</summary>
public static class AITypes
{
    /// <summary>
    /// The prefix used in the stored data. It differs from the C# namespace of these classes, so
    /// moving a class to another namespace leaves stored trees readable, while changing this text
    /// does not.
    /// </summary>
    private const string DataNamespace = "TEVK.Combat.AISystem";

    /// <summary>
    /// Nodes that shape the flow of a tree, such as the Root that BehaviourTree holds. Abstract
    /// bases such as Composite are left out, as no instance of them can be made.
    /// </summary>
    private static readonly Type[] InnerNodes =
    [
        typeof(AlwaysFail),
        typeof(AlwaysSucceed),
        typeof(Invert),
        typeof(Limiter),
        typeof(NodeGroup),
        typeof(Parallel),
        typeof(Random),
        typeof(Repeat),
        typeof(RepeatForever),
        typeof(RepeatUntilSuccess),
        typeof(Root),
        typeof(Selector),
        typeof(Sequence),
        typeof(UntilCanInput),
        typeof(UntilFailure),
        typeof(UntilSuccess),
        typeof(WeightedRandom),
    ];

    /// <summary>
    /// Nodes that ask a question. They take a place of their own in the tree, unlike the
    /// constraints below, which hang on a node.
    /// </summary>
    private static readonly Type[] Conditions =
    [
        typeof(BehitCondition),
        typeof(CanCastSkill),
        typeof(CanInputCondition),
        typeof(CanSwitchWeapon),
        typeof(CanUseHealingSkill),
        typeof(CanUseRecoverySkill),
        typeof(CooldownCondition),
        typeof(DistanceToTargetAxisXCondition),
        typeof(DistanceToTargetAxisYCondition),
        typeof(DownedCondition),
        typeof(FaceToWallNearCondition),
        typeof(FarAwayFromSpawnCondition),
        typeof(FlankOpenCondition),
        typeof(FoundTargetCondition),
        typeof(FoundTargetInFrontOfOwnerCondition),
        typeof(HasAllianceAroundCondition),
        typeof(HasShieldCondition),
        typeof(HigherThanTargetHeadCondition),
        typeof(HpDropdownCondition),
        typeof(InFrontOfIsBarricadeCondition),
        typeof(InPhaseCondition),
        typeof(InStateCondition),
        typeof(IsBossCondition),
        typeof(IsModifierCompareCondition),
        typeof(IsSkillCooldownCondition),
        typeof(IsSkillEquippedCondition),
        typeof(LowerThanTargetHeadCondition),
        typeof(NearLeftWallCondition),
        typeof(NearRightWallCondition),
        typeof(NearSpawnPosition),
        typeof(NearWallCondition),
        typeof(NotFinishCooldownCondition),
        typeof(NotFoundTargetCondition),
        typeof(NotInPhaseCondition),
        typeof(NotInStateCondition),
        typeof(PivotInViewCondition),
        typeof(PlayStyleCondition),
        typeof(PositionYHigherThanCondition),
        typeof(PositionYLowerThanCondition),
        typeof(RateCondition),
        typeof(RotationHigherThanCondition),
        typeof(RotationLowerThanCondition),
        typeof(SelfInStateCondition),
        typeof(StandsFirmCondition),
        typeof(TargetBehindCondition),
        typeof(TargetBehitCondition),
        typeof(TargetInRangeByStyle),
        typeof(TargetInRangeCondition),
        typeof(TargetInStateCondition),
        typeof(TargetOutOfRangeCondition),
        typeof(TargetPositionInRangeCondition),
        typeof(ValueBiggerThanCondition),
        typeof(ValueSmallerThanCondition),
    ];

    /// <summary>
    /// Kept in AINode.Constraints and checked on each tick before the node executes; the first that
    /// fails ends the run with Failure. The bases SkillHitConstraint and TargetRangeConstraint are
    /// abstract and so not listed. The spelling of a class is part of its stored name,
    /// DurationConstaint included: renaming one breaks the trees that use it.
    /// </summary>
    private static readonly Type[] Constraints =
    [
        typeof(CanInputConstraint),
        typeof(CooldownConstraint),
        typeof(DurationConstaint),
        typeof(InDashStateConstraint),
        typeof(NoBehitConstraint),
        typeof(NoTargetInRangeConstraint),
        typeof(NotCastPassive6008Constraint),
        typeof(NotCastSkillConstraint),
        typeof(NotFinishCooldownConstraint),
        typeof(NotInStateConstraint),
        typeof(NotNearWallConstraint),
        typeof(PositionYConstraint),
        typeof(RandomFailureConstraint),
        typeof(TargetBehindConstraint),
        typeof(TargetInRangeConstraint),
        typeof(TargetNotApproachConstraint),
        typeof(TargetNotInBetweenSelfAndOwnerConstraint),
        typeof(TargetOutOfRangeConstraint),
    ];

    /// <summary>
    /// Nodes that do the work. RunBehaviour refers to another tree, which the asset finds by id
    /// among its subtrees.
    /// </summary>
    private static readonly Type[] Actions =
    [
        typeof(BreakAction),
        typeof(CastFinishSkill),
        typeof(CastSkill),
        typeof(CastSkillAction),
        typeof(ChangeFace),
        typeof(ChangeFaceAwayTarget),
        typeof(ChangeFaceToTarget),
        typeof(ChangeFaceToWallFarthest),
        typeof(ChargeAttack),
        typeof(ComboAttack),
        typeof(DashAction),
        typeof(DashAttack),
        typeof(DashAttack2),
        typeof(DashBackward),
        typeof(DebugLog),
        typeof(DecreaseCoolDown),
        typeof(FlyAroundTarget),
        typeof(FlyBackward),
        typeof(FlyToTarget),
        typeof(FlyWandering),
        typeof(GuardBreak),
        typeof(HealingAction),
        typeof(Holder),
        typeof(Jump),
        typeof(MoveBackSpawnPosition),
        typeof(MoveBackward),
        typeof(RecoveryAction),
        typeof(ReverseMovingDirection),
        typeof(RunAction),
        typeof(RunBehaviour),
        typeof(RunToTarget),
        typeof(StopBehaviorTree),
        typeof(SwitchWeapon),
        typeof(SyncMovingWithFace),
        typeof(Wait),
        typeof(Wandering),
    ];

    /// <summary>
    /// Kept in AINode.Services. They execute after their node on the same tick, and are skipped on
    /// a tick where a constraint fails.
    /// </summary>
    private static readonly Type[] Services =
    [
        typeof(DecreaseCooldownWhenBeHitService),
        typeof(DecreaseValueIntService),
        typeof(IncreaseValueIntService),
        typeof(SetCooldownService),
        typeof(SetPhaseService),
        typeof(SetPivotService),
        typeof(SetRandomValueFloatService),
        typeof(SetRandomValueIntService),
        typeof(SetStateService),
        typeof(SetStateWhenBehitService),
        typeof(SetStateWhenTargetDash),
        typeof(SetStateWhenTargetJump),
        typeof(SetStateWhenTargetRun),
        typeof(SetStateWhenTargetRunBehind),
        typeof(SetValueIntService),
    ];

    /// <summary>
    /// Plain values inside nodes, constraints or the tree itself: NotNearWallConstraint has a
    /// RandomValue as its offset, and BehaviourTree stores lists of CooldownPreset and RatePreset.
    /// </summary>
    private static readonly Type[] Records =
    [
        typeof(AggressiveConfig),
        typeof(AttackRangeInfo),
        typeof(CooldownPreset),
        typeof(Group),
        typeof(HitBoxInfo),
        typeof(MovePoint),
        typeof(PathData),
        typeof(RandomValue),
        typeof(RandomValueInt),
        typeof(RateInState),
        typeof(RatePreset),
        typeof(TargetInfo),
        typeof(ViewRangeValue),
    ];

    public static void Define()
    {
        // Stored trees name this one without a namespace; the first name of a class is the one that is written.
        TypeNames.Register(nameof(Wait), typeof(Wait));
        // InDashStateConstraint becomes "TEVK.Combat.AISystem.InDashStateConstraint". Only the
        // simple name counts, so two listed classes must not share one. Wait comes by a second
        // time here and gains its long name as well, which leaves the short one as the name that
        // is written.
        foreach (var type in new[] { InnerNodes, Conditions, Constraints, Actions, Services, Records }.SelectMany(types => types))
            TypeNames.Register($"{DataNamespace}.{type.Name}", type);
        // The loader keeps a file's text and links its sub-trees; nodes are made later, in
        // AIAsset.CreateRuntimeTree, which is when the names above are needed.
        AIAssetFile.AddLoader();
    }
}
