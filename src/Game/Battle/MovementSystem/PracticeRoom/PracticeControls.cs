namespace Vitrail.Battle;

/// <summary>Hands the keys and the stick to a hero's input, in a room without the battle's buttons.</summary>
public sealed class PracticeControls(DefaultUserInput input, MovementComponent movement)
{
    /// <summary>How far the gamepad's stick must lean before it counts.</summary>
    private const float StickPushed = 0.4f;

    public void Poll()
    {
        Steer();
        if (Controls.WasPressed(GameControls.Jump) || Controls.WasPressed(GameControls.Up))
            input.StartJump();
        if (Controls.WasPressed(GameControls.Dash))
            input.StartDash();
        if (Controls.IsHeld(GameControls.Attack) || Controls.WasPressed(GameControls.Attack))
            input.StartComboAttack();
        else
            input.StopComboAttack();
    }

    private void Steer()
    {
        var side = (Controls.IsHeld(GameControls.Right) ? 1 : 0) - (Controls.IsHeld(GameControls.Left) ? 1 : 0);
        if (side == 0 && MathF.Abs(Input.Stick.X) > StickPushed)
            side = MathF.Sign(Input.Stick.X);
        if (side != 0)
        {
            input.SetRunDirection(side < 0 ? Direction.Left : Direction.Right, isBackward: false);
            input.StartRun();
            return;
        }

        // A stale direction would end the next dash of a hero whom a hit has turned.
        input.SetRunDirection(movement.FacingDirection, isBackward: false);
        input.StopRun();
    }
}
