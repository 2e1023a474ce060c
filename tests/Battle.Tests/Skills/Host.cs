/*
 * Stands in for a character where a test needs a caster but no scene, animation or physics. Only
 * state and position are stored: ChangeToState, SetPosition and DisplaceBy write them, and State,
 * Position and TorsoPosition read them back at once. Identity comes from the entity passed in. The
 * remaining members answer with constants, do nothing, or throw NotSupportedException where a
 * caller would need a real scene object or movement request.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

/// <summary>A host without a body.</summary>
public sealed class Host(SkillFactory skillFactory, Entity entity) : Character(skillFactory)
{
    /// <summary>
    /// Starts at the enum's zero value and takes whatever ChangeToState is given, without checking
    /// the transition.
    /// </summary>
    private CharacterState state;
    private Vector3 position;

    public override Entity Entity => entity;
    public override int Id => entity.Id;
    /// <summary>
    /// Expects an entity that was given a group; the null-forgiving operator only silences the
    /// compiler.
    /// </summary>
    public override string Group => entity.Group!;
    public override CharacterId CharacterId { get; } = new(3, 1);
    public override CharacterState State => state;
    public override Vector3 Position => position;
    /// <summary>
    /// Holds at any height, so lifting the host with SetPosition does not make it airborne.
    /// </summary>
    public override bool IsOnGround => true;
    /// <summary>
    /// Constant, as the facing setters below are empty. A test that depends on turning needs a
    /// different character.
    /// </summary>
    public override Direction FacingDirection => Direction.Right;
    /// <summary>
    /// Has no offset for body height, so anything aimed at the torso goes to the feet.
    /// </summary>
    public override Vector3 TorsoPosition => position;
    public override bool IsCanPlayAnimationRunInTheAir => true;
    public override IReadOnlyList<string> CurrentAnimationNames => [];
    public override SceneObject SceneObject => throw new NotSupportedException();
    /// <summary>
    /// Created once per host and kept, so input queued on it is still there at the next read.
    /// </summary>
    public override UserInput UserInput { get; } = new DefaultUserInput(null!, 0, 0, Direction.Right);

    public override void ChangeToState(CharacterState newState) => state = newState;

    public override void SetPosition(Vector3 newPosition) => position = newPosition;

    /// <summary>
    /// Adds up without collision or ground checks: from x = 1, a displacement of 2 gives x = 3.
    /// </summary>
    public override void DisplaceBy(Vector3 displacement) => position += displacement;

    public override void LeaveSkillState() { }

    public override void TurnCollider(bool on) { }

    public override void TurnVisibility(bool on) { }

    public override void SetFacingDirectionToLeft() { }

    public override void SetFacingDirectionToRight() { }

    public override void SetMovingDirectionToLeft() { }

    public override void SetMovingDirectionToRight() { }

    public override void StopDash() { }

    public override void InterruptJump() { }

    public override void ConsumeJumpCharge(int value) { }

    public override void ConsumeJumpAttackCharge(int value) { }

    public override void PlayAnimation(string name, float speed = 1, bool stopIfBeingPlayed = false, bool stopCurrent = false) { }

    public override void QueueAnimation(string name) { }

    public override void StopAnimation() { }

    public override void PauseAnimation() { }

    public override void FreezeAnimation(int frame) { }

    public override void JumpToFrame(int frame) { }

    public override void SkipFramesOfCurrentPlayingAnimation(int frames) { }

    /// <summary>
    /// Every animation counts as zero seconds long, so timing in a test must come from skill
    /// frames, not from animations.
    /// </summary>
    public override float AnimationDuration(string animationName) => 0;

    public override void AddAnimationSpeed(string animationName, float bonus) { }

    public override void AdjustCurrentAnimationSpeed(float speed) { }

    public override float GetAnimationSpeed() => 1;

    public override void SetAnimationSpeed(float speed) { }

    /// <summary>
    /// Damage leaves no trace on the host; a test about health has to look elsewhere.
    /// </summary>
    public override void ReceiveDamage(DamageFromAttack damage) { }

    /// <summary>
    /// Throws instead of returning an empty request, so a skill that tries to move the host fails
    /// visibly. The jumps and Blast below do the same.
    /// </summary>
    public override Request Dash(float distance, float duration, float blendTime, bool constantSpeed) => throw new NotSupportedException();

    public override Request Jump(
        float height,
        float durationReachMaxHeight,
        float distance,
        float durationLandGround,
        float floatingDuration,
        bool preciseHeight
    ) => throw new NotSupportedException();

    public override Request JumpOverDistance(
        float height,
        float durationReachMaxHeight,
        float distance,
        float durationLandGround,
        float floatingDuration,
        bool stopHorizontalMovementWhenMeet,
        bool preciseHeight,
        bool followFacingDirection
    ) => throw new NotSupportedException();

    public override Request Blast(
        float height,
        float timeToPeak,
        float timeToGround,
        float flightDistance,
        float flightMinSpeed,
        float rollDistance,
        float timeToRoll
    ) => throw new NotSupportedException();
}
