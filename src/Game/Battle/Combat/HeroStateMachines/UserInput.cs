namespace Vitrail.Battle;

/// <summary>The input of a character's controller: a player, a behaviour tree or a scripted scene.</summary>
public interface UserInput
{
    bool IsInputRun();
    bool IsInputDash();
    bool IsInputJump();
    bool IsInputAttack();
    bool IsInputSkill();

    /// <summary>The requested skill.</summary>
    SkillId? SkillId();

    /// <summary>The requested run is opposite to the character's facing.</summary>
    bool IsInputRunInOppositeDirection();
    void OnSkillCastingRequestConsumed();

    /// <summary>Only running is left to the character, until input is enabled again.</summary>
    void DisableInputIgnoreMove();
    void OnJumpInputConsumed();
    Direction RunDirection();

    /// <summary>The character keeps looking the other way while it runs.</summary>
    bool IsBackward();

    /// <summary>Whether new requests are taken.</summary>
    bool EnableInput { get; set; }
    void ReleaseAllInput();
    bool IsAttackJustPressed();
    bool IsJoyStickDirectionJustChanged();
    bool EnableLog { get; }
    void OnDashInputConsumed();
}
