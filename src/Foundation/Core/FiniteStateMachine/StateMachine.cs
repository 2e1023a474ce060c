namespace Vitrail.Foundation;

/// <summary>
/// Runs one of several named states. A table defines which state may follow which, and a history lets a state go back to the one that it
/// interrupted. A refused change leaves everything as it was.
/// </summary>
public sealed class StateMachine
{
    private const string NoState = "Undefined";

    private readonly Dictionary<string, State> definedStates = [];
    private readonly Dictionary<string, List<string>> stateTransitionTable = [];
    private readonly NotNullReference notNullReference = new();
    private readonly IHasSceneObject character;

    /// <summary>Names of entered states; the current one is the last.</summary>
    private readonly List<string> statesStack = [];
    private State currentState;

    /// <summary>Enters the start state at once; it may be defined later, with the others.</summary>
    /// <param name="character">Whose state it is; error messages name its scene object.</param>
    /// <param name="debug">Lets <see cref="DumpStack"/> print the history.</param>
    public StateMachine(State startState, IHasSceneObject character, bool debug)
    {
        notNullReference.Check(startState, nameof(startState));
        this.character = character;
        Debug = debug;
        currentState = startState;
        statesStack.Add(startState.Name);
        startState.Enter(false, NoState);
    }

    public bool Debug { get; set; }

    public string CurrentStateName => currentState.Name;

    public bool CanGoBack => statesStack.Count > 1;

    public IReadOnlyDictionary<string, State> AllStates => definedStates;

    public void DefineState(string stateName, State state)
    {
        notNullReference.Check(stateName, nameof(stateName));
        notNullReference.Check(state, nameof(state));
        definedStates[stateName] = state;
    }

    /// <summary>Defines which states may follow one. The list is not copied, so the caller may change it later.</summary>
    public void DefineTransition(string stateName, List<string> destinationStates)
    {
        notNullReference.Check(stateName, nameof(stateName));
        notNullReference.Check(destinationStates, nameof(destinationStates));
        stateTransitionTable[stateName] = destinationStates;
    }

    public void Update(float dt) => currentState.Execute(dt, this);

    /// <summary>Changes the state so that it can go back to the current one. Nothing happens if it runs already.</summary>
    public State ChangeStateWithHistory(string stateName)
    {
        CheckStateIsDefined(stateName);
        var newState = definedStates[stateName];
        if (currentState.Name == newState.Name)
            return newState;
        CheckStateTransitionLegal(newState.Name);

        var previous = FindStateByName(statesStack[^1]);
        previous.Exit();
        statesStack.Add(newState.Name);
        Enter(newState, false, previous.Name);
        return newState;
    }

    /// <summary>
    /// Changes the state and drops the current one from the history. A state may replace itself if its own transitions allow it.
    /// </summary>
    public void ReplaceCurrentStateBy(string stateName)
    {
        CheckStateIsDefined(stateName);
        CheckStateTransitionLegal(stateName);
        if (statesStack.Count == 0)
            throw new NotSupportedException("There is no current state to replace (StateStack is empty)");

        var replaced = statesStack[^1];
        var state = FindStateByName(replaced);
        statesStack.RemoveAt(statesStack.Count - 1);
        state.Exit();
        statesStack.Add(stateName);
        Enter(definedStates[stateName], false, replaced);
    }

    /// <summary>Ends the current state and enters the one below it, ignoring the transition table.</summary>
    public void GoBackToPreviousState()
    {
        if (!CanGoBack)
            throw new NotSupportedException("There isn't any state left to go back");
        var (left, state) = (statesStack[^1], FindStateByName(statesStack[^2]));
        statesStack.RemoveAt(statesStack.Count - 1);
        currentState.Exit();
        Enter(state, true, left);
    }

    public State FindStateByName(string name) => definedStates[name];

    /// <summary>The history from the oldest state to the current one, each followed by ", ".</summary>
    public string DumpStack() => Debug ? string.Concat(statesStack.Select(name => name + ", ")) : "";

    private void Enter(State state, bool isGoingBack, string previousState)
    {
        currentState = state;
        state.Enter(isGoingBack, previousState);
    }

    private void CheckStateIsDefined(string stateName)
    {
        if (!definedStates.ContainsKey(stateName))
            throw new NotSupportedException($"State '{stateName}' is not defined : {character.SceneObject?.Name}");
    }

    private void CheckStateTransitionLegal(string newStateName)
    {
        if (!stateTransitionTable.TryGetValue(currentState.Name, out var destinations))
            throw new KeyNotFoundException($"Transition table of state '{currentState.Name}' is not defined");
        if (!destinations.Contains(newStateName))
            throw new NotSupportedException(
                $"Illegal state transition from {currentState.Name} to {newStateName} in character: {character.SceneObject?.Name}"
            );
    }
}
