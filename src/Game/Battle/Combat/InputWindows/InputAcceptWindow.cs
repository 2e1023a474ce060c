namespace Vitrail.Battle;

/// <summary>A span in which some kinds of input are taken.</summary>
public sealed class InputAcceptWindow(AcceptWindow window, InputAcceptWindow.Input[] inputs)
{
    public enum Input
    {
        Run = 0,
        Dash = 1,
        Jump = 2,
        ComboAttack = 3,
        Skill = 4,
    }

    public bool IsAccept(float time, Input input) => window.IsAccept(time) && inputs.Contains(input);
}
