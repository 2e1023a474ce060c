namespace Vitrail.Battle;

/// <summary>Holds while the combatant suffers control of certain kinds.</summary>
/// <param name="age">Seconds that the control must have lasted.</param>
/// <param name="ragdollStates">Where a ragdoll must have the combatant; its age doesn't count.</param>
public sealed class CharacterIsInModifierState(
    Skills.Character character,
    ModifierType[] interested,
    float age,
    MainModifierState[] ragdollStates
) : Condition
{
    public bool IsMeet
    {
        get
        {
            foreach (var modifier in character.GetListModifiers())
                if (interested.Contains(modifier.Type) && Counts(modifier))
                    return true;
            return false;
        }
    }

    public string Reason { get; } = $"There isn't any state found in list {string.Join(", ", interested)}";

    public void Update(float dt) { }

    private bool Counts(Modifier modifier) =>
        modifier.Type == ModifierType.Ragdoll
            ? modifier.TryQueryingState(out var state) && ragdollStates.Contains(state)
            : modifier.ShowAge() >= age;
}
