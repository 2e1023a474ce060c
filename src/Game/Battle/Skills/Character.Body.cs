/*
 * Declares what skills can ask of a combatant's body: identity, state, position, direction,
 * movement, animation and taking hits. There is no logic here; a concrete subclass supplies these
 * members. Skills and conditions depend only on this abstract surface, while the event methods of
 * the same class reach health and stats through Entity.
 */
namespace Vitrail.Battle.Skills;

/// <summary>The operations that the skill host needs from its body.</summary>
public abstract partial class Character
{
    /// <summary>
    /// Healing and casting costs look up components here. Those for health, stats and cached
    /// template arguments must be present; without an AetherComponent a skill simply gets no aether
    /// cost.
    /// </summary>
    public abstract Entity Entity { get; }
    public abstract SceneObject SceneObject { get; }

    /// <summary>The id of the entity.</summary>
    public abstract int Id { get; }
    public abstract CharacterId CharacterId { get; }

    /// <summary>The side in the battle.</summary>
    public abstract string Group { get; }
    public abstract UserInput UserInput { get; }

    public abstract CharacterState State { get; }
    public abstract void ChangeToState(CharacterState newState);
    public abstract void LeaveSkillState();

    public abstract Vector3 Position { get; }
    public abstract void SetPosition(Vector3 position);
    /// <summary>
    /// Takes an offset, where SetPosition takes the place itself.
    /// </summary>
    public abstract void DisplaceBy(Vector3 displacement);
    /// <summary>
    /// The ground and air conditions are exact opposites of this value, so it must be up to date
    /// whenever a skill's castability is queried.
    /// </summary>
    public abstract bool IsOnGround { get; }
    public abstract Vector3 TorsoPosition { get; }
    public abstract void TurnCollider(bool on);
    public abstract void TurnVisibility(bool on);

    public abstract Direction FacingDirection { get; }
    public abstract void SetFacingDirectionToLeft();
    public abstract void SetFacingDirectionToRight();
    /// <summary>
    /// Moving and facing have separate setters, so code that turns a combatant around has to decide
    /// on both.
    /// </summary>
    public abstract void SetMovingDirectionToLeft();
    public abstract void SetMovingDirectionToRight();

    /// <summary>Movements are requests that the movement system executes. Distances are units, times seconds.</summary>
    public abstract Request Dash(float distance, float duration, float blendTime, bool constantSpeed);
    public abstract void StopDash();

    /// <summary>Covers the distance only while the player runs.</summary>
    public abstract Request Jump(
        float height,
        float durationReachMaxHeight,
        float distance,
        float durationLandGround,
        float floatingDuration,
        bool preciseHeight
    );

    /// <summary>Covers the distance in any case.</summary>
    public abstract Request JumpOverDistance(
        float height,
        float durationReachMaxHeight,
        float distance,
        float durationLandGround,
        float floatingDuration,
        bool stopHorizontalMovementWhenMeet,
        bool preciseHeight,
        bool followFacingDirection
    );
    public abstract void InterruptJump();
    public abstract Request Blast(
        float height,
        float timeToPeak,
        float timeToGround,
        float flightDistance,
        float flightMinSpeed,
        float rollDistance,
        float timeToRoll
    );
    public abstract void ConsumeJumpCharge(int value);
    public abstract void ConsumeJumpAttackCharge(int value);

    public abstract bool IsCanPlayAnimationRunInTheAir { get; }
    public abstract IReadOnlyList<string> CurrentAnimationNames { get; }
    /// <summary>
    /// With the name alone, the animation is requested at speed 1 and with neither stop flag set.
    /// </summary>
    public abstract void PlayAnimation(string name, float speed = 1, bool stopIfBeingPlayed = false, bool stopCurrent = false);
    public abstract void QueueAnimation(string name);
    public abstract void StopAnimation();
    public abstract void PauseAnimation();
    /// <summary>
    /// Takes a frame, while AnimationDuration answers in seconds, so a time must be converted
    /// first.
    /// </summary>
    public abstract void FreezeAnimation(int frame);
    public abstract void JumpToFrame(int frame);
    public abstract void SkipFramesOfCurrentPlayingAnimation(int frames);

    /// <summary>Seconds.</summary>
    public abstract float AnimationDuration(string animationName);
    /// <summary>
    /// Applies to the animation of the given name, where AdjustCurrentAnimationSpeed takes no name
    /// and concerns the current one.
    /// </summary>
    public abstract void AddAnimationSpeed(string animationName, float bonus);
    public abstract void AdjustCurrentAnimationSpeed(float speed);
    public abstract float GetAnimationSpeed();
    public abstract void SetAnimationSpeed(float speed);

    /// <summary>Queues a hit for the damage system.</summary>
    public abstract void ReceiveDamage(DamageFromAttack damage);
}
