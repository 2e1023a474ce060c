/*
 * Keeps the air charges, jump order, combo style and last air attack of one entity, and relays its
 * events. Jumps, jump attacks and air dashes each have a separate check, consume and recover
 * method, and consuming does not check, so callers must ask first. Death comes from the health
 * component and state changes from the character; resurrection is raised only through
 * NotifyResurrection. Facing is not stored here but written to the movement component.
 */
namespace Vitrail.Battle;

/// <summary>The <see cref="Hero"/> of an entity, whether it is a hero, a monster or a pet.</summary>
public sealed class DefaultHero : Hero
{
    private const int MaxJumpCharge = 2;
    private const int MaxJumpAttackCharge = 3;

    private readonly DefaultSkillCharacter character;
    private readonly MovementComponent movementComponent;
    private readonly int maxAirDashCharge;
    private int jumpCharge = MaxJumpCharge;
    private int jumpAttackCharge = MaxJumpAttackCharge;
    private int remainingAirDashCharge;
    private int currentComboStyle;
    private SkillId? lastUsedAirAttack;
    private EquipmentCollectData? currentEquipmentCollectData;

    public DefaultHero(
        DefaultSkillCharacter character,
        MovementComponent movementComponent,
        HealthComponent healthComponent,
        int comboStyle,
        int maxAirDashCharge
    )
    {
        this.character = character;
        this.movementComponent = movementComponent;
        // Both start equal, so the hero begins with all air dashes and an AirDashOrder of 0.
        this.maxAirDashCharge = remainingAirDashCharge = maxAirDashCharge;
        currentComboStyle = comboStyle;
        // The event is read when a state arrives, so handlers added after construction are called
        // too. They get a null sender, while the other two events pass this hero.
        character.ListenToCharacterState(state => ModifierStateHandler?.Invoke(null, new(state)));
        healthComponent.DeathHandler += (_, _) => DieHandler?.Invoke(this, EventArgs.Empty);
    }

    public event EventHandler? DieHandler;
    public event EventHandler<ModifierStateEventArgs>? ModifierStateHandler;
    public event EventHandler? ResurrectionHandler;

    public Entity Entity => character.Entity;
    public int GroupId => character.CharacterId.GroupId;
    /// <summary>
    /// Independent of jumpCharge: consuming or recovering charges leaves it alone.
    /// </summary>
    public int JumpOrder { get; private set; }
    /// <summary>
    /// The air dashes used since the last refill: with a maximum of 2 and 1 left, it is 1.
    /// </summary>
    public int AirDashOrder => maxAirDashCharge - remainingAirDashCharge;

    public bool HasEnoughJumpCharge() => jumpCharge > 0;

    /// <summary>
    /// Stops at 0, so taking 3 from 2 charges leaves 0 and reports nothing.
    /// </summary>
    public void ConsumeJumpCharge(int count) => jumpCharge = Math.Max(0, jumpCharge - count);

    public void RecoverJumpCharge() => jumpCharge = MaxJumpCharge;

    public void IncreaseJumpOrder() => JumpOrder++;

    public void ResetJumpOrder() => JumpOrder = 0;

    public bool IsJumpAvailable() => character.IsJumpable;

    public bool HasEnoughJumpAttackCharge() => jumpAttackCharge > 0;

    public void ConsumeJumpAttack1Charge(int count) => jumpAttackCharge = Math.Max(0, jumpAttackCharge - count);

    public void RecoverJumpAttackCharge() => jumpAttackCharge = MaxJumpAttackCharge;

    /// <summary>
    /// Stays until the next call; no Recover method clears it.
    /// </summary>
    public void SetLastUsedAirAttack(SkillId skillId) => lastUsedAirAttack = skillId;

    public SkillId? GetLastUsedAirAttack() => lastUsedAirAttack;

    public bool HasEnoughAirDashCharge() => remainingAirDashCharge > 0;

    public void ConsumeAirDashCharge() => remainingAirDashCharge = Math.Max(0, remainingAirDashCharge - 1);

    public void RecoverAirDashCharge() => remainingAirDashCharge = maxAirDashCharge;

    /// <summary>The moving direction becomes the old facing, so motion under way does not reverse.</summary>
    public void FaceOppositeDirection()
    {
        // Kept in a local because the next line overwrites the property. A hero facing right ends
        // up facing left while still moving right.
        var facing = movementComponent.FacingDirection;
        movementComponent.FacingDirection = facing.Opposite();
        movementComponent.MovingDirection = facing.ToNormalizedVector2();
    }

    public int ShowCurrentComboStyle() => currentComboStyle;

    /// <param name="collectData">The weapon that brought the style.</param>
    public void SetCurrentComboStyle(int value, EquipmentCollectData? collectData)
    {
        // Style and weapon change together; a null collectData clears the weapon of an earlier
        // switch.
        currentComboStyle = value;
        currentEquipmentCollectData = collectData;
    }

    /// <summary>Null until the first weapon switch.</summary>
    public EquipmentCollectData? ShowCurrentEquipmentCollectData() => currentEquipmentCollectData;

    public void NotifyResurrection() => ResurrectionHandler?.Invoke(this, EventArgs.Empty);
}
