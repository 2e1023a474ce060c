namespace Vitrail.Battle;

/// <summary>Helpers for the player's control of the hero: states, button layout and pauses.</summary>
public static partial class BattleUtils
{
    private static readonly string[] FreeStates = ["BeHit", "Idle", "Run", "JumpFall"];

    /// <summary>Whether the hero may start to run now.</summary>
    /// <param name="allowInputWhenComboAttack">Attacks of a combo and in the air don't hold it back.</param>
    public static bool IsAvailableInputMove(Entity entity, bool allowInputWhenComboAttack, bool allowInputWhenDash)
    {
        if (StateMachineOf(entity) is not { IsInputBlocked: false } states)
            return false;
        var state = states.GetCurrentStateName();
        var isFree =
            FreeStates.Contains(state)
            || (allowInputWhenComboAttack && (state.Contains("ComboAttack") || state.Contains("JumpAttack")))
            || (allowInputWhenDash && state.Contains("Dash"));
        return isFree && entity.GetComponent<TimeScaleComponent>() is not { IsPaused: true };
    }

    /// <summary>Positions the buttons according to the player's settings.</summary>
    public static void ApplyInputLayoutPreset(SceneObject btnDash, SceneObject btnJump, SceneObject wgJoystick, SceneObject wgInput)
    {
        var layout = new UserButtonInputLayoutController(
            PlayerPrefsX.GetBool(PlayerPrefsX.SETTING_SWAP_DASH_JUMP, false),
            PlayerPrefsX.GetBool(PlayerPrefsX.SETTING_BIG_BUTTON, false),
            PlayerPrefsX.GetBool(PlayerPrefsX.SETTING_TIGHT_LAYOUT, false)
        );
        btnDash.Transform.LocalPosition = layout.GetButtonDashLocalPosition();
        btnJump.Transform.LocalPosition = layout.GetButtonJumpLocalPosition();
        wgJoystick.Transform.LocalPosition = layout.GetWgJoystickLocalPosition();
        wgInput.Transform.LocalPosition = layout.GetWgInputLocalPosition();
        wgInput.Transform.LocalScale = layout.GetWgInputLocalScale();
    }

    /// <summary>Pauses all creatures and the battle rules while a popup is open.</summary>
    public static void PauseDungeonLogic(PromiseWorld world, DungeonLogic dungeonLogic, bool enablePause)
    {
        foreach (var creature in Teams.Reverse().SelectMany(team => world.GetEntitiesByGroup(team, EntityType.Creature)))
        {
            var time = creature.GetComponent<TimeScaleComponent>();
            var animation = creature.GetComponent<AnimationComponent>()?.Animation;
            if (enablePause)
            {
                time?.Pause();
                animation?.PauseAnimation();
            }
            else
            {
                time?.Unpause();
                animation?.UnpauseAnimation();
            }
        }
        if (enablePause)
            dungeonLogic.Stop();
        else
            dungeonLogic.Start();
    }

    /// <summary>The middle of a collision sphere. It turns with its body.</summary>
    public static Vector3 SpherePosition(Transform transform, CollisionSphere sphere)
    {
        var side = transform.LocalEuler.Y == 0 ? 1 : -1;
        return transform.Position + new Vector3(sphere.offset.X * side, sphere.offset.Y, 0);
    }

    public static Vector3 ClampPositionToGround(MapColliderBoundariesConfig mapColliders, Vector3 position) =>
        mapColliders.ClampPositionToGround(position);
}
