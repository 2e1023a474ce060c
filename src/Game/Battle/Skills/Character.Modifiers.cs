namespace Vitrail.Battle.Skills;

/// <summary>
/// Control puts the combatant into a state of its rank. What is at least as strong takes over and replaces the control
/// that runs; what is weaker may run below it.
/// </summary>
public abstract partial class Character
{
    /// <summary>They attach like buffs even if they are none: all but crowd control.</summary>
    private static readonly HashSet<ModifierType> DEBUFF_WITHOUT_STATE_CHANGE =
    [
        .. Enum.GetValues<ModifierType>().Where(type => type.Rank() < 0),
        ModifierType.Immune,
    ];

    /// <summary>Still in the list while their last hook runs; a nested removal must not end them a second time.</summary>
    private readonly List<Modifier> leavingModifiers = [];

    private event Action<Modifier>? OnAttachModifier;
    private event Action<Modifier>? OnDetachModifier;

    /// <summary>True while modifiers are being interrupted; one that leaves now must not add a successor.</summary>
    public bool IsClearingModifiers { get; private set; }

    public void ListenOnAttachModifier(Action<Modifier> listener) => OnAttachModifier += listener;

    public void UnlistenOnAttachModifier(Action<Modifier> listener) => OnAttachModifier -= listener;

    /// <summary>The listener is not called for a modifier that is replaced by another.</summary>
    public void ListenOnDetachModifier(Action<Modifier> listener) => OnDetachModifier += listener;

    public void UnlistenOnDetachModifier(Action<Modifier> listener) => OnDetachModifier -= listener;

    /// <summary>The running modifiers as they are now, not a copy.</summary>
    public IReadOnlyList<Modifier> GetListModifiers() => ongoingModifiers.Items;

    public bool HasModifier(ModifierType type)
    {
        foreach (var modifier in ongoingModifiers.Items)
            if (modifier.Type == type)
                return true;
        return false;
    }

    /// <summary>False when the modifier was refused, or runs only below a stronger state.</summary>
    public bool AddModifier(Modifier modifier)
    {
        if (modifier.IsBuff)
            return AttachAsBuff(modifier);
        var strongest = Strongest(_ => true);
        if (!ChangesState(modifier.Type))
            return strongest?.Type != ModifierType.Immune && AttachAsBuff(modifier);

        var rank = modifier.Type.Rank();
        var takesOver = rank >= State.Rank();
        if (strongest?.Type == ModifierType.Immune && rank < ModifierType.Immune.Rank())
            return false;
        if (strongest?.Type.Rank() < rank)
            strongest.OnOtherModifierInterrupt(modifier);
        if (!takesOver)
        {
            AttachAsSub(modifier);
            return false;
        }
        Attach(modifier, Replace(Collect(IsStateModifier)));
        ChangeToState(CharacterStateMethods.From(rank));
        return true;
    }

    /// <summary>Adds a modifier beside all others.</summary>
    public void StackBuff(Modifier? modifier)
    {
        if (modifier != null)
            Attach(modifier);
    }

    public void RemoveModifier(Modifier modifier)
    {
        if (!leavingModifiers.Contains(modifier) && ongoingModifiers.Remove(modifier))
            Detach(modifier);
    }

    public void RemoveModifierAndChangeState(Modifier modifier)
    {
        RemoveModifier(modifier);
        ChangeStateBaseOnModifiers();
    }

    /// <summary>Unlike an interruption, this goes from first to last and detaches each modifier while it is still in the list.</summary>
    public void RemoveAllModifier(ModifierType type)
    {
        foreach (var modifier in Collect(modifier => modifier.Type == type))
            RemoveAfter([modifier], Detach);
    }

    public void InterruptOngoingModifiersOfType(ModifierType type) => RemoveModifiers(modifier => modifier.Type == type);

    public void InterruptOngoingDebuffModifiers() => RemoveModifiers(modifier => !modifier.IsBuff);

    public void InterruptOngoingModifiers() => RemoveModifiers(_ => true);

    /// <summary>Of equals, the one that came first.</summary>
    public Modifier FindModifierOfHighestRank() =>
        Strongest(_ => true) ?? throw new InvalidOperationException("There is no ongoing modifier");

