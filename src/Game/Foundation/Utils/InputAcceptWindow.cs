namespace Vitrail.Foundation;

/// <summary>A span of time in which some kinds of input are taken.</summary>
public class InputAcceptWindow
{
    public enum Input { Run = 0, Dash = 1, Jump = 2, ComboAttack = 3, Skill = 4 }
}
