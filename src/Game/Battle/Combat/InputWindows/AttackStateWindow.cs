namespace Vitrail.Battle;

/// <summary>When a running attack may hand over to the next state.</summary>
public class AttackStateWindow
{
    private readonly AcceptWindow window;

    public AttackStateWindow(float start, float end)
        : this(new AcceptWindow(start, end)) { }

    protected AttackStateWindow(AcceptWindow window) => this.window = window;

    public bool IsTransitionAvailable(float time) => window.IsAccept(time);

    public void StartSoonerBy(float value) => window.StartSoonerBy(value);

    public void ReturnToOriginalValue() => window.ReturnToOriginalValue();

    public float Start() => window.Start();
}

/// <summary>The same for the attacks of a combo, at the combatant's attack speed.</summary>
public sealed class ComboAttackStateWindow(float start, float end, Stats attackSpeed)
    : AttackStateWindow(new ComboAttackAcceptWindow(start, end, attackSpeed));
