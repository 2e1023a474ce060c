/*
 * Gives each action a name and binds that name to its keys, so that other code can ask for an
 * action without knowing the keys. Define hands the bindings to Controls, and WentBack queries
 * them there under the same constants.
 */
namespace Vitrail;

/// <summary>The game's control names; see <see cref="Controls"/>.</summary>
public static class GameControls
{
    public const string Left = "left",
        Right = "right",
        Up = "up",
        Down = "down";
    public const string Attack = "attack",
        Jump = "jump",
        Dash = "dash";
    public const string Skill1 = "skill1",
        Skill2 = "skill2",
        Skill3 = "skill3";
    public const string Heal = "heal",
        Pet = "pet",
        Switch = "switch",
        Finish = "finish";
    public const string Confirm = "confirm",
        Back = "back";

    /// <summary>Whether "back" was pressed. In a battle the gamepad's back button has another function.</summary>
    public static bool WentBack => Controls.WasPressedAlone(Back);

    /// <summary>
    /// Each action gets at least one keyboard key and one gamepad button. Two buttons serve two
    /// actions each: PadSouth is Jump and Confirm, PadEast is Dash and Back.
    /// </summary>
    public static void Define()
    {
        Controls.Define(Left, Key.A, Key.Left, Key.PadLeft);
        Controls.Define(Right, Key.D, Key.Right, Key.PadRight);
        Controls.Define(Up, Key.W, Key.Up, Key.PadUp);
        Controls.Define(Down, Key.S, Key.Down, Key.PadDown);
        Controls.Define(Attack, Key.J, Key.PadWest);
        Controls.Define(Jump, Key.K, Key.Space, Key.PadSouth);
        Controls.Define(Dash, Key.L, Key.LeftShift, Key.PadEast);
        Controls.Define(Skill1, Key.U, Key.PadNorth);
        Controls.Define(Skill2, Key.I, Key.PadRightShoulder);
        Controls.Define(Skill3, Key.O, Key.PadRightTrigger);
        Controls.Define(Heal, Key.H, Key.PadLeftShoulder);
        Controls.Define(Pet, Key.P, Key.PadLeftTrigger);
        Controls.Define(Switch, Key.Q, Key.PadSelect);
        Controls.Define(Finish, Key.F, Key.PadRightStick);
        Controls.Define(Confirm, Key.Enter, Key.PadSouth);
        // PadEast also dashes, so code that goes back should ask WentBack and not test the button
        // itself.
        Controls.Define(Back, Key.Escape, Key.PadStart, Key.PadEast);
    }
}