    public Modifier FindOngoingModifierOfType(ModifierType type)
    {
        foreach (var modifier in ongoingModifiers.Items)
            if (modifier.Type == type)
                return modifier;
        throw new InvalidOperationException($"Cannot find modifier of type '{type}' to remove");
    }

    public List<Modifier> FindOngoingModifiersOfType(ModifierType type) =>
        [.. ongoingModifiers.Items.Where(modifier => modifier.Type == type)];

    /// <summary>Takes the state of the strongest control that isn't subordinate.</summary>
    public void ChangeStateBaseOnModifiers()
    {
        if (Strongest(modifier => IsStateModifier(modifier) && modifier.ShowAttachType() != ModifierAttachType.Sub) is { } strongest)
            ChangeToState(CharacterStateMethods.From(strongest.Type.Rank()));
        else
            LeaveState();
    }

    private static bool ChangesState(ModifierType type) => !DEBUFF_WITHOUT_STATE_CHANGE.Contains(type);

    private static bool IsStateModifier(Modifier modifier) => !modifier.IsBuff && ChangesState(modifier.Type);

    private void UpdateModifiers(float dt)
    {
        foreach (var modifier in ongoingModifiers.Backward())
        {
            modifier.Update(dt);
            if (modifier.IsFinish)
                RemoveModifier(modifier);
        }
        foreach (var modifier in ongoingModifiers.Forward())
            if (IsStateModifier(modifier))
                return;
        LeaveState();
    }

    private void LeaveState()
    {
        if (State != CharacterState.Default)
            ChangeToState(CharacterState.Default);
    }

    private Modifier? Strongest(Predicate<Modifier> isAsked)
    {
        Modifier? strongest = null;
        foreach (var modifier in ongoingModifiers.Forward())
            if (isAsked(modifier) && (strongest == null || modifier.Type.Rank() > strongest.Type.Rank()))
                strongest = modifier;
        return strongest;
    }

    private bool AttachAsBuff(Modifier modifier)
    {
        var replaced = Collect(other =>
            other.Type == modifier.Type && other.SubType == modifier.SubType && !other.ShouldStackingBy(modifier)
        );
        foreach (var other in replaced)
            Replace([other]);
        Attach(modifier, replaced);
        return true;
    }

    private void AttachAsSub(Modifier modifier)
    {
        foreach (var other in ongoingModifiers.Backward())
            if (other.Type == modifier.Type)
                Replace([other]);
        if (!modifier.OnAttachAsSub(this))
            return;
        ongoingModifiers.Add(modifier);
        ChangeStateBaseOnModifiers();
    }

    private void Attach(Modifier modifier, List<Modifier> replaced)
    {
        modifier.OnReplaceOtherModifiers(this, replaced);
        Attach(modifier);
    }

    private void Attach(Modifier modifier)
    {
        ongoingModifiers.Add(modifier);
        modifier.OnAttachAsMain(this);
        Raise(OnAttachModifier, listener => listener(modifier));
    }

    private void Detach(Modifier modifier)
    {
        modifier.OnDetach(this);
        Raise(OnDetachModifier, listener => listener(modifier));
    }

    private List<Modifier> Collect(Func<Modifier, bool> isWanted) => [.. ongoingModifiers.Items.Where(isWanted)];

    private List<Modifier> Replace(List<Modifier> replaced)
    {
        RemoveAfter(replaced, modifier => modifier.OnBeReplaced(this));
        return replaced;
    }

    /// <summary>Runs the hook for each modifier while all of them are still in the list, then removes them.</summary>
    private void RemoveAfter(List<Modifier> modifiers, Action<Modifier> hook)
    {
        var leaving = modifiers.FindAll(modifier => ongoingModifiers.Contains(modifier) && !leavingModifiers.Contains(modifier));
        leavingModifiers.AddRange(leaving);
        try
        {
            leaving.ForEach(hook);
        }
        finally
        {
            foreach (var modifier in leaving)
            {
                leavingModifiers.Remove(modifier);
                ongoingModifiers.Remove(modifier);
            }
        }
    }

    private void RemoveModifiers(Predicate<Modifier> isRemoved)
    {
        var wasClearing = IsClearingModifiers;
        IsClearingModifiers = true;
        try
        {
            foreach (var modifier in ongoingModifiers.Backward())
                if (isRemoved(modifier))
                    RemoveModifier(modifier);
        }
        finally
        {
            IsClearingModifiers = wasClearing;
        }
    }
}
